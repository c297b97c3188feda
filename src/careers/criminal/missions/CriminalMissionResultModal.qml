// What the mission brought in, or whom it cost.
import Game

ModalSheet {
    pictureSize: 120

    Fact { icon: "💵"; text: "Money"; end: v.rewardMoney.value; visible: end }
    Fact { icon: "😎"; text: "Goons"; end: v.goonsReward.value; visible: end }
    Fact { icon: "🧨"; text: "Arms Trade"; end: v.armsReward.value; visible: end }
    Fact { icon: "💊"; text: "Drugs"; end: v.drugsReward.value; visible: end }
    Fact { icon: "😠"; text: "Extortion"; end: v.extortionReward.value; visible: end }
    Fact { icon: "🚨"; text: "Notoriety"; end: v.notorietyGain.value }
    footer: PrimaryButton { field: v.confirmBtn }
}
