/*
 * Checks which piece of music a situation calls for, when a piece starts or falls silent, and how
 * effects, clicks and volumes reach the sound engine. The choice is tested as a plain function of
 * a Situation. The other tests drive the manager or the controls and then read what the engine's
 * sound object noted: the current music, the loop, the volumes and the list of what was played.
 */
#include "core/EventsManager.h"
#include "engine/Preferences.h"
#include "engine/Sound.h"
#include "support/LifeTest.h"
#include "ui/AudioManager.h"
#include "ui/AudioUtils.h"

using AudioUtils::Situation;
using engine::sound;
using testing::ElementsAre;

namespace {

using Audio = LifeTest;
using AudioAtTheTitle = GameTest;

AudioManager& Manager() { return *AudioManager::instance; }

Situation Musician(MusicGenre genre, double level) {
    return {.career = Tier2Type::MUSICIAN, .topGenre = {{genre, level}}};
}

}  // namespace

TEST(ChoiceOfMusic, FollowsJailThenTheCareer) {
    using enum BGMType;
    const std::tuple<const char*, Situation, std::optional<BGMType>> cases[] = {
        {"an ordinary life", {}, main_bgm},
        {"a leader at war, in jail", {.isJailed = true, .career = Tier2Type::LEADER, .isAtWar = true}, jail_bgm},
        {"a leader at war", {.career = Tier2Type::LEADER, .isAtWar = true}, leader_war_bgm},
        {"a leader at peace", {.career = Tier2Type::LEADER}, leader_bgm},
        {"a war that others lead", {.career = Tier2Type::CEO, .isAtWar = true}, ceo_bgm},
        {"a coach", {.career = Tier2Type::TEAM_COACH}, pro_sport},
        {"a golfer", {.career = Tier2Type::GOLF}, main_bgm},
        {"a musician without a genre", {.career = Tier2Type::MUSICIAN}, std::nullopt},
        {"a level that rounds to 2", Musician(MusicGenre::JAZZ, 1.5), musician_bgm_jazz},
        {"a beginner", Musician(MusicGenre::JAZZ, 1.49), musician_bgm_rnb},
        {"a genre without music", Musician(MusicGenre::IDOL, 9), musician_bgm_rnb},
    };
    for (const auto& [who, situation, wanted] : cases) EXPECT_EQ(AudioUtils::GetBgmType(situation), wanted) << who;
}

// The main piece already runs, so the first call adds nothing to the list. The hero's piece and
// the jail's add one each, the repeated call in jail none, and the stop lets the same jail piece
// start once more: three entries.
TEST_F(Audio, APieceStartsAnewOnlyAfterAChangeOrAStop) {
    EXPECT_EQ(sound->music, "music/main_bgm.ogg");
    sound->played.clear();
    Manager().SelectBGM();
    Life().currentTier2 = Tier2Type::HERO;
    Manager().SelectBGM();
    Life().isJailed = true;
    Manager().SelectBGM();
    Manager().SelectBGM();
    Manager().StopBgm();
    Manager().SelectBGM();
    EXPECT_THAT(sound->played, ElementsAre("music/hero_bgm.ogg", "music/jail_bgm.ogg", "music/jail_bgm.ogg"));
}

TEST_F(Audio, DeathIsSilentUntilTheNextLife) {
    // With a year still left, PlayerDeath ends nothing and the music goes on.
    Life().anotherYearsLeft = 1;
    EventsManager::instance->PlayerDeath();
    EXPECT_EQ(sound->music, "music/main_bgm.ogg") << "Nobody has died";

    Life().anotherYearsLeft = 0;
    EventsManager::instance->PlayerDeath(false, "old age");
    player.AnswerAll();
    Manager().SelectBGM();  // As a ghost hunt does that ended badly.
    EXPECT_EQ(sound->music, "");
    player.NewLife();
    EXPECT_EQ(sound->music, "music/main_bgm.ogg");
}

// The second argument asks for a loop, the third for its end. The applause in between asks for
// neither and leaves the drum roll running.
TEST_F(Audio, ALoopRunsUntilAnEffectAsksToStopIt) {
    Manager().LoadSFXByType(SFXType::musician_drum_roll, true);
    Manager().LoadSFXByType(SFXType::musician_applause_small);
    EXPECT_EQ(sound->loop, "sounds/musician_drumroll.ogg");
    Manager().LoadSFXByType(SFXType::musician_award_presentation, false, true);
    EXPECT_EQ(sound->loop, "");
    EXPECT_EQ(sound->played.back(), "sounds/musician_tada.ogg");
}

// A click on a locked button and a value set by code make no sound. A click on an open button and
// a toggle entered as by the player make one each.
TEST_F(AudioAtTheTitle, OnlyWhatThePlayerUsesClicks) {
    ui::Button button, locked;
    ui::Toggle toggle;
    locked.SetInteractable(false);
    locked.Click();
    toggle = true;
    EXPECT_THAT(sound->played, testing::IsEmpty());
    button.Click();
    toggle.Enter(false);
    EXPECT_THAT(sound->played, ElementsAre("sounds/button.ogg", "sounds/button.ogg"));
}

// A setting of 0 to 100 is halved for the engine: 42.7 gives 0.2135 at once, but only the whole 42
// is stored, so a restart brings 0.21. A stored 9000 is held to 100, which gives 0.5.
TEST_F(AudioAtTheTitle, VolumesStartQuietAndAreRemembered) {
    EXPECT_EQ(sound->musicVolume, 0.375);
    EXPECT_EQ(sound->effectsVolume, 0.375);
    Manager().ChangeBgmVolume(42.7);
    Manager().ChangeSFXVolume(0);
    EXPECT_DOUBLE_EQ(sound->musicVolume, 0.2135);
    player.Restart();
    EXPECT_EQ(Manager().currBGMVolume, 42);
    EXPECT_EQ(sound->musicVolume, 0.21);
    EXPECT_EQ(sound->effectsVolume, 0);

    engine::Preferences::SetInt(AudioManager::PREF_VOL_BGM, 9000);
    Manager().LoadVolumeSettings();
    EXPECT_EQ(sound->musicVolume, 0.5);
}
