// Takes a JSON text apart, one value after the other. It trusts nothing in it, and accepts both dialects, numbers in
// quotes, and the "$id", "$ref" and "$type" of the oldest saves. Whatever else it meets throws json::Error.
#pragma once
#include "save/json/Limits.h"
#include "util/Guid.h"

#include <functional>
#include <memory>
#include <optional>
#include <span>
#include <string>
#include <typeinfo>
#include <unordered_map>

namespace json {

class Reader {
public:
    // The text must outlive the reader.
    explicit Reader(std::string_view text);

    // The sign that the next value begins with.
    char Peek();
    // Steps over a null, if one comes next.
    bool TakeNull();
    bool Bool();
    int64_t Integer(int64_t least, int64_t most);
    uint64_t UnsignedLong();
    float Float();
    double Double();
    std::string Text();
    Guid Id();
    void Skip();
    void ExpectEnd();

    // for (bool more = reader.Open('['); more; more = reader.Next(']')) ...
    bool Open(char bracket);
    bool Next(char closingBracket);
    void Expect(char sign);

    // Where the value under a name goes.
    struct Member {
        const char* name;
        void* place;
        void (*read)(Reader&, void* place);
    };
    // Reads an object. Names that are not among the members are skipped.
    void ReadMembers(std::span<const Member> members);

    // What the object that comes next says of itself in its first members.
    struct Heading {
        std::optional<int64_t> id, reference;
        std::string kind;
    };
    Heading PeekHeading();

    // An object that has a number. It has no record yet when it stood under a name that was skipped.
    struct Numbered {
        size_t position = 0;
        std::shared_ptr<void> record;
        const std::type_info* type = nullptr;
        bool isBeingRead = false;
    };
    Numbered& Number(int64_t id);
    bool Knows(int64_t reference) const { return numbered.contains(reference); }
    Numbered& Find(int64_t reference);
    // Goes back to such an object for as long as `read` takes.
    void Revisit(const Numbered& object, const std::function<void()>& read);

    // Something was well formed but can't be true, and has been left out.
    void NoteFlaw(std::string_view problem, std::string_view type);
    // Empty without one.
    const std::string& FirstFlaw() const { return firstFlaw; }

    // Counts memory that the document makes the game take.
    void Charge(size_t bytes);
    [[noreturn]] void Fail(std::string_view problem) const;

private:
    // Both are good until the next of either.
    std::string_view Quoted();
    std::string_view Scalar();
    void Unescape();
    char32_t CodeUnit();
    template <class T> T Parse(std::string_view digits) const;
    void Descend();

    const std::string_view text;
    size_t position = 0, memory = 0;
    int depth = 0;
    std::string unescaped, firstFlaw;
    std::unordered_map<int64_t, Numbered> numbered;
};

}  // namespace json
