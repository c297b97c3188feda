#include "player/Reach.h"

#include "engine/Files.h"
#include "player/Lives.h"
#include "progression/achievements/AchievementUtils.h"

#include <fmt/format.h>

#include <fstream>

namespace {

// Every class that says SCREEN(...), but for the gallery's own.
std::set<std::string> AllScreens() {
    constexpr std::string_view MARK = "    SCREEN(";
    std::set<std::string> screens;
    for (const engine::Path& file : std::filesystem::recursive_directory_iterator(engine::PackagedPath("looks"))) {
        if (file.extension() != ".h" || file.parent_path().filename() == "gallery") continue;
        std::ifstream header(file);
        for (std::string line; std::getline(header, line);)
            if (line.starts_with(MARK))
                screens.insert(line.substr(MARK.size(), line.find_first_of(",)") - MARK.size()));
    }
    // Every life passes these, where the watcher doesn't look.
    std::erase_if(screens, [](const std::string& name) {
        return name == "AppScreen" || name == "MainMenuManager" || name.starts_with("EventLog");
    });
    return screens;
}

std::string Missed(std::string_view what, std::set<std::string> all, const auto& met) {
    const size_t count = all.size();
    std::erase_if(all, [&](const std::string& name) { return met.contains(name); });
    return fmt::format("\n{} of {} {}\n  {}\n", all.size(), count, what, fmt::join(all, "\n  "));
}

}  // namespace

void Reach::Note(const LifeReport& report) {
    for (const std::string_view screen : report.screens) opened.emplace(screen);
    moved.insert(report.achievements.begin(), report.achievements.end());
}

std::string Reach::ListWhatWasMissed() const {
    std::set<std::string> achievements;
    for (const auto& entry : AchievementUtils::GetStaticAchievementsMap()) achievements.insert(entry.first);
    return Missed("screens were never opened", AllScreens(), opened) +
           Missed("achievements never moved", achievements, moved);
}
