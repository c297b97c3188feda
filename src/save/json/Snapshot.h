// The values of a record at one moment. Taking them is little more than copying bytes, so the main thread can afford
// it; making text of them is the slow part, and any thread may do that later.
#pragma once
#include <cmath>
#include <cstdint>
#include <cstring>
#include <string>
#include <string_view>
#include <vector>

namespace json {

// Save files have bare numbers as keys, NaN and Infinity, and escapes of their own. Servers want none of that.
enum class Dialect { STRICT, SAVE_FILE };

// Not a vector or a string: those clear and copy megabytes as they grow, and a save adds to it a million times.
struct Bytes {
    Bytes() = default;
    Bytes(Bytes&& other) noexcept;
    ~Bytes();

    // Room for that many more, at the end.
    char* Extend(size_t count) {
        if (size + count > capacity) Grow(count);
        size += count;
        return start + size - count;
    }
    void Add(const char* first, size_t count) { std::memcpy(Extend(count), first, count); }
    void Grow(size_t count);

    char* start = nullptr;
    size_t size = 0, capacity = 0;
};

class Snapshot {
public:
    // Throws for more than a reader would accept.
    std::string ToText(Dialect dialect) const;

    // Each value is a tag and what belongs to it.
    enum class Tag : char {
        NOTHING,  // A byte of padding
        BOOL,
        INT,  // int32_t
        LONG,
        UNSIGNED_LONG,
        FLOAT,
        DOUBLE,
        GUID,
        TEXT,       // uint32_t, and that many bytes
        LIST,       // uint32_t, and that many values
        MAP,        // uint32_t, and that many keys, each before its value
        RECORD,     // const Names*, and a value for each name
        ID,         // uint32_t, of the record that follows. 0: nothing refers to it.
        KIND,       // const std::string_view*, of the record that follows
        REFERENCE,  // uint32_t
    };
    using Names = std::vector<std::string_view>;

    template <class T> void Put(Tag tag, T value) {
        if constexpr (std::is_floating_point_v<T>) isAllFinite &= std::isfinite(value);
        char* place = bytes.Extend(1 + sizeof value);
        *place = char(tag);
        std::memcpy(place + 1, &value, sizeof value);
    }
    void PutText(std::string_view text);
    size_t Size() const { return bytes.size; }
    bool IsAllFinite() const { return isAllFinite; }
    // Of the ID that was put when Size() was `position`.
    void ChangeId(size_t position, uint32_t id) { std::memcpy(bytes.start + position + 1, &id, sizeof id); }

private:
    Bytes bytes;
    bool isAllFinite = true;
};

}  // namespace json
