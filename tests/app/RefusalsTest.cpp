// Somebody looks into whatever a life offers, down to the last question, and says no to it. "No", "Cancel" and the
// cross must leave what would be saved as it was.
//
// Each button is pressed once, and of a list that of the first row. A question that none of the lives below is asked,
// as it takes a damaged car or a half-built wonder, needs another command there, or a test in its own area.
#include "careers/music/MusicSwitches.h"
#include "careers/sports/SportSwitches.h"
#include "core/EventsManager.h"
#include "core/GameController.h"
#include "core/SecureGameData.h"
#include "player/Commands.h"
#include "player/Crosser.h"
#include "player/LongLife.h"
#include "player/SavedLife.h"
#include "progression/SpecialCareers.h"
#include "save/Clone.h"
#include "save/DataSaver.h"
#include "save/SaveDataManager.h"
#include "support/LifeTest.h"
#include "ui/AppScreen.h"
#include "ui/gallery/Exhibits.h"
#include "ui/home/HomeScreenManager.h"
#include "ui/modal/ModalManager.h"
#include "ui/tabs/TabManager.h"
#include "util/ZtUtils/Strings.h"

#include <fmt/ranges.h>

namespace {

// "Don't Post" is none: it keeps the news for later. Neither is "Leave", which gives up a team or a label.
const std::set<std::string> REFUSALS = {"Cancel",      "Close",      "Decline", "Keep",   "Keep My Look",
                                        "Maybe Later", "Never Mind", "No",      "Not now"};
// These lead out of the life, or beside it.
const std::set<std::string_view> LEFT_ALONE = {"advanceBtn",      "cloudIconBtn", "eventLog",   "leaderSettingsBtn",
                                               "saveSettingsBtn", "settingsBtn",  "topTitleBtn"};

ModalPtr Dialog() {
    ui::List& dialogs = AppScreen::instance->dialogs;
    return dialogs.Count() > 0 ? std::dynamic_pointer_cast<BaseModal>(dialogs.GetRow(dialogs.Count() - 1)) : nullptr;
}

// Something to press: a button, a switch, or one of a panel's pages.
struct Control {
    bool operator==(const Control&) const = default;

    std::vector<int> place;  // Among the fields of the screen in front, at each level.
    int page = -1;
    std::string name;  // The same in each row of a list.
    bool isTab = false, isRefusal = false, isDeed = false;
};
using Way = std::vector<Control>;

class Doubter {
public:
    explicit Doubter(Player& player) : player(player) {}

    void LookAround() {
        hasDoneSomething = false;  // Whatever was done, it was in the life before.
        // The first look at a page brings its help, and makes what it shows.
        const std::vector<Way> pages = FindPages();
        life = Clone(GameController::instance->gameData);
        account = Clone(GameController::instance->secureGameData);
        for (Way way : pages) {
            GoBack(way);
            Visit(way);
        }
    }
    // What comes by itself, and never at a press.
    void LookInto(std::string_view exhibit) {
        const auto found = std::ranges::find(AllExhibits(), exhibit, &Exhibit::name);
        begin = found->open;
        Way way;
        GoBack(way);
        Visit(way);
        begin = nullptr;
        GoBack(way);
    }

private:
    static constexpr size_t MOST_STEPS = 8;

    std::vector<Way> FindPages() {
        std::vector<Way> ways = {{}};
        GoBack({});
        for (const Control& tab : Controls()) {
            if (!tab.isTab) continue;
            GoBack({tab});
            ModalManager::instance->DropAllModals();
            engine::Settle();
            const size_t before = ways.size();
            for (const Control& page : Controls()) {
                if (page.page < 0) continue;
                ways.push_back({tab, page});
                GoBack(ways.back());
            }
            if (ways.size() == before) ways.push_back({tab});
        }
        GoBack({});
        return ways;
    }

    std::vector<Control> Controls() const {
        std::vector<Control> found;
        AddControls(player.Front(), {}, "", found);
        return found;
    }
    static void AddControls(ui::Field& field, const std::vector<int>& place, std::string screen,
                            std::vector<Control>& found) {
        if (field.GetKind() == ui::Kind::SCREEN) screen = static_cast<ui::Screen&>(field).Name();
        const auto children = ui::ChildrenOf(field);
        for (int i = 0; i < std::ssize(children); i++) {
            ui::Field& child = *children[i];
            const std::string_view name = child.GetName();
            if (!child.IsActive() || !child.IsInteractable() || LEFT_ALONE.contains(name)) continue;
            Control control{.place = place, .name = fmt::format("{}.{}", screen, name), .isTab = name == "tabBtn"};
            control.place.push_back(i);
            if (auto* button = dynamic_cast<ui::Button*>(&child)) {
                std::string label = ui::PlainText(button->Get());
                control.isRefusal = REFUSALS.contains(label) || (name == "closeBtn" && label.empty());
                std::erase_if(label, [](char letter) { return letter >= '0' && letter <= '9'; });
                if (!screen.ends_with("ListObj")) control.name += " " + label;
                found.push_back(control);
            } else if (auto* toggle = dynamic_cast<ui::Toggle*>(&child); toggle && toggle->onEnter) {
                control.name += fmt::format(" {} {}", fmt::join(control.place, "."), toggle->Get());
                found.push_back(control);
            } else if (auto* pages = dynamic_cast<ui::Choice*>(&child); pages && name == "tabButtons") {
                for (const ui::Option& page : pages->GetOffers()) {
                    control.page++;
                    control.name = fmt::format("{} {}", screen, page.text);
                    found.push_back(control);
                }
            }
            AddControls(child, control.place, screen, found);
        }
    }

    void Press(const Control& control) {
        const std::string before = openers[Dialog()];
        Use(control);
        if (Dialog()) {
            if (openers.try_emplace(Dialog(), InContext(control, before)).second) FillIn(*Dialog());
            engine::Settle();
        } else if (control.isTab || control.page >= 0) {
            openPage.push_back(control);
        } else if (!HomeScreenManager::instance->activePanel.IsActive()) {
            // A deed has closed it, and may have changed what it offers.
            for (const Control& step : openPage) Use(step);
        }
    }
    void Use(const Control& control) {
        ui::Field* field = &player.Front();
        for (const int place : control.place) {
            const auto children = ui::ChildrenOf(*field);
            if (place >= std::ssize(children)) return;
            field = children[place];
        }
        if (auto* pages = dynamic_cast<ui::Choice*>(field)) pages->Enter(control.page);
        if (auto* toggle = dynamic_cast<ui::Toggle*>(field)) toggle->Enter(!toggle->Get());
        if (auto* button = dynamic_cast<ui::Button*>(field)) button->Click();
        engine::Settle();
    }
    // As somebody does who means it: an amount, and a name.
    static void FillIn(ui::Field& field) {
        for (ui::Field* child : ui::ChildrenOf(field)) {
            if (!child->IsActive() || !child->IsInteractable()) continue;
            if (auto* slider = dynamic_cast<ui::Slider*>(child))
                slider->Enter((slider->GetOffers().from + slider->GetOffers().to) / 2);
            if (auto* input = dynamic_cast<ui::Input*>(child); input && input->Get().empty()) input->Enter("Robin");
            FillIn(*child);
        }
    }

    // Whatever has been done meanwhile is undone, except on the way itself.
    void GoBack(const Way& way) {
        ModalManager::instance->DropAllModals();
        openers.clear();
        openPage.clear();
        if (std::exchange(hasDoneSomething, false)) {
            GameController::instance->gameData = Clone(life);
            *GameController::instance->secureGameData = *Clone(account);
            GameController::instance->ResetGameUIState();
            engine::Settle();
            ModalManager::instance->DropAllModals();
        }
        TabManager::instance->CloseAllPanels();
        begin();
        engine::Settle();
        for (const Control& control : way) {
            Press(control);
            hasDoneSomething |= control.isDeed;
        }
    }

    // Presses all that is in front and was nowhere else before, and goes on from there. A child's presses count by
    // themselves, as much is refused to them that a grown-up may do.
    void Visit(Way& way) {
        std::vector<Control> controls = Controls(), fresh;
        for (const Control& control : controls)
            if (!control.isTab && (Dialog() || control.page < 0) &&
                (control.isRefusal || way.size() + 1 < MOST_STEPS) &&
                known.insert(fmt::format("{} {}", Life().IsMinor(), InContext(control, openers[Dialog()]))).second)
                fresh.push_back(control);
        // Where even "No" decides something, the cross is locked.
        const bool isQuestion = Dialog() && Dialog()->Find("closeBtn")->IsInteractable() &&
                                !std::ranges::all_of(controls, &Control::isRefusal);
        // What life points have bought is in use until somebody says no to that.
        const bool isPurchase = Dialog() && Dialog()->Name() == std::string("LPBuyModal");
        bool isHere = true;
        for (Control& control : fresh) {
            if (isPurchase && !control.isRefusal) continue;
            if (!isHere) {
                GoBack(way);
                controls = Controls();
                const auto again = std::ranges::find(controls, control.name, &Control::name);
                if (again == controls.end()) continue;  // Chance offers something else now.
                control = *again;
            }
            const auto dialog = Dialog();
            if (isQuestion && control.isRefusal) Refuse(control, way);
            else {
                Press(control);
                // A question over it has done nothing yet.
                const bool isAsked = dialog && dialog->IsOpen() && Controls().size() > 1;
                control.isDeed = controls.size() > 1 && (dialog ? dialog != Dialog() && !isAsked : !Dialog());
                hasDoneSomething |= control.isDeed;
            }
            way.push_back(control);
            if (way.size() < MOST_STEPS) Visit(way);
            way.pop_back();
            isHere = !hasDoneSomething && Controls() == controls;
        }
    }
    static std::string AccountText() { return DataSaver::TakeSnapshot(Account()).ToDocument(); }
    void Refuse(const Control& control, const Way& way) try {
        const std::string before = SavedText(), accountBefore = AccountText();
        Press(control);
        ExpectTheLifeOf(before);
        if (AccountText() != accountBefore) throw std::runtime_error("The account is another.");
    } catch (const std::exception& change) {
        std::string path;
        for (const Control& step : way) path += LabelOf(step) + " > ";
        ADD_FAILURE() << path << LabelOf(control) << " is taken for a yes. " << change.what();
        hasDoneSomething = true;
    }
    // "Yes", "No" and a row lead to something else in each dialog, and so does what is done with somebody.
    static std::string InContext(const Control& control, const std::string& opener) {
        const std::string& name = control.name;
        const bool isVague = control.isRefusal || name.starts_with("Modal") || name.starts_with("SocialAction") ||
                             ZtUtils::Contains(name, "selectBtn") || ZtUtils::Contains(name, "closeBtn");
        return (isVague ? opener + " > " : "") + name;
    }
    static std::string LabelOf(const Control& control) {
        const size_t label = control.name.find(' ') + 1;
        return control.name.substr(label < control.name.size() ? label : 0);
    }

    Player& player;
    std::shared_ptr<GameData> life;
    std::shared_ptr<SecureGameData> account;
    ui::Action begin;
    bool hasDoneSomething = false;
    Way openPage;                             // Its tab, and which of its pages.
    std::map<ModalPtr, std::string> openers;  // What was pressed for each dialog.
    std::set<std::string> known;              // In all lives.
};

void Obey(Player& player, const std::string& line) {
    Words words(line);
    const std::string name = words.Next();
    const auto command = std::ranges::find(
        Enlist<Command>::All(), name, [](const Command& each) { return each.usage.substr(0, each.usage.find(' ')); });
    command->run(player, words);
}

}  // namespace

using Refusals = LifeTest;

TEST_F(Refusals, ChangeNothing) {
    const struct {
        int age;
        std::vector<std::string> commands;  // Those of tools/playtest.
        std::optional<Tier2Type> career;
        std::vector<std::string_view> exhibits;
    } lives[] = {
        {15, {}},
        {25, {"vehicles 1", "house 3", "job 2"}},
        {25, {}, Tier2Type::CEO},
        {25, {}, Tier2Type::TUBER},
        {25, {}, Tier2Type::CRIMINAL},
        {25, {}, Tier2Type::HERO},
        {25, {"nation 4", "relations 20"}},
        {25, {"repertoire 5", "catalogue 5 1"}, {}, {"Own group"}},
        {35, {"procoach 1"}},
    };
    SaveDataManager::instance->disableSaves = true;
    EventsManager::instance->disableRandomDeath = true;
    MusicianUtils::Switches().gigAlwaysAccept = true;
    SportsUtils::Switches().oneMatchGen = SportsUtils::Switches().shortMatches = true;
    Obey(player, "points 1000");
    Doubter doubter(player);
    const auto newborn = Clone(GameController::instance->gameData);
    for (const auto& [age, commands, career, exhibits] : lives) {
        SCOPED_TRACE(fmt::format("at {}: {}", age, fmt::join(commands, ", ")));
        GameController::instance->gameData = Clone(newborn);
        GameController::instance->ResetGameUIState();
        SetAge(age);
        Life().money = 1e12;
        Life().stats[Stat::intelligence] = 100;  // The university takes her.
        if (!Life().IsMinor()) GrowOld(0);
        for (const std::string& command : commands) Obey(player, command);
        if (career) {
            Crosser crosser(player);
            crosser.Enter(*career);
            crosser.SpendTheYear();
        }
        if (const CareerRow* row = SpecialCareers::Of(Life()))
            EXPECT_FALSE(row->confirmLeave().IsDone()) << "The career would be lost without a question";
        doubter.LookAround();
        for (const std::string_view exhibit : exhibits) doubter.LookInto(exhibit);
    }
}
