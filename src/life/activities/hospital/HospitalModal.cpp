/*
 * Lets the player pick a part of the body and a doctor, and shows what a treatment would cost and
 * how likely it is to work. Both choices feed one stored quote: UpdateUI makes it anew, and the
 * texts for cost and chance are drawn from it. The confirm button hands that same quote to the
 * callback, so the terms on screen are the terms carried out. UpdateModal has to run first, since
 * it fills the lists and connects the buttons.
 */
#include "life/activities/hospital/HospitalModal.h"

#include "core/texts/Figures.h"
#include "life/activities/misc/MiscManager.h"
#include "life/character/body/BodyDataUtils.h"
#include "meta/lifepoints/LifePointsManager.h"
#include "meta/lifepoints/LpUtils.h"
#include "ui/Palette.h"
#include "util/ZtUtils.h"

#include <fmt/format.h>

using namespace ZtUtils;
using BodyDataUtils::bodyPartStaticDataDict;

namespace {

constexpr int EVEN_CHANCE = 50;

// Gives back a copy, so a part read before a treatment does not show its result. Ask again after a
// change.
BodyPartData PartOf(BodyPartType type) { return Life().GetBodyData().GetBodyPartData(type); }

// Pairs compare their first halves first, and false sorts before true. An injured part at 90%
// therefore comes before an unhurt one at 20%, and health decides only between parts that are
// equal in this. On a tie the earlier in ALL_BODY_PARTS wins.
BodyPartType WorstPart() {
    return std::ranges::min(ALL_BODY_PARTS, {}, [](BodyPartType type) {
        return std::pair(!PartOf(type).isInjured, PartOf(type).GetHealthPct());
    });
}

}  // namespace

void HospitalPartObj::UpdateObj(BodyPartType type) {
    const BodyPartData part = PartOf(type);
    selectBtn = bodyPartStaticDataDict.at(type).name;
    icon = bodyPartStaticDataDict.at(type).icon;
    // The cast cuts the fraction off: 99.6 shows as 99%.
    conditionText = fmt::format("{}%", int(part.GetHealthPct()));
    conditionText.SetColor(part.isInjured ? PALETTE.loss : part.IsHealthy() ? PALETTE.soft : PALETTE.text);
}

HospitalModal::HospitalModal() {
    SetStory("Hospital", "", "hospital");
    AnswerWith(cancelBtn, ModalAnswer::CLOSED);
}

void HospitalModal::UpdateModal(OnConfirm onConfirm) {
    // Set before the tiles are made, because they compare themselves with it to know which one is
    // picked.
    bodyPartType = WorstPart();
    // The click handler keeps `type` and dereferences it only when clicked, so what it points to
    // must live as long as the tile.
    bodyParts.Show<HospitalPartObj>(ALL_BODY_PARTS, [this](HospitalPartObj& tile, auto type) {
        tile.isPicked = *type == bodyPartType;
        tile.selectBtn.onClick = [this, type] {
            bodyPartType = *type;
            UpdateUI();
        };
    });
    std::vector<ui::Option> doctors;
    for (const auto& [tier, data] : MiscUtils::hospitalTiersMap) doctors.push_back({data.name});
    doctor.Offer(std::move(doctors));
    // The place in the list doubles as the CostTier, here and in the casts back. hospitalTiersMap
    // must therefore keep the order of the enum, with no gap before its last entry.
    doctor = int(MiscManager::instance->lastDoctor);
    doctor.onEnter = [this] {
        MiscManager::instance->lastDoctor = CostTier(doctor.Get());
        UpdateUI();
    };

    // The callback gets a reference to the member, which UpdateUI then overwrites. One that needs
    // the quote for longer must copy it.
    confirmBtn.onClick = [this, onConfirm] {
        onConfirm(quote);
        UpdateUI();
    };
    buyLpItemBtn.onClick = [this] {
        // The purchase reports back through a callback. keptAlive holds the modal until then, so
        // `this` stays valid even if the dialog has been left.
        LifePointsManager::instance->BuyItem(LPItemType::TRAUMA_TEAM_PLAT,
                                             [this, keptAlive = shared_from_this()] { UpdateUI(); });
    };
    UpdateUI();
}

void HospitalModal::UpdateUI() {
    const bool hasPlatCard = LpUtils::HasItem(LPItemType::TRAUMA_TEAM_PLAT);
    // Comes before UpdateTotalCost and UpdateSuccRate, which read the quote.
    quote = MiscUtils::QuoteTreatment(bodyPartType, CostTier(doctor.Get()), Life().age, hasPlatCard);
    SetBkgColor(hasPlatCard ? PALETTE.lamp : PALETTE.misc);
    buyLpItemBtn.SetActive(!hasPlatCard);
    statusText = StringLPColor("Trauma Team Platinum: ") + (hasPlatCard ? StringGreen("Active") : "Inactive");
    balanceText = MoneyBalanceFormat(Life().money, true);
    UpdateTotalCost(hasPlatCard);
    UpdateSuccRate(hasPlatCard);
    UpdateCondition();
}

void HospitalModal::UpdateCondition() {
    const BodyPartData part = PartOf(bodyPartType);
    bodyParts.Refresh();
    conditionSlider = part.GetHealthPct();
    currConditionText = fmt::format("{} Condition: {}/{}{}", bodyPartStaticDataDict.at(bodyPartType).name, part.health,
                                    part.maxHealth, part.isInjured ? StringRed(" (Injured)") : "");
    yearlyVisitsText =
        fmt::format("Successful Yearly Visits: {}/{}", part.yearlyHealCount, BodyDataUtils::MAX_YEARLY_HEAL_PER_PART);
    yearlyVisitsText.SetColor(Life().GetBodyData().CanHospitalHeal(bodyPartType) ? PALETTE.soft : PALETTE.loss);
}

void HospitalModal::UpdateTotalCost(bool hasPlatCard) {
    // Asked before the card, so a free treatment shows no struck-out price. Otherwise a card turns
    // 350 into 280, and both are shown.
    if (quote.totalCost <= 0)
        totalCostText = StringGreen(fmt::format("Free (under age {})", MiscUtils::FREE_HOSPITAL_AGE));
    else if (hasPlatCard)
        totalCostText = StringStrikethroughFormat(MoneyBalanceFormat(quote.totalCost, true), PriceTag(quote.cost));
    else totalCostText = PriceTag(quote.cost);
}

void HospitalModal::UpdateSuccRate(bool hasPlatCard) {
    const std::string chance = PercentageNumberColored(quote.chance, false, EVEN_CHANCE);
    // A tier that hides its rate does so for card holders too. The quote still carries the real
    // chance.
    if (!MiscUtils::hospitalTiersMap.at(quote.costTier).showSuccRate) succRateText = "????";
    else
        succRateText =
            hasPlatCard ? StringStrikethroughFormat(NumbersWithCommas(quote.successRate) + "%", chance) : chance;
}
