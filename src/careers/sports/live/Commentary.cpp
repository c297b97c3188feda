/*
 * Deals phrases from one pack for each kind, filled when first drawn from and shuffled again once
 * all are dealt.
 */
#include "careers/sports/live/Commentary.h"

#include "careers/sports/tables/SportTables.h"
#include "staticdata/DatabaseHelper.h"
#include "util/ZtUtils.h"

#include <span>

std::string Commentary::Draw(const std::string& kind) {
    auto& [phrases, dealt] = packs[kind];
    if (phrases.empty()) {
        const std::string key = "sport_match_" + kind;
        for (const char* ending : {"", SportsUtils::IsBasketball(sport) ? "_basketball" : "_soccer"})
            std::ranges::copy(DatabaseHelper::instance->GetPhrases(key + ending), std::back_inserter(phrases));
        if (phrases.empty()) throw std::logic_error("There are no phrases for " + key);
        ZtUtils::Shuffle(phrases);
    } else if (dealt == phrases.size()) {
        // Each half by itself: what was just said mustn't come to the top.
        std::span early = std::span(phrases).first(dealt / 2), late = std::span(phrases).subspan(dealt / 2);
        // Of seven phrases the first three and the last four are shuffled apart. The one just said
        // was seventh and can come fourth at the earliest, after three others.
        ZtUtils::Shuffle(early);
        ZtUtils::Shuffle(late);
        dealt = 0;
    }
    return phrases[dealt++];
}
