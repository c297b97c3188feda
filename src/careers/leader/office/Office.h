// Taking office and losing it: founding, taking over and inheriting a nation, its names, and the ways out.
#pragma once
#include "careers/leader/LeaderData.h"
#include "util/Task.h"

struct Child;
struct Succession;

namespace Office {

// Founding.cpp

void ShowBecomeLeaderOptions();
Task<> FoundNation(std::string name, std::string title, GovtStyleID style);
Task<> LeadCurrentCountry();
// Leaves the career before for this one. False when the player would rather not.
Task<bool> TakeOffice(std::shared_ptr<LeaderData> leader, std::string diaryText);
// Every country of the world and every nation that the family has led, but for the player's own. The strongest first.
NpcCountries GenerateNpcCountries();
// Whether the world has another nation of that name, whatever its capitals.
bool IsNameTaken(const std::string& name);
std::vector<std::string> GetTitleList();
std::string GetTitleByGovtStyle(GovtStyleID style);
Task<> NameCountry();
Task<> SelectLeaderTitle();

// Leaving.cpp

// Changes nothing. True for somebody who leads no nation, who isn't asked.
Task<bool> ConfirmSteppingDown();
Task<> StepDown();
void LeaveLeaderPath(bool wasKicked);
// Only tells the diary and the obituary, and gives the nation to the world.
void RecordLeaving(bool wasKicked);
// Begins the count to a deposition, when the government allows one and the citizens are unhappy enough.
void CheckForUnrest();
// Ends a count that only the government before would have begun. True when there was one.
bool ForgetOldUnrest();
// True when the leader was deposed.
bool HandleKickedYearsAdvance();
// Nothing where the citizens are calm, and stay so by themselves.
std::string GetLossInPrison(const GameData& life);
// "2 YRS", or nothing while all is calm.
std::string GetCountdownText(const GameData& life);
std::string GetObituary(const GameData& life);

// Heirs.cpp

inline constexpr int HEIR_AGE = 18;
bool CanInherit(const GameData& life, const Child& child);
// "40-49%": the part that a child gets of any nation but a monarchy.
std::string GetPassedDownShare();
// "Nation", with the part of it that would be left.
std::string GetHeirsShare(const GameData& life, const Child& child);
void InheritNation(const Succession& succession);
bool IsHeirOfAge(const GameData& life);
// What a question about another career adds for whom a nation waits. Nothing for anybody else.
std::string GetWaitingNationText();
// The year goes on while it asks.
void OfferInheritedNation();

}  // namespace Office
