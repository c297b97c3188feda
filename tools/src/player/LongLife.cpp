/*
 * Fills the current life with people and a long diary directly, without pressing a button. GrowOld
 * first adds the partner, children, pet and friends, because the pages it then writes for each
 * year name those friends. MeetPeople can also be used alone.
 */
#include "player/LongLife.h"

#include "core/GameData.h"
#include "life/people/children/Child.h"
#include "life/people/family/Parent.h"
#include "life/people/friends/Friend.h"
#include "life/people/love/Partner.h"
#include "life/people/pets/Pet.h"

#include <fmt/format.h>

namespace {

constexpr int CHILDREN = 4, FRIENDS = 10, PARAGRAPHS_A_YEAR = 10;

}  // namespace

void GrowOld(int years) {
    GameData& life = Life();
    life.partner = Partner::Create(Gender::male, life.country, 20, 30);
    const auto otherParent = Parent::From(*life.partner);
    for (int i = 0; i < CHILDREN; i++) life.children.push_back(Child::Create(Gender::female, otherParent, true, 0));
    life.pets.push_back(Pet::Create());
    MeetPeople(FRIENDS);
    for (int year = 0; year < years; year++) {
        life.age++;
        for (const auto& child : life.children) child->OnAdvance();
        EventLogEntry& page = life.newEventLog.emplace_back(life.age, true);
        // The text takes its friend by i % FRIENDS, so the list must hold at least ten by now.
        // Each page names the first ten once, and 50 years make 500 paragraphs.
        for (int i = 0; i < PARAGRAPHS_A_YEAR; i++) {
            const auto text = fmt::format(
                "I spent a long afternoon with <b>{}</b>, who said “we should do this more "
                "often”.\n<color=#7ED9A0FF>+{} Happiness</color>",
                life.friends[i % FRIENDS]->GetFullName(), year);
            page.InsertData(std::make_shared<TextEventLogData>(text), false);
        }
    }
}

void MeetPeople(int count) {
    for (int i = 0; i < count; i++)
        Life().friends.push_back(Friend::Create(i % 2 ? Gender::male : Gender::female, 18, 40, Life().age));
}
