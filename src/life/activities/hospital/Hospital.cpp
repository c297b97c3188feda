// A visit to the hospital, and what a doctor makes of it.
#include "core/actions/MoneyChange.h"
#include "core/actions/Telling.h"
#include "life/activities/hospital/HospitalModal.h"
#include "life/activities/misc/MiscManager.h"
#include "life/character/avatar/AvatarManager.h"
#include "life/character/body/BodyDataUtils.h"
#include "life/people/Person.h"
#include "ui/Theme.h"

using namespace Telling;
using namespace ZtUtils;

namespace {

constexpr double DOCTOR_AGE_SPREAD_PCT = 5;

// The age is rolled within the tier's range and then spread by a percentage, so it may end
// slightly outside that range. The avatar has to be made here, because Treat reads avatarData for
// its dialog.
std::shared_ptr<Person> GenerateRandomDoctor(CostTier tier) {
    const int age = RandomRangeInclusive(MiscUtils::hospitalTiersMap.at(tier).doctorAgeRange);
    auto doctor = Person::Create(Gender::any, int(RandomPercentSymmetrical(age, DOCTOR_AGE_SPREAD_PCT)));
    AvatarManager::UpdatePersonAvatar(*doctor);
    return doctor;
}

std::string PartName(BodyPartType type) {
    return Bold(ToLower(BodyDataUtils::bodyPartStaticDataDict.at(type).singularName));
}

// Says why not.
bool MayTreat(const HospitalQuote& quote) {
    // The first reason that applies is the only one told: the yearly limit, then a healthy part,
    // then money. A part that has used up its treatments is refused even if it is healthy.
    BodyData& body = Life().GetBodyData();
    const std::string name = PartName(quote.bodyPartType);
    if (!body.CanHospitalHeal(quote.bodyPartType))
        Modals().CreateGenericRedModal("Refused", "The doctors can not do any more for your " + name + " this year!");
    else if (body.GetBodyPartData(quote.bodyPartType).IsHealthy())
        Modals().CreateGenericConfirmModal("Healthy",
                                           fmt::format("Your {} {} not need any treatment!", name,
                                                       quote.bodyPartType == BodyPartType::FEET ? "do" : "does"));
    else if (!MoneyChange::HasEnoughMoney(quote.cost)) Modals().ShowBrokeModal(quote.cost, "pay for the hospital fees");
    else return true;
    return false;
}

// The fee is due whether or not the roll succeeds. A failed visit heals nothing and isn't counted
// among the year's heals.
void Treat(const HospitalQuote& quote) {
    if (!MayTreat(quote)) return;
    BodyData& body = Life().GetBodyData();
    BodyPartData& part = body.GetBodyPartData(quote.bodyPartType);
    const auto doctor = GenerateRandomDoctor(quote.costTier);
    const bool isSuccess = HandleRoll(quote.chance);
    const int heal = isSuccess ? MiscUtils::CalcHospitalBodyPartConditionChange(part, quote.costTier) : 0;

    // The diary tells of the visit before it tells of an injury that has healed.
    const std::string name = "<b>Doctor " + doctor->GetSurname() + "</b>";
    // Worked out before the healing is applied, while the gap to full health is still the old one.
    // With 80 of 100 and a heal of 35, the text tells of 20.
    std::string changes =
        BodyDataUtils::GetBodyHealthChangeString(quote.bodyPartType, std::min(heal, part.maxHealth - part.health));
    // A free treatment gets no line about money.
    if (quote.cost > 0) changes = AppendNewLineIfNotEmpty(changes) + MoneyChangeFormat(-quote.cost);
    EventsManager::AddEvent(fmt::format("{} {} my {}.\n{}", name, isSuccess ? "treated" : "could do nothing for",
                                        PartName(quote.bodyPartType), changes));
    MoneyChange::ChangeMoney(-quote.cost);
    if (isSuccess) {
        BodyDataUtils::BodyPartHealthChange(part, heal, true);
        body.IncrementYearlyHeals(quote.bodyPartType);
    }

    const ThemeDataClass& theme = Colors();
    const std::string words =
        isSuccess ? name + "\n\n" + ReplaceStrings("%hospital_success%") : ReplaceStrings("%hospital_fail%");
    Modals().CreateAvatarConfirmModal(
        isSuccess ? "Success" : "Oops!", words + "\n\n" + changes, *doctor->avatarData, {},
        {.bkgColor = isSuccess ? theme.posGreenColor : theme.negRedColor, .turn = Turn::PRIORITY});
}

// The callback is taken by value, so it lives on in the coroutine after VisitHospital has
// returned.
Task<> StayInHospital(MiscManager::Callback onLeaving) {
    const auto modal = Modals().Open<HospitalModal>(Turn::AT_ONCE);
    modal->UpdateModal([](const HospitalQuote& quote) {
        Treat(quote);
        // Runs after a refusal too, since Treat doesn't report whether it did anything.
        ShowAndSave();
    });
    const ModalAnswer answer = co_await modal;
    // The callback may be empty, and it is skipped when the dialog was dropped instead of
    // answered.
    if (onLeaving && !answer.wasDropped) onLeaving();
}

}  // namespace

// For a dead player, or with the hospital open already, nothing happens and the callback is never
// run.
void MiscManager::VisitHospital(Callback callback) {
    if (!Life().isDead && !Modals().Find<HospitalModal>()) StayInHospital(std::move(callback));
}
