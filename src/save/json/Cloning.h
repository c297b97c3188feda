// Walks a plain copy of a record, and gives it records of its own in place of those that it shares.
#pragma once
#include "save/json/Shapes.h"

#include <unordered_map>
#include <vector>

namespace json {

template <class Table> class Cloner {
public:
    template <class T> void Detach(T& value) {
        if constexpr (Record<T>) {
            value.EachField([this](const char*, auto& member) { this->Detach(member); });
        } else if constexpr (Optional<T>) {
            if (value) Detach(*value);
        } else if constexpr (Shared<T>) {
            if (value) DetachShared(value);
        } else if constexpr (Map<T>) {
            for (const auto& entry : value) Detach(value.at(entry.first));
        } else if constexpr (Sequence<T>) {
            // Not the letters of a text, nor the keys of a set.
            if constexpr (std::is_class_v<typename T::value_type> && !requires { typename T::key_type; })
                for (auto& element : value) Detach(element);
        }
    }

private:
    template <class T> void DetachShared(std::shared_ptr<T>& pointer) {
        using Declared = std::remove_const_t<T>;
        CheckSharedRecord<Table, Declared>();
        const T& original = *pointer;
        const bool isKnown = AnyKindOf<Table, Declared>([&]<class Kind> {
            if (typeid(original) != typeid(Kind)) return false;
            pointer = CloneOf(static_cast<const Kind&>(original));
            return true;
        });
        if (!isKnown) ThrowUnknownKind(typeid(original));
    }

    template <class Kind> std::shared_ptr<Kind> CloneOf(const Kind& original) {
        std::shared_ptr<void>& known = clones[&original];
        if (known) return std::static_pointer_cast<Kind>(known);
        const auto clone = std::make_shared<Kind>();
        known = clone;
        CopyFields(original, *clone);
        Detach(*clone);
        return clone;
    }

    // One by one, since a person can't be copied whole.
    template <class Kind> static void CopyFields(const Kind& from, Kind& to) {
        std::vector<const void*> members;
        from.EachField([&](const char*, const auto& member) { members.push_back(&member); });
        auto next = members.begin();
        to.EachField([&]<class Member>(const char*, Member& member) { member = *static_cast<const Member*>(*next++); });
    }

    std::unordered_map<const void*, std::shared_ptr<void>> clones;
};

}  // namespace json
