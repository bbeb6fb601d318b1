#pragma once
// Secrets that a device keeps, such as remembered passwords.

#include <string>
#include <string_view>

namespace engine {

// Readable again only with this device's own key, which lies beside the save files. Empty stays empty.
std::string protect(std::string_view secret);
// Empty when the text was changed or comes from another device.
std::string unprotect(std::string_view text);

// Bytes that nobody can guess.
std::string secret_bytes(int count);

} // namespace engine
