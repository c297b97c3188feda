// Somebody who runs an organization, and what must be true of any.
#include "careers/criminal/CriminalData.h"
#include "careers/criminal/CriminalManager.h"
#include "careers/criminal/missions/MissionUtils.h"
#include "careers/criminal/police/Police.h"
#include "player/Commands.h"
#include "player/LifeWatcher.h"
#include "progression/playtest/CareerStyle.h"
#include "progression/playtest/CareerWay.h"
#include "staticdata/CareerRows.h"

namespace {

constexpr int DARING_PERCENT = 15, ENOUGH_GOONS = 90;

// Builds up the organization, and takes the best-paid missions that its notoriety leaves room for.
class Boss : public CareerStyle {
public:
    using CareerStyle::CareerStyle;

    // Recruiting and training come before the missions, so that what they add already counts
    // towards the requirements and the odds. If the career or a tab can't be opened, the rest of
    // the year's plan is dropped.
    void SpendTheYear() override {
        if (!OpenCareer(Tier2Type::CRIMINAL) || !OpenTab("Career", "Organization")) return;
        // Recruits at most once a year, and no more once there are 90 goons.
        if (CriminalManager::Empire().goonCount < ENOUGH_GOONS) TryAction("recruitBtn");
        TryAction("trainBtn");
        // The negated bool is subtracted as 0 or 1. In a daring year the limit is the maximum
        // itself, which brings the police; otherwise it is one below.
        const int mostNotoriety = CriminalEmpire::MAX_NOTORIETY - !player.Fancies(DARING_PERCENT);
        if (!OpenTab("Career", "Missions")) return;
        // The loop comes to an end because each round that returns true has either raised
        // notoriety or used one of the year's limited searches.
        while (GoOnMission(mostNotoriety)) {}
    }

private:
    bool GoOnMission(int mostNotoriety) {
        const auto& offers = CriminalManager::instance->missionList;
        const CriminalEmpire& empire = CriminalManager::Empire();
        // Kept as a number because the empire is a reference and changes during the mission. The
        // comparison after the click shows whether the mission really began, as notoriety rises
        // whether it is won or lost.
        const int notoriety = empire.notoriety;
        // An index and not a pointer, since the button is found by its row number. Of two missions
        // with equal pay the earlier one stays chosen.
        int best = -1;
        for (int i = 0; i < std::ssize(offers); i++)
            if (notoriety + offers[i]->difficulty <= mostNotoriety &&
                MissionUtils::MeetsMissionRequirement(empire, *offers[i]) &&
                (best < 0 || offers[i]->reward_money > offers[best]->reward_money))
                best = i;
        if (best >= 0)
            return TryAction(fmt::format("missionListContainer.{}.selectBtn", best)) && empire.notoriety > notoriety;
        // No offer fits, so new ones are sought, provided there is room for at least one more
        // point of notoriety and a search is left.
        return notoriety < mostNotoriety && Life().refreshCount < CriminalManager::missionRefreshLimit &&
               TryAction("refreshButton");
    }

    bool AnswerOwnDialog() override {
        if (Sees("CriminalMissionModal")) return player.TryPress("confirmBtn");
        // The trade has to be chosen before Ok is pressed. With 3 trades on offer the pick lies
        // between 0 and 2, the positions in the dropdown.
        if (Title() == "Proficiency" && player.Look("dropdown")) {
            const int trades = std::ssize(FieldAt<ui::Choice>("dropdown").GetOffers());
            player.Choose("dropdown", std::to_string(player.Pick(0, trades - 1)));
        }
        return (Title() == "Proficiency" || Title() == "Recruitment") && player.TryPress("Ok");
    }
};

struct EmpireWatch : Watch {
    using Watch::Watch;

    // What a boss has gained between two birthdays, beside what was bought, has come from missions.
    void BeforeYear() override {
        // Without a balance from the last birthday there is nothing to compare with, so a boss's
        // first partial year isn't counted.
        if (!Life().criminalData || !moneyAtBirthday) return;
        const CriminalEmpire& empire = CriminalManager::Empire();
        // Purchases are added back to the change in money. Falling from 100,000 to 90,000 with one
        // recruitment and one lesson gives -10,000 + 25,000 + 40,000 = 55,000. The yearly counts
        // must not have been reset yet.
        missionPay += Life().money - *moneyAtBirthday +
                      empire.currYearRecruitCount * CriminalManager::goonRecruitmentCost +
                      empire.currYearTrainCount * CriminalManager::profTrainCost;
        cuts += empire.CalculatePotentialProfits();
        const int won = Life().criminalData->numMissionSuccess, tried = won + Life().criminalData->numMissionFail;
        // With no mission tried, the percentage below would divide by zero.
        if (tried == 0) return;
        report.figures["missions won, %"] = 100.0 * won / tried;
        // Both sums run over all the years watched, so this is a share so far and not of the last
        // year: 55,000 against cuts of 45,000 gives 55.
        report.figures["mission pay, %"] = 100 * missionPay / (missionPay + cuts);
        if (Life().age == 26) report.figures["mission pay at 26"] = report.figures["mission pay, %"];
    }

    void AfterYear() override {
        const GameData& life = Life();
        // Comparing the two conditions catches both mistakes: an organization kept after leaving
        // the career, and a boss who has none.
        Expect(!life.criminalData == (life.currentTier2 != Tier2Type::CRIMINAL), "an organization without its boss");
        // Cleared before the early return, so that the balance of a former or dead boss can't be
        // used by a later BeforeYear.
        moneyAtBirthday.reset();
        if (!life.criminalData || life.isDead) return;
        moneyAtBirthday = life.money;
        const CriminalEmpire& empire = CriminalManager::Empire();
        Expect(empire.goonCount >= 1 && !empire.orgName.empty(), "an organization of nobody");
        // The maximum itself is excluded: an organization that reached it should have met the
        // police and come out lower.
        Expect(empire.notoriety >= 0 && empire.notoriety < CriminalEmpire::MAX_NOTORIETY, "notoriety didn't fall");
        // An entry of zero fails as well, so an unlearned trade must be absent from the map and
        // not stored as 0.
        for (const auto& [type, proficiency] : empire.criminalProficiency)
            Expect(proficiency > 0 && proficiency <= CriminalEmpire::MAX_PROFICIENCY, "a proficiency out of range");
        report.turns.push_back({"years as a boss", empire.gangSize});
    }

    std::optional<double> moneyAtBirthday;
    double missionPay = 0, cuts = 0;
};

const Enlist<Habit> HABITS = {{{"criminal"}, "runs an organization and goes on missions", MakeHabit<Boss>}};
const Enlist<WatchMaker> WATCHES = {MakeWatch<EmpireWatch>};
// The battle is started directly, whatever the notoriety, so a raid can be tried without building
// up to it.
const Enlist<Command> COMMANDS = {{"raid", "the police come for a crime boss", [](Player&, Words&) {
                                       Police::StartPoliceBattle();
                                       engine::Settle();
                                   }}};
const Enlist<CareerWay> WAYS = {{.career = Tier2Type::CRIMINAL,
                                 .style = "criminal",
                                 .page = "Organization",
                                 .wayOut = {"actionBtn", "Leave Organization", "Leave"},
                                 .hasRecord = [](const GameData& life) { return life.criminalData != nullptr; },
                                 .panel = "CriminalPanel",
                                 .income = "Organization's Cut",
                                 .yearWords = "my cut of the profits",
                                 .obituaryWords = "The police filed it under"}};

}  // namespace
