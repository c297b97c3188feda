// Random picks from lists and maps, and shuffles. A list is any container that knows its size.
#pragma once
#include "util/ZtUtils/Collections.h"
#include "util/ZtUtils/Rolls.h"

#include <initializer_list>
#include <iterator>
#include <stdexcept>
#include <utility>
#include <vector>

namespace ZtUtils {

// An empty list gives the empty value: null, 0, "".
template <class List> ElementOf<List> GetRandomFromList(const List& list) {
    if (std::empty(list)) return {};
    return *std::next(std::begin(list), RandomRange(0, int(std::size(list))));
}
template <class T> T GetRandomFromList(std::initializer_list<T> list) {
    return GetRandomFromList<std::initializer_list<T>>(list);
}

template <class List> void Shuffle(List& list) {
    for (int left = int(std::size(list)); left > 1; left--) std::swap(list[RandomRange(0, left)], list[left - 1]);
}
template <class List> void ShuffleList(List& list) { Shuffle(list); }
template <class List> std::vector<ElementOf<List>> ShuffleListAndGetAsNew(const List& list) {
    std::vector<ElementOf<List>> shuffled(std::begin(list), std::end(list));
    Shuffle(shuffled);
    return shuffled;
}

// Up to that many different elements, in random order.
template <class List> std::vector<ElementOf<List>> GetRandomElementsFromList(const List& list, int numElementsToGet) {
    return GetElements(ShuffleListAndGetAsNew(list), numElementsToGet);
}
// Exactly that many different elements, in random order.
template <class List> std::vector<ElementOf<List>> GetRandomFromList(const List& list, int count) {
    if (count > std::ssize(list))
        throw std::invalid_argument("Count cannot be greater than the number of items in the list");
    return GetRandomElementsFromList(list, count);
}
// That many elements, which may repeat; or the whole list, when it has no more.
template <class List> std::vector<ElementOf<List>> GetRandomItems(const List& list, int count) {
    if (count <= 0) throw std::invalid_argument("Count must be positive and list cannot be null.");
    if (count >= std::ssize(list)) return GetElements(list, count);
    std::vector<ElementOf<List>> items;
    while (std::ssize(items) < count) items.push_back(GetRandomFromList(list));
    return items;
}

// Null when nobody is alive.
template <class List> ElementOf<List> GetRandomAlivePerson(const List& personList) {
    std::vector<ElementOf<List>> alive;
    for (const auto& person : personList)
        if (!person->isDead) alive.push_back(person);
    return GetRandomFromList(alive);
}

template <class Map> using EntryOf = std::pair<typename Map::key_type, typename Map::mapped_type>;

// Throws std::out_of_range for an empty map.
template <class Map> EntryOf<Map> GetRandomKeyValuePair(const Map& dict) {
    if (dict.empty()) throw std::out_of_range("There is nothing to pick from an empty map.");
    return *std::next(dict.begin(), RandomRange(0, int(dict.size())));
}
template <class Map> EntryOf<Map> GetRandomKeyValuePair(const Map& dict, const typename Map::key_type& keyToOmit) {
    std::vector<EntryOf<Map>> others;
    for (const auto& entry : dict)
        if (entry.first != keyToOmit) others.push_back(entry);
    if (others.empty()) throw std::invalid_argument("Dictionary is empty or all keys are omitted.");
    return GetRandomFromList(others);
}
template <class Map> typename Map::key_type RandomKeyFromDict(const Map& dict) {
    return GetRandomKeyValuePair(dict).first;
}
template <class Map> std::vector<typename Map::key_type> GetRandomKeysFromDict(const Map& dict, int numKeysToGet) {
    return GetRandomElementsFromList(GetKeys(dict), numKeysToGet);
}

}  // namespace ZtUtils
