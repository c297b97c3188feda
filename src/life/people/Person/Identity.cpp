// A person's name and gender, how close they are to the player, and the words for all three.
#include "life/people/Person.h"
#include "life/people/SocialUtils.h"
#include "staticdata/DatabaseHelper.h"
#include "util/GenderUtils.h"
#include "util/Utf8.h"
#include "util/ZtUtils.h"

namespace {

// Holds the wording for who a person is and how close they are to the player. First name and
// surname are read and written through one name record. Gender is stored as text and as a number,
// and GetGender reads the text. The pronouns all pick their word in one helper, and closeness is a
// bounded number that thresholds turn into words.
constexpr int FRIEND_CLOSENESS = 30;

std::string BoldIf(bool bold, std::string text) { return bold ? ZtUtils::Bold(text) : text; }
std::string CapitalIf(bool capitalize, std::string text) { return capitalize ? ZtUtils::ToTitleCase(text) : text; }

// Whoever is neither male nor "they" gets the female word, so that is also the fallback.
const char* WordFor(const Person& person, const char* male, const char* female, const char* neither) {
    return person.IsMale() ? male : person.GetGender() == Gender::they ? neither : female;
}

// "É. ". An empty name has none.
std::string Initial(const std::string& name) { return name.empty() ? "" : Utf8::FirstLetter(name) + ". "; }

}  // namespace

// Each form of the first name brings its own space. An empty name has no initial, which leaves the
// surname alone in the short form.
std::string Person::GetFullName(bool bold, bool abbreviateFirst) const {
    return BoldIf(bold, (abbreviateFirst ? Initial(GetFirstName()) : GetFirstName() + " ") + GetSurname());
}

std::string Person::GetFirstName(bool bold) const { return BoldIf(bold, name->name.given_name); }
std::string Person::GetSurname(bool bold) const { return BoldIf(bold, name->name.surname); }
// Writes into the record itself, so whoever shares it sees the new name. GenerateName puts a new
// record in its place instead.
void Person::SetFirstName(const std::string& value) { name->name.given_name = value; }
void Person::SetLastName(const std::string& value) { name->name.surname = value; }

void Person::GenerateName() {
    name =
        std::make_shared<DbPlayerData>(DatabaseHelper::instance->GetName(GenderUtils::GetDBGenderString(GetGender())));
}

void Person::GenerateName(const std::string& personCountry) {
    name = std::make_shared<DbPlayerData>(
        DatabaseHelper::instance->GetNameFromCountry(GenderUtils::GetDBGenderString(GetGender()), personCountry));
}

Gender Person::GetGender() const { return GenderUtils::GenderFromString(gender); }

void Person::SetGender(Gender newGender) {
    // Indexed by the number from GenderUtils::ToInt, so the order has to match it.
    constexpr const char* NAMES[] = {"male", "female", "any", "they"};
    genderInt = GenderUtils::ToInt(newGender);
    gender = genderStr = NAMES[genderInt];
    // The title is worded by gender and has to follow the change.
    t2JobTitle = GenderUtils::TitleFor(newGender, t2JobTitle);
}

bool Person::IsMale() const { return GenderUtils::IsMale(gender); }
std::string Person::HeOrShe(bool capitalize) const {
    return CapitalIf(capitalize, WordFor(*this, "he", "she", "they"));
}
std::string Person::HimOrHer(bool capitalize) const {
    return CapitalIf(capitalize, WordFor(*this, "him", "her", "them"));
}
std::string Person::HisOrHer(bool capitalize) const {
    return CapitalIf(capitalize, WordFor(*this, "his", "her", "their"));
}

// Keeps closeness between 0 and MAX_CLOSENESS, however large the change.
int Person::ChangeCloseness(int closenessChange) {
    return ZtUtils::ChangeIntRespectMinMax(closeness, closenessChange, 0, MAX_CLOSENESS);
}

std::string Person::GetRelationToPlayer(bool capitalizeResult) const {
    return GetClosenessDescString(capitalizeResult);
}

std::string Person::GetClosenessDescString(bool capitalize) const {
    // The higher threshold is tested first. Below it, 30 is already a friend and 29 still a
    // contact.
    if (closeness >= CLOSE_FRIEND_CLOSENESS) return CapitalIf(capitalize, "close friend");
    return CapitalIf(capitalize, closeness >= FRIEND_CLOSENESS ? "friend" : "contact");
}

std::string Person::FormattedClosenessChangeString(int closenessChange) const {
    return closenessChange == 0 ? "" : SocialUtils::GetClosenessChangeString(closenessChange, *this);
}

// The words are passed in with capitals and lowered on request: "Brother" for a man who isn't
// biological family gives "Step-Brother" or "step-brother".
std::string Person::FamilyWord(const char* male, const char* female, bool capitalize) const {
    const std::string word = std::string(isBiological ? "" : "Step-") + (IsMale() ? male : female);
    return capitalize ? word : ZtUtils::ToLower(word);
}

std::string Person::ToString() const { return fmt::format("{}, {}", GetFullName(), age); }
