#pragma once
// Checked containers: an index outside throws, so a wrong index is logged at the edge of the handler and never touches foreign
// memory.

#include <algorithm>
#include <array>
#include <deque>
#include <initializer_list>
#include <stdexcept>
#include <type_traits>
#include <utility>
#include <vector>

namespace engine {

[[noreturn]] void throw_index(long long index, std::size_t size);

template <class Self>
decltype(auto) checked(Self& items, long long index)
{
    if (index < 0 || std::size_t(index) >= items.size())
        throw_index(index, items.size());
    return items[std::size_t(index)];
}

// N values, all of them start values unless some are given.
template <class T, std::size_t N>
struct Array {
    std::array<T, N> items{};

    T& operator[](long long i) { return checked(items, i); }
    const T& operator[](long long i) const { return checked(items, i); }
    static constexpr int size() { return int(N); }
    void fill(const T& value) { items.fill(value); }
    auto begin() { return items.begin(); }
    auto end() { return items.end(); }
    auto begin() const { return items.begin(); }
    auto end() const { return items.end(); }
    friend bool operator==(const Array&, const Array&) = default;
};

// An array whose entries all start with one value: filled<int, 8>(-1).
template <class T, std::size_t N>
Array<T, N> filled(const T& value)
{
    Array<T, N> all;
    all.fill(value);
    return all;
}

struct Absent {};
inline constexpr Absent absent;

// A list that can also be absent, which is not the same as empty: `List<int> seeds = absent;`.
template <class T>
class List {
    // std::vector<bool> packs its values and has no elements to refer to.
    using Items = std::conditional_t<std::is_same_v<T, bool>, std::deque<bool>, std::vector<T>>;

public:
    using value_type = T;

    List() = default;
    List(Absent) : present_(false) {}
    List(std::initializer_list<T> values) : items_(values) {}
    template <class It>
    requires(!std::is_integral_v<It>) List(It first, It last) : items_(first, last) {}
    // `count` copies of a value.
    static List of(int count, const T& value = {})
    {
        List list;
        list.items_.assign(std::size_t(std::max(count, 0)), value);
        return list;
    }

    bool is_absent() const { return !present_; }
    bool empty() const { return items_.empty(); }
    int size() const { return int(items_.size()); }
    T& operator[](long long i) { return checked(items_, i); }
    const T& operator[](long long i) const { return checked(items_, i); }
    // The entry, or `otherwise` where there is none.
    T get(long long i, T otherwise = {}) const { return i >= 0 && i < size() ? items_[std::size_t(i)] : otherwise; }
    // Sets an entry; a shorter list grows with start values.
    void put(int at, T value)
    {
        if (at >= size())
            resize(at + 1);
        (*this)[at] = std::move(value);
    }
    T& front() { return (*this)[0]; }
    T& back() { return (*this)[size() - 1]; }
    const T& front() const { return (*this)[0]; }
    const T& back() const { return (*this)[size() - 1]; }

    void add(T value)
    {
        present_ = true;
        items_.push_back(std::move(value));
    }
    void insert(int at, T value)
    {
        if (at < 0 || at > size())
            throw_index(at, items_.size());
        present_ = true;
        items_.insert(items_.begin() + at, std::move(value));
    }
    void remove_at(int at)
    {
        (void)(*this)[at];
        items_.erase(items_.begin() + at);
    }
    // Removes the first entry that equals the value; says whether there was one.
    bool remove(const T& value)
    {
        auto it = std::find(items_.begin(), items_.end(), value);
        if (it == items_.end())
            return false;
        items_.erase(it);
        return true;
    }
    void clear()
    {
        present_ = true;
        items_.clear();
    }
    void resize(int count, const T& value = {})
    {
        present_ = true;
        items_.resize(std::size_t(std::max(count, 0)), value);
    }
    bool contains(const T& value) const { return index_of(value) >= 0; }
    // -1 when there is none.
    int index_of(const T& value) const
    {
        auto it = std::find(items_.begin(), items_.end(), value);
        return it == items_.end() ? -1 : int(it - items_.begin());
    }

    auto begin() { return items_.begin(); }
    auto end() { return items_.end(); }
    auto begin() const { return items_.begin(); }
    auto end() const { return items_.end(); }
    friend bool operator==(const List&, const List&) = default;

private:
    Items items_;
    bool present_ = true;
};

} // namespace engine
