// A nation passes to a child who was close, and waits until that child is of age. Only a monarchy passes whole.
#include "careers/leader/LeaderHelper.h"
#include "careers/leader/office/Office.h"
#include "core/LifeSteps.h"
#include "core/actions/Telling.h"
#include "core/generations/GenerationsHelper.h"
#include "life/activities/work/CareerUtils.h"
#include "life/people/children/Child.h"
#include "util/GenderUtils.h"

using namespace LeaderHelper;
using namespace ZtUtils;
using Telling::Modals;

namespace Office {
namespace {

// The share that is kept, not the share that is lost. GetPassedDownShare shows the same range to
// the player.
constexpr IntRange PASSED_DOWN_PCT = {40, 49};

// The parent's life must stay as it is.
std::shared_ptr<LeaderData> CopyOf(const LeaderData& leader) {
    // Copying LeaderData copies the shared pointers inside it, not what they point to. The rivals
    // and wars are therefore cloned one by one, or changes in the heir's world would show up in
    // the parent's.
    auto copy = std::make_shared<LeaderData>(leader);
    for (auto& npc : copy->npcCountries) npc = std::make_shared<NpcCountry>(*npc);
    for (const auto& [id, war] : leader.warHistory) copy->warHistory[id] = std::make_shared<WarData>(*war);
    copy->beatenCountryID = {};
    return copy;
}

void PassDownNationDegradation(LeaderData& leader) {
    PlayerCountry& nation = leader.country;
    // Gives a negative change, rolled anew for each stock. With 1,000,000 people and a roll of 45,
    // it is 1,000,000 * (0.45 - 1) = -550,000, which leaves 450,000. A negative treasury gives a
    // positive change, so a debt shrinks by the same rule.
    const auto lossOf = [](double stock) { return stock * (RandomRangeInclusive(PASSED_DOWN_PCT) / 100.0 - 1); };
    nation.PopulationChange(lossOf(nation.population));
    nation.GoodsChange(lossOf(nation.goods));
    nation.TreasuryChange(lossOf(nation.treasury));
    leader.ChangeMilitaryUnits(nation, lossOf(nation.militaryUnits));
    nation.landData.LandSizeChange(lossOf(nation.landData.landSize));
    // Size, allocations and rank are worked out from the stocks, so they come after all the
    // losses.
    nation.UpdateCountrySize();
    nation.UpdateAllocations();
    nation.UpdateCountryRankValue();
}

std::string IconOf(const PlayerCountry& nation) { return nation.IsMonarchy() ? "monarchy" : "podium"; }

// What the obituary tells begins with the war that the parent has left.
void CountAnew(LeaderData& leader) {
    // There may be no war, hence the null checks. An heir who takes over during a world war of 6
    // nations starts with one war, one world war and a largest war of 6; in peacetime all three
    // are 0.
    const auto war = leader.FindWar(leader.country.warID);
    const bool isWorldWar = war && war->isWorldWar();
    leader.warCount = bool(war);
    leader.playerWorldWarCount = isWorldWar;
    leader.nationsInvolvedLargestWar = isWorldWar ? war->CountNations() : 0;
    leader.yearsAsLeader = leader.warsWonCount = leader.tradeCount = 0;
    // conquestCount itself runs on across generations. This mark lets GetObituary subtract what
    // earlier rulers conquered.
    leader.inheritedConquests = leader.conquestCount;
    // The heir's total starts from the army they receive, not from everything the parent ever
    // raised.
    leader.country.totalMilitaryUnitsProduced = leader.country.militaryUnits;
    leader.totalMilitaryUnitsLost = 0;
}

// Whatever the parent did in their last year, the heir can still do in the first. And who is unhappy with the nation
// gives a new leader the full time to change that.
void BeginReign(LeaderData& leader) {
    // The title may depend on gender, so it is fitted to the heir rather than copied from the
    // parent.
    leader.title = GenderUtils::TitleFor(Life().GetGender(), leader.title);
    PlayerCountry& nation = leader.country;
    nation.ResetYearlyFlags();
    nation.PopulationChange(0);  // Land that was lost holds nobody.
    nation.UpdateAllocations();
    leader.kickedInYears = LeaderData::NO_COUNTDOWN;
    CountAnew(leader);
}

Task<> BecomeLeader(std::shared_ptr<LeaderData> leader) {
    // Comes before the texts are made, so that they use the heir's form of the title.
    BeginReign(*leader);
    const PlayerCountry& nation = leader->country;
    const std::string news = fmt::format("have {} the <b>{}</b> of {}", nation.IsMonarchy() ? "been crowned" : "become",
                                         leader->title, nation.GetDispName());
    if (co_await TakeOffice(leader, "I " + news))
        Tell("Crowned", "You " + news, IconOf(nation), Colors().leaderColor, Turn::PRIORITY)->Celebrate();
}

// Holds its own pointer to the waiting nation, so it outlives the dialog even if monarchyData
// changes meanwhile.
Task<> AskHeir(std::shared_ptr<LeaderData> leader) {
    const bool isThrone = leader->country.IsMonarchy();
    const double salary = CareerUtils::GetYearlySalary(Life());
    const ModalAnswer answer = co_await Modals().CreateBasicModal(
        "Endowment",
        fmt::format("You have come of age to {}\n\n<i>{}You will not get another chance to {}</i>",
                    isThrone ? "rule the nation your parents once ruled. Step up and claim your rightful place on the "
                               "throne?"
                             : "step into your parent's shoes and lead the nation they once led!",
                    salary > 0 ? fmt::format("Stepping up ends your salary of {}/yr. ", MoneyFormat(salary)) : "",
                    isThrone ? "claim the throne if you abdicate" : "lead their country if you decline"),
        IconOf(leader->country), {{"Step Up"}, {isThrone ? "Abdicate" : "Decline"}},
        {.bkgColor = Colors().leaderColor});
    // Closing the dialog decides nothing: monarchyData stays, so IsHeirOfAge can still be true and
    // the offer can be made again. The second test drops an answer about a nation that is no
    // longer the one waiting.
    if (answer.IsClosed() || Life().monarchyData != leader) co_return;
    if (answer) co_return void(BecomeLeader(leader));

    // A refusal is final, since this was the only link to the inherited nation. The displayed
    // country falls back to the residence only if it was showing that nation.
    Life().monarchyData = nullptr;
    if (Life().displayCountry == leader->country.name) Life().displayCountry = Life().country;
    Log(isThrone ? "I decided to abdicate the throne." : "I decided to decline the opportunity to lead the nation.");
    Telling::ShowAndSave();
}

}  // namespace

// A throne needs a biological child; other governments accept any child. Closeness is not tested
// here but in InheritNation.
bool CanInherit(const GameData& life, const Child& child) {
    return life.leaderData && (child.isBiological || !life.leaderData->country.IsMonarchy());
}

std::string GetPassedDownShare() { return fmt::format("{}-{}%", PASSED_DOWN_PCT.min, PASSED_DOWN_PCT.max); }

// Reads leaderData without a check, so ask CanInherit first.
std::string GetHeirsShare(const GameData& life, const Child&) {
    return life.leaderData->country.IsMonarchy() ? "Nation" : fmt::format("Nation ({})", GetPassedDownShare());
}

// Each branch ends its diary text just before the nation's name, which is added once at the end.
// Closeness is tested first, so a distant child reads that reason even if birth would also have
// ruled them out.
void InheritNation(const Succession& succession) {
    const auto& [oldLife, child, newLife] = succession;
    if (!oldLife.leaderData) return;
    const PlayerCountry& nation = oldLife.leaderData->country;
    // Recorded whether or not the child inherits, so the name stays taken and the nation can
    // return as a rival.
    AddUnique(newLife.previousCountryNames, nation.name);

    std::string& diary = newLife.eventLog;
    if (!GenerationsHelper::CheckInheritanceCloseness(child)) {
        diary += "\n\nI was <b>not close enough</b> to my parents, therefore I will <b>not</b> inherit the nation of ";
    } else if (!CanInherit(oldLife, child)) {
        diary += "\n\nI was <b>not born into royalty</b>, therefore I will <b>not</b> inherit the nation of ";
    } else if (nation.IsMonarchy()) {
        diary += fmt::format(
            "\n\nI was born into <b>royalty</b>.\nAt the age of <b>{}</b>, I will have the chance to inherit the "
            "nation of ",
            HEIR_AGE);
        // A monarchy is copied at full strength; the branch below cuts its copy down.
        newLife.monarchyData = CopyOf(*oldLife.leaderData);
    } else {
        diary += fmt::format(
            "\n\nI was born with a gift for <b>governance</b>.\nAt the age of <b>{}</b>, I will have the chance to "
            "become the leader of the nation of ",
            HEIR_AGE);
        newLife.monarchyData = CopyOf(*oldLife.leaderData);
        PassDownNationDegradation(*newLife.monarchyData);
    }
    diary += nation.GetDispName() + ".";
    if (!newLife.monarchyData) newLife.displayCountry = newLife.country;
}

// Prison or another such career only delays the offer, because monarchyData is left alone. The age
// limit is inclusive.
bool IsHeirOfAge(const GameData& life) {
    return life.monarchyData && life.age >= HEIR_AGE && !life.isDead && !life.isJailed && !life.InT2Career();
}

std::string GetWaitingNationText() { return Life().monarchyData ? "Your nation waits until this career ends." : ""; }

// AskHeir reads the nation at once, so call this only while one is waiting, as IsHeirOfAge checks.
void OfferInheritedNation() { AskHeir(Life().monarchyData); }

}  // namespace Office
