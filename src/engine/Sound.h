// Music and sound effects, named by their files in assets/. No call waits for a file or a device. Like Device, this is
// its own double: without a real window the game gets a plain Sound, which only notes what it was asked to play.
#pragma once
#include <memory>
#include <string>
#include <vector>

namespace engine {

struct Sound {
    virtual ~Sound() = default;

    // One piece at a time, round and round. The old one fades out first, and only the latest wish counts.
    virtual void PlayMusic(const std::string& file) { played.push_back(music = file); }
    virtual void StopMusic() { music.clear(); }
    // Once, over whatever else sounds.
    virtual void PlayEffect(const std::string& file) { played.push_back(file); }
    // On a voice of its own, which only another loop or StopEffects takes from it.
    virtual void PlayLoop(const std::string& file) { played.push_back(loop = file); }
    virtual void StopEffects() { loop.clear(); }
    // Silence, until all goes on from there. What is asked for meanwhile holds, but for effects: they are over by then.
    virtual void Pause(bool) {}
    // From 0 to 1.
    virtual void SetMusicVolume(double volume) { musicVolume = volume; }
    virtual void SetEffectsVolume(double volume) { effectsVolume = volume; }

    std::string music, loop;
    std::vector<std::string> played;
    double musicVolume = 1, effectsVolume = 1;
};

inline std::unique_ptr<Sound> sound = std::make_unique<Sound>();

// The Sound that is heard. It opens the device when the first thing plays, and stays silent where there is none.
// A file that is missing or damaged goes to Errors::Report, once.
std::unique_ptr<Sound> MakeSpeakers();

}  // namespace engine
