// The game and its server agree on what is a resend and what is a second wish.

#include "engine/program.h"
#include "net/client.h"
#include "net/wait_overlay.h"
#include "server/database.h"
#include "tests/net/device.h"

namespace {

using Resend = Device;

// Each wish goes out twice. The pending message is put back after its answer, so the forced
// reconnect sends it again as a resend, while the next turn of the loop sends equal content as a
// new wish.
TEST_F(Resend, IsBookedOnceWhileTheSameRequestAnewIsBookedAgain)
{
    register_account("player1", "secret1");
    KX_client& 端 = scene->net.网络信息传递模块;
    auto answered = [&] { return reaches([&] { return 端.刚发送的信息内容.lx.empty(); }); };
    const 消息 vote = 制作消息("Vkr_CD_JY", engine::List<int>{0, 3, 1, 总控().玩家登录账号ID});
    ASSERT_TRUE(answered());

    for (int wish = 0; wish < 2; ++wish) {
        端.正常重新握手连接();
        总控().需要一定收到信息的服务器反馈(vote);
        // The copy has to be taken before the wait, since the answer empties this field.
        const 消息 sent = 端.刚发送的信息内容;
        ASSERT_TRUE(answered());
        端.刚发送的信息内容 = sent; // as if that answer had been lost
        端.强制重连();
        ASSERT_TRUE(answered());
    }
    // Two wishes in four sendings take 5 down to 3. If resends were booked too, 1 would be left;
    // if the second wish passed for a resend, 4.
    EXPECT_EQ(Player(server.port()).log_in("player1").syjycs, 5 - 2);
}

TEST_F(Resend, AGoodbyeThatTheLineHasSwallowedReachesTheRoomOnTheNextOne)
{
    register_account("player1", "secret1");
    KX_client& 端 = scene->net.网络信息传递模块;
    auto answered = [&] { return reaches([&] { return 端.刚发送的信息内容.lx.empty(); }); };
    ASSERT_TRUE(answered());
    scene->room.玩家点击连接或创建服务器();
    ASSERT_TRUE(answered());
    Player guest(server.port());
    guest.log_in("player2");
    EXPECT_EQ(guest.ask("OL_CJ", "1", "OL_CJfh"), "[2,1]");
    // Only the pending field is set and nothing is sent here, so the new handshake alone can bring
    // the goodbye to the guest.
    端.刚发送的信息内容 = 制作消息("OL_DKLJ", engine::List<int>{1, 总控().玩家登录账号ID}); // on its way when the line died
    端.正常重新握手连接();
    EXPECT_TRUE(answered());
    EXPECT_EQ(guest.wait_for("OL_qtwj"), "[0,0,0]");
}

TEST_F(Resend, AnAddressThatTheServerDoesNotKnowLeadsBackToTheLogin)
{
    register_account("player1", "secret1");
    KX_client& 端 = scene->net.网络信息传递模块;
    ASSERT_TRUE(reaches([&] { return 端.刚发送的信息内容.lx.empty(); }));
    // Without a WHERE this changes the address of every session, so the player's own is surely
    // among them.
    Database(folder.path + "/server.db").run("UPDATE sessions SET address = '10.0.0.1'");
    端.正常重新握手连接();
    总控().需要一定收到信息的服务器反馈(制作消息("Vkr_JQPM", std::string()));
    auto& problem = *总控().重要错误返回调用;
    ASSERT_TRUE(reaches([&] { return bool(problem.active); }));
    problem.点击了确认();
    EXPECT_EQ(engine::program().wish, engine::Program::Wish::restart);
}

} // namespace
