// The gallery's dialogs of fame, and what tools/playtest can do to it. Nothing in the game leads to a sponsor's deals.
#include "core/GameData.h"
#include "core/WorldData.h"
#include "life/assets/contracts/Contract.h"
#include "life/fame/FameManager.h"
#include "life/fame/FameUtils.h"
#include "life/fame/socialmedia/Posts.h"
#include "life/fame/socialmedia/SocialMediaEditProfileModal.h"
#include "life/fame/socialmedia/SocialMediaModal.h"
#include "life/fame/socialmedia/SocialMediaUtils.h"
#include "life/fame/sponsors/SponsorRows.h"
#include "life/fame/sponsors/SponsorsPage.h"
#include "player/Commands.h"
#include "player/Player.h"
#include "ui/gallery/Exhibits.h"
#include "ui/modal/ListModalData.h"
#include "ui/modal/ModalManager.h"

using namespace SocialMediaUtils;

namespace {

constexpr SponsoredSlotType SHOES = SponsoredSlotType::FOOTWEAR;

SocialMediaPost SomePost() {
    return {SocialMediaTopic::TRAVEL, "Travel", "Rode the night train to the end of the line, and back.", "wave"};
}

// Sponsors are made only when the world has none, so one exhibit after another works with the same
// ones. The override is set before the list is asked for, and it stays set after this returns.
FameManager::Sponsors ShoeMakers() {
    if (Life().GetWorldData().allSponsors.empty()) FameManager::GenerateAllSponsors();
    FameManager::instance->overrideSponsorReqCheck = true;
    return FameManager::GetAllSponsorsForSponsorSlotType(SHOES, false);
}

void ShowSponsors() {
    ModalManager::instance->CreateNewListModal({.titleText = "Sponsors",
                                                .dataList = ListOf<SponsorDetailsListObj>(ShoeMakers()),
                                                .OnBaseListDataSelected = OnPick<SponsorData>([](auto sponsor) {
                                                    FameManager::ShowSponsorSlotNegotiateModal(*sponsor, SHOES);
                                                })});
}

void ShowSlot() {
    // Signing comes before the dialog, which is about this very slot. Taking the front relies on
    // the list holding at least one sponsor.
    FameManager::SignWithSponsor(SHOES, *ShoeMakers().front());
    CreateSponsoredSlotDetailsModal(SHOES);
}

void ShowEndorsement() {
    // Called for what it does, not for its list: the sponsors exist and the override is set before
    // an offer is generated.
    ShoeMakers();
    FameManager::GenerateEndorsementOffer();
}

void ShowTeamSlots() {
    // One row for each state of a slot: the first has a sponsor and a contract that starts at the
    // player's present age, the second has null for both.
    const std::vector<CoachSponsorSlotData> slots = {
        {"Sponsor #1", ShoeMakers().front(), std::make_shared<PerpetualContract>(2'400'000, Life().age), true},
        {"Sponsor #2", nullptr, nullptr, true}};
    ModalManager::instance->CreateNewListModal(
        {.titleText = "Team Sponsors", .dataList = ListOf<SponsoredGearSlotListObj>(slots)});
}

void ShowLevelUp() {
    // Passes the whole requirement as the change, not what is still lacking. Followers are added
    // to it, so the sum reaches that requirement however few there are. This function adds no
    // followers itself.
    FameUtils::CheckFameLevelUp(FameUtils::GetFameRequiredForLevel(FameUtils::GetCurrentFameLevel() + 1));
}

const Enlist<Exhibit> EXHIBITS = {
    {"Social media", ShowSocialMedia, true},
    {"Outcome to post", [] { CreatePostableResultModal("You rode the night train.", "wave", SomePost()); }, true},
    {"Post", [] { CreateSocialMediaPostModal(SomePost()); }, true},
    {"Profile", [] { CreateEditProfileModal(0, "SleepyOtter", [](int, const std::string&) {}, GetRandomUsername); },
     true},
    {"Fame level", ShowLevelUp, true},
    {"Sponsors", ShowSponsors, true},
    {"Sponsored slot", ShowSlot, true},
    {"Endorsement", ShowEndorsement, true},
    {"Team sponsors", ShowTeamSlots, true},
};

const Enlist<Command> COMMANDS = {
    {"followers N", "gives the player that many more",
     [](Player& player, Words& words) {
         // Read as a 64-bit integer before it becomes a double, so a count such as 5000000000, too
         // large for 32 bits, can be given.
         PlayerFollowerChange(double(AsNumber<int64_t>(words.Next())));
         player.AnswerAll();
     }},
    {"posts N", "makes that many test posts",
     [](Player& player, Words& words) {
         // Each round makes a post of its own. CreatePost stores the pointer in the profile and
         // writes the likes into it, so one shared object would stand in the list several times
         // with the last result. Zero or less makes none.
         for (int left = AsNumber(words.Next()); left > 0; left--)
             CreatePost(std::make_shared<SocialMediaPost>(SomePost()), true);
         player.AnswerAll();
     }},
};

// The same flag that ShoeMakers sets, here within reach of the tool.
const Enlist<Switch> SWITCHES = {SWITCH(FameManager, overrideSponsorReqCheck)};

}  // namespace
