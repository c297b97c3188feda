// What the rules often ask of lists and maps. Random picks are in Picks.h.
#pragma once
#include <algorithm>
#include <iterator>
#include <string>
#include <vector>

namespace ZtUtils {

template <class List> using ElementOf = std::iter_value_t<decltype(std::begin(std::declval<const List&>()))>;

// Where the element first stands, or -1.
template <class List> int IndexOf(const List& list, const ElementOf<List>& element) {
    const auto found = std::find(std::begin(list), std::end(list), element);
    return found == std::end(list) ? -1 : int(std::distance(std::begin(list), found));
}
template <class T> bool Contains(const std::vector<T>& list, const std::type_identity_t<T>& element) {
    return IndexOf(list, element) >= 0;
}
// Both go by the first place where the element stands.
template <class List> bool isFirstInList(const List& list, const ElementOf<List>& thingToCheck) {
    return IndexOf(list, thingToCheck) == 0;
}
template <class List> bool isLastInList(const List& list, const ElementOf<List>& thingToCheck) {
    return !std::empty(list) && IndexOf(list, thingToCheck) == std::ssize(list) - 1;
}

// An empty list gives the empty value: null, 0, "".
template <class List> ElementOf<List> SafeGetFirstFromList(const List& list) {
    return std::empty(list) ? ElementOf<List>() : *std::begin(list);
}
template <class List> ElementOf<List> GetLastInList(const List& list) {
    return std::empty(list) ? ElementOf<List>() : *std::rbegin(list);
}
// The first `count` elements, or as many as there are.
template <class List> std::vector<ElementOf<List>> GetElements(const List& list, int count) {
    const auto first = std::begin(list);
    return std::vector<ElementOf<List>>(first, std::next(first, std::clamp(count, 0, int(std::size(list)))));
}

template <class List> void AddToFront(List& list, ElementOf<List> element) {
    list.insert(list.begin(), std::move(element));
}
// Whether it was new.
template <class List> bool AddUnique(List& list, ElementOf<List> item) {
    if (IndexOf(list, item) >= 0) return false;
    list.push_back(std::move(item));
    return true;
}
template <class Map> bool AddUnique(Map& dict, typename Map::key_type key, typename Map::mapped_type value) {
    return dict.try_emplace(std::move(key), std::move(value)).second;
}

template <class Map> typename Map::mapped_type GetValue(const Map& dict, const typename Map::key_type& key,
                                                        typename Map::mapped_type defaultValue = {}) {
    const auto found = dict.find(key);
    return found == dict.end() ? std::move(defaultValue) : found->second;
}
template <class Map> std::vector<typename Map::key_type> GetKeys(const Map& dict) {
    std::vector<typename Map::key_type> keys;
    for (const auto& entry : dict) keys.push_back(entry.first);
    return keys;
}
template <class Map> std::vector<typename Map::mapped_type> GetValues(const Map& dict) {
    std::vector<typename Map::mapped_type> values;
    for (const auto& entry : dict) values.push_back(entry.second);
    return values;
}

// The entries of both. Under a key that they share, the first one's value stays.
template <class Map> Map Combine(Map dict, const Map& dict2) {
    for (const auto& [key, value] : dict2) AddUnique(dict, key, value);
    return dict;
}
template <class Map>
void SafeAddValueAtKey(Map& dict, const typename Map::key_type& key, const typename Map::mapped_type& value) {
    dict[key] += value;
}
template <class Map> void AddDictionaryValues(Map& targetDictionary, const Map& sourceDictionary) {
    for (const auto& [key, count] : sourceDictionary) targetDictionary[key] += count;
}

}  // namespace ZtUtils
