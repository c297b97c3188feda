// The words for a life that has ended.
#pragma once
#include <string>
#include <string_view>

struct GameData;

struct Obituary {
    // True in every country. It completes "Please talk to someone: ".
    static constexpr std::string_view WHO_HELPS =
        "a person you trust, a doctor or a helpline. <b>findahelpline.com</b> lists free ones in your country. If a "
        "life is in danger, call your local emergency number.";
    static std::string WhereToFindHelp();

    // `deathString` completes "You were ...", for somebody who is not old; without one a cause is drawn.
    static Obituary Of(const GameData& life, const std::string& deathString);
    // Plain words, and where to find help.
    static Obituary OfSuicide(const GameData& life);

    std::string text;  // To the player, in paragraphs.
    std::string diaryLine;
};
