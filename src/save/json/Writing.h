// Walks a record and takes its snapshot.
#pragma once
#include "save/json/Shapes.h"
#include "save/json/Snapshot.h"
#include "util/Guid.h"

#include <limits>
#include <stdexcept>
#include <unordered_map>

namespace json {

// Writes values into a snapshot in the order in which Printer takes them. Put picks the tag from
// the static type and calls itself for whatever a value holds. `mentions` and `lastId` last for
// one walk, so numbers start at 1 in each snapshot and a taker serves for one value.
template <class Table> class SnapshotTaker {
    using Tag = Snapshot::Tag;

public:
    // The order of the tests matters: bool is also integral, and strings and maps also have
    // begin() and size(), so each must be caught before the wider test below it.
    template <class T> void Put(const T& value) {
        if constexpr (Record<T>) PutRecord(value);
        else if constexpr (std::same_as<T, bool>) snapshot.Put(Tag::BOOL, value);
        else if constexpr (std::is_enum_v<T>) Put(std::underlying_type_t<T>(value));
        else if constexpr (std::integral<T>) PutInteger(value);
        else if constexpr (std::same_as<T, float>) snapshot.Put(Tag::FLOAT, value);
        else if constexpr (std::same_as<T, double>) snapshot.Put(Tag::DOUBLE, value);
        else if constexpr (std::same_as<T, Guid>) snapshot.Put(Tag::GUID, value);
        else if constexpr (std::same_as<T, std::string>) snapshot.PutText(value);
        else if constexpr (Optional<T>) value ? Put(*value) : snapshot.Put(Tag::NOTHING, false);
        else if constexpr (Shared<T>) value ? PutShared(value) : snapshot.Put(Tag::NOTHING, false);
        else if constexpr (Map<T>) {
            snapshot.Put(Tag::MAP, uint32_t(value.size()));
            for (const auto& entry : value) Put(entry.first), Put(entry.second);
        } else {
            static_assert(Sequence<T>, "A member of this type can't be saved. Does its struct lack FIELDS?");
            snapshot.Put(Tag::LIST, uint32_t(value.size()));
            // Naming the element type turns the proxy that a vector<bool> may hand out into a real
            // bool.
            for (const typename T::value_type& element : value) Put(element);
        }
    }

    Snapshot snapshot;

private:
    struct Mention {
        size_t position = 0;
        uint32_t id = 0;
        bool isWhole = false;  // All that it holds has been put.
    };

    // `digits` leaves out the sign: int has 31 and goes in as INT, while a 32-bit unsigned has 32
    // and needs UNSIGNED_LONG, as its upper half would not fit an int32_t.
    template <class T> void PutInteger(T number) {
        if constexpr (std::numeric_limits<T>::digits < 32) snapshot.Put(Tag::INT, int32_t(number));
        else if constexpr (std::is_signed_v<T>) snapshot.Put(Tag::LONG, int64_t(number));
        else snapshot.Put(Tag::UNSIGNED_LONG, uint64_t(number));
    }

    template <class T> void PutRecord(const T& record) {
        // Never destroyed: a worker may still be writing when the program ends.
        static const Snapshot::Names* const NAMES = [&] {
            auto* names = new Snapshot::Names;
            record.EachField([&](const char* name, const auto&) { names->push_back(name); });
            return names;
        }();
        // Only the address of the names is stored, once per record. The values follow without
        // names, so EachField must visit the same fields in the same order for every record of a
        // type.
        snapshot.Put(Tag::RECORD, NAMES);
        record.EachField([&](const char*, const auto& member) { this->Put(member); });
    }

    template <class T> void PutShared(const std::shared_ptr<T>& record) {
        CheckSharedRecord<Table, T>();
        const void* address = record.get();
        // The cast gives the address of the whole object, so that pointers to different bases of
        // one record count as the same record.
        if constexpr (std::is_polymorphic_v<T>) address = dynamic_cast<const void*>(record.get());
        Mention* first = nullptr;
        // A record with a single owner can't be met again through another shared_ptr, so it gets
        // no ID and no entry in the map. A null from FirstMention means that a reference has been
        // put and nothing more is needed.
        if (record.use_count() > 1 && !(first = FirstMention(address, TypeName<T>()))) return;

        if constexpr (std::is_polymorphic_v<T>) PutKind(*record);
        else PutRecord(*record);
        // The pointer still holds after nested records have been added, because an unordered_map
        // never moves its elements.
        if (first) first->isWhole = true;
    }

    template <class Base> void PutKind(const Base& record) {
        const bool isKnown = Table::template Any<Base>([&]<class Kind> {
            // The exact type must match. A class derived from a listed kind is not taken for that
            // kind, which would drop its own members, but ends in ThrowUnknownKind.
            if (typeid(record) != typeid(Kind)) return false;
            static constexpr std::string_view NAME = TypeName<Kind>();
            // A kind is named only where it differs from the pointer's own type. The snapshot
            // keeps the address of NAME, hence the static.
            if (!std::same_as<Kind, Base>) snapshot.Put(Tag::KIND, &NAME);
            PutRecord(static_cast<const Kind&>(record));
            return true;
        });
        if (!isKnown) ThrowUnknownKind(typeid(record));
    }

    // A record gets its number only when it is met again, so that a pointer held by some screen leaves no trace.
    // Null for any later one.
    Mention* FirstMention(const void* record, std::string_view type) {
        // The position is read before the ID is put, so it is that of the ID's tag, where ChangeId
        // expects it.
        const auto [entry, isNew] = mentions.try_emplace(record, Mention{snapshot.Size()});
        Mention& first = entry->second;
        if (!isNew && !first.isWhole)
            throw std::logic_error("A pointer inside a " + std::string(type) +
                                   " leads back to it, so it would never be freed. Hold its id instead.");
        // On the first meeting 0 is put as the ID. The second overwrites it with, say, 1 and puts
        // a reference to 1; a third only puts the reference.
        if (!isNew && !first.id) snapshot.ChangeId(first.position, first.id = ++lastId);
        snapshot.Put(isNew ? Tag::ID : Tag::REFERENCE, first.id);
        return isNew ? &first : nullptr;
    }

    std::unordered_map<const void*, Mention> mentions;
    uint32_t lastId = 0;
};

template <class Table = Kinds<>, class T> Snapshot TakeSnapshot(const T& value) {
    SnapshotTaker<Table> taker;
    taker.Put(value);
    // Bytes can be moved but not copied, and a member of a local is not moved by itself on return.
    return std::move(taker.snapshot);
}

}  // namespace json
