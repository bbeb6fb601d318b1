#pragma once
// Points, colours and easing curves.

#include <cmath>
#include <cstdint>
#include <string_view>

namespace engine {

struct Vec2 {
    float x = 0, y = 0;
    friend bool operator==(const Vec2&, const Vec2&) = default;
};

// Local places, Euler angles in degrees, and scales. A missing z is 0.
struct Vec3 {
    float x = 0, y = 0, z = 0;
    constexpr Vec3() = default;
    constexpr Vec3(float x, float y, float z = 0) : x(x), y(y), z(z) {}
    constexpr Vec3(Vec2 v) : x(v.x), y(v.y) {}
    friend constexpr bool operator==(const Vec3&, const Vec3&) = default;
    friend constexpr Vec3 operator+(Vec3 a, Vec3 b) { return {a.x + b.x, a.y + b.y, a.z + b.z}; }
    friend constexpr Vec3 operator-(Vec3 a, Vec3 b) { return {a.x - b.x, a.y - b.y, a.z - b.z}; }
    friend constexpr Vec3 operator*(Vec3 a, float k) { return {a.x * k, a.y * k, a.z * k}; }
};

struct Color {
    float r = 1, g = 1, b = 1, a = 1;
    constexpr Color() = default;
    constexpr Color(float r, float g, float b, float a = 1) : r(r), g(g), b(b), a(a) {}

    // "#RRGGBB", "#RGB" or "#RRGGBBAA"; anything else is white.
    constexpr Color(std::string_view hex)
    {
        if (hex.empty() || hex[0] != '#')
            return;
        auto digit = [&](std::size_t i) {
            char c = hex[i];
            return c >= 'a' ? c - 'a' + 10 : c >= 'A' ? c - 'A' + 10 : c - '0';
        };
        auto pair = [&](std::size_t i) { return float(digit(i) * 16 + digit(i + 1)) / 255.0f; };
        if (hex.size() == 4) {
            r = float(digit(1) * 17) / 255.0f;
            g = float(digit(2) * 17) / 255.0f;
            b = float(digit(3) * 17) / 255.0f;
        } else if (hex.size() >= 7) {
            r = pair(1);
            g = pair(3);
            b = pair(5);
            a = hex.size() >= 9 ? pair(7) : 1;
        }
    }
    constexpr Color(const char* hex) : Color(std::string_view(hex)) {}

    friend constexpr bool operator==(const Color&, const Color&) = default;
};

enum class Ease {
    linear,
    in_quad,
    out_quad,
    in_out_quad,
    in_sine,
    out_sine,
    in_out_sine,
    in_back,
    out_back,
    in_out_back,
    in_expo,
    out_expo
};

// The share of the way covered at share t of the time; exactly 0 and 1 at the ends.
float eased(Ease ease, float t);

} // namespace engine
