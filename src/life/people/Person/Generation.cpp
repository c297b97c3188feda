// How a person comes into the world, changes role, and grows a year older.
#include "life/character/OtherSkills.h"
#include "life/character/avatar/AvatarManager.h"
#include "life/character/body/BodyDataUtils.h"
#include "life/people/Person.h"
#include "life/people/SocialUtils.h"
#include "staticdata/DatabaseHelper.h"
#include "util/GenderUtils.h"
#include "util/ZtUtils.h"

namespace {

// Makes a person, moves one into another role, and ages one by a year. Create allocates and
// Generate fills in, in an order that counts: age, stats and gender come first because the name,
// schooling, job and body are derived from them. TakeOver copies somebody and then clears what
// belonged to the old role. Body data and other skills are made on first use where they are
// missing.
constexpr IntRange DRAWN_AGES = {6, 65};
constexpr int MATURE_AGE = 16;
constexpr std::pair<Stat, IntRange> DRAWN_STATS[] = {
    {Stat::appearance, {1, 99}},   {Stat::health, {50, 99}},   {Stat::charisma, {1, 99}},
    {Stat::intelligence, {1, 99}}, {Stat::happiness, {1, 99}},
};

}  // namespace

std::shared_ptr<Person> Person::Create(Gender gender, const std::string& country, int minAge, int maxAge,
                                       int countryID) {
    auto person = std::make_shared<Person>();
    person->Generate(gender, country, minAge, maxAge, countryID);
    return person;
}

std::shared_ptr<Person> Person::Create(Gender gender, int age) { return Create(gender, {}, age, age); }

Person::Person() : name(std::make_shared<DbPlayerData>()), edu(std::make_shared<EduLevel>()) {}

Person::~Person() = default;

void Person::Generate(Gender wanted, const std::string& homeCountry, int minAge, int maxAge, int homeCountryID) {
    id = Guid::NewGuid();
    // Only a real range is drawn and clamped. Equal ages are taken as they are, so asking for age
    // 0 gives a newborn, while a range of 0 to 3 would end at 6.
    age = minAge < maxAge ? std::clamp(ZtUtils::RandomRangeInclusive(minAge, maxAge), DRAWN_AGES.min, DRAWN_AGES.max)
                          : minAge;

    stats.reserve(ALL_STATS.size());
    // Gives every stat an entry; those that aren't drawn below stay at 0.
    for (const Stat stat : ALL_STATS) stats[stat] = 0;
    for (const auto& [stat, range] : DRAWN_STATS) stats[stat] = ZtUtils::RandomRangeInclusive(range);

    // Names and bodies come in two kinds only.
    SetGender(wanted == Gender::any    ? GenderUtils::RandomGender()
              : wanted == Gender::male ? Gender::male
                                       : Gender::female);
    if (wanted == Gender::they) genderInt = GenderUtils::ToInt(wanted);

    if (homeCountryID == ANY_COUNTRY_ID) {
        // Draws by the person's gender, so SetGender has to run before it.
        GenerateName();
        country = displayCountry = homeCountry;
    } else {
        *name = DatabaseHelper::instance->GetNameFromCountryID(gender, homeCountryID);
        country = name->regionCountry.country = ZtUtils::GetCountryStringFromID(homeCountryID);
        countryID = homeCountryID;
    }
    AvatarManager::UpdatePersonAvatar(*this);

    // Needs the age and the stats from above, as the chance of a job grows with charisma.
    GenerateJobAndEdu();
    GenerateUnlockableStats();
    GenerateGiftLikes();
    GenerateGiftDislikes();
    hasMatured = age >= MATURE_AGE;
    otherSkills = OtherSkills::Create();
    bodyData = std::make_shared<BodyData>(GetGender(), age);
}

void Person::TakeOver(const Person& source) {
    *this = source;
    // What belonged to the old role stays behind: its counters, its quarrels, its marriage.
    const Person nobody;
    // Sets each listed member back to its value in a freshly constructed person. A new field that
    // belongs to a role has to be added to the list, or it comes along from the source.
    const auto leave = [&](auto... members) { ((this->*members = nobody.*members), ...); };
    leave(&Person::countryID, &Person::deathAge, &Person::timesAssaulted, &Person::isMarried, &Person::isBFF,
          &Person::reachedMinCloseness, &Person::reachedMaxCloseness, &Person::isFriendzoned,
          &Person::yearsSinceLastSpendTime, &Person::yearlyGiftCount, &Person::yearlyQualityTimeCount,
          &Person::totalSpendTimeCount, &Person::unlockableStats);
    GoOnWith(source.GetStudies());
    // The stats are hidden again in the new role. The gift tastes aren't in the list above, so
    // what the player knows of them stays.
    GenerateUnlockableStats();
}

void Person::OnAdvance() {
    // The age of the dead has to stand still, since the epitaph prints it as the age at death.
    if (isDead) return;
    ResetYearlyFlags();
    // Goes up before the body changes, which are worked out for the new age.
    age++;
    UpdateHeightAndWeightForAge();
    SocialUtils::HandleClosenessDecay(*this);
    BodyDataUtils::HandleYearlyBodyRecovery(this);
}

void Person::UpdateHeightAndWeightForAge() {
    GetBodyData().HandleAnnualHeightChange(age);
    GetBodyData().HandleAnnualWeightChange(age);
}

int Person::GetStat(Stat stat) const { return ZtUtils::GetValue(stats, stat); }

BodyData& Person::GetBodyData() {
    if (!bodyData) bodyData = std::make_shared<BodyData>(GetGender(), age);
    return *bodyData;
}

OtherSkills& Person::SafeGetOtherSkills() {
    if (!otherSkills) otherSkills = OtherSkills::Create();
    return *otherSkills;
}

OrderedMap<Trait, double>& Person::GetTraits() { return SafeGetOtherSkills().GetTraits(); }
