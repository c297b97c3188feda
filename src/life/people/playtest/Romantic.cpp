/*
 * Plays the love and family part of a year by pressing what is on the screen. SpendTheYear goes
 * from the partner's page to swiping, courting and a visit to a child, and each of these opens a
 * sheet or the cards, has the dialogs answered and closes up before the next begins. Wishes, drawn
 * by chance, and yearsTogether, kept from year to year, decide how far a courtship gets. Dialogs
 * are answered by their title, with a list of kind answers for the others.
 */
#include "life/people/playtest/Romantic.h"

#include "core/GameData.h"
#include "life/people/together/SocialActionButton.h"
#include "player/Player.h"

#include <fmt/format.h>

namespace {

constexpr char SHEET[] = "PersonDetailsModal", CARDS[] = "FindLoveScript";

// Each entry is equally likely to be drawn, so the repeats are weights: four in ten want two
// children, and one in ten wants none.
constexpr int CHILDREN_WANTED[] = {0, 1, 1, 2, 2, 2, 2, 3, 3, 4};
constexpr int OWN_GENDER_PERCENT = 10, HEIR_PERCENT = 67;
constexpr int SWIPING_PERCENT = 60, MOST_SWIPES = 15, LAST_AGE_TO_SWIPE = 60;
constexpr int MOST_DATES_A_YEAR = 4, FULL_HEARTS = 100;
constexpr int BABY_PERCENT = 50, LAST_AGE_FOR_CHILDREN = 45, CHILD_TIME_PERCENT = 30;
// Of what is in the purse.
constexpr double SHARE_FOR_AN_OUTING = 0.05, SHARE_FOR_A_WEDDING = 0.5;

// Whichever of these a dialog offers first is the answer.
constexpr const char* KIND_ANSWERS[] = {"Date", "Chat", "Spend Time", "Attend", "Name the Baby", "Adopt"};

// Builds a family in some years, and in the others does anything at all to it.
struct Fickle : Romantic {
    using Romantic::Romantic;

    void SpendTheYear() override {
        // Decided anew each year. In the random years yearsTogether stands still, so a courtship
        // takes longer.
        player.Fancies(50) ? Romantic::SpendTheYear() : MakePlayStyle("random", player)->SpendTheYear();
    }
};

const Enlist<Habit> HABITS = {
    {{"love", "collector", "leader", "curious", "superpower", "drifter", "dynast"},
     "looks for a partner and a family",
     MakeHabit<Romantic>},
    {{"fickle"}, "love and random by turns", MakeHabit<Fickle>},
};

}  // namespace

Romantic::Wishes Romantic::Wishes::Draw(Player& player) {
    // The draws are made in the order written, so a wish added in the middle changes what chance
    // gives to those after it.
    return {.firstAge = player.Pick(16, 32),
            .attention = player.Pick(40, 95),
            .leastAppearance = player.Pick(10, 70),
            .yearsToCourt = player.Pick(1, 5),
            .heartsToPropose = player.Pick(80, 100),
            .children = CHILDREN_WANTED[player.Pick(0, int(std::size(CHILDREN_WANTED)) - 1)],
            .lovesOwnGender = player.Fancies(OWN_GENDER_PERCENT),
            .goesOnAsChild = player.Fancies(HEIR_PERCENT)};
}

void Romantic::SpendTheYear() {
    // Counted before anything can return, so a year of inattention is still a year together. A
    // partner found by swiping starts from 0, and as at least 1 year is wanted, no proposal
    // follows in the same year.
    yearsTogether++;
    if (!player.Fancies(wishes.attention)) return;

    if (!OpenTab("Social", "Partner")) return;
    const bool isSingle = !player.Look("partnerPanel") || !Life().HasPartner();
    if (isSingle) yearsTogether = 0;
    const bool isLooking = Life().age >= wishes.firstAge && Life().age <= LAST_AGE_TO_SWIPE;
    if (isSingle && isLooking && player.Fancies(SWIPING_PERCENT)) Swipe();
    // The life is asked again, since the swiping just above may have found somebody.
    if (Life().HasPartner()) Court();
    if (player.Fancies(CHILD_TIME_PERCENT)) SeeAChild();
}

bool Romantic::AnswerOwnDialog() {
    const std::string title = Title();
    if (title == "Activities") {
        PickOuting();
    } else if (title == "Wedding" && Sees("SocialEventModal")) {
        PlanWedding();
    } else if (title == "PROTECC") {
        player.Press("Yes");
    } else if (title == "Coming of Age" && player.Look("dropdown")) {
        // The two truths are compared: a man who loves his own gender gives true and true, so
        // "Male"; a woman who does gives false and true, so "Female".
        player.Choose("dropdown", (Life().gender == "male") == wishes.lovesOwnGender ? "Male" : "Female");
        player.Press("Change");
    } else {
        return std::ranges::any_of(KIND_ANSWERS, [this](const char* answer) { return player.TryPress(answer); });
    }
    return true;
}

void Romantic::AnswerDialog() {
    // Leaving is tried first, and any other control is used only when neither button can be.
    if (!player.UseAnyControl({"closeBtn", "cancelBtn"})) player.UseAnyControl();
}

void Romantic::Swipe() {
    player.Press("Find Love");
    for (int swipes = player.Pick(1, MOST_SWIPES); swipes > 0 && Sees(CARDS) && player.Look("topCard"); swipes--) {
        // Read before the press, since the answer may bring another card to the top.
        const bool isLiked = FieldAt<ui::Slider>("topCard.appearanceSlider").Get() >= wishes.leastAppearance;
        player.Press(isLiked ? "Like" : "Nope");
        AnswerDialogs(CARDS);
    }
    CloseAll();
}

void Romantic::Court() {
    if (!player.TryPress("partnerActionsBtn")) return;
    // Gives 0 when a dialog has taken the sheet's place, which is too little to propose.
    const auto hearts = [this] { return Sees(SHEET) ? FieldAt<ui::Slider>("heartMeter").Get() : 0; };

    if (!TryTile("Wedding") && yearsTogether >= wishes.yearsToCourt && hearts() >= wishes.heartsToPropose)
        TryTile("Propose");
    // Read while the sheet is open, because the tile is gone after CloseAll, and GrowTheFamily
    // needs another page.
    const bool isMarried = player.Look("Divorce");
    // The settled go out less.
    const int dates = isMarried && hearts() == FULL_HEARTS ? player.Pick(0, 1) : player.Pick(1, MOST_DATES_A_YEAR);
    for (int date = 0; date < dates && TryTile("Date");) date++;
    CloseAll();
    if (isMarried && Life().age <= LAST_AGE_FOR_CHILDREN && player.Fancies(BABY_PERCENT)) GrowTheFamily();
}

// Any that is cheap enough, or else the cheapest.
void Romantic::PickOuting() {
    auto& rows = FieldAt<ui::List>("listAdapter");
    std::vector<double> prices;
    for (int i = 0; i < rows.Count(); i++) prices.push_back(PriceIn(rows.GetRow(i)->Find<ui::Text>("costText")->Get()));
    // With prices of 30, 80 and 200 and 1000 in the purse, the limit is 50, so a pick of 80 moves
    // on to 200 and round to 30. With only 100 the share is 5, and the cheapest price, 30, becomes
    // the limit. That keeps the loop below from running forever. The list must have a row.
    const double most = std::max(std::ranges::min(prices), SHARE_FOR_AN_OUTING * Life().money);
    int picked = player.Pick(0, rows.Count() - 1);
    while (prices[picked] > most) picked = (picked + 1) % rows.Count();
    player.Press(fmt::format("listAdapter.{}.selectBtn", picked));
}

// The grandest that is cheap enough, with everybody who can be invited.
void Romantic::PlanWedding() {
    const auto& sizes = FieldAt<ui::Choice>("dropdown").GetOffers();
    // Goes down from the last size, which takes the offers to rise in price. With 10000 in the
    // purse and prices of 1000, 4000 and 9000 it stops at 4000. The first size is taken whatever
    // it costs.
    int size = int(sizes.size()) - 1;
    while (size > 0 && PriceIn(sizes[size].text) > SHARE_FOR_A_WEDDING * Life().money) size--;
    player.Choose("dropdown", std::to_string(size));
    // Guests are picked only if the press brought another dialog to the front. That one has to be
    // confirmed or closed first, so that the last press reaches the wedding itself.
    if (player.TryPress("inviteTextArea") && !Sees("SocialEventModal")) {
        player.TryPress("selectAllBtn");
        if (!player.TryPress("confirmBtn")) player.Press("closeBtn");
    }
    player.Press("confirmBtn");
}

void Romantic::GrowTheFamily() {
    if (!OpenTab("Social", "Children")) return;
    // Children of every origin count towards the wish, and adoption is tried only when no baby can
    // be.
    if (CountChildren() >= wishes.children) return;
    if (!player.TryPress("Try for a Baby")) player.TryPress("Adopt");
    AnswerDialogs();
}

void Romantic::SeeAChild() {
    if (!OpenTab("Social", "Children")) return;
    const int children = CountChildren();
    if (children == 0) return;
    // An only child has no dropdown to choose from.
    if (children > 1) player.Choose("childSelectorDropdown", std::to_string(player.Pick(0, children - 1)));
    player.Press("childPanel.actionBtn");
    TryTile("Spend Time");
    CloseAll();
}

bool Romantic::TryTile(const std::string& label) {
    if (!Sees(SHEET)) return false;
    auto& tiles = FieldAt<ui::List>("actionButtons.actionButtons");
    for (int i = 0; i < tiles.Count(); i++) {
        const auto& tile = tiles.At<SocialActionButton>(i);
        if (tile.button.Get() != label) continue;
        // Too little energy gives false without a press, which also ends the loop of dates in
        // Court. True means that the tile was pressed and its dialogs answered.
        if (tile.energyCost.Get() > Life().currSocialEnergy || !player.TryPress(label)) return false;
        AnswerDialogs(SHEET);
        return true;
    }
    return false;
}

void Romantic::CloseAll() {
    if (Sees(SHEET) || Sees(CARDS)) player.Press("closeBtn");
    AnswerDialogs();
}

int Romantic::CountChildren() const {
    // The dropdown stands for several children, so without it the panel alone means one, and no
    // panel means none.
    if (!player.Look("childSelectorDropdown")) return player.Look("childPanel") ? 1 : 0;
    return int(FieldAt<ui::Choice>("childSelectorDropdown").GetOffers().size());
}
