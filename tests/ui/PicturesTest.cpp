// Every key that the game can show has a picture, and every picture can be drawn.
#include "ui/Pictures.h"

#include "engine/Files.h"
#include "staticdata/DataService.h"
#include "staticdata/DatabaseHelper.h"
#include "support/GameTest.h"
#include "ui/images/AssetsImgHelper.h"
#include "ui/images/FameImgHelper.h"
#include "ui/images/GeneralImgHelper.h"
#include "ui/images/HeirloomImgHelper.h"
#include "ui/images/HobbyImgHelper.h"
#include "ui/images/LeaderImgHelper.h"
#include "ui/images/LpItemImgHelper.h"
#include "ui/images/MusicianImgHelper.h"
#include "ui/images/PlayerImgHelper.h"
#include "ui/images/SettingsImgHelper.h"
#include "ui/images/SocialImgHelper.h"
#include "ui/images/SocialMediaImgHelper.h"
#include "ui/images/SportImgHelper.h"
#include "util/ZtUtils.h"

#include <fmt/ranges.h>
#include <set>

namespace {

using testing::ElementsAre;
using testing::EndsWith;
using testing::HasSubstr;
using Keys = std::set<std::string>;

// NoKeyHidesAnEmojiAndNoPictureServesTooMany fails at the fourth key that resolves to the same
// picture.
constexpr size_t MOST_KEYS_OF_A_PICTURE = 3;

// The result is a set, so a key that several tables name is held once and does not count twice
// against its picture.
Keys KeysOfTables() {
    Keys keys;
    const auto add = [&](const auto&... lists) { (keys.insert(std::begin(lists), std::end(lists)), ...); };
    add(AssetsImgHelper::icons.keys, AssetsImgHelper::boatIcons, FameImgHelper::icons.keys,
        GeneralImgHelper::icons.keys, HeirloomImgHelper::icons.keys, HobbyImgHelper::icons.keys,
        LeaderImgHelper::icons.keys, LpItemImgHelper::icons.keys, MusicianImgHelper::icons.keys,
        PlayerImgHelper::icons.keys, SettingsImgHelper::icons.keys, SocialImgHelper::icons.keys,
        SportImgHelper::icons.keys, ImgHelpers::SocialMediaImgHelper::pfpIcons,
        ImgHelpers::SocialMediaImgHelper::randomPostIcons);
    // This table maps a kind to a list, so the lists go in and the kinds stay out.
    for (const auto& [kind, list] : AssetsImgHelper::aircraftIconsDict) add(list);
    return keys;
}

// The parameter is unsigned because std::isalnum is undefined for negative values, which the bytes
// of a UTF-8 letter become where char is signed.
bool IsOfAName(unsigned char letter) { return std::isalnum(letter) || letter == '_'; }

// The last name in the code, whatever follows it.
std::string LastName(std::string_view code) {
    // The search runs from the end, first to a letter of a name and then to what is none; base()
    // turns both places into the range between them. So "a.icon =" gives "icon", and code without
    // a name gives an empty string.
    const auto last = std::find_if(code.rbegin(), code.rend(), IsOfAName);
    return {std::find_if_not(last, code.rend(), IsOfAName).base(), last.base()};
}

bool NamesAPicture(const std::string& name) {
    const std::string lower = ZtUtils::ToLower(name);
    return std::ranges::any_of(std::array{"icon", "picture", "image"},
                               [&](const char* word) { return ZtUtils::Contains(lower, word); });
}

// The literals of C++ code that are plainly keys: those assigned to a picture, and lone words given to a dialog.
Keys KeysIn(std::string_view code) {
    Keys keys;
    // The names before the parentheses that are open at this point, the innermost last, so back()
    // is the call that a literal belongs to.
    std::vector<std::string> calls;
    // The place of the last character that is no space, which tells what a literal follows.
    size_t lastSign = 0;
    for (size_t at = 0; at < code.size(); at++) {
        // A comment is skipped up to its newline, or to the last character if it has none. The
        // next branch skips a character literal, so that '"' opens no string; the quote in 1'000
        // follows a digit and begins no literal.
        if (code.substr(at, 2) == "//") at = std::min(code.find('\n', at), code.size() - 1);
        else if (code[at] == '\'' && !IsOfAName(code[at - 1])) at = code.find('\'', at + 2 + (code[at + 1] == '\\'));
        else if (code[at] == '(') calls.push_back(LastName(code.substr(0, at)));
        else if (code[at] == ')' && !calls.empty()) calls.pop_back();
        else if (code[at] == '"') {
            // A backslash takes the next character with it, so an escaped quote does not end the
            // literal. A literal without an end leaves at beyond the code, which the min below and
            // the break allow for.
            const size_t start = ++at;
            while (at < code.size() && code[at] != '"') at += code[at] == '\\' ? 2 : 1;
            const std::string text(code.substr(start, at - start));
            // A literal that is added to, as in "flag_" + name, is half a key and cannot be looked
            // up.
            const bool goesOn = code.substr(std::min(at, code.size())).starts_with("\" +");
            // For an empty literal text[0] is the null character, which is not lower case, so it
            // is no word.
            const bool isWord = std::islower((unsigned char)text[0]) && !ZtUtils::Contains(text, " ");
            // LastName passes over signs at the end, so icon == "a" counts just like icon = "a".
            const bool isAssigned = code[lastSign] == '=' && NamesAPicture(LastName(code.substr(0, lastSign)));
            // The literal has to be an argument of the dialog itself: in ShowModal("a", Bold("b"))
            // the innermost call around b is Bold.
            const bool isGiven = (code[lastSign] == ',' || code[lastSign] == '(') && !calls.empty() &&
                                 (calls.back().ends_with("Modal") || calls.back() == "SetIcon");
            if (isWord && !goesOn && (isAssigned || isGiven || text.starts_with("icon:"))) keys.insert(text);
        }
        if (at >= code.size()) break;
        // After a comment, at stands on the newline, so lastSign still points to the sign before
        // the comment.
        if (!std::isspace((unsigned char)code[at])) lastSign = at;
    }
    return keys;
}

struct PicturesTest : GameTest {
    // EXPECT_TRUE goes on after a failure, so one run names the whole list of keys that lack a
    // picture.
    template <class Range> static void ExpectPictures(const Range& keys, const std::string& where) {
        for (const std::string& key : keys)
            EXPECT_TRUE(Pictures::Find(key)) << where << " names \"" << key << "\": see assets/icons/README.md";
    }

    // Two glyphs are wider than one, a letter of a stand-in font is narrower, and what no font has leaves no ink.
    std::vector<std::string> NotOneGlyph(const Keys& emoji) {
        // The script compares the width and the ink of an emoji with those of 🙂 and warns where
        // they differ; the warnings come back as the result. Doubled braces are single ones to
        // fmt, and the lone pair takes the emoji, joined by the spaces that split() parts them at.
        // An empty set still gives one empty string to measure.
        player.Window().ShowLook(fmt::format(R"(Item {{
            FontMetrics {{ id: metrics; font {{ family: Theme.emojiFont; pixelSize: 64 }} }}
            function measure(emoji) {{ return metrics.advanceWidth(emoji) + " " + metrics.tightBoundingRect(emoji) }}
            Component.onCompleted: {{
                for (const each of "{}".split(" "))
                    if (measure(each) !== measure("🙂")) console.warn("Not one glyph: " + each)
            }}
        }})",
                                             fmt::join(emoji, " ")));
        return Errors::TakeReported();
    }
};

TEST_F(PicturesTest, EachKindOfKeyFindsItsPicture) {
    // What is already an emoji or the address of an image comes back as it is, and an empty key
    // stays empty instead of giving the placeholder.
    const std::pair<std::string, std::string> cases[] = {
        {"sad", "😢"},
        {"heart 1", "❤️"},
        {"birthday_cake", "🎂"},
        {"Social/Pets/dog", "🐕"},
        {"flag_guinea-bissau", "🇬🇼"},
        {"flag_blank", "🏳️"},
        {"pencil", "✏️"},
        {"icon:pencil", "pencil"},
        {"gender-male", "gender-male"},
        {"cloud_synced", "cloud-check"},
        {"🪑", "🪑"},
        {"image://portrait/a/b", "image://portrait/a/b"},
        {"data:image/png;base64,AA/A", "data:image/png;base64,AA/A"},
        {"", ""},
    };
    for (const auto& [key, picture] : cases) EXPECT_EQ(Pictures::Resolve(key), picture) << key;
    EXPECT_THAT(Pictures::Resolve("levels/briefcase_gold"), EndsWith("/drawn/briefcase_gold.svg"));
}

TEST_F(PicturesTest, AKeyWithoutAPictureIsReportedOnceAndNeverLoaded) {
    for (const char* kind : {"no_such_thing", "icon:no-such", "flag_atlantis", "https://example.com/é.png?"}) {
        const std::string key = kind + std::to_string(TestSeed());  // An earlier round has had its own.
        EXPECT_EQ(Pictures::Resolve(key), "🖼️");
        EXPECT_EQ(Pictures::Resolve(key), "🖼️");
        // One matcher in ElementsAre asks for exactly one report, so the second Resolve must have
        // added none.
        EXPECT_THAT(Errors::TakeReported(), ElementsAre(HasSubstr("LOAD ICON FAIL"))) << key;
    }
}

TEST_F(PicturesTest, TheTablesAndTheDataNameOnlyPictures) {
    ExpectPictures(KeysOfTables(), "src/ui/images");
    // UNION drops duplicates between the tables. The names of pets and specializations are lowered
    // in the query, as their keys are in lower case.
    ExpectPictures(DataService::Shared().Query<std::string>(
                       "SELECT icon_path FROM events UNION SELECT icon_path FROM quality_time"
                       " UNION SELECT icon_path FROM dates UNION SELECT icon FROM gifts"
                       " UNION SELECT icon FROM criminal_missions UNION SELECT icon FROM fame_sponsors"
                       " UNION SELECT icon FROM sport_pro_teams UNION SELECT icon FROM house_icons"
                       " UNION SELECT icon FROM musician_venue UNION SELECT icon_name FROM boat_types"
                       " UNION SELECT lower(name) FROM pet_type UNION SELECT lower(spec_string) FROM specialization"
                       " UNION SELECT name FROM hero_avatars UNION SELECT name FROM social_avatars"),
                   "data/");
}

TEST_F(PicturesTest, TheCodeNamesOnlyPictures) {
    // KeysIn is tried first, since one that found nothing would let the loop below pass. "Title"
    // has a capital, and each "no" stands in another call or in a comment.
    ASSERT_THAT(KeysIn(R"(icon = "a"; ShowModal("Title", Bold("no"), "b"); Log('"', "no"); // icon = "no")"),
                ElementsAre("a", "b"));
    for (const auto& file : std::filesystem::recursive_directory_iterator(engine::PackagedPath("looks/"))) {
        const engine::Path path = file.path();
        // The iterator yields folders and other kinds of files too; the extension picks out the
        // C++ code.
        const bool isCode = path.extension() == ".cpp" || path.extension() == ".h";
        if (isCode && path.stem() != "Pictures") ExpectPictures(KeysIn(*engine::ReadFile(path)), path.filename());
    }
}

TEST_F(PicturesTest, EveryCountryHasAFlagOfItsOwn) {
    Keys emoji, flags;
    for (const std::string& name : Pictures::EmojiNames()) emoji.insert(Pictures::Resolve(name));
    for (const RegionCountry& country : DatabaseHelper::instance->GetCountries()) {
        const std::string flag = Pictures::Resolve(ZtUtils::GetCountryFlagIconName(country.country));
        // insert().second is false when an earlier country has taken the same flag. A flag that is
        // not among the emoji fails before it is inserted.
        EXPECT_TRUE(emoji.contains(flag) && flags.insert(flag).second) << country.country;
    }
}

TEST_F(PicturesTest, NoKeyHidesAnEmojiAndNoPictureServesTooMany) {
    const Keys names(Pictures::EmojiNames().begin(), Pictures::EmojiNames().end());
    Keys keys = KeysOfTables();
    for (const std::string& key : Pictures::OwnKeys()) {
        EXPECT_FALSE(names.contains(key)) << key << " is an emoji's name, which data/ relies on";
        keys.insert(key);
    }
    // The mapping turned round, from a picture to the keys that resolve to it.
    std::map<std::string, Keys> served;
    for (const std::string& key : keys) served[Pictures::Resolve(key)].insert(key);
    for (const auto& [picture, its] : served)
        EXPECT_LE(its.size(), MOST_KEYS_OF_A_PICTURE) << picture << " serves " << testing::PrintToString(its);
}

TEST_F(PicturesTest, EveryPictureCanBeDrawn) {
    Keys emoji;
    std::string drawings;
    for (const auto* keys : {&Pictures::OwnKeys(), &Pictures::EmojiNames()})
        for (const std::string& key : *keys) {
            const std::string picture = Pictures::Resolve(key);
            // Drawings are files and go into one look. Of the rest, a result that is found with
            // "icon:" before it, such as "cloud-check", is an icon and not an emoji to measure.
            if (picture.starts_with("file:")) drawings += fmt::format("Picture {{ name: \"{}\" }}\n", picture);
            else if (!Pictures::Find("icon:" + picture)) emoji.insert(picture);
        }
    player.Window().ShowLook("Item {" + drawings + "}");
    player.Window().Draw();
    // The reports have to be taken here, after drawing and before NotOneGlyph, which would return
    // them as its own.
    EXPECT_THAT(Errors::TakeReported(), testing::IsEmpty()) << "A drawing is missing or broken";
    EXPECT_THAT(NotOneGlyph(emoji), testing::IsEmpty());
    // This tries NotOneGlyph itself with two glyphs, a letter and a character without a picture;
    // if it missed one, the line above would prove little.
    EXPECT_EQ(NotOneGlyph({"🐕\u200d🎂", "x", "\U0001FAFF"}).size(), 3u);
}

}  // namespace
