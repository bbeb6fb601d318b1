/*
 * Tries the game store by hand and writes each step into one growing text. The page starts the
 * store as soon as it is started itself, and then waits for its two buttons. The account that a
 * login leaves in 返回TAP数据内容 decides what the next press does: once it is there, its ID is shown
 * and the store is not asked again.
 */
#include "net/spare/store_test_page.h"

#include "engine/settings.h"

using namespace engine;

测试_测试脚本::测试_测试脚本(Node* parent, std::string name) : Node(parent, std::move(name))
{
    登录按钮.on_click = [this] { 点击登录(); };
    动态按钮.on_click = [this] { 点击内嵌动态(); };
}

void 测试_测试脚本::started() { 初始TAPSDK(); }

void 测试_测试脚本::初始TAPSDK()
{
    提示内容.text += "\n初始化……\n初始化1……\n初始化2……\n初始化3……";
    auto 不理会 = [](int, const std::string&) {};
    store().start({settings().text("store-client-id"), settings().text("store-client-token")}, 不理会, 不理会);
    提示内容.text += "\n初始化完成\n合规性检察完成……";
}

void 测试_测试脚本::点击登录()
{
    if (返回TAP数据内容) {
        提示内容.text += "\n登录成功，当前用户 ID…" + 返回TAP数据内容->union_id;
        return;
    }
    提示内容.text += "\n点击登录中……";
    Tap授权登录判断();
}

void 测试_测试脚本::Tap授权登录判断()
{
    store().log_in([this](Store::Login 结果, const std::string& 问题) {
        if (结果 == Store::Login::cancelled) {
            提示内容.text += "\n用户取消了登录";
        } else if (结果 == Store::Login::failed) {
            提示内容.text += "\n登录失败，出现异常：" + 问题;
        } else {
            // Stored first, since the check and the text below both read the ID from it.
            返回TAP数据内容 = store().current_account();
            store().check_compliance(返回TAP数据内容->union_id);
            提示内容.text += "\n登录成功" + 返回TAP数据内容->union_id;
        }
    });
}

void 测试_测试脚本::点击内嵌动态()
{
    提示内容.text += "\n点击了内嵌动态……";
    store().open_moments();
}
