/*
 * Collects what a year adds to the diary and says it in one announcement once the game is at rest.
 * Begin opens the collection for a life, Note and NoteTold add to it, and Tell waits, drops what a
 * dialog has already told, and empties it. The state is shared by the whole file, so when several
 * Tells wait, the first to get through takes the news and the rest find none.
 */
#include "core/diary/YearsNews.h"

#include "core/EventsManager.h"
#include "core/GameData.h"
#include "core/diary/EventLogPanel.h"
#include "engine/Loop.h"
#include "ui/AppScreen.h"
#include "ui/modal/ModalManager.h"
#include "ui/tabs/TabManager.h"
#include "util/ZtUtils/Strings.h"

#include <algorithm>
#include <optional>
#include <sstream>

namespace {

// A reader breaks off what it says when the keyboard moves on.
constexpr double SECONDS_OF_QUIET = 0.2;

std::optional<LifeToken> life;
std::vector<std::shared_ptr<TextEventLogData>> written;
std::string told, banners;
int toldAge = 0;

bool IsQuiet() {
    return !EventsManager::instance->IsAdvancing() && !AppScreen::instance->guide.Get() &&
           !ModalManager::instance->Front();
}

// The words that make the same of "I'm now old enough." and "You are now old enough!"
std::string Gist(const std::string& text) {
    constexpr std::string_view WHO[] = {"i",   "im",    "ive",   "ill",   "me",   "my", "am",
                                        "you", "youre", "youve", "youll", "your", "are"};
    // A space at both ends makes Contains compare whole words: both sentences above become " now
    // old enough ".
    std::string letters = ui::PlainText(text), gist = " ";
    std::erase_if(letters, [](unsigned char letter) { return std::ispunct(letter); });
    std::istringstream words(ZtUtils::ToLower(letters));
    for (std::string word; words >> word;)
        if (std::ranges::count(WHO, word) == 0) gist += word + " ";
    return gist;
}

}  // namespace

void YearsNews::Begin() {
    if (life && life->IsCurrent()) return;  // Last year's may still be waiting.
    life.emplace();
    written.clear();
    told.clear();
    banners.clear();
    toldAge = Life().age;
}

void YearsNews::Note(std::shared_ptr<TextEventLogData> paragraph) { written.push_back(std::move(paragraph)); }

void YearsNews::NoteTold(const BaseModal& dialog) {
    // The line break keeps a match from running on from one dialog into the next.
    if (EventsManager::instance && EventsManager::instance->IsAdvancing()) told += Gist(dialog.descText.Get()) + "\n";
}

void YearsNews::TellBanner(const std::string& text) {
    banners += (banners.empty() ? "" : "\n") + text;
    Tell();
}

Task<> YearsNews::Tell() {
    const LifeToken teller;
    do {
        co_await engine::Until(IsQuiet);
        co_await engine::Seconds(SECONDS_OF_QUIET);
    } while (!IsQuiet());
    // The wait may have outlasted the life it began in.
    if (!teller.IsCurrent() || Life().isDead) co_return;

    std::string news;
    for (const auto& paragraph : std::exchange(written, {})) {
        EventLogTextObj row;
        row.UpdateObj(*paragraph);
        const std::string& story = row.descText.Get();
        if (!story.empty() && !ZtUtils::Contains(told, Gist(story))) news += (news.empty() ? "" : "\n") + story;
    }
    told.clear();
    if (!news.empty()) TabManager::instance->PointToDiary();
    // Or a year in which nothing happened would pass without a sound.
    const int age = Life().age;
    // If toldAge is 17 and the life is now 18, the age leads the news. The exchange stores 18, so
    // another Tell this year leaves it out.
    if (life && life->IsCurrent() && std::exchange(toldAge, age) != age)
        news = ZtUtils::StringWithCount(age, "year") + " old" + (news.empty() ? "" : "\n" + news);
    if (!news.empty() && !banners.empty()) news += "\n";
    news += std::exchange(banners, {});
    if (!news.empty()) AppScreen::instance->Announce(std::move(news));
}
