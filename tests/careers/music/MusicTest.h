// Night Oven, a musician of 20 who has just begun, with money in the bank and the career's panel open.
#pragma once
#include "careers/CareerTest.h"
#include "careers/music/MusicSwitches.h"
#include "careers/music/MusicianData.h"
#include "careers/music/songs/Song.h"
#include "engine/Preferences.h"
#include "ui/tabs/PanelType.h"
#include "ui/tabs/TabManager.h"
#include "util/ZtUtils/Constants.h"

struct MusicTest : CareerTest {
    MusicTest() {
        engine::Preferences::SetInt(ZtUtils::PREF_HELP_VIEWED_MUSICIAN, 1);
        Life().money = 1'000'000;
        Enter(Tier2Type::MUSICIAN);
        player.Type("nameInput", "Night Oven");
        player.Press("Start Career");
        player.AnswerAll();
        OpenPage("Career");
    }

    static MusicianData& Musician() { return MusicianUtils::SafeGetMusicianData(); }
    // A rock song that is out, and has no plays yet.
    static std::shared_ptr<Song> AddSingle(std::string name, int quality) {
        const auto song = std::make_shared<Song>();
        song->id = Guid::NewGuid();
        song->name = std::move(name);
        song->genre = MusicGenre::ROCK;
        song->quality = quality;
        song->isReleased = true;
        return Musician().releasedSongs[song->id] = song;
    }
    // "Career", "Records", "Perform" or "Charts", as it is now.
    void OpenPage(const std::string& page) {
        TabManager::instance->CloseAllPanels();
        TabManager::instance->ToggleTab(PanelType::CAREER);
        player.Choose("tabButtons", page);
    }
};
