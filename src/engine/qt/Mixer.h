// The sound device, through SDL2_mixer. Its calls may take long, and all come from one thread.
#pragma once
#include <SDL_mixer.h>

#include <QLibrary>
#include <chrono>
#include <map>
#include <set>
#include <string>

namespace engine {

class Mixer {
public:
    // Nothing where the machine can't make a sound.
    static std::unique_ptr<Mixer> Open();
    ~Mixer();

    // The piece that is to play from now on; none for silence.
    void WantMusic(const std::string& file) { wantedMusic = file; }
    // Takes the next step towards that piece. True while an old one still fades, and another call is needed.
    bool ChangeMusic();
    void PlayEffect(const std::string& file);
    void PlayLoop(const std::string& file);
    void StopEffects();
    void Pause(bool shouldPause);
    void SetMusicVolume(double volume);
    void SetEffectsVolume(double volume);

private:
    using Clock = std::chrono::steady_clock;

    Mixer() = default;
    // A clip stays loaded, so that none is ever taken from under a voice that still plays it.
    Mix_Chunk* Clip(const std::string& file);
    void ReportUnplayable(const std::string& file);

    // Linking the library would load some forty others before the first picture.
    QLibrary library{"SDL2_mixer-2.0", 0};
    Mix_Music* music = nullptr;
    std::string playingMusic, wantedMusic;
    std::map<std::string, Mix_Chunk*> clips;
    std::map<std::string, Clock::time_point> begun;  // The effects since the last stop.
    bool isPaused = false;
    std::set<std::string> reported;
};

}  // namespace engine
