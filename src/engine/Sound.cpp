#include "engine/Sound.h"

#include "engine/qt/Mixer.h"

#include <condition_variable>
#include <functional>
#include <mutex>
#include <thread>

namespace engine {
namespace {

constexpr std::chrono::milliseconds WHILE_FADING(20);

// Hands each wish to a thread of its own, which opens the device and reads the files.
class Speakers : public Sound {
public:
    void PlayMusic(const std::string& file) override { Play(&Mixer::WantMusic, file); }
    void StopMusic() override {
        Ask([](Mixer& mixer) { mixer.WantMusic({}); });
    }
    void PlayEffect(const std::string& file) override { Play(&Mixer::PlayEffect, file); }
    void PlayLoop(const std::string& file) override { Play(&Mixer::PlayLoop, file); }
    void StopEffects() override { Ask(&Mixer::StopEffects); }
    void Pause(bool shouldPause) override {
        Ask([shouldPause](Mixer& mixer) { mixer.Pause(shouldPause); });
    }
    void SetMusicVolume(double volume) override {
        Ask([volume](Mixer& mixer) { mixer.SetMusicVolume(volume); });
    }
    void SetEffectsVolume(double volume) override {
        Ask([volume](Mixer& mixer) { mixer.SetEffectsVolume(volume); });
    }

private:
    using Wish = std::function<void(Mixer&)>;

    void Play(void (Mixer::*play)(const std::string&), const std::string& file) {
        Ask([play, file](Mixer& mixer) { (mixer.*play)(file); });
        if (!thread.joinable()) thread = std::jthread([this](std::stop_token stop) { Work(stop); });
    }

    void Ask(Wish wish) {
        const std::lock_guard guard(lock);
        wishes.push_back(std::move(wish));
        asked.notify_one();
    }

    void Work(std::stop_token stop) {
        const auto mixer = Mixer::Open();
        for (bool isFading = false; !stop.stop_requested();) {
            const std::vector<Wish> taken = TakeWishes(stop, isFading);
            if (!mixer) continue;
            for (const Wish& wish : taken) wish(*mixer);
            isFading = mixer->ChangeMusic();
        }
    }

    std::vector<Wish> TakeWishes(std::stop_token stop, bool isFading) {
        std::unique_lock guard(lock);
        const auto hasWishes = [this] { return !wishes.empty(); };
        isFading ? asked.wait_for(guard, stop, WHILE_FADING, hasWishes) : asked.wait(guard, stop, hasWishes);
        return std::exchange(wishes, {});
    }

    std::mutex lock;
    std::condition_variable_any asked;
    std::vector<Wish> wishes;
    std::jthread thread;
};

}  // namespace

std::unique_ptr<Sound> MakeSpeakers() { return std::make_unique<Speakers>(); }

}  // namespace engine
