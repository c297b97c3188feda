// Three ways to lead a nation: minding its books and its people, minding nothing, and with more money than is needed.
#include "careers/leader/LeaderHelper.h"
#include "careers/leader/nukes/Nukes.h"
#include "careers/leader/wonders/Wonders.h"
#include "player/Sightseer.h"
#include "progression/playtest/CareerStyle.h"
#include "progression/playtest/CareerWay.h"

#include <fmt/format.h>

using namespace LeaderHelper;

namespace {

// What both know: founding a nation, and its dialogs.
class Statesman : public CareerStyle {
public:
    using CareerStyle::CareerStyle;

protected:
    // Once in a life, unless it is heir to one.
    bool OpenOffice() {
        // A life that has led and lost its nation doesn't found a second one, nor does one with
        // monarchyData. With a nation in hand, neither matters.
        const bool hasLed = Life().id == lifeThatLed;
        if (!HasNation() && (hasLed || Life().monarchyData)) return false;
        if (!OpenCareer(Tier2Type::LEADER)) return false;
        lifeThatLed = Life().id;
        return true;
    }
    // Asked anew before each errand, because the one before may have cost the nation or the life.
    bool OpenPage(const std::string& page) { return HasNation() && !Life().isDead && OpenTab("Career", page); }

    // The share is for the slider that the press leads to.
    void Spend(const std::string& path, int percent) {
        // Has to be set before the press: the slider dialog is answered by AnswerOwnDialog, whose
        // Slide reads share.
        share = percent;
        TryAction(path);
    }
    void DoAtHome(const std::string& tile, int percent) {
        if (!OpenPage("Country") || !player.TryPress("actionBtn")) return;
        Spend(tile, percent);
        LeaveDialogs();
    }
    void DealWith(const NpcCountry& npc, const std::string& button, int percent) {
        if (!OpenPage("Diplomacy")) return;
        // The buttons are addressed by row, so the nation's place in the list is looked up by id:
        // the third one's is "countryListAdapter.2.tradeBtn".
        const auto row = std::ranges::find(Leader().npcCountries, npc.id, &NpcCountry::id);
        Spend(fmt::format("countryListAdapter.{}.{}", row - Leader().npcCountries.begin(), button), percent);
    }
    // Null without a nation or without others, which also keeps Pick from a range that ends at -1.
    std::shared_ptr<NpcCountry> AnyNation() {
        if (!HasNation() || Leader().npcCountries.empty()) return nullptr;
        return Leader().npcCountries[player.Pick(0, int(Leader().npcCountries.size()) - 1)];
    }
    // Percentages for the three sliders. Tax is cut to the nation's maxTax, and the allocation is
    // left alone when it was made this year or the nation is in debt.
    void SetBudget(int tax, int military, int goods) {
        if (!OpenPage("Allocation")) return;
        if (!Nation().taxSetThisYear) player.Choose("taxSlider", std::to_string(std::min(tax, int(Nation().maxTax))));
        TryAction("setTaxBtn");
        if (Nation().allocatedThisYear || Nation().isInDebt) return;
        // Goods goes to 0 first, so that its old share doesn't stand in the way of the military
        // one.
        player.Choose("goodsRow.slider", "0");
        player.Choose("militaryRow.slider", std::to_string(military));
        player.Choose("goodsRow.slider", std::to_string(goods));
        TryAction("allocateButton");
    }

    // Subclasses look for their own dialogs first and then fall back on this. False means that the
    // dialog isn't one of these.
    bool AnswerOwnDialog() override {
        if (Title() == "Will You...") return player.TryPress("Create a Nation");
        if (Title() == "Endowment") return player.TryPress("Step Up");
        if (Title() == "War" || Title() == "At War") return player.TryPress("Declare War");
        if (Title() == "Build Wonder") return player.TryPress("Okay");
        if (Title() == "Withdraw Treasury") return player.TryPress("Yes");
        if (Sees("BecomeLeaderModal")) {
            // "Anna" with 42 gives "Annaia 42". The number makes it unlikely that another nation
            // has the name already.
            player.Type("nameInput", fmt::format("{}ia {}", Life().firstName.substr(0, 12), player.Pick(1, 9999)));
            return player.TryPress("createBtn");
        }
        if (Sees("CountrySliderModal")) return Slide("slider", "confirmBtn");
        if (Sees("ExpandLandModal")) return Slide("slider", "expandBtn");
        if (Sees("CountryTradeModal")) return Slide("goodsSlider", "sellBtn");
        return false;
    }

private:
    // When the confirming button can't be pressed, cancelling keeps the dialog from staying open.
    bool Slide(const std::string& slider, const std::string& confirm) {
        player.Choose(slider, std::to_string(share));
        return player.TryPress(confirm) || player.TryPress("cancelBtn");
    }

    // An id and not a flag, so that the next life may found a nation again.
    Guid lifeThatLed;
    // Keeps its last value until Spend sets another, so a slider opened by a plain TryAction gets
    // that one.
    int share = 50;
};

// Taxes by mood, keeps the army affordable, grows when land runs short, and deals with one other
// nation in some years.
class CarefulLeader : public Statesman {
public:
    using Statesman::Statesman;

    void SpendTheYear() override {
        if (!OpenOffice()) return;
        const PlayerCountry& nation = Nation();
        // Upkeep is negated to compare it as a cost. With -20 against a gain of 150, 20 is over
        // 15, and the military gets nothing.
        const bool isArmyDear = -nation.CalcMilitaryUpkeep() > nation.CalcYearlyTreasuryGain() / 10;
        // A happiness of 15 is taxed 8, one of 45 gets 13, and from 60 on it is 18.
        SetBudget(nation.happiness < 20   ? 8
                  : nation.happiness < 60 ? 13
                                          : 18,
                  isArmyDear ? 0 : 10, nation.size == CountrySize::MEGA ? 30 : 10);
        // Expands before the land is full: 80 people where 100 fit count as 104. A mega nation
        // doesn't expand.
        if (OpenPage("Country") && nation.population * 1.3 > nation.landData.GetMaxPopulation() &&
            nation.size < CountrySize::MEGA)
            Spend("expandLandBtn", 80);
        if (OpenPage("Country") && player.Fancies(50)) TryAction("withdrawFromTreasuryBtn");
        if (player.Fancies(10)) DoAtHome(player.Fancies(50) ? "Increase Population" : "Increase Military", 2);
        // The nation is held by reference, so this is the treasury left after expanding and
        // withdrawing.
        if (!Wonders::GetWonderInConstruction() && nation.treasury > 5e11 && OpenPage("Wonders"))
            TryAction("constructBtn");

        const auto other = AnyNation();
        if (!other || !player.Fancies(40)) return;
        // Both must be at peace, and the other needs less than a third of our units at hand: 300
        // units are prey only to more than 900.
        const bool isEasyPrey =
            !nation.IsAtWar() && !other->IsAtWar() && other->militaryUnits * 3 < nation.availableUnits;
        if (isEasyPrey && player.Fancies(30)) DealWith(*other, "warBtn", 0);
        else DealWith(*other, std::array{"tradeBtn", "giftBtn", "bribeBtn"}[player.Pick(0, 2)], 2);
    }

private:
    // The status dialog hides its closeBtn, so bottomCloseBtn is the way out. Nothing is asked of
    // the war itself.
    bool AnswerOwnDialog() override {
        if (Sees("CountryWarStatusModal")) return player.TryPress("bottomCloseBtn");
        return Statesman::AnswerOwnDialog();
    }
    bool WantsToGoOnAsChild() override { return true; }
};

// Sets high taxes and a large army at random, without a look at happiness or upkeep, and declares
// up to two wars a year.
class RecklessLeader : public Statesman {
public:
    using Statesman::Statesman;

    void SpendTheYear() override {
        if (!OpenOffice()) return;
        SetBudget(player.Pick(10, 30), player.Pick(30, 80), 10);
        if (OpenPage("Country")) TryAction("withdrawFromTreasuryBtn");
        if (player.Fancies(30)) DoAtHome("Increase Military", 100);
        if (player.Fancies(15) && OpenPage("Country")) TryAction("changeGovtStyleBtn");
        // Each round picks anew, so both may hit the same nation. AnyNation gives null if the
        // first war has cost the office.
        for (int wars = player.Pick(0, 2); wars > 0; wars--)
            if (const auto other = AnyNation()) DealWith(*other, "warBtn", 100);
    }
};

// Is given what it takes a dynasty to save, so that one life gets to wonders, allies and the bomb.
class Superpower : public Statesman {
public:
    using Statesman::Statesman;

    void SpendTheYear() override {
        if (!OpenOffice()) return;
        // Topped up every year, never cut: a richer treasury stays as it is. Goods likewise reach
        // at least the cost of two nukes.
        if (Nation().treasury < FORTUNE) ChangeTreasury(FORTUNE - Nation().treasury);
        Nation().goods = std::max(Nation().goods, 2 * Nukes::NUKE_GOODS_COST);
        // The gifts are settled and open dialogs answered before the pages are used.
        FinishAction();
        AnswerDialogs();
        SetBudget(8, 0, 0);
        if (OpenPage("Country")) TryAction("withdrawFromTreasuryBtn");
        if (OpenPage("Country") && Nation().size < CountrySize::MEGA) Spend("expandLandBtn", 50);
        DoAtHome("Increase Population", 10);
        DoAtHome("Increase Military", 10);
        if (OpenPage("Wonders") && !Wonders::GetWonderInConstruction()) TryAction("constructBtn");
        // The button is tried only once the nation has the nuclear effect.
        if (OpenPage("Country") && Nation().HasEffect(MiscCountryEffectID::GONE_NUCLEAR)) TryAction("nukeBuildBtn");
        if (Life().age < AGE_OF_WARS) MakeFriends();
        else MakeWar();
    }

private:
    static constexpr double FORTUNE = 2e12;
    static constexpr int AGE_OF_WARS = 35, BRIBES_A_YEAR = 3;

    // Each round copies the list afresh, so erasing leaves the world's own list alone, and a
    // nation that the last bribe made an ally drops out. The bribe goes to the one with the best
    // relations, which is nearest to an alliance.
    void MakeFriends() {
        for (int bribes = 0; bribes < BRIBES_A_YEAR && HasNation(); bribes++) {
            auto others = Leader().npcCountries;
            std::erase_if(others, [](const auto& npc) { return npc->IsAlly() || npc->IsAtWar(); });
            if (!others.empty()) DealWith(*std::ranges::max(others, {}, &NpcCountry::relations), "bribeBtn", 5);
        }
    }

    // Starts a war only in peace, then calls an ally through the status dialog. That is what the
    // bribes before AGE_OF_WARS were for.
    void MakeWar() {
        if (const auto other = AnyNation(); other && !Nation().IsAtWar()) DealWith(*other, "warBtn", 100);
        if (OpenPage("Country") && player.TryPress("warStatusBtn")) TryAction("allianceBtn");
        if (OpenPage("Country") && player.Fancies(25)) TryAction("nukeLaunchBtn");
    }

    // Takes the first wonder on offer, and conquers when asked. Whatever isn't named here goes to
    // Statesman.
    bool AnswerOwnDialog() override {
        if (Sees("CountryWarStatusModal")) return player.TryPress("bottomCloseBtn");
        if (Title() == "Construct Wonder") return player.TryPress("listAdapter.0.selectBtn");
        if (Title() == "Build Nuke") return player.TryPress("Ok");
        if (Title() == "Conquest") return player.TryPress("Conquer");
        return Statesman::AnswerOwnDialog();
    }
};

const Sight SIGHTS[] = {{"Career", "Country", {"leaderSettingsBtn"}}, {"Career", "Country", {"showBuffsBtn"}}};

// The two superpower entries belong to the same style: one acts, the other looks around.
const Enlist<Habit> HABITS = {
    {{"superpower"}, "is given a full treasury, and buys wonders, allies and nukes", MakeHabit<Superpower>},
    {{"superpower"}, "looks around its office", MakeSightseer<SIGHTS>},
    {{"leader"}, "leads a nation with care", MakeHabit<CarefulLeader>},
    {{"tyrant"}, "taxes a nation hard and leads it into wars", MakeHabit<RecklessLeader>},
};
const Enlist<CareerWay> WAYS = {{.career = Tier2Type::LEADER,
                                 .style = "leader",
                                 .page = "Country",
                                 .wayOut = {"actionBtn", "Step Down", "Step Down"},
                                 .hasRecord = [](const GameData& life) { return life.leaderData != nullptr; },
                                 .panel = "LeaderPanel",
                                 .yearWords = "military upkeep",
                                 .obituaryWords = "Total Allied Nations",
                                 .forbidsEmigrating = true}};

}  // namespace
