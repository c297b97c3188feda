/*
 * Gathers the screens and achievement progress that a series of lives has met, and lists what is
 * missing. While a Reach exists it hooks into the player's rests, into frames and into achievement
 * reports, which fill one set of opened screens and one map of goals. Life reports and walks
 * through the tree of fields add to the same set. In the end the set is compared with the screen
 * names read from the headers, and the goals with the achievement table.
 */
#include "player/Reach.h"

#include "engine/Files.h"
#include "engine/Loop.h"
#include "player/Lives.h"
#include "player/Player.h"
#include "progression/achievements/AchievementUtils.h"
#include "ui/AppScreen.h"
#include "util/ZtUtils/Collections.h"

#include <fmt/format.h>

#include <fstream>

namespace {

// One reason and the screens it excuses. The names must be spelt as AllScreens reads them, or the
// excuse has no effect.
struct Excuse {
    const char* why;
    std::vector<const char*> screens;
};

// What no way of playing could open. Any other screen that is missed lacks a habit, or a way in.
const Excuse OUT_OF_REACH[] = {
    {"needs a cloud", {"CloudConflictModal", "CloudSettingsModal"}},
    {"needs the address of a community page", {"CommunityListObj"}},
    {"is for developers, in a debug build", {"MusicianSettingsModal", "PathCheatListObj"}},
    {"belongs to the older diary: switch useOldEventLog on", {"EventLogYearObj", "LPGainLogObj"}},
    {"no scene takes long enough to need it", {"SceneLoadManager"}},
    {"nothing offers the player a sponsor of their own",
     {"SponsorDetailsListObj", "SponsorListObj", "SponsoredSlotDetailsModal", "SponsorsPage"}},
    {"a widget that only the gallery shows",
     {"AllocationSliderModalTemplate", "CollapsibleSection", "DropdownContainer", "EmptyAddListObj",
      "EnergySliderContainer", "OverlayBG"}},
};

// Every class that says SCREEN(...), but for the gallery's own.
std::set<std::string> AllScreens() {
    // The four blanks belong to the mark, so a line with another indentation isn't counted. Both "
    // SCREEN(Foo)" and "    SCREEN(Foo, Bar)" yield "Foo", since the name ends at the first comma
    // or bracket.
    constexpr std::string_view MARK = "    SCREEN(";
    std::set<std::string> screens;
    for (const engine::Path& file : std::filesystem::recursive_directory_iterator(engine::PackagedPath("looks"))) {
        if (file.extension() != ".h" || file.parent_path().filename() == "gallery") continue;
        std::ifstream header(file);
        for (std::string line; std::getline(header, line);)
            if (line.starts_with(MARK))
                screens.insert(line.substr(MARK.size(), line.find_first_of(",)") - MARK.size()));
    }
    return screens;
}

std::string Listed(std::string_view what, size_t ofAll, const std::vector<std::string>& lines) {
    std::string text = fmt::format("\n{} of {} {}\n", lines.size(), ofAll, what);
    for (const std::string& line : lines) text += "  " + line + "\n";
    return text;
}

}  // namespace

Reach::Reach(Player& player) : player(player) {
    // Asked for again and again, since a restart ends it.
    earlierOnRest = std::exchange(player.onRest, [this] {
        // Assigning lets go of the handle from the rest before. The action that was on onRest
        // earlier still runs afterwards, so a window that resizes at rests goes on doing so.
        eachFrame = engine::OnEachFrame([this] { NoteWhatPasses(); });
        earlierOnRest();
    });
    // Catches what is already open now, before any rest or frame comes.
    NoteScreensIn(*AppScreen::instance);
    // This hook is shared by the whole program, so two Reach objects at once would take it from
    // each other. Added reports of 3 and 4 and then a plain 2 leave now at 2 and most at 7.
    AchievementUtils::onReport = [this](const std::string& key, double value, bool isAdded) {
        Progress& goal = goals[key];
        goal.now = isAdded ? goal.now + value : value;
        goal.most = std::max(goal.most, goal.now);
        goal.least = std::min(goal.least, goal.now);
    };
}

// Both hooks hold this object's address, so they must be gone before it is. The player has to
// outlive it, as its onRest is put back here.
Reach::~Reach() {
    player.onRest = earlierOnRest;
    AchievementUtils::onReport = nullptr;
}

void Reach::Note(const LifeReport& report) {
    for (const std::string_view screen : report.screens) opened.emplace(screen);
    NoteScreensIn(*AppScreen::instance);  // Also the diary, where the watcher doesn't look.
}

void Reach::NoteScreensIn(ui::Field& field) {
    // An inactive field hides all below it, so the walk doesn't go down there.
    if (!field.IsActive()) return;
    // The kind is tested first because the static_cast checks nothing itself.
    if (field.GetKind() == ui::Kind::SCREEN) opened.emplace(static_cast<ui::Screen&>(field).Name());
    for (ui::Field* child : ui::ChildrenOf(field)) NoteScreensIn(*child);
}

// What goes away by itself is gone when the game comes to rest.
void Reach::NoteWhatPasses() {
    if (!AppScreen::instance) return;
    AppScreen& app = *AppScreen::instance;
    NoteScreensIn(app.overlays);
    // Only the last row of the dialogs is noted here; the full walk is left to Note, as this runs
    // in each frame.
    if (app.dialogs.Count() > 0) opened.emplace(app.dialogs.GetRow(app.dialogs.Count() - 1)->Name());
}

std::string Reach::ListWhatWasMissed() const { return ListScreens() + ListAchievements(); }

std::string Reach::ListScreens() const {
    const std::set<std::string> all = AllScreens();
    std::vector<std::string> missed, excused;
    // Both sets are sorted in the same order, as set_difference requires. Opened names that
    // AllScreens doesn't know simply drop out.
    std::ranges::set_difference(all, opened, std::back_inserter(missed));
    // The erase tells whether the screen was missed at all, so an excused screen that was opened
    // after all shows up in neither list.
    for (const auto& [why, screens] : OUT_OF_REACH)
        for (const char* screen : screens)
            if (std::erase(missed, screen)) excused.push_back(fmt::format("{:32}{}", screen, why));
    return Listed("screens were never opened", all.size(), missed) +
           Listed("screens are out of a player's reach here", all.size(), excused);
}

std::string Reach::ListAchievements() const {
    const auto& table = AchievementUtils::GetStaticAchievementsMap();
    std::vector<std::string> unmoved, unfinished;
    for (const auto& [key, tiers] : table) {
        const Progress goal = ZtUtils::GetValue(goals, key);
        // The last tier holds the end. A negative end is reached by falling, so the lowest value
        // counts: with an end of -100 and a least of -40, the share is 0.4 and the goal is
        // unfinished; at -120 it is 1.2 and done.
        const double end = tiers.back().maxProgress, best = end < 0 ? goal.least : goal.most;
        if (best == 0) unmoved.push_back(key);
        else if (best / end < 1) unfinished.push_back(fmt::format("{:32}{:.0f} of {:.0f}", key, best, end));
    }
    return Listed("achievements never moved", table.size(), unmoved) +
           Listed("achievements moved, but not to their end", table.size(), unfinished);
}
