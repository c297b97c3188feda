#include "careers/leader/nukes/Nukes.h"

#include "careers/leader/LeaderHelper.h"
#include "careers/leader/LeaderManager.h"
#include "careers/leader/nations/CountryStatChangeObj.h"
#include "careers/leader/nukes/CountryNukeListingObj.h"
#include "careers/leader/wars/Wars.h"
#include "core/actions/Asking.h"
#include "progression/achievements/AchievementManager.h"
#include "ui/tabs/TabManager.h"

using namespace LeaderHelper;
using namespace ZtUtils;
using Telling::Modals;

namespace Nukes {
namespace {

constexpr char NUKE[] = "nuke", OK[] = "Ok";
// A whole roll, each year that a nation which strikes back has none left.
constexpr int npcNukeConstructRate = 10;
constexpr IntRange TARGET_PEOPLE_PCT = {70, 79}, TARGET_UNITS_PCT = {60, 79};
constexpr IntRange OWN_PEOPLE_PCT = {40, 59}, OWN_UNITS_PCT = {50, 74};
constexpr int TARGET_RELATIONS = -20, WORLD_RELATIONS = -15, STRUCK_HAPPINESS = -1;
static_assert(NpcCountry::ALLY_RELATIONSHIP_THRESHOLD + WORLD_RELATIONS == 0, "Only allies still trade after a strike");

void AddNuke() {
    Nation().isBuildingNuke = false;
    Nation().nukeBuildProgressYears = 0;
    Nation().availableNukes++;
    AchievementManager::UpdateAchievement(AchievementUtils::COUNTRY_NUCLEAR, 1, true);
}

// True when the player was told what is missing.
bool RefusePrice() {
    if (Nation().treasury < NUKE_MONEY_COST)
        Modals().CreateGenericRedModal(
            "Insufficient Treasury",
            NationName() + " does not have enough in the <b>treasury</b> to build a nuclear weapon", "treasury");
    else if (Nation().goods < NUKE_GOODS_COST)
        Modals().CreateGenericRedModal("Insufficient Goods",
                                       NationName() + " does not have enough <b>goods</b> to build a nuclear weapon",
                                       "trade_goods");
    else return false;
    return true;
}

// Gives how many they were.
double DestroyDeployedUnits(WarData& war, NpcCountry& target) {
    const double units = std::exchange(war.GetAllianceWithCountry(target).countryUnitsAliveDict.at(target.id), 0);
    target.TotalMilitaryUnitsChange(-units);
    return units;
}

void Backstab(WarData& war, NpcCountry& ally) {
    war.GetAllianceWithCountry(ally).LeaveAlliance(ally);
    const std::string news =
        ally.GetDispName() + " has left <b>your</b> alliance after being hit with <b>your</b> nuclear weapon...";
    Log(news);
    Tell("Backstabbed", news, "backstab", {}, Turn::NORMAL, OK);
    AchievementManager::UpdateAchievement(AchievementUtils::COUNTRY_NUKE_ALLY, 1, false);
}

bool StrikesBack(const NpcCountry& target) { return target.size == CountrySize::MEGA; }

std::string LaunchQuestion(const NpcCountry& target) {
    std::string question = fmt::format("Launch a nuclear strike on {}?", target.GetDispName());
    if (StrikesBack(target))
        question += fmt::format(
            " It <b>will strike back</b> with {} that it builds. Each kills up to <b>{}%</b> of your people and "
            "<b>{}%</b> of your units.",
            target.nukeCount > 0 ? fmt::format("<b>{}</b> and any", StringWithCount(target.nukeCount, "nuke"))
                                 : "any nuke",
            OWN_PEOPLE_PCT.max, OWN_UNITS_PCT.max);
    const bool isSafe = Nation().HasEffect(MiscCountryEffectID::CANNOT_BE_ATTACKED);
    return fmt::format("{}\n\n{}\n<i>Only allies will still trade with you{}.</i>", question,
                       SignedStat("All nation relations", WORLD_RELATIONS), isSafe ? "" : ", and others may attack");
}

void HandleNukeOnPlayer(const NpcCountry& sendingCountry) {
    const PlayerCountry& nation = Nation();
    const double people = nation.population * RandomRangeInclusive(OWN_PEOPLE_PCT) / 100;
    const double units = nation.militaryUnits * RandomRangeInclusive(OWN_UNITS_PCT) / 100;
    const CountryStatChangeObj losses{{{CountryStat::HAPPINESS, STRUCK_HAPPINESS},
                                       {CountryStat::MILITARY, -units},
                                       {CountryStat::POPULATION, -people}}};

    const std::string news =
        fmt::format("{} has been hit by a nuclear weapon launched by {}", NationName(), sendingCountry.GetDispName());
    Log(news);
    losses.PrintCountryStatChangeToLog(&nation);
    Tell("Nuclear Launch Detected", news + "\n\n" + losses.CountryStatChangeString(&nation), NUKE, Colors().negRedColor,
         Turn::NORMAL, OK);
    losses.HandleCountryStatChange();
}

}  // namespace

Task<> BuildNuke() {
    if (LeaderManager::instance->instantNukeBuild) {
        AddNuke();
        co_return FinishAction();
    }
    if (!Nation().HasEffect(MiscCountryEffectID::GONE_NUCLEAR)) {
        const WonderStaticDataObj& wonder = WonderUtils::GetStaticData(WonderID::MANHATTAN_PROJECT);
        Tell("Not Unlocked",
             fmt::format("The <b>{}</b> wonder must be completed in order to build nuclear weapons.", wonder.name),
             wonder.icon, {}, Turn::NORMAL, OK);
        co_return;
    }
    const Guid nationID = Nation().id;
    const auto question = Modals().CreateBasicModal(
        "Build Nuke",
        fmt::format("Use <b>{}</b> and <b>{} goods</b> to build a nuclear weapon?\n\n"
                    "<i>It will take <b>{}</b> years to build</i>",
                    MoneyDisplayFormatWithCheck(Nation().treasury, NUKE_MONEY_COST),
                    NumbersWithCommasWithCheck(Nation().goods, NUKE_GOODS_COST), NUKE_BUILD_YEARS),
        NUKE, {{OK}, {"Cancel"}}, {.bkgColor = Colors().nukeColor});
    if (!co_await question || !Leads(nationID) || Nation().isBuildingNuke || RefusePrice()) co_return;

    Log(fmt::format("{} used {} and {} goods to build a nuclear weapon.", NationName(), MoneyRed(NUKE_MONEY_COST),
                    NumbersWithCommas(NUKE_GOODS_COST)));
    Nation().isBuildingNuke = true;
    Nation().TreasuryChange(-NUKE_MONEY_COST);
    Nation().GoodsChange(-NUKE_GOODS_COST);
    FinishAction();
}

Task<> ShowNukeListModal() {
    NpcCountries targets = Leader().npcCountries;
    if (targets.empty()) {
        Tell("No Nations", "There are no nations left for you to nuke!", "face_sad");
        co_return;
    }
    std::ranges::stable_partition(targets, &NpcCountry::IsAtWar);
    const Guid nationID = Nation().id;
    const auto target =
        co_await Telling::PickFrom<NpcCountry>({.selectionMode = SelectionMode::SINGLE_SELECT_EXPANDABLE,
                                                .titleText = "Target Country",
                                                .emptyText = "No Countries Available to Nuke",
                                                .dataList = ListOf<CountryNukeListingObj>(targets),
                                                .bkgColor = Colors().militaryColor});
    if (!target) co_return;
    const auto launch = Modals().CreateGenericYesNoModal({.title = "Nuke",
                                                          .description = LaunchQuestion(*target),
                                                          .imagePath = NUKE,
                                                          .yesText = "Launch",
                                                          .noText = "Cancel",
                                                          .isDangerous = true});
    if (co_await launch && Leads(nationID)) HandleNukeOnNPC(target->id);
}

void HandleNukeOnNPC(Guid targetID) {
    const auto target = Leader().FindNpcCountry(targetID);
    if (!target) return;
    if (Nation().availableNukes <= 0)
        return void(Tell("No Nukes", "Your nation does not have any nukes to launch", NUKE));
    Nation().availableNukes--;

    const double people = target->population * RandomRangeInclusive(TARGET_PEOPLE_PCT) / 100;
    const double atHome = target->availableUnits * RandomRangeInclusive(TARGET_UNITS_PCT) / 100;
    const auto war = Leader().FindWar(target->warID);
    const double deployed = war ? DestroyDeployedUnits(*war, *target) : 0;
    const WarAlliance* side = war ? &war->GetAllianceWithCountry(*target) : nullptr;
    const bool isAlly = side && side->countryUnitsAliveDict.contains(Nation().id);
    const bool endsWar = side && !isAlly && side->GetCurrUnits() <= 0;
    if (isAlly) Backstab(*war, *target);

    target->AvailableMilitaryUnitsChange(-atHome);
    target->PopulationChange(-people);
    target->RelationsChange(TARGET_RELATIONS);
    if (StrikesBack(*target)) target->goneNuclear = true;
    ChangeAllRelations(WORLD_RELATIONS);

    const CountryStatChangeObj losses{
        {{CountryStat::MILITARY, -deployed - atHome}, {CountryStat::POPULATION, -people}}};
    const std::string news = fmt::format(
        "{4} nuclear strike on {0} {1}\n\n{0} has lost resources\n{2}\n\n"
        "Every nation in the world frowns upon {4} use of <b>nuclear weapons</b>.\n{3}",
        target->GetDispName(),
        endsWar ? "has wiped out the entirety of their deployed military units!"
                : "has caused widespread destruction within their borders!",
        losses.CountryStatChangeString(), SignedStat("All nation relations", WORLD_RELATIONS),
        AppendPossessiveForName(NationName()));
    Log(news);
    Tell("Boom!", news, "war_lose", Colors().negRedColor, Turn::NORMAL, OK);
    if (endsWar) Wars::HandleWarEnd(war, false);
    TabManager::instance->CloseAllPanels();
    FinishAction();
}

void HandleNukeAdvance() {
    if (!Nation().isBuildingNuke || ++Nation().nukeBuildProgressYears < NUKE_BUILD_YEARS) return;
    AddNuke();
    Log(fmt::format("After {} years, {} has completed the construction of a nuclear weapon.", NUKE_BUILD_YEARS,
                    NationName()));
    Tell("Nuke Constructed",
         fmt::format("Construction of your nuclear weapon is complete!\n\n{} now has <b>{}</b>.", NationName(),
                     StringWithCount(Nation().availableNukes, "nuclear weapon")),
         NUKE, {}, Turn::NORMAL, OK);
}

void HandleNpcNukeAdvance() {
    for (const auto& npc : Leader().npcCountries) {
        if (!npc->goneNuclear) continue;
        if (npc->nukeCount > 0) {
            npc->nukeCount--;
            HandleNukeOnPlayer(*npc);
        } else if (HandleWholeRoll(npcNukeConstructRate)) {
            npc->nukeCount = 1;
            Log(npc->GetDispName() + " has constructed a nuclear weapon! They now have a total of <b>1</b> nuke!");
        }
    }
}

}  // namespace Nukes
