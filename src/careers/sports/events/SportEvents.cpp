/*
 * Plays out a life event in one of the teams where the player is an athlete, and carries out the
 * answer picked. HandleSportEvent draws a team and a teammate once, writes their first names into
 * the texts, and offers three answers. The picked one runs HandleSportEventResult, which settles
 * the player's place in the team first, then the bonds, happiness and charisma, and last a
 * possible injury. Each answer holds its own copy of the cast, so the story, the dialog and the
 * consequences speak of the same people.
 */
#include "careers/sports/events/SportEvents.h"

#include "careers/sports/PlayerSportsData.h"
#include "careers/sports/SportSwitches.h"
#include "careers/sports/SportsDialogs.h"
#include "careers/sports/coach/SportCoach.h"
#include "careers/sports/joining/Leaving.h"
#include "careers/sports/teams/Roster.h"
#include "careers/sports/teams/TeamStrength.h"
#include "core/diary/DiaryStory.h"
#include "core/texts/Figures.h"
#include "staticdata/ZtEvent.h"

using namespace Telling;
using namespace ZtUtils;

namespace SportsUtils {
namespace {

constexpr char COACH_NAME_REPLACE_STRING[] = "^coachName^", TEAMMATE_NAME_REPLACE_STRING[] = "^teammateName^";
constexpr int YOUNGEST_IN_A_STORY = 12;
// Both ends can be drawn. The first three come on top of the answer's own happiness: a kick that
// draws -15 with an answer that draws 4 ends at -11.
constexpr IntRange PROMOTION_JOY = {5, 10}, KICK_GRIEF = {-20, -10}, DEMOTION_GRIEF = {-10, -5}, INJURY = {5, 15};

std::vector<TeamPtr> TeamsAsAthlete() {
    std::vector<TeamPtr> teams = GetPlayerTeams();
    std::erase_if(teams, [](const TeamPtr& team) { return team->playerIsCoach; });
    return teams;
}

// Who the event is about.
struct Cast {
    // Needs a full cast, since it reads the coach and the teammate even for a text that names
    // neither.
    std::string Expand(const std::string& text) const {
        return Trim(ReplaceStrings(ReplaceAll(ReplaceAll(text, COACH_NAME_REPLACE_STRING, team->coach->GetFirstName()),
                                              TEAMMATE_NAME_REPLACE_STRING, teammate->GetFirstName())));
    }

    TeamPtr team;
    std::shared_ptr<Athlete> teammate;
};

Cast SetupForSportEvent(const ZtEvent::SportEventData& choices) {
    const TeamPtr team = GetRandomFromList(TeamsAsAthlete());
    // The cast is drawn before the answer is known, so a single answer that asks for a starter
    // narrows the draw for all three. It matters only while the player is on the bench.
    const bool needsStarter = team->IsPlayerBenched() && (choices.posAction.getStarter ||
                                                          choices.negAction.getStarter || choices.neuAction.getStarter);
    std::vector<std::shared_ptr<Athlete>> teammates;
    for (const auto& [id, athlete] : team->allTeamMembersMap)
        if (!needsStarter || team->IsMemberInMainRoster(id)) teammates.push_back(athlete);
    return {team, GetRandomFromList(teammates)};
}

struct Turnabout {
    std::string line = {}, icon = {};
    IntRange happiness = {0, 0};
};

// At most one of promotion, dismissal and demotion.
Turnabout HandlePlaceInTeam(const TeamPtr& team, const SportEventAction& action) {
    // The place decides what can happen: a starter can only be demoted, and somebody on the bench
    // can be promoted or kicked. The kick is rolled only after the promotion has failed, so a high
    // promoteChance also makes a kick rarer.
    if (!team->IsPlayerBenched()) {
        if (!Switches().alwaysPromoDemoKick && !HandleWholeRoll(action.demoteChance)) return {};
        ReplacePlayerFromMainRoster(*team);
        // The swap may leave the player in the lineup. Then nothing has changed, and nothing is
        // told.
        if (!team->IsPlayerBenched()) return {};
        return {StringRed("I was demoted from the starting lineup of " + team->name), "red_arrow_down_outlined",
                DEMOTION_GRIEF};
    }
    if (Switches().alwaysPromoDemoKick || HandleWholeRoll(action.promoteChance)) {
        PutPlayerInMainRoster(*team);
        return {StringGreen("I was promoted to the starting lineup of " + team->name), "green_arrow_outlined",
                PROMOTION_JOY};
    }
    if (!HandleWholeRoll(action.kickChance)) return {};
    // Leaves without a dialog or diary line of its own, because the line returned below tells of
    // it within the event's result.
    HandleLeaveSportsTeam(team, false);
    return {StringRed("I was kicked from " + team->name), "kick", KICK_GRIEF};
}

// Makes the changes and returns the lines about them. They show what each call gives back, not
// what the answer asked for.
std::string ChangeBonds(const Cast& cast, const SportEventAction::Calculated& change) {
    std::string lines;
    const auto note = [&](const std::string& label, int actual) { lines += OnNewLine(ChangeLine(label, actual)); };
    const auto closenessOf = [](const Person& person) {
        return AppendPossessiveForName(person.GetFirstName()) + " Closeness";
    };
    note(cast.team->name + " Team Synergy", cast.team->ChangeTeamSynergy(change.teamSynergyChange));
    note(closenessOf(*cast.team->coach), cast.team->ChangeCoachCloseness(change.coachClosenessChange));
    if (change.teammateClosenessChange != 0)
        note(closenessOf(*cast.teammate), cast.teammate->ChangeCloseness(change.teammateClosenessChange));
    return lines;
}

void HandleSportEventResult(const Cast& cast, const SportEventAction& action, const std::string& icon) {
    // An earlier dialog of the year may have ended it.
    const bool isStillInTeam = GetPlayerTeam(cast.team->sportType) == cast.team;
    // Somebody who is out of the team by now can't be promoted, demoted or kicked there. The bonds
    // and the stats below change all the same.
    const Turnabout turn = isStillInTeam ? HandlePlaceInTeam(cast.team, action) : Turnabout();
    // The lineup may just have changed, so the cached strength has to follow.
    UpdateCachedRosterStrength(*cast.team);
    const std::string outcome = turn.line.empty() ? "" : "\n" + turn.line, bonds = ChangeBonds(cast, action.calculated);

    const int happiness =
        RandomRangeInclusive(turn.happiness) + RandomRangeInclusive(action.happinessMin, action.happinessMax);
    const int charisma = RandomRangeInclusive(action.charismaMin, action.charismaMax);
    // StatLine() is handed no amounts, so these changes have to be made before the dialog's text
    // is put together.
    if (happiness != 0) ChangeHappiness(happiness);
    if (charisma != 0) StatChange::ChangeStat(Stat::charisma, charisma);

    Modals().CreateEventResultModal(cast.Expand(action.resultString) + outcome + "\n" + bonds + OnNewLine(StatLine()),
                                    turn.icon.empty() ? icon : turn.icon);
    // An answer without a text in the past tense is told with the dialog's text. The stats are
    // left out here.
    Conclude(cast.Expand(action.resultPastString.empty() ? action.resultString : action.resultPastString) + outcome +
             bonds);
    if (!HandleWholeRoll(action.injuryChance)) return;
    // One draw serves both losses: an 8 means body damage of 8 and 8 less health.
    const int injury = RandomRangeInclusive(INJURY);
    BodyDataUtils::HandleRandomPlayerBodyDamage(injury, {}, true, true);
    StatChange::ChangeStat(Stat::health, -injury);
    // The injury has told of its loss already.
    StatChange::instance->changeHistory.erase(Stat::health);
}

}  // namespace

bool CanHaveSportEvent() { return Life().age >= YOUNGEST_IN_A_STORY && !TeamsAsAthlete().empty(); }

void HandleSportEvent(const ZtEvent& event) {
    // The last athlete's team may be gone since CanHaveSportEvent() was asked, and the draw below
    // needs at least one.
    if (TeamsAsAthlete().empty()) return;
    // Throws for an event without sport data, so only sport events may come here.
    const ZtEvent::SportEventData& answers = event.eventSportData.value();
    const Cast cast = SetupForSportEvent(answers);
    const std::string story = cast.Expand(event.eventString);
    // The dialog speaks to the player as "you", while the diary tells the same story as "I".
    const DiaryStory inDiary(SecondToFirstPerson(story));

    std::vector<EventChoice> choices;
    for (const SportEventAction* answer : {&answers.posAction, &answers.negAction, &answers.neuAction}) {
        // Everything is captured by value, because an answer may be picked after this function has
        // returned, when `event` and `cast` may no longer exist.
        const auto choose = [cast, action = *answer, icon = event.eventIcon, inDiary] {
            inDiary.GoOn([&] { HandleSportEventResult(cast, action, icon); });
            // A year saves when it ends.
            if (!EventsManager::instance->IsAdvancing()) ShowAndSave();
        };
        choices.push_back({cast.Expand(answer->actionString), choose, answer});
    }
    Modals().CreateEventModal(event.eventTitle, story, event.eventIcon, std::move(choices), {}, event.eventImgURL);
}

}  // namespace SportsUtils
