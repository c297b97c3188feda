/*
 * Fills the wonder rows and the building site with text, prices and progress from the nation's
 * records. Describe and ShowProgress are templates, so the row types share them through members of
 * the same name. Each update also hides what doesn't apply, so a row can be filled again with a
 * wonder in another state.
 */
#include "careers/leader/wonders/WondersPage.h"

#include "careers/leader/LeaderHelper.h"
#include "careers/leader/wonders/Wonders.h"
#include "util/ZtUtils.h"
#include "util/ZtUtils/Needs.h"

#include <fmt/format.h>

using namespace LeaderHelper;
using namespace ZtUtils;

namespace {

template <class Row> void Describe(Row& row, const WonderDispData& data) {
    const WonderStaticDataObj& texts = WonderUtils::GetStaticData(data.wonderID);
    row.icon = texts.icon;
    row.nameText = texts.name;
    row.descText = texts.desc;
}

// Hides bar and text unless the wonder is being built. The range goes in before the value, so 3 of
// 7 years stands at 3 on a bar that ends at 7.
template <class Row> void ShowProgress(Row& row, const Wonder& wonder) {
    row.progressBar.SetActive(wonder.isBuilding);
    row.progressText.SetActive(wonder.isBuilding);
    row.progressBar.Offer({.to = double(wonder.yearsToBuild)});
    row.progressBar = wonder.buildProgressYears;
    row.progressText = fmt::format("{}/{} Yrs", wonder.buildProgressYears, wonder.yearsToBuild);
}

WonderDispData DispDataOf(WonderID id) { return {id, Nation().wonderDynamicDict.at(id)}; }

}  // namespace

void WonderListObj::UpdateObj(const WonderDispData& data) {
    const Wonder& wonder = data.wonder;
    // Money and goods play no part here: a wonder that is too dear can still be picked, and
    // BuildWonder then tells what is missing.
    const bool canBegin = !wonder.isBuilding && !wonder.isWonderComplete();
    Describe(*this, data);
    ShowProgress(*this, wonder);
    effectText = WonderUtils::GenerateWonderEffectString(data.wonderID, wonder);
    costText = Needed(MoneyBalanceFormat(wonder.cost, true), Nation().treasury >= wonder.cost);
    goodsCostText = NumbersWithCommasWithCheck(Nation().goods, wonder.goodsCost);
    totalTimeText = StringWithCount(wonder.yearsToBuild, "Year");
    for (ui::Text* price : {&costText, &goodsCostText, &totalTimeText}) price->SetActive(canBegin);
    builtTag.SetActive(wonder.isWonderComplete());
    selectBtn.SetInteractable(canBegin);
}

void WonderTabListObj::UpdateObj(const WonderDispData& data) {
    Describe(*this, data);
    effectText = WonderUtils::GenerateWonderEffectString(data.wonderID, data.wonder);
}

void WonderConstructionObj::Update() {
    constructBtn.onClick = [] { Wonders::ShowWonderModal(); };
    if (const auto id = Wonders::GetWonderInConstruction()) {
        Describe(*this, DispDataOf(*id));
        return ShowProgress(*this, DispDataOf(*id).wonder);
    }
    icon = "construction";
    nameText = "No Construction";
    descText = "A wonder takes years to build, and serves the nation forever.";
    // A default Wonder isn't being built, so this hides the bar and text left from an earlier
    // construction.
    ShowProgress(*this, Wonder());
}

void WondersPage::Update() {
    wonderConstructionObj.Update();
    std::vector<WonderDispData> completed;
    for (const WonderID id : Wonders::GetCompletedWonders()) completed.push_back(DispDataOf(id));
    wondersListAdapter.Show<WonderTabListObj>(completed);
}
