// When a screen that is named here changes, its step changes with it.
#include "meta/tutorial/FTUEDataObj.h"

#include "careers/sports/skills/SportDetailsModal.h"
#include "life/activities/hobbies/HobbyManager.h"
#include "life/activities/hobbies/HobbyPanel.h"
#include "life/activities/work/CareerUtils.h"
#include "life/character/traits/TraitUtils.h"
#include "meta/lifepoints/LifePointsManager.h"
#include "progression/achievements/AchievementPanel.h"
#include "progression/achievements/AchievementUtils.h"
#include "ui/modal/ModalManager.h"
#include "ui/tabs/TabManager.h"

namespace {

using enum FTUEScreenType;

// The prompt of four steps that light a tab's button. The press itself goes to the tutorial's own
// button, which covers the whole screen, so the tab must be opened by the step: CAREER and ASSETS
// do it in their callback, while ACHIEVEMENT_TAB and TRAITS_TAB leave it to the preAction of the
// step after them.
constexpr char PRESS_TAB[] = "Press the tab to continue";
// FTUEManager::Advance compares this with the life's age for equality. At 17 the ASSETS tour
// begins; a life of 20 that has not seen its first step is not offered it.
constexpr int AGE_OF_ASSETS = 17;

// Makes an action for the table and opens nothing yet. The tab and page are captured by value,
// because the action runs long after this call has returned, and again each time the step is
// shown. Without a page it asks for page 0, as the steps about the Skills tab do.
ui::Action Open(PanelType tab, int page = 0) {
    return [=] { TabManager::instance->ToggleTab(tab, page); };
}

// Makes an action that opens the achievements and sets their filter to one career.
// ACHIEVEMENT_PATHS uses NONE before it lights the CEO filter; ACHIEVEMENT_UNLOCKS_PATHS then
// filters by CEO in its preAction, and its callback sets NONE again, so that the panel isn't left
// showing one career's goals.
ui::Action OpenAchievementsOf(Tier2Type career) {
    return [=] {
        TabManager::instance->ToggleTab(PanelType::ACHIEVEMENT);
        // Looked up when the action runs and not when the table is built, so the table doesn't
        // depend on a panel being there already.
        const auto panel = TabManager::instance->GetPanel<AchievementPanel>(PanelType::ACHIEVEMENT);
        // The panel takes a filter's index and not the career, so the career is translated first.
        panel->HandleFilterClick(AchievementUtils::GetFilterT2TypeIndex(career));
    };
}

// The preAction of TRAITS_ALLOCATE. The tab is opened even when the dialog is up already, so that
// the Skills panel is what lies beneath it.
void OpenSportSkills() {
    TabManager::instance->ToggleTab(PanelType::SKILLS);
    // The step names SportDetailsModal in liesOver, so it may begin while the player has that
    // dialog open. Without this check a second one would be asked for on top, and the sport that
    // the player was looking at would be covered by basketball.
    if (ModalManager::instance->Find<SportDetailsModal>()) return;
    // An example for a player who has no such dialog open. The sport agrees with the step's
    // basketball icon; change both together.
    SportsUtils::ShowSportDetailsModal({.sportType = SportType::BASKETBALL, .traitToAllocate = Trait::ACCURACY});
}

// Serves twice in a row: as the callback of LP_SHOP, where it does what the prompt promises, and
// as the preAction of LP_SHOP_PATH_ITEM, where it brings the shop back if the tour is taken up
// later. The second call can therefore come while the shop is already in front.
void OpenShop() { LifePointsManager::instance->ShowShop(LifePointsManager::PATH_ITEMS_TAB); }

}  // namespace

// The table is built on the first call and lives until the program ends, so references to its
// steps stay valid. The order of a tour comes from the next fields alone: MAIN leads through the
// achievements to LP_SHOP_PATH_ITEM, which has none and ends it. A type that is asked for or named
// in next needs an entry, since FTUEManager looks it up with at(), which throws otherwise. The
// next fields must not form a circle, or the search for the first unseen step would never end once
// those steps were seen.
const std::map<FTUEScreenType, FTUEDataObj>& FTUEScreenDataDict() {
    // clang-format off
    static const std::map<FTUEScreenType, FTUEDataObj> steps = {
    {MAIN, {.icon = "birthday_cake", .title = "A Year at a Time",
        .text = "<b>Age</b> is the door to your next year, and your diary tells what it brought. The windows beside it lead to "
                "everything else. Let's look into one.",
        .anchor = "advanceBtn", .closeAllPanels = true, .next = ACHIEVEMENT_TAB, .passesOn = false}},
    {ACHIEVEMENT_TAB, {.icon = "trophy", .title = "Achievements",
        .text = "They are under <b>Feats</b>. What you pull off in one life opens doors in the next, some to whole careers.",
        .anchor = "tabBtn:Feats", .toContinueString = PRESS_TAB, .tab = "Feats",
        .closeAllPanels = true, .next = ACHIEVEMENT_LIST}},
    {ACHIEVEMENT_LIST, {.icon = "chart_increasing", .title = "Lasting Goals",
        .text = "Your progress is kept when a life ends. Finish a goal to its last star, and claim a <b>life point</b> for it here.",
        .anchor = "achievementList", .tab = "Feats", .preAction = OpenAchievementsOf(Tier2Type::NONE), .next = ACHIEVEMENT_PATHS}},
    {ACHIEVEMENT_PATHS, {.icon = "briefcase", .title = "Special Careers",
        .text = "Chief executive, hero, crime boss and more: each has a filter that shows what it asks of you.",
        .anchor = ":CEO", .toContinueString = "Press the filter button to continue", .tab = "Feats",
        .preAction = OpenAchievementsOf(Tier2Type::NONE),
        .next = ACHIEVEMENT_UNLOCKS_PATHS}},
    {ACHIEVEMENT_UNLOCKS_PATHS, {.icon = "key", .title = "Unlocked for Good",
        .text = "Now only this career's goals are listed. Complete them all, and it is open to you in every life from then on.",
        .anchor = ":CEO", .showsPage = true, .toContinueString = "Press the filter button to continue", .tab = "Feats",
        .preAction = OpenAchievementsOf(Tier2Type::CEO), .callback = OpenAchievementsOf(Tier2Type::NONE),
        .next = LP_SHOP, .passesOn = false}},
    {LP_SHOP, {.icon = "lpbag", .title = "Life Points",
        .text = "Long lives and achievements earn them. They stay with you, and here you spend them.",
        .anchor = "lpShopBtn", .toContinueString = "Press the shop button to continue",
        .closeAllPanels = true, .callback = OpenShop,
        .next = LP_SHOP_PATH_ITEM}},
    {LP_SHOP_PATH_ITEM, {.icon = "old_key", .title = "Keys to Careers",
        .text = "Most special careers also take an item from this shelf. One is free, the hero's or the criminal's. "
                "Look around, close the shop and press <b>Age</b>.",
        .anchor = ":Special Career Items", .showsPage = true, .liesOver = "LifePointShopModal", .preAction = OpenShop}},

    {TRAITS_TAB, {.icon = "skills", .title = "You Are Growing",
        .text = "From now on you can see what your body is like, and what it is getting good at.",
        .anchor = "tabBtn:Skills", .toContinueString = PRESS_TAB, .tab = "Skills",
        .closeAllPanels = true, .next = TRAITS_TAB_HEIGHT_WEIGHT}},
    {TRAITS_TAB_HEIGHT_WEIGHT, {.icon = "straight_ruler", .title = "Height and Weight",
        .text = "Your height comes with the years. Your weight follows how you live, and costs you health only when it's far off.",
        .anchor = "heightWeightCard", .tab = "Skills", .preAction = Open(PanelType::SKILLS), .next = TRAITS_LIST}},
    {TRAITS_LIST, {.icon = "flexed_biceps", .title = "Traits",
        .text = "Hobbies and workouts give them experience, and every level earns points. <b>Allocate</b> them with the star.",
        .anchor = "allocateBtn", .toContinueString = "Press Allocate to continue", .tab = "Skills",
        .preAction = Open(PanelType::SKILLS), .next = TRAITS_ALLOCATE}},
    {TRAITS_ALLOCATE, {.icon = "basketball", .title = "From Traits to Skills",
        .text = "Each point buys one level of a skill in a sport. Nothing is spent until you press <b>Save</b>, and "
                "points keep: you can close this for now.",
        .anchor = "skillStatsAdapter", .tab = "Skills", .liesOver = "SportDetailsModal", .preAction = OpenSportSkills}},

    {HOBBY_TAB, {.icon = "hobby_icon", .title = "Free Time",
        .text = "You are old enough for hobbies. They train your traits, and now and then you meet somebody.",
        .anchor = "tabBtn:Hobby", .tab = "Hobby", .next = HOBBY_TAB_COMMUNITY}},
    {HOBBY_TAB_COMMUNITY, {.icon = "people_hugging", .title = "Community",
        .text = "Teams and music lessons. Whoever dreams of playing for a living starts here, and early.",
        .anchor = ":Community", .showsPage = true, .tab = "Hobby", .preAction = Open(PanelType::HOBBY, HobbyPanel::COMMUNITY),
        .next = HOBBY_TAB_ACTIVITES, .isLeftOut = [] { return HobbyManager::instance->communityRows.empty(); }}},
    {HOBBY_TAB_ACTIVITES, {.icon = "artist_palette", .title = "Activities",
        .text = "Things to do right now. Each says what it gives and what it takes.",
        .anchor = ":Activities", .showsPage = true, .tab = "Hobby", .preAction = Open(PanelType::HOBBY, HobbyPanel::ACTIVITIES),
        .next = HOBBY_TAB_SUBSCRIPTIONS}},
    {HOBBY_TAB_SUBSCRIPTIONS, {.icon = "calendar", .title = "Subscriptions",
        .text = "Once you are old enough, switch one on: it does you good every year, and you pay every year. <b>Diary</b> "
                "takes you back to your story.",
        .anchor = ":Subscriptions", .showsPage = true, .tab = "Hobby", .preAction = Open(PanelType::HOBBY, HobbyPanel::SUBSCRIPTIONS)}},

    {CAREER, {.icon = "career_icon", .title = "Time to Work",
        .text = "You are old enough for a job. A degree opens the better ones, and the special careers begin here too.",
        .anchor = "tabBtn:Career", .toContinueString = PRESS_TAB, .tab = "Career",
        .closeAllPanels = true, .callback = Open(PanelType::CAREER)}},
    {ASSETS, {.icon = "house_with_garden", .title = "Money of Your Own",
        .text = "The year's bills are here, and from 18 homes and vehicles too. And by 23 you need a home of your own.",
        .anchor = "tabBtn:Assets", .toContinueString = PRESS_TAB, .tab = "Assets",
        .closeAllPanels = true, .callback = Open(PanelType::ASSETS)}},

    // Nothing asks for these yet. Whoever does, from a team's dialog, passes skipModalQueueCheck.
    {SPORT_TEAM_SUMMARY, {.icon = "clipboard", .title = "Your Team",
        .text = "How the season stands, and how strong you are together."}},
    {SPORT_TEAM_TYPES, {.icon = "stadium", .title = "Kinds of Team",
        .text = "You start among amateurs. Stand out, and the clubs will call."}},
    {SPORT_TEAM_MEMBERS, {.icon = "busts_in_silhouette", .title = "Teammates",
        .text = "Who plays with you, and in which position.",
        .next = SPORT_TEAM_MEMBERS_STRENGTH}},
    {SPORT_TEAM_MEMBERS_STRENGTH, {.icon = "flexed_biceps", .title = "Strength",
        .text = "It comes from the skills that a position needs."}},
    {SPORT_TEAM_MATCHES, {.icon = "soccer_ball", .title = "Matches",
        .text = "Those that are to come, and how the last ones went."}},
    };
    // clang-format on
    return steps;
}

// FTUEManager::Advance goes through these in order and queues what is due, so when two tours are
// due at the same time the earlier entry is shown first. Only first steps belong here; the rest of
// a tour is found through next. Once its first step has been seen, a tour is taken up again at any
// age.
const std::vector<FTUETour>& FTUETours() {
    // MAIN has no age and is due at once. Three of the ages are the game's own limits, so those
    // tours move along when a limit is changed.
    static const std::vector<FTUETour> tours = {{MAIN},
                                                {TRAITS_TAB, TraitUtils::MIN_AGE_TRAITS},
                                                {HOBBY_TAB, HobbyUtils::MIN_AGE_HOBBY},
                                                {CAREER, CareerUtils::MIN_JOB_AGE},
                                                {ASSETS, AGE_OF_ASSETS}};
    return tours;
}
