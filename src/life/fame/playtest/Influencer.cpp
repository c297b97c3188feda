// Somebody who lives for their followers: posts what trends, at once or from the history, and fusses over the profile.
#include "core/GameData.h"
#include "life/fame/socialmedia/Posts.h"
#include "life/fame/socialmedia/SocialMediaUtils.h"
#include "player/PlayStyle.h"

#include <fmt/format.h>

namespace {

constexpr int MOST_POSTS_A_YEAR = 3;

class Influencer : public PlayStyle {
public:
    using PlayStyle::PlayStyle;

    void SpendTheYear() override {
        // The age is tested first, so for a child the tab isn't even opened.
        if (Life().age < SocialMediaUtils::SOCIAL_MEDIA_MIN_AGE || !OpenTab("Fame")) return;
        TryAction("socialMediaBtn", FEED);
        if (Sees(FEED) && player.Fancies(5)) TryAction("profileAvatar.editBtn", FEED);
        // The feed is looked for again before each post, because the last one may have left
        // another dialog in its place.
        for (int posts = player.Pick(0, MOST_POSTS_A_YEAR); posts > 0 && Sees(FEED); posts--)
            TryAction("createPostButton", FEED);
        LeaveDialogs();
    }

private:
    static constexpr char FEED[] = "SocialMediaModal";

    // True means that the dialog has been dealt with here. False leaves it, as when the player
    // doesn't fancy posting an outcome.
    bool AnswerOwnDialog() override {
        if (Sees("EventResultModal")) return player.Fancies(60) && player.TryPress("socialMediaPostBtn.btn");
        if (Sees("SocialMediaEventHistoryModal")) return PickTopic();
        if (!Sees("SocialMediaPostModal")) return false;
        // The title has an unclosed tag and a percent sign, which mean something special to rich
        // text and to format strings.
        if (player.Fancies(10)) player.Type("titleInput", "You had to <b>be there, 100%");
        player.Press(player.Fancies(95) ? "postBtn" : "cancelBtn");
        return true;
    }

    // Takes the first entry whose topic trends, which is the newest, as the history begins with
    // the newest. The index also names the row to press, so the list on screen must keep the order
    // of the history. With an empty history, or when nothing in it trends, a random post is made.
    bool PickTopic() {
        const SocialMediaData& profile = SocialMediaUtils::GetProfile(Life());
        for (size_t row = 0; row < profile.eventHistory.size(); row++)
            if (SocialMediaUtils::DoesPostTrend(profile, profile.eventHistory[row]->topic))
                return player.TryPress(fmt::format("eventHistoryListAdapter.{}.createPostBtn", row));
        return player.TryPress("createRandomPostBtn");
    }
};

const Enlist<Habit> HABITS = {
    {{"influencer", "collector", "musician", "curious"}, "posts for followers", MakeHabit<Influencer>}};

}  // namespace
