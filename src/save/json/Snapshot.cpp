#include "save/json/Snapshot.h"

#include "save/json/Limits.h"
#include "util/Guid.h"

#include <fmt/format.h>

#include <charconv>
#include <cmath>
#include <cstdlib>

namespace json {
namespace {

using Tag = Snapshot::Tag;

constexpr size_t FIRST_CAPACITY = 4096;
constexpr std::string_view ESCAPED = "\"\\\b\t\n\f\r", ESCAPES = "\"\\btnfr";

class Printer {
public:
    Printer(const char* values, Dialect dialect) : next(values), isStrict(dialect == Dialect::STRICT) {}

    // `heading` is what a record says of itself before its members.
    void Value(int depth, const std::string& heading = {}) {
        if (depth >= MOST_DEPTH) throw Error("The record is nested too deeply to be read again");
        switch (Take<Tag>()) {
            case Tag::NOTHING:
                Take<bool>(), text += "null";
                break;
            case Tag::BOOL:
                text += Take<bool>() ? "true" : "false";
                break;
            case Tag::INT:
                Number(Take<int32_t>());
                break;
            case Tag::LONG:
                Number(Take<int64_t>());
                break;
            case Tag::UNSIGNED_LONG:
                Number(Take<uint64_t>());
                break;
            case Tag::FLOAT:
                Real(Take<float>());
                break;
            case Tag::DOUBLE:
                Real(Take<double>());
                break;
            case Tag::GUID:
                text += R"({"value":")" + Take<Guid>().ToString() + R"("})";
                break;
            case Tag::TEXT:
                Text();
                break;
            case Tag::LIST:
                List(depth);
                break;
            case Tag::MAP:
                Map(depth);
                break;
            case Tag::RECORD:
                Record(depth, heading);
                break;
            case Tag::REFERENCE:
                text += fmt::format(R"({{"__ref":{}}})", Take<uint32_t>());
                break;
            case Tag::KIND:
                Value(depth, fmt::format(R"({}"__type":"{}",)", heading, *Take<std::string_view*>()));
                break;
            case Tag::ID: {
                const auto id = Take<uint32_t>();
                Value(depth, id ? fmt::format(R"("__id":{},)", id) : "");
            }
        }
    }

    std::string text;

private:
    template <class T> T Take() {
        T value;
        std::memcpy(&value, next, sizeof value);
        next += sizeof value;
        return value;
    }

    template <class T> void Number(T number) {
        char digits[32];
        text.append(digits, std::to_chars(digits, digits + sizeof digits, number).ptr - digits);
    }

    template <class T> void Real(T number) {
        if (std::isfinite(number)) Number(number);
        else text += isStrict ? "null" : std::isnan(number) ? "NaN" : number > 0 ? "Infinity" : "-Infinity";
    }

    void Text() {
        const auto length = Take<uint32_t>();
        std::string_view rest(next, length);
        next += length;
        text += '"';
        for (; !rest.empty(); rest.remove_prefix(1)) {
            const unsigned char letter = rest.front();
            const bool isPlain = letter >= ' ' && letter != '"' && letter != '\\';
            if (isPlain) {
                if (!isStrict && (letter == '/' || (letter > 127 && (rest.starts_with("“") || rest.starts_with("”")))))
                    text += '\\';
                text += letter;
            } else if (const size_t index = ESCAPED.find(letter); index != ESCAPED.npos) text += {'\\', ESCAPES[index]};
            else if (isStrict) text += fmt::format("\\u{:04x}", letter);
            else text += letter;
        }
        text += '"';
    }

    void List(int depth) {
        text += '[';
        for (auto count = Take<uint32_t>(); count; count--) Value(depth + 1), text += ',';
        Close(']');
    }

    void Map(int depth) {
        text += '{';
        for (auto count = Take<uint32_t>(); count; count--) {
            Key(depth + 1), text += ':';
            Value(depth + 1), text += ',';
        }
        Close('}');
    }

    void Key(int depth) {
        if (!isStrict || Tag(*next) == Tag::TEXT) return Value(depth);
        text += '"';
        if (Tag(*next) == Tag::GUID) Take<Tag>(), text += Take<Guid>().ToString();
        else Value(depth);
        text += '"';
    }

    void Record(int depth, const std::string& heading) {
        text += '{', text += heading;
        for (const std::string_view name : *Take<const Snapshot::Names*>()) {
            text += '"', text += name, text += "\":";
            Value(depth + 1), text += ',';
        }
        Close('}');
    }

    void Close(char bracket) {
        if (text.back() == ',') text.pop_back();
        text += bracket;
    }

    const char* next;
    const bool isStrict;
};

}  // namespace

std::string Snapshot::ToText(Dialect dialect) const {
    Printer printer(bytes.get(), dialect);
    printer.Value(0);
    if (printer.text.size() > MOST_BYTES) throw Error("The record is too large to be read again");
    return std::move(printer.text);
}

void Snapshot::PutText(std::string_view text) {
    Put(Tag::TEXT, uint32_t(text.size()));
    text.copy(Extend(text.size()), text.size());
}

void Snapshot::Grow(size_t count) {
    const size_t wanted = std::max({FIRST_CAPACITY, capacity * 2, size + count});
    auto* grown = static_cast<char*>(std::realloc(bytes.get(), wanted));
    if (!grown) throw std::bad_alloc();
    (void)bytes.release();
    bytes.reset(grown);
    capacity = wanted;
}

void Snapshot::Free::operator()(char* memory) const { std::free(memory); }

}  // namespace json
