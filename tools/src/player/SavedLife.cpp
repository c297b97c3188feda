/*
 * Checks that a life survives the end and new start of the game by comparing two texts of it.
 * SavedText brings a copy of the life into a settled form and turns it into a document, without
 * what may rightly differ. EndAndCompare takes that text, ends the game in the given way and has
 * ExpectTheLifeOf take it again from what was loaded. A difference is thrown as an exception that
 * quotes both sides.
 */
#include "player/SavedLife.h"

#include "careers/ceo/CEO.h"
#include "careers/creator/TuberData.h"
#include "careers/hero/HeroData.h"
#include "careers/hero/HeroUtils.h"
#include "careers/leader/LeaderData.h"
#include "careers/sports/PlayerSportsData.h"
#include "careers/sports/tables/SportTables.h"
#include "careers/sports/teams/TeamStrength.h"
#include "core/GameData.h"
#include "core/SecureGameData.h"
#include "core/WorldData.h"
#include "life/character/avatar/AvatarManager.h"
#include "life/fame/FamousPerson.h"
#include "life/people/love/Partner.h"
#include "life/people/playtest/Everybody.h"
#include "player/Player.h"
#include "save/DataSaver.h"

#include <fmt/format.h>

namespace {

// The dialogs are answered only after the comparison, since an answer could change the life. The
// life points are compared apart because they come from the account and not from the life.
void EndAndCompare(Player& player, void (Player::*end)()) {
    const std::string before = SavedText();
    const int lifePoints = Account().lifePoints;
    (player.*end)();
    if (Account().lifePoints != lifePoints) throw std::runtime_error("After a restart the life points are others");
    ExpectTheLifeOf(before);
    player.AnswerAll();
}

// What raises and lowers an athlete's skills is reckoned anew whenever their team is looked at.
std::string WithoutModifiers(const std::string& document) {
    // The mark includes the opening brace, so the depth starts at 1 and the cut ends behind the
    // brace that brings it to 0. From {"a":1,"sportModifiers":{"x":{}},"b":2} remains
    // {"a":1,,"b":2}, which is no longer JSON but is enough to compare. Without a further mark the
    // rest is appended whole and the loop ends.
    constexpr std::string_view START = "\"sportModifiers\":{";
    std::string rest;
    for (size_t from = 0; from < document.size();) {
        const size_t cut = std::min(document.find(START, from), document.size());
        rest.append(document, from, cut - from);
        from = cut + START.size();
        for (int depth = 1; depth > 0 && from < document.size(); from++)
            depth += (document[from] == '{') - (document[from] == '}');
    }
    return rest;
}

}  // namespace

std::string SavedText() {
    GameData life = Life();
    // Faces, rivals' bodies, revealed stats, ranks and costs catch up when they are shown, which may be after the save.
    for (Person* person : Everybody())
        if (person->avatarData) AvatarManager::UpdatePersonAvatar(*person);
    for (const auto& [career, stars] : life.famousPeople)
        for (const auto& [id, star] : stars)
            if (star->avatarData) AvatarManager::UpdatePersonAvatar(*star);
    if (life.worldData)
        for (const auto& team : life.worldData->GetAllWorldTeams())
            for (const auto& [id, athlete] : team->allTeamMembersMap)
                SportsUtils::CalcMemberPositionStrength(*team, id);
    if (life.partner) life.partner->RevealStats();
    if (life.ceoData) life.ceoData->HandlePlayerForbisRanking(life.money);
    if (life.tuberData) life.tuberData->channel.sponsorTier = life.tuberData->channel.CalculateSponsorTier();
    if (life.heroData) {
        // A fresh object takes the new rank and costs, so that they aren't written into the one
        // that the copy came with. The leader's data below gets the same treatment before it is
        // sorted.
        life.heroData = std::make_shared<HeroData>(*life.heroData);
        life.heroData->rank = CalculateRank(life.heroData->powerLevel);
        HeroUtils::HandlePlayerHeroRanking(*life.heroData);
        HeroUtils::CalculateTotalSidekickExpenses(life);
    }
    // These are made when they are first asked for.
    life.GetWorldData(), life.GetGymData(), life.SafeGetOtherSkills();
    // Called for what it creates, not for what it returns: a sport not yet asked for would be
    // missing from one text and present in the other.
    for (const SportType sport : SportsUtils::TEAM_SPORTS) life.GetSportData().GetStatsForSportType(sport);
    // The nations stand in the order in which they were last looked at.
    if (life.leaderData) {
        life.leaderData = std::make_shared<LeaderData>(*life.leaderData);
        std::ranges::sort(life.leaderData->npcCountries, {}, &NpcCountry::name);
    }
    // Both follow the clock and would differ between two texts of the same life.
    life.lastModified.clear();
    life.playTimeSeconds = 0;
    return WithoutModifiers(DataSaver::TakeSnapshot(life).ToDocument());
}

void ExpectTheLifeOf(const std::string& before) {
    if (!HasLife()) throw std::runtime_error("After a restart the life is gone");
    const std::string after = SavedText();
    if (after == before) return;
    constexpr size_t AROUND = 80;
    // The mismatch stops at the end of the shorter text, so the start of the excerpt lies within
    // both. If they part at 200, both are quoted from 120 to 279.
    const size_t at = std::ranges::mismatch(before, after).in1 - before.begin(), from = at - std::min(at, AROUND);
    throw std::runtime_error(fmt::format("The save is not the life.\n  lived:  {}\n  loaded: {}",
                                         before.substr(from, 2 * AROUND), after.substr(from, 2 * AROUND)));
}

void RestartAndCompare(Player& player) { EndAndCompare(player, &Player::Restart); }

void KillAndCompare(Player& player) { EndAndCompare(player, &Player::Kill); }
