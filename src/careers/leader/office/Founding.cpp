// The ways to a nation of one's own, and what it and its leader are called.
#include "careers/leader/LeaderHelper.h"
#include "careers/leader/LeaderManager.h"
#include "careers/leader/government/Government.h"
#include "careers/leader/office/BecomeLeaderModal.h"
#include "careers/leader/office/Office.h"
#include "core/actions/Telling.h"
#include "core/texts/PlaceNames.h"
#include "progression/ProgressionUtils.h"
#include "progression/achievements/AchievementUtils.h"
#include "staticdata/DatabaseHelper.h"
#include "ui/modal/DropdownModal.h"
#include "ui/modal/SingleInputModal.h"
#include "ui/widgets/ActionButtons.h"
#include "util/GenderUtils.h"
#include "util/ZtUtils/Tables.h"

using namespace LeaderHelper;
using namespace ZtUtils;
using Telling::Modals;

namespace Office {
namespace {

constexpr char GLOBE[] = "country_globe", STAND[] = "leader_stand";

std::string GetGenderedMonarchTitle() { return GenderUtils::MonarchTitle(Life().GetGender()); }

std::string Holdings(const Country& nation) {
    return fmt::format("National Treasury: <b>{}</b>\nLand Size: <b>{}</b>", MoneyBalanceFormat(nation.treasury),
                       NumbersWithCommas(nation.landData.landSize, SUFFIX_KM_SQUARED));
}

// Builds the leader without putting them in office; only TakeOffice changes Life(). A nation that
// starts as an anarchy also goes through Government::EnterAnarchy here, so both ways of founding
// get it.
std::shared_ptr<LeaderData> MakeLeader(std::string title, PlayerCountry nation) {
    auto leader = std::make_shared<LeaderData>();
    leader->title = std::move(title);
    leader->country = std::move(nation);
    if (leader->country.currGovtStyleID == GovtStyleID::ANARCHY) Government::EnterAnarchy(leader->country);
    return leader;
}

// The row's numbers for size and government are cast straight to the enums, so the database has to
// use the same numbering as CountrySize and GovtStyleID.
NpcCountry NpcOf(const RegionCountry& row) { return {row.country, CountrySize(row.size), GovtStyleID(row.govt_style)}; }

// Looks the country up by the name in Life().country. A name the database lacks throws instead of
// returning null, so callers can use the row without a check.
const RegionCountry& CountryOfResidence() {
    const auto* row = DatabaseHelper::instance->GetRegionCountryFromString(Life().country);
    if (!row) throw std::runtime_error("The world has no country called " + Life().country);
    return *row;
}

// "the United Kingdom (Monarchy for ever)"
std::string DescribeResidence() {
    const RegionCountry& row = CountryOfResidence();
    const GovtStyleID style = GovtStyleID(row.govt_style);
    return fmt::format("{} ({}{})", WithArticle(row.country), GovtUtils::GetStyle(style).govtStyleName,
                       style == GovtStyleID::MONARCHY ? " for ever" : "");
}

// The local shared pointer keeps the dialog's fields readable after it has been answered. Without
// a yes nothing is founded.
Task<> AskForNewNation() {
    const auto modal = CreateBecomeLeaderModal();
    if (co_await modal) FoundNation(modal->nameInput.Get(), modal->titleDropdown.GetText(), modal->selectedGovtID);
}

}  // namespace

// DescribeResidence runs while the dialog is being built, even if the second choice is locked, so
// Life().country must be in the database already for this to open.
void ShowBecomeLeaderOptions() {
    Modals().CreateTwoButtonSelectionModal("Will You...",
                                           {.btnText = "Create a Nation",
                                            .desc = "Become the leader of a new nation",
                                            .icon = GLOBE,
                                            .btnAction = [] { AskForNewNation(); }},
                                           {.btnText = "Lead Current Nation",
                                            .desc = "Become the leader of " + DescribeResidence(),
                                            .icon = STAND,
                                            .btnAction = [] { LeadCurrentCountry(); },
                                            .reqText = "Unlocks after completing all leader achievements",
                                            .isUnlocked = AchievementUtils::IsAllLeaderAchievementsComplete()},
                                           Colors().leaderColor);
}

// The strings are taken by value because the coroutine still needs them after it has waited. The
// nation reference stays valid for the same reason: it points into the leader, which this
// coroutine holds.
Task<> FoundNation(std::string name, std::string title, GovtStyleID style) {
    const auto leader = MakeLeader(title, PlayerCountry(name, style));
    const PlayerCountry& nation = leader->country;
    // The headcount is formatted once, before taking office, so the diary and the dialog quote the
    // same figure.
    const std::string people = BoldText(NumbersWithCommas(nation.population, SUFFIX_PEOPLE));
    if (!co_await TakeOffice(leader, fmt::format("I have inspired {} into moving to the newly formed nation, {}!",
                                                 people, nation.GetDispName())))
        co_return;
    Tell("A New Nation",
         fmt::format("In a display of brilliant leadership, {} were inspired to join your new nation, {}.\n\nYou are "
                     "the <b>{}</b>, under the rule of <b>{}</b>!\n\n{}",
                     people, NationName(), title, nation.GetGovtStyle().govtStyleName, Holdings(nation)),
         GLOBE, {}, Turn::NORMAL, "Great")
        ->Celebrate();
}

// Takes over the country of residence as the database describes it: size and government come from
// the row, and the title follows from the government. The texts are made up front and used for
// both the diary and the dialog.
Task<> LeadCurrentCountry() {
    const RegionCountry& row = CountryOfResidence();
    const auto leader = MakeLeader(GetTitleByGovtStyle(GovtStyleID(row.govt_style)), PlayerCountry(NpcOf(row)));
    const PlayerCountry& nation = leader->country;
    const std::string office = fmt::format("<b>{}</b> of <b>{}</b>", leader->title, nation.GetDispName(false));
    const std::string style = nation.GetGovtStyle().govtStyleName;
    if (!co_await TakeOffice(
            leader, fmt::format("I have become the {} and will now lead the nation under the rule of <b>{}</b>", office,
                                style)))
        co_return;
    Tell("Your Nation",
         fmt::format("You have become the {}, under the rule of <b>{}</b>!\n\n{}", office, style, Holdings(nation)),
         GLOBE, {}, Turn::NORMAL, "Great")
        ->Celebrate();
}

// Shared by founders, leaders of an existing country and heirs. The task gives false if the career
// was not entered, and then callers announce nothing. The step captures its own copies, because
// the parameters are gone once this function has returned its task.
Task<bool> TakeOffice(std::shared_ptr<LeaderData> leader, std::string diaryText) {
    return ProgressionUtils::EnterCareer(Tier2Type::LEADER, [leader, diaryText] {
        Life().leaderData = leader;
        // For an heir, the new leader is the very object that was waiting in monarchyData, so it
        // is cleared and not offered again. A nation founded by other means leaves an inherited
        // one waiting.
        if (Life().monarchyData == leader) Life().monarchyData = nullptr;
        Log(diaryText);
        LeaderManager::InitObjects();
        leader->UpdateCountryRankings();
        ReportAchievements();
    });
}

// Builds the rival nations from the database and from the names of nations led before. The list of
// lower-case names begins with the player's own nation, so someone leading France does not meet a
// second France, whatever the capitals.
NpcCountries GenerateNpcCountries() {
    NpcCountries nations;
    std::vector<std::string> names = {ToLower(Nation().name)};
    for (const RegionCountry& row : DatabaseHelper::instance->GetCountries())
        if (AddUnique(names, ToLower(row.country))) nations.push_back(std::make_shared<NpcCountry>(NpcOf(row)));
    // Former nations come after the database rows, so one that is also a real country is skipped
    // here and keeps its database size and government.
    for (const std::string& name : Life().previousCountryNames) {
        if (!AddUnique(names, ToLower(name))) continue;
        // Only the name of a former nation is remembered, so it returns as a democracy of random
        // small size.
        const CountrySize size = GetRandomFromList({CountrySize::TINY, CountrySize::SMALL});
        nations.push_back(std::make_shared<NpcCountry>(name, size, GovtStyleID::DEMOCRACY));
        nations.back()->isCustom = true;
    }
    // Highest rankValue first. The sort is stable, so on a tie database nations stay ahead of
    // former ones.
    std::ranges::stable_sort(nations, std::greater(), &NpcCountry::rankValue);
    return nations;
}

// Compares without regard to case. In office only the current rivals count. Before that, the
// database and the former names do, which are the same sources GenerateNpcCountries draws on, so a
// new nation cannot share a name with a rival.
bool IsNameTaken(const std::string& name) {
    const auto isIt = [lower = ToLower(name)](const std::string& other) { return ToLower(other) == lower; };
    if (HasNation()) return std::ranges::any_of(Leader().npcCountries, isIt, &NpcCountry::name);
    return CheckIfCountryInDB(name) || std::ranges::any_of(Life().previousCountryNames, isIt);
}

std::vector<std::string> GetTitleList() {
    return {"President", "Prime Minister", GetGenderedMonarchTitle(), "Master",
            "Lord",      "Leader",         "Supreme Leader",          "Sultan",
            "Maharaja",  "Emperor"};
}

std::string GetTitleByGovtStyle(GovtStyleID style) {
    // By GovtStyleID.
    const std::string titles[] = {"President",         "Prime Minister", "Supreme Leader",
                                  "General Secretary", "Ruler",          GetGenderedMonarchTitle(),
                                  "Executive Consul",  "Chief",          "Leader"};
    // The enum value picks the row, so a new government style needs its title at the matching
    // position.
    return RowOf(titles, style);
}

Task<> NameCountry() {
    // The ID is kept because the dialog is awaited: by the time it is answered, the player may no
    // longer lead this nation.
    const Guid nationID = Nation().id;
    const auto modal = Modals().CreateSingleInputModal({.title = "Rename Nation",
                                                        .fieldLabel = "Nation Name",
                                                        .placeHolder = "Name",
                                                        .iconPath = GLOBE,
                                                        .confirmBtnText = "Rename"});
    // A name that is taken keeps the dialog open.
    modal->confirmBtn.onClick = [dialog = modal.get(), confirm = modal->confirmBtn.onClick,
                                 askForName = modal->errorText.Get()] {
        // This wraps the dialog's own confirm handler, which runs only for a free name. One error
        // field serves two messages, so the original text is put back before that handler is
        // called. The raw dialog pointer keeps the button from owning its own dialog.
        const bool isTaken = IsNameTaken(dialog->inputField.Get());
        dialog->errorText = isTaken ? BecomeLeaderModal::NAME_TAKEN : askForName;
        if (isTaken) dialog->errorText.SetActive(true);
        else confirm();
    };
    if (!co_await modal || !Leads(nationID)) co_return;

    // The displayed country and the nation's name change together; AskHeir later compares the two
    // to see whether the display has to fall back.
    Life().displayCountry = Nation().name = modal->inputField.Get();
    Tell("Nation Renamed", "Your nation has been renamed to " + BoldText(Nation().name), GLOBE);
    FinishAction();
}

Task<> SelectLeaderTitle() {
    const Guid nationID = Nation().id;
    std::vector<ui::Option> titles;
    for (const std::string& title : GetTitleList()) titles.push_back({title});
    const auto modal = Modals().CreateDropDownModal(
        "Select Title", "As the head of your nation, what would you like to be referred to as?", STAND,
        {{"Select Title"}}, titles, {.showClose = true});
    // Starts on the present title: "Leader" is at index 5. Titles that come with a government need
    // not be in this list; "Chief" is not, and the dropdown then starts at index 0, "President".
    modal->dropdown = std::max(0, IndexOf(GetTitleList(), Leader().title));
    if (!co_await modal || !Leads(nationID)) co_return;

    Leader().title = modal->dropdown.GetText();
    Tell("Title", fmt::format("The people of {} will now refer to you as <b>{}</b>", NationName(), Leader().title),
         STAND);
    FinishAction();
}

}  // namespace Office
