/*
 * Keeps a musician's focus, a stock that actions spend and whose maximum grows through use.
 * CheckFocus tells whether there is enough, UseFocus takes it and raises the maximum, and the
 * string functions report both changes. UseFocus doesn't fail on a shortage but takes what is
 * left, so CheckFocus has to come first where the full amount matters. One switch turns off both
 * the check and the spending.
 */
#include "careers/music/Focus.h"

#include "careers/music/MusicSwitches.h"
#include "careers/music/MusicianData.h"
#include "core/actions/Telling.h"
#include "core/texts/Figures.h"
#include "meta/lifepoints/LPItemType.h"
#include "meta/lifepoints/LifePointsManager.h"
#include "ui/Theme.h"
#include "ui/images/MusicianImgHelper.h"
#include "ui/images/SocialImgHelper.h"

using namespace Telling;
using namespace ZtUtils;

namespace {

constexpr int FOCUS_INIT_MIN = 50, FOCUS_INIT_MAX = 100;
constexpr double GROWTH_PER_FOCUS_USED = 0.35, GROWTH_SPREAD_PCT = 40;

// Using 20 gives an expected rise of 7, which the 40% spread puts between about 4 and 10. The
// maximum stops at FOCUS_MAX.
int IncreaseFocusMax(MusicianData& musician, int focusUsed) {
    const int rise = ToInt(RandomPercentSymmetricalRounded(focusUsed * GROWTH_PER_FOCUS_USED, GROWTH_SPREAD_PCT));
    return ChangeIntRespectMinMax(musician.focusMax, rise, 0, MusicianUtils::FOCUS_MAX);
}

}  // namespace

namespace MusicianUtils {

// One draw sets both, so a new musician starts with full focus.
void InitFocus(MusicianData& musician) {
    musician.focus = musician.focusMax = RandomRange(FOCUS_INIT_MIN, FOCUS_INIT_MAX);
}

bool CheckFocus(int focusRequired, bool showNoEnergyModal, const std::string& notEnoughFocusDesc) {
    const int focus = SafeGetMusicianData().focus;
    if (Switches().ignoreFocusUsage || focus >= focusRequired) return true;
    if (showNoEnergyModal)
        Modals().CreateGenericConfirmModal(
            "Low Focus",
            fmt::format("You do not have enough <b>focus</b> to {}\n{}\n{}\n\n"
                        "<i>Your focus recovers every year and increases as you progress as a musician!</i>",
                        notEnoughFocusDesc.empty() ? "do this..." : notEnoughFocusDesc,
                        StatChangeFormat("Required Focus", BoldText(focusRequired)),
                        StatChangeFormat("Current Focus", StringRed(BoldText(focus)))),
            SocialImgHelper::GetPath(SocialIcon::SOCIAL_ENERGY_LOW));
    return false;
}

int UseFocus(int amount) {
    if (Switches().ignoreFocusUsage) return 0;
    MusicianData& musician = SafeGetMusicianData();
    // Asking for 30 with 20 left takes 20, and a negative amount takes nothing.
    const int used = std::max(0, std::min(amount, musician.focus));
    musician.focus -= used;
    return IncreaseFocusMax(musician, used);
}

std::string UseFocusAndGetChangeString(int amount) {
    // The used amount is read before UseFocus lowers the focus, so the order of these two
    // declarations matters.
    const int used = std::min(amount, SafeGetMusicianData().focus), rise = UseFocus(amount);
    return GetFocusChangeString(used) + (rise < 1 ? "" : " " + GetFocusMaxChangeString(rise));
}

std::string GetFocusChangeString(int amount) { return ChangeLine("Focus", -amount); }

std::string GetFocusMaxChangeString(int amount) { return ChangeLine("Max Focus", amount); }

std::string GetFocusPriceText(int cost) {
    const std::string price = fmt::format("{} of {}", cost, SafeGetMusicianData().focus);
    // Passing false only asks, without opening the low focus modal.
    return CheckFocus(cost, false) ? price : StringRed(price);
}

void BuyFocusRefill() {
    LifePointsManager::instance->BuyInstantConsumable(LPItemType::MUSICIAN_FOCUS_REFILL, [] {
        // Fetched inside the callback, at the time it runs; the refill leaves the maximum as it
        // is.
        MusicianData& musician = SafeGetMusicianData();
        musician.focus = musician.focusMax;
        Modals().CreateBasicModal(
            "Topped Up", "Your focus has been <b>refilled</b>!\n\nYou now have " + BoldText(musician.focus) + " focus!",
            MusicianImgHelper::GetPath(MusicianIcon::FOCUS), {{"Great!"}}, {.bkgColor = Colors().focusColor});
        ShowAndSave();
    });
}

}  // namespace MusicianUtils
