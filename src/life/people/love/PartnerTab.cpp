#include "life/people/love/PartnerTab.h"

#include "core/GameData.h"
#include "life/activities/work/Job.h"
#include "life/character/BaseStatUtils.h"
#include "life/people/SocialManager.h"
#include "life/people/love/Partner.h"
#include "ui/widgets/Sliders.h"
#include "util/ZtUtils/Formats.h"

#include <fmt/format.h>

void PartnerPanel::UpdateObj(Partner& partner) {
    partnerAvatarObj.UpdateObj(partner);
    partnerNameText = partner.GetFullName();
    partnerJobText = partner.GetDescDetails1();
    partnerEduText = partner.GetDescDetails2();
    partnerTagGroup.SetTags(partner.GetStatusTags());
    const bool isEmployed = partner.job && partner.job->company;
    partnerSalary = isEmployed ? ZtUtils::MoneyBalanceFormat(partner.job->salary) : "None";
    partnerSalary.SetActive(!partner.isDead && (isEmployed || !partner.IsStudent()));
    partnerNetWorth = ZtUtils::MoneyBalanceFormat(partner.netWorth);
    partnerNetWorth.SetActive(!partner.isDead);
    partnerHeartMeter = partner.satisfaction;
    UpdatePartnerStatSliders(partner);
}

void PartnerPanel::UpdatePartnerStatSliders(Partner& partner) {
    partner.RevealStats();
    const auto& stats = partner.GetUnlockableStats();
    if (partnerStatSliders.Count() != std::ssize(stats)) {
        partnerStatSliders.Clear();
        for (size_t i = 0; i < stats.size(); i++) partnerStatSliders.Add(std::make_shared<SliderUnLocker>());
    }
    for (int place = 0; const auto& [stat, isShown] : stats) {
        auto& slider = partnerStatSliders.At<SliderUnLocker>(place);
        slider.sliderLabel = BaseStatUtils::GetDispName(stat);
        slider.SetIcon(std::string(ZtUtils::EnumName(stat)));
        slider.SetLockReq(Partner::SatisfactionToReveal(place++) / SocialUtils::SATISFACTION_A_HEART);
        if (isShown) {
            slider.Unlock();
            slider.UpdateSliderValue(partner.GetStat(stat));
        } else {
            slider.Lock();
        }
    }
}

PartnerTab::PartnerTab() {
    partnerLockPanel.text = fmt::format("Dating begins at age {}", SocialUtils::MIN_DATING_AGE);
    partnerPanel.partnerActionsBtn.onClick = [] { SocialManager::instance->ShowPersonDetails(Life().partner); };
    noPartnerFindLoveBtn.onClick =
        partnerPanel.partnerFindLoveBtn.onClick = [] { SocialManager::instance->FindLove(); };
}

void PartnerTab::UpdateTab() {
    const GameData& life = Life();
    const bool mayDateAnybody = SocialUtils::MayDate(life.age, life.age);
    partnerLockPanel.SetActive(!mayDateAnybody);
    partnerPanel.SetActive(mayDateAnybody && life.partner);
    noPartnerPanel.SetActive(mayDateAnybody && !life.partner);
    noPartnerFindLoveBtn.SetActive(noPartnerPanel.IsActive());
    if (partnerPanel.IsActive()) partnerPanel.UpdateObj(*life.partner);
}
