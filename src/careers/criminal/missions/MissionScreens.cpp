/*
 * Turns a mission into what the player reads: a row among the offers, a briefing before it and a
 * result after it. The row and the briefing share MissionTerms::Update, so both compare the
 * demands with the organization as it stands at that moment. The two Create functions open a
 * modal, fill it, tie its buttons to answers and return it, leaving it to the caller whether to
 * wait for the answer. Neither the organization nor the mission is changed here.
 */
#include "careers/criminal/missions/MissionScreens.h"

#include "careers/criminal/CriminalData.h"
#include "careers/criminal/CriminalManager.h"
#include "careers/criminal/missions/MissionUtils.h"
#include "core/actions/Telling.h"
#include "staticdata/CareerRows.h"
#include "ui/Theme.h"

#include <fmt/ranges.h>

using namespace Telling;
using namespace ZtUtils;

namespace {

constexpr int MOST_STARS = 3;

std::string Change(int amount) { return amount == 0 ? "" : NumbersWithCommasColored(amount, true); }

// The gain depends on the difficulty alone and is the same for success and failure, so the
// briefing and the result can both use this.
std::string NotorietyOf(const CriminalMission& mission) {
    return NumberChangeDisplayFormatReverse(MissionUtils::CalculateMissionNotorietyGain(mission.difficulty), true);
}

}  // namespace

void MissionTerms::Update(const CriminalMission& mission) {
    using enum CrimIncomeType;
    const CriminalEmpire& empire = CriminalManager::Empire();
    goonsReq = NumbersWithCommasWithCheck(empire.goonCount, mission.goon_req);
    armsReq = NumbersWithCommasWithCheck(empire.GetProficiency(ARMS_TRADE), mission.arms_req);
    drugsReq = NumbersWithCommasWithCheck(empire.GetProficiency(DRUGS), mission.drugs_req);
    extortionReq = NumbersWithCommasWithCheck(empire.GetProficiency(EXTORTION), mission.extortion_req);
    rewardMoney = MoneyFormat(mission.reward_money);
    rewardMoney.SetActive(mission.reward_money > 0);
    difficulty.Offer({.to = MOST_STARS});
    // A difficulty above the top of the slider is shown as full: 5 becomes min(5, 3) = 3.
    difficulty = std::min(mission.difficulty, MOST_STARS);
}

void MissionListObj::UpdateObj(const CriminalMission& mission) {
    icon = mission.icon;
    selectBtn = mission.title;
    descText = mission.description;
    terms.Update(mission);
}

ModalPtr CreateCriminalMissionModal(const CriminalMission& mission, int successRate) {
    const auto modal = Modals().Open<CriminalMissionModal>();
    modal->SetStory(mission.title, mission.description, mission.icon);
    modal->SetBkgColor(Colors().criminal);
    modal->terms.Update(mission);
    // The rate is passed in and not rolled here, because the number shown must be the one that
    // StartMission later rolls against.
    modal->successRateText = fmt::format("{}%", successRate);
    // Both figures are upper bounds. A mission that asks for 20 goons can cost 4 at most, since a
    // quarter of 20 is an end that the roll stays below.
    modal->failureText = fmt::format("Failure costs up to {} and {} happiness.",
                                     StringWithCount(MissionUtils::GetMostGoonsLost(mission), "goon"),
                                     MissionUtils::MOST_HAPPINESS_LOST);
    modal->failureText.SetActive(successRate > 0);  // What can't begin can't fail.
    const CriminalEmpire& empire = CriminalManager::Empire();
    const bool bringsPolice = MissionUtils::BringsThePolice(empire, mission);
    modal->notorietyGain = NotorietyOf(mission) + (bringsPolice ? StringRed(" brings the police") : "");

    std::vector<std::string_view> rewards;
    // Only the names of the rewards are told, not the amounts: 5 goons and 3 in drugs read "Goons,
    // Drugs". The names are literals, so the views stay valid after the loop.
    for (const auto& [name, amount] : {std::pair{"Goons", mission.reward_goons},
                                       {"Arms Trade", mission.reward_arms},
                                       {"Drugs", mission.reward_drugs},
                                       {"Extortion", mission.reward_extortion}})
        if (amount > 0) rewards.push_back(name);
    modal->rewardsText = fmt::format("{}", fmt::join(rewards, ", "));
    modal->confirmBtn.SetExtraText("Success replaces all five");
    // Only notoriety turns the button off. With unmet requirements it still works, and
    // StartMission then explains that the organization is too weak.
    modal->confirmBtn.SetInteractable(!MissionUtils::DrawsTooMuchAttention(empire, mission), "Too much notoriety");
    modal->AnswerWith(modal->confirmBtn, 0);
    modal->AnswerWith(modal->cancelBtn, ModalAnswer::CLOSED);
    return modal;
}

ModalPtr CreateCriminalMissionResultModal(std::string title, std::string description, std::string iconPath, bool isSucc,
                                          const CriminalMission& mission) {
    const auto modal = Modals().Open<CriminalMissionResultModal>();
    modal->SetStory(std::move(title), std::move(description), std::move(iconPath));
    modal->SetBkgColor(GetConditionColor(isSucc));
    modal->closeBtn.SetActive(false);
    modal->goonsReward = Change(mission.reward_goons);
    modal->notorietyGain = NotorietyOf(mission);
    // After a failure the mission still carries the money and trade rewards that were on offer.
    // They are left out here so that they don't look like gains.
    if (isSucc) {
        modal->rewardMoney = mission.reward_money > 0 ? MoneyDisplayFormat(mission.reward_money, true) : "";
        modal->armsReward = Change(mission.reward_arms);
        modal->drugsReward = Change(mission.reward_drugs);
        modal->extortionReward = Change(mission.reward_extortion);
    }
    modal->AnswerWith(modal->confirmBtn, 0);
    return modal;
}
