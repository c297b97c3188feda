// A coach's way from a recreational team to the top league, the short way there, and the dialogs for the gallery.
#include "careers/sports/playtest/Coaches.h"

#include "careers/sports/PlayerSportsData.h"
#include "careers/sports/budget/CoachBudgetModal.h"
#include "careers/sports/coach/CoachCareer.h"
#include "careers/sports/coach/TeamBudget.h"
#include "careers/sports/contracts/SportContracts.h"
#include "careers/sports/joining/SportTeamListObj.h"
#include "careers/sports/leagues/SportLeague.h"
#include "careers/sports/playtest/Professionals.h"
#include "careers/sports/sponsors/TeamSponsors.h"
#include "careers/sports/tables/LeagueTable.h"
#include "careers/sports/tables/SportTables.h"
#include "careers/sports/teams/Membership.h"
#include "careers/sports/teams/TeamRecords.h"
#include "careers/sports/teams/TeamStrength.h"
#include "careers/sports/teams/Tryouts.h"
#include "careers/sports/tournaments/BigMatchData.h"
#include "careers/sports/tournaments/BigMatchFlow.h"
#include "careers/sports/trades/SportTeamTradeModal.h"
#include "careers/sports/trades/Trades.h"
#include "core/actions/Telling.h"
#include "engine/Loop.h"
#include "player/Commands.h"
#include "player/PlayStyle.h"
#include "progression/ProgressionUtils.h"
#include "progression/playtest/OpenDoors.h"
#include "ui/gallery/Exhibits.h"

using namespace SportsUtils;

namespace {

constexpr char TEAM[] = "SportTeamDetailsModal", BUDGET[] = "CoachBudgetModal", LIST[] = "ListModal",
               TRADE[] = "SportTeamTradeModal", NEGOTIATION[] = "ContractNegotiationModalV2";

// Nobody's year passes without one.
struct Treasurer : PlayStyle {
    using PlayStyle::PlayStyle;
    bool AnswerOwnDialog() override { return Sees(BUDGET) && player.TryPress("confirmBtn"); }
};

// Lives a coach's career through the screens. SpendTheYear presses the buttons that start each
// step, and AnswerOwnDialog deals with dialogs that open on the way. Between years it keeps the
// sport, which follows the professional team, the age to stop at, and whether that has happened.
class Coach : public PlayStyle {
public:
    using PlayStyle::PlayStyle;

    // The order matters. MoveUp comes first, since it may leave one team for another, and only
    // then is the team looked up. Practice goes before the matches, and trades, which are only
    // tried with a professional team, come last.
    void SpendTheYear() override {
        if (Life().age < Constants::Coach::COACH_MIN_AGE || Life().isJailed || hasRetired) return;
        // Another habit may have led into the career.
        if (const TeamPtr team = GetCoachedProTeam()) sport = team->sportType;
        if (Life().age >= lastAge) return Retire();
        MoveUp();
        const TeamPtr team = GetPlayerTeam(sport);
        if (!team || !OpenTeam()) return;
        // The number is worked out once, so the loop ends even if a press achieves nothing: with 4
        // allowed and 1 done, it presses at most 3 times.
        for (int left = GetMaxPracticesForTeam(*team) - GetPracticeCount(*team); left > 0 && Sees(TEAM); left--)
            TryAction("practiceBtn", TEAM);
        for (size_t left = team->upcomingMatchList.size(); left > 0 && Sees(TEAM); left--) {
            RestStarters(*team);
            // RestStarters turns to the Members tab, so the way back is taken before each match.
            player.Choose("tabButtons", "Matches");
            TryAction("playBtn", TEAM);
        }
        if (team->IsPro() && Sees(TEAM)) Trade();
        LeaveDialogs();
    }

private:
    const std::string& Name() const { return GetStaticData(sport).name; }
    bool OpenTeam() { return OpenTab("Hobby", "Community") && TryAction(fmt::format("View {} Team", Name()), TEAM); }
    void LeaveOwnTeam() {
        if (OpenTeam()) TryAction("leaveBtn");
    }

    int Level() const { return GetPlayerCoachLevel(sport).GetCurrLevel(); }

    // The more a team asks, the more its coach learns.
    void MoveUp() {
        OpenDoorTo(Tier2Type::TEAM_COACH);
        // Ends up as the league of this sport that asks most within the coach's level. With
        // minimums of 1, 10 and 25 and a level of 12, it is the one of 10; among equals the first
        // stays. One must be in reach at any level, since the next lines read from it.
        const SportLeagueStaticData* league = nullptr;
        for (const SportLeagueStaticData& other : GetAllLeagueData())
            if (other.sportType == sport && other.coachLevelReqRange.min <= Level() &&
                (!league || other.coachLevelReqRange.min > league->coachLevelReqRange.min))
                league = &other;

        const TeamPtr own = GetPlayerTeam(sport);
        // This is the league in view, not the coach's own. With an amateur one in view, a coach
        // stays at a team of tier 2, or while below level 2. Otherwise the coach of a professional
        // team stays until 15 levels above what it asks: if that is 20, through level 34, and
        // looks around from 35.
        const bool isAmateur = IsAmateurLeague(league->sportLeagueType);
        // A professional has to leave before looking, and so waits until it is safe.
        if (own && (isAmateur ? own->tier == 2 || Level() < 2 : own->IsPro() && Level() < own->coachLevelReq + 15))
            return;
        if (own && own->IsPro() && FindBigMatch(GetLeagueBigMatchType(*own))) return;  // Nobody leaves before that.
        // An amateur team is kept while looking for a professional one, so a failed search doesn't
        // leave the coach without any.
        if (own && (isAmateur || own->IsPro())) LeaveOwnTeam();
        if (OpenLeagues(isAmateur) && TryAction(league->name, LIST) && Sees(LIST)) ApplyToBestTeam();
        LeaveDialogs();
    }

    bool OpenLeagues(bool isAmateur) {
        if (isAmateur)
            return OpenTab("Hobby", "Community") &&
                   TryAction(fmt::format("Find {} Team", Name()), "TwoButtonSelectionModal") &&
                   TryAction("Coach", LIST);
        ProgressionUtils::OnT2ButtonPressed(Tier2Type::TEAM_COACH);
        engine::Settle();
        return TryAction("Ok", LIST);
    }

    void ApplyToBestTeam() {
        const auto offers = RecordsOf<TeamOnOffer>(FieldAt<GenericListAdapter>("listAdapter").Data());
        // Teams out of reach score -1. If offers ask 5, 12 and 30 and the last is too much, the
        // scores are 5, 12 and -1, and row 1 is chosen. With nothing in reach a -1 still comes out
        // on top, so the requirement is checked again below.
        const auto best = std::ranges::max_element(offers, {}, [](const auto& offer) {
            return MeetsTeamCoachLevelReq(*offer->team) ? offer->team->coachLevelReq : -1;
        });
        if (best != offers.end() && MeetsTeamCoachLevelReq(*(*best)->team))
            TryAction(fmt::format("listAdapter.{}.selectBtn", best - offers.begin()));
    }

    void Trade() {
        player.Choose("tabButtons", "Members");
        if (!TryActionInAnyRow("memberList", "tradeBtn", TRADE) || !Sees(TRADE)) return;
        const auto& modal = dynamic_cast<SportTeamTradeModal&>(player.Front());
        const double available = PriceIn(modal.availableBudgetText.Get());
        const auto scouted = RecordsOf<SportTeamMemberListData>(modal.tradablePlayers.Data());
        // Takes the first that the budget covers, not the best. Its position in the list is also
        // the row to press.
        const auto best =
            std::ranges::find_if(scouted, [&](const auto& member) { return member->salary <= available; });
        if (best != scouted.end())
            TryAction(fmt::format("tradablePlayers.{}.selectBtn", best - scouted.begin()), TRADE);
    }

    std::vector<std::shared_ptr<SportTeamMemberListData>> MembersIn(const char* list) {
        return RecordsOf<SportTeamMemberListData>(FieldAt<GenericListAdapter>(list).Data());
    }

    // Swaps starters who need rest for the reserve in the best condition. The member list is read
    // again for each of them, since a swap may change its rows.
    void RestStarters(const SportTeam& team) {
        player.Choose("tabButtons", "Members");
        for (const Guid id : ZtUtils::GetValues(team.mainRosterMap)) {
            if (!NeedsRest(team, id)) continue;
            const auto members = MembersIn("memberList");
            const auto row = std::ranges::find(members, id, &SportTeamMemberListData::id) - members.begin();
            TryAction(fmt::format("memberList.{}.swapBtn", row), LIST);
            const auto reserves = MembersIn("listAdapter");
            const auto fittest = std::ranges::max_element(reserves, {}, &SportTeamMemberListData::positionCondition);
            // The empty list is tested first, because fittest points to nothing then.
            TryAction(
                reserves.empty() ? "closeBtn" : fmt::format("listAdapter.{}.selectBtn", fittest - reserves.begin()),
                TEAM);
        }
    }

    // Leaves the career if it is a coach's, then the sport's team if it can still be opened. This
    // is tried only once: hasRetired is set whatever came of the presses.
    void Retire() {
        if (Life().currentTier2 == Tier2Type::TEAM_COACH && OpenTab("Career", "Career") &&
            TryAction("actionBtn", "ButtonGridModal"))
            TryAction("Retire");
        LeaveOwnTeam();
        hasRetired = true;
    }

    bool AnswerOwnDialog() override {
        if (Sees(BUDGET)) return SetBudget();
        if (Sees(NEGOTIATION)) return Haggle();
        if (Title() == "Sponsor Offers")
            // The last may be for better teams only.
            return player.TryPress(fmt::format("listAdapter.{}.selectBtn",
                                               player.Fancies(10) ? CountRows("listAdapter") - 1 : 0)) ||
                   player.TryPress("closeBtn");
        if (Title() == "Add Sponsor Slot") return player.TryPress("Use Team Budget");
        if (Title() == "Remove Sponsor") return player.TryPress("Break Contract");
        if (Title() == "Team Practice") return player.TryPress("Ok");
        if (Title() == "Finalize Contract") return player.TryPress("Emigrate");
        if (Title() == "Professional") return player.TryPress(OKAY);
        return Title() == "Retire" && player.TryPress("Retire");
    }

    // A step at a time, since each may open a dialog of its own.
    bool SetBudget() {
        // Only the first look in a year comes in here, to start editing and refill the tries for
        // sponsors. Later looks go on below.
        if (budgetAge != Life().age) {
            budgetAge = Life().age;
            sponsorTries = 5;
            player.TryPress("Edit");
            if (player.Fancies(10)) return player.TryPress("expandSlotButton");
            if (player.Fancies(10)) return player.TryPress("teamSponsorsListComponent.0.selectBtn");
        }
        if (!player.Look("Save")) return player.TryPress("Confirm");
        const TeamPtr team = GetCoachedProTeam();
        // Taken slots come first, so with 2 deals the free one is row 2. The tries run down only
        // while a slot is free, and after 5 in a year the budget is saved with the slot empty.
        // Without that limit, offers that come to nothing could keep the coach here.
        if (HasFreeSponsorSlot(*team) && sponsorTries-- > 0)
            return player.TryPress(fmt::format("teamSponsorsListComponent.{}.selectBtn", team->sponsorDealData.size()));
        // Each share is at most 30 percent of the budget to split, so the three together stay
        // within 90.
        for (const char* share : {"recruitmentSlider", "healingSlider", "trainingSlider"})
            FieldAt<ui::Slider>(std::string(share) + ".slider")
                .Enter(GetBudgetToSplit(*team) * player.Pick(5, 30) / 100);
        return player.TryPress("Save");
    }

    // Sometimes moves the value before confirming: down in a trade, where the coach makes the
    // offer, and up otherwise. From 100, a draw of 10 gives 90 or 110. On the last round the value
    // is taken as it stands.
    bool Haggle() {
        auto& slider = FieldAt<ui::Slider>("negotiatedValueSlider.slider");
        const bool isTrade = player.Reads().find("What will you offer") != std::string::npos;
        if (player.Fancies(30) && FieldAt<ui::Slider>("negotiationsLeftTally").Get() > 1)
            slider.Enter(slider.Get() + (isTrade ? -1 : 1) * player.Pick(2, 15));
        return player.TryPress("confirmBtn");
    }

    // The base class is built first, so player is ready when these fields draw from it.
    SportType sport = player.Fancies(50) ? SportType::BASKETBALL : SportType::SOCCER;
    // A match takes as long as years without one, so nobody stays for life.
    const int lastAge = player.Pick(38, 46);
    int budgetAge = 0, sponsorTries = 0;
    bool hasRetired = false;
};

Task<TeamPtr> FindTeam(SportLeagueType league, int tier) {
    Life().age = std::max(Life().age, Constants::Coach::COACH_MIN_AGE);
    return FindTeamOfTier(league, tier);
}

void MakeCoach(Player&, Words& words) {
    MakeProCoach(GetBestSportLeague(words.Next() == "soccer" ? SportType::SOCCER : SportType::BASKETBALL), 1);
}

// The team is only borrowed: it stays in its league.
Task<> ShowWithTeam(void (*show)(TeamPtr)) {
    const TeamPtr team = co_await FindTeam(SportLeagueType::EURO, 1);
    // Must come before show, since ShowUnderfunded cuts the budget that is set here.
    SetBaseBudget(*team);
    show(team);
}

void ShowBudget(TeamPtr team) { Telling::Modals().Open<CoachBudgetModal>(Turn::AT_ONCE)->Init(team, false); }
void ShowUnderfunded(TeamPtr team) {
    team->baseBudget *= 0.8;
    ShowBudget(team);
}
// The captain is up for trade, and the empty list leaves nobody to get in return.
void ShowNobodyScouted(TeamPtr team) {
    const auto captain = GenerateMemberListData(team, team->teamCaptainId, team->mainRosterMap, {.tradeMode = true});
    Telling::Modals().Open<SportTeamTradeModal>(Turn::AT_ONCE)->Init({team, captain, {}});
}
void ShowOffers(TeamPtr team) { DisplaySportTeamSponsorOffers(team); }
void ShowTrade(TeamPtr team) { HandleAthleteTrade(team, team->teamCaptainId); }

const Enlist<Habit> HABITS = {{{}, "confirms the budget that it has", MakeHabit<Treasurer>},
                              {{"coach"}, "coaches its way up to a professional team", MakeHabit<Coach>}};

const Enlist<Command> COMMANDS = {{"procoach SPORT", "coaches a team of the top league", MakeCoach}};

const Enlist<Exhibit> EXHIBITS = {
    {"A coach's budget", [] { ShowWithTeam(ShowBudget); }, true},
    {"An underfunded team", [] { ShowWithTeam(ShowUnderfunded); }, true},
    {"Budget tiers", [] { ShowAllocationTierListModal(SportTeamBudgetAllocationType::HEALING, 2e6); }},
    {"Team sponsors", [] { ShowWithTeam(ShowOffers); }, true},
    {"A trade", [] { ShowWithTeam(ShowTrade); }, true},
    {"Nobody to trade for", [] { ShowWithTeam(ShowNobodyScouted); }, true},
};

}  // namespace

// Takes the short way into a coach's job, without going through the screens. The loop has to
// settle before the search has a result to read, and the contract has to be generated before it
// can be signed.
TeamPtr MakeProCoach(SportLeagueType league, int teamTier) {
    OpenDoorTo(Tier2Type::TEAM_COACH);
    const Task<TeamPtr> search = FindTeam(league, teamTier);
    engine::Settle();
    const TeamPtr team = search.Result();
    CoachLevel& level = Life().GetSportData().GetCoachData(team->sportType).coachLevel;
    // Only ever raised: a coach who already has more experience keeps it.
    level.exp = std::max(level.exp, level.GetExpForLevel(team->coachLevelReq - 1));
    // At home there, so that nothing is asked or paid.
    Life().displayCountry = Life().country = ZtUtils::GetCountryStringFromID(team->countryID);
    GenerateProTeamCoachContract(*team);
    team->proTeamCoachContract->SignContract();
    HandleBecomeTeamCoach(team);
    SetSportTeamBudgetAllocation(*team, {.ageGenerated = Life().age});
    team->coachSportTeamData.budgetSetThisYear = true;
    // Clears away whatever the steps above have opened, before the new state is shown and saved.
    Telling::Modals().DropAllModals();
    Telling::ShowAndSave();
    engine::Settle();
    return team;
}
