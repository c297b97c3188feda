/*
 * Runs the yearly upkeep of the miscellaneous actions, the driving test, the ending of a life and
 * the checks around subscriptions. Advance() clears the once-a-year marks and ResetForLife()
 * clears what the manager itself holds for a player, while lasting results such as the license
 * live in GameData. The static actions check their own conditions before they change anything,
 * then show a modal, write to the diary and save where something has happened.
 */
#include "life/activities/misc/MiscManager.h"

#include "core/actions/MoneyChange.h"
#include "core/actions/Telling.h"
#include "core/death/Obituary.h"
#include "life/activities/hobbies/HobbyUtils.h"
#include "life/activities/hospital/HospitalRules.h"
#include "life/activities/misc/MiscPanel.h"
#include "life/fame/socialmedia/Posts.h"
#include "ui/Theme.h"
#include "ui/tabs/TabManager.h"

using namespace Telling;
using namespace ZtUtils;

namespace {

constexpr int DRIVING_PASS_CHANCE = 90, DRIVING_HAPPINESS = 10;

// What the diary notes on a birthday.
constexpr struct {
    int age;
    const char* text;
    bool isGood = true;
} NOTICES[] = {
    {SocialMediaUtils::SOCIAL_MEDIA_MIN_AGE, "<b>Social Media</b> is now available!"},
    {HobbyUtils::MIN_AGE_SUBSCRIPTIONS, "<b>Actions Unlocked: Gym, Charity</b>"},
    {MiscManager::MIN_AGE_DRIVING, "<b>Actions Unlocked: Driving Test, Movies</b>"},
    {MiscUtils::FREE_HOSPITAL_AGE, "<b>Hospital visits are no longer free</b>", false},
    {GameData::ADULT_AGE, "<b>Actions Unlocked: Travel, Emigrate, Plastic Surgery, Clubbing</b>"},
};

// Shared by the button and the action behind it, so that what is offered and what is allowed stay
// the same.
bool MayEndLife() { return !Life().IsMinor() && !Life().isDead; }

}  // namespace

void MiscManager::UpdateTab() {
    if (TabManager::instance->IsOpen(PanelType::MISC))
        TabManager::instance->GetPanel<MiscPanel>(PanelType::MISC)->UpdateTab();
}

void MiscManager::Advance() {
    doneDrivingTest = false;
    // Compares for equality, so a notice appears only in the year when that very age is reached,
    // and several may share an age.
    for (const auto& [age, text, isGood] : NOTICES)
        if (age == Life().age) EventsManager::AddEvent(isGood ? StringGreen(text) : StringRed(text));
    Life().clubbingCount = 0;
    AdvanceHeirlooms();
}

void MiscManager::ResetForLife() {
    doneDrivingTest = false;
    lastDoctor = CostTier::BUDGET;
}

// Returns true when the player was refused, so callers should stop then. The new cost is added to
// what is already being paid: 100 beside 50 joined needs 150, and the modal names that total.
bool MiscManager::RefuseSubscription(double cost, const std::string& deed) {
    const double joined = HobbyUtils::GetSubscriptionCosts(Life());
    if (MoneyChange::HasEnoughMoney(cost + joined)) return false;
    Modals().ShowBrokeModal(cost + joined, joined > 0 ? deed + " and keep all that you've joined" : deed);
    return true;
}

void MiscManager::CancelAllSubscriptions() {
    GameData& life = Life();
    life.joinedGym = life.givingCharity = false;
    life.charityAmount = 0;
}

// Yes leads to DrivingTest(), which repeats the age check and the other conditions itself.
void MiscManager::DriverTestEvent() {
    if (!IsPrefOn(PREF_DRIVERS_TEST)) return;
    Modals().CreateBasicModal("Driver's Test",
                              "You're old enough to take the driver's test. Would you like to take it?",
                              "steeringwheel", {{"Yes", DrivingTest}, {"No"}});
}

void MiscManager::DrivingTest() {
    constexpr char TITLE[] = "Driving Test";
    GameData& life = Life();
    if (life.age < MIN_AGE_DRIVING) return;
    if (life.passedDriving) {
        Modals().CreateGenericGreenModal(TITLE, "You already have a driver's license!", "license");
        return;
    }
    // Marks the year's attempt and reads the old mark in one step. It comes after the age and
    // license checks, so that neither of those refusals uses up the attempt.
    if (std::exchange(instance->doneDrivingTest, true)) {
        Modals().CreateGenericRedModal(TITLE, "You have already attempted the driving test this year!");
        return;
    }

    // A failure writes false over false, as license holders have already returned above. Passing
    // gives 10 happiness and failing takes 10.
    life.passedDriving = HandleWholeRoll(DRIVING_PASS_CHANCE);
    ChangeHappiness(life.passedDriving ? DRIVING_HAPPINESS : -DRIVING_HAPPINESS);
    if (life.passedDriving)
        Modals().CreateGenericGreenModal(TITLE, "Congratulations, you've passed your driving test!\n" + StatLine(),
                                         "license");
    else Modals().CreateGenericRedModal(TITLE, "Unfortunately you've failed your driving test\n" + StatLine(), "sad");
    Conclude(fmt::format("I {} my driving test.", life.passedDriving ? "passed" : "failed"));
    ShowAndSave();
}

// Only opens the question; the death itself happens in onConfirm. Minors and the dead are turned
// away here too, even if a button was left showing.
void MiscManager::DoSuicide() {
    if (!MayEndLife()) return;
    Modals().CreateGenericYesNoModal(
        {.title = "End Life",
         .description =
             fmt::format("Are you sure you want to end this life?\n\n<i>This action is not reversible and you "
                         "will not gain <b>LP</b> rewards for this life</i>\n\n{}",
                         Obituary::WhereToFindHelp()),
         .onConfirm = [] { EventsManager::instance->PlayerDeath(true); },
         .yesText = "End Life",
         .noText = "Never Mind",
         .isDangerous = true});
}

void MiscManager::OfferEndLife(ui::Button& button) {
    // Worked out anew on each call, because growing up or dying changes the answer.
    button.SetActive(MayEndLife());
    button.onClick = DoSuicide;
}
