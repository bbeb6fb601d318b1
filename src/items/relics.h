#pragma once
// Relics and mouse items as rules know them, whatever their names in the current language.

// A relic by the stage and code of its first appearance: 100 * stage + code. Later stages offer some of them again.
enum class 遗物 {
    无 = -1,
    孙子兵法 = 100,
    诡异刷新球,
    人寿保险,
    灵感之器,
    刷新球,
    传家宝,
    恶魔契约,
    免费票据,
    祝福法盘,
    幸运草,
    幸福礼盒,
    写轮眼,
    掠财之矛,
    招财猫,
    一条咸鱼,
    成长保险,
    好奇帽衫,
    金币袋,
    发财树,
    死士徽章,
    段位徽章,
    理财秘籍,
    生长激素,
    流派秘笈,
    七星遗宝,
    胜利者之剑,
    折扣卷,
    贷款协议,
    信用卡,
    高级刷新球,
    黄金三角,
    莫比乌斯环,
    随机打折卷,
    短小精悍,
    掌控灯,
    精算天才,
    随机装置 = 221,
    神迹耳环 = 225,
    七星灯,
    点灵成金,
    飞行器材,
    保护伞,
    香槟,
    配角光环,
    强迫症诊断书,
    短暂时光机,
    三星堆 = 311,
    超级咸鱼 = 313,
    嗜血剑,
    超级药瓶,
    骨灰盒,
    绝命稻草,
    古代披风,
    凤凰蛋,
    主角光环 = 321,
    金刚罩,
    反击号角,
    帝王漏斗,
    收租令,
    高级人寿,
    霸王餐卷,
    龙之泪,
    武器大师,
    不败旗帜,
    恶魔诱惑,
};

inline constexpr int 遗物总数[] = {0, 36, 34, 32}; // by stage, 1 to 3
inline constexpr int 每阶装备总数 = 35;

// 无 for -1 and for a code that the stage doesn't have.
遗物 返回遗物(int 阶段, int 代号);
constexpr int 一阶代号(遗物 目标) { return int(目标) - 100; } // of a relic that the first stage offers

// Each stage offers the same six mice, one level higher.
enum class 鼠鼠 { 无 = -1, 灵感鼠, 战斗鼠, 智慧鼠, 囤囤鼠, 无敌鼠, 成长鼠 };
inline constexpr int 鼠鼠总数 = 6;
