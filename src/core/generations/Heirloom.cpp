/*
 * Puts an heirloom's id, name, price and buyer into one line of text.
 */
#include "core/generations/Heirloom.h"

#include "util/ZtUtils/Enums.h"

#include <fmt/format.h>

std::string Heirloom::ToString() const {
    return fmt::format("id: {} name: {} price: {} buyer name: {}", ZtUtils::EnumName(id), name, price, buyerName);
}
