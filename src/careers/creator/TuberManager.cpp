#include "careers/creator/TuberManager.h"

#include "careers/creator/TuberPanel.h"
#include "careers/creator/offers/Offers.h"
#include "core/actions/Asking.h"
#include "core/actions/EventUtils.h"
#include "core/actions/MoneyChange.h"
#include "core/texts/Figures.h"
#include "meta/lifepoints/LpUtils.h"
#include "progression/ProgressionUtils.h"
#include "progression/SpecialCareers.h"
#include "progression/Tier2StaticData.h"
#include "progression/achievements/AchievementManager.h"
#include "staticdata/DatabaseHelper.h"
#include "staticdata/EventType.h"
#include "ui/Theme.h"
#include "ui/tabs/TabManager.h"

using namespace AchievementUtils;
using namespace Telling;
using namespace ZtUtils;

namespace {

constexpr int MAX_VID_PRINT = 10, VIRAL_COOLDOWN = 5;
constexpr IntRange TOP_TUBER_GROWTH_PCT = {1, 2};

std::string ChannelName() { return Bold(TuberManager::Tuber().channel.name); }

Task<bool> ConfirmDeleting() {
    if (!Life().tuberData) co_return true;
    const Channel& channel = TuberManager::Tuber().channel;
    const double income = channel.CalculateTotalRevenue() + channel.GetSponsorPay();
    const std::string losses =
        Lines({ChangeLine("Subscribers", -channel.subscribers),
               income == 0 ? "" : StatChangeFormat("Income", MoneyDisplayFormat(-income, false, "/yr"))});
    co_return co_await ConfirmGivingUp("Delete Channel",
                                       fmt::format("Are you sure you want to delete your {} channel, {}?{}",
                                                   TUBER_SERVICE_NAME, ChannelName(), OnNewLine(losses)),
                                       "trash", "Delete");
}

void TellOfDeleting() {
    if (!Life().tuberData) return;
    EventsManager::AddEvent(fmt::format("I deleted my {} channel, {}", TUBER_SERVICE_NAME, ChannelName()));
    EventUtils::AddToObitData(Life(), fmt::format("You ran the {} channel {} for <b>{}</b>.", TUBER_SERVICE_NAME,
                                                  ChannelName(), YearsSpent(Life().timeInRole)));
}

std::string GetObituary(const GameData& life) {
    if (!life.tuberData) return {};
    const Channel& channel = life.tuberData->channel;
    double views = 0;
    for (const auto& video : channel.videos) views += video->views;
    return fmt::format(
        "Your {} channel {} was the culmination of your life's work.\nFinal Subscribers: {}\nNumber of "
        "Videos: {}\nTotal Video Views: {}",
        TUBER_SERVICE_NAME, Bold(channel.name), NumbersWithCommas(channel.subscribers),
        NumbersWithCommas(double(channel.videos.size())), NumbersWithCommas(views));
}

std::string DescribeViews(const Video& video, bool isViral) {
    // A first year has none before it to compare with.
    const bool hasGrown = video.increasePercentage > 0 && video.yearsUploaded > 1;
    const std::string increase = StringColor("+" + GeneralNumber(video.increasePercentage) + "%",
                                             isViral ? Colors().tuberViral : Colors().posGreenColor);
    return fmt::format("{}{} gained {} views!{}", Bold(video.title),
                       isViral ? " went " + StringRed("viral") + " and" : "", NumbersWithCommasColored(video.viewGain),
                       hasGrown ? " (" + increase + ")" : "");
}

void PrintViralString(const Video& video) {
    const std::string news = Bold(video.title) + " went " + StringColor("viral", Colors().tuberViral);
    Modals().CreateBasicModal("Viral",
                              fmt::format("{}!\n\nViews have increased by {} as a result!", news,
                                          StringGreen(GeneralNumber(video.increasePercentage) + "%")),
                              "trending", {{OKAY}}, {.bkgColor = Colors().tuberViral});
    EventsManager::AddEvent(
        fmt::format("{} last year, with {} new views.", news, NumbersWithCommasColored(video.viewGain)));
    AchievementManager::UpdateAchievement(TUBER_VIRAL, 1, true);
}

void AdvanceChannel(Channel& channel) {
    channel.subscriberHistory[channel.yearsExisted++] = channel.subscribers;
    const bool hadEverybody = channel.HasEverybody();
    const double gain = channel.CalculateSubscribersGain();
    if (!hadEverybody)
        EventsManager::AddEvent(
            channel.HasEverybody()
                ? fmt::format("Everybody on earth has subscribed to {}. There is nobody left.", Bold(channel.name))
                : fmt::format("{} gained {} subscriber{} last year!", Bold(channel.name),
                              NumbersWithCommasColored(gain), AddSIfPluralOrNone(gain)));
    if (!channel.sponsor) return;
    const std::string sponsor = "My channel sponsor, " + Bold(channel.sponsor->name);
    const double pay = channel.GetSponsorPay();
    if (pay == 0) return EventsManager::AddEvent(sponsor + ", is waiting for a video to pay for.");
    EventsManager::AddEvent(
        fmt::format("{}, has paid me for including them in my videos.\n{}", sponsor, MoneyChangeFormat(pay)));
    MoneyChange::ChangeMoney(pay);
}

}  // namespace

CareerRow TuberManager::MakeCareerRow() {
    return {
        .type = Tier2Type::TUBER,
        .begin = [] { instance->BecomeTuber(); },
        .confirmLeave = ConfirmDeleting,
        .leave = TellOfDeleting,
        .dropRecord = [](GameData& life) { life.tuberData = nullptr; },
        .year = [] { instance->Advance(); },
        .eventKinds =
            [](const GameData& life) {
                return life.tuberData && !life.tuberData->channel.videos.empty()
                           ? std::vector<int>{EventType::GENERAL, EventType::CREATOR}
                           : std::vector<int>{EventType::GENERAL};
            },
        .panel = [] { return std::make_shared<TuberPanel>(); },
        .updateTab = [] { instance->UpdateTab(); },
        .opensOnFirstSubTab = true,
        .initObjects = [] { instance->Init(); },
        .obituary = GetObituary,
    };
}

TuberData& TuberManager::Tuber() {
    if (!Life().tuberData) throw std::logic_error("This life has no channel.");
    return *Life().tuberData;
}

ModalPtr TuberManager::Ask(std::string title, std::string description, std::string icon, ModalButtonList buttons) {
    return Modals().CreateBasicModal(std::move(title), std::move(description), std::move(icon), std::move(buttons),
                                     {.bkgColor = Colors().tuberColor});
}

void TuberManager::Say(std::string title, std::string description, std::string icon) {
    Tell(std::move(title), std::move(description), std::move(icon), Colors().tuberColor);
}

void TuberManager::SayExhausted(std::string description) { Say("Exhausted", std::move(description), "energy"); }

std::string TuberManager::EnergyLine(int spent) {
    return StatChangeFormat("Energy", NumberChangeDisplayFormat(-spent));
}

void TuberManager::BecomeTuber() {
    Life().tuberData = std::make_shared<TuberData>();
    AchievementManager::UpdateMultipleAchievements({{TUBER_VIRAL, 0}, {TUBER_TRENDING, 0}, {TUBER_SPONSORS, 0}}, false);
    Tuber().CalculateCurrTrending();
    // It stands in the dialog, and stays if the game is closed there.
    Tuber().channel.name = DatabaseHelper::instance->GetRandomTuberName(false);
    Init();
    NameChannel(false);
}

void TuberManager::Init() {
    collabList.reset();
    sponsorList.reset();
    if (Life().tuberData && (Tuber().topTubers.empty() || Tuber().topTubers[0].name.empty()))
        Tuber().GenerateTopTubers();
}

void TuberManager::Advance() {
    if (!Life().tuberData) return;
    TuberData& tuber = Tuber();
    const std::string trendBefore = tuber.currTrending;
    tuber.CalculateCurrTrending();
    tuber.energy = TuberData::MAX_ENERGY;
    tuber.yearsTrending++;
    for (TopTuber& top : tuber.topTubers) top.subscribers *= 1 + RandomRangeInclusive(TOP_TUBER_GROWTH_PCT) / 100.0;
    tuber.HandlePlayerTopTuberRanking();
    const bool isFirst = tuber.playerRanking == 0;
    if (!std::exchange(tuber.wasFirst, isFirst) && isFirst)
        EventsManager::AddEvent(
            fmt::format("{} is the <b>number one</b> channel on {}!", Bold(tuber.channel.name), TUBER_SERVICE_NAME));
    if (tuber.currTrending != trendBefore)
        EventsManager::AddEvent(fmt::format("{}{}s are <b>trending</b> on {} this year.", Bold(tuber.currTrending),
                                            VideoUtils::GetVideoWord(tuber.currTrending), TUBER_SERVICE_NAME));
    AdvanceVideos(tuber);
    AdvanceChannel(tuber.channel);
    collabList.reset();
    sponsorList.reset();
}

void TuberManager::AdvanceVideos(TuberData& tuber) const {
    Channel& channel = tuber.channel;
    const bool isRigged = LpUtils::IsItemOn(LPItemType::ALGO_RIGGER);
    const Video* viral = nullptr;
    std::string lines;
    int told = 0, newlyTrending = 0;
    tuber.numTrending = 0;
    for (const auto& video : channel.videos) {
        video->isTrending = video->vidType == tuber.currTrending;
        tuber.numTrending += video->isTrending;
        newlyTrending += video->isTrending && !video->didTrend;
        video->yearsUploaded++;
        const bool isViral = !tuber.hadViral && !video->beenViral && (alwaysViral || video->RollViral());
        if (isViral) viral = video.get();
        tuber.hadViral |= isViral;
        video->CalculateViewGain(channel.subscribers, isViral, isRigged);
        // The diary's small print breaks only at a blank line.
        if (told++ < MAX_VID_PRINT) lines += (lines.empty() ? "" : "\n\n") + DescribeViews(*video, isViral);
    }
    if (!lines.empty()) EventsManager::AddEvent(lines);
    if (newlyTrending > 0) AchievementManager::UpdateAchievement(TUBER_TRENDING, newlyTrending, true);
    if (const auto top = channel.GetTopVideo()) AchievementManager::UpdateAchievement(TUBER_VIEWS, top->views, false);
    if (viral) PrintViralString(*viral);

    if (tuber.viralCooldown >= VIRAL_COOLDOWN) {
        tuber.hadViral = false;
        tuber.viralCooldown = 0;
    } else if (tuber.hadViral) {
        tuber.viralCooldown++;
    }

    channel.totalAdRevenue = channel.CalculateTotalRevenue();
    if (channel.totalAdRevenue >= 1)
        EventsManager::AddEvent(
            fmt::format("I earned {} last year from video ad revenue.", MoneyDisplayFormat(channel.totalAdRevenue)));
    MoneyChange::ChangeMoney(channel.totalAdRevenue);
}

void TuberManager::UpdateTab() {
    if (Life().currentTier2 != Tier2Type::TUBER) return;
    if (!Life().tuberData) {
        Modals().CreateGenericRedModal("Error", "Your channel was not found! Leaving the video creator path...",
                                       "error", [] {
                                           if (Life().currentTier2 == Tier2Type::TUBER)
                                               ProgressionUtils::HandleTier2Leave();
                                       });
        return;
    }
    Tuber().HandlePlayerTopTuberRanking();
    TabManager::instance->GetPanel<TuberPanel>(SpecialCareers::PanelTypeOf(Tier2Type::TUBER))->UpdateTab();
}

void TuberManager::ShowActionPanel() {
    Modals().CreateButtonGridModal("Actions",
                                   {{"Rename Channel", "tuber", [this] { NameChannel(true); }},
                                    {"Find Sponsor", "moneybag", [] { Offers::ShowSponsorList(); }},
                                    {"Delete Channel", "trash", [this] { LeaveTuber(); }, Colors().darkRed}},
                                   Colors().tuberColor);
}

Task<> TuberManager::NameChannel(bool isRename) {
    const SingleInputModalData question = {
        .title = isRename ? "Rename Channel" : "New Channel",
        .fieldLabel = "Channel Name",
        .iconPath = "tuber",
        .confirmBtnText = "Name",
        .onRandomize = [] { return DatabaseHelper::instance->GetRandomTuberName(false); },
        .options = {.showClose = isRename, .bkgColor = Colors().tuberColor},
    };
    const auto name = co_await AskForText(question, Tuber().channel.name);
    if (!name) co_return;

    Tuber().channel.name = *name;
    const auto told = [&](const char* whose) {
        return isRename ? fmt::format("changed {} {} channel name to {}", whose, TUBER_SERVICE_NAME, ChannelName())
                        : fmt::format("created a new {} channel named {}", TUBER_SERVICE_NAME, ChannelName());
    };
    Say(isRename ? "Channel Renamed" : "Channel Created", "You've " + told("your"), "tuber");
    EventsManager::AddEvent("I've " + told("my") + "!");
    ShowAndSave();
}

Task<> TuberManager::LeaveTuber() {
    if (!co_await ConfirmDeleting()) co_return;
    Modals().CreateGenericRedModal(
        "Channel Deleted", fmt::format("Your {} channel, {} was deleted!", TUBER_SERVICE_NAME, ChannelName()), "trash");
    SpecialCareers::Leave();
    ShowAndSave();
}
