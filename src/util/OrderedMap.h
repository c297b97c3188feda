// A map that keeps its entries in the order they came in, as many rules and the save file need.
// Walking it gives constant pairs: change a value through map[key], map.at(key) or iterator.value().
#pragma once
#include <tsl/ordered_map.h>

#include <vector>

// On a vector, so that an empty map costs no memory. An insertion may move the other entries.
template <class Key, class Value> using OrderedMap =
    tsl::ordered_map<Key, Value, std::hash<Key>, std::equal_to<Key>, std::allocator<std::pair<Key, Value>>,
                     std::vector<std::pair<Key, Value>>>;
