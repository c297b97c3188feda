// A table of fixed values, looked up by key. It shares its map with whoever built it.
#pragma once
#include "util/OrderedMap.h"

#include <memory>

template <class Key, class Value> struct StaticData {
    explicit StaticData(std::shared_ptr<OrderedMap<Key, Value>> inputDict) : staticDataDict(std::move(inputDict)) {}

    // Throws std::out_of_range for a key that the table doesn't hold.
    const Value& Get(const Key& key) const { return staticDataDict->at(key); }

    std::shared_ptr<OrderedMap<Key, Value>> staticDataDict;
};
