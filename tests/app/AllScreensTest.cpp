// Every class that says SCREEN(...) is found by the build and opened here. Any complaint of its look fails, and
// whatever it shows that a screen reader doesn't get.
#include "AllScreens.h"

#include "engine/Files.h"
#include "engine/Reader.h"
#include "support/GameTest.h"
#include "ui/lists/BaseListObj.h"

#include <regex>

namespace {

template <class S> std::shared_ptr<ui::Screen> Make() {
    if constexpr (requires { S::instance; })
        if (S::instance) return {S::instance, [](auto*) {}};
    return std::make_shared<S>();
}

std::map<std::string, engine::Path> LookFiles() {
    std::map<std::string, engine::Path> looks;
    for (const auto& file : std::filesystem::recursive_directory_iterator(engine::PackagedPath("looks")))
        if (file.path().extension() == ".qml") looks[file.path().stem()] = file.path();
    return looks;
}

using AllScreens = GameTest;

TEST_F(AllScreens, OpenWithTheirLooks) {
    const auto open = [&](const char* name, std::shared_ptr<ui::Screen> (*make)()) {
        std::shared_ptr<ui::Screen> screen;
        ASSERT_NO_THROW(screen = make()) << name << " must be made without a life: fill it in its Update.";
        // A row's details are made only while it is open.
        if (auto* row = dynamic_cast<SelectableListObj*>(screen.get())) row->isExpanded = true;
        player.Window().Show(std::move(screen));
        player.Window().Draw();
        for (const std::string& unread : engine::reader::FindUnread(engine::reader::Screens::BLANK))
            ADD_FAILURE() << name << ". " << unread;
        player.Window().Show(nullptr);
        EXPECT_THAT(Errors::TakeReported(), testing::IsEmpty()) << "in the look of " << name;
    };
#define OPEN(Type) open(#Type, Make<Type>);
    ALL_SCREENS(OPEN)
}

// Opening a screen doesn't reach what its look asks only in some state, or at a press.
TEST_F(AllScreens, HaveEveryFieldThatTheirLooksName) {
    auto looks = LookFiles();
    const std::regex mention(R"(\bv\.(\w+))");
    const std::regex comment(R"((^|\s)// [^\n]*)");
    const auto compare = [&](std::shared_ptr<ui::Screen> screen) {
        const std::string look = std::regex_replace(engine::ReadFile(looks[screen->Name()]).value_or(""), comment, "");
        for (std::sregex_iterator found(look.begin(), look.end(), mention), end; found != end; ++found)
            EXPECT_EQ(std::ranges::count(screen->Fields(), found->str(1), &ui::Field::GetName), 1)
                << "fields called " << found->str(1) << " in " << screen->Name();
    };
#define COMPARE(Type) compare(Make<Type>());
    ALL_SCREENS(COMPARE)
}

// What no look draws, nobody can read or press.
TEST_F(AllScreens, DrawEveryFieldThatTheyHave) {
    // Their bases have these for others.
    const std::set<std::string, std::less<>> UNUSED = {"expandBtn",
                                                       "isExpanded",
                                                       "isToggled",  // Not every row folds or can be chosen.
                                                       "AllocationTierListObj.selectBtn",
                                                       "EmptyAddListObj.selectBtn",
                                                       "OwnedPetListObj.selectBtn",
                                                       "UnreleasedSongListObj.selectBtn",
                                                       "UnreleasedSongListObj.popularitySlider",
                                                       "UnreleasedSongListObj.songMasterSlider",
                                                       "TourPerfListObj.ticketPriceText",
                                                       "TourPerfListObj.setListTextAreaWithBanner",
                                                       "PersonCardMini.eduText",
                                                       "PersonCardMini.tagsText",
                                                       "SocialActionButton.lockReqText",
                                                       "EnergySliderContainer.sideLabel1",
                                                       "EnergySliderContainer.sideLabel2",
                                                       "AwardCeremonyModal.descText",
                                                       "BigMatchDetailsModal.descText",
                                                       "CountryWarStatusModal.descText",
                                                       "CustomizeAvatarModal.descText",
                                                       "FindLoveScript.descText",
                                                       "LifePointShopModal.descText",
                                                       "PersonDetailsModal.descText",
                                                       "SportTeamMatchModal.descText",
                                                       "JobListObj.meetsReq"};  // Each requirement says it for itself.
    const std::regex comment(R"((^|\s)// [^\n]*)"), part(R"(\b([A-Z]\w+)(?:\s*\{|\.qml))");
    // `v.sellBtn.active` alone draws no button. The second is what a look takes of a screen inside its own.
    const std::regex drawn(R"(\bv\.(\w+)\b(?!\.(?:active|enabled|need|color)\b))");
    const std::regex drawnInside(R"([^v\W]\.(\w+)(?:\.(?:value|plain|rows)|;|\s))");
    using Names = std::set<std::string, std::less<>>;
    const auto find = [](const std::regex& wanted, const std::string& look, Names& found) {
        for (std::sregex_iterator at(look.begin(), look.end(), wanted), end; at != end; ++at) found.insert(at->str(1));
    };
    std::map<std::string, std::string> looks;
    Names screens, inside;
    for (const auto& [name, file] : LookFiles()) {
        looks[name] = std::regex_replace(engine::ReadFile(file).value_or(""), comment, "");
        find(drawnInside, looks[name], inside);
    }
#define NOTE(Type) screens.insert(#Type);
    ALL_SCREENS(NOTE)

    const auto compare = [&](std::shared_ptr<ui::Screen> screen) {
        Names shown = inside, parts;
        const std::function<void(const std::string&)> read = [&](const std::string& name) {
            if (!looks.contains(name) || !parts.insert(name).second) return;
            find(drawn, looks[name], shown);
            Names within;
            find(part, looks[name], within);
            for (const std::string& each : within)
                if (!screens.contains(each)) read(each);
        };
        read(screen->Name());
        for (const ui::Field* field : screen->Fields()) {
            const std::string name(field->GetName()), path = fmt::format("{}.{}", screen->Name(), name);
            if (field->GetKind() != ui::Kind::PICTURE && !UNUSED.contains(name) && !UNUSED.contains(path))
                EXPECT_TRUE(shown.contains(name)) << path << " is drawn nowhere";
        }
    };
    ALL_SCREENS(COMPARE)
}

// QML takes `v.friends.count` for undefined, and says nothing.
TEST(AllLooks, AskAFieldOnlyForWhatFieldsHave) {
    const std::regex mention(R"(\bv\.\w+\.(\w+))");
    for (const auto& [name, file] : LookFiles()) {
        const std::string look = engine::ReadFile(file).value_or("");
        for (std::sregex_iterator found(look.begin(), look.end(), mention), end; found != end; ++found)
            EXPECT_THAT(found->str(1), testing::AnyOf("value", "active", "enabled", "need", "color", "offers", "plain",
                                                      "fields", "rows", "click"))
                << found->str() << " in " << name;
    }
}

}  // namespace
