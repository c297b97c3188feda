// What the first versions did to their files in place of encryption.
#include "BuildSettings.h"
#include "engine/Preferences.h"
#include "save/DataSaver.h"
#include "util/Utf8.h"

#include <fmt/ranges.h>
#include <openssl/sha.h>

namespace DataSaver {
namespace {

constexpr char PREF_HASH_NORMAL[] = "HASH_GAMEDATA", PREF_HASH_SECURE[] = "HASH_SECURE_GAMEDATA";
constexpr char NO_HASH[] = "NO_HASH_GENERATED";

// Built at compile time, digit by digit: "321" goes 3, 32, 321. Overflow wraps and leaves the low
// 16 bits right, which are all that the mask keeps.
constexpr char32_t ENCRYPTION_KEY = [] {
    char32_t key = 0;
    for (const char digit : std::string_view(BuildSettings::LEGACY_SAVE_KEY)) key = key * 10 + (digit - '0');
    return key & 0xFFFF;
}();
static_assert(ENCRYPTION_KEY < 1024, "A larger key turns letters into halves of UTF-16 pairs, which no file can hold");

}  // namespace

// XOR undoes itself, so one function serves both directions. A byte order mark in front is dropped
// and does not come back.
std::string EncryptDecrypt(std::string_view text) {
    constexpr char32_t FIRST_PAIR = 0x10000;  // From here on a letter is two UTF-16 units, and each gets the key.
    if (text.starts_with("\xEF\xBB\xBF")) text.remove_prefix(3);
    std::u32string letters = Utf8::Decode(text);
    for (char32_t& letter : letters) {
        // With key 5, U+1F600 has the offset 0xF600, in halves 0x3D and 0x200. They become 0x38
        // and 0x205, so the letter turns into U+1E205, just as if D83D DE00 had become D838 DE05.
        if (letter < FIRST_PAIR) letter ^= ENCRYPTION_KEY;
        else letter = FIRST_PAIR + ((letter - FIRST_PAIR) ^ (ENCRYPTION_KEY << 10 | ENCRYPTION_KEY));
    }
    return Utf8::Encode(letters);
}

std::string Hash(std::string_view text) {
    unsigned char digest[SHA256_DIGEST_LENGTH];
    SHA256(reinterpret_cast<const unsigned char*>(text.data()), text.size(), digest);
    return fmt::format("{:02x}", fmt::join(digest, ""));
}

void SaveHash(std::string_view text, bool isSecure) {
    engine::Preferences::SetString(isSecure ? PREF_HASH_SECURE : PREF_HASH_NORMAL, Hash(text));
}

// Without a stored hash the default comes back and any text passes.
bool VerifyHash(std::string_view text, bool isSecure) {
    const auto stored = engine::Preferences::GetString(isSecure ? PREF_HASH_SECURE : PREF_HASH_NORMAL, NO_HASH);
    return stored == NO_HASH || stored == Hash(text);
}

}  // namespace DataSaver
