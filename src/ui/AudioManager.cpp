/*
 * Turns events in the life and presses on controls into calls on engine::sound. The constructor
 * loads the stored volumes and hooks the click sound onto buttons and switches. After that,
 * SelectBGM asks AudioUtils which piece fits, and LoadBGMByType starts it only if it differs from
 * the one remembered in currBGMType. Volume changes go both to the preferences and to the sound
 * engine, so they are heard at once and kept.
 */
#include "ui/AudioManager.h"

#include "core/GameData.h"
#include "engine/Preferences.h"
#include "engine/Screen.h"
#include "engine/Sound.h"
#include "ui/AudioUtils.h"
#include "util/Rounding.h"

namespace {

constexpr int DEFAULT_VOLUME = 75, FULL_VOLUME = 100;
// What a full slider gives, so that music and many effects together still have room.
constexpr double SYSTEM_MAX_VOLUME = 0.5;

// The clamp comes before the scaling: 75 gives 0.75 * 0.5 = 0.375, and 150 gives 0.5 just as 100
// does.
double ShareOf(double volume) { return std::clamp(volume / FULL_VOLUME, 0.0, 1.0) * SYSTEM_MAX_VOLUME; }

}  // namespace

AudioManager::AudioManager() {
    LoadVolumeSettings();
    // The handler that was there before is captured before it is replaced, and runs after the
    // click sound, so whoever hooked in earlier is still called.
    ui::Button::onAnyClick = [this, others = ui::Button::onAnyClick](const ui::Button& button) {
        PlayGenericButtonSound();
        if (others) others(button);
    };
    ui::Enterable::onAnySwitch = [this, others = ui::Enterable::onAnySwitch] {
        PlayGenericButtonSound();
        if (others) others();
    };
}

AudioManager::~AudioManager() {
    StopBgm();
    StopSfx();
}

void AudioManager::SelectBGM() {
    if (HasLife() && Life().isDead) return StopBgm();  // Nothing plays over an obituary.
    // Without a life the default situation has no career, which leads to main_bgm.
    const auto situation = HasLife() ? AudioUtils::SituationOf(Life()) : AudioUtils::Situation{};
    if (const auto type = AudioUtils::GetBgmType(situation)) LoadBGMByType(*type);
}

void AudioManager::LoadBGMByType(BGMType bgmType) {
    // Without this check each call of SelectBGM would start the same piece again. StopBgm clears
    // currBGMType, so that a stopped piece can be started anew.
    if (currBGMType == bgmType) return;
    currBGMType = bgmType;
    engine::sound->PlayMusic(AudioUtils::FileOf(bgmType));
}

void AudioManager::StopBgm() {
    currBGMType.reset();
    engine::sound->StopMusic();
}

void AudioManager::LoadSFXByType(SFXType sfxType, bool shouldLoop, bool stopBeforePlaying) {
    if (stopBeforePlaying) StopSfx();
    const std::string file = AudioUtils::FileOf(sfxType);
    shouldLoop ? engine::sound->PlayLoop(file) : engine::sound->PlayEffect(file);
}

void AudioManager::StopSfx() { engine::sound->StopEffects(); }

void AudioManager::PlayGenericButtonSound() { engine::sound->PlayEffect(AudioUtils::GENERIC_BUTTON_SFX); }

void AudioManager::PlayAchievedAchievementSFX() { engine::sound->PlayEffect(AudioUtils::ACHIEVED_ACHIEVEMENT_SFX); }

void AudioManager::PlayClaimAchievementSFX() { engine::sound->PlayEffect(AudioUtils::CLAIM_ACHIEVEMENT_SFX); }

void AudioManager::LoadVolumeSettings() {
    currBGMVolume = engine::Preferences::GetInt(PREF_VOL_BGM, DEFAULT_VOLUME);
    currSFXVolume = engine::Preferences::GetInt(PREF_VOL_SFX, DEFAULT_VOLUME);
    engine::sound->SetMusicVolume(ShareOf(currBGMVolume));
    engine::sound->SetEffectsVolume(ShareOf(currSFXVolume));
}

void AudioManager::ChangeBgmVolume(double value) {
    currBGMVolume = ToInt(value);
    engine::Preferences::SetInt(PREF_VOL_BGM, currBGMVolume);
    engine::sound->SetMusicVolume(ShareOf(value));
}

void AudioManager::ChangeSFXVolume(double value) {
    // The whole number is remembered and stored, while the engine gets the value as it came in.
    currSFXVolume = ToInt(value);
    engine::Preferences::SetInt(PREF_VOL_SFX, currSFXVolume);
    engine::sound->SetEffectsVolume(ShareOf(value));
}
