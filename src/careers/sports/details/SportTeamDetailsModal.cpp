/*
 * Fills and runs the dialog about one team. Init prepares the team, offers the tabs and wires the
 * buttons; UpdateTab then shows the chosen page and fills that page alone from the team. The pages
 * don't follow the team by themselves, so actions such as a practice or a played match go through
 * UpdateAfter, or take Updater as their callback, and the open tab is filled again when they are
 * over. An action can outlast the dialog, which is why Updater holds it weakly. The player's own
 * team in a league also gets a tab for its matches, and another team is opened only with the intel
 * item for its sport.
 */
#include "careers/sports/details/SportTeamDetailsModal.h"

#include "careers/sports/SportConstants.h"
#include "careers/sports/SportsDialogs.h"
#include "careers/sports/budget/CoachBudgetModal.h"
#include "careers/sports/coach/SportCoach.h"
#include "careers/sports/joining/Leaving.h"
#include "careers/sports/matches/MatchFlow.h"
#include "careers/sports/matches/SportMatchSettingsModal.h"
#include "careers/sports/practice/Practice.h"
#include "careers/sports/roles/Roles.h"
#include "careers/sports/season/Schedule.h"
#include "careers/sports/tables/SportTables.h"
#include "careers/sports/teams/Roster.h"
#include "careers/sports/teams/SportTeamMemberListObj.h"
#include "careers/sports/teams/TeamRecords.h"
#include "careers/sports/teams/TeamStrength.h"
#include "careers/sports/tournaments/BigMatchFlow.h"
#include "life/activities/misc/MiscManager.h"
#include "life/people/SocialManager.h"
#include "life/people/together/SocialActionButton.h"
#include "meta/lifepoints/LPItemType.h"
#include "online/FirebaseHelper.h"
#include "save/SaveDataManager.h"

using namespace SportsUtils;
using namespace Telling;
using namespace ZtUtils;

namespace {

constexpr int MOST_PAST_MATCHES_SHOWN = 30;

// "3-1-0": wins, losses, ties.
std::string Tally(const MatchRecord& record) {
    return fmt::format("{}-{}-{}", record.wins, record.losses, record.ties);
}

// What it takes, for a player who doesn't have it.
std::string PriceOf(LPItemType item) { return LpUtils::HasItem(item) ? "" : LpUtils::GetData(item).name; }

Task<> ShuffleMatches(TeamPtr team) {
    // The item comes first: without it the question isn't asked. A "no" to the question leaves the
    // schedule alone.
    if (!co_await OwnsOrBuys(LPItemType::MATCH_RESCHEDULER) ||
        !co_await Modals().CreateGenericYesNoModal(
            {"Shuffle Matches", "Would you like to re-schedule the remaining matches for the year?", "match_switcher"}))
        co_return;
    // Asks for as many matches as are still to come, so a team with 7 left gets 7 new ones and the
    // year keeps its length.
    co_await GenerateTeamMatchesForTeam(team, int(team->upcomingMatchList.size()));
    Modals().CreateGenericGreenModal(
        "New Matches", team->GetCoachName() + " successfully re-scheduled the matches for the team!", "stadium");
    ShowAndSave();
}

}  // namespace

void SportTeamPage::UpdateObj(SportTeam& team) {
    // These two change the team and run before anything is read from it, so that the card and the
    // modifiers below show its present state. That is why the page takes a team it may modify.
    UpdateCachedRosterStrength(team);
    UpdateTeamType(team);
    teamInfo.UpdateObj({team});
    synergySlider = team.teamSynergy;
    conditionSlider = GetMainRosterCondition(team);
    seasonText = Tally(team.seasonMatchRecord);
    allTimeText = Tally(GetAllTimeMatchRecord(team));
    winRateText = NumbersWithCommas(GetAllTimeMatchRecord(team).GetWinRate(), "%");
    membersText = fmt::format("{}/{}", team.GetMemberCount(), team.GetMaxMemberCount());
    startersText = fmt::format("{}/{}", team.GetMainRosterCount(), team.GetMaxRosterCount());
    benchText = std::to_string(team.GetBenchCount());
    std::vector<std::string> modifiers;
    for (const auto& [type, modifier] : GetTeamModifiers(team))
        modifiers.push_back(Bold(modifier->GetName()) + "\n" + modifier->GetDesc());
    modifierText = CombineStringListToString(modifiers, "\n\n");

    // One of the two cards shows, never both. team.coach is read only when somebody other than the
    // player has the job.
    coachCard.SetActive(!team.playerIsCoach);
    playerCoachCard.SetActive(team.playerIsCoach);
    if (team.playerIsCoach) playerCoachCard.UpdateObj(GenCoachExpListData(team.sportType));
    else coachCard.UpdateObj(*team.coach, GetStaticData(team.sportType).name + " Coach");
    coachCard.selectBtn.SetActive(team.IsPlayerTeam());

    // playerData is read only behind this flag. The flag also decides which buttons appear further
    // down: position, number, hospital, starter and captain are for an athlete, while practice and
    // leaving ask only whether it is the player's team.
    const bool isAthlete = team.playerData.has_value();
    ownJersey.SetActive(isAthlete);
    if (isAthlete) {
        ownJersey.UpdateObj(team, std::to_string(team.playerData->jerseyNum));
        ownPositionText = GetStaticData(team.GetPlayerPosition()).GetFullName();
        // A starting captain reads "Starter · Captain · " and then the strength, a benched player
        // "Bench · " and the strength.
        ownRoleText = fmt::format("{}{} · {} <b>{}</b>", team.IsPlayerBenched() ? "Bench" : "Starter",
                                  team.IsPlayerCaptain() ? " · Captain" : "", POSITION_STRENGTH_LABEL,
                                  CalcMemberPositionStrength(team, Life().id));
    }
    practiceBtn = fmt::format("Team Practice ({}/{})", GetPracticeCount(team), GetMaxPracticesForTeam(team));
    practiceBtn.SetActive(team.IsPlayerTeam());
    // A national team is left by withdrawing from its tournament.
    leaveBtn.SetActive(team.IsPlayerTeam() && team.sportLeagueType != SportLeagueType::NONE);
    for (ui::Button* button : {&changePositionBtn, &changeJerseyBtn, &hospitalBtn}) button->SetActive(isAthlete);
    // The two buttons exclude each other: a benched athlete can ask to start, and only a starter
    // can ask to be captain. For the present captain the second one stays visible but can't be
    // pressed.
    becomeStarterBtn.SetActive(isAthlete && team.IsPlayerBenched());
    becomeCaptainBtn.SetActive(isAthlete && !team.IsPlayerBenched());
    becomeCaptainBtn.SetInteractable(!team.IsPlayerCaptain());
}

void SportMatchesPage::UpdateObj(const TeamPtr& team) {
    // A copy, because the first match is taken out for its own card: of 5 matches to come, 1 goes
    // on the card and 4 in the list. The team's own list must keep all 5, as "Play" and "Skip" use
    // its first.
    std::vector<MatchPtr> later = team->upcomingMatchList;
    const bool hasNext = !later.empty();
    nextMatch.SetActive(hasNext);
    nextMatchText.SetActive(hasNext);
    nextMatchText = HasTiebreakerPending(*team) ? "Tiebreaker" : "Next Match";
    if (hasNext) {
        nextMatch.UpdateObj(*later.front());
        later.erase(later.begin());
    }
    upcomingMatches.Show<SportMatchListObj>(later);
    noMatchText.SetActive(!hasNext);
    // Who grows too old for the juniors leaves them that day.
    const bool isLastYear = team->isJuniorTeam && Life().age + 1 >= MIN_AGE_ADULT_TEAM;
    // If MIN_AGE_ADULT_TEAM were 18, a junior of 17 would not be promised new matches, since the
    // next birthday ends the time on this team; one of 16 would.
    noMatchText = std::string("No more league matches this year.") +
                  (isLastYear ? "" : " New ones come with your next <b>birthday</b>.");
    strategyBtn.SetActive(hasNext);
    shuffleBtn.SetActive(hasNext && !HasTiebreakerPending(*team));
    shuffleBtn.SetExtraText(PriceOf(LPItemType::MATCH_RESCHEDULER));

    std::vector<PastMatch> past;
    const auto& history = team->newMatchHistoryList;
    // Walks from the back, where the newest matches are, and stops at the limit. Of 42 matches the
    // last 30 are shown under "Latest Matches"; with 12 all are shown, and the heading is "Past
    // Matches".
    for (auto record = history.rbegin(); record != history.rend() && past.size() < MOST_PAST_MATCHES_SHOWN; ++record)
        past.push_back({*record, team});
    pastMatches.Show<SportMatchHistoryListObj>(past);
    pastMatchesText = past.size() < history.size() ? "Latest Matches" : "Past Matches";
}

void SportTeamDetailsModal::Init(TeamPtr shown, Page page) {
    team = std::move(shown);
    if (team->playerIsCoach && team->IsPro()) CheckInitCoachBudgetSet();
    FillBenchMembers(*team);
    titleText = team->name;
    SetBkgColor(GetStaticData(team->sportType).sportColor);
    std::vector<ui::Option> tabs = {{"Team"}, {"Members"}};
    // A national team has no league, so even the player's own gets no third tab.
    const bool hasSchedule = team->IsPlayerTeam() && team->sportLeagueType != SportLeagueType::NONE;
    if (hasSchedule) tabs.push_back({"Matches"});
    tabButtons.Offer(tabs);
    // The choice is an index, so the tabs must stay in the order of Page. MATCHES can be asked for
    // only when the team has a schedule, else there is no such tab.
    tabButtons = page;
    memberList.Configure(team->IsPlayerTeam() ? SelectionMode::DISABLED_EXPANDABLE : SelectionMode::DISABLED);
    WireButtons();
    // With a schedule the first filling waits until the matches have been checked, so the page
    // never starts from a list still being mended. Otherwise nothing has to be waited for.
    if (hasSchedule) UpdateAfter(CheckAndFixTeamMatches(team));
    else UpdateTab();
}

// The handlers read the team when they are clicked, not now, and may hold a bare "this" because
// the buttons are part of the dialog.
void SportTeamDetailsModal::WireButtons() {
    tabButtons.onEnter = [this] { UpdateTab(); };
    teamPage.practiceBtn.onClick = [this] { UpdateAfter(TeamPracticeAction(team)); };
    teamPage.becomeStarterBtn.onClick = [this] { UpdateAfter(BecomeStarter(team)); };
    teamPage.becomeCaptainBtn.onClick = [this] { UpdateAfter(BecomeTeamCaptain(team)); };
    teamPage.changePositionBtn.onClick = [this] { UpdateAfter(ChangeTeamPosition(team, Life().id)); };
    teamPage.changeJerseyBtn.onClick = [this] { UpdateAfter(ChangeTeamJerseyNumber(team, Life().id)); };
    teamPage.hospitalBtn.onClick = [this] { MiscManager::VisitHospital(Updater()); };
    teamPage.leaveBtn.onClick = [this] { Leave(); };
    teamPage.coachCard.selectBtn.onClick = [this] {
        SocialManager::instance->ShowPersonDetails(team->coach, {}, Updater());
    };

    // at(0) throws on an empty list. UpdateTab shows "Play" and "Skip" only while a match is to
    // come, and each of them refreshes the tab afterwards, so that rule holds for the next click.
    playBtn.onClick = [this] { UpdateAfter(PlayTeamMatch(team->upcomingMatchList.at(0))); };
    skipBtn.onClick = [this] { UpdateAfter(SkipTeamMatch(team->upcomingMatchList.at(0))); };
    matchesPage.shuffleBtn.onClick = [this] { UpdateAfter(ShuffleMatches(team)); };
    matchesPage.strategyBtn.onClick = [this] {
        ShowMatchSettingsModal(team->sportType,
                               "Select your preferred auto-play settings. It can be changed later during the match",
                               team->playerIsCoach);
    };
}

void SportTeamDetailsModal::UpdateTab() {
    const int page = tabButtons.Get();
    teamPage.SetActive(page == TEAM);
    memberList.SetActive(page == MEMBERS);
    matchesPage.SetActive(page == MATCHES);
    // These two belong to the dialog and not to the matches page, so hiding the page doesn't hide
    // them.
    for (ui::Button* button : {&playBtn, &skipBtn})
        button->SetActive(page == MATCHES && !team->upcomingMatchList.empty());
    skipBtn.SetExtraText(PriceOf(LPItemType::MATCH_SKIPPER));

    if (page == TEAM) teamPage.UpdateObj(*team);
    if (page == MATCHES) matchesPage.UpdateObj(team);
    // In another team's list the rows offer no actions. In the player's own, a change made from a
    // row comes back through Updater and builds the list again.
    if (page == MEMBERS)
        memberList.SetItems<SportTeamMemberListObj>(GenTeamMemberDataList(
            team, team->mainRosterMap, team->benchMap,
            {.rows = {.actionsEnabled = team->IsPlayerTeam(), .onMemberDataChanged = Updater()}}));
}

Task<> SportTeamDetailsModal::UpdateAfter(Task<> action) {
    // Made before the wait and kept as a local, because the dialog may be gone when the action
    // ends. After co_await nothing here may touch a member.
    const std::function<void()> update = Updater();
    co_await action;
    update();
}

std::function<void()> SportTeamDetailsModal::Updater() {
    return [this, weak = weak_from_this()] {
        // lock() gives null once the dialog is destroyed, and then "this" isn't used at all.
        // Otherwise self keeps it alive during the update, and IsOpen rules out one that is closed
        // but still held by somebody.
        if (const ModalPtr self = weak.lock(); self && IsOpen()) UpdateTab();
    };
}

Task<> SportTeamDetailsModal::Leave() {
    // A strong reference, unlike in Updater: the dialog has to live through the question so that
    // Close can be called on it. If the player stays, it simply remains open.
    const ModalPtr self = shared_from_this();
    if (co_await AskToLeaveTeam(team)) Close();
}

void SportsUtils::ShowSportsTeamDetailsModal(TeamPtr team, SportTeamDetailsModal::Page page) {
    FirebaseHelper::LogEvent("view_sports_team_details");
    Modals().Open<SportTeamDetailsModal>(Turn::AT_ONCE)->Init(std::move(team), page);
    SaveDataManager::instance->Save();  // Its first sight draws the team's past.
}

Task<> SportsUtils::HandleDisplayOtherTeamModal(TeamPtr team) {
    const LPItemType intel = GetSportRelevantIntelLpItem(team->sportType);
    const LPItem& item = LpUtils::GetData(intel);
    // Without the item the player first learns what it is for, and "Cancel" ends it there.
    // "Unlock" leads on to OwnsOrBuys below, which settles the purchase; an owner skips this
    // dialog and goes straight to the team.
    if (!LpUtils::HasItem(intel) &&
        !co_await Modals().CreateBasicModal(
            "Oh?!",
            "To get the juicy in-depth details of other teams in the league you will need the " +
                StringLPColor(item.name),
            item.iconPath, {{"Unlock"}, {"Cancel"}}))
        co_return;
    if (co_await OwnsOrBuys(intel)) ShowSportsTeamDetailsModal(team);
}
