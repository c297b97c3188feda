// The envelope around a record, and the only place where all records are compiled for saving.
#include "engine/Device.h"
#include "save/DataSaver.h"
#include "save/Json.h"
#include "save/SavedRecords.h"
#include "util/ZtUtils/Strings.h"

#include <fmt/format.h>

namespace DataSaver {
namespace {

// FromDocument looks for the same member, so with another key it would no longer find the record
// in files already written.
constexpr char SAVE_DATA_GENERAL_KEY[] = "data";
constexpr char MODULE_NAME[] = "Brindle";

// A member that tells a bare record from any other JSON, such as a server's error message.
template <class T> constexpr const char* HALLMARK = std::same_as<T, GameData> ? "firstName" : "lifePoints";

// {"__type": "GameData,Brindle", "value": {...}}
template <class T> void ReadEnvelope(json::Reader& reader, void* record) {
    // `record` comes untyped from the member table and must point to a shared_ptr<T>. The kind is
    // checked before anything is read into it, so an account can't be read as a life.
    if (reader.PeekHeading().kind != json::TypeName<T>()) reader.Fail("it holds another kind of record");
    const auto value = json::MemberFor<SavedKinds>("value", *static_cast<std::shared_ptr<T>*>(record));
    reader.ReadMembers({&value, 1});
}

// "1.10.0" is {1, 10}.
std::vector<long> NumbersOf(const std::string& version) {
    // Trailing zeros go, so that "1.10.0" and "1.10" compare as equal. A part that isn't a number
    // counts as 0.
    std::vector<long> numbers;
    for (const std::string& part : ZtUtils::Split(version, '.'))
        numbers.push_back(std::strtol(part.c_str(), nullptr, 10));
    while (!numbers.empty() && numbers.back() == 0) numbers.pop_back();
    return numbers;
}

}  // namespace

std::string Snapshot::ToDocument() const {
    // Doubled braces are fmt's way to write single ones. The record's text goes in as it is, being
    // JSON already.
    return fmt::format(R"({{"{}":{{"__type":"{},{}","value":{}}}}})", SAVE_DATA_GENERAL_KEY, typeName, MODULE_NAME,
                       values->ToText(json::Dialect::SAVE_FILE));
}

template <class T> Snapshot TakeSnapshot(const T& record) {
    return {json::TypeName<T>(), std::make_shared<json::Snapshot>(json::TakeSnapshot<SavedKinds>(record))};
}

// Reads in two passes, since a bare record is known only by a member inside it. The first pass
// looks for the envelope and the hallmark together; the second runs only if there was no envelope,
// with a new reader because the first has used up its text.
template <class T> std::shared_ptr<T> FromDocument(std::string_view document, std::string* flaw) {
    std::shared_ptr<T> record;
    std::optional<std::string> hallmark;
    const json::Reader::Member members[] = {{SAVE_DATA_GENERAL_KEY, &record, ReadEnvelope<T>},
                                            json::MemberFor<SavedKinds>(HALLMARK<T>, hallmark)};
    json::Reader reader(document);
    reader.ReadMembers(members);
    reader.ExpectEnd();
    if (!record && !hallmark) reader.Fail("it holds no record");

    json::Reader bare(document);
    // Must be noted before the next line fills `record`, or the flaw below would be taken from the
    // wrong reader.
    const bool isBare = !record;
    if (isBare && !json::ReadValue<SavedKinds>(bare, record)) bare.Fail("it holds another kind of record");
    const std::string& unread = (isBare ? bare : reader).FirstFlaw();
    std::string contradiction;
    // Runs whether or not the caller asks for the flaw. If the reader found one too, that is the
    // one told, though both are mended.
    if constexpr (std::same_as<T, GameData>) contradiction = MendContradictions(*record);
    if (flaw) *flaw = unread.empty() ? contradiction : unread;
    return record;
}

// Vectors compare number by number, so 1.10 is newer than 1.9, which a comparison of the texts
// would get wrong.
bool IsNewerVersion(const std::string& version) { return NumbersOf(version) > NumbersOf(engine::AppVersion()); }

// The templates are defined in this source file, so another kind of record needs its own lines
// here or it won't link.
template Snapshot TakeSnapshot(const GameData&);
template Snapshot TakeSnapshot(const SecureGameData&);
template std::shared_ptr<GameData> FromDocument(std::string_view, std::string*);
template std::shared_ptr<SecureGameData> FromDocument(std::string_view, std::string*);

}  // namespace DataSaver
