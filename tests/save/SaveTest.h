// What the tests of saving share: lives to save, a look at the disk, and ways to hurt it.
#pragma once
#include "core/GameController.h"
#include "core/GameData.h"
#include "core/SecureGameData.h"
#include "save/SaveDataManager.h"
#include "save/SaveFiles.h"
#include "save/SaveSlotUtils.h"
#include "support/GameTest.h"
#include "ui/home/HomeScreenManager.h"

#include <sys/resource.h>

#include <csignal>

// No file can grow beyond that many bytes while this lives.
struct FullDisk {
    explicit FullDisk(rlim_t room = 100) {
        getrlimit(RLIMIT_FSIZE, &before);
        const rlimit limit{room, before.rlim_max};
        std::signal(SIGXFSZ, SIG_IGN);
        setrlimit(RLIMIT_FSIZE, &limit);
    }
    ~FullDisk() { setrlimit(RLIMIT_FSIZE, &before); }

    rlimit before{};
};

inline void Damage(const engine::Path& path) { engine::WriteFile(path, engine::ReadFile(path).value().substr(0, 64)); }

inline engine::Path BackupOf(const DataSaver::Place& place) { return place.path.string() + ".bac"; }

// The saves in the private folder, in alphabetical order.
inline std::set<std::string> SaveFileNames() {
    std::set<std::string> names;
    for (const engine::Path& file : std::filesystem::directory_iterator(engine::PrivateFolder()))
        if (file.string().find(".dat") != std::string::npos) names.insert(file.filename());
    return names;
}

template <class T> std::shared_ptr<T> ReadSave(const engine::Path& path) {
    return DataSaver::DeserializeCloudByteArray<T>(engine::ReadFile(path).value());
}

inline std::shared_ptr<GameData> LifeOnDisk(int slotID = 0) {
    return ReadSave<GameData>(SaveFiles::OfLife(slotID).path);
}
inline std::shared_ptr<SecureGameData> AccountOnDisk() { return ReadSave<SecureGameData>(SaveFiles::OfAccount().path); }

// Ada's life in slot 0, saved and on screen.
struct SaveTest : GameTest {
    SaveTest() { BeginLife("Ada", 0); }

    static SaveDataManager& Saves() { return *SaveDataManager::instance; }

    void BeginLife(const std::string& name, int slotID) {
        Account().currentSaveSlot = slotID;
        GameController::instance->NewGame(CharacterCreation{name, "Obi", "female", "Ghana"});
        SaveSlotUtils::UpdateCurrentSaveSlot();
        ShowLife();
        EXPECT_TRUE(Await(Saves().SaveNow()));
    }

    // Ends the game, lets `meanwhile` happen to its files, and starts it again. True when a life is back.
    bool Restart(const std::function<void()>& meanwhile = [] {}) {
        player.Quit();
        meanwhile();
        player.Restart();
        return HomeScreenManager::instance->IsOpen();
    }

    void ShowLife() {
        HomeScreenManager::instance->Open();
        engine::Settle();
    }
};
