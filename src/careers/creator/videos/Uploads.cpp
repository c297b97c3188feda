/*
 * Takes a video from dialog to release, and takes one down again. NewVideo and DoCollab are
 * coroutines that open a MakeVideoModal, set it up for their case and wait for its answer; only a
 * confirmed dialog goes on to Upload. The dialog works out cost, title and quality from its inputs
 * on request, so Upload reads them through the same getters that fed the display. Upload tests the
 * cost against the tuber's current energy and money before it changes anything.
 */
#include "careers/creator/videos/Uploads.h"

#include "careers/creator/TuberData.h"
#include "careers/creator/TuberManager.h"
#include "careers/creator/offers/Offers.h"
#include "core/actions/MoneyChange.h"
#include "core/actions/Telling.h"
#include "core/texts/DistinctDraws.h"
#include "progression/Tier2StaticData.h"
#include "staticdata/DatabaseHelper.h"
#include "ui/Theme.h"

using namespace Telling;
using namespace VideoUtils;
using namespace ZtUtils;

namespace {

// Does the setup that both kinds of video share. Titles already on the channel go to the draw as
// taken, so that the suggested one can differ from them. The caller still has to set up the
// sliders and then call ShowChoices.
std::shared_ptr<MakeVideoModal> OpenVideoModal(std::string title, const std::vector<std::string>& types) {
    const auto modal = Modals().Open<MakeVideoModal>();
    modal->titleText = std::move(title);
    std::set<std::string> taken;
    for (const auto& video : TuberManager::Tuber().channel.videos) taken.insert(video->title);
    modal->placeholder = DistinctDraws(taken).Next([] { return ReplaceStrings("%video_title%"); });
    // A life in debt counts as having nothing to spend. Upload puts the same floor under its own
    // check.
    modal->moneyAtHand = std::max(0.0, Life().money);
    modal->OfferTypes(types);
    return modal;
}

// `partner` is null for a video of one's own.
void Upload(const MakeVideoModal& plan, const CollabTuber* partner) {
    TuberData& tuber = TuberManager::Tuber();
    const int energy = plan.GetEnergy();
    const double money = plan.GetMoney();
    // Both checks stand before the first change, so a refused upload costs nothing and leaves no
    // video behind. They matter most for a collaboration, whose dialog opens without testing
    // energy or budget.
    if (energy > tuber.energy) return TuberManager::SayExhausted("You don't have the energy for this video anymore.");
    if (money > std::max(0.0, Life().money)) return void(Modals().ShowBrokeModal(money, "make the video"));

    Channel& channel = tuber.channel;
    const std::string type = plan.typeDropdown.GetText();
    // The quality is drawn once, from the range the dialog showed. For a collaboration, collabSubs
    // fixes the joint audience at upload: 200,000 and 300,000 subscribers give 500,000, which
    // CalculateViewGain uses in place of the channel's own count.
    const Video video{.title = plan.GetTitle(),
                      .vidType = type,
                      .imgPath = GetTypeImagePath(type),
                      .quality = RandomRangeInclusive(plan.GetQuality()),
                      .subsOnCreation = channel.subscribers,
                      .collabSubs = partner ? channel.subscribers + partner->subscribers : 0,
                      .isTrending = type == tuber.currTrending,
                      .isCollab = partner != nullptr};
    tuber.numTrending += video.isTrending;
    channel.AddVideo(video, partner && partner->isPopular);
    tuber.EnergyChange(-energy);
    MoneyChange::ChangeMoney(-money);

    const std::string costs = TuberManager::EnergyLine(energy) + (money > 0 ? "\n" + MoneyChangeFormat(-money) : "");
    const std::string deed = partner ? "collaborated with " + Bold(partner->name) + " and released" : "has released";
    TuberManager::Say("New Video",
                      fmt::format("{} {} a new {}{} titled {}!\n\nThe quality of the video is {}.\n\n{}",
                                  Bold(channel.name), deed, Bold(ToLower(type)), GetVideoWord(type), Bold(video.title),
                                  Bold(ToLower(GetVideoQualityString(video.quality))), costs),
                      video.imgPath);
    EventsManager::AddEvent(
        fmt::format("{} has released a new video titled {}\n{}", Bold(channel.name), Bold(video.title), costs));
    ShowAndSave();
}

}  // namespace

MakeVideoModal::MakeVideoModal() {
    SetBkgColor(Colors().tuberColor);
    // The three controls share one handler because their figures depend on each other: energy
    // changes how much money is useful, and so what a given place on the money slider costs.
    typeDropdown.onEnter = energySlider.onEnter = moneySlider.onEnter = [this] { ShowChoices(); };
    // The answer goes to the coroutine that awaits this modal, which uploads only if the answer
    // tests true.
    AnswerWith(confirmBtn, 0);
    AnswerWith(cancelBtn, ModalAnswer::CLOSED);
}

void MakeVideoModal::OfferTypes(const std::vector<std::string>& types) {
    std::vector<ui::Option> options;
    for (const std::string& type : types) options.push_back({type, GetTypeImagePath(type)});
    typeDropdown.Offer(std::move(options));
    typeDropdown = RandomRange(0, int(types.size()));
}

void MakeVideoModal::ShowChoices() {
    const TuberData& tuber = TuberManager::Tuber();
    icon = GetTypeImagePath(typeDropdown.GetText());
    trendText = fmt::format("{}{}s are trending.", Bold(tuber.currTrending), GetVideoWord(tuber.currTrending));
    energyValue = fmt::format("{}/{}", GetEnergy(), tuber.energy);
    moneyValue = fmt::format("{} of {}", MoneyFormat(GetMoney()), MoneyBalanceFormat(moneyAtHand, true));
    vidQuality = GetVidQualityRangeString(GetQuality());
}

std::string MakeVideoModal::GetTitle() const {
    return titlePrefix.Get() + (titleInput.Get().empty() ? placeholder.Get() : titleInput.Get());
}

int MakeVideoModal::GetEnergy() const { return isCollab ? Uploads::COLLAB_ENERGY_COST : int(energySlider.Get()); }

// Money beyond the useful amount would buy no more quality, so the slider ends there or at the
// money at hand. With 50 energy the useful amount is (125 - 25) * 100,000 = 10,000,000. The result
// never falls below leastMoney, even if the player has less; Upload then refuses.
double MakeVideoModal::GetMostMoney() const {
    const double useful = isCollab ? CalcMostUsefulCollabMoney() : CalcMostUsefulMoney(GetEnergy());
    return std::max(leastMoney, std::floor(std::min(moneyAtHand, useful)));
}

double MakeVideoModal::GetMoney() const {
    const double most = GetMostMoney(), position = moneySlider.Get();
    // The scale stops a little short of both ends.
    if (position <= moneySlider.GetOffers().from) return leastMoney;
    if (position >= moneySlider.GetOffers().to) return most;
    // Flooring keeps the sum whole, and the clamp keeps it in bounds afterwards. The clamp needs
    // leastMoney <= most, which GetMostMoney ensures.
    return std::clamp(std::floor(CalculateScaledSliderValue(leastMoney, most, position)), leastMoney, most);
}

DoubleRange MakeVideoModal::GetQuality() const {
    return isCollab ? CalculateCollabVidQuality(GetMoney()) : CalculateVidQuality(GetEnergy(), GetMoney());
}

void VideoListTemplate::UpdateObj(const Video& video) {
    typeIcon = video.imgPath;
    nameText = video.title;
    typeText = video.vidType;
    trendingIcon.SetActive(video.isTrending);
    collabIcon.SetActive(video.isCollab);
    viewsText = NumbersWithCommasShortened(video.views, false) + " views" + GetIncreaseString(video.increasePercentage);
    likesText = NumbersWithCommasShortened(video.likes);
    dislikeText = NumbersWithCommasShortened(video.dislikes);
    revenueText = MoneyBalanceFormat(video.revenue, video.revenue >= 1e6) + "/yr";
    hypeSlider = video.likeRatio;
}

Task<> Uploads::NewVideo() {
    const int energy = TuberManager::Tuber().energy;
    // Also keeps the slider's range below in order, since it runs from LEAST_ENERGY up to the
    // energy left.
    if (energy < LEAST_ENERGY)
        co_return TuberManager::SayExhausted(
            "You don't have any <b>energy</b> to create a new video. Give yourself a break and try again next year!");
    const auto modal = OpenVideoModal("New Video", DatabaseHelper::instance->GetVidTypeList());
    modal->energySlider.Offer({.from = LEAST_ENERGY, .to = double(energy)});
    modal->energySlider = RandomRange(LEAST_ENERGY, energy);
    modal->ShowChoices();
    if (co_await modal) Upload(*modal, nullptr);
}

// The partner is taken by value so that the coroutine has its own copy, and the pointer given to
// Upload still holds after the wait.
Task<> Uploads::DoCollab(CollabTuber collabTuber) {
    const Channel& channel = TuberManager::Tuber().channel;
    // The partner's type comes first. The channel's own type joins it unless it is the same or
    // VARIETY, so there are one or two to choose from.
    std::vector<std::string> types = {collabTuber.channelType};
    if (channel.channelType != Channel::VARIETY && channel.channelType != types[0])
        types.push_back(channel.channelType);
    const auto modal = OpenVideoModal("Collab with " + collabTuber.name, types);
    modal->isCollab = true;
    modal->titlePrefix = "[Collab] ";
    modal->totalSubs = NumbersWithCommas(channel.subscribers + collabTuber.subscribers);
    // leastMoney and isCollab must be set before GetMostMoney is called below, as it reads both.
    // If the budget already takes up all that can be spent, there is nothing to choose and the
    // money slider goes away.
    modal->minimumBudget = MoneyFormat(modal->leastMoney = collabTuber.budget);
    modal->energySlider.SetActive(false);
    modal->moneySlider.SetActive(modal->GetMostMoney() > modal->leastMoney);
    modal->ShowChoices();
    if (co_await modal) Upload(*modal, &collabTuber);
}

Task<> Uploads::DeleteVideo(std::shared_ptr<Video> video) {
    if (!co_await TuberManager::Ask("Delete Video",
                                    fmt::format("Are you sure you want to delete {} from your {} channel?",
                                                Bold(video->title), TUBER_SERVICE_NAME),
                                    "trash", {{"Delete", {}, ButtonThemeType::RED_BUTTON}, {"Cancel"}}))
        co_return;
    Channel& channel = TuberManager::Tuber().channel;
    // Compares pointers, not contents, so another video with the same title stays. If the video is
    // already gone, nothing is erased.
    std::erase(channel.videos, video);
    channel.CalculateChannelType();
    ShowAndSave();
}
