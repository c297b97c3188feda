/*
 * Makes an event from the backend fit to play. Clean overwrites what the game decides itself, cuts
 * texts, bounds numbers and drops a picture from elsewhere, with CleanChoice doing its part for
 * each of the three answers. Only then does it judge whether enough is left, so a text that
 * cleaning emptied counts as missing.
 */
#include "core/year/ServerEvents.h"

#include "util/Utf8.h"
#include "util/ZtUtils/Strings.h"

#include <algorithm>
#include <cmath>

namespace {

constexpr size_t MOST_LETTERS_IN_LABEL = 60, MOST_LETTERS_IN_STORY = 600, LONGEST_ADDRESS = 500;
constexpr int BIGGEST_STAT_CHANGE = 100;
constexpr double BIGGEST_SUM = 1e9;
constexpr std::u32string_view HARMLESS_TAGS[] = {U"<b>", U"</b>", U"<i>", U"</i>"};

// Counts decoded letters, not bytes, so a cut can't split a UTF-8 sequence. Kept tags count too,
// and as each is added whole, the result may pass the limit by up to three letters.
std::string CleanText(const std::string& text, size_t mostLetters) {
    const std::u32string letters = Utf8::Decode(text);
    std::u32string clean;
    for (size_t i = 0; i < letters.size() && clean.size() < mostLetters; i++) {
        if (letters[i] != '<') {
            if (letters[i] >= ' ' || letters[i] == '\n') clean += letters[i];
        } else if (const size_t end = letters.find_first_of(U"<>", i + 1); end != letters.npos && letters[end] == '>') {
            // Only an exact match stays: "<b>" does, "<b class=x>" goes. A "<" that no ">" closes
            // is dropped alone, and the text behind it stays.
            const std::u32string tag = letters.substr(i, end + 1 - i);
            if (std::ranges::count(HARMLESS_TAGS, tag) > 0) clean += tag;
            i = end;
        }
    }
    return ZtUtils::Trim(Utf8::Encode(clean));
}

// std::clamp would hand NaN through, so what isn't finite becomes 0.
double Within(double value, double min, double max) { return std::isfinite(value) ? std::clamp(value, min, max) : 0; }

void CleanChoice(EventAction& choice, const char* type) {
    choice.type = type;
    choice.actionString = choice.originalActionString = CleanText(choice.actionString, MOST_LETTERS_IN_LABEL);
    choice.result = CleanText(choice.result, MOST_LETTERS_IN_STORY);
    // Filled here because the loop below takes the address of the value inside.
    choice.relationship = choice.relationship.value_or(0);
    for (int* change : {&choice.karma, &choice.health, &choice.happiness, &choice.appearance, &choice.charisma,
                        &choice.intelligence, &*choice.relationship})
        *change = std::clamp(*change, -BIGGEST_STAT_CHANGE, BIGGEST_STAT_CHANGE);
    choice.money = Within(choice.money, -BIGGEST_SUM, BIGGEST_SUM);
    choice.injuryChance = Within(choice.injuryChance, 0, 1);
    choice.jail_chance = Within(choice.jail_chance, 0, 1);
    choice.chainedEventId = 0;
}

}  // namespace

std::optional<ZtEvent> ServerEvents::Clean(ZtEvent event, int askedType) const {
    event.isServerEvent = true;
    event.eventType = askedType;
    event.eventTitle = CleanText(event.eventTitle, MOST_LETTERS_IN_LABEL);
    event.eventString = CleanText(event.eventString, MOST_LETTERS_IN_STORY);
    CleanChoice(event.posAction, "pos");
    CleanChoice(event.negAction, "neg");
    CleanChoice(event.neuAction, "neu");

    // An icon's key may be an address too.
    event.eventIcon = ZtUtils::RemoveSpecialCharacters(CleanText(event.eventIcon, MOST_LETTERS_IN_LABEL));
    // The slash ends the host's name; without it a longer name that begins alike would pass. An
    // empty origin lets no picture through.
    const bool isOurPicture = pictureOrigin.starts_with("https://") && event.eventImgURL.size() <= LONGEST_ADDRESS &&
                              event.eventImgURL.starts_with(pictureOrigin + "/");
    if (!isOurPicture) event.eventImgURL.clear();

    const bool hasChoice =
        !(event.posAction.actionString + event.negAction.actionString + event.neuAction.actionString).empty();
    if (event.eventString.empty() || !hasChoice) return {};
    return event;
}
