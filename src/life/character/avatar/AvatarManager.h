// Gives everybody a face, and lets it age: all that happens to a look without the player's hand.
#pragma once
#include "life/character/avatar/AvatarData.h"
#include "util/BnSingletonManager.h"
#include "util/Gender.h"

#include <memory>
#include <vector>

struct Person;

// It keeps no state, so all but the yearly step can be called without the instance.
class AvatarManager : public BnSingletonManager<AvatarManager> {
public:
    static constexpr int ANY_APPEARANCE = -1;

    // The player's new clothes at 16 and white hair at 65.
    void Advance() override;

    static std::shared_ptr<AvatarData> GenerateAvatar(int age, Gender gender, const std::string& race, bool isPlayer,
                                                      int appearance = ANY_APPEARANCE);
    static void RandomizeHairAndOutfit(AvatarData& currData, int age, Gender gender, bool isPlayer);
    static Color GetRandomOutfitColor(bool isPlayer);
    static std::string GetFaceTypeWithHappiness(int happiness);

    // These bring the stored record up to date with age and death, and make one where there is none.
    static void UpdatePlayerAvatar();
    static void UpdatePersonAvatar(Person& person);
    static void UpdatePersonAvatar(Person& person, int age);

    // Gives a child the skin of one of its parents, wherever it was born. A parent may have no record.
    static void InheritSkin(Person& child, const std::vector<std::shared_ptr<AvatarData>>& parents);

    // Babies and the dead are shown as a fixed picture.
    static bool ShouldGetStatic(int age, bool isDead);
    // The key of a fixed picture for somebody without a record. The living have none from 16 on.
    static std::string GetStaticPersonAvatar(int age, const std::string& gender, const std::string& country,
                                             bool isDead, bool getFullPath);
};
