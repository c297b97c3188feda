// Every file that the game can ask for, decoded by the library that will play it.
#include "engine/Files.h"
#include "ui/AudioUtils.h"
#include "util/ZtUtils/Enums.h"

#include <SDL.h>
#include <SDL_mixer.h>
#include <gtest/gtest.h>

namespace {

constexpr int RATE = 44100, FULL_SCALE = 32768;

struct Measures {
    double seconds, peak, loudness, loudestMoment;
};

// One step of the weighting that broadcasters measure loudness with.
struct Filter {
    // The call keeps its memory in first and second, so one Filter serves one unbroken signal. The
    // new first needs the old second, hence the order of the two updates.
    double b0, b1, b2, a1, a2, first = 0, second = 0;

    double operator()(double in) {
        const double out = b0 * in + first;
        first = b1 * in - a1 * out + second;
        second = b2 * in - a2 * out;
        return out;
    }
};

double Lufs(double power) { return 10 * std::log10(power) - 0.691; }

Measures Measure(const int16_t* samples, size_t frames) {
    // 44100 / 40 is cut to 1102 frames, about 25 ms, so a moment of four steps lasts about a tenth
    // of a second.
    constexpr size_t STEP = RATE / 40, STEPS_IN_MOMENT = 4;
    // The spare entries take the unfinished last step and leave at least one full moment to look
    // at, however short the clip.
    std::vector<double> steps(frames / STEP + STEPS_IN_MOMENT);
    double* energy = steps.data();
    int peak = 0;
    // Samples alternate between left and right. Each side gets fresh filters, so the end of one
    // doesn't ring into the start of the other, while both add to the same steps.
    for (const int side : {0, 1}) {
        Filter head{1.53084, -2.65098, 1.16908, -1.66366, 0.71260}, lows{1, -2, 1, -1.98917, 0.98920};
        for (size_t frame = 0; frame < frames; frame++) {
            const int sample = samples[2 * frame + side];
            if (sample * sample > peak * peak) peak = std::abs(sample);
            const double heard = lows(head(double(sample) / FULL_SCALE));
            energy[frame / STEP] += heard * heard;
        }
    }
    double loudest = 0;
    for (auto step = steps.begin(); step + STEPS_IN_MOMENT <= steps.end(); step++)
        loudest = std::max(loudest, std::accumulate(step, step + STEPS_IN_MOMENT, 0.0));
    // The power of both sides is summed, not averaged, hence the division by frames alone. Pure
    // silence gives minus infinity, which passes a peak limit but fails the loudness checks.
    return {double(frames) / RATE, 20 * std::log10(double(peak) / FULL_SCALE),
            Lufs(std::accumulate(steps.begin(), steps.end(), 0.0) / frames), Lufs(loudest / (STEP * STEPS_IN_MOMENT))};
}

struct SoundFiles : testing::Test {
    SoundFiles() {
        setenv("SDL_AUDIODRIVER", "dummy", true);
        // Allowing no changes holds the mixer to 16-bit stereo at RATE. Mix_LoadWAV converts clips
        // to that format, so Decode can read abuf as int16_t pairs: 176400 bytes make 44100
        // frames, or one second.
        EXPECT_EQ(Mix_OpenAudioDevice(RATE, AUDIO_S16SYS, 2, 256, nullptr, 0), 0) << SDL_GetError();
    }
    ~SoundFiles() override {
        Mix_CloseAudio();
        Mix_Quit();
        SDL_Quit();
    }

    static Measures Decode(const std::string& file) {
        const std::unique_ptr<Mix_Chunk, decltype(&Mix_FreeChunk)> clip(Mix_LoadWAV(engine::AssetPath(file).c_str()),
                                                                        Mix_FreeChunk);
        if (!clip) throw std::runtime_error(file + " doesn't decode: " + SDL_GetError());
        return Measure(reinterpret_cast<const int16_t*>(clip->abuf), clip->alen / (2 * sizeof(int16_t)));
    }
};

struct MusicFiles : SoundFiles, testing::WithParamInterface<BGMType> {};

}  // namespace

TEST_P(MusicFiles, AreEquallyLoudAndDoNotClip) {
    const std::string file = AudioUtils::FileOf(GetParam());
    SCOPED_TRACE(file);
    const Measures piece = Decode(file);
    EXPECT_NEAR(piece.seconds, 55, 15);
    EXPECT_LT(piece.peak, -1);
    EXPECT_NEAR(piece.loudness, -20, 1);
}
INSTANTIATE_TEST_SUITE_P(, MusicFiles, testing::ValuesIn(ZtUtils::GetEnumValues<BGMType>()));

TEST_F(SoundFiles, EffectsAreHeardButNeitherStartleNorClip) {
    std::vector<std::string> files = {AudioUtils::ACHIEVED_ACHIEVEMENT_SFX, AudioUtils::CLAIM_ACHIEVEMENT_SFX};
    for (const SFXType type : ZtUtils::GetEnumValues<SFXType>()) files.push_back(AudioUtils::FileOf(type));
    for (const std::string& file : files) {
        const Measures effect = Decode(file);
        EXPECT_LT(effect.peak, -1) << file;
        EXPECT_NEAR(effect.loudestMoment, -19.5, 3.5) << file;
    }
    const Measures click = Decode(AudioUtils::GENERIC_BUTTON_SFX);
    EXPECT_LT(click.seconds, 0.15);
    // This allows -29 to -25, below the -23 that is the least for the effects above.
    EXPECT_NEAR(click.loudestMoment, -27, 2);
}
