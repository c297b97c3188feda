/*
 * Shows the player's channel in three tabs and sends button clicks on to uploads, offers and the
 * action panel. The constructor ties each tab to one update function and sets the texts that rest
 * on constants alone. The update functions keep no copy of the channel: each reads it afresh
 * through TuberManager::Tuber(), after making sure that there is a life with a channel.
 */
#include "careers/creator/TuberPanel.h"

#include "careers/creator/TuberManager.h"
#include "careers/creator/offers/Offers.h"
#include "careers/standings/Standings.h"
#include "core/actions/Telling.h"
#include "meta/lifepoints/LpUtils.h"

using namespace ZtUtils;

namespace {

constexpr int PLACES_ON_BOARD = 10, LAST_PLACE = 1000;

}  // namespace

TuberPanel::TuberPanel() {
    Configure({{"Channel", [this] { UpdateChannel(); }},
               {"Videos", [this] { UpdateVideos(); }, &videosContainer},
               {"Top 10", [this] { HandleTopTuberDisplay(); }, &rankObjList}});
    newVideoBtn.onClick = [] { Uploads::NewVideo(); };
    collabBtn.onClick = [] { Offers::ShowCollabList(); };
    sponsorBtn.onClick = [] { Offers::ShowSponsorList(); };
    actionBtn.onClick = [] { TuberManager::instance->ShowActionPanel(); };
    helpButton.onClick = [] { Telling::Modals().CreateHelpModal(HelpModalType::TUBER); };
    newVideoBtn.SetExtraText(fmt::format("{}+ energy", Uploads::LEAST_ENERGY));
    sponsorBtn.SetExtraText(fmt::format("{} energy", Offers::SPONSOR_ENERGY_COST));
    // Turns the multiplier into a gain: a factor of 1.25 would read as +25%.
    algoRiggerIcon = fmt::format("Algo-Rigger: +{:.0f}% views", 100 * (VideoUtils::RIGGED_FACTOR - 1));
    topVideo.deleteButton.SetActive(false);
}

void TuberPanel::UpdateChannel() {
    // Must come before Tuber(), which throws for somebody without a channel.
    if (!HasLife() || !Life().tuberData) return;
    const TuberData& tuber = TuberManager::Tuber();
    const Channel& channel = tuber.channel;
    channelNameText = channel.name;
    subscribersText = NumbersWithCommasShortened(channel.subscribers, false);
    growthText = VideoUtils::GetIncreaseString(channel.increasePercentage);
    channelTypeText = channel.channelType;
    channelIcon = VideoUtils::GetTypeImagePath(channel.channelType);
    videosText = NumbersWithCommas(double(channel.videos.size()), "video" + AddSIfPluralOrNone(channel.videos));
    energySlider = tuber.energy;
    currTrendingText = tuber.currTrending;
    // value_or returns a copy, so a channel without a sponsor gets an entry named None with the
    // default revenue, and the lines below need no second case.
    const Sponsor sponsor = channel.sponsor.value_or(Sponsor{"None"});
    sponsorNameText = sponsor.name;
    // The wait is shown only for a signed sponsor on a channel with no videos. In the other cases
    // the revenue is shown, also for None.
    sponsorRevText =
        channel.sponsor && channel.videos.empty() ? "Waits for a video" : MoneyFormat(sponsor.revenue) + "/yr";
    const bool isMinor = Life().IsMinor();
    // Offers::ShowCollabList refuses minors as well, so the two checks have to change together.
    collabBtn.SetInteractable(!isMinor);
    collabBtn.SetExtraText(isMinor ? "Age 18" : fmt::format("{} energy", Uploads::COLLAB_ENERGY_COST));
    algoRiggerIcon.SetActive(LpUtils::IsItemOn(LPItemType::ALGO_RIGGER));

    const auto best = channel.GetTopVideo();
    // There may be no best video, so the row is hidden and the pointer is followed only when it is
    // set.
    topVideo.SetActive(best != nullptr);
    if (best) topVideo.UpdateObj(*best);
}

void TuberPanel::UpdateVideos() {
    if (!HasLife() || !Life().tuberData) return;
    const Channel& channel = TuberManager::Tuber().channel;
    totalAdRevText = MoneyFormat(channel.CalculateTotalRevenue()) + "/yr";
    totalAdRevText.SetActive(!channel.videos.empty());
    videosContainer.Show<VideoListTemplate>(channel.videos, [](VideoListTemplate& row, auto video) {
        // Captured by value, because the click comes long after this function's parameter is gone.
        row.deleteButton.onClick = [video] { Uploads::DeleteVideo(video); };
    });
}

void TuberPanel::HandleTopTuberDisplay() {
    if (!HasLife() || !Life().tuberData) return;
    const TuberData& tuber = TuberManager::Tuber();
    std::vector<Standings::Entrant> rivals;
    for (const TopTuber& top : tuber.topTubers) rivals.push_back({top.name, top.subscribers});
    // playerRanking counts from zero while the board counts from one, so a ranking of 0 is shown
    // as place 1.
    rankObjList.Show<RankListObj>(Standings::MakeBoard(
        rivals, {tuber.channel.name, tuber.channel.subscribers}, tuber.playerRanking + 1, LAST_PLACE, PLACES_ON_BOARD,
        [](double subscribers) { return NumbersWithCommasShortened(subscribers, false); }));
}
