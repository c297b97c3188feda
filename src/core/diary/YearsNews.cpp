#include "core/diary/YearsNews.h"

#include "core/diary/EventLogPanel.h"
#include "ui/AppScreen.h"
#include "ui/tabs/TabManager.h"

namespace {

std::vector<std::shared_ptr<TextEventLogData>> written;

}  // namespace

void YearsNews::Begin() { written.clear(); }

void YearsNews::Note(std::shared_ptr<TextEventLogData> paragraph) { written.push_back(std::move(paragraph)); }

void YearsNews::Tell() {
    std::string news;
    for (const auto& paragraph : std::exchange(written, {})) {
        EventLogTextObj row;
        row.UpdateObj(*paragraph);
        if (const std::string& story = row.descText.Get(); !story.empty()) news += (news.empty() ? "" : "\n") + story;
    }
    if (news.empty()) return;
    AppScreen::instance->Announce(std::move(news));
    TabManager::instance->PointToDiary();
}
