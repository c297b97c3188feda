// What somebody looks like. The parts to choose from are in AvatarUtils.
#pragma once
#include "util/Color.h"
#include "util/Fields.h"

#include <optional>
#include <string>

enum class SportType;

struct SportsJerseyData {
    bool operator==(const SportsJerseyData&) const = default;

    SportType sportType;
    Color teamColor;
    std::string jerseyNum;
};

struct AvatarData {
    static constexpr Color NO_COLOR = {0, 0, 0, 0};

    AvatarData() = default;
    // Nothing but a fixed picture.
    explicit AvatarData(std::string staticAvatarPath);
    AvatarData(std::string bodyType, std::string faceType, int hairID, int outfitID, Color hairColor, Color outfitColor,
               std::string facialHairID);

    void SetSkinColor(std::string newBodyType) { bodyType = std::move(newBodyType); }
    bool IsLayered() const { return staticAvatarPath == ""; }
    bool operator==(const AvatarData&) const = default;

    std::string bodyType;  // The skin.
    std::string faceType, facialHairID;
    int hairID = 0, outfitID = 0;
    Color hairColor = NO_COLOR, outfitColor = NO_COLOR, facialHairColor = NO_COLOR;
    bool isChild = false;
    // Empty: drawn from the parts. Otherwise the key of a fixed picture, or absent while there is nothing to show.
    std::optional<std::string> staticAvatarPath;
    // Worn in place of the outfit. Only the copy that a team's row shows has one.
    std::optional<SportsJerseyData> sportsJerseyData;
    FIELDS(bodyType, faceType, facialHairID, hairID, outfitID, hairColor, outfitColor, facialHairColor, isChild,
           staticAvatarPath)
    static constexpr auto NOT_SAVED = {"sportsJerseyData"};
};
