/*
 * Looks through one text for leftovers of its making, such as unfilled tokens, stray tags, doubled
 * stops and blanks, or numbers that failed to be numbers. FlawIn goes through a table of patterns
 * in order and returns the first that matches, with the words around it. The patterns see what
 * ui::PlainText makes of the text, while the final check pairs tags in the tagged original.
 */
#include "player/Proofreading.h"

#include "engine/Screen.h"

#include <fmt/format.h>

#include <regex>

namespace {

constexpr size_t LETTERS_AROUND = 30;

struct Flaw {
    const char* name;
    const char* hint;  // Only a text that holds this is searched, since patterns are slow.
    std::regex pattern;
};

const std::vector<Flaw>& Flaws() {
    using R = std::regex;
    // Built at the first call and kept, because compiling patterns is costly. The hint must be
    // part of whatever its pattern matches, or flaws slip by. Two dots or four and more are a
    // flaw, but three pass as an ellipsis.
    static const std::vector<Flaw> flaws = {
        {"a token", "%", R(R"(%[A-Za-z]\w*%)")},
        {"a token", "^", R(R"(\^)")},
        {"a token", "@", R(R"(@\w+@)")},
        {"a token", "**", R(R"(\*\*)")},
        {"a token", "{", R(R"(\{\w*\})")},
        {"a token", "/an", R(R"(\b[Aa]/an\b)")},
        {"a tag", "<", R(R"(</?[a-z][^>]*>)")},
        {"a doubled blank", "  ", R("  ")},
        {"a doubled full stop", "..", R(R"((^|[^.])\.\.($|[^.])|\.{4})")},
        {"a doubled full stop", "!.", R(R"(!\.($|[^.]))")},
        {"a doubled full stop", "?.", R(R"(\?\.($|[^.]))")},
        {"a doubled full stop", ".!", R(R"([^.]\.!)")},
        {"a blank before a stop", " .", R(R"( \.($|\s))")},
        {"a blank before a comma", " ,", R(" ,")},
        {"no number", "nan", R(R"(\bnan\b)")},
        {"no number", "inf", R(R"(\binf\b)")},
    };
    return flaws;
}

size_t Count(const std::string& text, std::string_view part) {
    size_t count = 0;
    for (size_t at = text.find(part); at != text.npos; at = text.find(part, at + 1)) count++;
    return count;
}

}  // namespace

std::string FlawIn(const std::string& tagged) {
    const std::string text = ui::PlainText(tagged);
    for (const Flaw& flaw : Flaws()) {
        std::smatch found;
        if (text.find(flaw.hint) == text.npos || !std::regex_search(text, found, flaw.pattern)) continue;
        // The subtraction is capped so that it can't wrap below zero: a flaw at 10 is quoted from
        // 0, one at 50 from 20 up to 79.
        const size_t at = size_t(found.position()), from = at - std::min(at, LETTERS_AROUND);
        return fmt::format("{} in \"{}\"", flaw.name, text.substr(from, 2 * LETTERS_AROUND));
    }
    for (const auto& [opening, closing] : {std::pair{"<b>", "</b>"}, {"<i>", "</i>"}, {"<color=", "</color>"}})
        if (Count(tagged, opening) != Count(tagged, closing)) return fmt::format("an open tag in \"{}\"", tagged);
    return {};
}
