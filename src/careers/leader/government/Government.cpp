/*
 * Moves the player's nation from one style of government to another. A choice comes through the
 * picker or straight to SelectGovtStyle, which refuses what isn't possible, asks for consent and
 * then puts the nation in anarchy. Unless anarchy itself was the choice, the target waits in
 * switchToGovtStyleID while HandleGovtStyleAdvance counts the years, and ExitAnarchy then applies
 * it. All of this state lives in the PlayerCountry. The player may lose the nation while a modal
 * is open, so its id is checked again before anything is changed.
 */
#include "careers/leader/government/Government.h"

#include "careers/leader/LeaderHelper.h"
#include "careers/leader/government/GovtScreens.h"
#include "careers/leader/office/Office.h"
#include "careers/leader/wars/Wars.h"
#include "core/actions/Asking.h"
#include "meta/lifepoints/LpUtils.h"

using namespace LeaderHelper;
using namespace ZtUtils;
using GovtUtils::GetStyle;
using Telling::Modals;

namespace Government {
namespace {

constexpr double FORCED_ANARCHY_YEARS = 2, FORCED_ANARCHY_RAND_PCT = 50;

// Why this nation can never switch to that style, or nothing.
std::string WhyNever(GovtStyleID id) {
    // The text can speak of a monarchy because no other style's row carries this effect.
    if (Nation().HasEffect(MiscCountryEffectID::CANNOT_CHANGE_GOVERNANCE)) return "A monarchy can't change";
    return id == GovtStyleID::MONARCHY ? "Only a new nation can be one" : "";
}

// True when the player was told why the nation can't have that style.
bool Refuse(GovtStyleID id) {
    const PlayerCountry& nation = Nation();
    const GovtStyle& current = nation.GetGovtStyle();
    // The order decides which reason is heard. In a transition from democracy to republic, anarchy
    // is answered with "Same Same", as the nation is in it already, and dictatorship with the
    // unfinished switch.
    if (const std::string why = WhyNever(id); !why.empty()) {
        Tell("Denied", why, "monarchy", Colors().negRedColor);
    } else if (id == nation.currGovtStyleID) {
        Tell("Same Same",
             fmt::format("{} is already {} <b>{}</b> nation!", NationName(), GetAOrAn(current.govtStyleName),
                         current.govtStyleName),
             current.icon);
    } else if (nation.switchToGovtStyleID) {
        const GovtStyle& target = GetStyle(*nation.switchToGovtStyleID);
        Tell(
            "Change Government",
            fmt::format("{} is currently switching to <b>{}</b>. The country must finish its current transition before "
                        "another can be started",
                        NationName(), target.govtStyleName),
            target.icon);
    } else {
        return false;
    }
    return true;
}

// From the people of today.
double CalcIncomeUnder(GovtStyleID id) {
    // The trial is made on a copy, so the real nation keeps its style. The yearly buffs of an
    // anarchy are left out, both those in force now and those a new anarchy would draw.
    PlayerCountry nation = Nation();
    nation.currGovtStyleID = id;
    nation.anarchyBuffObjs.clear();
    nation.maxTax = id == GovtStyleID::ANARCHY ? GovtUtils::ANARCHY_MAX_TAX_PCT : PlayerCountry::baseTaxMaxVal;
    return nation.CalcYearlyTreasuryGain();
}

// Whether there is a way back, what an anarchy costs, and what the new style does to the income.
std::string PriceOfSwitching(GovtStyleID id) {
    const GovtStyle& current = Nation().GetGovtStyle();
    const std::string noWayBack =
        fmt::format(" There is no way back to <b>{}</b> without the item <b>{}</b>.", current.govtStyleName,
                    LpUtils::GetData(LPItemType::GOVERNANCE_ARCHIVES).name);
    const std::string maxTax = StringRed(AddPct(GeneralNumber(GovtUtils::ANARCHY_MAX_TAX_PCT)) + " at most");
    const double before = Nation().CalcYearlyTreasuryGain(), after = CalcIncomeUnder(id);
    const std::string income = MoneyBalanceFormat(before, true) + " → " +
                               StringConditionColor(MoneyBalanceFormat(after, true) + "/yr", after >= before);
    // The warning is only needed when the present style is a locked one: once left, it can't be
    // picked again without the item.
    return (GovtUtils::isGovtStyleUnlocked(current.govtStyleID) ? "" : noWayBack) + "\n\n" +
           Lines({StatChangeFormat("Tax in an anarchy", maxTax), StatChangeFormat("Income afterwards", income)});
}

ModalPtr AskToSwitch(const GovtStyle& style, int years) {
    const std::string from = Nation().GetGovtStyle().govtStyleName;
    const ModalButtonList buttons = {{"Switch"}, {"Cancel"}};
    if (style.govtStyleID == GovtStyleID::ANARCHY)
        return Modals().CreateBasicModal(
            "Anarchy?!",
            fmt::format("Are you sure you want the nation to switch from <b>{}</b> to <b>Anarchy</b>?\n\n"
                        "The direction of the nation will be completely in the hands of the <b>citizens</b>!",
                        from) +
                PriceOfSwitching(style.govtStyleID),
            style.icon, buttons);
    return Modals().CreateBasicModal(
        "Change Government",
        fmt::format("Switch from <b>{}</b> to <b>{}</b>?\n\n"
                    "<i>{} will enter a state of <b>Anarchy</b> for <b>{} years</b> during the switch.</i>",
                    from, style.govtStyleName, NationName(), years) +
            PriceOfSwitching(style.govtStyleID),
        style.icon, buttons);
}

void ExitAnarchy(PlayerCountry& nation) {
    // Needs a target to be set. Taking it out also ends the transition, so Refuse lets the player
    // switch again.
    const GovtStyle& style = GetStyle(*std::exchange(nation.switchToGovtStyleID, {}));
    // Must be put together before the years are set back to zero, as it names them.
    std::string news =
        fmt::format("After <b>{}</b> of anarchy {} was able to change governance to <b>{}</b>",
                    StringWithCount(nation.forcedAnarchyYears, "year"), NationName(), style.govtStyleName);
    nation.currGovtStyleID = style.govtStyleID;
    nation.anarchyBuffObjs.clear();
    nation.currAnarchyYears = nation.forcedAnarchyYears = 0;
    nation.HandleMaxTax(PlayerCountry::baseTaxMaxVal);
    if (Office::ForgetOldUnrest()) news += ". The <b>unrest</b> ended with the old government";
    Log(news);
    Tell("Governance", news, style.icon, {}, Turn::NORMAL, "Great");
}

}  // namespace

Task<std::optional<GovtStyleID>> PickStyle(std::optional<GovtStyleID> current) {
    std::vector<GovtStyle> styles = GovtUtils::GetGovtBaseDataList();
    // Moves the current style to the front and keeps the others in the table's order. Without a
    // current style nothing matches and nothing moves.
    std::ranges::stable_partition(styles, [&](const GovtStyle& style) { return style.govtStyleID == current; });
    const auto fitToNation = [current](GovtStyleListObj& row, const auto& style) {
        row.currentTag.SetActive(style->govtStyleID == current);
        // Without a current style no row is ruled out, and only then can a monarchy be picked.
        if (const std::string why = current ? WhyNever(style->govtStyleID) : ""; !why.empty()) row.RuleOut(why);
    };
    const auto style =
        co_await Telling::PickFrom<GovtStyle>({.selectionMode = SelectionMode::SINGLE_SELECT_EXPANDABLE,
                                               .titleText = "Government Style",
                                               .emptyText = "No Government Styles",
                                               .dataList = ListOf<GovtStyleListObj>(styles, fitToNation)});
    if (style) co_return style->govtStyleID;
    co_return std::nullopt;
}

Task<> ShowGovtStyleModal() {
    if (Leader().IsInUnrest()) {
        Tell("Not the Time",
             fmt::format(
                 "Now's not a good time to switch governments, while {} is busy dealing with the <b>civil unrest</b>!",
                 NationName()),
             "uprising", Colors().negRedColor);
        co_return;
    }
    const Guid nationID = Nation().id;
    const auto style = co_await PickStyle(Nation().currGovtStyleID);
    if (style && Leads(nationID)) SelectGovtStyle(*style);
}

Task<> SelectGovtStyle(GovtStyleID id) {
    if (Refuse(id)) co_return;
    const Guid nationID = Nation().id;
    // Read before the question, so that the number the player agrees to is the number that is
    // used.
    const int years = Nation().possibleAnarchyYears;
    // Refuse is asked twice because the nation may have changed while the modal was open.
    if (!co_await AskToSwitch(GetStyle(id), years) || !Leads(nationID) || Refuse(id)) co_return;

    PlayerCountry& nation = Nation();
    // No target is set here, so HandleGovtStyleAdvance has no countdown that would end this
    // anarchy.
    if (id == GovtStyleID::ANARCHY) {
        Log(NationName() + " has entered a state of <b>Anarchy</b>!");
        Tell("Anarchy", NationName() + " is now in a state of <b>Anarchy</b>... Good luck!", "anarchy");
    } else {
        nation.forcedAnarchyYears = years;
        nation.switchToGovtStyleID = id;
        Log(
            fmt::format("{} has entered a state of <b>Anarchy</b> that is predicted to last <b>{} years</b>! The "
                        "citizens are feeling uneasy about this...",
                        NationName(), years));
    }
    EnterAnarchy(nation);
    FinishAction();
}

void ShowBuffModal() { Modals().Open<BuffModalScript>()->UpdateObj(Nation().GetGovtStyle()); }

// Also called for each further year of anarchy. The new buffs replace the old ones, so they don't
// add up over the years.
void EnterAnarchy(PlayerCountry& nation) {
    nation.currGovtStyleID = GovtStyleID::ANARCHY;
    nation.anarchyBuffObjs = GovtUtils::GenerateAnarchyBuffObjs();
    nation.HandleMaxTax(GovtUtils::ANARCHY_MAX_TAX_PCT);
}

void GeneratePossibleAnarchyYears() {
    Nation().possibleAnarchyYears = CeilToInt(RandomPercentSymmetrical(FORCED_ANARCHY_YEARS, FORCED_ANARCHY_RAND_PCT));
}

void HandleGovtStyleAdvance() {
    PlayerCountry& nation = Nation();
    // This is the forecast for a switch not yet made. One under way counts against
    // forcedAnarchyYears and is not affected.
    GeneratePossibleAnarchyYears();
    // The count only goes up while a target is set. With 2 forced years, the first advance counts
    // 1 and falls through to new anarchy effects, and the second counts 2 and leaves anarchy.
    if (nation.switchToGovtStyleID && ++nation.currAnarchyYears >= nation.forcedAnarchyYears) ExitAnarchy(nation);
    else if (nation.currGovtStyleID == GovtStyleID::ANARCHY) EnterAnarchy(nation);  // Another year, other effects.
    Wars::HandleWarBuffs();
}

}  // namespace Government
