#include "careers/leader/nations/CountryPage.h"

#include "careers/leader/LeaderHelper.h"
#include "careers/leader/domestic/Domestic.h"
#include "careers/leader/government/Government.h"
#include "careers/leader/nukes/Nukes.h"
#include "careers/leader/office/Office.h"
#include "careers/leader/wars/Wars.h"
#include "careers/leader/year/LeaderSettingsModal.h"
#include "core/actions/Telling.h"
#include "meta/lifepoints/LifePointsManager.h"
#include "meta/lifepoints/LpUtils.h"

using namespace LeaderHelper;
using namespace ZtUtils;
using enum AllocationType;

namespace {

constexpr int STRONG_FEELING = 50;
// A treasury with more digits would run into the parliament beside it.
constexpr double LONGEST_IN_FULL = 100 * BILLION;

std::string GetHappinessIconString(int happiness) {
    if (happiness <= 0) return happiness <= -STRONG_FEELING ? "angry_face" : "face_sad";
    return happiness < STRONG_FEELING ? "slightly_smiling_face" : "face_happy";
}

std::string YearlyUnits(AllocationType type) { return Signed(Nation().Allocation(type).value, "units/yr"); }

}  // namespace

CountryPage::CountryPage() {
    happinessMeter.Offer({.from = -PlayerCountry::MAX_HAPPINESS, .to = PlayerCountry::MAX_HAPPINESS});
    nukeProgressSlider.Offer({.to = Nukes::NUKE_BUILD_YEARS});
    leaderSettingsBtn.onClick = [] { Telling::Modals().Open<LeaderSettingsModal>(Turn::AT_ONCE); };
    warStatusBtn.onClick = [] { Wars::ShowWarStatusModal(Nation().warID); };
    actionBtn.onClick = Domestic::ShowActionPanel;
    withdrawFromTreasuryBtn.onClick = [] { Domestic::WithdrawTreasury(); };
    autoWithdrawBtn.SetExtraText("Switch off");
    autoWithdrawBtn.onClick = [] {
        LifePointsManager::instance->ToggleItem(LPItemType::AUTO_TREASURY, false);
        Telling::ShowAndSave();
    };
    nukeBuildBtn.onClick = [] { Nukes::BuildNuke(); };
    nukeLaunchBtn.onClick = [] { Nukes::ShowNukeListModal(); };
    expandLandBtn.onClick = [] { Domestic::ExpandLand(); };
    changeGovtStyleBtn.onClick = [] { Government::ShowGovtStyleModal(); };
    showBuffsBtn.onClick = Government::ShowBuffModal;
}

void CountryPage::Update() {
    PlayerCountry& nation = Nation();
    nameText = nation.name;
    rankText = fmt::format("Rank #{}", nation.rank);
    treasuryText = MoneyBalanceFormat(nation.treasury, std::abs(nation.treasury) >= LONGEST_IN_FULL);
    treasuryGainsText = MoneyDisplayFormat(nation.Allocation(TREASURY).value, true, "/yr");
    const std::string people = NumbersWithCommasShortened(nation.population, false);
    populationText = nation.IsMaxPopulation() ? StringRed(people + " <b>(Max)</b>") : people;
    tradeGoodsText = NumbersWithCommas(nation.goods);
    goodsYearGainText = YearlyUnits(GOODS);
    warStatusBtn.SetActive(nation.IsAtWar());

    const bool isAutomatic = Domestic::WithdrawsYearly(Life());
    autoWithdrawBtn.SetActive(isAutomatic);
    withdrawFromTreasuryBtn.SetActive(!isAutomatic);
    const double withdrawal = Domestic::CalcWithdrawal();
    withdrawFromTreasuryBtn.SetExtraText(!Domestic::HasWithdrawalLeft() ? "Next year"
                                         : withdrawal == 0              ? "Empty"
                                                                        : MoneyBalanceFormat(withdrawal, true));

    UpdateMood();
    UpdateMilitary();
    UpdateLand();
    UpdateGovtStyleDisplay();
}

void CountryPage::UpdateMood() {
    const PlayerCountry& nation = Nation();
    happinessMeter = nation.happiness;
    happinessText = NumbersWithCommasColored(nation.happiness);
    happinessYearGainText =
        NumbersWithCommasColored(nation.CalcTaxHappiness(nation.taxPercent) + Wars::CalcYearlyMood(), true, "/yr");
    happinessMeterIcon = GetHappinessIconString(nation.happiness);
    unrestObj = fmt::format("Bring happiness above {}, or be deposed", Leader().minHappiness);
    kickedInYearsText = Office::GetCountdownText(Life());
    for (ui::Text* unrest : {&unrestObj, &kickedInYearsText}) unrest->SetActive(Leader().IsInUnrest());
}

void CountryPage::UpdateMilitary() {
    const PlayerCountry& nation = Nation();
    unitsText = NumbersWithCommas(nation.militaryUnits);
    millitaryYearGainText = YearlyUnits(MILITARY);
    availableMilitaryUnitsText = NumbersWithCommas(nation.availableUnits);
    militaryUpkeepText = MoneyDisplayFormat(nation.CalcMilitaryUpkeep(), false, "/yr");

    nukeCountText = NumbersWithCommas(nation.availableNukes);
    nukeProgressText =
        nation.isBuildingNuke ? fmt::format("{}/{} Years", nation.nukeBuildProgressYears, Nukes::NUKE_BUILD_YEARS) : "";
    nukeProgressSlider = nation.nukeBuildProgressYears;
    nukeProgressSlider.SetActive(nation.isBuildingNuke);
    nukeBuildBtn = nation.isBuildingNuke ? "Building..." : "Build Nuke";
    nukeBuildBtn.SetInteractable(!nation.isBuildingNuke);
    nukeLaunchBtn.SetInteractable(nation.availableNukes > 0);
}

void CountryPage::UpdateLand() {
    const LandData& land = Nation().landData;
    sizeText = GetSizeName(Nation().size);
    landText = fmt::format("{} {}", NumbersWithCommasShortened(Round(land.landSize), false), SUFFIX_KM_SQUARED);
    maxPopulationText = NumbersWithCommasShortened(land.GetMaxPopulation(), false);
    landExpBar = Nation().size == CountrySize::MEGA ? 100 : land.GetLevelPercentage(land.landSize);
}

void CountryPage::UpdateGovtStyleDisplay() {
    const PlayerCountry& nation = Nation();
    const bool isSwitching = nation.switchToGovtStyleID.has_value();
    const int yearsLeft = nation.forcedAnarchyYears - nation.currAnarchyYears;
    govStyleDispIcon = nation.GetGovtStyle().icon;
    govtStyleNameText = isSwitching ? fmt::format("Anarchy (<b>{}</b>)", StringWithCount(yearsLeft, "Yr"))
                                    : nation.GetGovtStyle().govtStyleName;
    changeGovtStyleBtn.SetInteractable(!isSwitching);
}
