/*
 * Draws the creators and sponsors that a channel can approach, lets the player pick one and
 * settles the answer. Each list is drawn when it is first opened and then kept in TuberManager, so
 * opening it again shows the same offers while it is kept. Both kinds go through Choose, but they
 * part ways after it: a creator is struck off as soon as they are picked and leads on to
 * Uploads::DoCollab, while a sponsor costs energy once the player confirms and is struck off only
 * when signed. TuberManager's lists can change during any wait for a dialog, which is why they are
 * looked at again afterwards.
 */
#include "careers/creator/offers/Offers.h"

#include "careers/creator/TuberManager.h"
#include "careers/creator/videos/Uploads.h"
#include "core/actions/Asking.h"
#include "core/actions/MoneyChange.h"
#include "core/texts/DistinctDraws.h"
#include "core/texts/Figures.h"
#include "meta/lifepoints/LpUtils.h"
#include "progression/Tier2StaticData.h"
#include "progression/achievements/AchievementManager.h"
#include "staticdata/DatabaseHelper.h"
#include "ui/Theme.h"
#include "util/ZtUtils/Needs.h"
#include "util/ZtUtils/Steady.h"

using namespace Telling;
using namespace ZtUtils;

namespace {

constexpr int MAX_COLLAB_GEN = 15, MAX_TOP_COLLAB_GEN = 2, MAX_SPONSOR_GEN = 10, MAX_TIER_3_SPONSORS = 2;
constexpr int TOP_TIER = 3, SPONSOR_ACCEPT_CHANCE = 80, LOGO_COUNT = 30;
// Indexed by tier - 1, so tiers must stay within 1 to TOP_TIER. Both ends can be drawn: tier 2
// pays from 20,000 to 49,999.
constexpr IntRange SPONSOR_REVENUE[TOP_TIER] = {{5'000, 19'999}, {20'000, 49'999}, {50'000, 99'999}};
constexpr double BIG_CHANNEL = 1'000'000, COLLAB_GOODWILL = 90;

bool HasOtherworldConnections() { return LpUtils::IsItemOn(LPItemType::OTHERWORLD_CONNECTIONS); }

// The one that the player has marked and confirmed, or null.
template <class Row, class Offer> Task<std::shared_ptr<Offer>> Choose(std::string title, std::string verb,
                                                                      std::vector<std::shared_ptr<Offer>> offers,
                                                                      std::string note = {}) {
    // Row draws an offer and must be named by the caller, while Offer follows from the list. The
    // energy and money in the text are those at the time of opening.
    const BaseListData offer = co_await PickOffer({
        .title = title,
        .means = fmt::format("You have <b>{}</b> energy and {}.", TuberManager::Tuber().energy,
                             Bold(MoneyBalanceFormat(Life().money))) +
                 note,
        .offers = ListOf<Row>(offers),
        .emptyText = "Nobody else this year.",
        .takeText = verb,
        .leaveText = "Close",
        .bkgColor = Colors().tuberColor,
    });
    co_return offer.As<Offer>();
}

std::string YearlyPay(const Sponsor& sponsor) { return MoneyFormat(sponsor.revenue) + "/yr"; }

// What a sponsor asks of the channel. Nothing where anybody will do.
std::string WantedBy(const Sponsor& sponsor) {
    // A threshold of zero means that the tier asks for nothing. With the perk on, the threshold is
    // left out too, in step with ShowSponsorList, which then skips the tier check.
    const double wanted = Channel::CalcSubscribersFor(sponsor.tier);
    if (wanted == 0 || HasOtherworldConnections()) return {};
    return Needed(NumbersWithCommasShortened(wanted, false) + " subscribers",
                  TuberManager::Tuber().channel.subscribers >= wanted);
}

// Starts with a space because Choose appends it straight after its own sentence.
std::string PresentSponsorNote() {
    const std::optional<Sponsor>& present = TuberManager::Tuber().channel.sponsor;
    return present ? fmt::format(" {} pays you {}.", Bold(present->name), Bold(YearlyPay(*present))) : "";
}

// Asked before anything is signed, so the present sponsor and pay are still the old ones. Lines
// that don't apply are passed as empty strings.
std::string ApplicationQuestion(const Sponsor& sponsor) {
    const std::optional<Sponsor>& present = TuberManager::Tuber().channel.sponsor;
    const std::string wanted = WantedBy(sponsor);
    return fmt::format("Do you want to apply for a sponsorship from {}?{}\n\n", Bold(sponsor.name),
                       present ? " They would take the place of " + Bold(present->name) + "." : "") +
           Lines({wanted.empty() ? "" : StatChangeFormat("Wants", wanted), StatChangeFormat("Pay", YearlyPay(sponsor)),
                  present ? StatChangeFormat("Present pay", YearlyPay(*present)) : "",
                  TuberManager::EnergyLine(Offers::SPONSOR_ENERGY_COST)});
}

// Puts the sponsor in the place of any earlier one and tells of it in a dialog and in the year's
// events. It takes no energy itself: ShowSponsorList has done so before calling.
void Sign(const Sponsor& sponsor) {
    Channel& channel = TuberManager::Tuber().channel;
    // The channel gets its own copy, so striking the offer off the list afterwards doesn't touch
    // it.
    channel.sponsor = sponsor;
    const std::string name = Bold(sponsor.name), pay = MoneyDisplayFormat(sponsor.revenue, false, "/yr"),
                      energy = TuberManager::EnergyLine(Offers::SPONSOR_ENERGY_COST);
    TuberManager::Say("Accepted",
                      fmt::format("{} has accepted and is now an official channel sponsor for {}. They agreed to pay "
                                  "the channel {}!\n\n{}",
                                  name, Bold(channel.name), pay, energy),
                      "handshake");
    EventsManager::AddEvent(fmt::format("{} has accepted and is now a channel sponsor for {}, paying {}.\n{}", name,
                                        Bold(channel.name), pay, energy));
    AchievementManager::UpdateAchievement(AchievementUtils::TUBER_SPONSORS, 1, true);
    // A top sponsor counts towards both achievements.
    if (sponsor.tier == TOP_TIER) AchievementManager::UpdateAchievement(AchievementUtils::TUBER_TOP_SPONSORS, 1, true);
}

}  // namespace

// The chance in percent is the player's lead in subscribers plus 90, capped at 100. The gap is
// absolute, not relative: at 5,000 against 5,000 it is 90, against 5,050 it is 40, and from a lead
// of 10 on it is 100.
bool CollabTuber::AcceptCollab(double playerSubs) const {
    return HandleRoll(std::min(playerSubs - subscribers + COLLAB_GOODWILL, 100.0));
}

void CollabListObj::UpdateObj(const CollabTuber& tuber) {
    icon = VideoUtils::GetTypeImagePath(tuber.channelType);
    nameText = tuber.name;
    subscribersText = NumbersWithCommasShortened(tuber.subscribers, false) + " subscribers";
    videosText = NumbersWithCommas(tuber.numVideos, "video" + AddSIfPluralOrNone(tuber.numVideos));
    channelTypeText = tuber.channelType;
    budgetText = MoneyDisplayWithReq(tuber.budget);
}

void ChannelSponsorListObj::UpdateObj(const Sponsor& sponsor) {
    // A sponsor keeps its logo.
    icon = fmt::format("c{}", 1 + std::accumulate(sponsor.name.begin(), sponsor.name.end(), 0u) % LOGO_COUNT);
    owcIcon.SetActive(HasOtherworldConnections());
    nameText = sponsor.name;
    priceText = YearlyPay(sponsor);
    wantsText = WantedBy(sponsor);
    stars.Offer({.to = TOP_TIER});
    stars = sponsor.tier;
}

// Puts the drawn top creators first and fills up to 15 with others sized after the player's
// channel. Size, channel type and video rate of the others come from the name, while the budget is
// rolled anew for each list.
std::vector<std::shared_ptr<CollabTuber>> Offers::GenerateCollabList(const TuberData& tuber) {
    DatabaseHelper& database = *DatabaseHelper::instance;
    const std::vector<TopTuber> stars = GetRandomElementsFromList(tuber.topTubers, MAX_TOP_COLLAB_GEN);
    // Caps the measure for ordinary creators: a player with 5,000,000 subscribers meets ones of
    // 100,000 to 2,500,000, the same as a player with 1,000,000.
    const double peers = std::min(tuber.channel.subscribers, BIG_CHANNEL);
    DistinctDraws names({tuber.channel.name});
    std::vector<std::shared_ptr<CollabTuber>> offers;
    for (int i = 0; i < MAX_COLLAB_GEN; i++) {
        CollabTuber& offer = *offers.emplace_back(std::make_shared<CollabTuber>());
        // Compares with the number really drawn, so fewer than two top creators simply leave more
        // room for others, and stars[i] below stays in bounds.
        offer.isPopular = i < std::ssize(stars);
        offer.name = offer.isPopular ? stars[i].name : names.Next([&] { return database.GetRandomTuberName(false); });
        // Who is met again makes the same videos, and is as big beside the player.
        const double size = std::lerp(0.1, 2.5, SteadyShare("Size of " + offer.name));
        // A steady share of 0.5 gives a size of 1.3, so a player with 10,000 subscribers meets
        // somebody with 13,000. Top creators keep their own count.
        offer.subscribers = Round(offer.isPopular ? stars[i].subscribers : size * peers);
        offer.channelType = GetSteadyFromList(database.GetVidTypeList(), offer.name);
        // Big channels have far fewer videos per subscriber. At 10,000 subscribers the fixed rate
        // gives 150 videos, and at 2,000,000 a rate of 0.00005 gives 100.
        const double videosEach = offer.subscribers >= BIG_CHANNEL
                                      ? std::lerp(0.000012, 0.00012, SteadyShare("Videos of " + offer.name))
                                      : 0.015;
        // Clamped before the cast, since turning a double that doesn't fit into an int is
        // undefined. 1e9 still fits.
        offer.numVideos = int(std::clamp(offer.subscribers * videosEach, 0.0, 1e9));
        // A tenth to a half of the subscriber count, as money: 20,000 subscribers ask for about
        // 2,000 to 10,000.
        offer.budget = std::floor(offer.subscribers * RandomRange(0.1, 0.5));
    }
    return offers;
}

// Also writes to the channel: sponsorTier is set here, before the loop that draws with it, and
// ShowSponsorList later judges applications by that stored tier.
std::vector<std::shared_ptr<Sponsor>> Offers::GenerateSponsorList(Channel& channel) {
    channel.sponsorTier = channel.CalculateSponsorTier();
    DistinctDraws names({channel.sponsor.value_or(Sponsor()).name});
    std::vector<std::shared_ptr<Sponsor>> offers;
    for (int i = 0; i < MAX_SPONSOR_GEN; i++) {
        // The first two are of the top tier whatever the channel's size, so a small channel also
        // sees sponsors that it has yet to grow into. The others depend on the channel's tier.
        const int tier = i < MAX_TIER_3_SPONSORS ? TOP_TIER : RandomRange(1, channel.sponsorTier);
        Sponsor& offer = *offers.emplace_back(std::make_shared<Sponsor>());
        offer.name = names.Next([&] { return DatabaseHelper::instance->GetSponsor(tier); });
        offer.tier = tier;
        offer.revenue = RandomRangeInclusive(SPONSOR_REVENUE[tier - 1]);
    }
    return offers;
}

// Age, energy and subscribers are checked before the list is drawn, so a refused player leaves no
// list behind. Neither energy nor money is taken in this function.
Task<> Offers::ShowCollabList() {
    if (Life().IsMinor()) co_return;
    const std::string cost = StringRed(std::to_string(Uploads::COLLAB_ENERGY_COST));
    if (TuberManager::Tuber().energy < Uploads::COLLAB_ENERGY_COST)
        co_return TuberManager::SayExhausted(fmt::format(
            "You don't have the {} energy required to look for a creator to collab with.\n\nTry again next year.",
            cost));
    if (TuberManager::Tuber().channel.subscribers < LEAST_SUBSCRIBERS_TO_COLLAB)
        co_return TuberManager::Say(
            "Small",
            fmt::format("You must have at least <b>{} subscribers</b> on your channel before asking for a collab",
                        LEAST_SUBSCRIBERS_TO_COLLAB),
            "tuber");

    // A reference to the optional itself and not to its list, so that the check after the dialog
    // sees whether it was emptied meanwhile.
    auto& offers = TuberManager::instance->collabList;
    if (!offers) offers = GenerateCollabList(TuberManager::Tuber());
    const auto offer = co_await Choose<CollabListObj>(std::string(TUBER_TITLE) + "s", "Select", *offers,
                                                      offers->empty() ? "" : " Each can be asked once a year.");
    // Closing the dialog gives null. The list is checked again because it may have been reset
    // during the wait, and following an empty optional is undefined.
    if (!offer || !offers) co_return;
    // Struck off before the answer is known, so a refusal, a lack of money or a "Never Mind" uses
    // up the one request too. The local pointer keeps the creator alive for the rest of the
    // function.
    std::erase(*offers, offer);

    const std::string name = Bold(offer->name);
    if (offer->name == TuberManager::Tuber().channel.name) {
        TuberManager::Ask("Self-Collab", "You can't collab with yourself!", "face_sad", {{"Sad"}});
    } else if (!MoneyChange::HasEnoughMoney(offer->budget)) {
        // Money is checked ahead of the roll, so a player who can't pay is told so and no chance
        // is rolled.
        TuberManager::Say("Declined",
                          fmt::format("You did not have {} to contribute so {} did not want to collaborate with you.",
                                      MoneyRed(offer->budget), name),
                          "broke");
    } else if (!offer->AcceptCollab(TuberManager::Tuber().channel.subscribers)) {
        TuberManager::Say("Declined",
                          name +
                              " did not want to collaborate with you for a video...\n\nChannels that are <b>no "
                              "larger</b> than yours nearly always do.",
                          "sad");
    } else if (co_await TuberManager::Ask("Collab",
                                          fmt::format("{} has accepted your collab request! Do you want to proceed to "
                                                      "configuring video?\n\n",
                                                      name) +
                                              Lines({StatChangeFormat("You pay", MoneyRed(offer->budget)),
                                                     TuberManager::EnergyLine(Uploads::COLLAB_ENERGY_COST)}),
                                          "collab", {{"Configure Video"}, {"Never Mind"}})) {
        // Awaited, so that the creator passed by reference lives until the video is done.
        co_await Uploads::DoCollab(*offer);
    }
}

// Looking at the list is free: the energy is checked only after a sponsor was picked, unlike with
// collabs.
Task<> Offers::ShowSponsorList() {
    auto& offers = TuberManager::instance->sponsorList;
    if (!offers) offers = GenerateSponsorList(TuberManager::Tuber().channel);
    const auto offer = co_await Choose<ChannelSponsorListObj>("Sponsors", "Apply", *offers, PresentSponsorNote());
    if (!offer) co_return;
    if (TuberManager::Tuber().energy < SPONSOR_ENERGY_COST)
        co_return TuberManager::SayExhausted(fmt::format(
            "You don't have the {} energy required to look for sponsors. Try again next year when you're recharged.",
            StringRed(std::to_string(SPONSOR_ENERGY_COST))));

    if (!co_await TuberManager::Ask("Sponsor Application", ApplicationQuestion(*offer), "handshake", {{"Yes"}, {"No"}}))
        co_return;

    // Taken before the answer, so a denial costs as much as a signing.
    TuberManager::Tuber().EnergyChange(-SPONSOR_ENERGY_COST);
    // The perk or the switch accepts at once, without tier or roll. Otherwise the tier must be
    // reached first: a channel of tier 2 is turned down by tier 3 outright, and has an 80% chance
    // with tier 1 or 2.
    if (HasOtherworldConnections() || TuberManager::instance->sponsorAlwaysAccepts ||
        (TuberManager::Tuber().channel.sponsorTier >= offer->tier && HandleWholeRoll(SPONSOR_ACCEPT_CHANCE))) {
        Sign(*offer);
        // Only a signed sponsor leaves the list. One that denied can be asked again while the
        // energy lasts: 60 energy is enough for three applications.
        if (offers) std::erase(*offers, offer);
    } else {
        // If the tier was reached, the roll must have failed. Otherwise the channel is still too
        // small, and the player is told to grow it.
        const char* why = TuberManager::Tuber().channel.sponsorTier >= offer->tier
                              ? "They went with a cooking show. Ask somebody else!"
                              : "<b>Grow your channel</b> and you'll get 'em next time!";
        TuberManager::Say("Denied",
                          fmt::format("Your sponsorship request has been denied by {}.\n\n{}\n\n{}", Bold(offer->name),
                                      why, TuberManager::EnergyLine(SPONSOR_ENERGY_COST)),
                          "sad");
    }
    // Reached after either answer, since both have cost energy.
    ShowAndSave();
}
