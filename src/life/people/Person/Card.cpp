// The lines and tags that cards and dialogs show about a person.
#include "careers/music/MusicianData.h"
#include "core/GameData.h"
#include "life/people/Person.h"
#include "ui/Theme.h"
#include "ui/widgets/DisplayTextData.h"
#include "ui/widgets/TagData.h"
#include "util/ZtUtils.h"

namespace {

// Builds the rows and tags that describe a person. The info list of the living is the display
// list, and an epitaph replaces it for the dead. Building the display list can change the person,
// because the gift strings draw tastes where there are none yet.
constexpr int EPITAPH_SIZE = 40;

}  // namespace

std::vector<DisplayTextData> Person::GetDisplayTextList() {
    return {{"career_icon", "", GetDescDetails1()},
            {"edu_icon", "", GetDescDetails2()},
            {"heart 1", "Likes:", GetGiftLikesString()},
            {"no_love", "Dislikes:", GetGiftDislikesString()}};
}

std::vector<DisplayTextData> Person::GetPersonInfoTextList() {
    if (!isDead) return GetDisplayTextList();
    return {{"", ZtUtils::ApplyTextSizeOnString("R.I.P.", EPITAPH_SIZE), ""},
            {"", fmt::format("Died at <b>Age {}</b>", age), ""}};
}

std::vector<TagData> Person::GetStatusTags() const {
    std::vector<TagData> tags = {{.text = GetRelationToPlayer(true)}};
    if (isFriendzoned) tags.push_back({.text = "Friend-zoned", .bkgColor = Colors().negRedColor});
    // Membership is looked up by id in the current life, not read from a field of the person.
    if (MusicianUtils::IsMusicianAndHasGroupMember(Life(), id))
        tags.push_back({.text = "Group Member", .bkgColor = Colors().groupColor});
    return tags;
}
