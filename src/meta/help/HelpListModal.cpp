/*
 * Builds two menus out of fixed tables: the help topics, and behind their first row the visual
 * guides. Each row carries an action for when it is chosen, which opens a help page or plays a
 * tutorial screen again. Progress decides what is listed: completed careers for the topics,
 * tutorial screens already shown for the guides.
 */
#include "meta/help/HelpListModal.h"

#include "meta/settings/SettingsManager.h"
#include "meta/tutorial/FTUEManager.h"
#include "progression/ProgressionUtils.h"
#include "ui/modal/HelpPages.h"
#include "ui/modal/ModalManager.h"
#include "util/DebugUtils.h"

namespace {

// Only the label stands here; the row's text and icon come from the help page itself.
struct PathHelpBtnData {
    const char* label;
    HelpModalType helpModalType;
    std::optional<Tier2Type> t2Type;  // Offered only once that is unlocked.
};

constexpr PathHelpBtnData PAGES[] = {
    {"Basic Gameplay", HelpModalType::ONBOARDING},       {"Achievements", HelpModalType::ACHIEVEMENTS},
    {"Life Points", HelpModalType::LIFE_POINTS},         {"CEO", HelpModalType::CEO, Tier2Type::CEO},
    {"Hero", HelpModalType::HERO, Tier2Type::HERO},      {"Criminal", HelpModalType::CRIMINAL, Tier2Type::CRIMINAL},
    {"Creator", HelpModalType::TUBER, Tier2Type::TUBER}, {"Musician", HelpModalType::MUSICIAN, Tier2Type::MUSICIAN},
};

const std::vector<HelpTopicData> helpTopicBtnDataList = {
    {FTUEScreenType::MAIN, "Basic Gameplay", "gaming_controller", "The door to the next year."},
    {FTUEScreenType::CAREER, "Careers", "career_icon", "Where to look for work."},
    {FTUEScreenType::ACHIEVEMENT_TAB, "Achievements", "trophy", "Goals, and the careers that they open."},
    {FTUEScreenType::LP_SHOP, "Brindle Shop", "lpbag", "Where life points are spent."},
    {FTUEScreenType::TRAITS_TAB, "Traits", "skills", "Your body, and what it has learned."},
    {FTUEScreenType::HOBBY_TAB, "Hobbies", "hobby_icon", "What to do with your free time."},
};

}  // namespace

HelpListModal::HelpListModal()
    : MenuModal(HelpPageOf(HelpModalType::HELP_LIST).title, HelpPageOf(HelpModalType::HELP_LIST).intro,
                HelpPageOf(HelpModalType::HELP_LIST).icon) {
    Offer({"Visual Guides", "Be shown around again.", "flashlight", ShowUIGuidesListModal});
    for (const PathHelpBtnData& topic : PAGES) {
        // An entry without a career, such as Life Points, passes at once; CEO is left out until
        // its career is in the completed list.
        if (topic.t2Type && !ProgressionUtils::InCompletedTierList(*topic.t2Type)) continue;
        const HelpPage& page = HelpPageOf(topic.helpModalType);
        // The action may hold a reference to `topic`, since PAGES lasts as long as the program.
        Offer({topic.label, page.intro, page.icon,
               [&topic] { ModalManager::instance->CreateHelpModal(topic.helpModalType); }});
    }
}

std::vector<HelpTopicData> HelpListModal::GenHelpTopicBtnDataList(bool withUnseen) {
    std::vector<HelpTopicData> guides = helpTopicBtnDataList;
    // Works on a copy, as the table is const. MAIN stays in any case, so the list is never empty:
    // with only CAREER shown, it holds Basic Gameplay and Careers.
    std::erase_if(guides, [=](const HelpTopicData& guide) {
        return !withUnseen && guide.ftueScreenType != FTUEScreenType::MAIN &&
               !FTUEManager::IsFTUEShown(guide.ftueScreenType);
    });
    return guides;
}

void HelpListModal::ShowUIGuidesListModal() {
    const auto list = ModalManager::instance->Open<MenuModal>(Turn::AT_ONCE, "Visual Guides", "", "flashlight");
    for (const HelpTopicData& guide : GenHelpTopicBtnDataList(DebugUtils::IsDebug())) {
        const auto lock = FTUEManager::WhyNotNow(guide.ftueScreenType);
        // Keeps the screen's value, not `guide`: the vector behind `guide` is gone once the loop
        // ends, before a row is pressed.
        const auto replay = [screen = guide.ftueScreenType] {
            SettingsManager::instance->HideSettingsModal();
            FTUEManager::instance->ShowFTUEScreen(screen, true);
        };
        // Without a lock the row gets an empty text and true; with one, the reason and false.
        list->Offer({guide.btnPromptString, guide.about, guide.btnIcon, replay, lock.value_or(""), !lock});
    }
}

ModalPtr ModalManager::CreateHelpListModal() { return Open<HelpListModal>(Turn::AT_ONCE); }
