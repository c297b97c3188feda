// What stays with a name, for those who come and go without being saved: an offer that returns is as it was.
#pragma once
#include <cstdint>
#include <iterator>
#include <string_view>

namespace ZtUtils {

// From 0 up to 1, as if it were drawn, but always the same for the same words.
constexpr double SteadyShare(std::string_view words) {
    uint32_t hash = 2166136261;
    for (const char letter : words) hash = (hash ^ uint8_t(letter)) * 16777619;
    return hash / 4294967296.0;
}

// One of a list that isn't empty.
template <class List> const auto& GetSteadyFromList(const List& list, std::string_view words) {
    return list[size_t(SteadyShare(words) * double(std::size(list)))];
}

}  // namespace ZtUtils
