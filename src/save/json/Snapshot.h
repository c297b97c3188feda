// The values of a record at one moment. Taking them is little more than copying bytes, so the main thread can afford
// it; making text of them is the slow part, and any thread may do that later.
#pragma once
#include <cmath>
#include <cstdint>
#include <cstring>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

namespace json {

// Save files have bare numbers as keys, NaN and Infinity, and escapes of their own. Servers want none of that.
enum class Dialect { STRICT, SAVE_FILE };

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
        char* place = Extend(1 + sizeof value);
        *place = char(tag);
        std::memcpy(place + 1, &value, sizeof value);
    }
    void PutText(std::string_view text);
    size_t Size() const { return size; }
    bool IsAllFinite() const { return isAllFinite; }
    // Of the ID that was put when Size() was `position`.
    void ChangeId(size_t position, uint32_t id) { std::memcpy(bytes.get() + position + 1, &id, sizeof id); }

private:
    char* Extend(size_t count) {
        if (size + count > capacity) Grow(count);
        size += count;
        return bytes.get() + size - count;
    }
    void Grow(size_t count);

    // Not a vector: that would clear and copy megabytes as it grows.
    struct Free {
        void operator()(char* memory) const;
    };
    std::unique_ptr<char, Free> bytes;
    size_t size = 0, capacity = 0;
    bool isAllFinite = true;
};

}  // namespace json
