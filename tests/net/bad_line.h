#pragma once
// Stands between a game and its server: holds back what passes, and breaks when told to. It moves only when it is pumped, so its
// delays are in the game's time, however busy the machine is.

#include "engine/random.h"

#include <boost/asio/io_context.hpp>
#include <boost/asio/ip/tcp.hpp>
#include <boost/asio/write.hpp>

#include <deque>
#include <list>

class BadLine {
public:
    BadLine(int server_port, double longest_delay) : server_(here, std::uint16_t(server_port)), longest_delay_(longest_delay)
    {
        door_.non_blocking(true);
    }
    int port() const { return door_.local_endpoint().port(); }

    // All that is under way is lost, and until then nobody gets through.
    void cut(double until)
    {
        connections_.clear();
        down_until_ = until;
    }

    void pump(double now)
    {
        boost::system::error_code nobody;
        if (auto game = door_.accept(nobody); !nobody && now >= down_until_) {
            auto& connection = connections_.emplace_back(End{std::move(game), {}}, End{Tcp::socket(context_), {}});
            connection.second.socket.connect(server_);
            for (End* end : {&connection.first, &connection.second})
                end->socket.set_option(Tcp::no_delay(true));
        }
        std::erase_if(connections_, [&](auto& ends) {
            return !carry(ends.first, ends.second, now, 0) || !carry(ends.second, ends.first, now, longest_delay_);
        });
    }

private:
    using Tcp = boost::asio::ip::tcp;
    struct End {
        Tcp::socket socket;
        std::deque<std::pair<double, std::string>> said; // with the time at which it arrives
    };

    // False when this end has hung up and all that it said has arrived.
    static bool carry(End& from, End& to, double now, double longest_delay)
    {
        boost::system::error_code problem, ignored;
        char bytes[1 << 16];
        from.socket.non_blocking(true);
        if (std::size_t count = from.socket.read_some(boost::asio::buffer(bytes), problem))
            from.said.emplace_back(now + double(engine::random(0.0f, float(longest_delay))), std::string(bytes, count));
        to.socket.non_blocking(false);
        for (; !from.said.empty() && from.said.front().first <= now; from.said.pop_front())
            boost::asio::write(to.socket, boost::asio::buffer(from.said.front().second), ignored);
        return !problem || problem == boost::asio::error::would_block || !from.said.empty();
    }

    static inline const auto here = boost::asio::ip::address_v4::loopback();
    boost::asio::io_context context_;
    Tcp::acceptor door_{context_, {here, 0}};
    Tcp::endpoint server_;
    std::list<std::pair<End, End>> connections_; // to the game, to the server
    double longest_delay_, down_until_ = 0;
};
