// The dialogs of family and love, about people who are made for the occasion. No answer changes the life.
#include "core/generations/HeirModals.h"
#include "life/people/SocialManager.h"
#include "life/people/children/Child.h"
#include "life/people/love/FindLoveScript.h"
#include "life/people/love/Partner.h"
#include "ui/gallery/Exhibits.h"
#include "ui/modal/ModalManager.h"

namespace {

constexpr IntRange AGES = {24, 38};

// The count is already lowered inside the loop, so 5 cards get an appearance of 90, 70, 50, 30 and
// 10. With 0 the list stays empty, which is the "No matches" exhibit.
void ShowCards(int count) {
    std::vector<SocialManager::PartnerPtr> candidates;
    while (count-- > 0) {
        candidates.push_back(SocialManager::GeneratePartner(AGES.min, AGES.max));
        candidates.back()->stats[Stat::appearance] = 10 + 20 * count;  // A reader hears only what the next has other.
    }
    const auto cards = ModalManager::instance->Open<FindLoveScript>();
    cards->GenerateCardData(candidates);
    // Liking a card does here what disliking does, so its own handler, which could bring a partner
    // into the life, is not run.
    cards->likeButton.onClick = cards->dislikeButton.onClick;
    cards->prefButton.SetActive(false);
}

// The child is made with age 0 and belongs to no list of the life, so a name given here goes no
// further.
void ShowNaming() {
    SocialManager::AskForBabysName(*Child::Create(Gender::female, nullptr, false, 0),
                                   "You have given birth to a <b>baby girl</b>!", {});
}

std::shared_ptr<Child> Heir(Gender gender, int age) { return Child::Create(gender, nullptr, false, age); }

void ShowHeirs() {
    const auto list = ModalManager::instance->Open<SelectChildModal>();
    // One heir of each gender, at the two ends of AGES: a daughter of 38 and a son of 24.
    list->UpdateChildList({Heir(Gender::female, AGES.max), Heir(Gender::male, AGES.min)});
    list->AnswerWith(list->playAsBtn, 0);
}

void ShowHeirsAge() { ModalManager::instance->Open<GenerationAgeModal>()->SetChild(*Heir(Gender::female, AGES.min)); }

const Enlist<Exhibit> EXHIBITS = {
    {"Dating cards", [] { ShowCards(5); }, true},
    {"No matches", [] { ShowCards(0); }, true},
    {"Baby", ShowNaming, true},
    {"Heirs", ShowHeirs, true},
    {"Heir's age", ShowHeirsAge, true},
};

}  // namespace
