#include "engine/qt/Mixer.h"

#include "engine/Files.h"
#include "util/Errors.h"

#include <SDL.h>
#include <fmt/format.h>

// A function of the library, with the type that its header gives it.
#define CALL(function) reinterpret_cast<decltype(&function)>(library.resolve(#function))

namespace engine {
namespace {

constexpr int SAMPLE_RATE = 44100, STEREO = 2, BUFFER_FRAMES = 1024;
constexpr int VOICES = 16, LOOP_VOICE = 0, ANY_VOICE = -1, ALL_VOICES = -1;
constexpr int ONCE = 0, FOR_EVER = -1;
// Several skills may rise at once, and ask for as much applause.
constexpr std::chrono::milliseconds BETWEEN_LIKE_EFFECTS(50);
constexpr int MUSIC_FADE_OUT_MS = 600, MUSIC_FADE_IN_MS = 400, EFFECT_FADE_MS = 80;

int StepsOf(double volume) { return int(std::lround(std::clamp(volume, 0.0, 1.0) * MIX_MAX_VOLUME)); }

void IgnoreComplaint(const char*, int, const char*, int, const char*, ...) {}

// Without a sound card, Linux's sound library prints a page of complaints.
void HushAlsa() {
    using SetHandler = int (*)(decltype(&IgnoreComplaint));
    if (const auto set = QLibrary::resolve("asound", 2, "snd_lib_error_set_handler"))
        reinterpret_cast<SetHandler>(set)(IgnoreComplaint);
}

}  // namespace

std::unique_ptr<Mixer> Mixer::Open() {
    std::unique_ptr<Mixer> mixer(new Mixer);
    QLibrary& library = mixer->library;
    if (!library.load()) return nullptr;
    HushAlsa();
    // SDL would take Ctrl+C and the system's request to end, and nobody reads its events.
    CALL(SDL_SetHint)(SDL_HINT_NO_SIGNAL_HANDLERS, "1");
    if (CALL(Mix_OpenAudio)(SAMPLE_RATE, AUDIO_S16SYS, STEREO, BUFFER_FRAMES) != 0) return nullptr;
    CALL(Mix_AllocateChannels)(VOICES);
    CALL(Mix_ReserveChannels)(LOOP_VOICE + 1);
    return mixer;
}

Mixer::~Mixer() {
    if (!library.isLoaded()) return;
    if (music) {
        CALL(Mix_HaltMusic)();  // Freeing alone would wait for the end of a fade.
        CALL(Mix_FreeMusic)(music);
    }
    for (const auto& [file, clip] : clips) CALL(Mix_FreeChunk)(clip);
    CALL(Mix_CloseAudio)();
    CALL(Mix_Quit)();
    CALL(SDL_Quit)();
    CALL(SDL_TLSCleanup)();  // It keeps what went wrong for each thread.
}

bool Mixer::ChangeMusic() {
    if (playingMusic != wantedMusic && !playingMusic.empty()) {
        playingMusic.clear();
        if (music) CALL(Mix_FadeOutMusic)(MUSIC_FADE_OUT_MS);
    }
    if (!playingMusic.empty()) return false;
    if (isPaused) {  // A fade would wait, too. The next piece begins when the pause ends.
        CALL(Mix_HaltMusic)();
        return false;
    }
    if (CALL(Mix_PlayingMusic)()) return true;

    if (music) CALL(Mix_FreeMusic)(std::exchange(music, nullptr));
    playingMusic = wantedMusic;
    if (playingMusic.empty()) return false;
    music = CALL(Mix_LoadMUS)(AssetPath(playingMusic).c_str());
    if (!music || CALL(Mix_FadeInMusic)(music, FOR_EVER, MUSIC_FADE_IN_MS) != 0) ReportUnplayable(playingMusic);
    return false;
}

void Mixer::PlayEffect(const std::string& file) {
    Mix_Chunk* clip = Clip(file);
    const auto now = Clock::now();
    if (!clip || isPaused || now - begun[file] < BETWEEN_LIKE_EFFECTS) return;
    begun[file] = now;
    // When every voice is busy, one more wouldn't be heard anyway.
    const int voice = CALL(Mix_PlayChannel)(ANY_VOICE, clip, ONCE);
    CALL(Mix_Volume)(voice, MIX_MAX_VOLUME);  // One that ended while it faded has left the voice quiet.
}

void Mixer::PlayLoop(const std::string& file) {
    Mix_Chunk* clip = Clip(file);
    if (!clip) return;
    CALL(Mix_HaltChannel)(LOOP_VOICE);  // Ends a fade, which gives the voice its volume back.
    CALL(Mix_PlayChannel)(LOOP_VOICE, clip, FOR_EVER);
    if (isPaused) CALL(Mix_Pause)(LOOP_VOICE);
}

void Mixer::StopEffects() {
    begun.clear();
    CALL(Mix_FadeOutChannel)(ALL_VOICES, EFFECT_FADE_MS);
}

void Mixer::Pause(bool shouldPause) {
    isPaused = shouldPause;
    isPaused ? CALL(Mix_PauseMusic)() : CALL(Mix_ResumeMusic)();
    isPaused ? CALL(Mix_Pause)(ALL_VOICES) : CALL(Mix_Resume)(ALL_VOICES);
}

void Mixer::SetMusicVolume(double volume) { CALL(Mix_VolumeMusic)(StepsOf(volume)); }

// Over all voices, so that the end of a fade can't bring an older volume back.
void Mixer::SetEffectsVolume(double volume) { CALL(Mix_MasterVolume)(StepsOf(volume)); }

Mix_Chunk* Mixer::Clip(const std::string& file) {
    const auto [entry, isNew] = clips.try_emplace(file);
    if (isNew) entry->second = CALL(Mix_LoadWAV)(AssetPath(file).c_str());
    if (!entry->second) ReportUnplayable(file);
    return entry->second;
}

void Mixer::ReportUnplayable(const std::string& file) {
    if (reported.insert(file).second)
        Errors::Report(fmt::format("LOAD AUDIO FAIL: {} can't be played: {}", file, CALL(SDL_GetError)()));
}

}  // namespace engine
