// Any record with FIELDS as JSON text, and back: for save files and for messages to a server.
//
//     const std::string body = json::Write(request);
//     const auto answer = json::Read<Answer>(text);  // Throws json::Error.
//
// Members may be numbers, enumerations, texts, Guids, records, and optionals, shared_ptrs, lists, sets and maps of
// those. This header is all templates: include it in source files only.
#pragma once
#include "save/json/Reading.h"
#include "save/json/Writing.h"

namespace json {

template <class Table = Kinds<>, class T> std::string Write(const T& value, Dialect dialect = Dialect::STRICT) {
    return TakeSnapshot<Table>(value).ToText(dialect);
}

// A member that the text lacks keeps its initialiser, and one that the record lacks is skipped.
template <class T, class Table = Kinds<>> T Read(std::string_view text) {
    T value{};
    Reader reader(text);
    ReadValue<Table>(reader, value);
    reader.ExpectEnd();
    return value;
}

}  // namespace json
