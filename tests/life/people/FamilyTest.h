// A life in which nothing happens by chance between the years, and people made to measure.
#pragma once
#include "core/EventsManager.h"
#include "life/LifeFixture.h"
#include "life/assets/residence/ResidenceData.h"
#include "life/people/SocialManager.h"
#include "life/people/children/Child.h"
#include "life/people/family/Parent.h"
#include "life/people/family/Sibling.h"
#include "life/people/friends/Friend.h"
#include "life/people/love/Partner.h"

using testing::Contains;
using testing::ElementsAre;
using testing::HasSubstr;
using testing::IsEmpty;
using testing::Not;
using testing::StartsWith;

// Builds people of a chosen age, name and closeness, and answers the dialogs that follow from what
// a test does to them. General events are switched off on construction; a test that needs them has
// to switch them on again. The builders put their people straight into Life(), so no dialog or
// diary entry announces them.
struct FamilyTest : LifeFixture {
    FamilyTest() { EventsManager::instance->disableGeneralEvents = true; }

    static std::shared_ptr<Partner> Lover(int age, const std::string& name = "Ben", Gender gender = Gender::male) {
        const auto lover = Partner::Create(gender, "Ghana", age, age);
        lover->SetFirstName(name);
        return lover;
    }
    // The other parent is a new lover, not the player's partner, and MoveIn isn't called; a test
    // that cares about the household does that itself.
    static std::shared_ptr<Child> AddChild(int age, const std::string& name = "Kim") {
        const auto child = Child::Create(Gender::female, Parent::From(*Lover(30)), true, age);
        child->SetFirstName(name);
        return Life().children.emplace_back(child);
    }
    static std::shared_ptr<Friend> AddFriend(int age, int closeness) {
        const auto person = SocialManager::GenerateFriend(age, age);
        person->SetFirstName("Sam");
        person->closeness = closeness;
        return Life().friends.emplace_back(person);
    }
    static bool LivesAtHome(const Person& person) { return Life().residenceData->IsInHouseHold(person.id); }

    // Presses the first button of every dialog that is due, and gives what each said.
    std::vector<std::string> AcceptAll() {
        std::vector<std::string> texts;
        player.answers = Player::Answers::FIRST;
        // Settling comes before each look, so a dialog that was opened by the last answer is found
        // as well.
        for (Patience patience; const ModalPtr modal = (engine::Settle(), ModalManager::instance->Front());
             patience.Wane()) {
            texts.push_back(ui::PlainText(modal->titleText.Get() + ": " + modal->descText.Get()));
            // A dialog without a usable control, or one that outlives the press, is closed by
            // force. Otherwise the loop would meet it again and again.
            if (!player.UseAnyControl() || modal->IsOpen()) modal->Close();
        }
        return texts;
    }

    // Presses a button of the dialog that is due.
    void Answer(const std::string& button) {
        engine::Settle();
        player.Press(button);
    }

    SocialManager& social = *SocialManager::instance;
};
