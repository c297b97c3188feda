// Time spent together, whether the player asked for it or was asked.
#include "core/actions/MoneyChange.h"
#include "core/texts/Figures.h"
#include "life/fame/FameUtils.h"
#include "life/people/SocialManager/Telling.h"
#include "life/people/children/Child.h"
#include "life/people/family/Parent.h"
#include "life/people/family/Sibling.h"
#include "life/people/friends/Friend.h"
#include "life/people/love/Partner.h"
#include "life/people/together/OfferRows.h"
#include "staticdata/DatabaseHelper.h"
#include "ui/Palette.h"
#include "ui/modal/ListModalData.h"

using namespace Telling;
using namespace ZtUtils;

namespace {

constexpr IntRange DATE_SATISFACTION = {5, 10}, DECLINE_PENALTY = {-30, -11};
constexpr int MOST_REDRAWS = 20;

bool IsForTheFamous(const QualityTime& activity) {
    return Contains(FameUtils::fameExclusiveQualityTimeIds, activity.id);
}

// The younger one decides.
bool Suits(const QualityTime& activity, const Person& person) {
    const int age = std::min(Life().age, person.age);
    return activity.min_age <= age && age <= activity.max_age &&
           (age >= activity.alone_from || SocialUtils::HasGrownUpOfFamily(person));
}

// Others pay for a small child.
double PriceOf(const QualityTime& activity, const Person& person) {
    return SocialUtils::IsUnderAgeForEntityAction(&person) ? 0 : activity.generatedCost;
}

// "your mother Ama". Only parents and siblings are called by what they are.
std::string CalledBy(const char* whose, const Person& person) {
    if (!person.Is<Parent>() && !person.Is<Sibling>()) return person.GetFirstName(true);
    return fmt::format("{} {} {}", whose, person.GetRelationToPlayer(), person.GetFirstName(true));
}

std::string RequestText(const Person& person, const QualityTime& activity) {
    const std::string name = person.GetFirstName(true);
    const std::string asks = person.Is<Friend>()  ? "friend " + name + " would like"
                             : person.Is<Child>() ? person.GetRelationToPlayer() + " " + name + " wants"
                                                  : person.GetRelationToPlayer() + ", " + name + ", would like";
    const double price = PriceOf(activity, person);
    return fmt::format("Your {} to {} with you.{}", asks, activity.description,
                       price > 0 ? fmt::format("\n\nIt will cost you {}.", Bold(MoneyDisplayFormat(price))) : "");
}

bool MayAsk(const Person& person) {
    return std::min(Life().age, person.age) >= SocialUtils::MIN_SPEND_TIME_AGE && SocialUtils::MayBeAlone(person);
}

// The closer somebody is, the likelier. The partner has dates instead.
std::shared_ptr<Person> PickWhoAsks() {
    std::vector<std::shared_ptr<Person>> candidates;
    OrderedMap<int, int> weights;
    const auto add = [&](const auto& people) {
        for (const auto& person : people) {
            if (person->isDead || !MayAsk(*person)) continue;
            weights[int(candidates.size())] = std::max(1, person->closeness);
            candidates.push_back(person);
        }
    };
    add(SocialUtils::GetAliveParents());
    add(Life().children);
    add(Life().friends);
    add(Life().siblings);
    return candidates.empty() ? nullptr : candidates[HandleWeightedChance(weights)];
}

// Applies what the time together changes, and gives a line for each.
std::string SpendTime(Person& person, double price, bool playerInitiated) {
    std::string lines;
    if (price != 0) {
        MoneyChange::ChangeMoney(-price);
        lines += "\n" + MoneyChangeFormat(-price);
    }

    int gain = 0;
    if (auto* partner = dynamic_cast<Partner*>(&person)) {
        gain = partner->ChangeCloseness(RandomRangeInclusive(DATE_SATISFACTION));
        if (playerInitiated) partner->dateCount++;
    } else {
        gain = person.ChangeCloseness(SocialUtils::SpendTimeClosenessGain());
    }
    person.ResetYearsSinceLastTimeSpent();
    lines += OnNewLine(SocialUtils::GetClosenessChangeString(gain, person));

    const SocialActionStaticData& energy = SocialUtils::socialActionsDict.at(SocialAction::SPEND_TIME);
    if (playerInitiated) {
        SocialUtils::UseSocialEnergy(energy.energyCost);
        lines += OnNewLine(SocialUtils::GetSocialEnergyChangeString(energy.energyCost));
    }
    if (const int maxGain = SocialUtils::IncreaseSocialEnergyMax(energy.energyMaxGainMin, energy.energyMaxGainMax))
        lines += OnNewLine(SocialUtils::GetSocialEnergyMaxChangeString(maxGain));
    return lines;
}

void GetToKnow(Person& person) {
    person.yearlyQualityTimeCount++;
    person.totalSpendTimeCount++;
    const std::string discovery = person.HandleSpendTimeUnlocks();
    if (discovery.empty()) return;
    Modals().CreateBasicModal("Discovery",
                              fmt::format("After spending more time, you've learned more about {}!\n\n{}",
                                          person.GetFirstName(true), discovery),
                              "become_friends", {{"Great"}}, {.showClose = true, .turn = Turn::PRIORITY});
}

}  // namespace

void SocialManager::HandleSpendTimeAction(const PersonPtr& person) {
    if (person->Is<Partner>() && !SocialUtils::MayDate(*person)) return;
    std::vector<QualityTime> activities = GenQualityTimeDataList(*person);
    for (QualityTime& activity : activities) activity.generatedCost = PriceOf(activity, *person);
    const bool isFree = SocialUtils::IsUnderAgeForEntityAction(person.get());
    Modals().CreateNewListModal({.titleText = "Activities",
                                 .emptyText = "No Activities Available",
                                 .extraInfoText = isFree ? "" : "A dearer one won't bring you closer.",
                                 .dataList = ListOf<QualityTimeListObj>(activities),
                                 .OnBaseListDataSelected = OnPick<QualityTime>([this, person](auto activity) {
                                     HandleSocialSpendTimeResults(*activity, person, true);
                                 }),
                                 .bkgColor = PALETTE.social});
}

std::vector<QualityTime> SocialManager::GenQualityTimeDataList(const Person& person) {
    std::vector<QualityTime> activities = DatabaseHelper::instance->GetQualityTimes();
    std::erase_if(activities, [&](const QualityTime& activity) { return !Suits(activity, person); });
    if (!FameUtils::IsPerkActive(FamePerk::FAME_EXCLUSIVE_HANGOUT)) std::erase_if(activities, IsForTheFamous);
    activities = GetElements(activities, SocialUtils::MAX_QUALITY_TIME_LOAD);
    for (QualityTime& activity : activities)
        activity.generatedCost = Round(RandomRange(activity.min_cost, activity.max_cost));
    return activities;
}

void SocialManager::HandleSocialSpendTimeResults(const QualityTime& qualityTime, const PersonPtr& entity,
                                                 bool playerInitiated) {
    const double price = PriceOf(qualityTime, *entity);
    if (!MoneyChange::HasEnoughMoney(price)) {
        if (!playerInitiated) return HandleSocialSpendTimeDeclined(qualityTime, *entity, true);
        Modals().ShowBrokeModal(price, qualityTime.description);
        return;
    }

    const std::string changes = SpendTime(*entity, price, playerInitiated);
    const std::string diaryLine = fmt::format(
        "{} and I {}.{}", CalledBy("My", *entity),
        entity->Is<Child>() ? "decided to " + qualityTime.description : qualityTime.description_past, changes);
    const auto complete = [=, this] {
        EventsManager::AddEvent(diaryLine);
        GetToKnow(*entity);
        // A request comes in the middle of the year, which saves at its end.
        if (playerInitiated) ShowAndSave();
        else UpdateTab();
    };
    Modals().CreateBasicModal(
        "Quality Time",
        fmt::format("You and {} decided to {}.{}", CalledBy("your", *entity), qualityTime.description, changes),
        qualityTime.icon_path, {{"Great", complete}}, {.turn = Turn::PRIORITY});
}

void SocialManager::RollNPCSpendTime() {
    int& years = Life().yearsWithoutNpcSpendTimeRequest;
    if (Life().isJailed || skipNPCSpendTime ||
        !HandleWholeRoll(SocialUtils::YEARLY_SPEND_TIME_CHANCE_PCT * (years + 1))) {
        years++;
        return;
    }
    years = 0;
    NpcRequestsSpendTime(PickWhoAsks());
}

void SocialManager::NpcRequestsSpendTime(const PersonPtr& entity) {
    if (SocialUtils::PersonNullOrDead(entity) || !MayAsk(*entity)) return;
    const auto draw = [&] { return DatabaseHelper::instance->GetQualityTime(std::min(Life().age, entity->age), true); };
    // Nobody takes offence at not being flown to a private island, or asks for what the player can't pay.
    const auto isFit = [&](const QualityTime& offer) {
        return Suits(offer, *entity) && !IsForTheFamous(offer) && MoneyChange::HasEnoughMoney(PriceOf(offer, *entity));
    };
    QualityTime activity = draw();
    for (int tries = 0; tries < MOST_REDRAWS && !isFit(activity); tries++) activity = draw();
    if (!isFit(activity)) return;
    Modals().CreateBasicModal("Quality Time", RequestText(*entity, activity), activity.icon_path,
                              {{"Spend Time", [=, this] { HandleSocialSpendTimeResults(activity, entity, false); }},
                               {.text = "Turn Down",
                                .action = [=, this] { HandleSocialSpendTimeDeclined(activity, *entity, false); },
                                .extraText = UpTo(DECLINE_PENALTY.min, *entity)}});
}

void SocialManager::HandleSocialSpendTimeDeclined(const QualityTime& qualityTime, Person& entity,
                                                  bool forcedBrokeDecline) {
    const bool isParent = entity.Is<Parent>();
    const std::string text =
        fmt::format("{} was disappointed that you {} to {} with them.",
                    isParent ? "Your " + entity.GetRelationToPlayer() : entity.GetFirstName(true),
                    forcedBrokeDecline ? "couldn't afford" : "didn't want", qualityTime.description);
    std::string diaryLine = fmt::format("I turned down {}<b>{}</b> request to {}.",
                                        isParent ? "my " + entity.GetRelationToPlayer() + " " : "",
                                        AppendPossessiveForName(entity.GetFirstName()), qualityTime.description);
    if (forcedBrokeDecline) diaryLine += " I did not have enough money.";

    const int penalty = entity.ChangeCloseness(RandomRangeInclusive(DECLINE_PENALTY));
    const std::string change = OnNewLine(SocialUtils::GetClosenessChangeString(penalty, entity));
    EventsManager::AddEvent(diaryLine + change);
    Modals().CreateGenericConfirmModal(forcedBrokeDecline ? "Broke" : "No Time", text + change, "sad");
    UpdateTab();
}
