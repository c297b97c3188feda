// Fills a record with what a Reader finds.
#pragma once
#include "save/json/Reader.h"
#include "save/json/Shapes.h"

#include <limits>
#include <vector>

namespace json {

template <class Table, class T> void ReadValue(Reader& reader, T& value);

template <class Table, class T> Reader::Member MemberFor(const char* name, T& value) {
    return {name, &value, [](Reader& reader, void* place) { ReadValue<Table>(reader, *static_cast<T*>(place)); }};
}

template <class Table, class T> void ReadRecord(Reader& reader, T& record) {
    constexpr size_t ENOUGH_FOR_MOST = 16;
    std::vector<Reader::Member> members;
    members.reserve(ENOUGH_FOR_MOST);
    record.EachField([&](const char* name, auto& member) { members.push_back(MemberFor<Table>(name, member)); });
    reader.ReadMembers(members);
}

template <class Table, class T> void ReadShared(Reader& reader, std::shared_ptr<T>& pointer) {
    using Declared = std::remove_const_t<T>;
    CheckSharedRecord<Table, Declared>();
    const Reader::Heading heading = reader.PeekHeading();
    Reader::Numbered* known = heading.reference ? &reader.Find(*heading.reference)
                              : heading.id      ? &reader.Number(*heading.id)
                                                : nullptr;
    bool fits = true;
    if (known && known->isBeingRead) reader.Fail("a record holds itself");
    if (known && known->record) {
        reader.Skip();
        fits = AnyKindOf<Table, Declared>([&]<class Kind> {
            if (*known->type == typeid(Kind)) pointer = std::static_pointer_cast<Kind>(known->record);
            return *known->type == typeid(Kind);
        });
    } else if (heading.reference) {
        reader.Skip();
        reader.Revisit(*known, [&] { ReadShared<Table>(reader, pointer); });
    } else {
        fits = AnyKindOf<Table, Declared>([&]<class Kind> {
            if (heading.kind.empty() ? !std::same_as<Kind, Declared> : heading.kind != TypeName<Kind>()) return false;
            reader.Charge(sizeof(Kind));
            const auto record = std::make_shared<Kind>();
            if (known) known->isBeingRead = true;
            ReadRecord<Table>(reader, *record);
            if (known) *known = {known->position, record, &typeid(Kind)};
            pointer = record;
            return true;
        });
    }
    if (!fits) reader.Fail("a record is of a kind that doesn't belong there");
}

template <class Table, class T> T ReadNew(Reader& reader) {
    reader.Charge(sizeof(T));
    T value{};
    ReadValue<Table>(reader, value);
    return value;
}

template <class Table, class T> void ReadMap(Reader& reader, T& map) {
    map.clear();
    for (bool more = reader.Open('{'); more; more = reader.Next('}')) {
        auto key = ReadNew<Table, typename T::key_type>(reader);
        reader.Expect(':');
        map.insert_or_assign(std::move(key), ReadNew<Table, typename T::mapped_type>(reader));
    }
}

template <class Table, class T> void ReadSequence(Reader& reader, T& list) {
    constexpr bool CAN_GROW = requires { list.clear(); };
    if constexpr (CAN_GROW) list.clear();
    [[maybe_unused]] size_t index = 0;
    for (bool more = reader.Open('['); more; more = reader.Next(']')) {
        if constexpr (CAN_GROW) list.insert(list.end(), ReadNew<Table, typename T::value_type>(reader));
        else if (index < list.size()) ReadValue<Table>(reader, list[index++]);
        else reader.Skip();
    }
}

template <class T> T ReadInteger(Reader& reader) {
    if constexpr (std::numeric_limits<T>::digits == 64) return reader.UnsignedLong();
    else return T(reader.Integer(std::numeric_limits<T>::min(), std::numeric_limits<T>::max()));
}

// A null empties an optional or a pointer. Anything else keeps its initialiser, as if it were missing.
template <class Table, class T> void ReadValue(Reader& reader, T& value) {
    if (reader.TakeNull()) {
        if constexpr (Optional<T> || Shared<T>) value.reset();
    } else if constexpr (Record<T>) ReadRecord<Table>(reader, value);
    else if constexpr (std::same_as<T, bool>) value = reader.Bool();
    else if constexpr (std::is_enum_v<T>) value = T(ReadInteger<std::underlying_type_t<T>>(reader));
    else if constexpr (std::integral<T>) value = ReadInteger<T>(reader);
    else if constexpr (std::same_as<T, float>) value = reader.Float();
    else if constexpr (std::same_as<T, double>) value = reader.Double();
    else if constexpr (std::same_as<T, Guid>) value = reader.Id();
    else if constexpr (std::same_as<T, std::string>) value = reader.Text();
    else if constexpr (Optional<T>) value = ReadNew<Table, typename T::value_type>(reader);
    else if constexpr (Shared<T>) ReadShared<Table>(reader, value);
    else if constexpr (Map<T>) ReadMap<Table>(reader, value);
    else ReadSequence<Table>(reader, value);
}

}  // namespace json
