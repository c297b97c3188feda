// The partner's year: their studies, their work, and what they make of the player's.
#include "core/actions/MoneyChange.h"
#include "life/activities/work/Job.h"
#include "life/assets/AssetManager.h"
#include "life/people/SocialManager/Careers.h"
#include "life/people/SocialManager/Telling.h"
#include "life/people/love/Partner.h"
#include "staticdata/EduLevel.h"

using namespace Careers;
using namespace Telling;
using namespace ZtUtils;

namespace {

constexpr int DISTANT_CHANCE = 50, DISTANT_SATISFACTION = -10;
constexpr int DEPENDENCE_AGE = 24;
constexpr IntRange DEPENDENCE_IN_HUNDREDS = {100, 150}, DEPENDENCE_HAPPINESS = {-5, -1};
constexpr double USUAL_DEPENDENCE = 100.0 * (DEPENDENCE_IN_HUNDREDS.min + DEPENDENCE_IN_HUNDREDS.max) / 2;
constexpr IntRange DISAPPROVAL = {-9, -5};
constexpr double SALARY_TO_LOOK_DOWN_FROM = 2;  // Times the player's.

std::string MyPartner(const Partner& partner) { return "My partner " + partner.GetFirstName(true); }

// With neither work nor a degree they study first.
bool WillStudy(const Partner& partner) {
    return !partner.studyingHigherEdu && !IsEmployed(partner) && partner.edu &&
           partner.edu->level == EduUtils::HIGH_SCHOOL_LEVEL;
}

void StudyAndWork(Partner& partner) {
    if (!partner.edu) partner.edu = std::make_shared<EduLevel>();
    if (WillStudy(partner)) {
        BeginStudies(partner);
        EventsManager::AddEvent(fmt::format("{} has started studying for a degree in {}.", MyPartner(partner),
                                            MajorName(partner.studySpec)));
    }
    StudyOrWork(partner, MyPartner(partner));
    if (partner.job) partner.netWorth += partner.job->salary;
}

bool NeedsKeep(const Partner& partner, int age) { return age >= DEPENDENCE_AGE && !IsEmployed(partner); }

bool LivesOffThePlayer(const GameData& life, int age) { return NeedsKeep(*life.partner, age) && life.money > 0; }

void LiveOffThePlayer(const Partner& partner) {
    const double amount = 100.0 * RandomRangeInclusive(DEPENDENCE_IN_HUNDREDS);
    ChangeHappiness(DEPENDENCE_HAPPINESS);
    static constexpr char NEWS[] = "{} partner {} is {} and is developing a financial dependence on {}!\n{}";
    const std::string name = partner.GetFirstName(true), moneyLine = MoneyChangeFormat(-amount);
    const char* occupation = partner.IsStudent() ? "studying" : "unemployed";
    Modals().CreateGenericConfirmModal(
        "Dependence", fmt::format(NEWS, "Your", name, occupation, "you", moneyLine) + "\n" + StatLine(),
        "briefcasesvg2");
    MoneyChange::ChangeMoney(-amount);
    Conclude(fmt::format(NEWS, "My", name, occupation, "me", moneyLine));
}

bool LooksDownOnThePlayer(const Partner& partner) {
    const GameData& life = Life();
    // Nobody is blamed for a career that they can't have yet.
    if (EduUtils::IsInSchool(life)) return false;
    const double salary = life.currJob && life.currJob->company ? life.currJob->salary : 0;
    return IsEmployed(partner) && partner.job->salary >= SALARY_TO_LOOK_DOWN_FROM * salary &&
           partner.netWorth >= AssetManager::instance->CalculateNetWorth(life) && !life.InT2Career();
}

}  // namespace

void SocialManager::PartnerAdvance() {
    if (!disableRelationshipDeaths) RollPartnerDeath();
    if (!Life().HasPartner()) return;
    Life().yearsWithPartner++;
    Life().partner->OnAdvance();
    KeepCoupleOfAnAge();
    StudyAndWork(*Life().partner);
    PartnerEndOfYear();
}

void SocialManager::KeepCoupleOfAnAge() {
    GameData& life = Life();
    while (life.HasPartner() && life.partner->age < life.age && !SocialUtils::MayDate(*life.partner)) {
        life.yearsWithPartner++;
        life.partner->OnAdvance();
    }
}

void SocialManager::PartnerEndOfYear() {
    const GameData& life = Life();
    if (!life.HasPartner()) return;
    Partner& partner = *life.partner;

    if (life.isJailed) {
        if (!HandleWholeRoll(DISTANT_CHANCE)) return;
        EventsManager::AddEvent(MyPartner(partner) + " has become more distant during my sentence...");
        partner.ChangeCloseness(DISTANT_SATISFACTION);
        return;
    }

    if (LivesOffThePlayer(life, partner.age)) LiveOffThePlayer(partner);
    if (!LooksDownOnThePlayer(partner)) {
        hasShownNotSatisfied = false;
        return;
    }
    const std::string figure = SatisfactionChangeString(partner.ChangeCloseness(RandomRangeInclusive(DISAPPROVAL)));
    if (!std::exchange(hasShownNotSatisfied, true)) {
        Modals().CreateGenericConfirmModal(
            "Disapproval",
            fmt::format("Your partner {} is unhappy with your relative lack of progress in your career.\n{}",
                        partner.GetFirstName(true), figure),
            "briefcasesvg2");
        EventsManager::AddEvent(fmt::format("{} was {} with my relative lack of progress in my career.\n{}",
                                            MyPartner(partner), StringRed("unhappy"), figure));
    } else if (!figure.empty()) {
        EventsManager::AddEvent(figure);
    }
}

double SocialManager::ExpectPartnersKeep(const GameData& life) {
    const bool takes = life.HasPartner() && !life.isJailed && LivesOffThePlayer(life, life.partner->age + 1);
    return takes ? USUAL_DEPENDENCE : 0;
}

std::string Telling::KeepText(const Partner& match) {
    if (match.IsStudent() || IsEmployed(match)) return "";
    const std::string price = MoneyFormat(USUAL_DEPENDENCE) + "/yr";
    // Who has a degree may find work first, and who will have one by then soon does.
    if (!WillStudy(match)) return "No job: may cost " + price;
    if (match.age + EduUtils::YEARS_OF_A_MAJOR < DEPENDENCE_AGE) return "";
    const bool isNextYear = NeedsKeep(match, match.age + 1);
    return "No job: -" + price + (isNextYear ? "" : fmt::format(" from {}", DEPENDENCE_AGE));
}

std::string SocialManager::SatisfactionChangeString(int change) {
    const auto& partner = Life().partner;
    return partner ? SocialUtils::GetClosenessChangeString(change, *partner) : "";
}
