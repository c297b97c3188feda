// How the parts of a body are worn, injured, strengthened and healed.
#include "core/EventsManager.h"
#include "core/GameData.h"
#include "core/actions/EventUtils.h"
#include "core/stats/PlayerStatsManager.h"
#include "core/stats/StatChange.h"
#include "core/texts/Figures.h"
#include "life/character/body/BodyDataUtils.h"
#include "life/people/Person.h"
#include "ui/Theme.h"
#include "ui/images/PlayerImgHelper.h"
#include "ui/modal/ModalManager.h"
#include "util/StringUtils.h"
#include "util/ZtUtils.h"

#include <fmt/ranges.h>

using namespace ZtUtils;

namespace {

// In points of maximum health, not in percent.
constexpr IntRange INJURY_LOSS_OF_MAXIMUM = {5, 15};
constexpr DoubleRange STRENGTHENED_SHARE = {0.05, 0.2};
constexpr int AGE_OF_FRAILTY = 50;
constexpr DoubleRange ACCIDENT_SPREAD = {0.5, 1.5};

// A year gives back this much, less one for every year of age.
constexpr IntRange RECOVERY_AT_BIRTH = {85, 99};
// Keeps recovery from drying up in old age: at 80 the draw leaves 5 to 19, which becomes 15 to 19.
constexpr int LEAST_RECOVERY = 15;
constexpr double RECOVERY_SPREAD_PCT = 25;
// Replaces the recovery by age altogether while a part is injured, and is far lower for the player
// than for other people.
constexpr IntRange INJURED_PLAYER_RECOVERY = {5, 14}, INJURED_PERSON_RECOVERY = {35, 99};

constexpr double TOLL_PER_INJURY = 3, TOLL_SPREAD_PCT = 100;

const std::string& NameOf(const BodyPartData& part) {
    return BodyDataUtils::bodyPartStaticDataDict.at(part.bodyPartType).name;
}

int AgeOf(const Person* person) { return person ? person->age : Life().age; }

// Expects at least one injury, while the losses may be empty. Other people's injuries appear in
// the dialog only; the hospital advice and the entry in the event log are for the player.
void TellOfInjuries(const Person* person, const std::vector<std::string>& injuries,
                    const std::vector<std::string>& losses) {
    const std::string opening = person ? person->GetFirstName(true) + " has" : "You've";
    const std::string advice = person ? "" : "\n\n<b>Visit the hospital</b> to recover!";
    const std::string lossLines = losses.empty() ? "" : "\n" + CombineStringListToString(losses, "\n");
    ModalManager::instance->CreateGenericRedModal(
        "Injured",
        fmt::format("{} sustained some injuries:\n\n{}{}{}", opening, fmt::join(injuries, "\n"), advice, lossLines),
        PlayerImgHelper::GetPath(PlayerIcon::BROKEN_BONE));
    if (!person)
        EventsManager::AddEvent(
            StringRed(fmt::format("I've become injured: {}!{}", fmt::join(injuries, ", "), lossLines)));
}

int YearlyRecovery(const BodyPartData& part, const Person* person) {
    if (part.isInjured) return RandomRangeInclusive(person ? INJURED_PERSON_RECOVERY : INJURED_PLAYER_RECOVERY);
    // An uninjured part at age 30 gets 55 to 69 before the spread is applied.
    const int forAge = std::max(LEAST_RECOVERY, RandomRangeInclusive(RECOVERY_AT_BIRTH) - AgeOf(person));
    return ToInt(RandomPercentSymmetricalRounded(forAge, RECOVERY_SPREAD_PCT, 2));
}

int WeighedByAge(int change, int age) {
    // From 50 on, damage grows by the age in percent: -10 at 55 becomes -10 + -550 / 100 = -15.
    // The integer division drops fractions, so -1 stays -1. Gains pass unchanged.
    return change < 0 && age >= AGE_OF_FRAILTY ? change + change * age / 100 : change;
}

std::pair<BodyPartType, int> DrawAccident(int severity) {
    const BodyPartType type = BodyData::GetRandomBodyPartType();
    // The added 1 lets an accident of severity 0 still draw 0.5 to 1.5 before conversion; severity
    // 9 draws 5 to 15. Taking the absolute value and negating it makes the result a loss, or zero,
    // whatever the sign of the severity.
    return {type, -std::abs(ToInt((severity + 1) * RandomRangeInclusive(ACCIDENT_SPREAD)))};
}

// "a bruised shin (leg)" and "an inflamed pelvis (torso)", but "flattened eyes (head)".
std::string WithArticle(const std::string& injury) {
    // Markup and the bracketed part name would hide the last letter of the injury, so they are
    // removed for the test. An ending in "s" counts as plural, except "is" and "us". The article
    // is chosen from the plain words but put before the original text, which keeps its markup.
    const std::string plain = ui::PlainText(injury), words = plain.substr(0, plain.find(" ("));
    if (words.ends_with('s') && !words.ends_with("is") && !words.ends_with("us")) return injury;
    return (ZtUtils::PrependAOrAn(words).starts_with("an ") ? "an " : "a ") + injury;
}

}  // namespace

namespace BodyDataUtils {

BodyData& GetEntityBodyData(Person* person) { return person ? person->GetBodyData() : Life().GetBodyData(); }

BodyPartData& GetEntityPartData(BodyPartType type, Person* person) {
    return GetEntityBodyData(person).GetBodyPartData(type);
}

double GetEntityHeight(Person* person) { return GetEntityBodyData(person).GetHeight(); }

BodyPartHealthChangeResult BodyPartHealthChange(BodyPartData& partData, int change, bool shouldHandleInjuries) {
    // This switch covers whoever owns the part, since it is tested before anything else and
    // without regard to the person.
    if (change < 0 && PlayerStatsManager::instance->ignoreBodyDmg) change = 0;
    const int before = partData.health;
    partData.ChangeHealth(change);
    // Has to come before the strengthening below, which is decided by whether the part is injured
    // after this roll.
    if (shouldHandleInjuries && change < 0) HandleInjuriesAndShowModal({&partData}, nullptr, true);
    if (shouldHandleInjuries && change > 0) HandleInjuryHealAndShowModal({&partData}, true);
    // The first figure is what health really moved: +20 on 95 of 100 gives 5. The strengthening
    // goes by the requested change, even where health had less to lose.
    return {partData.health - before, partData.isInjured ? 0 : HandlePlayerBodyPartStrengthen(partData, change)};
}

std::string BodyPartHealthChangeWithString(BodyPartType type, int change, bool showModal) {
    // `showModal` decides more than the dialog here: when it is false, the change neither injures
    // nor heals the part.
    BodyPartHealthChange(GetEntityPartData(type, nullptr), change, showModal);
    return GetBodyHealthChangeString(type, change);
}

int CalcDamage(BodyPartType type, int change, Person* person) {
    // Only calculates and changes nothing. Both values are negative for damage, so the maximum is
    // the smaller loss: -40 at age 60 is weighed to -64, but a part with 30 health left takes -30.
    return std::max(WeighedByAge(change, AgeOf(person)), -GetEntityPartData(type, person).health);
}

OrderedMap<BodyPartType, int> HandleEntityBodyChange(Person* person, const std::vector<BodyPartType>& affectedBodyParts,
                                                     int change, bool showModal, double customInjuryChance) {
    // Weighed once, before the loop, so that the parts and the returned figures use the same
    // number. Those figures are not cut to the health that a part had left.
    change = WeighedByAge(change, AgeOf(person));
    OrderedMap<BodyPartType, int> dealt;
    std::vector<BodyPartData*> parts;
    for (const BodyPartType type : affectedBodyParts) {
        dealt[type] = change;
        // The pointers stay valid through the loop because GetBodyPartData completes the map
        // before it hands out a part.
        parts.push_back(&GetEntityPartData(type, person));
        // False defers injuries and healing until all parts are changed, so that one dialog can
        // tell of them together.
        BodyPartHealthChange(*parts.back(), change, false);
    }
    if (change < 0) HandleInjuriesAndShowModal(parts, person, showModal, customInjuryChance);
    // The news of a recovery speaks of the player's own body.
    if (change > 0) HandleInjuryHealAndShowModal(parts, showModal && !person);
    return dealt;
}

void HandleInjuriesAndShowModal(const std::vector<BodyPartData*>& parts, const Person* person, bool showModal,
                                double customInjuryChance) {
    std::vector<std::string> injuries, losses;
    for (BodyPartData* part : parts) {
        // A part that is injured already is not injured again, and one with 10 health or more is
        // not at risk.
        if (part->isInjured || !part->IsInBadCondition()) continue;
        // Any custom chance from 0 up replaces the part's own; the negative default selects the
        // latter, which is 31 at health 4.
        if (!HandleRoll(customInjuryChance >= 0 ? customInjuryChance : part->CalcInjuryChance())) continue;
        part->isInjured = true;
        // The return value is what was really lost. With a maximum of 55 a draw of 15 takes 5, and
        // at the floor of 50 the loss is 0 and gets no line.
        if (const int loss = part->ChangeMaxHealth(-RandomRangeInclusive(INJURY_LOSS_OF_MAXIMUM)))
            losses.push_back(ChangeLine(NameOf(*part) + " Max Health", loss));
        injuries.push_back(GetInjuryFlavour(part->bodyPartType, true, AgeOf(person)));
    }
    // The injuries have taken effect by now, so a silent call differs only in what is told.
    if (showModal && !injuries.empty()) TellOfInjuries(person, injuries, losses);
}

void HandleInjuryHealAndShowModal(const std::vector<BodyPartData*>& parts, bool showModal) {
    std::vector<std::string> healed;
    for (BodyPartData* part : parts)
        if (std::exchange(part->isInjured, false)) healed.push_back(Bold(NameOf(*part)));
    if (!showModal || healed.empty()) return;

    ModalManager::instance->CreateGenericGreenModal(
        "Recovered",
        fmt::format("Your injured body parts are now healed:\n{}\n\nMake sure you keep your body in good condition to "
                    "prevent future injuries",
                    fmt::join(healed, "\n")),
        PlayerImgHelper::GetPath(PlayerIcon::BROKEN_BONE), {}, Turn::NORMAL);
    EventsManager::AddEvent(StringGreen(fmt::format("My injuries have healed: {}", fmt::join(healed, ", "))));
}

int HandlePlayerBodyPartStrengthen(BodyPartData& partData, int change) {
    // Returns the gain that fits under the upper limit of the maximum, which can be less than was
    // drawn.
    return change < 0 ? partData.ChangeMaxHealth(CalcStrengthenHealthGain(change)) : 0;
}

int CalcStrengthenHealthGain(int changeAmount) {
    // Damage of 20 raises the maximum by 1 to 4 points, while damage of 1 or 2 is too small to
    // round up to a point.
    return RoundToInt(RandomRangeInclusive(STRENGTHENED_SHARE) * std::abs(changeAmount));
}

BodyPartType HurtRandomPart(int severity) {
    const auto [type, change] = DrawAccident(severity);
    // No age weighing takes place on this path: the drawn change goes to the part as it is.
    BodyPartHealthChange(GetEntityPartData(type, nullptr), change, true);
    return type;
}

std::string HandleRandomPlayerBodyDamage(int healthDmg, const std::string& flavText, bool showModal, bool printEvent,
                                         std::optional<int> toldDmg) {
    // Tested before the draw, so for a dead player nothing is hurt, shown or logged.
    if (Life().isDead) return {};
    const auto [type, change] = DrawAccident(healthDmg);
    BodyPartData& part = GetEntityPartData(type, nullptr);
    // Composed before the part is hurt, so the loss is limited here by hand to the health still
    // there: a change of -12 on a part with 6 health is told as -6.
    const std::string text =
        Lines({fmt::format("{}You have sustained an injury with {}...", flavText.empty() ? "" : flavText + "\n\n",
                           WithArticle(GetInjuryFlavour(type, false, Life().age))),
               StatChange::FormattedChangeString(Stat::health, -std::abs(toldDmg.value_or(healthDmg))),
               GetBodyHealthChangeString(type, std::max(change, -part.health))});
    if (showModal)
        ModalManager::instance->CreateGenericRedModal("Injury", text, PlayerImgHelper::GetPath(PlayerIcon::BANDAGE));
    if (printEvent) EventsManager::AddEvent(SecondToFirstPerson(text));
    // Comes after the text, which needs the old health. An injury that follows from this change
    // opens its own dialog, even if `showModal` is false.
    BodyPartHealthChange(part, change, true);
    return text;
}

std::string HandleYearlyBodyRecovery(Person* person) {
    // Must be read before the healing further down clears the flags, or the note on reduced
    // recovery would never appear.
    const bool isPlayerInjured = !person && Life().GetBodyData().HasInjury();
    std::vector<BodyPartData*> parts;
    std::string lines;
    for (const BodyPartType type : ALL_BODY_PARTS) {
        BodyPartData& part = GetEntityPartData(type, person);
        parts.push_back(&part);
        // With false the flags survive the loop. YearlyRecovery and the "(Injured)" mark both
        // depend on them. The gain is what fitted under the maximum, so a part at full health adds
        // no line.
        const int gain = BodyPartHealthChange(part, YearlyRecovery(part, person), false).changeAmount;
        if (gain > 0)
            lines += "\n" +
                     ChangeLine(NameOf(part) + (part.isInjured && !person ? StringRed(Bold(" (Injured)")) : ""), gain);
    }
    // Leaves before the healing: injuries are cleared only in a year in which at least one part
    // gained health.
    if (lines.empty()) return {};

    // One gain is enough to heal all parts, not just those that gained. For other people this
    // happens without a dialog.
    HandleInjuryHealAndShowModal(parts, !person);
    const std::string whose = person ? Bold(AppendPossessiveForName(person->GetFirstName())) : "Your";
    const std::string note =
        isPlayerInjured ? "\n\nSome body parts are " + StringRed(Bold("injured")) + ", resulting in reduced recovery..."
                        : "";
    return whose + " <b>body condition</b> has improved!" + lines + note;
}

void HandleBodyPartDmgHealthDmg() {
    std::vector<std::string> names;
    for (const BodyPartData& part : Life().GetBodyData().GetInjuredBodyParts())
        names.push_back(Bold(bodyPartStaticDataDict.at(part.bodyPartType).singularName));
    // Without injuries there is neither a cost nor a message.
    if (names.empty()) return;

    const auto toll = [](size_t injuries) {
        return -RoundToInt(RandomPercentSymmetricalRounded(TOLL_PER_INJURY * double(injuries), TOLL_SPREAD_PCT, 2));
    };
    const std::string text =
        "Your health takes a toll from your " + StringUtils::CombineWithCommasAnd(names) + " injuries";
    EventUtils::HandleActionResult({.summaryString = StringRed(SecondToFirstPerson(text)),
                                    .statChangeDict = {{Stat::health, toll(names.size())}, {Stat::happiness, toll(1)}},
                                    .modalString = text,
                                    .modalTitle = "Injury Damage",
                                    .imgString = "health",
                                    .bkgColor = Colors().negRedColor,
                                    .isPriority = true});
}

}  // namespace BodyDataUtils
