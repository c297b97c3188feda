// The doors to the special careers: what unlocks one for the account, and how a life enters and leaves it.
#pragma once
#include "progression/Tier2Type.h"
#include "util/Task.h"

#include <functional>
#include <optional>
#include <string>
#include <vector>

struct GameData;
struct SpecialCareerListData;
struct T2PrereqCheckData;
enum class T2PrereqType;

namespace ProgressionUtils {

// Facts. More of them are in Tier2StaticData.h.

// Whether it has a row in the table of careers. One without is offered nowhere.
bool IsAvailable(Tier2Type career);
std::string GetT2DisplayString(Tier2Type career);
std::string GetT2Icon(Tier2Type career);
bool IsT2Sports(std::optional<Tier2Type> career);
bool IsTeamCoach(std::optional<Tier2Type> career);
int GetTier2MinAge(Tier2Type career);
bool CanEnterTier2WithAge(Tier2Type career, int age);
// NONE for a general one.
Tier2Type GetCareerOfAchievement(const std::string& key);
std::string GetPlayerT2JobTitle(Tier2Type career, const GameData& life);

// Unlocking

bool CheckTier2Unlocked(Tier2Type career);
int ReqCountToComplete(Tier2Type career);
// "Complete 2 achievements to unlock career". Nothing for the sports.
std::string GetT2AchievementHelperText(Tier2Type career);
// Notes the careers that have become unlocked, and celebrates each once.
void CheckCompletedTiers();
bool InCompletedTierList(std::optional<Tier2Type> career);

// What is missing

std::string PrereqActionWordStyle(const std::string& word);
std::string GenerateNotOldEnoughPrereqString(int ageRequired);
T2PrereqCheckData GetMissingT2PrereqData(Tier2Type career);
// The same beneath a question about buying the career's item, which it leaves out.
std::string GetMissingBesideItemLine(Tier2Type career);
// A list of it, each line of which leads to where it can be had.
void GenerateMissingPrereqModal(const T2PrereqCheckData& missing);
void HandleT2PrereqTypeAction(T2PrereqType type, Tier2Type career);

// Entering and leaving

std::vector<SpecialCareerListData> GetSpecialCareersDataList();
// Every career button: says what stands in the way, sells the item, or asks whether to enter.
void OnT2ButtonPressed(Tier2Type career);
Task<> ShowTier2EntryModal(Tier2Type career);
// Leaves the career before, makes this the current one, runs `begin`, shows it all and saves. False, and nothing has
// changed, when the player would rather stay where they are.
Task<bool> EnterCareer(Tier2Type career, std::function<void()> begin);
// The end of every career's own "Retire". It ends the regular job too. The career clears its record, and saves.
void HandleTier2Leave();

}  // namespace ProgressionUtils
