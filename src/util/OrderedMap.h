// A map that keeps its entries in the order they came in, as many rules and the save file need.
// Walking it gives constant pairs: change a value through map[key] or map.at(key).
#pragma once
#include <algorithm>
#include <bit>
#include <cstdint>
#include <functional>
#include <initializer_list>
#include <stdexcept>
#include <tuple>
#include <utility>
#include <vector>

// On a vector, so that an empty map costs no memory. An insertion or erasure may move the other entries.
template <class Key, class Value> class OrderedMap {
public:
    using key_type = Key;
    using mapped_type = Value;
    using value_type = std::pair<Key, Value>;
    using const_iterator = typename std::vector<value_type>::const_iterator;

    OrderedMap(std::initializer_list<value_type> list = {}) {
        for (const value_type& entry : list) try_emplace(entry.first, entry.second);
    }

    const_iterator begin() const { return entries.begin(); }
    const_iterator end() const { return entries.end(); }
    const value_type& front() const { return entries.front(); }
    const value_type& back() const { return entries.back(); }
    size_t size() const { return entries.size(); }
    bool empty() const { return entries.empty(); }
    bool operator==(const OrderedMap& other) const { return entries == other.entries; }

    const_iterator find(const Key& key) const { return entries.begin() + PlaceOf(key); }
    bool contains(const Key& key) const { return PlaceOf(key) < entries.size(); }
    const Value& at(const Key& key) const {
        const size_t place = PlaceOf(key);
        if (place == entries.size()) throw std::out_of_range("The map has no such key.");
        return entries[place].second;
    }
    Value& at(const Key& key) { return const_cast<Value&>(std::as_const(*this).at(key)); }
    Value& operator[](Key key) { return const_cast<Value&>(try_emplace(std::move(key)).first->second); }

    // The entry of that key, and whether it is new. One that was there keeps its value.
    template <class... Arguments> std::pair<const_iterator, bool> try_emplace(Key key, Arguments&&... arguments) {
        const size_t place = PlaceOf(key), count = entries.size();
        if (place < count) return {begin() + place, false};
        entries.emplace_back(std::piecewise_construct, std::forward_as_tuple(std::move(key)),
                             std::forward_as_tuple(std::forward<Arguments>(arguments)...));
        if (entries.size() * 2 > slots.size()) Index();
        else slots[SlotOf(entries.back().first)] = uint32_t(count);
        return {begin() + count, true};
    }
    size_t erase(const Key& key) {
        const size_t place = PlaceOf(key);
        if (place == entries.size()) return 0;
        entries.erase(entries.begin() + place);
        Index();
        return 1;
    }
    void reserve(size_t count) { entries.reserve(count); }
    void clear() { *this = {}; }

private:
    static constexpr uint32_t FREE = UINT32_MAX;

    // Where the key's entry stands, or the number of entries if it has none.
    size_t PlaceOf(const Key& key) const {
        return slots.empty() ? 0 : std::min<size_t>(slots[SlotOf(key)], entries.size());
    }
    // That of the key, or the free one that it would take.
    size_t SlotOf(const Key& key) const {
        const size_t last = slots.size() - 1;
        size_t slot = std::hash<Key>()(key) & last;
        while (slots[slot] != FREE && entries[slots[slot]].first != key) slot = (slot + 1) & last;
        return slot;
    }
    void Index() {
        slots.assign(std::bit_ceil(entries.size() * 2), FREE);
        for (uint32_t place = 0; place < entries.size(); place++) slots[SlotOf(entries[place].first)] = place;
    }

    std::vector<value_type> entries;
    std::vector<uint32_t> slots;  // The places of the entries, by the hash of their keys. At least half are free.
};
