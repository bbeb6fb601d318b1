// opponent-balance: plays ranked matches against the opponents that the server deals, and prints how they went. For whoever
// changes how the server's own players buy. `opponent-balance --help` lists its options.

#include "attributes/hero.h"
#include "attributes/school_bar.h"
#include "cards/dealer.h"
#include "engine/engine.h"
#include "engine/log.h"
#include "engine/resources.h"
#include "engine/save_file.h"
#include "engine/settings.h"
#include "modes/greenhouse.h"
#include "modes/ox_devices_table.h"
#include "net/client.h"
#include "net/profile.h"
#include "scene/scene.h"
#include "server/hall.h"
#include "server/made_matches.h"

#include <fmt/core.h>

#include <chrono>
#include <deque>
#include <filesystem>
#include <set>
#include <unistd.h>

using engine::List;

namespace {

// The server without its socket: it answers at once.
class Desk {
public:
    Desk(const std::string& folder, std::uint64_t seed)
        : hall({.folder = folder, .now = [this] { return date_; }, .seed = seed, .quick_passwords = true},
            {.send = [this](int, std::string_view line) { read(line); },
                .close = [](int) {},
                .drop = [](int) {},
                .later =
                    [this](int, Hall::Work slow_work, Hall::Work then) {
                        // Slow work runs at once on this thread, but its sequel only joins a
                        // queue. So no sequel runs while the hall is still inside the call that
                        // asked for it; ask() runs them once received() has returned.
                        if (slow_work)
                            slow_work();
                        later_.push_back(std::move(then));
                    }})
    {
        hall.opened(1, "here");
        // Registers the one player that every match uses. Only a "zhmm" reply with a readable
        // account sets account_, which account_with() later loads by.
        for (auto& reply : ask(制作消息("zhzc", 账户密码{"player", "secret1"})))
            if (账号信息 account; reply.lx == "zhmm" && engine::read_json(reply.xx, account))
                account_ = account.ID;
    }

    std::vector<消息> ask(const 消息& request)
    {
        // Drops what came outside any request, such as lines the hall sent on opening, so the
        // caller gets only the answers to this request.
        replies_.clear();
        hall.received(1, "Xx " + engine::write_json(request));
        // A sequel may queue further work, so the loop goes on until nothing is left. Popping
        // comes after the call, because the running function lives in the queue's front; adding to
        // a deque's end leaves that element in place.
        for (; !later_.empty(); later_.pop_front())
            if (later_.front())
                later_.front()();
        return replies_;
    }

    // Writes the points back before each match, so that what the player won or lost earlier does
    // not shift the level at which he is matched.
    账号信息 account_with(int points)
    {
        Account account = hall.accounts.load(account_);
        account.record.jf = points;
        hall.accounts.save(account);
        return account.record;
    }

    // Stays within days 1 to 28, which every month has: 4 becomes 5, and 28 goes back to 1 of the
    // same month.
    void next_day() { date_.day = date_.day % 28 + 1; }

private:
    // A line that does not parse as a message is passed over without a word.
    void read(std::string_view line)
    {
        消息 message;
        if (engine::read_json(line, message))
            replies_.push_back(std::move(message));
    }

    engine::Date date_{2026, 3, 4, 12, 0, 0, 2};
    std::vector<消息> replies_;
    std::deque<Hall::Work> later_;
    int account_ = 0;

public:
    Hall hall; // speaks to the members above as soon as it is there
};

struct Result {
    // A place of 0 means that the match still runs; play() loops on it.
    int place = 0, rounds = 0, difficulty = 0;
    double seconds_to_start = 0; // that the server took for the match's start
    List<角色整局信息存储字典> dealt;
};

// Plays one match with the game's own controls, without a look at the screen.
class MatchPlayer {
public:
    MatchPlayer(Desk& desk, int points, int referee, bool careful) : desk_(desk), careful_(careful)
    {
        scene_.profile.账号数据UI调整(desk.account_with(points));
        // A negative number leaves the items untouched, so the referee is drawn as usual.
        if (referee >= 0)
            match_.当前道具使用情况[物品::天权] = 100 + referee; // the dipper item that decides it
        // Comes last, since the profile and the item must be in place before the match begins.
        scene_.lobby.赛季路程.点击战斗();
    }

    // Steps the world and handles requests before moves in each step, so a move sees the server's
    // latest answers. The time limit turns a match that is stuck into an error in place of an
    // endless loop.
    Result play()
    {
        while (result_.place == 0) {
            if (engine::now() > 40'000)
                throw std::runtime_error("the match does not end");
            pass_on_requests();
            if (match_.战斗中判定)
                fought_until_ = engine::now();
            if (engine::now() > fought_until_ + 8) // once the merchant would have come
                make_a_move();
            world_.frame(0.5);
        }
        return result_;
    }

private:
    void pass_on_requests()
    {
        // A copy, because the calls on match_ below may replace the message while it is still in
        // use.
        const 消息 request = match_.网络信息传递模块->刚发送的信息内容;
        if (request.lx.empty())
            return;
        // The player's own final record tells how he did. The place is in the last two decimal
        // digits, so 203 would mean third. The request still goes on to the server afterwards,
        // like any other.
        if (角色整局信息存储字典 record; request.lx == "Vkr_XinXiChuanShu" && engine::read_json(request.xx, record)) {
            result_.place = record.bjpm % 100;
            result_.rounds = match_.当前战斗回合数;
            result_.difficulty = match_.当前匹配难度等级;
        }
        // The clock covers the server's slow work too, as Desk does that within ask(). Reading the
        // reply and setting up the opponents are not counted.
        const auto begin = std::chrono::steady_clock::now();
        const auto replies = desk_.ask(request);
        const std::chrono::duration<double> taken = std::chrono::steady_clock::now() - begin;
        for (const 消息& reply : replies) {
            if (reply.lx == "Vkr_PiPeiShuJu" && engine::read_json(reply.xx, result_.dealt)) {
                result_.seconds_to_start = taken.count();
                match_.收到匹配对手(result_.dealt);
            }
        }
        // Sent for every request, even one that drew no reply from the server.
        match_.收到服务器信息(已收到);
    }

    // True only if the control was visible and took the click. The chains of || rest on this: they
    // go on to the next choice until one press succeeds.
    static bool press(engine::Node& control) { return control.visible() && control.click(); }

    // Makes at most one purchase, choice or click per step, so the game can react before the next.
    // The order is one of priority: the ready button has its turn only when nothing else could be
    // done, and during a fight nothing is pressed.
    void make_a_move()
    {
        constexpr int under_way = 2;
        if (match_.可以存档判定 != under_way)
            return pick_hero();
        match_.当前有存档判定 = true; // as if a saved match waited for the player: then this one is not saved, which is slow
        if (press(scene_.texts.裁判简介.关闭按钮))
            return;
        if (match_.战斗中判定 || make_wish() || visit_merchant() || choose_talent() || use_relic() || buy())
            return;
        // Reached only when buy() found nothing more to do, so the plots are sorted with the
        // round's purchases already made.
        if (careful_ && match_.牛模式())
            arrange_greenhouse();
        if (scene_.ready_button.visible())
            scene_.ready_button.点击了准备好了按钮();
    }

    void pick_hero()
    {
        auto& page = scene_.staging.选人页面;
        auto& schools = page.破限卡下回合操作提示;
        // Takes the schools in the order shown: with none activated it presses the first, with one
        // the second, and from two on it goes to the buttons below.
        if (schools.是破限回合 && schools.累计激活数量 < 2)
            press(page.本局可用流派显示[schools.累计激活数量]);
        else
            press(page.进入裁判选择阶段界面.确认按钮) || press(page.坡限卡确认) || press(page.选择按钮)
                || (page.隐藏卡牌.visible() && press(page.角色模块[best_hero()]));
    }

    // A careful player takes a hero whose schools are in play.
    int best_hero() const
    {
        // Starting at -1 lets the first hero win even with no fitting school. Ties keep the
        // earlier one: counts of 1, 2 and 2 give index 1. A careless player skips the loop and
        // gets 0.
        int best = 0, most = -1;
        for (int i = 0; i < 3 && careful_ && !match_.当前选人角色名称是[i].empty(); ++i) {
            int fitting = 0;
            for (int school : 读取角色信息(match_.当前选人角色名称是[i]).VKR_推荐流派代号)
                fitting += std::ranges::count(match_.当前可用流派, school) > 0;
            if (fitting > most) {
                best = i;
                most = fitting;
            }
        }
        return best;
    }

    bool visit_merchant()
    {
        if (take_device() || press(scene_.modes.猪猪选择.接受按钮))
            return true;
        auto& page = scene_.items.商人;
        // Confirming comes before choosing, so an item picked in an earlier step is settled and
        // not picked anew.
        if (press(page.确认按钮))
            return true;
        if (!page.商店面板.visible())
            return press(page.商人图片);
        // The first item stands unless another is strictly better, which is also what the careless
        // player ends up with.
        auto* best = &page.装备遗迹单项控制[0];
        for (auto& item : page.装备遗迹单项控制)
            if (careful_ && use_of(item) > use_of(*best))
                best = &item;
        return press(*best);
    }

    // A careful player takes the device that adds most to the plots around it.
    bool take_device()
    {
        auto* best = &scene_.modes.牛牛设备.设备卡牌调用[0];
        // Adds up all rows of the table for the card's device, so losses count against gains: 20
        // and -10 make 10.
        const auto gain = [](const VKR_05_牛牛设备卡& card) {
            int sum = 0;
            for (const 设备影响& effect : 设备影响表)
                sum += effect.设备 == card.当前是设备几 ? effect.数值 : 0;
            return sum;
        };
        for (auto& card : scene_.modes.牛牛设备.设备卡牌调用)
            if (careful_ && gain(card) > gain(*best))
                best = &card;
        return press(*best);
    }

    // Drags what stands on one plot onto another, for as long as that makes the cards worth more.
    void arrange_greenhouse()
    {
        auto& plots = match_.牛牛耕地数据调用->所有耕地模块;
        // Goes through the same press, move and release as a player's hand, so the game's own
        // rules decide what the drop does.
        const auto drag = [&](int from, int to) {
            plots[from].on_press({});
            plots[from].position = plots[to].按下时位置;
            plots[from].on_release({});
        };
        const List<int> schools = core();
        // Weighs each card by how well it fits. If 返回耕地卡牌等级 gives 3 and 卡牌经济 is 200, the card is
        // worth 6 times 2, 3 or 4: 12 when neither of its schools is wanted, 18 for one, 24 for
        // both.
        const auto worth = [&] {
            int sum = 0;
            for (const auto& plot : plots)
                if (plot.流派 != -1)
                    sum += 返回耕地卡牌等级(plot.技能, 1 + plot.当前土地额外提升) * 返回稀有度(plot.技能).卡牌经济 / 100
                        * (2 + schools.contains(plot.流派) + schools.contains(plot.技能));
            return sum;
        };
        // Passes over all pairs repeat until one brings no gain. Only a strict gain is kept, so
        // the sum cannot go round in circles. The outcome is the best that single drags reach, not
        // necessarily the best of all layouts.
        for (int before = -1, now = worth(); now > before;) {
            before = now;
            // The inner loop also ends once a card has moved to an empty plot, since nothing is
            // left on this one to drag.
            for (int from = 0; from < plots.size(); ++from)
                for (int to = 0; to < plots.size() && !plots[from].是空地(); ++to) {
                    // An empty plot is tried even if it comes earlier, because nothing was dragged
                    // from it and the pair is still untested. A plot paired with itself is skipped
                    // here too.
                    if (to <= from && !plots[to].是空地())
                        continue; // these two were tried the other way round
                    drag(from, to);
                    // The worth can only be read from the plots after the drag, so a drag that
                    // does not pay is taken back by the opposite one.
                    if (const int then = worth(); then > now)
                        now = then;
                    else
                        drag(to, from);
                }
        }
    }

    // Gear of his schools is better than gear for everybody, and that is better than other schools' gear.
    int use_of(const VKR_04_装备or遗迹button& item) const
    {
        // Gives 2 for a wanted school, 1 for gear without a school, 0 for other schools.
        if (!item.遗物标志.active)
            return !item.装备适应流派.active ? 1 : 2 * wanted(item.装备适应流派.当前流派代号是);
        constexpr 遗物 useful[] = {遗物::孙子兵法, 遗物::人寿保险, 遗物::掠财之矛, 遗物::招财猫, 遗物::金币袋, 遗物::发财树,
            遗物::胜利者之剑, 遗物::贷款协议, 遗物::飞行器材, 遗物::香槟, 遗物::高级人寿, 遗物::幸福礼盒, 遗物::凤凰蛋,
            遗物::金刚罩, 遗物::古代披风, 遗物::超级药瓶, 遗物::嗜血剑};
        // Relics share the scale of the gear: a listed one counts 1, as much as gear for
        // everybody, the rest 0. In mouse mode no relic counts.
        return !match_.鼠模式() && std::ranges::count(useful, 返回遗物(item.当前装备等级, item.当前装备代号)) > 0;
    }

    bool make_wish()
    {
        auto& page = scene_.items.流派选择;
        if (!page.visible())
            return false;
        if (press(page.按钮显示))
            return true;
        for (auto& school : page.主要流派)
            if ((!careful_ || wanted(school.当前流派代号是)) && press(school))
                return true;
        // When no wanted school can be pressed, any other will do, so that the page does not stay
        // open and hold up the match.
        for (auto& school : page.主要流派)
            if (press(school))
                return true;
        return press(page.祝福选项01);
    }

    bool choose_talent()
    {
        auto& panel = scene_.hud.右下角角色信息控制;
        auto& tree = panel.对应天赋树设置;
        if (!panel.天赋可以获取提示.visible())
            return false;
        const int hero = 查找角色编号(match_.玩家全局信息存储[0].jsmc);
        const int talent = careful_ ? fitting_talent(hero, tree.当前选择的是下方数第几行) : engine::random(1, 3);
        // If the button of the chosen side cannot be pressed, 命轮 is tried in its place.
        return press(talent == 1 ? tree.左侧技能选择button : tree.右侧技能选择button) || press(panel.命轮);
    }

    // Each that waits for it, once a round.
    bool use_relic()
    {
        auto& slots = scene_.cards.发牌总控.卡片展开控制.遗物位置.栏位;
        // Without the note of the round, a relic whose hint stays visible would be pressed in
        // every step, and buy() and the ready button would never get their turn.
        for (int i = 0; i < slots.size(); ++i)
            if (relic_used_[i] != match_.当前战斗回合数 && slots[i].主动提示.visible() && press(slots[i])) {
                relic_used_[i] = match_.当前战斗回合数;
                return true;
            }
        return press(scene_.item_popup.关闭按钮);
    }

    // The hero's schools that are in play; where one is missing, the school that has grown most so far.
    List<int> core() const
    {
        const auto& 可用 = match_.当前可用流派;
        List<int> schools;
        for (int school : 读取角色信息(match_.玩家全局信息存储[0].jsmc).VKR_推荐流派代号)
            if (std::ranges::count(可用, school) > 0)
                schools.add(school);
        const auto& grown = scene_.cards.发牌总控.所有玩家流派等级[0];
        // Fills up to two, but a hero with three fitting schools keeps all three. If only school 3
        // fits and the others in play have grown to 4 (school 5) and 2 (school 6), the result is 3
        // and 5. It needs two different schools in play, or -1 goes into the list.
        while (schools.size() < 2) {
            int best = -1;
            for (int school : 可用)
                if (!schools.contains(school) && (best == -1 || grown[school] > grown[best]))
                    best = school;
            schools.add(best);
        }
        return schools;
    }
    bool wanted(int school) const { return core().contains(school); }

    // What he leaves in his purse for its interest, while there is enough of the match left for it.
    int savings() const
    {
        // Keeps 100 in round 1 and 200 from round 2 to 7. From round 8 on, or with 12 life or
        // less, everything may be spent.
        const int round = match_.当前战斗回合数;
        if (!careful_ || round >= 8 || match_.战况(0).当前玩家生命值 <= 12)
            return 0;
        return std::min(100 * round, 200);
    }

    // The careful one takes the best of the row first, the other whatever comes; and he spends his last gold on refreshes.
    bool buy()
    {
        auto& dealer = scene_.cards.发牌总控;
        auto& row = dealer.卡片展开控制;
        if (!scene_.ready_button.visible() || dealer.锁定判定)
            return false;
        // Prices are held against gold, what is left above the savings: 350 in round 3 allows 150.
        // The full sum in before serves to tell whether a click really cost something.
        const int before = dealer.玩家金币(), gold = before - savings();
        VKR_获得技能卡牌控制* best = nullptr;
        int best_liking = 0;
        for (auto& card : row.四张卡牌控制)
            if (int liking = liking_of(card);
                card.active_in_scene() && !card.已售馨判定 && card.当前卡牌价格 <= gold && liking > best_liking) {
                best = &card;
                best_liking = liking;
            }
        constexpr int good_enough = 4;
        // In mouse mode a refresh takes energy, not the gold checked below, so a careful player
        // refreshes past a mediocre row before he buys from it.
        if (match_.鼠模式() && careful_ && best && best_liking < good_enough
            && row.鼠鼠刷新显示控制->刷新能量值 >= VKR_鼠鼠模式刷新控制::刷新消耗) {
            dealer.鼠鼠模式点击刷新();
            return true;
        }
        // A click alone does not count as a move. If nothing was sold or paid, false lets the
        // player go on to the ready button, where true would repeat the same vain click for ever.
        if (best && press(*best))
            return best->已售馨判定 || dealer.玩家金币() != before;
        // The careful player refreshes only if 100 would remain above his savings, enough to make
        // use of the new row: at a price of 50 he needs 150, the careless one 50.
        if (match_.鼠模式() || match_.锁定操作回合 >= 1 || gold < (careful_ ? 100 : 0) + dealer.刷新金币数值)
            return false;
        return press(dealer.刷新按钮) && dealer.玩家金币() != before;
    }

    int liking_of(const VKR_获得技能卡牌控制& card) const
    {
        const 卡牌字典 key{card.当前卡牌流派代号, card.当前卡牌流派技能代号};
        if (!careful_)
            return 1;
        const bool is_new = scene_.cards.发牌总控.返回玩家该张卡牌的技能等级(0, key) == 0;
        // Runs from 1 to 7. A new common card with one wanted school makes 1 + 2 + 1 = 4, just
        // good enough for buy(); a new one that is not common but fits no school makes 3.
        return 1 + 2 * (wanted(key.卡牌流派) + wanted(key.卡牌技能几)) + !是普通(key.卡牌技能几) + is_new;
    }

    Desk& desk_;
    const bool careful_;
    // Lets the first moves begin as soon as the time is above 0, with no fight to wait for.
    double fought_until_ = -8;
    engine::Array<int, 3> relic_used_; // the round of each slot's last use
    Result result_;
    // The order of these three matters: the scene is created in the world, and the controller is
    // taken from the scene.
    engine::World world_;
    Scene& scene_ = world_.create<Scene>("场景");
    VKR_角色属性总控& match_ = scene_.controller();
};

struct TemporaryFolder {
    // The process number keeps runs that go on side by side out of each other's files.
    std::string path = (std::filesystem::temp_directory_path() / ("opponents" + std::to_string(getpid()))).string();
    ~TemporaryFolder() { std::filesystem::remove_all(path); }
};

int referee_number(const std::string& name)
{
    constexpr std::pair<std::string_view, int> names[] = {
        {"mouse", 鼠裁判}, {"ox", 牛裁判}, {"rabbit", 兔裁判}, {"rooster", 鸡裁判}};
    for (auto [known, number] : names)
        if (known == name)
            return number;
    // A name that is not in the table leaves the referee to the game's draw.
    return -1;
}

// The same purchases again are the same record, whatever number it bears.
std::string fingerprint(const 角色整局信息存储字典& record)
{
    return record.jsmc + engine::write_json(record.hqkplpj) + engine::write_json(record.hqkpjnj);
}

} // namespace

int main(int count, char** arguments)
{
    engine::Settings settings({
        {"matches", "N", "300 unless given"},
        {"points", "N", "the player's at the start of every match; 3500 unless given"},
        {"referee", "NAME", "mouse, ox, rabbit or rooster; drawn as in the game unless given"},
        {"careless", "", "a player who spends all on anything, in place of one who buys for his hero and saves"},
        {"seed", "N", "of the server; 1 unless given"},
        {"player-seed", "N", "of all that the player's game draws; 1 unless given"},
        {"help", "", "prints this"},
    });
    if (!settings.read_arguments(count, arguments) || settings.on("help")) {
        fmt::print("{}opponent-balance [options]\n{}", settings.problem(), settings.help());
        return settings.on("help") ? 0 : 2;
    }
    const int matches = settings.number("matches", 300), points = settings.number("points", 3500);
    const int referee = referee_number(settings.text("referee"));

    engine::set_asset_folder(ASSET_FOLDER);
    engine::print_no_log();
    engine::seed_random(std::uint64_t(settings.number("player-seed", 1)));
    // Declared before the desk, so it is destroyed after it, and the files go only when the server
    // is done with them.
    const TemporaryFolder folder;
    engine::set_save_folder(folder.path + "/saves");
    const auto begin = std::chrono::steady_clock::now();
    Desk desk(folder.path + "/server", std::uint64_t(settings.number("seed", 1)));
    const std::chrono::duration<double> first_start = std::chrono::steady_clock::now() - begin;

    // Indexed by place from 1 to 8; entry 0 stays unused.
    int places[9] = {}, repeats = 0, twins = 0, farthest = 0, dealt = 0;
    double rounds = 0, difficulty = 0, starting = 0, distance = 0;
    std::set<std::string> heroes;
    std::deque<std::set<std::string>> recent; // of the last 20 matches
    for (int i = 0; i < matches; ++i) {
        // Moves the date before the 20th match, the 40th and so on: 15 times in 300 matches.
        if (i % 20 == 19)
            desk.next_day();
        // Every match gets a fresh world and player, while the desk stays, so the server carries
        // its records from one match to the next.
        const Result result = MatchPlayer(desk, points, referee, !settings.on("careless")).play();
        ++places[result.place];
        rounds += result.rounds;
        difficulty += result.difficulty;
        starting += result.seconds_to_start;
        std::set<std::string> now, now_heroes;
        for (const auto& record : result.dealt) {
            if (是空位(record))
                continue;
            ++dealt;
            heroes.insert(record.jsmc);
            now_heroes.insert(record.jsmc);
            now.insert(fingerprint(record));
            // The current match joins recent only further down, so a record is compared with
            // earlier matches alone. It counts once, however many of them had it.
            repeats += std::ranges::any_of(recent, [&](const auto& match) { return match.contains(fingerprint(record)); });
            farthest = std::max(farthest, std::abs(record.jsjf - points));
            distance += std::abs(record.jsjf - points);
        }
        // Each fingerprint contains the hero's name, so fewer names than fingerprints means that
        // two different records share a hero: 6 names for 7 records. The same record dealt twice
        // does not count, as it is one entry in both sets.
        twins += now_heroes.size() < now.size();
        recent.push_back(std::move(now));
        if (recent.size() > 20)
            recent.pop_front();
    }

    // A double, so that the shares and averages below keep their fractions.
    const double all = matches;
    const int fours = places[1] + places[2] + places[3] + places[4];
    fmt::print("{} points, {}, {}, seed {}: top four {:.0f} %, first {:.0f} %, {:.1f} rounds, difficulty {:.1f}\n", points,
        settings.text("referee", "any referee"), settings.on("careless") ? "careless" : "careful", settings.number("seed", 1),
        100 * fours / all, 100 * places[1] / all, rounds / all, difficulty / all);
    // The average distance is per opponent dealt, not per match; the divisor of at least 1 covers
    // a run in which nobody was dealt.
    fmt::print(
        "  opponents: {} dealt, {} met again within 20 matches, {} matches with a hero twice, {} heroes, {:.0f} points away "
        "on average, {} at most\n",
        dealt, repeats, twins, heroes.size(), distance / std::max(dealt, 1), farthest);
    // The first figure includes registering the player, which the desk does while it is being
    // built.
    fmt::print("  the server's first start took {:.0f} ms, the start of a match {:.1f} ms on average\n",
        1000 * first_start.count(), 1000 * starting / all);
}
