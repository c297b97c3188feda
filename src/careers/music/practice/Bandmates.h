// The members of the player's group who come along to a lesson or a practice. Without any, the player is alone.
#pragma once
#include "careers/music/skills/MusicSkills.h"
#include "util/Task.h"

#include <memory>
#include <optional>
#include <string>

struct Person;
enum class MusicianIcon;

struct Bandmates {
    // Both give nothing when the player thinks better of it, and ask nothing of a solo artist.
    // Asks whom to invite, with a line on what their number changes.
    static Task<std::optional<Bandmates>> Invite(const char* advice);
    // Asks first whether to invite any, with a line on each answer.
    static Task<std::optional<Bandmates>> AskWhether(const char* title, const char* withGroup, const char* solo,
                                                     MusicianIcon soloIcon, const char* advice);

    explicit operator bool() const { return !members.empty(); }
    // The members who come pay for a studio and share what is gained in it.
    int CountSharing() const { return std::max(1, int(members.size())); }
    // "with 2 group members", or "alone".
    std::string Describe() const;

    // Gives the line that tells of it, after a line break.
    std::string GrowCloser() const;
    // What is learned is multiplied by it.
    double GetClosenessBonus(double perCloseness) const;
    // Nothing for a bonus of 1. `whose` is "your" or "my".
    static std::string TellOfBonus(double bonus, const char* session, const char* whose);
    void LearnWithPlayer(MusicSkillType skill, double gain) const;

    std::vector<std::shared_ptr<Person>> members;
};
