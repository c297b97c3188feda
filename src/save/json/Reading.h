// Fills a record with what a Reader finds. What is well formed but would crash the game is left out and noted as a
// flaw: a member keeps its initialiser then, and a list or a map does without that entry. These are flaws:
//   - a null in a list or map of pointers
//   - a null for a pointer that its record makes by itself. So give an initialiser to each that must be there.
//   - a pointer to a shared record that is no longer in the document
//   - a record of a kind that is unknown, or doesn't belong there: a newer version may have it
//   - a number that its enumeration has no name for, unless the member starts with that very number
//   - less than -1, which is "none", in a number called maxSomething or somethingMax
//   - thousands of years before birth, in a number called age or somethingAge: the game counts on from there
#pragma once
#include "save/json/Reader.h"
#include "save/json/Shapes.h"
#include "util/ZtUtils/Enums.h"

#include <limits>
#include <vector>

namespace json {

// False when the value was a flaw, and is as it was.
template <class Table, class T> bool ReadValue(Reader& reader, T& value);

inline bool IsCeiling(std::string_view name) {
    return name.ends_with("Max") || (name.size() > 3 && name.starts_with("max") && name[3] >= 'A' && name[3] <= 'Z');
}

inline bool IsAge(std::string_view name) { return name == "age" || name.ends_with("Age"); }

template <class Table, class T, int LEAST> void ReadFrom(Reader& reader, void* place) {
    T &number = *static_cast<T*>(place), read = number;
    ReadValue<Table>(reader, read);
    if (read < LEAST && number >= LEAST) reader.NoteFlaw("a number is too low", TypeName<T>());
    else number = read;
}

template <class Table, class T> Reader::Member MemberFor(const char* name, T& value) {
    if constexpr (std::is_signed_v<T>) {
        if (IsCeiling(name)) return {name, &value, ReadFrom<Table, T, -1>};
        if (IsAge(name)) return {name, &value, ReadFrom<Table, T, -1000>};
    }
    return {name, &value, [](Reader& reader, void* place) { ReadValue<Table>(reader, *static_cast<T*>(place)); }};
}

template <class Table, class T> void ReadRecord(Reader& reader, T& record) {
    constexpr size_t ENOUGH_FOR_MOST = 16;
    std::vector<Reader::Member> members;
    members.reserve(ENOUGH_FOR_MOST);
    record.EachField([&](const char* name, auto& member) { members.push_back(MemberFor<Table>(name, member)); });
    reader.ReadMembers(members);
}

template <class Table, class T> bool ReadShared(Reader& reader, std::shared_ptr<T>& pointer) {
    using Declared = std::remove_const_t<T>;
    CheckSharedRecord<Table, Declared>();
    const Reader::Heading heading = reader.PeekHeading();
    if (heading.reference && !reader.Knows(*heading.reference)) {
        reader.Skip();
        return reader.NoteFlaw("a shared record is lost", TypeName<Declared>()), false;
    }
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
        reader.Revisit(*known, [&] { fits = ReadShared<Table>(reader, pointer); });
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
        if (!fits) reader.Skip();
    }
    if (!fits) reader.NoteFlaw("a record is of another kind", TypeName<Declared>());
    return fits;
}

// An entry of a list or a map, or what an optional holds. Nothing for a flaw.
template <class Table, class T> std::optional<T> ReadNew(Reader& reader) {
    reader.Charge(sizeof(T));
    std::optional<T> value(std::in_place, T{});
    bool isSound = ReadValue<Table>(reader, *value);
    if constexpr (Shared<T>)
        if (!*value) isSound = false, reader.NoteFlaw("an entry is null", TypeName<typename T::element_type>());
    if (!isSound) value.reset();
    return value;
}

template <class Table, class T> void ReadMap(Reader& reader, T& map) {
    map.clear();
    for (bool more = reader.Open('{'); more; more = reader.Next('}')) {
        auto key = ReadNew<Table, typename T::key_type>(reader);
        reader.Expect(':');
        auto value = ReadNew<Table, typename T::mapped_type>(reader);
        if (key && value) map[std::move(*key)] = std::move(*value);
    }
}

template <class Table, class T> void ReadSequence(Reader& reader, T& list) {
    constexpr bool CAN_GROW = requires { list.clear(); };
    if constexpr (CAN_GROW) list.clear();
    [[maybe_unused]] size_t index = 0;
    for (bool more = reader.Open('['); more; more = reader.Next(']')) {
        if constexpr (CAN_GROW) {
            if (auto element = ReadNew<Table, typename T::value_type>(reader))
                list.insert(list.end(), std::move(*element));
        } else if (index < list.size()) ReadValue<Table>(reader, list[index++]);
        else reader.Skip();
    }
}

template <class T> T ReadInteger(Reader& reader) {
    if constexpr (std::numeric_limits<T>::digits == 64) return reader.UnsignedLong();
    else return T(reader.Integer(std::numeric_limits<T>::min(), std::numeric_limits<T>::max()));
}

template <class T> bool ReadEnum(Reader& reader, T& value) {
    const T read = T(ReadInteger<std::underlying_type_t<T>>(reader));
    if (read != value && !ZtUtils::MayBeValueOf(read))
        return reader.NoteFlaw("a number has no meaning", TypeName<T>()), false;
    value = read;
    return true;
}

// A null empties an optional. Anything else keeps its initialiser, as if it were missing.
template <class T> bool ReadNull(Reader& reader, T& value) {
    if constexpr (Optional<T>) value.reset();
    if constexpr (Shared<T>)
        if (value) return reader.NoteFlaw("a record is missing", TypeName<typename T::element_type>()), false;
    return true;
}

template <class Table, class T> bool ReadValue(Reader& reader, T& value) {
    if (reader.TakeNull()) return ReadNull(reader, value);
    if constexpr (Record<T>) ReadRecord<Table>(reader, value);
    else if constexpr (std::same_as<T, bool>) value = reader.Bool();
    else if constexpr (std::is_enum_v<T>) return ReadEnum(reader, value);
    else if constexpr (std::integral<T>) value = ReadInteger<T>(reader);
    else if constexpr (std::same_as<T, float>) value = reader.Float();
    else if constexpr (std::same_as<T, double>) value = reader.Double();
    else if constexpr (std::same_as<T, Guid>) value = reader.Id();
    else if constexpr (std::same_as<T, std::string>) value = reader.Text();
    else if constexpr (Optional<T>) value = ReadNew<Table, typename T::value_type>(reader);
    else if constexpr (Shared<T>) return ReadShared<Table>(reader, value);
    else if constexpr (Map<T>) ReadMap<Table>(reader, value);
    else ReadSequence<Table>(reader, value);
    return true;
}

}  // namespace json
