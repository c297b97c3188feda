// Plays the music that fits the life, the effects that the areas ask for and the click of every control, at the
// volumes that the player has chosen.
#pragma once
#include "ui/AudioTypes.h"
#include "util/BnSingletonManager.h"

#include <optional>

class AudioManager : public BnSingletonManager<AudioManager> {
public:
    static constexpr char PREF_VOL_BGM[] = "BGM Volume", PREF_VOL_SFX[] = "SFX Volume";

    AudioManager();
    ~AudioManager() override;

    // To be called whenever the life's situation may have changed. A piece that still fits plays on.
    void SelectBGM();
    void LoadBGMByType(BGMType bgmType);
    void StopBgm();

    // A loop runs until StopSfx, `stopBeforePlaying` or the next loop.
    void LoadSFXByType(SFXType sfxType, bool shouldLoop = false, bool stopBeforePlaying = false);
    void StopSfx();
    void PlayGenericButtonSound();
    void PlayAchievedAchievementSFX();
    void PlayClaimAchievementSFX();

    // Volumes go from 0 to 100.
    void LoadVolumeSettings();
    void ChangeBgmVolume(double value);
    void ChangeSFXVolume(double value);
    int currBGMVolume = 0, currSFXVolume = 0;

private:
    std::optional<BGMType> currBGMType;
};
