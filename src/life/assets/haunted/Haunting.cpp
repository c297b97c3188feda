/*
 * Runs the life of a haunted house: the harm it does to a resident, the warning on coming of age,
 * and the hunt that can end it. HandleHaunted counts a year on each call and may kill the player
 * or lower a stat. HandleHuntGhost is the owner's way out: it either fails at once or leads to an
 * encounter, where the player catches, banishes or runs. Success removes the HAUNTED aspect from
 * the house, and both success and failure go through EndHunt, which injures the player and saves.
 */
#include "life/assets/haunted/Haunting.h"

#include "core/actions/EventUtils.h"
#include "core/actions/Telling.h"
#include "core/stats/PlayerStatusUtils.h"
#include "core/texts/HealthRisk.h"
#include "life/assets/HomeManager.h"
#include "life/assets/houses/HouseDetailsModal.h"
#include "life/assets/houses/HouseUtils.h"
#include "life/assets/residence/ResidenceData.h"
#include "life/character/BaseStatUtils.h"
#include "life/character/body/BodyData.h"
#include "life/people/SocialManager.h"
#include "life/people/SocialUtils.h"
#include "life/people/family/Ghost.h"
#include "meta/lifepoints/LifePointsManager.h"
#include "meta/lifepoints/LpUtils.h"
#include "progression/achievements/AchievementManager.h"
#include "ui/AudioManager.h"
#include "ui/Palette.h"
#include "ui/images/AssetsImgHelper.h"
#include "ui/images/PlayerImgHelper.h"

using namespace Telling;
using namespace ZtUtils;

namespace {

constexpr int CHANCE_OF_DEATH = 20, STAT_LOSS_CHANCE = 70;
constexpr IntRange STAT_LOSS_RANGE = {5, 10};
constexpr int YEARS_AS_HOUSEMATES = 5;
constexpr int GHOST_HUNT_BASE_SUCC_PCT = 75, GHOST_CATCH_BASE_SUCC_PCT = 40;
constexpr IntRange HUNT_BODY_DAMAGE = {15, 40}, FAILED_HUNT_HEALTH_LOSS = {5, 15};

// The values are button positions in ShowEncounter, so the two must keep the same order. The third
// button, Run, has no name here and is handled as any other answer.
enum Answer { CATCH, BANISH };

std::string GhostIcon() { return AssetsImgHelper::GetPath(AssetsIcon::SIMPLE_GHOST); }

// Every ending hurts, and leads back to the house.
void EndHunt(const HousePtr& house, SFXType sound, ActionResult result) {
    AudioManager::instance->LoadSFXByType(sound);
    // A random body part loses 15 to 40, on success as well as on failure. Stat changes set by the
    // caller are left in place.
    result.bodyPartChangeDict = {{BodyData::GetRandomBodyPartType(), -RandomRangeInclusive(HUNT_BODY_DAMAGE)}};
    // The lambda holds its own pointer to the house, since it runs after this function's reference
    // may be gone.
    result.doAfter = [house] { Homes::HandleOwnedHouseClick(house); };
    EventUtils::HandleActionResult(std::move(result));
    ShowAndSave();
}

// Costs 5 to 15 health on top of the injury from EndHunt. The house keeps its aspect, so it can be
// hunted again.
void HandleGhostHuntFail(const HousePtr& house) {
    EndHunt(
        house, SFXType::ghost_fail,
        {.summaryString =
             fmt::format("My ghost hunt failed... My <b>{}</b> is still haunted...", house->GetDisplayName()),
         .statChangeDict = {{Stat::health, -RandomRangeInclusive(FAILED_HUNT_HEALTH_LOSS)}},
         .modalString = ReplaceStrings("Your ghost hunt fails...\n\n%ghost_catch_fail%\n\nYour body takes a toll..."),
         .modalTitle = "Spirit Stays",
         .imgString = GhostIcon(),
         .bkgColor = PALETTE.loss});
}

void HandleGhostHuntSucc(const HousePtr& house, const Ghost& ghost, bool isCaught) {
    const std::string name = Bold(house->GetDisplayName());
    ActionResult result = {.modalTitle = "Spirit Away!", .bkgColor = PALETTE.gain, .isPriority = true};
    if (isCaught) {
        result.imgString = LpUtils::GetData(LPItemType::GHOST_VAC).iconPath;
        result.modalString = fmt::format(
            "You have successfully caught the <b>{}</b> that was haunting your {}! It is no longer haunted!",
            ghost.name, name);
        result.summaryString = fmt::format("I caught the ghost in my {}, it is no longer haunted!", name);
    } else {
        result.imgString = "sparkles";
        result.modalString = fmt::format("{}\n\nThe {} is no longer haunting your {}!",
                                         ReplaceStrings("%ghost_catch_succ%"), ghost.name, name);
        result.summaryString = fmt::format("My {} is no longer haunted!", name);
    }
    // Must happen before EndHunt, which saves and leads back to the house; otherwise both would
    // still have it as haunted.
    std::erase(house->aspects, HouseAspect::HAUNTED);
    AchievementManager::UpdateAchievement(isCaught ? AchievementUtils::GHOST_CATCH : AchievementUtils::GHOST_DESTROY, 1,
                                          true);
    EndHunt(house, SFXType::ghost_fade, std::move(result));
    // The injury in EndHunt can be fatal, so life is checked again before the ghost becomes a pet.
    // A banished ghost is never adopted.
    if (!isCaught || Life().isDead) return;
    SocialManager::instance->AdoptGhostPet(ghost);
    // EndHunt saved before the adoption, so the new pet needs a save of its own.
    ShowAndSave();
}

ModalPtr ShowEncounter(const Ghost& ghost, bool hasVacuum) {
    AudioManager::instance->LoadSFXByType(SFXType::ghost_woo);
    const std::string story =
        fmt::format("{}\n\nThe ghost has been identified as {}!\n\nFacing it hurts. What will you do?",
                    ReplaceStrings("%ghost_encounter%"), PrependAOrAn(ghost.name, true));
    // Without a vacuum the button names the item needed instead of the odds, as a newly bought one
    // succeeds without a roll.
    const std::string odds = hasVacuum
                                 ? fmt::format("{}% chance", GHOST_CATCH_BASE_SUCC_PCT)
                                 : "Catching requires: " + StringLPColor(LpUtils::GetData(LPItemType::GHOST_VAC).name);
    return Modals().CreateBasicModal(
        "Oh?!", story, ghost.iconPath,
        {{.text = "Catch", .extraText = odds}, {.text = "Banish", .extraText = "Never fails"}, {"Run"}},
        {.bkgColor = PALETTE.assets});
}

Task<> HandleGhostEncounter(HousePtr house) {
    const Ghost ghost = GetRandomFromList(SocialUtils::staticGhostList);
    // Remembered before the loop, because a purchase inside it makes HasItem true. Only a vacuum
    // owned from the start has to pass the 40% roll, so a hunt aimed at catching with it succeeds
    // in 0.75 * 0.4 = 30% of cases.
    const bool hadVacuum = LpUtils::HasItem(LPItemType::GHOST_VAC);
    // Who doesn't buy the vacuum after all faces the same ghost again.
    for (const LifeToken life;;) {
        const ModalAnswer answer = co_await ShowEncounter(ghost, hadVacuum);
        if (answer.button == BANISH) co_return HandleGhostHuntSucc(house, ghost, false);
        // Running away ends the encounter without injury, and the house stays haunted.
        if (answer.button != CATCH) co_return;
        co_await LifePointsManager::instance->BuyItem(LPItemType::GHOST_VAC);
        // The player may have died or started another life while the purchase was open, and the
        // hunt must not carry on into that.
        if (!life.IsCurrent() || Life().isDead) co_return;
        if (LpUtils::HasItem(LPItemType::GHOST_VAC)) break;
    }
    // A new vacuum never fails.
    if (hadVacuum && !HandleWholeRoll(GHOST_CATCH_BASE_SUCC_PCT)) HandleGhostHuntFail(house);
    else HandleGhostHuntSucc(house, ghost, true);
}

}  // namespace

std::string Homes::GhostRisk(std::string_view whom) { return fmt::format("may harm or even <b>kill</b> {}", whom); }

void Homes::HandleHaunted() {
    GameData& life = Life();
    // Moving out, getting rid of the ghost or going to jail resets the count, so only an unbroken
    // stay adds up.
    if (!PlayerStatusUtils::IsHaunted() || life.isJailed) return void(life.hauntedDuration = 0);
    // At 20% a year, about 33% of players live through the five years needed for the achievement
    // (0.8 to the fifth power).
    if (HandleWholeRoll(CHANCE_OF_DEATH) || HomeManager::instance->alwaysHauntedDeath)
        EventsManager::instance->PlayerDeath(false, ReplaceStrings("%haunted_death%"));
    if (life.isDead) return;

    // The test is for equality, so a longer stay doesn't count again. Only a year survived is
    // added.
    if (++life.hauntedDuration == YEARS_AS_HOUSEMATES)
        AchievementManager::UpdateAchievement(AchievementUtils::HousingAchievement::HAUNTED_HOUSEMATE, 1, true);
    // Taken together with the risk of death, a stat drops in 0.8 * 0.7 = 56% of years.
    if (!HandleWholeRoll(STAT_LOSS_CHANCE)) return;
    const int loss = RandomRangeInclusive(STAT_LOSS_RANGE);
    StatChange::ChangeStat(BaseStatUtils::GetRandomStat(), -loss);
    // Losing a stat can itself be fatal, in which case the dialog is left out but the diary entry
    // below is still written.
    if (!life.isDead)
        Modals().CreateGenericConfirmModal(
            "Haunting",
            "Your current residence is <b>haunted</b>. You feel uneasy and have noticed a change in yourself.\n\n" +
                StatLine(),
            GhostIcon());
    Conclude("My current residence is <b>haunted</b>. After living here for a while, I've begun to change...");
}

// Speaks up only at ADULT_AGE, and only if there is a home and it is haunted; a player without a
// residence is passed over.
void Homes::WarnOfGhost() {
    const GameData& life = Life();
    const HousePtr house = life.residenceData ? life.residenceData->GetHouse() : nullptr;
    if (life.age != GameData::ADULT_AGE || !house || !house->IsHaunted()) return;
    // Hunting is offered to the owner alone, matching the ownership test in HandleHuntGhost.
    // Anybody else living there can only move out.
    const std::string wayOut = HouseUtils::GetOwnedHouse(life, house->id) ? "hunt it or move out" : "move out";
    Modals().CreateGenericRedModal(
        "Haunted",
        fmt::format("Your home, the <b>{}</b>, is haunted. The ghost has spared you as a child, but from next year on "
                    "it {}!\n\nTo {}, open <b>Assets</b>.",
                    house->GetDisplayName(), GhostRisk("you"), wayOut),
        GhostIcon(), {}, Turn::NORMAL);
    EventsManager::AddEvent(StringRed(fmt::format(
        "My home is <b>haunted</b>. From next year on the ghost {}, unless I {}.", GhostRisk("me"), wayOut)));
}

// Based on the worst health loss of a failed hunt, 15. The injury to a body part isn't included.
std::string Homes::HuntRisk() { return HealthRisk(FAILED_HUNT_HEALTH_LOSS.max); }

Task<> Homes::HandleHuntGhost(HousePtr house) {
    // Checked again on the spot, so a house that has been sold or freed of its ghost in the
    // meantime ends the hunt without a sound.
    if (!house->IsHaunted() || !HouseUtils::GetOwnedHouse(Life(), house->id)) co_return;
    AudioManager::instance->LoadSFXByType(SFXType::door_creak);
    // An injury rules out the hunt before any roll, so nothing is lost by trying.
    if (Life().GetBodyData().HasInjury())
        Modals().CreateGenericRedModal("Injured", "You're in no condition to <b>hunt ghosts</b>...",
                                       PlayerImgHelper::GetPath(PlayerIcon::BROKEN_BONE));
    else if (HandleWholeRoll(GHOST_HUNT_BASE_SUCC_PCT) || HomeManager::instance->alwaysCatchGhost)
        co_await HandleGhostEncounter(house);
    else HandleGhostHuntFail(house);
    // Reached after the encounter has been awaited, so the music is chosen anew once the hunt is
    // over, however it ended.
    AudioManager::instance->SelectBGM();
}
