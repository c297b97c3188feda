// What the writer and the reader tell apart among the types of members.
#pragma once
#include "util/Fields.h"

#include <concepts>
#include <memory>
#include <optional>
#include <stdexcept>
#include <string>
#include <string_view>
#include <typeinfo>

namespace json {

// The derived records that may stand behind a pointer to their base. A document can name these and no others.
template <class... Kind> struct Kinds {
    // Calls visit.operator()<K>() for each K that is a Base, until one says true.
    template <class Base, class Visitor> static bool Any(Visitor visit) {
        return ([&] {
            if constexpr (std::derived_from<Kind, Base>) return visit.template operator()<Kind>();
            else return false;
        }() || ...);
    }
    template <class Base> static constexpr bool COVERS = (std::derived_from<Kind, Base> || ...);
};

// The class's own name, which the compiler writes as "... [T = Child]".
template <class T> constexpr std::string_view TypeName() {
    constexpr std::string_view SIGNATURE = __PRETTY_FUNCTION__;
    constexpr size_t START = SIGNATURE.find_last_of(" :") + 1;
    return SIGNATURE.substr(START, SIGNATURE.size() - 1 - START);
}

template <class T>
concept Shared = std::same_as<T, std::shared_ptr<typename T::element_type>>;
template <class T>
concept Optional = std::same_as<T, std::optional<typename T::value_type>>;
template <class T>
concept Map = requires { typename T::mapped_type; };
template <class T>
concept Sequence = requires(T list) { list.begin(), list.size(); };

// Calls `visit` with each kind that a pointer to T may lead to, until it says true.
template <class Table, class T, class Visitor> bool AnyKindOf(Visitor visit) {
    if constexpr (std::is_polymorphic_v<T>) return Table::template Any<T>(visit);
    else return visit.template operator()<T>();
}

[[noreturn]] inline void ThrowUnknownKind(const std::type_info& kind) {
    throw std::logic_error(std::string("Add this record to SavedKinds in save/SavedRecords.h: ") + kind.name());
}

// Says what to do about a record behind a shared_ptr that can't be saved yet.
template <class Table, class T> constexpr void CheckSharedRecord() {
    static_assert(
        requires { sizeof(T); }, "This record is saved but only declared: #include it in save/SavedRecords.h");
    static_assert(!std::is_polymorphic_v<T> || Table::template COVERS<T>,
                  "This record has virtual functions: add it and its kinds to SavedKinds in save/SavedRecords.h");
}

}  // namespace json
