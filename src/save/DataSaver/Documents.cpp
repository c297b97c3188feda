// The envelope around a record, and the only place where all records are compiled for saving.
#include "save/DataSaver.h"
#include "save/Json.h"
#include "save/SavedRecords.h"

#include <fmt/format.h>

namespace DataSaver {
namespace {

constexpr char SAVE_DATA_GENERAL_KEY[] = "data";
constexpr char MODULE_NAME[] = "Brindle";

// A member that tells a bare record from any other JSON, such as a server's error message.
template <class T> constexpr const char* HALLMARK = std::same_as<T, GameData> ? "firstName" : "lifePoints";

// {"__type": "GameData,Brindle", "value": {...}}
template <class T> void ReadEnvelope(json::Reader& reader, void* record) {
    if (reader.PeekHeading().kind != json::TypeName<T>()) reader.Fail("it holds another kind of record");
    const auto value = json::MemberFor<SavedKinds>("value", *static_cast<std::shared_ptr<T>*>(record));
    reader.ReadMembers({&value, 1});
}

}  // namespace

std::string Snapshot::ToDocument() const {
    return fmt::format(R"({{"{}":{{"__type":"{},{}","value":{}}}}})", SAVE_DATA_GENERAL_KEY, typeName, MODULE_NAME,
                       values->ToText(json::Dialect::SAVE_FILE));
}

template <class T> Snapshot TakeSnapshot(const T& record) {
    return {json::TypeName<T>(), std::make_shared<json::Snapshot>(json::TakeSnapshot<SavedKinds>(record))};
}

template <class T> std::shared_ptr<T> FromDocument(std::string_view document) {
    std::shared_ptr<T> record;
    std::optional<std::string> hallmark;
    const json::Reader::Member members[] = {{SAVE_DATA_GENERAL_KEY, &record, ReadEnvelope<T>},
                                            json::MemberFor<SavedKinds>(HALLMARK<T>, hallmark)};
    json::Reader reader(document);
    reader.ReadMembers(members);
    reader.ExpectEnd();
    if (!record && !hallmark) reader.Fail("it holds no record");
    return record ? record : json::Read<std::shared_ptr<T>, SavedKinds>(document);
}

template Snapshot TakeSnapshot(const GameData&);
template Snapshot TakeSnapshot(const SecureGameData&);
template std::shared_ptr<GameData> FromDocument(std::string_view);
template std::shared_ptr<SecureGameData> FromDocument(std::string_view);

}  // namespace DataSaver
