// Two ways of spending free time: looking after oneself, and trying everything that the two tabs offer.
#include "core/GameData.h"
#include "life/activities/hobbies/HobbyUtils.h"
#include "life/character/body/BodyData.h"
#include "player/Sightseer.h"

#include <fmt/format.h>

namespace {

// The names by which Sees and TryAction recognise these two dialogs.
constexpr char HOSPITAL[] = "HospitalModal", PAWN_SHOP[] = "HeirloomsModal";

// Keeps a hobby, goes out when the mood is low, and sees a doctor when injured.
class SelfCare : public PlayStyle {
public:
    // The tastes are drawn once and then stay for life. A gymAge of -1 equals no age, so those who
    // don't fancy a gym never join one. Fields are initialised in the order of their declaration,
    // so reordering them changes which draw goes to which.
    explicit SelfCare(Player& player)
        : PlayStyle(player),
          hobby(player.Pick(0, int(HobbyUtils::hobbyActivitiesStaticDict.size()) - 1)),
          gymAge(player.Fancies(GYM_PERCENT) ? player.Pick(18, 60) : -1),
          lowMood(player.Pick(15, 50)) {}

    // Health comes first, then mood, then pastimes. Money is read afresh at each step, because the
    // step before may have spent some.
    void SpendTheYear() override {
        if (Life().GetBodyData().HasInjury()) SeeADoctor();
        if (Life().stats.at(Stat::happiness) < lowMood && player.Fancies(CHEER_UP_PERCENT)) CheerUp();
        if (player.Fancies(HOBBY_PERCENT) && Life().money >= POCKET_MONEY && OpenTab("Hobby", "Activities"))
            Confirm(fmt::format("activityButtons.{}.button", hobby), "Go");
        // The age must match exactly, so there is one year in which to join. With less than 500 in
        // that year the gym is passed over for good.
        if (Life().age == gymAge && !Life().joinedGym && Life().money >= POCKET_MONEY) JoinGym();
    }

protected:
    // Presses a button, and then that answer of the dialog that it opens.
    void Confirm(const std::string& button, const std::string& answer) {
        // The answer is pressed only if the button worked, but the dialogs are answered either
        // way, so that nothing stays open over the next step.
        if (player.TryPress(button)) player.TryPress(answer);
        AnswerDialogs();
    }

    void SeeADoctor() {
        if (!OpenTab("Misc") || !TryAction("Hospital", HOSPITAL)) return;
        // The cheaper choice is for those of 16 and over who are short of money: with 200, a
        // player of 30 gets the Intern and a child of 10 the General Practitioner.
        player.Choose("doctor", Life().money >= POCKET_MONEY || Life().age < 16 ? "General Practitioner" : "Intern");
        // The price is read again on every try, since a treatment can change it. A try that costs
        // too much passes without a press. Debt counts as zero, so at -300 a free treatment is
        // still taken.
        for (int tries = 0; tries < MOST_TREATMENTS && Sees(HOSPITAL) && Life().GetBodyData().HasInjury(); tries++)
            if (PriceIn(FieldAt<ui::Text>("totalCostText").Get()) <= std::max(0.0, Life().money))
                TryAction("Treat", HOSPITAL);
        // The hospital stays open after a treatment, so it has to be left explicitly.
        LeaveDialogs();
    }

    void JoinGym() {
        if (!OpenTab("Hobby", "Subscriptions") || !player.TryPress("gymToggle.toggleHelper")) return;
        player.TryPress("listAdapter.0.selectBtn");
        AnswerDialogs();
    }

private:
    static constexpr int GYM_PERCENT = 40, HOBBY_PERCENT = 25, CHEER_UP_PERCENT = 70, MOST_TREATMENTS = 3;
    static constexpr double POCKET_MONEY = 500, RICH_ENOUGH_TO_TRAVEL = 20'000;

    // The film is tried whatever it costs. The trip comes second and needs 20,000 left after it,
    // and the tab is opened anew because the first dialog may have led elsewhere.
    void CheerUp() {
        if (OpenTab("Misc")) Confirm("Movies", "Yes");
        if (Life().money >= RICH_ENOUGH_TO_TRAVEL && OpenTab("Misc")) Confirm("Travel", "confirmBtn");
    }

    const int hobby, gymAge, lowMood;
};

// Tries a few things every year, whatever they cost. Only the end of the life is left alone.
class Dabbler : public SelfCare {
public:
    using SelfCare::SelfCare;

    void SpendTheYear() override {
        // The number of things is drawn once, but death is checked before each, as any of them may
        // end the life.
        for (int things = player.Pick(1, MOST_THINGS_A_YEAR); things > 0 && !Life().isDead; things--) {
            // Pick includes both ends, so 0 is a hobby, 1 a subscription and 2 to 5 an outing:
            // four draws in six go to the Misc tab. If a tab doesn't open, the thing still counts
            // as done.
            const int kind = player.Pick(0, 5);
            if (kind == 0 && OpenTab("Hobby", "Activities")) TryActionInAnyRow("activityButtons", "button");
            else if (kind == 1 && OpenTab("Hobby", "Subscriptions")) TryAction(OneOf(SUBSCRIPTIONS));
            else if (kind > 1 && OpenTab("Misc")) TryAction(OneOf(TILES));
        }
    }

private:
    static constexpr int MOST_THINGS_A_YEAR = 3, LEAVING_PERCENT = 30, YES_PERCENT = 60;
    static constexpr std::array SUBSCRIPTIONS = {"gymToggle.toggleHelper", "charityToggle.toggleHelper",
                                                 "workoutSelectBtn.button"};
    static constexpr std::array TILES = {"Movies",       "Clubbing",    "Travel",        "Hospital", "Plastic Surgery",
                                         "Driving Test", "Change Name", "Change Gender", "Emigrate", "Pawn Shop"};

    const char* OneOf(const auto& names) { return names[player.Pick(0, int(names.size()) - 1)]; }

    // These two stay open, whatever is done in them.
    bool AnswerOwnDialog() override {
        // Other dialogs get false here. In these two, 30 in 100 turns leave, 60 percent of the
        // other 70 press "Treat", which makes 42, and the last 28 do nothing.
        if (!Sees(HOSPITAL) && !Sees(PAWN_SHOP)) return false;
        if (player.Fancies(LEAVING_PERCENT)) return player.TryPress("closeBtn");
        return player.Fancies(YES_PERCENT) && player.TryPress("Treat");
    }
    bool WantsToGoOnAsChild() override { return true; }
};

const Sight NIGHT_OUT[] = {
    {"Misc", "", {"Clubbing", "inviteTextArea", "listAdapter.0.selectBtn", "confirmBtn", "confirmBtn"}}};

// A name may stand in several habits: "superpower" has both the night out and the self-care.
const Enlist<Habit> HABITS = {
    {{"superpower"}, "goes clubbing in company", MakeSightseer<NIGHT_OUT>},
    {{"worker", "graduate", "love", "collector", "leader", "superpower"},
     "keeps a hobby and sees a doctor",
     MakeHabit<SelfCare>},
    {{"leisure"}, "tries every hobby, outing and doctor", MakeHabit<Dabbler>},
};

}  // namespace
