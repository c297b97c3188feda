// Looks at posters to pay for the All-Seeing Eye, and switches that on.
#include "meta/ads/AdsHelper.h"
#include "meta/ads/PosterModal.h"
#include "meta/lifepoints/LpUtils.h"
#include "player/PlayStyle.h"

namespace {

constexpr char SHOP[] = "LifePointShopModal";
constexpr LPItemType EYE = LPItemType::ALL_SEEING_EYE;

struct Shopper : PlayStyle {
    using PlayStyle::PlayStyle;

    void SpendTheYear() override {
        if (LpUtils::HasItem(EYE) || !TryAction("lpShopBtn", SHOP) || !Sees(SHOP)) return;
        player.Choose("tabButtons", "Support Items");
        player.Press(RowTitled("itemsList", LpUtils::GetData(EYE).name) + ".buyBtn");
        player.TryPress("Buy");
        AnswerDialogs(SHOP);
        if (!LpUtils::HasItem(EYE) && player.TryPress("lpBaitBtn")) {
            // Further posters would be hours away, so the rest is given.
            if (Sees("PosterModal")) player.Wait(PosterModal::SECONDS);
            else LpUtils::ChangeLp(AdsHelper::REWARDED_VIDEO_LP, true);
        }
        LeaveDialogs();
    }

    bool AnswerOwnDialog() override { return Title() == "Activate" && player.TryPress("Activate"); }
};

const Enlist<Habit> HABITS = {{{"curious"}, "saves up for the All-Seeing Eye", MakeHabit<Shopper>}};

}  // namespace
