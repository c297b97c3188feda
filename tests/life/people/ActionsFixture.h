// What the tests of the player's actions share: a grown-up with money and energy, and people to act on.
#pragma once
#include "life/people/FamilyTest.h"
#include "life/people/together/SocialActionButton.h"
#include "ui/modal/ListModal.h"

// Starts each test from known figures, so that a change in energy, money or karma can be put down
// to the action under test.
struct ActionsFixture : FamilyTest {
    using Labels = std::vector<std::string>;
    static constexpr int ENERGY = 100;
    static constexpr double MONEY = 100'000;

    ActionsFixture() {
        SetAge(30);
        Life().money = MONEY;
        Life().currSocialEnergy = Life().socialEnergyMax = ENERGY;
        Life().stats[Stat::happiness] = 35;
        Life().stats[Stat::karma] = 0;
    }

    static SocialManager& Social() { return *SocialManager::instance; }

    static std::shared_ptr<Friend> AddFriend(int age = 30, int closeness = 50) {
        const auto person = FamilyTest::AddFriend(age, closeness);
        // A fixed name and gender, so that tests can look for "Kofi" in a text.
        person->SetFirstName("Kofi");
        person->SetGender(Gender::male);
        return person;
    }
    // Whatever the rules say, as an edited save could have it.
    static std::shared_ptr<Partner> ForcePartner(int age = 30) { return Life().partner = Lover(age); }

    // "Gift", or "Propose [Satisfaction 80]" for one that is locked.
    static Labels ButtonsOf(const std::shared_ptr<Person>& person) {
        // Asks for the actions directly, without drawing a grid, and keeps locked buttons along
        // with what they ask for.
        Labels labels;
        for (const auto& button : Social().GetPersonActions(person, {}))
            labels.push_back(button.btnText + (button.isUnlocked ? "" : " [" + button.reqText + "]"));
        return labels;
    }
    // Builds a grid for the person and clicks the button whose whole label matches. Without a
    // match the test fails instead of passing with nothing done.
    static void PressFor(const std::shared_ptr<Person>& person, const std::string& label) {
        SocialActionGrid grid;
        grid.UpdateObj(person);
        for (int i = 0; i < grid.actionButtons.Count(); i++) {
            ui::Button& button = grid.actionButtons.At<SocialActionButton>(i).button;
            if (button.Get() != label) continue;
            button.Click();
            // Lets the interface catch up, so the caller sees what the click opened.
            return engine::Settle();
        }
        FAIL() << "There is no button " << label;
    }

    // Needs a list in front. Any other modal makes the cast throw.
    static GenericListAdapter& OpenList() {
        engine::Settle();
        return dynamic_cast<ListModal&>(*ModalManager::instance->Front()).list.listAdapter;
    }
    template <class Record> static std::shared_ptr<Record> PickRow(int index = 0) {
        // Taken before the click, as the list may be gone once a row is chosen.
        const auto record = OpenList().Data().at(index).As<Record>();
        OpenList().At<SelectableListObj>(index).selectBtn.Click();
        engine::Settle();
        return record;
    }
    // Both ends are included.
    static auto Within(int least, int most) { return testing::AllOf(testing::Ge(least), testing::Le(most)); }
};
