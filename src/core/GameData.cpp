/*
 * Fills and reads the record of one life, and gives the rest of the game its way to the current
 * one. Gender and age have to be set first, because the body is built from both and the starting
 * stats depend on the age. Parts such as the gym or sports data are made when they are first asked
 * for. Life() hands out the record that GameController holds, on the main thread only, and a
 * LifeToken tells longer work whether that record is still the same one.
 */
#include "core/GameData.h"

#include "careers/hero/HeroData.h"
#include "careers/hero/HeroUtils.h"
#include "careers/leader/LeaderData.h"
#include "careers/sports/PlayerSportsData.h"
#include "core/GameController.h"
#include "core/WorldData.h"
#include "engine/Loop.h"
#include "life/activities/hobbies/PlayerGymData.h"
#include "life/activities/school/EduUtils.h"
#include "life/activities/work/Job.h"
#include "life/assets/houses/HouseUtils.h"
#include "life/assets/residence/ResidenceData.h"
#include "life/character/OtherSkills.h"
#include "life/people/children/Child.h"
#include "life/people/love/Partner.h"
#include "progression/ProgressionUtils.h"
#include "ui/Theme.h"
#include "ui/widgets/TagData.h"
#include "util/DebugUtils.h"
#include "util/GenderUtils.h"
#include "util/Utf8.h"
#include "util/ZtUtils.h"

#include <fmt/format.h>

namespace {

constexpr int FIRST_AGE_TO_COPE = 6;

constexpr int SCHOOL_AGE = 6;

// What a newborn can start with, without the upper end.
constexpr struct {
    Stat stat;
    // InitStats also uses the lower end as the floor for a small heir's health and happiness.
    int from, below;
} BIRTH_STATS[] = {{Stat::health, 50, 100},
                   {Stat::charisma, 10, 75},
                   {Stat::intelligence, 10, 75},
                   {Stat::appearance, 10, 75},
                   {Stat::happiness, 50, 100}};

}  // namespace

GameData::GameData() : id(Guid::NewGuid()) {
    if (const GameController* controller = GameController::instance) {
        createdVersion = controller->applicationVersion;
        isBeta = controller->isBeta;
    }
}

std::string GameData::GetFullName(bool bold, bool abbreviateFirst) const {
    const std::string name = (abbreviateFirst ? Utf8::FirstLetter(firstName) + "." : firstName) + " " + surrName;
    return bold ? ZtUtils::BoldText(name) : name;
}

Gender GameData::GetGender() const { return GenderUtils::GenderFromString(gender); }

void GameData::SetGender(std::string newGender) {
    // Set first, because the title and avatar below are fitted to what GetGender() now returns.
    gender = std::move(newGender);
    if (leaderData) leaderData->title = GenderUtils::TitleFor(GetGender(), leaderData->title);
    if (heroData) HeroUtils::FitAvatar(*heroData, GetGender());
}

int GameData::GetCurrentCountryID() const { return ZtUtils::GetCountryIDFromString(country); }

// The first match wins, so a career or a titled job hides jail, and jail hides school.
std::string GameData::GetJobTitle() const {
    if (age < SCHOOL_AGE) return "Youth";
    if (InT2Career()) {
        const std::string title = ProgressionUtils::GetPlayerT2JobTitle(*currentTier2, *this);
        return title.empty() ? "Unemployed" : title;
    }
    if (currJob && !currJob->title.empty()) return (currJob->isPartTime ? "Part-Time " : "") + currJob->title;
    if (isJailed) return "Prisoner";
    return EduUtils::IsInSchool(*this) ? "Student" : "Unemployed";
}

std::vector<TagData> GameData::GetPlayerTags() const {
    const ThemeDataClass& theme = Colors();
    // Returning here also guards the lines below, which use residenceData without a null check.
    if (!HasResidence()) return {{"Homeless", theme.negRedColor}};
    std::vector<TagData> tags;
    if (residenceData->residenceType == ResidenceType::PARENTS) tags.push_back({"Parents", theme.posGreenColor});
    if (const auto house = residenceData->GetHouse(); house && house->IsHaunted())
        tags.push_back(HouseUtils::HauntedTag());
    return tags;
}

bool GameData::HasResidence() const {
    return residenceData && residenceData->residenceType != ResidenceType::NONE && !residenceData->IsHomeless();
}

// A partner who died can still be in the field, so a pointer that isn't null is not enough.
bool GameData::HasPartner() const { return partner && !partner->isDead; }

std::string GameData::GetDataSummary() const {
    return fmt::format("Age: <b>{}</b>\nSpecial Career: <b>{}</b>", age,
                       InT2Career() ? ProgressionUtils::GetT2DisplayString(*currentTier2) : "None");
}

std::string GameData::GetComparisonString() const {
    return fmt::format("{}{}{}{}", age, firstName, surrName, generationNum);
}

// Needs the age set beforehand. An heir of 4 with health 20 and charisma 5 starts with health 50
// and charisma 5; at 6 the health would stay 20.
void GameData::InitStats(const Child* child) {
    stats.clear();
    // Gives every stat an entry, so that a lookup with at(), as in CheckHappiness, doesn't throw.
    for (const Stat stat : ALL_STATS) stats[stat] = 0;
    for (const auto& [stat, from, below] : BIRTH_STATS)
        stats[stat] = child ? child->GetStat(stat) : ZtUtils::RandomRange(from, below);
    // Who wakes up too small to look after themselves is no frailer or sadder than a newborn can be.
    if (age < FIRST_AGE_TO_COPE)
        for (const auto& [stat, from, below] : BIRTH_STATS)
            if (stat == Stat::health || stat == Stat::happiness) stats[stat] = std::max(from, stats[stat]);
}

void GameData::InitBodyData() { bodyData = std::make_shared<BodyData>(GetGender(), age); }

void GameData::SetBodyData(const BodyData& body) { bodyData = std::make_shared<BodyData>(body); }

// A missing body is made anew from gender and age, but logged as an error. The reference is only
// good until InitBodyData or SetBodyData replaces the object.
BodyData& GameData::GetBodyData() {
    if (!bodyData) {
        InitBodyData();
        DebugUtils::LogError("Body data is null! Creating new...");
    }
    return *bodyData;
}

PlayerOtherSkills& GameData::SafeGetOtherSkills() {
    if (!playerOtherSkills) playerOtherSkills = PlayerOtherSkills::Create();
    return *playerOtherSkills;
}

OrderedMap<Trait, double>& GameData::GetTraits() { return SafeGetOtherSkills().GetTraits(); }

// Made on first use, so callers need no null check, and merely asking leaves an object in the
// life.
PlayerGymData& GameData::GetGymData() {
    if (!gymData) gymData = std::make_shared<PlayerGymData>();
    return *gymData;
}

PlayerSportsData& GameData::GetSportData() {
    if (!sportsData) sportsData = std::make_shared<PlayerSportsData>();
    return *sportsData;
}

WorldData& GameData::GetWorldData() {
    if (!worldData) worldData = std::make_shared<WorldData>();
    return *worldData;
}

// The reference doesn't keep the life alive, and ReplaceLife can swap it: fetch it again after a
// co_await rather than holding on to it.
GameData& Life() {
    if (!engine::IsMainThread()) throw std::logic_error("A worker asked for the life. Hand it values or a Clone.");
    if (!HasLife()) throw std::logic_error("The life was asked for before one was made or loaded.");
    return *GameController::instance->gameData;
}

bool HasLife() { return GameController::instance && GameController::instance->gameData; }

// A token made without a life never becomes current: lock() then gives null, while IsCurrent needs
// a life that exists.
LifeToken::LifeToken() {
    if (HasLife()) life = GameController::instance->gameData;
}

// Compares the object itself, not its contents, so a replaced life makes the token stale even if
// the new one has the same name.
bool LifeToken::IsCurrent() const { return HasLife() && life.lock() == GameController::instance->gameData; }
