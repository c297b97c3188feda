/*
 * Shows a war to the player, who can surrender, call an ally or send units from there. The dialog
 * keeps only the warID: UpdateModal looks the war up anew and fills both sides from it. Each
 * button starts a coroutine that holds the dialog by shared pointer, asks its question over it,
 * and checks through OwnWarOf after the wait that the player is still in that war. Only then does
 * it change anything, and the dialog is redrawn or closed. Flags on the nation limit reinforcing
 * and winning an ally to once a year.
 */
#include "careers/leader/wars/CountryWarStatusModal.h"

#include "careers/leader/LeaderHelper.h"
#include "careers/leader/domestic/CountrySliderModal.h"
#include "careers/leader/wars/Wars.h"
#include "core/actions/Asking.h"

using namespace LeaderHelper;
using namespace ZtUtils;
using Telling::Modals;

namespace {

using Status = std::shared_ptr<CountryWarStatusModal>;

// What an ally sends of its units, and the player of those at home.
constexpr double warAllyPctUnit = 0.2;
// A whole roll. The larger the ally, the less it cares.
constexpr int AID_CHANCE = 50, AID_CHANCE_A_SIZE = 3;
// The dialog of the war stays open, so what its buttons ask lies over it.
constexpr Turn OVER_STATUS = Turn::AT_ONCE;

// From 50 at size 0 down to 38 for a mega nation, 50 - 3 * 4.
int AidChanceOf(const NpcCountry& ally) { return AID_CHANCE - AID_CHANCE_A_SIZE * int(ally.size); }

// Null unless the player still fights in it.
std::shared_ptr<WarData> OwnWarOf(const Status& status) {
    // HasNation comes first, as there is no Nation() to ask otherwise. Comparing the ids also
    // rules out a player who is in another war by now.
    return HasNation() && Nation().warID == status->warID ? Leader().FindWar(status->warID) : nullptr;
}

Task<> Surrender(Status status) {
    const auto war = OwnWarOf(status);
    if (!war) co_return;
    // Read while the war still stands, since the log line needs the names after the question.
    const std::string us = war->GetAllianceWithCountry(Nation()).GetCountryNames(Leader());
    const std::string them = war->GetAllianceWithoutCountry(Nation()).GetCountryNames(Leader());
    const std::string price = Wars::PriceOfSurrender(*war);
    const auto question =
        Modals().CreateGenericYesNoModal({.title = "Surrender",
                                          .description = fmt::format("Abandon the fight and surrender to <b>{}</b>?{}",
                                                                     them, price.empty() ? "" : " At worst:\n" + price),
                                          .imagePath = "surrender",
                                          .isDangerous = true,
                                          .options = {.showClose = true, .turn = OVER_STATUS}});
    // The war may have ended while the question was open, and must not be ended twice.
    if (!co_await question || !OwnWarOf(status)) co_return;

    Log(fmt::format("<b>{}</b> surrendered to <b>{}</b>!", us, them));
    // The true makes the player's side the loser.
    Wars::HandleWarEnd(war, true);
    FinishAction();
    status->Close();
}

Task<> SendReinforcements(Status status) {
    const auto war = OwnWarOf(status);
    if (!war) co_return;
    if (Nation().availableUnits <= 0) {
        Tell("No Units", NationName() + " does not have any <b>available units</b> to send to the fight!", "face_sad",
             Colors().militaryColor, OVER_STATUS, "Fine");
        co_return;
    }
    // A reference into the war, which stays valid over the wait because the local shared pointer
    // keeps the war alive.
    WarAlliance& side = war->GetAllianceWithCountry(Nation());
    // The limit is a function, so it is read from the nation as it is then: 1000 available units
    // allow 200.
    const double units = co_await CreateCountrySliderModal(
        {.title = "Reinforcements",
         .description = fmt::format("How many units would you like to send as reinforcements for {}?\n\n"
                                    "<i>You may deploy up to {:.0f}% of your nation's available military units</i>",
                                    side.GetCountryNames(Leader()), 100 * warAllyPctUnit),
         .icon = "military",
         .sliderLabel = "Available Units",
         .ownValue = [] { return Nation().availableUnits * warAllyPctUnit; },
         .isMoney = false,
         .turn = OVER_STATUS});
    // The flag is tested again, so that a second question opened before the first was answered
    // can't send units twice.
    if (units == 0 || !OwnWarOf(status) || Nation().reinforcedThisYear) co_return;

    side.AddUnits(units, Nation());
    Nation().reinforcedThisYear = true;
    const std::string news =
        fmt::format("{} sent <b>{}</b> military units as reinforcements! And so the war rages on...", NationName(),
                    NumbersWithCommasColored(units));
    Log(news);
    Tell("Reinforcements", news, "war_ally", Colors().militaryColor, OVER_STATUS);
    // Comes after the flag is set, so that the button shows as used.
    status->UpdateModal();
    FinishAction();
}

// Serves both as the filter for the list and as the second look at the chosen ally after the wait.
bool MayBeAsked(const std::shared_ptr<NpcCountry>& npc) {
    return npc->IsAlly() && !npc->IsAtWar() && !Contains(Nation().refusedAlliesList, npc->id);
}

Task<> ShowAllyListModal(Status status) {
    const auto war = OwnWarOf(status);
    if (!war) co_return;
    NpcCountries allies;
    std::ranges::copy_if(Leader().npcCountries, std::back_inserter(allies), MayBeAsked);
    if (allies.empty()) {
        Tell("No Allies",
             fmt::format("No <b>allies</b> available to help out in your war!\n\n"
                         "<i>Nations will only help if they're not at war and at relations <b>{}</b> or higher!</i>",
                         NpcCountry::ALLY_RELATIONSHIP_THRESHOLD),
             "face_sad", {}, OVER_STATUS);
        co_return;
    }
    const auto ally =
        co_await Telling::PickFrom<NpcCountry>({.titleText = "Military Aid",
                                                .emptyText = "You have no allies available to help",
                                                .extraInfoText = "Whoever helps shares the spoils of a "
                                                                 "victory equally, however few they send.",
                                                .dataList = ListOf<WarAllyListObj>(allies),
                                                .bkgColor = Colors().militaryColor});
    // While the list was open the ally may have entered a war or the relations may have cooled, so
    // everything is asked again.
    if (!ally || !OwnWarOf(status) || Nation().alliedThisYear || !MayBeAsked(ally)) co_return;

    if (HandleWholeRoll(AidChanceOf(*ally))) {
        // The number is worked out before JoinWar, from the same fraction: an ally with 5000 units
        // sends 1000.
        Tell("Alliance!",
             fmt::format("{} has joined your war, they sent {} units to support your forces!", ally->GetDispName(),
                         NumbersWithCommasColored(ally->availableUnits * warAllyPctUnit)),
             "war_ally", {}, OVER_STATUS);
        // Only a yes uses up the year. A refusal bars just that ally, and the player may ask
        // another at once.
        Nation().alliedThisYear = true;
        war->GetAllianceWithCountry(Nation()).JoinWar(war->warID, *ally, warAllyPctUnit);
        // Has to follow JoinWar, so that the new member counts.
        Wars::CheckWorldWar(*war);
    } else {
        Tell("Refused", ally->GetDispName() + " dismissed your request for military aid...", "face_sad",
             Colors().negRedColor, OVER_STATUS);
        Nation().refusedAlliesList.push_back(ally->id);
    }
    status->UpdateModal();
    FinishAction();
}

}  // namespace

void Wars::ShowWarStatusModal(Guid warID) {
    const auto waiting = Modals().Find<CountryWarStatusModal>();
    // Without such a war nothing is opened, and a waiting dialog is left as it is.
    if (!Leader().FindWar(warID)) return;
    // One that waits goes behind the news that has come since.
    if (waiting && waiting->warID == warID) waiting->Close();
    const auto status = Modals().Open<CountryWarStatusModal>();
    status->warID = warID;
    status->UpdateModal();
}

void WarSideObj::UpdateObj(const WarAlliance& side, double allUnits) {
    const double units = side.GetCurrUnits();
    std::vector<std::string> names;
    // The player's nation is bold and coloured wherever it stands. Otherwise only the first of the
    // side is bold.
    for (const Country* member : side.GetCountryList(Leader()))
        names.push_back(member == &Nation() ? StringColor(BoldText(member->name), Colors().leaderColor)
                        : names.empty()     ? BoldText(member->name)
                                            : member->name);
    titleText = side.allianceName;
    namesText = CombineStringListToString(names, "\n");
    powerText = NumbersWithCommas(side.CalcMilitaryPower());
    unitsText = NumbersWithCommas(units);
    for (ui::Slider* bar : {&slider, &share}) bar->Offer({.step = 0});
    // The first bar is what is left of the side's totalUnits, 300 of 1200 being 25. The second is
    // its part of all units in the war, 300 against 700 being 30. Both are 0 rather than a
    // division by zero.
    slider = side.totalUnits > 0 ? units / side.totalUnits * 100 : 0;
    share = allUnits > 0 ? units / allUnits * 100 : 0;
    isPlayerSide = side.countryUnitsAliveDict.contains(Nation().id);
    // Hidden, but its value is still set.
    isPlayerSide.SetActive(false);
}

CountryWarStatusModal::CountryWarStatusModal() {
    icon = "crossed_swords";
    closeBtn.SetActive(false);
    AnswerWith(bottomCloseBtn, ModalAnswer::CLOSED);
    // Fetched at the click, because shared_from_this doesn't work inside the constructor, where no
    // shared pointer owns the dialog yet.
    const auto self = [this] { return std::static_pointer_cast<CountryWarStatusModal>(shared_from_this()); };
    surrenderBtn.onClick = [self] { Surrender(self()); };
    allianceBtn.onClick = [self] { ShowAllyListModal(self()); };
    reinforcementsBtn.onClick = [self] { SendReinforcements(self()); };
}

// A dialog that waited behind others may come up after its war or the nation is gone, and then
// closes itself.
void CountryWarStatusModal::OnShow() {
    UpdateModal();
    if (!HasNation() || !Leader().FindWar(warID)) Close();
}

void CountryWarStatusModal::UpdateModal() {
    const auto war = HasNation() ? Leader().FindWar(warID) : nullptr;
    const bool isPlayerWar = war && war->Has(Nation());
    // Set before the early return, so that the buttons vanish even when there is no war left to
    // show.
    for (ui::Button* action : {&surrenderBtn, &allianceBtn, &reinforcementsBtn}) action->SetActive(isPlayerWar);
    if (!war) return;

    titleText = war->isWorldWar() ? fmt::format("World War {}", war->worldWarNumber) : "War Status";
    yearsAtWarText = fmt::format("Year {}", war->yearsAtWar);
    // The player's side is shown first, whichever alliance it is. In a war of others the stored
    // order stands.
    const WarAlliance& first = isPlayerWar ? war->GetAllianceWithCountry(Nation()) : war->alliance1;
    const double allUnits = war->alliance1.GetCurrUnits() + war->alliance2.GetCurrUnits();
    alliance1.UpdateObj(first, allUnits);
    alliance2.UpdateObj(war->Other(first), allUnits);
    allianceBtn.SetExtraText("One ally a year");
    allianceBtn.SetInteractable(!Nation().alliedThisYear, "Next year");
    MarkOnceAYear(reinforcementsBtn, Nation().reinforcedThisYear);
}

// Units and chance come from the same fraction and function that ShowAllyListModal uses, so the
// list promises what the roll and the joining go by.
void WarAllyListObj::UpdateObj(const NpcCountry& ally) {
    icon = GetCountryFlagIconName(ally.name);
    nameText = ally.name;
    powerText = NumbersWithCommas(ally.availableUnits * warAllyPctUnit, "units");
    chanceText = fmt::format("{}% chance", AidChanceOf(ally));
}
