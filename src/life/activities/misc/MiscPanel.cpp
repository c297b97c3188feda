/*
 * Rebuilds every tile of the tab from the current life each time UpdateTab() runs. Tile() settles
 * the age limit in one place, and small helpers word the notes on price or progress. The tiles
 * only start an action: MiscManager and the modals do the work, so a note is a hint from the last
 * refresh and not a promise.
 */
#include "life/activities/misc/MiscPanel.h"

#include "core/GameData.h"
#include "life/activities/hospital/HospitalRules.h"
#include "life/activities/misc/MiscManager.h"
#include "life/activities/travel/TravelModal.h"
#include "life/character/avatar/AvatarUtils.h"
#include "life/character/avatar/CustomizeAvatarModal.h"
#include "life/fame/socialmedia/Posts.h"
#include "life/fame/socialmedia/SocialMediaModal.h"
#include "life/people/SocialUtils.h"
#include "meta/ads/AdsHelper.h"
#include "staticdata/DatabaseHelper.h"
#include "util/ZtUtils.h"

#include <fmt/format.h>

using namespace ZtUtils;

namespace {

constexpr int ANY_AGE = 0, ADULT = GameData::ADULT_AGE;

// Below the minimum age the note gives way to the age itself: at 15 the driving test says "Age 16"
// and isn't open. The action is handed over in both cases.
ActionButtonData Tile(const char* text, const char* icon, int minAge, std::string note, ui::Action action) {
    const bool isOpen = Life().age >= minAge;
    return {text, icon, std::move(action), isOpen ? std::move(note) : fmt::format("Age {}", minAge), isOpen};
}

std::string From(double price) { return "From " + MoneyFormat(price); }

// An injury takes precedence over the price. Otherwise the budget price for feet at this age
// stands as the lowest, and a price of 0 reads "Free".
std::string HospitalNote(GameData& life) {
    if (life.GetBodyData().HasInjury()) return StringRed("Injured");
    const double least = MiscUtils::CalcTotalHospitalCost(BodyPartType::FEET, CostTier::BUDGET, life.age);
    return least == 0 ? "Free" : From(least);
}

std::string DrivingNote(const GameData& life) {
    if (life.passedDriving) return StringGreen("Passed");
    return MiscManager::instance->doneDrivingTest ? "Next year" : "Free";
}

}  // namespace

void MiscPanel::UpdateTab() {
    using Misc = MiscManager;
    GameData& life = Life();
    // These two prices are read from the first entry, so both lists must be filled and begin with
    // their cheapest one for "From" to be true.
    const std::string fare = From(MiscUtils::travelTiers.front().baseFare);
    const std::string surgery = From(DatabaseHelper::instance->GetPlasticSurgery().front().cost);
    // WatchMovie() asks again whether an ad is available, so the question may differ from this
    // note if that changes after the refresh.
    const char* const ticket = AdsHelper::instance->CanAskFor(AdKind::INTERSTITIAL) ? "For an ad" : "Free";
    const size_t heirlooms = life.ownedHeirlooms.size();

    moviesBtn.UpdateObj(Tile("Movies", "movies", Misc::MIN_AGE_MOVIES, ticket, [] { Misc::WatchMovie(); }));
    // The tile is given an empty action on purpose; the real handler is set on the next line, and
    // must come after this update.
    clubbingBtn.UpdateObj({Tile("Clubbing", "clubbing", ADULT, "", {}), SocialAction::CLUBBING});
    clubbingBtn.button.onClick = Misc::GoClubbing;  // The bouncer comes before the question of energy.
    travelBtn.UpdateObj(Tile("Travel", "travel", ADULT, fare, [] { Misc::Travel(); }));

    hospitalBtn.UpdateObj(Tile("Hospital", "hospital", ANY_AGE, HospitalNote(life), [] { Misc::VisitHospital(); }));
    plasticSurgeryBtn.UpdateObj(
        Tile("Plastic Surgery", "plastic_surgery", ADULT, surgery, [] { Misc::DoPlasticSurgery(); }));
    // Opens one year after the baby age.
    customizeAvatarBtn.UpdateObj(Tile("Change Look", "customize_hair", AvatarUtils::AGE_BABY + 1, "1 LP a change",
                                      [] { CustomizeAvatarModal::ShowModal(); }));

    drivingTestBtn.UpdateObj(
        Tile("Driving Test", "license", Misc::MIN_AGE_DRIVING, DrivingNote(life), Misc::DrivingTest));
    nameChangeBtn.UpdateObj(Tile("Change Name", "rename", ANY_AGE, "Free", [] { Misc::ChangeName(); }));
    genderSwapBtn.UpdateObj(Tile("Change Gender", "change_gender", ANY_AGE, "Free", [] { Misc::ChangeGender(); }));

    emigrateBtn.UpdateObj(
        Tile("Emigrate", "emigrate", ADULT, MoneyFormat(Misc::emigrationCost), [] { Misc::Emigrate(); }));
    // With none owned it says "Heirlooms" instead of a zero.
    heirloomsBtn.UpdateObj(Tile("Pawn Shop", "vase", ANY_AGE,
                                heirlooms ? fmt::format("{} owned", heirlooms) : "Heirlooms", Misc::ShowHeirloom));
    socialMediaBtn.UpdateObj(Tile("Social Media", "mobile_phone", SocialMediaUtils::SOCIAL_MEDIA_MIN_AGE, "Your posts",
                                  [] { ShowSocialMedia(); }));

    Misc::OfferEndLife(endLifeBtn);
}
