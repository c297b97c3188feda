/*
 * Plays the life of a channel owner through the panel and its dialogs, then checks money, energy,
 * views, diary and goals in the game's data. The fixture founds a channel and opens its panel;
 * from there the tests press controls through player or write straight into the data that
 * TuberManager holds. After a direct write the open tab has to be redrawn with UpdateOpenTab()
 * before its controls are read. Advance() stands in for player.Age() where the channel's year is
 * enough. Where chance plays a part, the tests fix it, repeat the draw or accept a range.
 */
#include "app/LedgerTable.h"
#include "careers/CareerTest.h"
#include "careers/creator/TuberManager.h"
#include "careers/creator/offers/Offers.h"
#include "careers/creator/videos/Uploads.h"
#include "careers/creator/videos/Video.h"
#include "core/SecureGameData.h"
#include "life/assets/money/Ledger.h"
#include "meta/lifepoints/LpUtils.h"
#include "staticdata/EventType.h"
#include "ui/tabs/TabManager.h"
#include "util/Chance.h"

namespace {

using namespace AchievementUtils;
using testing::AllOf;
using testing::ElementsAre;
using testing::Ge;
using testing::HasSubstr;
using testing::Le;
using testing::StartsWith;

// Gives each test a channel named Toast Talk with its panel open. The order matters: the name is
// typed and confirmed and the dialogs that follow are answered before the panel is opened.
struct Creating : CareerTest {
    Creating() {
        Enter(Tier2Type::TUBER);
        player.Type("inputField", "Toast Talk");
        player.Press("confirmBtn");
        player.AnswerAll();
        OpenPanel();
    }

    // Asks the manager anew on each call, so what a test reads after Restart() is the reloaded
    // channel and not a leftover of the old one.
    static TuberData& Tuber() { return TuberManager::Tuber(); }
    static Channel& Mine() { return Tuber().channel; }
    // Chooses from a list dialog: opener brings it up, row counts from 0, and verb is the button
    // pressed once the row is selected. Dialogs that follow are left open for the caller to check.
    void Pick(const char* opener, int row, const char* verb) {
        player.Press(opener);
        player.Press(fmt::format("list.listAdapter.{}.selectBtn", row));
        player.Press(verb);
    }
};

TEST_F(Creating, AnUploadCostsWhatWasChosenAndIsWatchedAndPaidTheNextYear) {
    // A debt leaves nothing to spend, so the money slider at 100 still means $0 of $0, and the
    // upload must leave the balance at -50.
    Life().money = -50;
    Tuber().currTrending = "Music Video";
    player.Press("newVideoBtn");
    EXPECT_THAT(player.Reads(), HasSubstr("Music Videos are trending"));
    player.Type("titleInput", "<size=900>Rye");
    // 80 of the 100 energy goes into the video and 20 is left. That is too little for another
    // upload, which is why the second press on newVideoBtn ends in the Exhausted dialog.
    player.Choose("energySlider", "80");
    player.Choose("moneySlider", "100");
    player.Choose("typeDropdown", Tuber().currTrending);
    EXPECT_THAT(player.Reads(), HasSubstr("80/100\n$0 of $0\nBad\n"));
    player.Press("Upload");
    EXPECT_THAT(player.Reads(), HasSubstr("a new music video titled"));
    player.AnswerAll();
    EXPECT_EQ(Life().money, -50);
    EXPECT_EQ(Tuber().energy, 20);
    EXPECT_THAT(Mine().videos.at(0)->quality, AllOf(Ge(32), Le(40)));
    EXPECT_TRUE(Mine().videos[0]->isTrending);
    // The title was typed with a size tag in front. No '<' may remain, or the tag would travel on
    // into the texts that show the title.
    EXPECT_EQ(Mine().videos[0]->title.find('<'), std::string::npos);
    player.Press("newVideoBtn");
    EXPECT_THAT(DialogTexts(), ElementsAre(HasSubstr("Exhausted")));

    // Set before the year passes, so that no viral hit carries the views beyond the range expected
    // below.
    Tuber().hadViral = true;
    player.Age();
    // What follows is read from the reloaded game, so the video, the subscribers and the refilled
    // energy must have been saved with the year.
    Restart();
    EXPECT_THAT(Mine().videos.at(0)->views, AllOf(Ge(600), Le(720)));
    EXPECT_GT(Mine().subscribers, 0);
    EXPECT_EQ(Tuber().energy, 100);
    // Two dollars are paid for 75 views, so 600 views bring $16. After a single year the total
    // views equal the year's gain; for older videos the pay follows viewGain.
    EXPECT_THAT(Diary(), HasSubstr("I earned " + ZtUtils::MoneyFormat(Mine().videos[0]->views * 2 / 75)));
    ExpectGoals({{TUBER_VIDEOS, 1},
                 {TUBER_TRENDING, 1},
                 {TUBER_VIEWS, Mine().videos[0]->views},
                 {TUBER_SUBS, Mine().subscribers}});
    EXPECT_LE(Mine().videos[0]->likeRatio, 40) << "As bad as it was";
    OpenPanel();
    EXPECT_THAT(player.Reads(), HasSubstr(Mine().videos[0]->title)) << "It is the top video";
}

// IsEmpty() prints what it was given, so a failure names the actions that led nowhere.
TEST_F(Creating, EveryActionLeadsSomewhere) { EXPECT_THAT(FindIdleActions(), testing::IsEmpty()); }

TEST_F(Creating, TheTabShowsHowTheChannelStands) {
    Tuber().currTrending = "Vlog", Tuber().energy = 70;
    Mine().subscribers = 1234, Mine().increasePercentage = 5;
    Mine().sponsor = {"Jam & Co", 1, 6000};
    // The channel's type and icon are not set by hand: both follow from this one Meme video.
    Mine().AddVideo({.title = "Rye",
                     .vidType = "Meme",
                     .views = 5000,
                     .increasePercentage = 12,
                     .likes = 300,
                     .dislikes = 40,
                     .likeRatio = 88,
                     .revenue = 77,
                     .isTrending = true,
                     .isCollab = true},
                    false);
    // The fields were written without the tab's knowledge, so it has to redraw before its texts
    // are compared.
    TabManager::instance->UpdateOpenTab();
    player.Choose("tabButtons", "Videos");
    ExpectShown("activePanel", {{"channelIcon", "(memes)"},
                                {"channelNameText", "Toast Talk"},
                                {"subscribersText", "1,234"},
                                {"growthText", " (+5%)"},
                                {"videosText", "1 video"},
                                {"channelTypeText", "Meme"},
                                {"currTrendingText", "Vlog"},
                                {"sponsorNameText", "Jam & Co"},
                                {"sponsorRevText", "$6,000/yr"},
                                {"energySlider", "70"},
                                {"newVideoBtn", fmt::format("[New Video] {}+ energy", Uploads::LEAST_ENERGY)},
                                {"collabBtn", fmt::format("[Collab] {} energy", Uploads::COLLAB_ENERGY_COST)},
                                {"sponsorBtn", fmt::format("[Sponsor] {} energy", Offers::SPONSOR_ENERGY_COST)}});
    // No quality is given for this video, so the 88 on the hype slider can only be its likeRatio.
    ExpectShown("videosContainer.0", {{"nameText", "Rye"},
                                      {"typeText", "Meme"},
                                      {"viewsText", "5,000 views (+12%)"},
                                      {"likesText", "300"},
                                      {"dislikeText", "40"},
                                      {"revenueText", "$77/yr"},
                                      {"trendingIcon", "Trending"},
                                      {"collabIcon", "Collab"},
                                      {"hypeSlider", "88"},
                                      {"deleteButton", "[Delete]"}});
}

// Uploads twice per case, once for the least sum and once for the most, and expects exactly that
// sum to leave the balance. The most is where quality reaches 100. It depends on energy: 25 energy
// needs 11.25 million, 100 energy needs 7.5 million.
TEST_F(Creating, MoneyForAVideoStartsAtTheLeastAndEndsWhereMoreBringsNothing) {
    constexpr double budget = 1000, dearBudget = 8e6;
    // Returns a function that opens a collab with the given budget. The inner lambda copies least
    // because it runs long after this call has returned; dearBudget is constexpr and needs no
    // capture.
    const auto collab = [](double least) {
        return [least] {
            Uploads::DoCollab(
                {.name = "Jam", .channelType = "Cooking", .budget = least, .isPopular = least == dearBudget});
        };
    };
    // energy is null where the test leaves the energy slider alone. In the last case the budget of
    // 8 million already exceeds the 7.5 million that is useful, so least and most are the same.
    struct {
        std::function<void()> open;
        const char* energy;
        double least, most;
    } cases[] = {
        {[] { Uploads::NewVideo(); }, "25", 0, 11.25e6},
        {[] { Uploads::NewVideo(); }, "100", 0, 7.5e6},
        {collab(budget), nullptr, budget, 7.5e6},
        {collab(dearBudget), nullptr, dearBudget, dearBudget},
    };
    for (const auto& [open, energy, least, most] : cases)
        for (const double spent : {least, most}) {
            // Money and energy are refilled for each upload, so neither the balance nor an earlier
            // video limits what the sliders offer.
            Life().money = 1e9;
            Tuber().energy = 100;
            open();
            engine::Settle();
            if (energy) player.Choose("energySlider", energy);
            // Without a span between least and most there is nothing to choose, and the money
            // slider must be missing.
            EXPECT_EQ(player.Look("moneySlider") != nullptr, most > least);
            if (spent > least) player.Choose("moneySlider", "100");
            player.Press("Upload");
            player.AnswerAll();
            EXPECT_EQ(Life().money, 1e9 - spent);
            if (spent == most) EXPECT_EQ(Mine().videos.at(0)->quality, 100);
        }
    // Four cases with two uploads make eight videos. Four of them are collabs, and the two with
    // dearBudget are the popular ones.
    ExpectGoals({{TUBER_BAD_VID_QUALITY, 1}, {TUBER_VID_QUALITY, 1}, {TUBER_COLLAB, 4}, {TUBER_POPULAR_COLLAB, 2}});
}

// The form promises a quality in words. For every energy that can be chosen, $1 and $29,291 must
// give the same words as $0, while $100,000 at 80 energy does widen Bad to Bad - Average.
TEST_F(Creating, ASumTooSmallToImproveAVideoChangesNoWord) {
    using namespace VideoUtils;
    const auto promise = [](int energy, double money) {
        return GetVidQualityRangeString(CalculateVidQuality(energy, money));
    };
    for (int energy = Uploads::LEAST_ENERGY; energy <= 100; energy++) {
        SCOPED_TRACE(energy);
        const std::string words = promise(energy, 0);
        for (const double money : {1, 29'291}) EXPECT_EQ(promise(energy, money), words);
        // Takes the next double above min, the lowest quality a roll can give when min itself is
        // left out. If min lies on the border between two words, the promise must start with the
        // upper one.
        const double worstRoll = std::nextafter(CalculateVidQuality(energy, 0).min, BEST_QUALITY);
        EXPECT_THAT(words, StartsWith(GetVideoQualityString(worstRoll)));
    }
    EXPECT_EQ(promise(80, 0), "Bad");
    EXPECT_EQ(promise(80, 100'000), "Bad - Average");
}

// alwaysViral takes the luck out, so the pause alone decides. The first year makes one of the
// three videos viral, the next five add none, and the seventh brings the second. beenViral stays
// set, so the count runs up.
TEST_F(Creating, OneVideoGoesViralAndThenNoneForFiveYears) {
    for (int i = 0; i < 3; i++)
        Mine().AddVideo({.title = "Crumbs", .vidType = "Meme", .imgPath = "memes", .quality = 50}, false);
    TuberManager::instance->alwaysViral = true;
    for (const int viral : {1, 1, 1, 1, 1, 1, 2}) {
        const double money = Life().money;
        TuberManager::instance->Advance();
        EXPECT_EQ(std::ranges::count_if(Mine().videos, [](const auto& video) { return video->beenViral; }), viral);
        double views = 0;
        // Pay is worked out from the views gained this year, summed over the three videos. The
        // total views would count earlier years again.
        for (const auto& video : Mine().videos) views += video->viewGain;
        EXPECT_NEAR(Life().money - money, views * 2 / 75, 0.01) << "Each is paid";
    }
    ExpectGoals({{TUBER_VIRAL, 2}});
}

TEST_F(Creating, ATrendAndTheAlgoRiggerBringMoreViews) {
    Mine().AddVideo({.title = "Crumbs", .quality = 50}, false);
    // Plays one year from the same starting point and returns the views gained. Video,
    // subscribers, trend and its age are all put back, because the year before has changed them.
    // The seed is set right before Advance(), so two calls draw the same luck and differ just by
    // type and rigger.
    const auto watch = [](const char* type, bool isRigged) {
        Tuber().hadViral = true;
        Tuber().currTrending = "Meme";
        Tuber().yearsTrending = 0;
        Mine().videos[0] = std::make_shared<Video>(Video{.vidType = type});
        Mine().subscribers = 1000;
        Account().ownedItems[LPItemType::ALGO_RIGGER] = isRigged;
        Chance::Seed(TestSeed());
        TuberManager::instance->Advance();
        return Mine().videos[0]->viewGain;
    };
    const double usual = watch("Vlog", false);
    EXPECT_EQ(watch("Meme", false), 3 * usual);
    // The rigger adds five percent; the tolerance of one view leaves room for rounding.
    EXPECT_NEAR(watch("Vlog", true), 1.05 * usual, 1);
}

TEST_F(Creating, OnlyTheVideoThatWasPickedIsDeleted) {
    for (const auto& [title, type] : {std::pair{"Rye", "Vlog"}, {"Oat", "Meme"}, {"Bun", "Vlog"}})
        Mine().AddVideo({.title = title, .vidType = type}, false);
    // Two vlogs stand against one meme.
    EXPECT_EQ(Mine().channelType, "Vlog");
    TabManager::instance->UpdateOpenTab();
    player.Choose("tabButtons", "Videos");
    // New videos go to the front, so the rows read Bun, Oat, Rye, and row 2 is the first one
    // added. The two that stay keep their order.
    for (const char* press : {"videosContainer.2.deleteButton", "Delete"}) player.Press(press);
    ASSERT_EQ(Mine().videos.size(), 2);
    EXPECT_EQ(Mine().videos[0]->title + Mine().videos[1]->title, "BunOat");
}

TEST_F(Creating, ANewTrendIsToldOnceInSmallPrintOfWhateverKind) {
    EXPECT_NE(Tuber().currTrending, "");
    for (int draw = 0; draw < 40; draw++) {
        // Without a trend the next year has to draw one, so 40 rounds give many kinds of trend the
        // chance to be told.
        Tuber().currTrending.clear();
        TuberManager::instance->Advance();
        EXPECT_TRUE(IsSmallPrint("trending")) << Tuber().currTrending;
    }
    // Remembers how long the diary is, so that substr() below yields just what the next year adds.
    // The trend is fresh then and must not be told again.
    const size_t known = Diary().size();
    TuberManager::instance->Advance();
    EXPECT_THAT(Diary().substr(known), testing::Not(HasSubstr("trending")));
    std::set<std::string> trends;
    for (int year = 0; year < 80; year++) {
        TuberManager::instance->Advance();
        trends.insert(Tuber().currTrending);
    }
    EXPECT_GT(trends.size(), 3) << "None is for ever";
}

TEST_F(Creating, TheRankingFollowsTheSubscribers) {
    // The first row is one subscriber short of the list, which 1001 stands for. The two rows at
    // rank 10 show that keeping a rank does not raise the goal again.
    for (const auto& [subscribers, rank, goal] : {std::tuple{999'999.0, 1001, 0},
                                                  {1e6, 1000, 0},
                                                  {3e6, 750, 0},
                                                  {10e6, 100, 0},
                                                  {80e6, 10, 1},
                                                  {80e6 + 1, 10, 1},
                                                  {200e6, 0, 3}}) {
        Mine().subscribers = subscribers;
        Tuber().HandlePlayerTopTuberRanking();
        EXPECT_EQ(Tuber().playerRanking, rank) << subscribers;
        ExpectGoals({{TUBER_RANKING, goal}});
    }
    TabManager::instance->UpdateOpenTab();
    player.Choose("tabButtons", "Top 10");
    // playerRanking 0 is the first place, which the tab prints as 1.
    EXPECT_THAT(player.Reads(), HasSubstr("1\nToast Talk\n"));
}

TEST_F(Creating, ThereAreNoMoreSubscribersThanPeople) {
    Mine().subscribers = 7.5e9;
    Mine().AddVideo({.title = "Crumbs", .vidType = "Meme", .imgPath = "memes", .viewGain = 1e12, .likeRatio = 90},
                    false);
    // Despite its name the call also adds the gain to subscribers. 7.5 billion may grow by 0.5
    // billion up to the limit of 8 billion, and the second call finds no room left.
    EXPECT_EQ(Mine().CalculateSubscribersGain(), 5e8);
    EXPECT_EQ(Mine().CalculateSubscribersGain(), 0);
    EXPECT_EQ(Mine().subscribers, 8e9);
}

TEST_F(Creating, ASponsorOutOfReachCostsEnergyAndOneWhoSignsPaysYearly) {
    player.Press("sponsorBtn");
    // Copied, since the list changes once somebody has been asked.
    const Sponsor first = *TuberManager::instance->sponsorList->front();
    EXPECT_NE(first.name, "");
    EXPECT_THAT(player.Reads(), HasSubstr(fmt::format("{}\n{}/yr\n✗\u202F1m subscribers\n", first.name,
                                                      ZtUtils::MoneyFormat(first.revenue))));
    player.Press("Close");
    Pick("sponsorBtn", 0, "Apply");
    EXPECT_THAT(DialogTexts(), ElementsAre(HasSubstr("✗\u202F1m subscribers"), HasSubstr("Grow your channel")));
    // Even a refused application costs 20 energy.
    EXPECT_EQ(Tuber().energy, 80);

    Account().ownedItems[LPItemType::OTHERWORLD_CONNECTIONS] = true;  // Everybody accepts.
    // Declining the confirmation costs nothing: from 80, the Yes alone brings the energy down to
    // 60.
    for (const char* answer : {"No", "Yes"}) {
        Pick("sponsorBtn", 0, "Apply");
        player.Press(answer);
        player.AnswerAll();
    }
    EXPECT_EQ(Tuber().energy, 60);
    EXPECT_EQ(TuberManager::instance->sponsorList->size(), 9);
    ExpectGoals({{TUBER_SPONSORS, 1}, {TUBER_TOP_SPONSORS, 1}});

    const std::string present = ZtUtils::MoneyFormat(Mine().sponsor.value().revenue) + "/yr";
    player.Press("sponsorBtn");
    EXPECT_THAT(player.Reads(), HasSubstr("pays you " + present));
    player.Press("Close");
    Pick("sponsorBtn", 3, "Apply");
    EXPECT_THAT(player.Reads(), HasSubstr("Present pay: " + present));
    player.Press("No");

    // One short of the 20 an application costs. The list still opens; the refusal comes at Apply.
    Tuber().energy = 19;
    player.Press("sponsorBtn");
    for (const char* press : {"list.listAdapter.0.selectBtn", "Apply"}) player.Press(press);
    EXPECT_THAT(DialogTexts(), ElementsAre(HasSubstr("Exhausted")));

    // From the first video on.
    const double pay = Mine().sponsor.value().revenue, before = Life().money;
    // The first round has no video yet, so finances and balance must both show nothing from the
    // sponsor. The video added at its end makes the second round pay.
    for (const double paid : {0.0, pay}) {
        EXPECT_EQ(Ledger::SumOf(MakeLedger().income, Life()), paid);
        TuberManager::instance->Advance();
        if (paid == 0) EXPECT_EQ(Life().money, before);
        EXPECT_FALSE(TuberManager::instance->sponsorList || TuberManager::instance->collabList) << "New ones come";
        Mine().AddVideo({.title = "Crumbs", .vidType = "Meme", .imgPath = "memes", .quality = 50}, false);
    }
    // At least, because the video's own views are paid on top.
    EXPECT_GE(Life().money, before + pay);
}

TEST_F(Creating, StoriesOfAChannelWaitForItsFirstVideo) {
    EXPECT_THAT(EventsManager::instance->PickEventTypes(), ElementsAre(EventType::GENERAL));
    Mine().AddVideo({.title = "Crumbs", .vidType = "Meme", .imgPath = "memes", .quality = 50}, false);
    EXPECT_THAT(EventsManager::instance->PickEventTypes(), ElementsAre(EventType::GENERAL, EventType::CREATOR));
}

TEST_F(Creating, StrangersAreMetFromEighteenOn) {
    // Enough for collabs, so that the dialog at 18 is not the refusal a small channel gets.
    Mine().subscribers = 5000;
    for (const int age : {17, 18}) {
        Life().age = age;
        TabManager::instance->UpdateOpenTab();
        EXPECT_EQ(player.Look("collabBtn")->IsInteractable(), age == 18);
        // Called past the button, so the age limit has to hold here as well. 17 comes first
        // because the dialog opened at 18 stays up.
        Offers::ShowCollabList();
        engine::Settle();
        EXPECT_EQ(player.HasDialog(), age == 18);
    }
}

TEST_F(Creating, WhoIsMetAgainMakesTheSameVideosAndNoFewer) {
    Mine().subscribers = 2'000'000;
    std::map<std::string, CollabTuber> known;
    for (int year = 0; year < 20; year++) {
        for (const auto& offer : Offers::GenerateCollabList(Tuber())) {
            EXPECT_NE(offer->name, "");
            // try_emplace() stores an offer just at the first meeting, and exchange() hands out
            // the stored one while putting the new one in its place. A newcomer is thus compared
            // with itself, an old acquaintance with the latest meeting.
            const CollabTuber before = std::exchange(known.try_emplace(offer->name, *offer).first->second, *offer);
            EXPECT_EQ(offer->channelType, before.channelType);
            EXPECT_GE(offer->numVideos, before.numVideos);
        }
        TuberManager::instance->Advance();
    }
}

TEST_F(Creating, AStarDeclinesAndASmallerChannelCollaboratesForItsBudget) {
    player.Press("collabBtn");
    EXPECT_THAT(DialogTexts(), ElementsAre(HasSubstr("1000 subscribers")));
    Mine().subscribers = 5000;
    Life().money = 1e9;
    Pick("collabBtn", 0, "Select");
    EXPECT_THAT(DialogTexts(), ElementsAre(HasSubstr("did not want to collaborate")));
    EXPECT_EQ(TuberManager::instance->collabList->size(), 14) << "Each is asked once a year";
    // From a tenth of the player's 5000 subscribers up to two and a half times as many.
    EXPECT_THAT(TuberManager::instance->collabList->back()->subscribers, AllOf(Ge(500), Le(12'500)));

    const CollabTuber small = {
        .name = "Jam", .channelType = "Cooking", .subscribers = 100, .numVideos = 7, .budget = 40};
    *TuberManager::instance->collabList->at(0) = small;
    player.Press("collabBtn");
    EXPECT_THAT(player.Reads(), HasSubstr("Jam\n100 subscribers\n7 videos\nCooking\n$40\n"));
    player.Press("Close");
    Life().money = 39;
    Pick("collabBtn", 0, "Select");
    EXPECT_THAT(DialogTexts(), ElementsAre(HasSubstr("did not have $40")));
    *TuberManager::instance->collabList->at(0) = small;
    // Exactly the budget, so the upload must empty the purse. The energy of 50 afterwards shows
    // that neither the star's refusal nor the one for want of money cost energy.
    Life().money = 40;
    Pick("collabBtn", 0, "Select");
    player.Press("Configure Video");
    player.Press("Upload");
    EXPECT_THAT(Mine().videos.at(0)->title, AllOf(testing::StartsWith("[Collab] "), testing::Not(HasSubstr("#"))));
    // 5000 of the player and 100 of the partner.
    EXPECT_EQ(Mine().videos[0]->collabSubs, 5100);
    EXPECT_EQ(Life().money, 0);
    EXPECT_EQ(Tuber().energy, 50);
    player.AnswerAll();
    // One short of the price of a collab. Unlike with sponsors, the button itself refuses and no
    // list opens.
    Tuber().energy = 49;
    player.Press("collabBtn");
    EXPECT_THAT(DialogTexts(), ElementsAre(HasSubstr("Exhausted")));
}

}  // namespace
