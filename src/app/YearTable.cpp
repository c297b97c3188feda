/*
 * Sets out what happens when a year passes, as one ordered table of steps. Each step has a name, a
 * function, a condition on the life and the error context of its guard, and some are marked as not
 * to be made up for after a revival. SetUpYear gives the table to EventsManager along with the
 * server events. Order carries meaning: the birthday comes first, the old year is closed before
 * the new one begins, and the save slot, stats and open tab are updated after people, work and
 * careers have moved on. Conditions read the life they are given, while the steps work on Life()
 * and the managers.
 */
#include "app/YearTable.h"

#include "app/Made.h"
#include "careers/ceo/CEOManager.h"
#include "careers/hero/HeroManager.h"
#include "careers/leader/office/Office.h"
#include "careers/music/groups/Groups.h"
#include "careers/sports/SportsManager.h"
#include "careers/sports/season/WorldSeason.h"
#include "core/EventsManager.h"
#include "core/GameData.h"
#include "core/stats/PlayerStatsManager.h"
#include "life/activities/hobbies/HobbyManager.h"
#include "life/activities/jail/JailManager.h"
#include "life/activities/misc/MiscManager.h"
#include "life/activities/school/EducationManager.h"
#include "life/activities/work/CareerManager.h"
#include "life/assets/AssetManager.h"
#include "life/character/SkillsManager.h"
#include "life/character/avatar/AvatarManager.h"
#include "life/fame/socialmedia/SocialMediaUtils.h"
#include "life/people/SocialManager.h"
#include "meta/lifepoints/LifePointsManager.h"
#include "meta/tutorial/FTUEManager.h"
#include "online/NetworkManager.h"
#include "progression/SpecialCareers.h"
#include "save/SaveSlotUtils.h"
#include "ui/tabs/TabManager.h"

namespace {

// Conditions
constexpr auto ALWAYS = nullptr;
// The other conditions in this group all go through this one, so none of them holds for a dead
// player. A new condition should do the same, since a step that has one is taken to be for the
// living.
bool Alive(const GameData& life) { return !life.isDead; }
bool Jailed(const GameData& life) { return Alive(life) && life.isJailed; }
// Holds in exactly one year. A life that starts past AGE never meets it, which is why
// MissedFourteen exists.
template <int AGE> bool Turns(const GameData& life) { return Alive(life) && life.age == AGE; }
bool MayLearnToDrive(const GameData& life) {
    // The chance comes once: a player who is in jail, in a special career or heir to a company at
    // that age is not asked again a year later.
    return Turns<MiscManager::MIN_AGE_DRIVING>(life) && !life.InT2Career() && !life.inheritedCompany && !life.isJailed;
}
bool FollowsNews(const GameData& life) {
    // Starts in the year the player is 22, that year included. Leaders are left out for as long as
    // they hold the role.
    return Alive(life) && life.age >= 22 && life.currentTier2 != Tier2Type::LEADER;
}
bool HasRoomForStory(const GameData& life) {
    // The hero manager is consulted only for a life with heroData. For a hero who has met the
    // villain, the general event of that year is left out.
    return Alive(life) && !(life.heroData && HeroManager::instance->villainEncountered);
}
bool InheritsCompanies(const GameData& life) {
    // Asks for sixteen or more, not exactly sixteen, so an heir who is in jail at sixteen can
    // still get the offer in a later year, as long as inheritedCompany holds.
    return Alive(life) && life.age >= 16 && !life.isJailed && !life.InT2Career() && life.inheritedCompany;
}
// True at 25, 50, 75 and so on, and each time the step adds one to currLPGain. Age 0 would pass as
// well, unlike in DecadeInRole, which rules zero out.
bool QuarterCentury(const GameData& life) { return Alive(life) && life.age % 25 == 0; }
bool TurnsSixteenPlainly(const GameData& life) {
    // These are the same career and company terms that TurnSixteen checks for itself; change them
    // in both places.
    return Turns<16>(life) && !life.InT2Career() && !life.inheritedCompany;
}
// An heir who wakes up at fourteen or fifteen has missed that birthday, and is asked on the next. The diary begins on
// the day that they woke up.
bool MissedFourteen(const GameData& life) {
    // The empty check has to come before front() below, which is undefined on an empty diary.
    if (!Alive(life) || !life.isGenerations || life.newEventLog.empty()) return false;
    const int wokeUpAt = life.newEventLog.front().age;
    // With a first diary entry at 15 this holds at 16 and in no other year. With a first entry at
    // 13 it never holds, and the heir meets Turns<14> a year later instead.
    return wokeUpAt >= 14 && life.age == wokeUpAt + 1;
}
bool DecadeInRole(const GameData& life) {
    // True after 10, 20 or 30 years in the role; the check above zero keeps a newcomer, at 0, from
    // counting. A player who turns 50 in the tenth year of a role gets both points, since
    // QuarterCentury has a step of its own.
    return Alive(life) && life.InT2Career() && life.timeInRole > 0 && life.timeInRole % 10 == 0;
}

// Guards
constexpr char UNGUARDED[] = "";
// Shared by the steps from Refills to Trends, so an error report with this text does not tell
// which of them failed.
constexpr char YEAR_ENDS[] = "ERROR ON YEAR ENDS";

// After a revival
constexpr bool NEVER_LATE = false;

// Steps
template <class Manager> void Advance() { Made<Manager>().Advance(); }
// Turns a member function of EventsManager into a plain function without arguments, the form that
// a step takes. Its static functions need no wrapper and stand in the table as they are. The
// instance is read when the step runs.
template <void (EventsManager::*STEP)()> void Events() { (EventsManager::instance->*STEP)(); }

// Fixes the argument, so that the same question can serve the step for heirs who missed fourteen
// and the end of TurnFourteen.
void AskForFeelings() { SocialManager::instance->ChangeGenderPref(true); }

void TurnFourteen() {
    EventsManager::ComeOfAge("find love");
    AskForFeelings();
}

void TurnSixteen() {
    // Checked against Life() at the moment the step runs, on top of the condition in the table.
    if (Life().InT2Career() || Life().inheritedCompany) return;
    EventsManager::ComeOfAge("find a job", "career_icon");
}

void CountSafeYear() {
    // Stops at zero, so the count never goes negative. The step has no condition, so years that
    // pass after a death use it up too, and it stands before Old age, which therefore runs with
    // the count already lowered.
    if (Life().anotherYearsLeft > 0) Life().anotherYearsLeft--;
}

// After a death everybody else still grows older, for an heir or a revival. A revival brings the steps that have a
// condition, so what is done for the dead has none.
std::vector<YearStep> Steps() {
    using E = EventsManager;
    // clang-format off
    return {
        // Name            Step                                  Condition       Guard, by its error context
        {"Birthday",       Events<&E::HaveBirthday>,             ALWAYS,         "ERROR ON DEATH CHECK"},
        {"Awards",         [] { Life().awardsCeremonyYear++; },  ALWAYS,         UNGUARDED},
        {"Depression",     E::CheckHappiness,                    Alive,          UNGUARDED},
        {"Weight",         E::CheckWeight,                       Alive,          UNGUARDED},

        // The old year ends.
        {"Refills",        Advance<LifePointsManager>,           ALWAYS,         YEAR_ENDS},
        {"Career end",     SpecialCareers::YearEnd,              Alive,          YEAR_ENDS},
        {"Safe years",     CountSafeYear,                        ALWAYS,         YEAR_ENDS},
        {"Old age",        E::HandleOldAge,                      ALWAYS,         YEAR_ENDS},
        {"Tabs",           [] { TabManager::instance->ToggleJailState(Life().isJailed); }, ALWAYS, YEAR_ENDS},
        {"Diary",          Events<&E::AddNewEventLogEntry>,      Alive,          YEAR_ENDS, NEVER_LATE},
        {"Analytics",      E::FirebaseLogAge,                    ALWAYS,         YEAR_ENDS},
        {"Salary",         [] { CareerManager::instance->YearEnd(); }, Alive,    YEAR_ENDS},

        // The new one begins.
        {"Trends",         SocialMediaUtils::HandleSocialMediaAdvance, ALWAYS,   YEAR_ENDS},
        {"Fourteen",       TurnFourteen,                         Turns<14>,      UNGUARDED},
        {"Feelings",       AskForFeelings,                       MissedFourteen, UNGUARDED},
        {"Sixteen",        TurnSixteen,                          TurnsSixteenPlainly, UNGUARDED},

        {"Driver's test",  MiscManager::DriverTestEvent,         MayLearnToDrive, UNGUARDED},

        {"Born to it",     SpecialCareers::ComeOfAge,            Turns<16>,      UNGUARDED},
        {"Family business", [] { CEOManager::OfferInheritance(); }, InheritsCompanies, UNGUARDED},

        {"Of age",         AssetManager::ComeOfAge,              Turns<MIN_ASSETS_AGE>, UNGUARDED},

        {"Endowment",      Office::OfferInheritedNation,         Office::IsHeirOfAge, UNGUARDED},
        {"Avatar",         Advance<AvatarManager>,               ALWAYS,         "ERROR ON avatar advance"},
        {"Body",           Advance<PlayerStatsManager>,          Alive,          "ERROR ON PLAYERSTATS ADVANCE"},
        {"Skills",         Advance<SkillsManager>,               ALWAYS,         "ERROR ON SkillsManager ADVANCE"},
        {"Sports",         Advance<SportsManager>,               Alive,          "ERROR ON Sports ADV"},
        {"Leagues",        SportsUtils::WorldSportTeamsAdvance,  ALWAYS,         "ERROR ON Sports ADV"},

        {"Life event",     Events<&E::GetGeneralEvent>,          HasRoomForStory, "ERROR ON get general event", NEVER_LATE},
        {"War news",       Events<&E::RollCountryWarEvent>,      FollowsNews,    UNGUARDED, NEVER_LATE},
        {"Charity",        HobbyManager::HandleCharityAdvance,   Alive,          "ERROR ON charity"},
        {"Assets",         Advance<AssetManager>,                Alive,          "ERROR ON ASSET ADVANCE"},

        {"Education",      Advance<EducationManager>,            Alive,          "ERROR ON EDU ADV"},
        {"Job",            Advance<CareerManager>,               Alive,          "ERROR ON CAREER ADV"},
        {"People",         Advance<SocialManager>,               ALWAYS,         "ERROR ON SOCIAL ADV"},
        {"Family event",   Events<&E::TellFamilyEvent>,          Alive,          "ERROR ON get general event", NEVER_LATE},
        {"Hobbies",        Advance<HobbyManager>,                Alive,          "ERROR ON hobby advance"},
        {"Misc",           Advance<MiscManager>,                 Alive,          "ERROR ON misc advance"},

        {"Bandmates",      MusicianUtils::GroupMembersAdvance,   ALWAYS,         "ERROR ON t2 ADV"},
        {"Special career", SpecialCareers::Year,                 Alive,          "ERROR ON t2 ADV"},

        {"Save slot", SaveSlotUtils::UpdateCurrentSaveSlot, ALWAYS, UNGUARDED},
        {"Stats",          [] { PlayerStatsManager::instance->UpdatePlayerStats(); }, ALWAYS, UNGUARDED},
        {"Open tab",       [] { TabManager::instance->UpdateOpenTab(); }, ALWAYS, UNGUARDED},
        {"Life point",     [] { Life().currLPGain++; },          QuarterCentury, UNGUARDED},
        {"Career point",   [] { Life().currLPGain++; },          DecadeInRole,   UNGUARDED},

        {"Jail",           Advance<JailManager>,                 Jailed,         "ERROR ON JAIL ADV"},

        {"Tutorial",       Advance<FTUEManager>,                 Alive,          "ERROR ON FTUEManager ADV"},
    };
    // clang-format on
}

}  // namespace

// Called by the root right after EventsManager is made, when several managers in the table do not
// exist yet. Building the table only stores functions, so nothing here may call a step. Both lists
// are replaced, not added to, so a second call would not double the steps.
void SetUpYear(EventsManager& events) {
    events.yearSteps = Steps();
    events.serverEvents = NetworkManager::MakeServerEvents();
}
