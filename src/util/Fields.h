// FIELDS(a, b, c) inside a record names its members once. Saves, table rows and messages all walk them, in that order,
// with record.EachField([](const char* name, auto& value) { ... }). A record with a base says DERIVED_FIELDS(Base, d,
// e): the members of the base come first.
#pragma once
#include <cstddef>

namespace fields {

// The text "a, b, c", cut into its names while compiling.
template <size_t Length> struct Names {
    consteval Names(const char (&list)[Length]) {
        for (size_t i = 0, count = 0; i < Length; i++) {
            if (list[i] == ',' || list[i] == ' ' || list[i] == '\0') continue;
            if (i == 0 || letters[i - 1] == '\0') starts[count++] = static_cast<unsigned short>(i);
            letters[i] = list[i];
        }
    }
    constexpr const char* operator[](size_t index) const { return letters + starts[index]; }

    char letters[Length] = {};
    unsigned short starts[Length / 2 + 1] = {};
};

// A list in braces, since a fold ends at 256 members.
template <class Visitor, size_t Length, class... Members>
void Visit(Visitor& visit, const Names<Length>& names, Members&... members) {
    [[maybe_unused]] size_t index = 0;
    [[maybe_unused]] const bool inOrder[] = {true, (visit(names[index++], members), true)...};
}

}  // namespace fields

template <class T>
concept Record = requires { T::FIELD_NAMES; };

#define EACH_FIELD(first, ...)                                        \
    static constexpr fields::Names FIELD_NAMES{#__VA_ARGS__};         \
    template <class Visitor> void EachField(Visitor&& visit) {        \
        first;                                                        \
        fields::Visit(visit, FIELD_NAMES __VA_OPT__(, ) __VA_ARGS__); \
    }                                                                 \
    template <class Visitor> void EachField(Visitor&& visit) const {  \
        first;                                                        \
        fields::Visit(visit, FIELD_NAMES __VA_OPT__(, ) __VA_ARGS__); \
    }
#define FIELDS(...) EACH_FIELD(, __VA_ARGS__)
#define DERIVED_FIELDS(Base, ...) \
    using BaseRecord = Base;      \
    EACH_FIELD(Base::EachField(visit), __VA_ARGS__)
