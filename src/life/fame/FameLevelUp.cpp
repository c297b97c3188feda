// The news of a higher level of fame.
#include "core/EventsManager.h"
#include "core/GameData.h"
#include "engine/Loop.h"
#include "life/fame/FameUtils.h"
#include "life/fame/socialmedia/SocialMediaUtils.h"
#include "save/SaveDataManager.h"
#include "ui/Theme.h"
#include "ui/images/FameImgHelper.h"
#include "ui/modal/LevelUpModal.h"
#include "ui/modal/ModalManager.h"
#include "util/ZtUtils/RichText.h"

#include <fmt/format.h>

using namespace ZtUtils;

namespace {

void CreateFameLevelUpModal(std::string description, std::string prevValueText, std::string nextValueText) {
    const auto modal = ModalManager::instance->Open<LevelUpModal>(Turn::EVENT_RESULT);
    modal->SetStory("Fame Level Up!", description, FameImgHelper::GetPath(FameIcon::FAME_ICON));
    modal->SetBkgColor(Colors().fameColor);
    modal->prevValueText = prevValueText;
    modal->newValueText = nextValueText;
    modal->Celebrate();
    // Leaves the confirm button to answer the dialog.
    modal->closeBtn.SetActive(false);
    modal->AnswerWith(modal->confirmBtn, 0);
}

Task<> Announce(int before, int after) {
    // Taken before the wait, to tell afterwards whether the same life is still being played. If it
    // is not, or the player has died, the news is dropped.
    const LifeToken life;
    co_await engine::NextFrame();
    if (!life.IsCurrent() || Life().isDead) co_return;

    std::string news = "You have reached the next Fame Level!\n";
    // Titles span several levels, so this line is added only when the words differ: 2 to 3 stays
    // Familiar Face, while 3 to 4 brings Trending Personality.
    if (const std::string title = FameUtils::GetFameTitle(after); title != FameUtils::GetFameTitle(before))
        news += "\nNew Fame Status: " + Bold(title);
    for (const FamePerkData& perk : FameUtils::GetPerks())
        if (perk.fameLevelRequired == after) news += "\nNew Perk Unlocked: " + Bold(perk.title);
    CreateFameLevelUpModal(news, fmt::format("Level {}", before), fmt::format("Level {}", after));
    EventsManager::AddEvent(Bold(StringGreen(fmt::format("I have reached Fame Level {}!", after))));
    // Saved last, so that the event just added is in the save.
    SaveDataManager::instance->Save();
}

}  // namespace

// The change is added to the followers here, so call this before they are updated, or it would
// count twice.
void FameUtils::CheckFameLevelUp(double followerChange) {
    const int before = GetCurrentFameLevel();
    // The extra 1 matches what GetCurrentFameLevel adds, so both levels are measured alike.
    const int after = GetFameLevel(SocialMediaUtils::GetProfile(Life()).followers + followerChange + 1);
    if (after > before) Announce(before, after);
}
