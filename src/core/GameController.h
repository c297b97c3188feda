// Holds the current life and the account, and brings new lives into being.
// For the records alone, Life() in GameData.h and Account() in SecureGameData.h are shorter.
#pragma once
#include "core/LifeSteps.h"
#include "progression/Tier2Type.h"
#include "util/BnSingletonManager.h"

#include <memory>
#include <optional>
#include <string>

struct SecureGameData;

// What the player chose in the character creator.
struct CharacterCreation {
    std::string firstName, lastName, gender, country;
    std::optional<Tier2Type> selectedTier2;  // The career to be born into.
};

class GameController : public BnSingletonManager<GameController> {
public:
    // How often a generator draws again when what it drew is taken.
    static constexpr int maxListRetry = 10;

    GameController();

    // New lives. None of these saves or shows the life: the caller goes on with ResetGameUIState and GenerateWorld.

    // `onCreated` runs once the new life is the current one, `onClosed` when the player leaves without one.
    void ShowCharCreation(std::function<void()> onCreated, std::function<void()> onClosed = {});
    // Without a choice, chance decides. When it throws, the life before is still the current one.
    void NewGame(const std::optional<CharacterCreation>& charData = {});
    // False when it failed: the player was told, and the life that ended is still the current one.
    bool NewGameAsChild(const Child& child, int chosenAge);
    // Ends when the world is ready. A failure is reported, and never reaches the caller.
    Task<> GenerateWorld(bool showLoading, bool forceGen);

    // Shows the current life everywhere: when the game scene opens, and whenever gameData was replaced.
    void ResetGameUIState();

    // Adds the time since the last call, or since the life was shown, to its play time.
    void WriteCurrentPlaytime();
    void TogglePerformanceMode(bool flag);

    std::shared_ptr<GameData> gameData;  // None until the first life is made or loaded.
    std::shared_ptr<SecureGameData> secureGameData;
    LifeSteps steps;

    const std::string applicationVersion;
    const std::string betaBuildString;  // Empty in a release.
    bool isBeta = false;
    bool disableWhatsNew = false;
    bool startingGame = false;   // While the creator is open.
    bool isFirstLaunch = false;  // The title screen began this life.

private:
    // Persons and faces read the current life as they are made, so `build` sees the new one there. Nothing else runs
    // meanwhile, and a failure puts the old one back.
    void ReplaceLife(const std::function<void(GameData&)>& build);
    // What every life starts with, whoever it is. It needs its name, gender, country and age.
    static void BeginLife(GameData& life, const Child* heir);
    // "female", in its colour.
    static std::string GenderWord(const GameData& life);

    std::optional<double> playingSince;
};
