/*
 * Finds a colour by the name of its field, comparing the name with each field that EachField
 * visits.
 */
#include "ui/Palette.h"

#include <optional>
#include <stdexcept>

Color Palette::Named(std::string_view name) const {
    std::optional<Color> found;
    EachField([&](const char* fieldName, Color color) {
        if (fieldName == name) found = color;
    });
    if (!found) throw std::out_of_range("The palette has no colour " + std::string(name));
    return *found;
}
