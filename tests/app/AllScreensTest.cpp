// Every class that says SCREEN(...) is found by the build and opened here. Any complaint of its look fails, and
// whatever it shows that a screen reader doesn't get.
#include "AllScreens.h"

#include "engine/Files.h"
#include "engine/Reader.h"
#include "support/GameTest.h"
#include "ui/lists/BaseListObj.h"
#include "util/ZtUtils/Strings.h"

#include <regex>

namespace {

// A class with a static `instance` that is already set lends that object, and the empty deleter
// leaves it to its owner when the pointer goes. Any other is made anew, so it needs a constructor
// without arguments.
template <class S> std::shared_ptr<ui::Screen> Make() {
    // The `requires` lets this compile for classes that have no `instance` at all.
    if constexpr (requires { S::instance; })
        if (S::instance) return {S::instance, [](auto*) {}};
    return std::make_shared<S>();
}

// The key is the file's name without its ending, which has to equal what the screen's Name()
// returns. Folders don't matter, so of two looks with the same name in different folders only the
// one found last is kept.
std::map<std::string, engine::Path> LookFiles() {
    std::map<std::string, engine::Path> looks;
    for (const auto& file : std::filesystem::recursive_directory_iterator(engine::PackagedPath("looks")))
        if (file.path().extension() == ".qml") looks[file.path().stem()] = file.path();
    return looks;
}

using Names = std::set<std::string>;

// Their bases have these for others.
const Names UNUSED = {"expandBtn",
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
                      "AwardCeremonyModal.closeBtn",
                      "AwardCeremonyModal.descText",
                      "BigMatchDetailsModal.descText",
                      "CountryWarStatusModal.closeBtn",
                      "CountryWarStatusModal.descText",
                      "CustomizeAvatarModal.descText",
                      "FindLoveScript.descText",
                      "LifePointShopModal.descText",
                      "PersonDetailsModal.descText",
                      "SportTeamMatchModal.descText",
                      "JobListObj.meetsReq"};  // Each requirement says it for itself.

// These are to be seen only in some state of their screen.
const Names SHOWN_LATER = {"CEOPanel.startCompanyBtn",
                           "CEOPanel.retireBtn",
                           "CEOPanel.collectAllDividendsBtn",
                           "CEOPanel.autoCollectBtn",
                           "TuberPanel.totalAdRevText",
                           "CriminalPanel.missionOrgArmsObj",
                           "CriminalPanel.missionOrgDrugsObj",
                           "CriminalPanel.missionOrgExtortObj",
                           "CriminalPanel.refreshButton",
                           "CountryListingObj.relationsFlavText",
                           "DiplomacyPage.sizeText",
                           "CountryNukeListingObj.relationsFlavText",
                           "WarSideObj.powerText",
                           "WarSideObj.unitsText",
                           "MusicVenueListObj.recommendedFameText",
                           "MusicGenreListObj.descText",
                           "MusicGenreListObj.selectBtn",
                           "PlatformIconObj.nameText",
                           "RecordFigures.certLabelText",
                           "SportMatchesPage.pastMatchesText",
                           "SportMatchTeamContainer.teamScoreText",
                           "SportTeamMatchModal.previousLogText",
                           "SportsJerseyObj.teamName",
                           "DeathModal.heirsText",
                           "CvListObj.totalWorkYearsText",
                           "SpecialCareerListObj.descText",
                           "FinancesPage.holdingValues",
                           "AssetListObj.antiqueChanceText",
                           "CustomizeAvatarModal.cancelBtn",
                           "SocialMediaModal.usernameText",
                           "ParentCard.nameText",
                           "ParentCard.tagsText",
                           "ParentCard.jobText",
                           "ParentCard.eduText",
                           "ParentCard.selectBtn",
                           "ShopItemListObj.ownedText",
                           "SideTab.bannerText",
                           "SideTab.levelText",
                           "MainMenuManager.titleText",
                           "NotifBadge.badgeText"};

// Works through the window of the player that the fixture holds, so one screen is open at a time,
// and each check reads what was drawn last.
struct AllScreens : GameTest {
    // Whether the open look shows all texts and buttons that are active.
    void ExpectAllToBeSeen(ui::Screen& screen) {
        // Fields that aren't texts, and pictures, are left out, since they have no words to look
        // for.
        std::vector<ui::Text*> texts;
        for (ui::Field* field : screen.Fields())
            if (auto* text = dynamic_cast<ui::Text*>(field); text && text->GetKind() != ui::Kind::PICTURE)
                texts.push_back(text);
        // Each text gets its own name as its value, so that finding the name in the transcript
        // shows that this very field was drawn. The window has to be drawn again before the
        // transcript is taken, or it would still tell of the old values.
        for (ui::Text* text : texts) *text = std::string(text->GetName());
        player.Window().Draw();
        const std::string heard = engine::reader::Transcript();
        for (const ui::Text* text : texts) {
            const std::string name(text->GetName()), path = fmt::format("{}.{}", screen.Name(), name);
            // UNUSED holds bare names, which count for all screens, as well as paths such as
            // "JobListObj.meetsReq". SHOWN_LATER holds paths alone, so an exception there covers
            // just one screen.
            if (!text->IsActive() || UNUSED.contains(name) || UNUSED.contains(path) || SHOWN_LATER.contains(path))
                continue;
            // Some buttons have a picture, or a label of their look.
            EXPECT_TRUE(ZtUtils::Contains(heard, name) || player.Window().PlaceOf(*text))
                << path << " is not to be seen. Is it only in some state? Then add it to SHOWN_LATER.";
        }
    }
};

TEST_F(AllScreens, OpenWithTheirLooks) {
    // `make` comes as a function, not as a finished screen, so that a throwing constructor is
    // caught in here and reported under its name. A failed ASSERT leaves only this lambda, and the
    // next class is still opened.
    const auto open = [&](const char* name, std::shared_ptr<ui::Screen> (*make)()) {
        std::shared_ptr<ui::Screen> screen;
        ASSERT_NO_THROW(screen = make()) << name << " must be made without a life: fill it in its Update.";
        // A row's details are made only while it is open.
        if (auto* row = dynamic_cast<SelectableListObj*>(screen.get())) row->isExpanded = true;
        player.Window().Show(screen);
        player.Window().Draw();
        // Asked while the screen is as it was made, before ExpectAllToBeSeen writes names into its
        // texts.
        for (const std::string& unread : engine::reader::FindUnread(engine::reader::Screens::BLANK))
            ADD_FAILURE() << name << ". " << unread;
        ExpectAllToBeSeen(*screen);
        // Closed before the errors are taken, so a complaint at closing still counts under this
        // screen's name.
        player.Window().Show(nullptr);
        EXPECT_THAT(Errors::TakeReported(), testing::IsEmpty()) << "in the look of " << name;
    };
// ALL_SCREENS applies the macro it is given to each class. It has to be a macro because the class
// serves both as a type and, through `#Type`, as the name in the messages.
#define OPEN(Type) open(#Type, Make<Type>);
    ALL_SCREENS(OPEN)
}

// Opening a screen doesn't reach what its look asks only in some state, or at a press.
TEST_F(AllScreens, HaveEveryFieldThatTheirLooksName) {
    auto looks = LookFiles();
    // Takes the word right after `v.`, so `v.sellBtn.active` asks for "sellBtn". The word boundary
    // keeps a longer name that ends in "v" from matching.
    const std::regex mention(R"(\bv\.(\w+))");
    // A comment needs a space or the start before its slashes and a space after them, so the
    // slashes inside an address in a string are left alone.
    const std::regex comment(R"((^|\s)// [^\n]*)");
    const auto compare = [&](std::shared_ptr<ui::Screen> screen) {
        // Kept in a variable because the iterators below point into it, and a temporary would be
        // gone by then.
        const std::string look = std::regex_replace(engine::ReadFile(looks[screen->Name()]).value_or(""), comment, "");
        // Exactly one is wanted: 0 means that the look names a field the class doesn't have, 2
        // that two fields share a name.
        for (std::sregex_iterator found(look.begin(), look.end(), mention), end; found != end; ++found)
            EXPECT_EQ(std::ranges::count(screen->Fields(), found->str(1), &ui::Field::GetName), 1)
                << "fields called " << found->str(1) << " in " << screen->Name();
    };
#define COMPARE(Type) compare(Make<Type>());
    ALL_SCREENS(COMPARE)
}

// What a look draws of its screen and of the screens inside that, and the parts that it is made of.
struct Drawn {
    // `own` holds the fields named right after `v.`, `inside` the words further along a chain, and
    // `parts` the first words of all other chains. Those may name another look, which is sorted
    // out later.
    Names own, inside, parts;

    void Read(const engine::Path& file) {
        std::istringstream lines(engine::ReadFile(file).value_or(""));
        for (std::string line; std::getline(lines, line);) {
            // Without a comment, find gives the largest size_t, and the smaller of the two is then
            // the whole line.
            line.resize(std::min(line.size(), line.find("// ")));
            // Leaves only chains of words with dots: `text: v.nameText.value` becomes "text" and
            // "v.nameText.value". The parameter is unsigned because isalnum is undefined for
            // negative values.
            std::ranges::replace_if(line, [](unsigned char c) { return !std::isalnum(c) && c != '.'; }, ' ');
            std::istringstream terms(line);
            for (std::string term; terms >> term;) Note(ZtUtils::Split(term, '.'));
        }
    }
    void Note(const std::vector<std::string>& words) {
        // `v.sellBtn.active` alone draws no button.
        if (Names{"active", "enabled", "need", "color"}.contains(words.back())) return;
        // `isOwn` also serves as a number, 1 or 0, that skips the `v`. `v.card.fields.nameText`
        // puts "card" into `own`, and "fields" and "nameText" into `inside`. `PersonCard` alone
        // goes into `parts` and leaves `inside` as it was.
        const bool isOwn = words[0] == "v" && words.size() > 1;
        (isOwn ? own : parts).insert(words[isOwn]);
        inside.insert(words.begin() + 1 + isOwn, words.end());
    }
};

// What no look draws, nobody can read or press.
TEST_F(AllScreens, DrawEveryFieldThatTheyHave) {
    std::map<std::string, Drawn> looks;
    for (const auto& [name, file] : LookFiles()) looks[name].Read(file);
    // Both are keyed by the screen's name and are compared only after all classes have been noted,
    // because a field may be drawn by the look of a holder that comes later.
    std::map<std::string, Names> fields, drawn;

    const auto note = [&](std::shared_ptr<ui::Screen> screen) {
        Drawn whole;
        // A std::function, since a lambda held by `auto` can't call itself by its name.
        const std::function<void(const std::string&)> add = [&](const std::string& part) {
            // Words that name no look end here, and so does a part that was already taken in.
            // Without the second test, two looks that use each other would never come to an end.
            if (!looks.contains(part) || !whole.parts.insert(part).second) return;
            const Drawn& look = looks[part];
            whole.own.insert(look.own.begin(), look.own.end());
            whole.inside.insert(look.inside.begin(), look.inside.end());
            for (const std::string& each : look.parts) add(each);
        };
        add(screen->Name());
        // Fields drawn by the parts count as well, since a part's `v.` names are put down to the
        // screen whose look uses it.
        drawn[screen->Name()].merge(whole.own);
        const std::function<void(const ui::Screen&)> enter = [&](const ui::Screen& holder) {
            for (ui::Field* field : holder.Fields())
                if (const auto* held = dynamic_cast<ui::Screen*>(field)) {
                    // A look may draw the fields of a screen that its own screen holds, as in
                    // `v.card.fields.nameText`. So the inner names are put down to the class of
                    // each held screen, at any depth, and not to the holder.
                    drawn[held->Name()].insert(whole.inside.begin(), whole.inside.end());
                    enter(*held);
                }
        };
        enter(*screen);
        // Pictures aren't asked for here either, so a look may leave them out.
        for (const ui::Field* field : screen->Fields())
            if (field->GetKind() != ui::Kind::PICTURE) fields[screen->Name()].emplace(field->GetName());
    };
#define NOTE(Type) note(Make<Type>());
    ALL_SCREENS(NOTE)

    for (const auto& [screen, names] : fields)
        for (const std::string& name : names)
            if (const std::string path = screen + "." + name; !UNUSED.contains(name) && !UNUSED.contains(path))
                EXPECT_TRUE(drawn[screen].contains(name)) << path << " is drawn nowhere";
}

// QML takes `v.friends.count` for undefined, and says nothing.
TEST(AllLooks, AskAFieldOnlyForWhatFieldsHave) {
    // Judges the word after the field's name and nothing beyond: `v.card.fields.nameText` is
    // checked for "fields" alone. The files are read as they are, comments included, and no screen
    // has to be made, so this needs no fixture.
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
