// Moving to another country for good. The home stays behind, and the young children come along.
#include "careers/music/MusicianData.h"
#include "careers/music/concerts/Venues.h"
#include "careers/sports/PlayerSportsData.h"
#include "careers/sports/career/ProCareer.h"
#include "careers/sports/joining/Leaving.h"
#include "core/actions/EventUtils.h"
#include "core/actions/MoneyChange.h"
#include "core/actions/Telling.h"
#include "core/stats/PlayerStatsManager.h"
#include "core/texts/Figures.h"
#include "core/texts/PlaceNames.h"
#include "life/activities/misc/MiscManager.h"
#include "life/assets/residence/Residence.h"
#include "life/fame/socialmedia/Posts.h"
#include "life/people/SocialManager.h"
#include "life/people/children/Child.h"
#include "life/people/family/Parent.h"
#include "life/people/love/Partner.h"
#include "ui/CountryOptions.h"
#include "ui/modal/DropdownModal.h"

using namespace Telling;
using namespace ZtUtils;
using SocialUtils::PersonNullOrDead;

namespace {

// " with my family", or nothing for somebody who goes alone.
std::string CompanyWords(const GameData& life, const char* my) {
    // For a minor, family means two living parents; with one of them gone, the words are left out.
    // Emigrate turns minors away, so this case is for other callers of ActuallyEmigrate.
    const bool hasBothParents = !PersonNullOrDead(life.parent1) && !PersonNullOrDead(life.parent2);
    // Young children come before the partner: a parent with both reads "with my family", and the
    // partner is named only when no young child comes along.
    if (SocialManager::HasYoungChild() || (life.IsMinor() && hasBothParents)) return fmt::format(" with {} family", my);
    if (life.HasPartner() && !life.IsMinor()) return " with " + life.partner->GetFirstName(true);
    return {};
}

// A nation that only this life knows has no names or leagues of its own, so `country` stays.
template <class Somebody> void MoveTo(Somebody& somebody, const std::string& country) {
    // The displayed country changes in any case, so the two fields can differ after a move. The
    // same code serves the player and their children.
    somebody.displayCountry = country;
    if (CheckIfCountryInDB(country)) somebody.country = country;
}

}  // namespace

Task<> MiscManager::Emigrate() {
    if (Life().IsMinor()) co_return;
    // The dropdown below needs at least one country to offer.
    if (CountryOptionDataList().empty()) {
        Modals().CreateBasicModal("Empty World", "There's no other nations to emigrate to!", "sad", {{OKAY}});
        co_return;
    }
    if (Life().currentTier2 == Tier2Type::LEADER) {
        Modals().CreateBasicModal("Responsibilities",
                                  "Can't emigrate as a leader of a nation. Your nation still needs you!", "paperstack",
                                  {{OKAY}});
        co_return;
    }
    // Ends the whole move if the player won't leave their teams. It is asked before the price,
    // which includes the penalty for leaving.
    if (!co_await SportsUtils::ConfirmEmigrationWithTeams()) co_return;

    // The penalty is part of the cost from here on, both in the quote and in the test of whether
    // the player can pay.
    const double penalty = SportsUtils::CalcEmigrationPenalty(), cost = emigrationCost + penalty;
    const TeamPtr club = SportsUtils::GetPlayerProTeam();
    // A club that is left after its last match still pays for the season.
    const double pay = club ? SportsUtils::CalcSeasonPay(*club) : 0;
    // The full cost is shown, but it is judged against what the season's pay leaves to find. With
    // a cost of 50,000 and 20,000 of pay to come, 30,000 in hand is enough.
    const auto modal = Modals().CreateDropDownModal(
        "Emigrate",
        fmt::format("Do you want to emigrate to another nation for <b>{}</b>{}?\n"
                    "<i>You will need a new place to live.</i>{}{}",
                    MoneyDisplayWithReq(cost, MoneyChange::HasEnoughMoney(cost - pay)),
                    penalty > 0 ? ", penalty included" : "",
                    pay > 0 ? OnNewLine(SportsUtils::SeasonPayLine(*club)) : "", MoneyAtHand()),
        "emigrate", {{"Emigrate"}, {"Cancel"}}, CountryOptionDataList(), {.showClose = true});
    if (!co_await modal) co_return;

    const std::string country = modal->dropdown.GetText();
    // Capitals are ignored in the comparison. This is tested before the money, so somebody who
    // picks their own country is told that and not that they are broke. The money is tested again
    // because the question may have been open for a while.
    if (ToLower(country) == ToLower(Life().country))
        Modals().CreateGenericRedModal("Same Country", "Can't emigrate to the country you're currently living in!");
    else if (!MoneyChange::HasEnoughMoney(cost - pay))
        Modals().CreateGenericRedModal("Broke",
                                       fmt::format("You do not have the {} required to emigrate to {}.",
                                                   MoneyDisplayNoSign(-cost), Bold(WithArticle(country))),
                                       "broke");
    else ActuallyEmigrate(country, true);
}

// Carries out the move without asking or checking anything: age, money and destination are up to
// the caller. With saveAndRefreshAfter false, saving is up to the caller too.
void MiscManager::ActuallyEmigrate(const std::string& countryString, bool saveAndRefreshAfter) {
    GameData& life = Life();
    // The diary comes to the new home in its next line.
    const auto story = [&](const char* who, const char* my, const char* next) {
        return fmt::format("{} emigrated to {}{}\n{}{}", who, WithArticle(countryString), CompanyWords(life, my), next,
                           MoneyChangeFormat(-emigrationCost));
    };
    const std::string flag = GetCountryFlagIconName(countryString);

    MoneyChange::ChangeMoney(-emigrationCost);
    // Runs while the life still has its old country, since MoveTo for the player comes further
    // down.
    SportsUtils::HandleEmigrate();
    // Children who have reached ADULT_AGE stay where they are. Their age is what counts, not where
    // they live.
    for (const auto& child : life.children)
        if (child->age < GameData::ADULT_AGE) MoveTo(*child, countryString);
    MoveTo(life, countryString);
    life.hasBeenAbroad = true;
    EventUtils::AddToObitData(
        life, fmt::format("At the age of <b>{}</b> you emigrated to {}.", life.age, WithArticle(countryString)));

    // The post has its own wording, because story adds the cost, which belongs in the message and
    // the diary only.
    SocialMediaUtils::CreatePostableResultModal(
        story("You", "your", "<i>You will need to find a place to live!</i>\n"), flag,
        {SocialMediaTopic::TRAVEL, "A New Home",
         fmt::format("I emigrated to {}{}!", WithArticle(countryString), CompanyWords(life, "my")), flag});
    EventsManager::AddEvent(story("I", "my", ""));
    // Neither this nor GenerateVenues is given a country, so both have to come after MoveTo, when
    // the life already has the new one.
    Homes::HandleEmigrateResidenceData();
    if (MusicianUtils::IsMusician(life)) MusicianUtils::GenerateVenues();
    PlayerStatsManager::instance->UpdatePlayerStats();
    if (saveAndRefreshAfter) ShowAndSave();
}

// Asks, but moves nobody. True means that the player already lives there or has agreed to go, so
// the caller has to tell the two apart before it calls ActuallyEmigrate. The texts are taken by
// value because a coroutine keeps its own copies while it waits.
Task<bool> MiscManager::HandleEmigrateFlow(int countryToCheckID, std::string title, std::string desc) {
    if (countryToCheckID == Life().GetCurrentCountryID()) co_return true;
    co_return bool(co_await Modals().CreatePriorityBasicModal(std::move(title), std::move(desc),
                                                              GetCountryFlagIconNameByCountryID(countryToCheckID),
                                                              {{"Emigrate"}, {"Cancel"}}));
}
