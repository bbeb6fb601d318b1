#pragma once
// What a page answers in passing: a short message and a sound.

#include <string>

// Shows a text, or the text table's prompt of that number, as a toast.
void 弹出提示(const std::string& 内容);
void 弹出提示(int 提示编号);

void 界面音效(const std::string& 名称, float 倍率 = 1); // a sound of a page; it cuts the last one

void 点击声(float 倍率 = 1);   // a button was pressed
void 轻点击声(float 倍率 = 1); // the same, over what still sounds
void 错误声(float 倍率 = 1);   // it cannot be done
void 短错误声();
void 取消声();
void 展开声(float 倍率 = 1); // a panel opens
void 关闭声();
