// The real speakers, on a device that plays into nothing. The library is asked what sounds.
#include "engine/Sound.h"

#include "engine/Files.h"
#include "support/GameTest.h"

#include <SDL.h>
#include <SDL_mixer.h>

#include <atomic>
#include <filesystem>
#include <thread>

using namespace std::chrono_literals;

namespace {

constexpr char PIECE[] = "music/main_bgm.ogg", OTHER_PIECE[] = "music/jail_bgm.ogg";
constexpr char CLICK[] = "sounds/button.ogg", CHEER[] = "sounds/sport_cheer.ogg";

// Asks every 5 milliseconds and gives up after 10 seconds. The condition is tried before the clock
// is looked at, so it runs at least once, and what it does is repeated with each try.
bool Soon(const std::function<bool()>& condition) {
    for (const auto end = std::chrono::steady_clock::now() + 10s; !condition(); std::this_thread::sleep_for(5ms))
        if (std::chrono::steady_clock::now() > end) return false;
    return true;
}

struct Speakers : EngineTest {
    // The speakers are made before this body runs. The driver still counts, as the device is
    // opened only with the first sound.
    Speakers() { setenv("SDL_AUDIODRIVER", "dummy", true); }

    // Waits until the device is open, which a first sound brings about, and has the volume from before.
    bool Open() {
        speakers->SetMusicVolume(0.25);
        speakers->PlayEffect(CLICK);
        const auto isOpen = [] {
            // With -1, Mix_VolumeMusic only asks for the volume. The 0.25 from above is 32 of 128.
            return Mix_QuerySpec(nullptr, nullptr, nullptr) && Mix_VolumeMusic(-1) == MIX_MAX_VOLUME / 4;
        };
        return Soon(isOpen) && CatchUp();
    }
    static bool HasMusic() { return Mix_PlayingMusic(); }
    // Waits until all that was asked for before has been done.
    bool CatchUp() {
        // The mark must differ from the present volume, or it would seem to have arrived at once:
        // from 32 it goes to 128, and from 128 to 64. Requests are done in order, so once the mark
        // shows, those before it are done. The music volume is left changed.
        const int mark = Mix_VolumeMusic(-1) == MIX_MAX_VOLUME ? MIX_MAX_VOLUME / 2 : MIX_MAX_VOLUME;
        speakers->SetMusicVolume(double(mark) / MIX_MAX_VOLUME);
        return Soon([=] { return Mix_VolumeMusic(-1) == mark; });
    }
    // What comes out in the next tenth of a second.
    static bool IsHeard() {
        // Static and atomic, because the mixer calls listen from its audio thread and the listener
        // stays in place after this returns.
        static std::atomic<bool> isHeard;
        const auto listen = [](void*, Uint8* start, int size) {
            // Silence is all zeros here, so any other byte is sound.
            if (std::any_of(start, start + size, std::identity())) isHeard = true;
        };
        isHeard = false;
        Mix_SetPostMix(listen, nullptr);
        std::this_thread::sleep_for(100ms);
        return isHeard;
    }
    static bool HasVoices(int count) {
        return Soon([count] { return Mix_Playing(-1) == count; });
    }
    // Those that don't fade out.
    static int FullVoices() {
        int count = 0;
        // With -1, Mix_AllocateChannels only tells how many channels there are.
        for (int voice = 0; voice < Mix_AllocateChannels(-1); voice++)
            count += Mix_Playing(voice) && Mix_FadingChannel(voice) != MIX_FADING_OUT;
        return count;
    }

    std::unique_ptr<engine::Sound> speakers = engine::MakeSpeakers();
};

}  // namespace

TEST_F(Speakers, OnlyTheLatestWishForMusicCounts) {
    ASSERT_TRUE(Open());
    speakers->PlayMusic(PIECE);
    ASSERT_TRUE(Soon(HasMusic));

    // Asked for again while it fades, it comes back. A pause holds the fade, however slow this machine is.
    Mix_PauseMusic();
    speakers->StopMusic();
    // The fade must have begun before the piece is asked for again, or the stop might not have
    // been acted on yet.
    ASSERT_TRUE(Soon([] { return Mix_FadingMusic() == MIX_FADING_OUT; }));
    speakers->PlayMusic(PIECE);
    Mix_ResumeMusic();
    ASSERT_TRUE(Soon([] { return HasMusic() && Mix_FadingMusic() == MIX_NO_FADING; }));

    // Both wishes arrive while the old piece is held in its pause, so the second has to replace
    // the first.
    Mix_PauseMusic();
    speakers->PlayMusic(OTHER_PIECE);
    speakers->StopMusic();
    Mix_ResumeMusic();
    ASSERT_TRUE(Soon([] { return !HasMusic(); }));
    // Gives the other piece time to start by mistake, which a check made at once could miss.
    std::this_thread::sleep_for(100ms);
    EXPECT_FALSE(HasMusic());
}

TEST_F(Speakers, EffectsNeverEndALoop) {
    ASSERT_TRUE(Open());
    speakers->PlayLoop(CLICK);
    const auto playAll = [this] {
        for (const auto& effect : std::filesystem::directory_iterator(engine::AssetPath("sounds")))
            speakers->PlayEffect("sounds/" + effect.path().filename().string());
        return CatchUp();
    };
    // The first time, many may have ended before the last is loaded.
    ASSERT_TRUE(playAll() && playAll());
    // SDL_mixer has 8 channels unless it is told otherwise, so more must have been added.
    EXPECT_GT(Mix_Playing(-1), 8);
    // Channel 0 has the loop, which was the first to be asked for once the device was open.
    EXPECT_TRUE(Mix_Playing(0));

    speakers->SetEffectsVolume(0);
    speakers->StopEffects();
    EXPECT_TRUE(HasVoices(0));
}

TEST_F(Speakers, AnEffectThatManyAskForAtOnceIsHeardOnceButAgainAfterAStop) {
    ASSERT_TRUE(Open());
    // More than once, for a machine that stands still between two of the five.
    EXPECT_TRUE(Soon([this] {
        speakers->StopEffects();
        // Old voices may still be fading, so a new try waits until there are none.
        if (!HasVoices(0)) return false;
        for (int i = 0; i < 5; i++) speakers->PlayEffect(CHEER);
        return CatchUp() && FullVoices() == 1;
    }));
    speakers->StopEffects();
    speakers->PlayEffect(CHEER);
    ASSERT_TRUE(CatchUp());
    // The stopped cheer may still be fading out. It is not counted, so the 1 is the new one.
    EXPECT_EQ(FullVoices(), 1);
}

TEST_F(Speakers, AnEffectIsAsLoudAsEverAfterOneThatEndedWhileItFaded) {
    ASSERT_TRUE(Open());
    std::this_thread::sleep_for(30ms);  // The click has less left than the fade takes.
    speakers->StopEffects();
    ASSERT_TRUE(HasVoices(0));
    speakers->PlayEffect(CHEER);
    ASSERT_TRUE(CatchUp());
    // Asked about channel -1, the mixer gives the average of all channels, which is the maximum
    // only if none was left turned down by a fade.
    EXPECT_EQ(Mix_Volume(-1, -1), MIX_MAX_VOLUME);
}

TEST_F(Speakers, NothingIsHeardInAPauseAndAllGoesOnFromThere) {
    const auto place = [] { return Mix_GetMusicPosition(nullptr); };
    ASSERT_TRUE(Open());
    speakers->PlayMusic(PIECE);
    // More than a second in, so that going on from there can be told from a new start.
    ASSERT_TRUE(Soon([&] { return HasMusic() && place() > 1; }));
    speakers->Pause(true);
    ASSERT_TRUE(Soon([] { return !IsHeard(); }));
    // The cheer is asked for during the pause and has lapsed by its end, while the loop begins
    // then.
    speakers->PlayEffect(CHEER);
    speakers->PlayLoop(CLICK);
    ASSERT_TRUE(CatchUp());
    EXPECT_FALSE(IsHeard());
    speakers->Pause(false);
    EXPECT_TRUE(Soon(IsHeard));
    EXPECT_GT(place(), 1);
    EXPECT_TRUE(HasVoices(1)) << "Only the loop is still due.";

    speakers->Pause(true);
    speakers->StopEffects();
    speakers->PlayMusic(OTHER_PIECE);
    // The new piece takes over while paused, which shows in the position falling back below the
    // second that the old one had passed.
    EXPECT_TRUE(Soon([&] { return place() < 1; }));
    EXPECT_FALSE(IsHeard());
    speakers->Pause(false);
    EXPECT_TRUE(Soon([&] { return place() > 0.5 && IsHeard(); }));
}

TEST_F(Speakers, ABadFileIsReportedOnceAndTheRestPlays) {
    const engine::Path damaged = engine::PrivateFolder() / "damaged.ogg";
    // The first 200 bytes of a real piece, so the file begins like music and breaks off.
    engine::WriteFile(damaged, engine::ReadAsset(PIECE).substr(0, 200));
    ASSERT_TRUE(Open());
    speakers->PlayEffect("sounds/missing.ogg");
    speakers->PlayEffect("sounds/missing.ogg");
    speakers->PlayMusic(damaged);
    std::vector<std::string> reports;
    Soon([&] {
        // Taking the reports clears them, so they are gathered over the tries. The outcome of Soon
        // is not needed, as the check below judges what has come.
        std::ranges::move(Errors::TakeReported(), std::back_inserter(reports));
        return reports.size() >= 2;
    });
    EXPECT_THAT(reports, testing::ElementsAre(testing::HasSubstr("missing.ogg"), testing::HasSubstr("damaged.ogg")));
    speakers->PlayMusic(PIECE);
    EXPECT_TRUE(Soon(HasMusic));
}

TEST_F(Speakers, AreSilentWithoutADevice) {
    // Replaces the driver that the constructor chose. This works because no sound has been asked
    // for yet, so Open() must not be called here.
    setenv("SDL_AUDIODRIVER", "none at all", true);
    speakers->PlayMusic(PIECE);
    speakers->PlayLoop(CHEER);
    speakers->StopEffects();
    // Ends the speakers before the reports are taken, so that one made on the way out would count
    // as well.
    speakers = nullptr;
    EXPECT_THAT(Errors::TakeReported(), testing::IsEmpty());
}
