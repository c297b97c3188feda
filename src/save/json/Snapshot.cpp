/*
 * Turns the tagged bytes of a snapshot into JSON text, and grows the buffers that hold both.
 * Printer reads the bytes strictly forward: each tag says what follows it, so each step must take
 * exactly what was put, or everything after it is misread. Lists, maps and records call Value
 * again for what they hold, and the text gathers in a second Bytes. ToText starts a fresh Printer
 * each time and leaves the snapshot as it was, so one snapshot can be printed in either dialect.
 */
#include "save/json/Snapshot.h"

#include "save/json/Limits.h"
#include "util/Guid.h"

#include <fmt/format.h>

#include <charconv>
#include <cmath>
#include <cstdlib>
#include <utility>

namespace json {
namespace {

using Tag = Snapshot::Tag;

constexpr size_t FIRST_CAPACITY = 4096;
// The two run in parallel: the letter at an index of ESCAPED is written as a backslash and the
// letter at the same index of ESCAPES. A line feed stands at 4, and so does 'n'.
constexpr std::string_view ESCAPED = "\"\\\b\t\n\f\r", ESCAPES = "\"\\btnfr";

// A slash and all bytes from 128 up count as doubtful, because a save file escapes slashes and
// curly quotes. The parameter is unsigned so that those bytes don't turn negative and compare as
// less than a space.
bool IsNeverEscaped(unsigned char letter) {
    return letter >= ' ' && letter < 128 && letter != '"' && letter != '\\' && letter != '/';
}

class Printer {
public:
    Printer(const char* values, Dialect dialect) : next(values), isStrict(dialect == Dialect::STRICT) {}

    // A record says its id and its kind before its members.
    void Value(int depth, uint32_t id = 0, const std::string_view* kind = nullptr) {
        // The outermost value has depth 0, so MOST_DEPTH levels fit. ID and KIND pass the depth on
        // unchanged, since they belong to the record after them and add no level.
        if (depth >= MOST_DEPTH) throw Error("The record is nested too deeply to be read again");
        switch (Take<Tag>()) {
            case Tag::NOTHING:
                return Take<bool>(), Put("null");
            case Tag::BOOL:
                return Take<bool>() ? Put("true") : Put("false");
            case Tag::INT:
                return Number(Take<int32_t>());
            case Tag::LONG:
                return Number(Take<int64_t>());
            case Tag::UNSIGNED_LONG:
                return Number(Take<uint64_t>());
            case Tag::FLOAT:
                return Real(Take<float>());
            case Tag::DOUBLE:
                return Real(Take<double>());
            case Tag::GUID:
                return Put(R"({"value":")"), PutText(Take<Guid>().ToString()), Put(R"("})");
            case Tag::TEXT:
                return Text();
            case Tag::LIST:
                return List(depth);
            case Tag::MAP:
                return Map(depth);
            case Tag::RECORD:
                return Record(depth, id, kind);
            case Tag::REFERENCE:
                return Put(R"({"__ref":)"), Number(Take<uint32_t>()), Put('}');
            case Tag::KIND:
                // An ID comes before a KIND, and the KIND before its RECORD. The id is handed on
                // here, but the ID case hands on no kind, so the other order would lose the kind.
                return Value(depth, id, Take<const std::string_view*>());
            case Tag::ID:
                return Value(depth, Take<uint32_t>());
        }
    }

    Bytes text;

private:
    // Copies instead of casting the pointer, because values follow one-byte tags and so lie at odd
    // addresses.
    template <class T> T Take() {
        T value;
        std::memcpy(&value, next, sizeof value);
        next += sizeof value;
        return value;
    }

    void Put(char letter) { *text.Extend(1) = letter; }
    template <size_t Size> void Put(const char (&literal)[Size]) { text.Add(literal, Size - 1); }
    void PutText(std::string_view letters) { text.Add(letters.data(), letters.size()); }

    template <class T> void Number(T number) {
        char digits[32];
        text.Add(digits, std::to_chars(digits, digits + sizeof digits, number).ptr - digits);
    }

    template <class T> void Real(T number) {
        if (std::isfinite(number)) Number(number);
        else PutText(isStrict ? "null" : std::isnan(number) ? "NaN" : number > 0 ? "Infinity" : "-Infinity");
    }

    // Copies whole runs of harmless letters at once and stops only at doubtful ones. With "a/b"
    // the run "a" is added, Escape deals with the slash, and "b" is the next run.
    void Text() {
        const auto length = Take<uint32_t>();
        const char* const end = next + length;
        Put('"');
        while (next != end) {
            const char* const first = next;
            while (next != end && IsNeverEscaped(*next)) next++;
            text.Add(first, next - first);
            if (next != end) Escape({next++, end});
        }
        Put('"');
    }

    // The first letter of it.
    void Escape(std::string_view rest) {
        const unsigned char letter = rest.front();
        if (const size_t index = ESCAPED.find(letter); index != ESCAPED.npos) return Put('\\'), Put(ESCAPES[index]);
        if (isStrict && letter < ' ') return PutText(fmt::format("\\u{:04x}", letter));
        // The backslash goes before the first of a curly quote's three bytes. The other two come
        // here one at a time, match nothing and are put as they are.
        if (!isStrict && (letter == '/' || rest.starts_with("“") || rest.starts_with("”"))) Put('\\');
        Put(char(letter));
    }

    void List(int depth) {
        Put('[');
        for (auto count = Take<uint32_t>(); count; count--) Value(depth + 1), Put(',');
        Close(']');
    }

    void Map(int depth) {
        Put('{');
        for (auto count = Take<uint32_t>(); count; count--) {
            Key(depth + 1), Put(':');
            Value(depth + 1), Put(',');
        }
        Close('}');
    }

    // Strict JSON allows only text as a key, so a number such as 7 becomes "7", and a Guid becomes
    // its bare text instead of an object. The tag is only peeked at, as Value still has to take
    // it.
    void Key(int depth) {
        if (!isStrict || Tag(*next) == Tag::TEXT) return Value(depth);
        Put('"');
        if (Tag(*next) == Tag::GUID) Take<Tag>(), PutText(Take<Guid>().ToString());
        else Value(depth);
        Put('"');
    }

    void Record(int depth, uint32_t id, const std::string_view* kind) {
        Put('{');
        if (id) Put(R"("__id":)"), Number(id), Put(',');
        if (kind) Put(R"("__type":")"), PutText(*kind), Put(R"(",)");
        for (const std::string_view name : *Take<const Snapshot::Names*>()) {
            Put('"'), PutText(name), Put(R"(":)");
            Value(depth + 1), Put(',');
        }
        Close('}');
    }

    // Every entry puts a comma after itself, and the last one is taken back here. In an empty list
    // the last letter is the opening bracket, so nothing is removed.
    void Close(char bracket) {
        if (text.start[text.size - 1] == ',') text.size--;
        Put(bracket);
    }

    const char* next;
    const bool isStrict;
};

}  // namespace

Bytes::Bytes(Bytes&& other) noexcept
    : start(std::exchange(other.start, nullptr)),
      size(std::exchange(other.size, 0)),
      capacity(std::exchange(other.capacity, 0)) {}

Bytes::~Bytes() { std::free(start); }

// Doubling keeps the number of copies low. With 4000 of 4096 bytes used, 200 more lead to 8192.
// The block may move, so a pointer from Extend holds only until the next call. If realloc fails,
// `start` still owns the old block and the destructor frees it.
void Bytes::Grow(size_t count) {
    const size_t wanted = std::max({FIRST_CAPACITY, capacity * 2, size + count});
    auto* grown = static_cast<char*>(std::realloc(start, wanted));
    if (!grown) throw std::bad_alloc();
    start = grown;
    capacity = wanted;
}

std::string Snapshot::ToText(Dialect dialect) const {
    Printer printer(bytes.start, dialect);
    printer.Value(0);
    if (printer.text.size > MOST_BYTES) throw Error("The record is too large to be read again");
    return {printer.text.start, printer.text.size};
}

void Snapshot::PutText(std::string_view text) {
    Put(Tag::TEXT, uint32_t(text.size()));
    // An empty view may hold a null pointer, which memcpy must not be given even for no bytes.
    if (!text.empty()) bytes.Add(text.data(), text.size());
}

}  // namespace json
