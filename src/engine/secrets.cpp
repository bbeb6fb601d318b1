/*
 * Seals secrets into base64 text with libsodium's secretbox and opens them again. protect puts a
 * new random nonce in front of the sealed box, and unprotect splits the two at the same length.
 * Both take the key from device.key in the save folder, so texts sealed under one key cannot be
 * opened once that file is lost or replaced.
 */
#include "engine/secrets.h"

#include "engine/log.h"
#include "engine/save_file.h"

#include <fstream>
#include <sodium.h>

namespace engine {

namespace {

void start_sodium()
{
    // sodium_init gives 1 when it has run before and a negative number only on failure. The static
    // makes later calls cheap.
    static const bool ready = sodium_init() >= 0;
    if (!ready)
        throw std::runtime_error("no source of random numbers");
}

// This device's own key, made when it is first needed.
std::string device_key()
{
    std::string path = save_folder() + "/device.key";
    std::ifstream in(path, std::ios::binary);
    std::string key(std::istreambuf_iterator<char>(in), {});
    // A missing file reads as an empty key, so it is handled here together with one of the wrong
    // length.
    if (key.size() != crypto_secretbox_KEYBYTES) {
        key = secret_bytes(crypto_secretbox_KEYBYTES);
        write_whole_file(path, key);
    }
    return key;
}

const unsigned char* bytes(std::string_view text) { return reinterpret_cast<const unsigned char*>(text.data()); }
unsigned char* bytes(std::string& text) { return reinterpret_cast<unsigned char*>(text.data()); }

} // namespace

// The count must not be negative, since it is converted to an unsigned size.
std::string secret_bytes(int count)
{
    start_sodium();
    std::string random(std::size_t(count), '\0');
    randombytes_buf(random.data(), random.size());
    return random;
}

std::string protect(std::string_view secret)
{
    if (secret.empty())
        return {};
    // The nonce need not be secret, but it must not repeat under the same key, so each call draws
    // a new one.
    std::string sealed = secret_bytes(crypto_secretbox_NONCEBYTES), key = device_key();
    std::string box(secret.size() + crypto_secretbox_MACBYTES, '\0');
    crypto_secretbox_easy(bytes(box), bytes(secret), secret.size(), bytes(sealed), bytes(key));
    sealed += box;
    // A secret of 10 bytes gives 24 of nonce, 16 of tag and 10 of text, 50 in all. That makes 68
    // characters, and the macro adds one for the end mark.
    std::string text(sodium_base64_ENCODED_LEN(sealed.size(), sodium_base64_VARIANT_ORIGINAL), '\0');
    sodium_bin2base64(text.data(), text.size(), bytes(sealed), sealed.size(), sodium_base64_VARIANT_ORIGINAL);
    text.pop_back(); // the end mark
    return text;
}

std::string unprotect(std::string_view text)
{
    start_sodium();
    // Base64 never decodes to more bytes than it has characters, so this is room enough.
    std::string sealed(text.size(), '\0');
    std::size_t size = 0;
    // Anything shorter than nonce and tag is turned away, or size - least would wrap around to a
    // huge length below.
    constexpr std::size_t least = crypto_secretbox_NONCEBYTES + crypto_secretbox_MACBYTES;
    if (sodium_base642bin(
            bytes(sealed), sealed.size(), text.data(), text.size(), nullptr, &size, nullptr, sodium_base64_VARIANT_ORIGINAL)
            != 0
        || size < least)
        return {};
    std::string secret(size - least, '\0'), key = device_key();
    bool opened = crypto_secretbox_open_easy(bytes(secret), bytes(sealed) + crypto_secretbox_NONCEBYTES,
                      size - crypto_secretbox_NONCEBYTES, bytes(sealed), bytes(key))
        == 0;
    return opened ? secret : std::string();
}

} // namespace engine
