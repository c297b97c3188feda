// What all of a leader's topics share: the nation of the current life, the changes to it that the player is told of,
// and the way in which an action ends.
#pragma once
#include "careers/leader/LeaderData.h"
#include "core/actions/Asking.h"
#include "core/texts/Figures.h"
#include "ui/Theme.h"

namespace LeaderHelper {

inline constexpr char SUFFIX_KM_SQUARED[] = "km²", SUFFIX_PEOPLE[] = "people", SUFFIX_GOODS[] = "goods";

bool HasNation();
// After a wait: whether the player is alive, and still leads that nation.
bool Leads(Guid nationID);
// These three throw for somebody who leads none.
LeaderData& Leader();
PlayerCountry& Nation();
// Bold, and in the leader's colour.
std::string NationName();
// Null in an empty world.
std::shared_ptr<NpcCountry> GetRandomNpcCountry();

// May tell of discontent or its end, and begin the count to a deposition.
void ChangeHappiness(int changeAmount);
// May tell of debt or its end.
void ChangeTreasury(double change);
// May tell that the land is full.
void ChangePopulation(double change);
void ChangeLand(double change);
// Tells when the two nations have become something else to each other.
void ChangeRelations(NpcCountry& npc, int change);
void ChangeAllRelations(int change);
// The diary tells of another rank.
void RankTheWorld();

// A few percent of a small number still count: 4.2 is 4, and one time in five 5.
int RollForFraction(double amount);

// Those that follow from how the nation stands.
void ReportAchievements();
// The end of an action: reports them, shows the nation as it is now, and saves.
void FinishAction();

// Telling

using Telling::Tell;
// A new paragraph of the diary, and a further line of it.
void Log(const std::string& text);
void LogLine(const std::string& text);
// "+1,500 goods" in colour. Nothing has neither sign nor colour.
std::string Signed(double number, std::string_view unit = {});
// "Relations: +2", or nothing for what hasn't changed.
std::string SignedStat(std::string_view label, double number, std::string_view unit = {});

}  // namespace LeaderHelper
