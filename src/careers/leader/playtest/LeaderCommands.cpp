// What tools/playtest can do to a nation, and the gallery's dialogs of it.
#include "careers/leader/LeaderHelper.h"
#include "careers/leader/LeaderManager.h"
#include "careers/leader/diplomacy/Diplomacy.h"
#include "careers/leader/domestic/Domestic.h"
#include "careers/leader/government/Government.h"
#include "careers/leader/nukes/Nukes.h"
#include "careers/leader/office/BecomeLeaderModal.h"
#include "careers/leader/office/Office.h"
#include "careers/leader/wars/Wars.h"
#include "careers/leader/wonders/Wonders.h"
#include "careers/leader/year/LeaderSettingsModal.h"
#include "core/SecureGameData.h"
#include "core/actions/Telling.h"
#include "meta/lifepoints/LpUtils.h"
#include "player/Commands.h"
#include "player/Player.h"
#include "staticdata/DatabaseHelper.h"
#include "staticdata/ZtEvent.h"
#include "ui/gallery/Exhibits.h"

using namespace LeaderHelper;
using Telling::Modals;

namespace {

// Moves the player's nation to the figures of a throwaway NpcCountry of the wanted size, built
// with the nation's own name and government. Treasury, land and units go through the change
// helpers as differences, so a nation above the model shrinks to it as well.
void GrowTo(CountrySize size) {
    const NpcCountry model(Nation().name, size, Nation().currGovtStyleID);
    Nation().population = model.population;
    Nation().goods = model.goods * 10;
    ChangeTreasury(model.treasury - Nation().treasury);
    ChangeLand(model.landData.landSize - Nation().landData.landSize);
    Leader().ChangeMilitaryUnits(Nation(), model.militaryUnits - Nation().militaryUnits);
    // Comes after all stocks are set. The nation's own rank value is renewed before the ranking of
    // all nations.
    Nation().UpdateAllocations();
    Nation().UpdateCountryRankValue();
    Leader().UpdateCountryRankings();
}

// FoundNation isn't awaited, so GrowTo relies on the nation being there as soon as that call
// returns. Size 0 leaves a nation that exists already as it is.
void GiveNation(Player& player, Words& words) {
    // Capped at the top only: a 9 becomes LandData::maxLevel.
    const auto size = CountrySize(std::min(AsNumber(words.Next()), LandData::maxLevel));
    if (!HasNation()) Office::FoundNation("Upper Marlavia", "President", GovtStyleID::DEMOCRACY);
    if (size > CountrySize::TINY) GrowTo(size);
    FinishAction();
    player.AnswerAll();
}

// The life becomes a leader's, without a word.
template <auto OPEN> void AsLeader() {
    // Sets the life up by hand, as FoundNation would bring its own dialogs. leaderData has to
    // exist before Leader() and Nation() are used, and InitObjects comes once nation and tier are
    // in place.
    if (!HasNation()) {
        Life().leaderData = std::make_shared<LeaderData>();
        Leader().title = "President";
        Nation() = PlayerCountry("Upper Marlavia", GovtStyleID::DEMOCRACY);
        Life().currentTier2 = Tier2Type::LEADER;
        LeaderManager::InitObjects();
    }
    OPEN();
}

// Throws when the world has no other country.
NpcCountry& Neighbour() { return *Leader().npcCountries.at(0); }

// A war that already runs is kept. The modals of entering one are dropped, so that the exhibit
// shows just what is opened next.
void GoToWar() {
    if (!Nation().IsAtWar()) Wars::EnterWar(Neighbour(), Nation(), false);
    Modals().DropAllModals();
}

void ShowWar() {
    GoToWar();
    Wars::ShowWarStatusModal(Nation().warID);
}

// The true is what Surrender passes too: the player's side has lost.
void ShowDefeat() {
    GoToWar();
    Wars::HandleWarEnd(Leader().FindWar(Nation().warID), true);
}

void ShowTrade() {
    Neighbour().relations = 0;
    Diplomacy::TradeCountry(Neighbour().id);
}

// The value() throws when the database has no such event.
void ShowStory() {
    Account().ownedItems[LPItemType::ALL_SEEING_EYE] = true;
    EventsManager::instance->HandleEvent(DatabaseHelper::instance->GetEvent(EventType::NATION, {30}).value());
}

// An entry wrapped in AsLeader works from any life. The founding dialog is left bare, since it is
// for a life without a nation.
const Enlist<Exhibit> EXHIBITS = {
    {"Nation: year", AsLeader<[] { LeaderManager::instance->Advance(); }>, true},
    {"Nation: story", AsLeader<ShowStory>, true},
    {"Nation: found", [] { CreateBecomeLeaderModal(); }, true},
    {"Nation: settings", AsLeader<[] { Modals().Open<LeaderSettingsModal>(); }>, true},
    {"Nation: land", AsLeader<Domestic::ExpandLand>, true},
    {"Nation: amount", AsLeader<Domestic::AppeaseCitizens>, true},
    {"Nation: trade", AsLeader<ShowTrade>, true},
    {"Nation: governments", AsLeader<Government::ShowGovtStyleModal>, true},
    {"Nation: effects", AsLeader<Government::ShowBuffModal>, true},
    {"Nation: wonders", AsLeader<Wonders::ShowWonderModal>, true},
    {"Nation: targets", AsLeader<Nukes::ShowNukeListModal>, true},
    {"Nation: war", AsLeader<ShowWar>, true},
    {"Nation: defeat", AsLeader<ShowDefeat>, true},
};

const Enlist<Command> COMMANDS = {
    {"nation SIZE", "makes the player lead a nation, from 0 (just founded) to 4 (mega)", GiveNation},
    {"relations N", "sets those with every nation, from -20 to 20",
     [](Player&, Words& words) {
         // RelationsChange takes a difference: for 20, a nation at 5 gets 15.
         const int relations = AsNumber(words.Next(), -NpcCountry::MAX_RELATIONS);
         for (const auto& npc : Leader().npcCountries) npc->RelationsChange(relations - npc->relations);
         FinishAction();
     }},
};

const Enlist<Switch> SWITCHES = {
    SWITCH(LeaderManager, alwaysWar),
    SWITCH(LeaderManager, alwaysNpcWar),
    SWITCH(LeaderManager, alwaysTrade),
    SWITCH(LeaderManager, infiniteWar),
    SWITCH(LeaderManager, ignoreHappinessCheck),
    SWITCH(LeaderManager, skipWonderChecks),
    SWITCH(LeaderManager, canConquerAnyone),
    SWITCH(LeaderManager, instantNukeBuild),
};

}  // namespace
