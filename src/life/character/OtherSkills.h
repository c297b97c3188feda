// What somebody has trained: traits, sport skills and music skills.
// The default constructors draw nothing and are for loading. A map that is empty is filled when it is first asked for.
#pragma once
#include "careers/music/skills/MusicSkills.h"
#include "careers/sports/skills/SportSkills.h"
#include "life/character/traits/Trait.h"
#include "util/Fields.h"

#include <map>
#include <memory>

struct SportModifier;
enum class SportModifierType;

struct OtherSkills {
    using SportModifiers = OrderedMap<SportModifierType, std::shared_ptr<SportModifier>>;

    static std::shared_ptr<OtherSkills> Create();
    virtual ~OtherSkills() = default;

    // Experience worth level 1 to 3 in every trait.
    void InitTraitsMap();
    OrderedMap<Trait, double>& GetTraits();
    void SetTraits(OrderedMap<Trait, double> traits) { traitExpMap = std::move(traits); }

    // A beginner's levels in that sport, and none in the others.
    virtual void InitSportSkillsMap(std::optional<SportType> sport = {});
    SportSkillMap& GetSportSkillsMap();
    void SetSportSkillsMap(SportSkillMap skills) { sportSkillMap = std::move(skills); }
    void SetSportSkillLevel(SportSkillType skill, int level) { GetSportSkillsMap()[skill] = level; }
    SportModifiers& GetSportModifiers(SportType sport) { return sportModifiers[sport]; }
    // Every skill, with what the modifiers add to it.
    SportSkillMap GetEffectiveSportSkillsMap();

    MusicSkillExpMap& GetMusicSkillExpDict();
    void SetMusicSkillExpDict(MusicSkillExpMap skills) { musicSkillExpDict = std::move(skills); }

    MusicSkillExpMap musicSkillExpDict;
    OrderedMap<Trait, double> traitExpMap;
    SportSkillMap sportSkillMap;
    std::map<SportType, SportModifiers> sportModifiers;
    FIELDS(musicSkillExpDict, traitExpMap, sportSkillMap, sportModifiers)

protected:
    void Generate();
};

// The player also has trait points, each of which buys one level of a sport skill.
struct PlayerOtherSkills : OtherSkills {
    static std::shared_ptr<PlayerOtherSkills> Create();

    // The player starts every sport from nothing.
    void InitSportSkillsMap(std::optional<SportType> sport = {}) override;

    // All the points that the traits are worth, as if none had been spent.
    void InitTraitPointsMap();
    OrderedMap<Trait, int>& GetAvailablePointsMap();
    void SetAvailablePointsMap(OrderedMap<Trait, int> points) { availableTraitPointsMap = std::move(points); }
    int GetAvailablePointsForTrait(Trait trait) { return GetAvailablePointsMap()[trait]; }
    void AddAvailablePointsForTrait(Trait trait, int points) { GetAvailablePointsMap()[trait] += points; }
    bool HasSpentPoints();

    OrderedMap<Trait, int> availableTraitPointsMap;
    int numTraitResets = 0;
    DERIVED_FIELDS(OtherSkills, availableTraitPointsMap, numTraitResets)
};
