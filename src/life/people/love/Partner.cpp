#include "life/people/love/Partner.h"

#include "life/activities/school/EduUtils.h"
#include "life/activities/work/CareerUtils.h"
#include "staticdata/DatabaseHelper.h"
#include "util/ZtUtils.h"

namespace {

constexpr int STRANGER_SATISFACTION = 5, FRIEND_SATISFACTION = 60;
constexpr IntRange DRAWN_STAT = {1, 99};
constexpr int UNEMPLOYED_CHANCE = 5;
constexpr int PARTNER_UNLOCK_REQS[] = {-1, 5, 6, 7, 8};

std::shared_ptr<Job> DrawJob(const Partner& partner) {
    const EduLevel edu = partner.edu ? *partner.edu : EduLevel();
    // A star may have no job besides the career, and would count as one who lives off the player.
    if (partner.t2JobTitle.empty() && (partner.IsStudent() || ZtUtils::HandleWholeRoll(UNEMPLOYED_CHANCE)))
        return std::make_shared<Job>(Job{.title = "Unemployed"});
    const auto job = std::make_shared<Job>(DatabaseHelper::instance->GetJobByEdu(edu));
    const int yearsAtUniversity = edu.level == EduUtils::UNIVERSITY_LEVEL ? EduUtils::YEARS_OF_A_MAJOR : 0;
    const int highest = CareerUtils::HighestLevelAfter(partner.age - EduUtils::ageUni - yearsAtUniversity);
    if (job->jobLevel > highest) *job = DatabaseHelper::instance->GetJob(edu, highest);
    return job;
}

}  // namespace

std::shared_ptr<Partner> Partner::Create(Gender gender, const std::string& country, int minAge, int maxAge) {
    auto partner = std::make_shared<Partner>();
    partner->Generate(gender, country, minAge, maxAge);
    partner->DrawSanity();
    partner->stats[Stat::health] = ZtUtils::RandomRangeInclusive(DRAWN_STAT);
    partner->satisfaction = STRANGER_SATISFACTION;
    partner->netWorth = partner->job->salary;
    return partner;
}

std::shared_ptr<Partner> Partner::From(const Person& person) {
    auto partner = std::make_shared<Partner>();
    partner->TakeOver(person);
    partner->DrawSanity();
    if (std::exchange(partner->isStudyingHigherEdu, false)) {
        partner->studyingHigherEdu = true;
        partner->studySpec = partner->higherEduStudySpec;
        partner->yearsStudied = partner->age - EduUtils::ageUni;
    }
    if (!partner->job) partner->job = DrawJob(*partner);
    return partner;
}

std::shared_ptr<Partner> Partner::FromFriend(const Person& person) {
    auto partner = From(person);
    // A kind of person may go by another name than the one in its record.
    partner->SetFirstName(person.GetFirstName());
    partner->SetLastName(person.GetSurname());
    partner->wasFriend = true;
    partner->satisfaction = FRIEND_SATISFACTION;
    return partner;
}

void Partner::OnAdvance() {
    Person::OnAdvance();
    sexCount = dateCount = 0;
    if (age == EduUtils::ageUni && edu) {
        edu->level = EduUtils::HIGH_SCHOOL_LEVEL;
        edu->achieved_spec = DatabaseHelper::instance->GetEdu().at(edu->level).lvl_str;
    }
}

void Partner::GenerateJobAndEdu() {
    const bool isAtSchool = age < EduUtils::ageUni;
    edu = std::make_shared<EduLevel>(isAtSchool ? EduLevel{.achieved_spec = "Studying High School"}
                                                : EduUtils::GenerateRandEdu());
    // Too young for that degree, they are still on their way to it.
    studyingHigherEdu = edu->level == EduUtils::UNIVERSITY_LEVEL && age < EduUtils::ageUni + EduUtils::YEARS_OF_A_MAJOR;
    if (studyingHigherEdu) {
        studySpec = edu->GetCompletedHigherEduSpecs().back();
        yearsStudied = age - EduUtils::ageUni;
        edu->spec_levels[studySpec] = 0;
        edu->achieved_spec = "Studying " + edu->achieved_spec;
    }
    job = DrawJob(*this);
}

int Partner::ChangeSatisfaction(int changeAmount) {
    return ZtUtils::ChangeIntRespectMinMax(satisfaction, changeAmount, MIN_SATISFACTION, MAX_SATISFACTION);
}

std::string Partner::GetRelationToPlayer(bool capitalizeResult) const { return GetPartnerRelation(capitalizeResult); }

std::string Partner::GetPartnerRelation(bool capitalizeResult) const {
    constexpr const char* WORDS[][2] = {{"Girlfriend", "Boyfriend"}, {"Fiancée", "Fiancé"}, {"Wife", "Husband"}};
    const std::string word = WORDS[isMarried ? 2 : isEngaged][IsMale()];
    return capitalizeResult ? word : ZtUtils::ToLower(word);
}

void Partner::DrawSanity() { stats[Stat::sanity] = ZtUtils::RandomRangeInclusive(DRAWN_STAT); }

void Partner::GenerateZedevuInfo() { zedevuDesc = DatabaseHelper::instance->GetZedevuDesc(); }

void Partner::GenerateUnlockableStats() {
    std::vector order = {Stat::sanity, Stat::health, Stat::intelligence, Stat::charisma};
    ZtUtils::ShuffleList(order);
    ZtUtils::AddToFront(order, Stat::appearance);
    unlockableStats.clear();
    for (size_t i = 0; i < order.size(); i++) unlockableStats[order[i]] = PARTNER_UNLOCK_REQS[i];
}

OrderedMap<Stat, int>& Partner::GetUnlockableStats() {
    Person::GetUnlockableStats().erase(Stat::happiness);
    return unlockableStats;
}

void Partner::RevealStats() {
    auto& shown = GetUnlockableStats();
    int place = 0;
    for (const auto& [stat, isShown] : shown) shown[stat] = satisfaction >= SatisfactionToReveal(place++);
}
