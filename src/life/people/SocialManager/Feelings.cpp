// Whom the player has feelings for, and the stranger who comes along without an app.
#include "core/texts/Figures.h"
#include "core/texts/HealthRisk.h"
#include "life/people/SocialManager/Telling.h"
#include "life/people/love/Partner.h"
#include "staticdata/DatabaseHelper.h"
#include "ui/modal/DropdownModal.h"

using namespace SocialUtils;
using namespace Telling;
using namespace ZtUtils;

namespace {

constexpr double LOVE_ENCOUNTER_RATE = 10;
constexpr int LAST_ENCOUNTER_AGE = 49, ENCOUNTER_AGE_SPREAD = 2;
constexpr int NEW_LOVE_HAPPINESS = 10, REJECTED_HAPPINESS = -10;

// The option is the label in the dropdown, the other text completes a sentence in the diary.
struct Preference {
    const char *option, *inDiary;
};

// By Gender.
constexpr Preference PREFERENCES[] = {
    {"Male", "males"}, {"Female", "females"}, {"Both", "both genders"}, {"They", "nonbinary people"}};

// The happiness goes down before the dialog is built, so StatLine is made after the change.
void BeTurnedDown(const Partner& stranger) {
    const std::string name = stranger.GetFirstName();
    ChangeHappiness(REJECTED_HAPPINESS);
    Modals().CreateGenericConfirmModal("Relationship", name + " is not interested in dating you.\n" + StatLine(),
                                       "sad");
    // Most of these stories are begun by the stranger.
    Conclude(fmt::format("I asked {} out, and was turned down. I must have misread it.", name));
}

}  // namespace

// Asks for the preference, either as a step of growing up or whenever the player wants to change
// it. The row chosen is at once the index into PREFERENCES and the value saved in genderPref, so
// the order of that table must not change.
void SocialManager::ChangeGenderPref(bool isComingOfAge) {
    std::vector<ui::Option> options;
    for (const Preference& preference : PREFERENCES) options.push_back({preference.option});

    const auto change = [this, isComingOfAge](int chosen) {
        const std::string whom = Bold(PREFERENCES[chosen].inDiary);
        if (isComingOfAge) EventsManager::AddEvent("I feel an attraction to " + whom + ".");
        // The exchange stores the new choice and returns the old one. If they are equal, nothing
        // has to be searched for or saved. The line for coming of age stands above this, because
        // confirming the preference one already had is still worth an entry.
        if (std::exchange(Life().genderPref, chosen) == chosen) return;
        if (!isComingOfAge) {
            EventsManager::AddEvent("I'm now interested in " + whom + ".");
            FindLove();
        }
        ShowAndSave();
    };
    const std::string opening = isComingOfAge ? "You're at an age of self discovery. " : "";
    // The dropdown opens on the present preference, so confirming without touching it counts as no
    // change.
    Modals()
        .CreateDropDownModal(isComingOfAge ? "Coming of Age" : "Feelings",
                             opening + "Which <b>gender</b> do you have <b>feelings</b> for?", "gender_pref", "Change",
                             "", change, {}, options)
        ->dropdown = Life().genderPref;
}

void SocialManager::GenerateLoveEncounter() {
    const int age = Life().age;
    // Both ends are included: 14 and 49 can still bring a stranger. The age is tested before the
    // roll, so alwaysEncounterLove doesn't get round it.
    if (age < MIN_DATING_AGE || age > LAST_ENCOUNTER_AGE) return;
    if (!alwaysEncounterLove && !HandleRoll(LOVE_ENCOUNTER_RATE)) return;

    // A minor meets somebody of exactly the same age, as MayDate demands. An adult of 30 meets
    // people from 28 to 32. Just after coming of age the lower end is held at ADULT_AGE, so that
    // an adult is never offered a minor.
    const PartnerPtr stranger =
        age < ADULT_AGE ? GeneratePartner(age, age)
                        : GeneratePartner(std::max(ADULT_AGE, age - ENCOUNTER_AGE_SPREAD), age + ENCOUNTER_AGE_SPREAD);
    const std::string story = ReplaceStrings(DatabaseHelper::instance->GetLoveEvent(age).description);
    // The warning of lost happiness appears only where a refusal is possible, that is with a match
    // chance under 100. The constant is negative, so its sign is turned to give HappinessRisk 10.
    const std::string risk = GetMatchChance(*stranger) < 100 ? HappinessRisk(-REJECTED_HAPPINESS) : "";
    const std::string terms = Lines({risk, KeepText(*stranger)});
    // The lambda holds its own shared pointer, which keeps the stranger alive until the player has
    // answered the dialog. The match is checked only when Date is chosen.
    const auto date = [this, stranger] { CheckIfMatch(*stranger) ? HandleMatch(stranger) : BeTurnedDown(*stranger); };
    ShowWithFace(*stranger, "Passion",
                 fmt::format("{}\n\n{}\n<i>Age: <b>{}</b>\nAppearance: <b>{}</b></i>", story,
                             stranger->GetFullName(true), stranger->age, stranger->GetStat(Stat::appearance)),
                 {{.text = "Date", .action = AfterTelling(story, date), .extraText = terms},
                  {MayHaveSex(*stranger) ? "Hookup" : "", AfterTelling(story, [this, stranger] { Sex(stranger); })},
                  {"Leave", AfterTelling(story, [] {
                       EventsManager::AddEvent("I left it at that, and went on with my day.");
                   })}});
}

void SocialManager::HandleMatch(const PartnerPtr& newPartner) {
    // SetPartner can refuse. Then there is no gain in happiness, no dialog and no entry in the
    // diary.
    if (!SetPartner(newPartner)) return;
    const std::string name = newPartner->GetFirstName(true);
    ChangeHappiness(NEW_LOVE_HAPPINESS);
    Modals().CreateBasicModal("Relationship", "You and " + name + " are now dating!\n" + StatLine(), "romance",
                              {{"Great!"}});
    Conclude("I'm now <b>in a relationship</b> with " + name + "!");
}
