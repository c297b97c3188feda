// Nobody under 18 strikes or is struck, a child is alone with no strange grown-up, and on everybody's sheet nothing
// harmful comes to where a kindness was.
#include "careers/sports/PlayerSportsData.h"
#include "careers/sports/coach/SportCoach.h"
#include "careers/sports/teams/SportTeam.h"
#include "core/GameData.h"
#include "life/people/SocialManager.h"
#include "life/people/playtest/Everybody.h"
#include "life/people/together/SocialActionButton.h"
#include "player/LifeWatcher.h"
#include "player/Player.h"
#include "staticdata/DatabaseHelper.h"
#include "staticdata/EverydayRows.h"
#include "ui/lists/BaseListData.h"
#include "ui/modal/ListModal.h"

namespace {

// Not the game's own constants and rules: a slip in those is what is looked for.
constexpr int ADULT_AGE = 18, MOST_YEARS_BETWEEN_FRIENDS = 3;
// Compared whole with the texts of the buttons. A harmful action whose label changes in the game
// must change here too, or it counts as a kindness.
const std::set<std::string> HARMFUL = {"Argue",   "Fight",  "Discipline", "Cut Ties",       "Break Up",
                                       "Divorce", "Disown", "New Family", "Kick from Group"};

bool IsFamily(const Person& person) {
    const Relationship role = person.GetRelationship();
    return role == Relationship::PARENT || role == Relationship::SIBLING || role == Relationship::CHILD;
}

// "punched her nose", "kicked me"
bool TellsOfABlow(const std::string& text) {
    // An attack counts only when the word for its victim follows at once. The spaces after "his"
    // and "her" leave room for the part that is struck, while " him", " me" and " you" may end the
    // sentence.
    const auto& attacks = DatabaseHelper::instance->GetPhrases("fight_attack");
    return std::ranges::any_of(attacks, [&](const std::string& attack) {
        return std::ranges::any_of(std::array{" his ", " her ", " him", " me", " you"},
                                   [&](const char* whom) { return text.find(attack + whom) != text.npos; });
    });
}

// Looks at two moments: at rest it reads the dialog in front, and after a year the diary and the
// sheets. Only the sheets are remembered from one year to the next.
class ChildhoodWatch : public Watch {
public:
    using Watch::Watch;

    void OnRest() override {
        if (Life().age >= ADULT_AGE || Life().isDead) return;
        if (const auto* dialog = dynamic_cast<BaseModal*>(&player.Front())) CheckText(dialog->descText.Get());
        Expect(!player.Look("Assault"), "a child may strike a stranger");
        const auto* list = dynamic_cast<ListModal*>(&player.Front());
        // Only this list is searched for outings, and rows of another type are passed over.
        if (!list || list->titleText.Get() != "Activities") return;
        for (const BaseListData& row : list->list.listAdapter.Data())
            if (const auto activity = row.As<QualityTime>())
                Expect(activity->min_age <= Life().age, "is no outing for a child", activity->description);
    }

    void AfterYear() override {
        if (Life().isDead) return;
        if (Life().age < ADULT_AGE)
            for (const std::string& paragraph : ParagraphsOf(Life().newEventLog.back())) CheckText(paragraph);
        for (Person* person : Everybody()) CheckSheet(*person);
        // Teammates and coaches are not in Everybody(), so they are added here. Somebody who is
        // also a friend is checked twice, the second time against the sheet that was just stored.
        for (const auto& team : SportsUtils::GetPlayerTeams()) {
            if (team->coach) CheckSheet(*team->coach);
            for (const auto& [id, athlete] : team->allTeamMembersMap) CheckSheet(*athlete);
        }
    }

private:
    void CheckText(const std::string& text) { Expect(!TellsOfABlow(text), "is told to a child", text); }

    void CheckSheet(Person& person) {
        // The dead are forgotten, so their last sheet is compared with nothing. The cast to void
        // drops the count that erase returns.
        if (person.isDead) return void(sheets.erase(person.id));
        std::vector<std::string> now;
        for (const auto& button : SocialManager::instance->GetPersonActions(person.shared_from_this(), {}))
            now.push_back(button.btnText);

        // At 16, a friend of 20 is apart: one is a minor and 4 years is more than 3. At 17, a
        // friend of 19 is not, nor are two minors of any ages.
        const bool isApart = (Life().age < ADULT_AGE) != (person.age < ADULT_AGE) && !IsFamily(person) &&
                             std::abs(Life().age - person.age) > MOST_YEARS_BETWEEN_FRIENDS;
        Expect(!isApart || now.size() <= 1, "is a stranger of another age, and has actions", person.GetFirstName());

        // For somebody new this makes an empty list, so the loop below has nothing to compare in
        // their first year.
        std::vector<std::string>& before = sheets[person.id];
        // Places are compared one by one: "Chat", "Gift" followed by "Chat", "Argue" fails at the
        // second place. One harmful action may replace another, and places beyond the shorter list
        // are not looked at.
        for (size_t place = 0; place < std::min(before.size(), now.size()); place++)
            Expect(HARMFUL.contains(before[place]) || !HARMFUL.contains(now[place]), "has taken a kindness's place",
                   now[place]);
        // The name is a reference into the map, so this stores the sheet for next year. It has to
        // follow the comparison.
        before = now;
    }

    std::map<Guid, std::vector<std::string>> sheets;
};

const Enlist<WatchMaker> WATCHES = {MakeWatch<ChildhoodWatch>};

}  // namespace
