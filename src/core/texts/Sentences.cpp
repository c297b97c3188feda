/*
 * Repairs a text line by line once its parts are joined: it folds runs of empty lines into one,
 * capitalizes a leading "the" and adds missing full stops. Both public functions share Finish. For
 * the diary only the very first line counts as an opening, whatever it looks like; otherwise the
 * first line of each paragraph does, if it reads as a sentence.
 */
#include "core/texts/Sentences.h"

#include "engine/Screen.h"
#include "util/ZtUtils/Strings.h"

#include <algorithm>

using namespace ZtUtils;

namespace {

constexpr std::string_view FIGURE = "<figure>";

// Steps over leading tags, so "<b>the Bahamas" becomes "<b>The Bahamas".
void CapitalizeArticle(std::string& line) {
    size_t start = 0;
    while (line.find('<', start) == start && line.find('>', start) != line.npos) start = line.find('>', start) + 1;
    if (std::string_view(line).substr(start).starts_with("the ")) line[start] = 'T';
}

void CloseSentence(std::string& line) {
    constexpr std::string_view ENDINGS[] = {".", "!", "?", ":", ",", ")", "\"", "”", "…", ".'"};
    const std::string words = Trim(ui::PlainText(line));
    // Also true for a line without words, which would otherwise become a lone full stop.
    const bool isAmount = words.find_first_not_of("$-+.,0123456789") == words.npos;
    if (isAmount || Contains(line, FIGURE) ||
        std::ranges::any_of(ENDINGS, [&](std::string_view ending) { return words.ends_with(ending); }))
        return;
    line = Trim(line) + ".";
}

// "You went for a run", but neither "Album of the Year" nor "Stock: 5 units".
bool IsSentence(std::string_view line) {
    constexpr size_t LONGER_THAN_IN_TITLES = 4;
    const std::string text = ui::PlainText(line);
    if (text.empty() || (text.front() >= ' ' && text.front() <= '@') || Contains(text, ": ")) return false;
    // In "You went for a run" the word "went" decides; "of" and "the" are too short to count.
    return std::ranges::any_of(Split(text, ' '), [](const std::string& word) {
        return word.size() >= LONGER_THAN_IN_TITLES &&
               std::ranges::all_of(word, [](char c) { return c >= 'a' && c <= 'z'; });
    });
}

std::string Finish(std::string_view text, bool isDiary) {
    std::vector<std::string> lines = Split(text, '\n');
    const auto doubled =
        std::ranges::unique(lines, [](const auto& a, const auto& b) { return a.empty() && b.empty(); });
    lines.erase(doubled.begin(), doubled.end());
    std::string* sentence = nullptr;
    bool isOpening = true;
    for (std::string& line : lines) {
        if (line.empty()) {
            isOpening |= !isDiary;
            continue;
        }
        CapitalizeArticle(line);
        // A line of figures closes the text above it, even when that opened no paragraph.
        if (sentence && line.starts_with(FIGURE)) CloseSentence(*sentence);
        sentence = &line;
        // The exchange uses up the opening even when the line is a title, so the list below it
        // gets no stops.
        if (std::exchange(isOpening, false) && (isDiary || IsSentence(line))) CloseSentence(line);
    }
    return CombineStringListToString(lines, "\n");
}

}  // namespace

std::string FinishSentences(std::string_view text) { return Finish(text, false); }

std::string FinishParagraph(std::string_view text) { return Finish(text, true); }
