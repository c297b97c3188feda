// A first life: a newborn, its parents, and the first lines of its diary.
#include "core/GameController.h"
#include "core/GameData.h"
#include "core/diary/EventLogText.h"
#include "core/texts/PlaceNames.h"
#include "life/character/OtherSkills.h"
#include "life/character/avatar/AvatarManager.h"
#include "life/character/body/BodyData.h"
#include "life/people/SocialUtils.h"
#include "life/people/family/Parent.h"
#include "progression/SpecialCareers.h"
#include "staticdata/DatabaseHelper.h"
#include "ui/Theme.h"
#include "util/GenderUtils.h"
#include "util/ZtUtils.h"

#include <fmt/format.h>

namespace {

constexpr int MAX_LUCK = 50;
constexpr int EXTRA_CLASS_COUNT = 4;
constexpr const char* EDU_LEVELS[] = {"1", "2", "3_0", "3_1", "3_2", "3_3", "3_4"};

// The empty last field means no career, so a character drawn by chance is not born into one here.
CharacterCreation RandomCharacter() {
    const DbPlayerData drawn = DatabaseHelper::instance->GetInitData();
    return {drawn.name.given_name, drawn.name.surname, drawn.name.gender, drawn.regionCountry.country, {}};
}

// Both names are looked up by the child's surname and country, so those must be set in the life
// before this is called.
std::shared_ptr<Parent> MakeParent(Gender gender, const GameData& life) {
    const auto parent = Parent::Create(gender, life.country);
    parent->SetFirstName(
        DatabaseHelper::instance->GetFamilyGivenName(GenderUtils::ToString(gender), life.surrName, life.country));
    parent->SetLastName(
        DatabaseHelper::instance->GetFamilySurname(GenderUtils::ToString(gender), life.surrName, life.country));
    return parent;
}

}  // namespace

void GameController::NewGame(const std::optional<CharacterCreation>& charData) {
    const CharacterCreation who = charData ? *charData : RandomCharacter();
    ReplaceLife([&](GameData& life) {
        life.firstName = who.firstName;
        life.surrName = who.lastName;
        life.gender = ZtUtils::ToLower(who.gender);
        life.country = life.displayCountry = who.country;
        life.currentTier2 = who.selectedTier2;
        life.generationNum = 1;
        // Builds the body from gender and age, so the gender has to be in place by now.
        life.InitBodyData();
        life.playerOtherSkills = PlayerOtherSkills::Create();
        // Without an heir the stats are rolled from the birth ranges. The call also assigns
        // eventLog, so it must come before the lines appended below.
        BeginLife(life, nullptr);

        // Gives 0 or 1, and 1 minus it is the other, so the parents get one gender each and chance
        // decides which is parent1.
        const int firstGender = ZtUtils::RandomRange(0, 2);
        life.parent1 = MakeParent(Gender(firstGender), life);
        life.parent2 = MakeParent(Gender(1 - firstGender), life);
        life.avatarData = AvatarManager::GenerateAvatar(life.age, life.GetGender(),
                                                        DatabaseHelper::instance->GetRaceString(life.country), true);

        life.eventLog += fmt::format(
            "\n\nMy name is <b>{}</b> <b>{}</b>.\nI'm a {} born in {}."
            "\n\nI'm the child of {} and {}.\nI am <b>{}</b> and weigh <b>{}</b>.",
            life.firstName, life.surrName, GenderWord(life), WithArticle(life.displayCountry),
            life.parent1->GetFullName(true), life.parent2->GetFullName(true), life.GetBodyData().GetHeightDisplay(),
            life.GetBodyData().GetWeightDisplay());
        if (const CareerRow* career = SpecialCareers::Of(life)) life.eventLog += "\n\n" + career->birthLine;
        // Run last, so that the steps find parents, avatar and diary text in place.
        for (const auto& step : steps.newLife) step(life);
    });
}

// The new life is put in place before build runs, because code called from there reaches it
// through Life(). An exception, from the migration too, puts the old life back and goes on to the
// caller.
void GameController::ReplaceLife(const std::function<void(GameData&)>& build) {
    std::shared_ptr<GameData> oldLife = std::exchange(gameData, std::make_shared<GameData>());
    try {
        gameData->version = applicationVersion;
        build(*gameData);
        EventLogText::MigrateToNewEventLog(*gameData);
    } catch (...) {
        gameData = std::move(oldLife);
        throw;
    }
    // Reached only on success. Until ResetGameUIState starts the clock again, WriteCurrentPlaytime
    // adds nothing, so time spent in the old life isn't credited to the new one.
    playingSince.reset();
}

void GameController::BeginLife(GameData& life, const Child* heir) {
    // Anyone who is not male, Gender::they included, gets male here.
    life.genderPref = GenderUtils::ToInt(life.GetGender() == Gender::male ? Gender::female : Gender::male);
    life.background = "Poor AF";
    life.InitStats(heir);
    // The upper end is left out, so luck runs from -50 to 49.
    life.luck = ZtUtils::RandomRange(-MAX_LUCK, MAX_LUCK);
    life.maxJobLevel = -1;
    life.workSpecHistory = NewWorkHistory();
    for (const char* level : EDU_LEVELS) life.eduHistory[level] = 0;
    for (int extraClass = 0; extraClass < EXTRA_CLASS_COUNT; extraClass++) life.extraClasses[extraClass] = false;
    life.awardsCeremonyYear = 1;
    SocialUtils::InitSocialEnergy(life);
    life.eventLog = EventLogText::YearHeader(life.age);
}

std::string GameController::GenderWord(const GameData& life) {
    const ThemeDataClass& theme = Colors();
    return ZtUtils::StringColor(life.gender, life.GetGender() == Gender::male ? theme.male : theme.female);
}
