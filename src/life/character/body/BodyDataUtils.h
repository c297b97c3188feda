// The rules of bodies: how they grow, how they are hurt and heal, and how that is told.
// Wherever a person is asked for, null stands for the player.
#pragma once
#include "life/character/body/BodyData.h"
#include "util/Ranges.h"

struct Person;
namespace ui {
struct Option;
}

struct BodyPartStaticData {
    std::string name, singularName, icon;
};

struct BodyPartHealthChangeResult {
    int changeAmount = 0, bodyPartMaxHealthGain = 0;
};

namespace BodyDataUtils {

inline constexpr double MAX_HEIGHT_LOSS = 10;
inline constexpr int BAD_CONDITION_THRESHOLD = 10;
inline constexpr int BODY_PART_HEALTH_MIN = 50, BODY_PART_HEALTH_MAX = 300;
inline constexpr int MAX_YEARLY_HEAL_PER_PART = 4;
inline constexpr double MAX_WEIGHT_DEVIATION_PCT = 50;
inline constexpr IntRange WRONG_WEIGHT_DMG_RANGE = {5, 20};
inline constexpr double DEFAULT_BASE_WEIGHT = -1;
inline constexpr double DEFAULT_INJURY_CHANCE = -1;

extern const OrderedMap<BodyPartType, BodyPartStaticData> bodyPartStaticDataDict;
// The spots of each part that can be hurt.
extern const OrderedMap<BodyPartType, std::vector<std::string>> bodyPartFlavDict;

BodyData& GetEntityBodyData(Person* person);
BodyPartData& GetEntityPartData(BodyPartType type, Person* person);
double GetEntityHeight(Person* person);

// Growth
double CalcHeightForAge(const BodyData& bodyData, int age);
double CalcHeightGain(const BodyData& bodyData, int age);
// Without a base value: what is expected at that age, whatever this body's build.
double CalcWeightForAge(const BodyData& bodyData, int age, double baseVal = DEFAULT_BASE_WEIGHT);
double CalcAnnualWeightGain(const BodyData& bodyData, int age, double weightBaseVal);
void SetWeightToAgeExpectedWeight(BodyData& bodyData, int age);
bool IsWeightHealthy(const BodyData& bodyData, double weight, int age);
// What a weight far from the expected one does to health: 0 or less.
int CalcWeightHealthDamage(const BodyData& bodyData, double weight, int age);

// Damage and healing

// The one way to change a part's condition. Damage strengthens a part that stays uninjured. `shouldHandleInjuries` is
// for the player's parts: damage may injure and a gain heals, each with its dialog.
BodyPartHealthChangeResult BodyPartHealthChange(BodyPartData& partData, int change, bool shouldHandleInjuries);
// For the player. Returns the line that tells of it.
std::string BodyPartHealthChangeWithString(BodyPartType type, int change, bool showModal);
// What damage, a negative change, does to a part: it weighs more from 50 on, and takes no more than is there.
int CalcDamage(BodyPartType type, int change, Person* person);
// The same change for each part, before it is weighed by age. Returns what each was dealt.
OrderedMap<BodyPartType, int> HandleEntityBodyChange(Person* person, const std::vector<BodyPartType>& affectedBodyParts,
                                                     int change, bool showModal,
                                                     double customInjuryChance = DEFAULT_INJURY_CHANCE);
void HandleInjuriesAndShowModal(const std::vector<BodyPartData*>& parts, const Person* person, bool showModal,
                                double customInjuryChance = DEFAULT_INJURY_CHANCE);
void HandleInjuryHealAndShowModal(const std::vector<BodyPartData*>& parts, bool showModal);
int HandlePlayerBodyPartStrengthen(BodyPartData& partData, int change);
int CalcStrengthenHealthGain(int changeAmount);
// Hurts one part of the player as an accident of that severity does, and returns which. Only an injury is told.
BodyPartType HurtRandomPart(int severity);
// Hurts one part of the player and returns the text, or nothing if the player is dead. The text tells of a loss of
// `toldDmg` health, or else of `healthDmg` (of either sign), which it is the caller's job to take.
std::string HandleRandomPlayerBodyDamage(int healthDmg, const std::string& flavText, bool showModal, bool printEvent,
                                         std::optional<int> toldDmg = {});
// Returns what improved, or nothing.
std::string HandleYearlyBodyRecovery(Person* person);
// What the player's injuries cost in health and happiness this year.
void HandleBodyPartDmgHealthDmg();

// Texts, in the units that the player prefers. Heights come in centimetres and weights in kilograms.
constexpr double kgToPounds(double weight) { return weight * 2.20462262185; }
constexpr double cmToInches(double height) { return height * 0.393701; }
std::string GetHeightSuffix();
std::string GetWeightSuffix();
std::string GetHeightDisplay(double height, bool useChangeFormat, bool useFeetInches);
std::string GetWeightDisplay(double weight, bool useChangeFormat);
std::string GetHeightChangeString(double changeAmount, const std::string& name = {});
std::string GetWeightChangeString(double changeAmount, const std::string& name = {});
std::string GetBodyHealthChangeString(BodyPartType type, int change, const std::string& name = {});
// "bruised elbow (arm)", of somebody of that age
std::string GetInjuryFlavour(BodyPartType partType, bool titleCase, int age);
// "elbow"
std::string GetRandomSpot(BodyPartType partType, int age);
std::vector<std::string> GetBodyPartIcons(const std::vector<BodyPartType>& parts);

}  // namespace BodyDataUtils
