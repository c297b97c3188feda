/*
 * Runs the building of a wonder from the player's choice to its completion. ShowWonderModal offers
 * the list and hands the pick to BuildWonder, which checks, asks, charges the nation and marks the
 * record as building; HandleWonderAdvance then adds a year of progress each time the leader's year
 * advances. The state sits in the nation's wonder records, and BuildWonder clears any other
 * construction before it marks a new one. The nation can change while a question is open, so its
 * id is kept and compared after every wait.
 */
#include "careers/leader/wonders/Wonders.h"

#include "careers/leader/LeaderHelper.h"
#include "careers/leader/LeaderManager.h"
#include "careers/leader/wonders/WondersPage.h"
#include "core/actions/Asking.h"
#include "progression/achievements/AchievementManager.h"

using namespace LeaderHelper;
using namespace ZtUtils;
using Telling::Modals;
using WonderUtils::GetStaticData;
using WonderUtils::NameInSentence;

namespace Wonders {
namespace {

// Hands out a reference into the nation's own records, so writing to it changes the nation. It
// expects a record for every id.
Wonder& RecordOf(WonderID id) { return Nation().wonderDynamicDict.at(id); }

// The one under way, those that could be begun, and those that stand.
std::vector<WonderDispData> ListWonders() {
    std::vector<WonderDispData> wonders;
    for (const WonderID id : GetEnumValues<WonderID>()) {
        // Adding to the front turns the unfinished ones around: with nothing built, the last
        // WonderID comes first.
        if (RecordOf(id).isWonderComplete()) wonders.push_back({id, RecordOf(id)});
        else AddToFront(wonders, {id, RecordOf(id)});
    }
    // Lifts the one being built to the top and keeps the order of the rest.
    std::ranges::stable_partition(wonders, [](const WonderDispData& row) { return row.wonder.isBuilding; });
    return wonders;
}

// True when it can't be begun. The player is told of what is missing.
bool Refuse(WonderID id) {
    const Wonder& wonder = RecordOf(id);
    // These two cases are refused without a word, and the switch below doesn't lift them; it only
    // spares the money and goods checks.
    if (wonder.isBuilding || wonder.isWonderComplete()) return true;
    if (LeaderManager::instance->skipWonderChecks) return false;
    const std::string name = NameInSentence(id);
    if (Nation().treasury < wonder.cost)
        Tell("Empty Coffers",
             fmt::format("{} does not have enough <b>money</b> in the treasury to build {}!\n\nRequired: {}",
                         NationName(), name, MoneyRed(wonder.cost)),
             "broke");
    else if (Nation().goods < wonder.goodsCost)
        Tell("Not Enough Goods",
             fmt::format("{} does not have enough <b>goods</b> to build {}!\n\nRequired: {}", NationName(), name,
                         StringRed(NumbersWithCommas(wonder.goodsCost))),
             "trade_goods");
    else return false;
    return true;
}

ModalPtr AskToAbandon(WonderID begun, WonderID next) {
    const std::string name = NameInSentence(begun);
    return Modals().CreateBasicModal(
        "New Construction",
        fmt::format("Abandon {} and construct {}?\n\n{}", name, NameInSentence(next),
                    StringRed(fmt::format("<i>All progress and resources spent on {} will be lost!</i>", name))),
        "construction", {{"Continue"}, {"Cancel"}});
}

}  // namespace

std::optional<WonderID> GetWonderInConstruction() {
    for (const auto& [id, wonder] : Nation().wonderDynamicDict)
        if (wonder.isBuilding) return id;
    return {};
}

std::vector<WonderID> GetCompletedWonders() {
    std::vector<WonderID> completed;
    for (const auto& [id, wonder] : Nation().wonderDynamicDict)
        if (wonder.isWonderComplete()) completed.push_back(id);
    return completed;
}

Task<> ShowWonderModal() {
    if (Leader().IsInUnrest()) {
        Tell("Not the Time",
             "Now's not a good time to construct wonders. Your nation is busy dealing with the <b>civil unrest</b>!",
             "uprising", Colors().negRedColor);
        co_return;
    }
    const Guid nationID = Nation().id;
    const auto row = co_await Telling::PickFrom<WonderDispData>(
        {.titleText = "Construct Wonder",
         .emptyText = "No wonders available",
         .extraInfoText = fmt::format("You have {} and {}", MoneyBalanceFormat(Nation().treasury, true),
                                      NumbersWithCommas(Nation().goods, SUFFIX_GOODS)),
         .dataList = ListOf<WonderListObj>(ListWonders())});
    // BuildWonder isn't awaited, so this task doesn't wait for its questions.
    if (row && Leads(nationID)) BuildWonder(row->wonderID);
}

Task<> BuildWonder(WonderID id) {
    if (Refuse(id)) co_return;
    const Guid nationID = Nation().id;
    if (const auto begun = GetWonderInConstruction())
        if (!co_await AskToAbandon(*begun, id) || !Leads(nationID)) co_return;

    const WonderStaticDataObj& texts = GetStaticData(id);
    // A copy, so that the amounts charged are those the player was shown, even if the record
    // changes during the wait.
    const Wonder plan = RecordOf(id);
    const auto question =
        Modals().CreateBasicModal("Build Wonder",
                                  fmt::format("Would you like to use <b>{}</b> and <b>{} goods</b> to construct {}?\n\n"
                                              "Construction will take <b>{}</b>.",
                                              MoneyFormat(plan.cost), NumbersWithCommas(plan.goodsCost),
                                              NameInSentence(id), StringWithCount(plan.yearsToBuild, "year")),
                                  texts.icon, {{OKAY}, {"Cancel"}}, {.showClose = true});
    // Refuse runs again because money, goods or the state of the wonder may have changed while the
    // question was open.
    if (!co_await question || !Leads(nationID) || Refuse(id)) co_return;

    const std::string news = fmt::format("{} used {} and {} goods to build {}", NationName(), MoneyRed(plan.cost),
                                         NumbersWithCommas(plan.goodsCost), NameInSentence(id));
    Log(news);
    Tell("Construction", news, texts.icon);
    ChangeTreasury(-plan.cost);
    Nation().GoodsChange(-plan.goodsCost);
    // Has to come before the new wonder is marked, or the loop would clear that one too. Progress
    // goes back to 0, so beginning it again takes the full time; nothing is paid back.
    while (const auto abandoned = GetWonderInConstruction()) {
        RecordOf(*abandoned).isBuilding = false;
        RecordOf(*abandoned).buildProgressYears = 0;
    }
    RecordOf(id).isBuilding = true;
    FinishAction();
}

void HandleWonderAdvance() {
    const auto id = GetWonderInConstruction();
    if (!id) return;
    Wonder& wonder = RecordOf(*id);
    const WonderStaticDataObj& texts = GetStaticData(*id);
    // With 4 years to build, the first three calls leave here with progress 1, 2 and 3, and the
    // fourth completes it.
    if (++wonder.buildProgressYears < wonder.yearsToBuild) return;

    // Completion needs this flag off, so it is cleared before GetCompletedWonders counts for the
    // achievement.
    wonder.isBuilding = false;
    const std::string news =
        fmt::format("After <b>{}</b>, {} has completed the construction of {}!",
                    StringWithCount(wonder.yearsToBuild, "year"), NationName(), NameInSentence(*id));
    Log(news);
    Tell("Wonder Constructed", news, texts.icon)->Celebrate();
    AchievementManager::UpdateAchievement(AchievementUtils::WONDERS_BUILD, double(GetCompletedWonders().size()), false);
}

}  // namespace Wonders
