/*
 * Builds the whole program in one constructor and takes it apart in the destructor. Make creates
 * each manager, keeps it alive in one vector and notes its OnAwake if it has one; the tables of
 * tabs, life steps, years, careers and ledger are handed over as soon as their owner exists. The
 * awakenings run once the last manager is made, so an OnAwake may reach any other manager.
 * Teardown first cuts the callbacks and screens that could still call into managers, then destroys
 * the managers from last to first.
 */
#include "app/Game.h"

#include "app/CareerTable.h"
#include "app/LedgerTable.h"
#include "app/LifeStepTables.h"
#include "app/TabTable.h"
#include "app/YearTable.h"
#include "careers/ceo/CEOManager.h"
#include "careers/creator/TuberManager.h"
#include "careers/criminal/CriminalManager.h"
#include "careers/hero/HeroManager.h"
#include "careers/leader/LeaderManager.h"
#include "careers/music/MusicianManager.h"
#include "careers/sports/SportsManager.h"
#include "core/EventsManager.h"
#include "core/GameController.h"
#include "core/generations/GenerationsManager.h"
#include "core/stats/PlayerStatsManager.h"
#include "core/stats/StatChange.h"
#include "engine/Device.h"
#include "engine/Http.h"
#include "engine/Loop.h"
#include "engine/Preferences.h"
#include "life/activities/hobbies/HobbyManager.h"
#include "life/activities/jail/JailManager.h"
#include "life/activities/misc/MiscManager.h"
#include "life/activities/school/EducationManager.h"
#include "life/activities/work/CareerManager.h"
#include "life/assets/AssetManager.h"
#include "life/assets/HomeManager.h"
#include "life/character/SkillsManager.h"
#include "life/character/avatar/AvatarManager.h"
#include "life/fame/FameManager.h"
#include "life/people/SocialManager.h"
#include "meta/ads/AdsHelper.h"
#include "meta/lifepoints/LifePointsManager.h"
#include "meta/notifications/NotificationsManager.h"
#include "meta/settings/SettingsManager.h"
#include "meta/tutorial/FTUEManager.h"
#include "online/FirebaseHelper.h"
#include "online/GameServicesHelper.h"
#include "online/NetworkManager.h"
#include "online/RemoteConfigHelper.h"
#include "online/ReportingManager.h"
#include "progression/SpecialCareers.h"
#include "progression/achievements/AchievementManager.h"
#include "save/SaveDataManager.h"
#include "save/cloud/CloudServicesHelper.h"
#include "staticdata/DatabaseHelper.h"
#include "ui/AppScreen.h"
#include "ui/AudioManager.h"
#include "ui/Palette.h"
#include "ui/Pictures.h"
#include "ui/home/HomeScreenManager.h"
#include "ui/modal/ModalManager.h"
#include "ui/title/MainMenuManager.h"
#include "util/Chance.h"
#include "util/Errors.h"

// The folderClaim member is declared first, so it is constructed before this body runs and
// destroyed after the managers are gone.
Game::Game(uint64_t seed) {
    // Seeded before the first Make, so that whatever a manager draws while it is made already
    // follows from the seed.
    Chance::Seed(seed);
    engine::Preferences::Reload();

    // Made in this order, and taken down in the opposite one.
    Make<AppScreen>();

    // What the game stands on.
    Make<ModalManager>();
    Make<DatabaseHelper>();

    // Saves and online services.
    Make<SaveDataManager>();
    Make<FirebaseHelper>();
    Make<GameServicesHelper>();
    Make<NetworkManager>();
    Make<RemoteConfigHelper>();
    Make<ReportingManager>();
    Make<CloudServicesHelper>();

    // The frame of the interface.
    Make<AudioManager>();
    Make<MainMenuManager>();
    Make<HomeScreenManager>();
    Make<TabManager>();
    // Most managers that the rows name do not exist yet. That works because a row holds functions
    // that look their manager up when called; a row that called into a later manager while the
    // table is built would fail here.
    TabManager::instance->SetTabs(MakeTabTable());

    // The life.
    Make<GameController>();
    GameController::instance->steps = MakeLifeSteps();
    Make<StatChange>();
    Make<PlayerStatsManager>();
    Make<EventsManager>();
    SetUpYear(*EventsManager::instance);
    Make<GenerationsManager>();

    // Body and people.
    Make<AvatarManager>();
    Make<SkillsManager>();
    Make<SocialManager>();

    // Achievements and the doors to the careers.
    Make<AchievementManager>();
    Make<SpecialCareers>();
    // This is the table that lookups by type use later; the one that AddCareerTabs made for its
    // flags is already gone.
    SpecialCareers::instance->rows = MakeCareerTable();

    // Life points and ads.
    Make<LifePointsManager>();
    Make<AdsHelper>();

    // School, work and jail.
    Make<EducationManager>();
    Make<CareerManager>();
    Make<JailManager>();

    // Free time.
    Make<HobbyManager>();
    Make<MiscManager>();

    // Homes, vehicles and money.
    Make<AssetManager>();
    AssetManager::instance->ledger = MakeLedger();
    Make<HomeManager>();

    // Fame.
    Make<FameManager>();

    // Video creator and chief executive.
    Make<TuberManager>();
    Make<CEOManager>();

    // Crime boss and super hero.
    Make<CriminalManager>();
    Make<HeroManager>();

    // Leader.
    Make<LeaderManager>();

    // Music.
    Make<MusicianManager>();

    // Sports.
    Make<SportsManager>();

    // Tutorial and settings.
    Make<FTUEManager>();
    Make<SettingsManager>();
    Make<NotificationsManager>();

    // The exchange leaves the member empty and the loop owns the list, which dies when the loop
    // ends. Each entry shares ownership of its manager, so a list left in the member would keep
    // those managers alive past their pop_back in the destructor.
    for (const auto& awaken : std::exchange(awakenings, {})) awaken();
}

Game::~Game() {
    // The pause handler gets a last call while every manager still stands, and is then replaced
    // with an empty function, so that a later pause calls nothing that is gone.
    engine::device->onPause();
    engine::device->onPause = [] {};
    engine::http->CancelAll();
    engine::DropEverything();
    Errors::onLost = nullptr;
    ui::Button::onAnyClick = nullptr;
    ui::Enterable::onAnySwitch = nullptr;
    // The screens are let go here, ahead of the loop below, so that their destructors can still
    // reach the managers.
    AppScreen::instance->scene = nullptr;
    AppScreen::instance->dialogs.Clear();
    AppScreen::instance->guide = nullptr;
    AppScreen::instance->overlays.Clear();
    while (!managers.empty()) {
        // Called before each manager goes and once more after the loop, so it also follows each
        // manager's destructor, the last one included.
        engine::DropEverything();
        managers.pop_back();
    }
    engine::DropEverything();
}

void Game::Start() { MainMenuManager::instance->Open(); }

std::shared_ptr<ui::Screen> Game::Screen() const {
    // Shares ownership with the first manager while pointing at the AppScreen. This relies on
    // AppScreen being the first Make: with another manager in front, the pointer would keep the
    // wrong object alive.
    return {std::shared_ptr<void>(managers.front()), AppScreen::instance};
}

engine::Style Game::Style() {
    return {.color = [](std::string_view name) { return PALETTE.Named(name); }, .picture = Pictures::Resolve};
}

template <class Manager> void Game::Make() {
    auto manager = std::make_shared<Manager>();
    // The check is made at compile time, so a manager without a callable OnAwake is skipped
    // silently; a private one counts as missing too.
    if constexpr (requires { manager->OnAwake(); }) awakenings.push_back([manager] { manager->OnAwake(); });
    // A shared_ptr<void> remembers how to delete the type it was made with, so pop_back still runs
    // the right destructor.
    managers.push_back(std::move(manager));
}
