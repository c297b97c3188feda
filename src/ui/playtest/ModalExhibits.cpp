// The dialogs that all areas share, with made-up contents.
#include "core/actions/Telling.h"
#include "life/character/avatar/AvatarUtils.h"
#include "staticdata/ZtEvent.h"
#include "ui/gallery/Exhibits.h"
#include "ui/gallery/GalleryPages.h"
#include "ui/lists/GeneralRows.h"
#include "ui/modal/AllocationSliderModalTemplate.h"
#include "ui/modal/DoubleInputModal.h"
#include "ui/modal/DropdownModal.h"
#include "ui/modal/EventModal.h"
#include "ui/modal/ListModal.h"
#include "ui/modal/ListingsModal.h"
#include "ui/modal/ModalRows.h"
#include "ui/modal/SingleInputModal.h"
#include "ui/widgets/ActionButtons.h"

namespace {

using Telling::Modals;

// Title and story serve two exhibits, the plain event and the one with previews, so the same text
// can be compared in both.
constexpr char PARROT_TITLE[] = "The neighbor's parrot";
constexpr char PARROT_STORY[] =
    "The parrot next door has learned your ringtone. It has also learned what you say after you hang up on your "
    "mother.";

// Builds the rows anew on each call, so the three exhibits that use them don't share any. One name
// is much longer than the rest and shows what a row does with text that doesn't fit.
ListItems Outings() {
    return ListOf<GenericIconListObj>(std::vector<GenericIconListData>{
        {"bowling", "Bowling", "Borrowed shoes, honest rivalry"},
        {"popcorn", "The cinema", "Two hours in which nobody has to talk"},
        {"camping", "Camping", "Everything will be damp"},
        {"framed_picture", "The museum", "Free on Sundays, and warm all week"},
        {"ice_skate", "Skating", "Mostly holding on to the rail"},
        {"ferris_wheel", "The fair", "Win a bear for the price of three bears"},
        {"spaghetti", "Dinner at the little place on the corner that never has a table", "Worth the wait"},
        {"fishing_pole", "Fishing", "A day of sitting, with a purpose"},
        {"microphone", "Karaoke", "They have your song"},
        {"hiking_boot", "A hike", "It is always just one more hill"}});
}

void EventWithPreviews() {
    // Only the effects named here differ from their defaults. The names have to keep the order in
    // which the struct declares them, as C++ asks of designated initializers.
    const EventAction apology{.karma = 4, .happiness = -2, .relationship = 8};
    const EventAction lessons{
        .health = -8, .money = -12, .happiness = 6, .charisma = 3, .injuryChance = 0.2, .chainedEventId = 1};
    // A choice without any effect, to be seen beside two that have some.
    const EventAction nothing;
    // Queued as an event, so it isn't necessarily on the screen when this returns: Update presents
    // it once nothing holds the queues, no step of the tutorial is open and no earlier queue has
    // anything waiting.
    auto modal = Modals().Open<EventModal>(Turn::EVENT);
    modal->SetStory(PARROT_TITLE, PARROT_STORY, "parrot");
    modal->SetChoices({{"Apologize to your mother", {}, &apology},
                       {"Buy a bag of premium sunflower seeds and teach it kinder words", {}, &lessons},
                       {"Change the ringtone", {}, &nothing}},
                      true);
}

// The same dialog with the actions of a sport. These keep their chances at the top and the changes
// to closeness, synergy and happiness in a nested part.
void TeamEventWithPreviews() {
    const SportEventAction cover{.calculated = {.teammateClosenessChange = 12, .teamSynergyChange = 3}};
    const SportEventAction tell{.promoteChance = 15,
                                .calculated = {.teammateClosenessChange = -20, .coachClosenessChange = 8}};
    const SportEventAction join{.kickChance = 5, .demoteChance = 30, .calculated = {.happinessChange = 6}};
    auto modal = Modals().Open<EventModal>(Turn::EVENT);
    modal->SetStory("One short", "The coach counts heads. Theo is asleep in the equipment room.", "zzz");
    modal->SetChoices({{"Get counted twice", {}, &cover}, {"Point at the door", {}, &tell}, {"Join him", {}, &join}},
                      true);
}

void LongStory() {
    std::string story;
    // Seven relatives give seven paragraphs, and the last sentence is added in the call below. The
    // std::string around the first piece is needed, because two character pointers can't be joined
    // with a plus.
    for (const char* relative : {"aunt", "uncle", "cousin", "other cousin", "grandfather", "godmother", "neighbor"})
        story += std::string("Your <b>") + relative +
                 "</b> stands up, taps a glass and promises to be brief. The soup goes cold, and then the fish.\n\n";
    Modals().CreateBasicModal("The wedding speeches that would not come to an end", story + "It is your turn.",
                              "wedding", {{"Say three words"}, {"Get out your notes"}, {"Hide"}, {"Sing"}},
                              {.showClose = true});
}

void Allocation() {
    auto modal = Modals().Open<AllocationSliderModalTemplate>();
    modal->SetStory("Your week", "There are only so many hours.", "spiral_calendar");
    modal->aLabel = "Work";
    modal->bLabel = "Friends";
    modal->cLabel = "Sleep";
    // Enters values for two of the three sliders only. Whatever the third one shows is up to the
    // dialog.
    modal->sliderA.Enter(45);
    modal->sliderB.Enter(20);
}

void Encounter() {
    // The colors come from the game's own palettes by index, so this relies on at least one hair
    // color and two outfit colors being there.
    AvatarData face("brown", "smile", 3, 2, AvatarUtils::basicHairColors[0], AvatarUtils::basicOutfitColors[1],
                    "beard");
    face.staticAvatarPath = "";
    Modals().CreateAvatarModal("Theo", "Theo asks whether you would like to be friends.", face,
                               {{"Gladly"}, {"Not now"}});
}

void Hats() {
    const std::vector<GalleryHat> hats = {
        {{"Top hat"}, "top_hat"}, {{"Cap"}, "billed_cap"}, {{"Sun hat"}, "womans_hat"}, {{"Crown"}, "crown"}};
    // The empty OnItemSelected matters: CreateGridListModal answers a tap only if there is a
    // function to tell, so without it a tap on a hat would do nothing.
    Modals().CreateGridListModal(
        {.titleText = "Choose a hat", .gridDataList = ListOf<GalleryHatTile>(hats), .OnItemSelected = [](auto&) {}});
}

// With the topic as a template argument, each page becomes a plain function without parameters and
// fits into the table below like the others. HELP_LIST works as well, as CreateHelpModal passes it
// on to the list of topics.
template <HelpModalType TYPE> void Help() { Modals().CreateHelpModal(TYPE); }

// Each entry pairs a label with a function. The dialogs are made inside those functions, so
// Modals() isn't called while the table itself is set up at the start of the program. What a
// dialog needs beyond one call stands in a named function above.
const Enlist<Exhibit> EXHIBITS = {
    {"Good news",
     [] { Modals().CreateGenericGreenModal("Recovered", "Your <b>left arm</b> has healed.", "flexed_biceps"); }},
    {"Bad news", [] { Modals().CreateGenericRedModal("Full", "<b>Biscuit</b> has been fed too much.", "dog"); }},
    {"Error", [] { Modals().CreateErrorReportModal("An error has occurred!", "48151623"); }},
    {"Broke", [] { Modals().ShowBrokeModal(1250, "adopt a llama", false, false); }},
    {"Outcome",
     [] { Modals().CreateEventResultModal("It has since told the postman that he is doing wonderfully.", "parrot"); }},
    {"Plain outcome", [] { Modals().CreateEventResultModal("Nothing came of it."); }},
    {"Level up",
     [] {
         // The levels are finished texts here, while the list of several levels further down takes
         // numbers and puts "Level" before them itself.
         Modals().CreateLevelUpModal("Level Up!", "Your <b>creativity</b> has grown.", "artist_palette", "Level 3",
                                     "Level 4");
     }},
    {"Gains",
     [] {
         // The first row stays below its maximum, with 65 of 100. The second would reach 2150 of
         // 2000, so it shows the cap in the text and a bar that goes from 0.95 to 1. With no color
         // given, the background is the usual green.
         Modals().CreateGainsDisplayModal(
             {"A long walk",
              "You walked until the town ran out.",
              "hiking_boot",
              {{"Endurance", "running_shoe", 40, 100, 25}, {"Discipline", "alarm_clock", 1900, 2000, 250}}});
     }},
    {"Several levels",
     [] {
         // Discipline goes from 9 to 11: a row takes the old and the new level as they are, so a
         // jump of more than one needs nothing special.
         Modals().CreateLevelUpListModal({"Traits",
                                          "A good year.",
                                          "star",
                                          {{"Endurance", "running_shoe", 2, 3}, {"Discipline", "alarm_clock", 9, 11}}});
     }},
    {"Small list",
     [] {
         const std::vector<GenericTextData> lines = {{"Passing got a little better", "soccer_ball"},
                                                     {"Nobody was hurt", "adhesive_bandage"}};
         // The inner braces come first because they fill what any basic dialog has: story, buttons
         // and icon. The title of the list and its rows follow. Its one button is OKAY, which
         // makes it news to IsQuestion.
         Modals().CreateSmallListBasicModal(
             {{"Practice", "It rained, and everybody came.", "cloud_with_rain", {{OKAY}}, {}, "soccer_ball"},
              "What it brought",
              {.baseDataList = ListOf<GenericTextListObj>(lines)}});
     }},

    {"Event",
     [] {
         // The choices are labels alone, with no actions to preview, unlike those of
         // EventWithPreviews.
         Modals().CreateEventModal(PARROT_TITLE, PARROT_STORY, "parrot",
                                   {{"Apologize to your mother"}, {"Teach it kinder words"}, {"Change the ringtone"}},
                                   "office_building");
     }},
    {"Event with previews", EventWithPreviews},
    {"Team event", TeamEventWithPreviews},
    {"Yes or no",
     [] { Modals().CreateGenericYesNoModal({"A stray", "She has followed you home. Will you keep her?", "cat"}); }},
    {"Can't be undone",
     [] {
         // Brings its own words for both buttons, while the stray above leaves them to the
         // defaults. The names of the fields are written out so that the two texts can't be mixed
         // up.
         Modals().CreateGenericYesNoModal({.title = "Delete this life?",
                                           .description = "Marla Okoye, 34, will be gone for good.",
                                           .imagePath = "wastebasket",
                                           .yesText = "Delete",
                                           .noText = "Keep",
                                           .isDangerous = true});
     }},
    {"Long story", LongStory},
    {"Somebody asks", Encounter},
    {"Options",
     [] {
         // The prices are part of the option texts. Whoever changes one edits the label, as no
         // amount is passed along with it.
         Modals().CreateDropDownModal("Dinner", "What will Biscuit get?", "dog", "Feed", "Cancel", {}, {},
                                      {{"Dry food ($5)"}, {"Leftovers ($0)"}, {"A whole roast chicken ($25)"}});
     }},
    {"Tiles",
     [] {
         Modals().CreateButtonGridModal("Your car", {{"Drive", "automobile"},
                                                     {"Repair", "wrench"},
                                                     {"Wash", "sponge"},
                                                     {"Give away", "wrapped_gift"},
                                                     {"Sell", "money_bag"}});
     }},
    {"Two ways",
     [] {
         // The second way is locked, with "Age 35" as its note. Since the first is open, the rule
         // that brings up the cross when both are locked doesn't apply here.
         Modals().CreateTwoButtonSelectionModal(
             "Will You...", {"Found a nation", "Start with a flag and a field", "triangular_flag"},
             {"Run for office", "Lead the country you live in", "ballot_box_with_ballot", {}, "Age 35", false});
     }},
    {"One input",
     [] {
         // Having onRandomize is what makes the Randomize button appear, and here it comes up with
         // the same name each time. There is no onConfirm, so a name that passes the check answers
         // the dialog and leads to nothing further.
         Modals().CreateSingleInputModal({.title = "A puppy",
                                          .description = "What will you call her?",
                                          .fieldLabel = "Name",
                                          .placeHolder = "Enter a name...",
                                          .iconPath = "dog_face",
                                          .onRandomize = [] { return "Biscuit"; }});
     }},
    {"Two inputs", [] { Modals().CreateDoubleInputModal("Change your name", "identification_card", "Change"); }},
    {"Life Points",
     [] {
         // Both amounts are passed as text, already formatted, and neither button brings an action
         // of its own.
         Modals().CreateLPBuyModal("Purchase", "Do you want to buy <b>Another 5 Years</b>?", "124", "74",
                                   "hourglass_done", {{"Buy"}, {"Cancel"}});
     }},
    {"Gift code",
     [] {
         Modals().CreateCouponResponseModal("Gift Code", "That code was worth <b>25 Life Points</b>.", "wrapped_gift",
                                            {{OKAY}}, false);
     }},
    {"Allocation", Allocation},

    {"Pick one",
     [] {
         // Takes the same rows as the next exhibit, so that choosing one and choosing several can
         // be compared.
         Modals().CreateNewListModal(
             {.selectionMode = SelectionMode::SINGLE_SELECT_CLOSE, .titleText = "Where to?", .dataList = Outings()});
     }},
    {"Pick several",
     [] {
         // The limit is maxSelection. The sentence about three is only text, so the two have to be
         // changed together.
         Modals().CreateNewListModal({.selectionMode = SelectionMode::MULTI_SELECT,
                                      .titleText = "Plan your summer",
                                      .extraInfoText = "There is time for three.",
                                      .dataList = Outings(),
                                      .maxSelection = 3});
     }},
    {"Searching",
     [] {
         // No rows are given, and nothing here ends the loading, so the dialog can be looked at in
         // the state it opens in.
         Modals().CreateNewListModal(
             {.titleText = "Shelter", .emptyText = "Every animal has found a home.", .showLoading = true});
     }},
    {"Listings",
     [] {
         // Opens in its waiting state and gets its rows from the next line. That needs the
         // ListingsModal pointer this call returns, as UpdateListingModal is called on that type.
         auto modal = Modals().CreateListingsModal("Select Outing", {{"Go"}, {"Close"}}, {.showClose = true});
         modal->UpdateListingModal(Outings());
     }},
    {"Grid", Hats},

    {"What's New", [] { Modals().ShowWhatsNewModal(); }},
    {"Help topics", Help<HelpModalType::HELP_LIST>},
    {"Welcome", Help<HelpModalType::ONBOARDING>},
    {"Help: life points", Help<HelpModalType::LIFE_POINTS>},
    {"Help: achievements", Help<HelpModalType::ACHIEVEMENTS>},
    {"Help: CEO", Help<HelpModalType::CEO>},
    {"Help: hero", Help<HelpModalType::HERO>},
    {"Help: criminal", Help<HelpModalType::CRIMINAL>},
    {"Help: creator", Help<HelpModalType::TUBER>},
    {"Help: leader", Help<HelpModalType::LEADER>},
    {"Help: musician", Help<HelpModalType::MUSICIAN>},
    {"Banner", [] { Modals().QueueAchievementPopup({"Centenarian", "Live to be 100 years old", "birthday_cake"}); }},
};

}  // namespace
