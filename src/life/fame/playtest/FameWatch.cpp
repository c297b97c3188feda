// Followers stay a number, nothing is posted twice, and no new level of fame goes untold.
#include "core/GameData.h"
#include "core/diary/EventLogEntry.h"
#include "life/fame/FameUtils.h"
#include "life/fame/socialmedia/SocialMediaData.h"
#include "player/LifeWatcher.h"

#include <cmath>
#include <ranges>

namespace {

class FameWatch : public Watch {
public:
    using Watch::Watch;

    void AfterYear() override {
        const SocialMediaData& profile = *Life().socialMediaData;
        // Infinity would pass the second test alone, hence isfinite beside it.
        Expect(std::isfinite(profile.followers) && profile.followers >= 0, "the followers are no number");
        // The total is a counter kept apart from the list. AddPost raises both, so a difference
        // means that something changed only one of them.
        Expect(profile.totalPosts == double(profile.posts.size()), "the posts are miscounted");
        Expect(profile.eventHistory.size() <= 10, "the history of events is too long");

        // One set serves both lists, so a post that is in the history and among the posts is
        // caught too. Addresses are compared, so two posts with equal words are no fault.
        std::set<const void*> seen;
        for (const auto* list : {&profile.posts, &profile.eventHistory})
            for (const auto& post : *list) {
                Expect(seen.insert(post.get()).second, "a post stands twice", post->title);
                Expect(!post->desc.empty(), "a post has no words", post->title);
            }
        NoteLevel();
    }

private:
    // Compares with the highest level so far, not with last year's. With levels of 5, 7, 6 and 7,
    // only the first 7 must have been told. The first call has nothing to compare with and just
    // notes the level.
    void NoteLevel() {
        const int level = FameUtils::GetCurrentFameLevel();
        if (highestLevel && level > *highestLevel && !Life().isDead) {
            report.turns.push_back({"years of a new fame level", "followers"});
            Expect(WasToldLately("I have reached Fame Level"), "a new level of fame went untold");
        }
        highestLevel = std::max(level, highestLevel.value_or(0));
    }

    static bool WasToldLately(std::string_view words) {
        for (const EventLogEntry& year : Life().newEventLog | std::views::reverse | std::views::take(2))
            for (const std::string& paragraph : ParagraphsOf(year))
                if (paragraph.find(words) != paragraph.npos) return true;
        return false;
    }

    std::optional<int> highestLevel;  // An heir begins with what they were left.
};

const Enlist<WatchMaker> WATCHES = {MakeWatch<FameWatch>};

}  // namespace
