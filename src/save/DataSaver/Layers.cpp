// gzip inside AES-128-CBC. The cipher only keeps casual eyes out; it is gzip's checksum that notices damage.
#include "BuildSettings.h"
#include "save/DataSaver.h"
#include "save/json/Limits.h"

#include <openssl/err.h>
#include <openssl/evp.h>
#include <openssl/rand.h>
#define ZLIB_CONST
#include <zlib.h>

namespace DataSaver {
namespace {

constexpr int BLOCK = 16;  // Also the length of the key, and of the vector, which is the key's salt too.
constexpr int KEY_ROUNDS = 100;
// Adding 16 to the window bits makes zlib write and expect a gzip header and checksum instead of
// its own.
constexpr int GZIP_WINDOW = MAX_WBITS + 16, GZIP_LEVEL = 4, GZIP_MEMORY_LEVEL = 8;
constexpr std::string_view GZIP_SIGNATURE = "\x1F\x8B\x08";
// Older versions sometimes wrapped a whole file a second time.
constexpr int MOST_LAYERS = 4;
// Holds for what Unwrap is given and for what Decompress puts out, so a small file can't unpack
// into endless memory.
constexpr size_t MOST_UNPACKED_BYTES = json::MOST_BYTES + 1024;

// The workers end after all that runs at exit, so OpenSSL must not be taken down there.
[[maybe_unused]] const bool STAYS_UP = OPENSSL_init_crypto(OPENSSL_INIT_NO_ATEXIT, nullptr);

const unsigned char* Bytes(std::string_view text) { return reinterpret_cast<const unsigned char*>(text.data()); }
unsigned char* Bytes(std::string& text) { return reinterpret_cast<unsigned char*>(text.data()); }

// Nothing when the padding is wrong.
std::optional<std::string> Cipher(std::string_view input, std::string_view vector, bool encrypt) {
    // The key is derived anew from the password and this vector on each call, so every file with
    // its own vector has its own key too.
    unsigned char key[BLOCK];
    const std::unique_ptr<EVP_CIPHER_CTX, decltype(&EVP_CIPHER_CTX_free)> context(EVP_CIPHER_CTX_new(),
                                                                                  EVP_CIPHER_CTX_free);
    // Padding adds 1 to 16 bytes: 32 bytes of input become 48, so one spare block is enough.
    std::string output(input.size() + BLOCK, '\0');
    int length = 0, lastLength = 0;
    // The -1 lets OpenSSL measure the password up to its terminating zero.
    if (!context ||
        !PKCS5_PBKDF2_HMAC_SHA1(BuildSettings::SAVE_PASSWORD, -1, Bytes(vector), BLOCK, KEY_ROUNDS, BLOCK, key) ||
        !EVP_CipherInit_ex(context.get(), EVP_aes_128_cbc(), nullptr, key, Bytes(vector), encrypt) ||
        !EVP_CipherUpdate(context.get(), Bytes(output), &length, Bytes(input), int(input.size())))
        throw std::runtime_error("The device's encryption doesn't work");
    // When decrypting, this is an expected outcome, as TryDecrypt also tries bytes that were never
    // encrypted. OpenSSL's error queue belongs to the thread and is cleared, lest a later call
    // find this error there.
    if (!EVP_CipherFinal_ex(context.get(), Bytes(output) + length, &lastLength)) return ERR_clear_error(), std::nullopt;
    output.resize(length + lastLength);
    return output;
}

// Asks for a brace and then a quote, with blank space allowed between. An empty object is refused,
// and so is empty input.
bool StartsLikeDocument(std::string_view bytes) {
    const size_t firstName = bytes.find_first_not_of(" \t\r\n", 1);
    return bytes.starts_with('{') && firstName != bytes.npos && bytes[firstName] == '"';
}

// Encrypted bytes have no signature, so the only way to know them is to try.
std::optional<std::string> TryDecrypt(std::string_view bytes) {
    // The least that Encrypt can make is the vector and one padded block, 32 bytes. Checking
    // lengths first spares deriving a key for other input.
    if (bytes.size() < 2 * BLOCK || bytes.size() % BLOCK != 0) return {};
    auto plain = Cipher(bytes.substr(BLOCK), bytes.substr(0, BLOCK), false);
    // Random bytes end in valid padding about once in 256 times, so the result must also look like
    // something that was saved.
    return plain && (plain->starts_with(GZIP_SIGNATURE) || StartsLikeDocument(*plain)) ? plain : std::nullopt;
}

std::string Decompress(std::string_view bytes) {
    z_stream stream{.next_in = Bytes(bytes), .avail_in = uInt(bytes.size())};
    if (inflateInit2(&stream, GZIP_WINDOW) != Z_OK) throw std::bad_alloc();
    const std::unique_ptr<z_stream, decltype(&inflateEnd)> cleanUp(&stream, inflateEnd);
    std::string output;
    for (int status = Z_OK; status != Z_STREAM_END;) {
        // avail_out starts at zero, so the first round allocates. For 1,000 packed bytes the
        // buffer is 8,000, then 16,000, doubling up to the limit. Resizing may move the string, so
        // next_out is worked out again from total_out.
        if (stream.avail_out == 0) {
            if (output.size() == MOST_UNPACKED_BYTES) throw json::Error("The save is too large");
            output.resize(std::min(MOST_UNPACKED_BYTES, std::max(output.size() * 2, bytes.size() * 8)));
            stream.next_out = Bytes(output) + stream.total_out;
            stream.avail_out = uInt(output.size() - stream.total_out);
        }
        status = inflate(&stream, Z_NO_FLUSH);
        // Input that ends too early makes inflate report that it can't go on, which lands here
        // instead of looping forever. A wrong checksum lands here as well.
        if (status != Z_OK && status != Z_STREAM_END) throw json::Error("The save is damaged or cut short");
    }
    output.resize(stream.total_out);
    return output;
}

}  // namespace

std::string Compress(std::string_view bytes) {
    z_stream stream{.next_in = Bytes(bytes), .avail_in = uInt(bytes.size())};
    if (deflateInit2(&stream, GZIP_LEVEL, Z_DEFLATED, GZIP_WINDOW, GZIP_MEMORY_LEVEL, Z_DEFAULT_STRATEGY) != Z_OK)
        throw std::bad_alloc();
    const std::unique_ptr<z_stream, decltype(&deflateEnd)> cleanUp(&stream, deflateEnd);
    // deflateBound gives the worst case for these settings, so a single call with Z_FINISH has
    // room for everything, and any status but the end is a real failure.
    std::string output(deflateBound(&stream, bytes.size()), '\0');
    stream.next_out = Bytes(output);
    stream.avail_out = uInt(output.size());
    if (deflate(&stream, Z_FINISH) != Z_STREAM_END) throw std::runtime_error("The save can't be compressed");
    output.resize(stream.total_out);
    return output;
}

std::string Encrypt(std::string_view bytes) {
    // A new vector each time makes the same save encrypt to different bytes. It goes in front,
    // where TryDecrypt expects it: 100 bytes are padded to 112 and make a file of 128.
    std::string vector(BLOCK, '\0');
    if (RAND_bytes(Bytes(vector), BLOCK) != 1) throw std::runtime_error("The device has no random numbers");
    return vector + Cipher(bytes, vector, true).value();
}

std::string Unwrap(std::string bytes) {
    if (bytes.size() > MOST_UNPACKED_BYTES) throw json::Error("The save is too large");
    // A usual file is decrypted in the first round and unpacked in the second, and the third finds
    // nothing to take off. A cloud save only needs unpacking, and a plain document passes
    // unchanged.
    for (int layer = 0; layer < MOST_LAYERS; layer++) {
        if (auto plain = TryDecrypt(bytes)) bytes = std::move(*plain);
        else if (bytes.starts_with(GZIP_SIGNATURE)) bytes = Decompress(bytes);
        else break;
    }
    // With a wrong password no layer comes off, so that case ends here too, as does a file with
    // more layers than the loop removes.
    if (!StartsLikeDocument(bytes)) throw json::Error("The save is damaged, or was made with another password");
    return bytes;
}

std::string SaveDataToByteArray(const Snapshot& snapshot) { return Compress(snapshot.ToDocument()); }

}  // namespace DataSaver
