/*
 * Moves one position through the text: Peek steps over blanks, Scalar and Quoted cut out the next
 * word, and the typed methods parse it. Open, Next and Expect walk through brackets and keep the
 * depth, while ReadMembers gives the value under a known name to that member's read function,
 * which calls the reader again. Objects with a number are entered in numbered as they are passed,
 * so that Revisit can jump back to one and then return. Depth and memory are counted through such
 * jumps too, and exceeding a limit ends in Fail, which throws.
 */
#include "save/json/Reader.h"

#include "util/Utf8.h"

#include <fmt/format.h>

#include <charconv>
#include <limits>
#include <utility>

namespace json {
namespace {

constexpr std::string_view BYTE_ORDER_MARK = "\xEF\xBB\xBF";
// Matched by index: 'n' is at 2 in the first, and the line feed at 2 in the second.
constexpr std::string_view ESCAPES = "btnfr", ESCAPED = "\b\t\n\f\r";
constexpr char32_t REPLACEMENT_LETTER = 0xFFFD;
// The envelope of a save, and the object that a Guid is.
constexpr int DEPTH_TO_SPARE = 4;
constexpr int64_t MOST_ID = std::numeric_limits<uint32_t>::max();

bool IsBlank(char c) { return c == ' ' || c == '\n' || c == '\t' || c == '\r'; }
// Wider than numbers need, so that true and false pass as words. Whether a word makes sense is
// left to whoever parses it.
bool IsInWord(char c) {
    return (c >= '0' && c <= '9') || (c >= 'a' && c <= 'z') || (c >= 'A' && c <= 'Z') || c == '.' || c == '-' ||
           c == '+';
}

// from_chars stops at the first sign it can't use, so "12ab" would give 12. Comparing the end
// rejects it.
template <class T> bool ParseAll(std::string_view digits, T& number, auto... base) {
    const auto [end, error] = std::from_chars(digits.data(), digits.data() + digits.size(), number, base...);
    return error == std::errc() && end == digits.data() + digits.size();
}

}  // namespace

Reader::Reader(std::string_view text) : text(text) {
    if (text.size() > MOST_BYTES + 1024) Fail("it is too large");
    if (text.starts_with(BYTE_ORDER_MARK)) position = BYTE_ORDER_MARK.size();
}

bool Reader::TakeNull() {
    // Only the bare word counts. A quoted "null" begins with a quotation mark and stays a text.
    if (Peek() != 'n' || !text.substr(position).starts_with("null")) return false;
    position += 4;
    return true;
}

bool Reader::Bool() {
    const auto word = Scalar();
    if (word != "true" && word != "false") Fail("true or false was expected");
    return word == "true";
}

int64_t Reader::Integer(int64_t least, int64_t most) {
    const auto digits = Scalar();
    int64_t number = 0;
    if (!ParseAll(digits, number)) {
        // It was a real number when it was saved.
        const auto real = Parse<double>(digits);
        // Written as a negation so that NaN, which fails both comparisons, is rejected as well.
        // Converting it or anything beyond these bounds to int64_t would be undefined.
        if (!(real > -0x1p63 && real < 0x1p63)) Fail("a number is out of range");
        // Drops the fraction towards zero: 3.7 becomes 3, and -3.7 becomes -3.
        number = int64_t(real);
    }
    if (number < least || number > most) Fail("a number is out of range");
    return number;
}

uint64_t Reader::UnsignedLong() { return Parse<uint64_t>(Scalar()); }

float Reader::Float() { return Parse<float>(Scalar()); }

double Reader::Double() { return Parse<double>(Scalar()); }

std::string Reader::Text() {
    const auto letters = Scalar();
    // Charged before the copy is made, so that the limit is met before the memory is taken.
    Charge(letters.size());
    return std::string(letters);
}

Guid Reader::Id() {
    std::string value;
    const Member member{"value", &value,
                        [](Reader& reader, void* place) { *static_cast<std::string*>(place) = reader.Text(); }};
    // Accepts both a plain text and an object with the text under "value".
    if (Peek() == '{') ReadMembers({&member, 1});
    else value = Text();
    const auto id = Guid::Parse(value);
    if (!id) Fail("an identifier is malformed");
    return *id;
}

void Reader::Skip() {
    if (Peek() == '[') {
        for (bool more = Open('['); more; more = Next(']')) Skip();
    } else if (Peek() == '{') {
        // A skipped object is still numbered, because a later reference may lead to it.
        if (const auto id = PeekHeading().id) Number(*id);
        for (bool more = Open('{'); more; more = Next('}')) Skip(), Expect(':'), Skip();
    } else Scalar();
}

void Reader::ExpectEnd() {
    Peek();
    // Compares positions, since the '\0' from Peek could also be a zero byte within the text.
    if (position < text.size()) Fail("something follows its end");
}

bool Reader::Open(char bracket) {
    Expect(bracket);
    // Empty brackets are closed here without going deeper. The caller's loop then never reaches
    // Next, which would lower the depth.
    if (Peek() == (bracket == '[' ? ']' : '}')) return position++, false;
    Descend();
    return true;
}

bool Reader::Next(char closingBracket) {
    if (Peek() == ',') return position++, true;
    Expect(closingBracket);
    depth--;
    return false;
}

void Reader::Expect(char sign) {
    if (Peek() != sign) Fail(fmt::format("'{}' was expected", sign));
    position++;
}

void Reader::ReadMembers(std::span<const Member> members) {
    const Heading heading = PeekHeading();
    // The reference itself is stepped over first, so that Revisit returns to what follows it.
    if (heading.reference) return Skip(), Revisit(Find(*heading.reference), [&] { ReadMembers(members); });
    if (heading.id) Number(*heading.id);

    // The search begins after the member found last, which nearly always is the right place.
    size_t next = 0;
    for (bool more = Open('{'); more; more = Next('}')) {
        // The name may lie in unescaped, which the next text overwrites, so it is compared before
        // the value is read.
        const auto name = Scalar();
        Expect(':');
        size_t tries = 0;
        while (tries < members.size() && name != members[(next + tries) % members.size()].name) tries++;
        if (tries == members.size()) {
            Skip();
            continue;
        }
        const Member& member = members[(next + tries) % members.size()];
        // With members a, b, c and next at 0, finding b takes one failed try and sets next to 2,
        // where c is found at once. The modulo wraps it round after the last.
        next += tries + 1;
        member.read(*this, member.place);
    }
}

// Looks ahead and then restores the position. It stops at the first name that isn't part of a
// heading, so a number or type further back goes unnoticed.
Reader::Heading Reader::PeekHeading() {
    Heading heading;
    Peek();
    const size_t start = position;
    Expect('{');
    while (Peek() == '"' && (text.substr(position).starts_with("\"__") || text.substr(position).starts_with("\"$"))) {
        auto name = Quoted();
        name.remove_prefix(name.front() == '$' ? 1 : 2);
        if (name == "id") Expect(':'), heading.id = Integer(0, MOST_ID);
        else if (name == "ref") Expect(':'), heading.reference = Integer(0, MOST_ID);
        else if (name == "type") Expect(':'), heading.kind = Scalar();
        else break;
        if (Peek() == ',') position++;
    }
    // Points at the bracket itself, after any blanks, so that Number sees the same position each
    // time for the same object.
    position = start;
    // After a comma may stand the module that the type came from.
    heading.kind.resize(std::min(heading.kind.find(','), heading.kind.size()));
    return heading;
}

// Passing the same object again is allowed, but its number at another position is an error. The
// reference returned stays good while the map grows, which ReadShared relies on as it reads nested
// records.
Reader::Numbered& Reader::Number(int64_t id) {
    const auto [entry, isNew] = numbered.try_emplace(id, Numbered{position});
    if (isNew) Charge(sizeof *entry);
    if (entry->second.position != position) Fail("two records have the same number");
    return entry->second;
}

// Knows only objects that have been passed already, so a reference to a later one fails too.
Reader::Numbered& Reader::Find(int64_t reference) {
    const auto entry = numbered.find(reference);
    if (entry == numbered.end()) Fail("a reference leads nowhere");
    return entry->second;
}

void Reader::Revisit(const Numbered& object, const std::function<void()>& read) {
    const size_t resumeAt = std::exchange(position, object.position);
    Descend();
    read();
    depth--;
    // Or a short text could have itself read without end.
    Charge(position - object.position);
    position = resumeAt;
}

void Reader::NoteFlaw(std::string_view problem, std::string_view type) {
    constexpr size_t SHOWN = 60;
    if (!firstFlaw.empty()) return;
    // Shows up to 60 bytes before the position: at 100 it starts from 40, at 20 from 0.
    const size_t from = position - std::min(position, SHOWN);
    firstFlaw = fmt::format("{} ({}): ...{}", problem, type, text.substr(from, position - from));
}

// The sum only grows, so it limits all that was ever asked for, not what is in use at the moment.
void Reader::Charge(size_t bytes) {
    memory += bytes;
    if (memory > MOST_MEMORY) Fail("it holds too much");
}

void Reader::Fail(std::string_view problem) const {
    throw Error(fmt::format("The document can't be read: {} (at byte {})", problem, position));
}

char Reader::Peek() {
    while (position < text.size() && IsBlank(text[position])) position++;
    return position < text.size() ? text[position] : '\0';
}

std::string_view Reader::Quoted() {
    const size_t start = ++position;
    const char* letters = text.data();
    const size_t size = text.size();
    while (position < size && letters[position] != '"' && letters[position] != '\\') position++;
    // Without a backslash the result is a view into the text, and nothing is copied.
    if (position < size && letters[position] == '"') return {letters + start, position++ - start};

    unescaped.assign(letters + start, position - start);
    while (position < size) {
        const char letter = letters[position++];
        if (letter == '"') return unescaped;
        if (letter != '\\') unescaped += letter;
        else if (position < size) Unescape();
    }
    // Also reached when the text ends right after a backslash.
    Fail("a text has no end");
}

std::string_view Reader::Scalar() {
    if (Peek() == '"') return Quoted();
    const size_t start = position;
    while (position < text.size() && IsInWord(text[position])) position++;
    if (position == start) Fail("a value was expected");
    return text.substr(start, position - start);
}

void Reader::Unescape() {
    const char sign = text[position++];
    if (sign != 'u') {
        const size_t index = ESCAPES.find(sign);
        // Signs outside the table, such as a quotation mark, a slash or a backslash, stand for
        // themselves.
        unescaped += index == ESCAPES.npos ? sign : ESCAPED[index];
        return;
    }
    char32_t letter = CodeUnit();
    if (letter >> 10 == 0xD800 >> 10 && text.substr(position).starts_with("\\u")) {
        position += 2;
        const char32_t low = CodeUnit();
        // Each half carries ten bits: D83D gives 3D and DE00 gives 200, which together make 1F600.
        if (low >> 10 == 0xDC00 >> 10) letter = 0x10000 + ((letter & 0x3FF) << 10 | (low & 0x3FF));
    }
    // Half a pair has no valid form in UTF-8, so it is replaced.
    const bool isHalfAPair = letter >= 0xD800 && letter <= 0xDFFF;
    unescaped += Utf8::Encode(std::u32string(1, isHalfAPair ? REPLACEMENT_LETTER : letter));
}

char32_t Reader::CodeUnit() {
    const auto digits = text.substr(position, 4);
    uint16_t unit = 0;
    // The length is checked because substr returns fewer than four letters near the end of the
    // text.
    if (digits.size() < 4 || !ParseAll(digits, unit, 16)) Fail("an escape is malformed");
    position += 4;
    return unit;
}

template <class T> T Reader::Parse(std::string_view digits) const {
    T number = 0;
    if (!ParseAll(digits, number)) Fail("a number was expected");
    return number;
}

void Reader::Descend() {
    // Each call has its counterpart in Next or Revisit, which lower the depth again.
    if (++depth > MOST_DEPTH + DEPTH_TO_SPARE) Fail("it is nested too deeply");
}

}  // namespace json
