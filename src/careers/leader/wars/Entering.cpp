// How wars begin, and how they draw others in.
#include "careers/leader/LeaderHelper.h"
#include "careers/leader/LeaderManager.h"
#include "careers/leader/wars/Wars.h"
#include "core/actions/Telling.h"
#include "ui/AudioManager.h"
#include "ui/modal/BasicModal.h"

using namespace LeaderHelper;
using namespace ZtUtils;
using Telling::Modals;

namespace Wars {
namespace {

// Whole rolls, each year.
constexpr int npcWarPlayerRate = 40, npcWarNpcRate = 15;
// An NPC nation with relations of -15 or lower may attack the player.
constexpr int HOSTILE_RELATIONS = -15;
// Counted over both sides together, so three against two is enough.
constexpr int WORLD_WAR_NATIONS = 5;
// A factor on the available units, not a number of them: whoever enters a war here sends
// everything at hand.
constexpr double ALL_UNITS = 1;

// It may wait behind the news of another war, and then one of the two has been conquered.
struct AttackNews : BasicModal {
    // Ids are kept instead of references, as either nation may be gone by the time this is shown.
    // Build it after the attacker has joined the war, since its warID is copied here.
    AttackNews(const Country& attacker, const Country& attacked)
        : warID(attacker.warID), attackerID(attacker.id), attackedID(attacked.id) {}

    // What was true on opening may not be when the turn comes, so the war and both nations are
    // looked up again here, and stale news closes itself.
    void OnShow() override {
        const bool isTrue = HasNation() && Leader().FindWar(warID) && Leader().FindCountry(attackerID) &&
                            Leader().FindCountry(attackedID);
        if (!isTrue) Close();
    }

    Guid warID, attackerID, attackedID;
};

void TellOfAttack(const Country& attacker, const Country& attacked, const char* title, const std::string& news,
                  const char* icon) {
    Modals()
        .Open<AttackNews>(Turn::NORMAL, attacker, attacked)
        ->UpdateModal({title, news, icon, {{OKAY}}, {.bkgColor = Colors().militaryColor}});
}

std::string NamesOf(const WarAlliance& side) { return BoldText(side.GetCountryNames(Leader())); }

// The nation must be at war: `at` throws when no war has its warID.
WarData& WarOf(const Country& nation) { return *Leader().warHistory.at(nation.warID); }

// True when the player was told why not.
bool RefuseWar(const NpcCountry& target) {
    const PlayerCountry& nation = Nation();
    // Two nations that are both at war can't be brought together, as each belongs to one war.
    // Units at hand are only asked for when both are at peace, because joining an ongoing war is
    // allowed without them.
    if (nation.IsAtWar() && target.IsAtWar())
        Tell("Different Wars",
             fmt::format("{} and {} are already fighting their own wars!", NationName(), target.GetDispName()), "tank",
             Colors().militaryColor);
    else if (!nation.IsAtWar() && !target.IsAtWar() && nation.availableUnits <= 0)
        Tell("No Units", NationName() + " does not have any <b>available units</b> to start a war right now...",
             "military", Colors().militaryColor);
    else return false;
    return true;
}

// A paragraph with the units of both sides, which are green unless the enemy has more, and one with the price.
std::string UnitsAndPrice(double own, double allied, double theirs) {
    // A tie counts as good: 100 own and 50 allied units against 150 show both figures in green.
    const double ours = own + allied;
    return fmt::format("<b>Units on your side:</b> {}\n<b>Against you:</b> {}\n\n{}",
                       StringConditionColor(NumbersWithCommas(ours), ours >= theirs),
                       StringConditionColor(NumbersWithCommas(theirs), ours >= theirs),
                       PriceOfWar(own, allied, theirs));
}

// Somebody who fights the player's target alone, and would rather have that than the player for a friend.
std::shared_ptr<NpcCountry> FindTurncoat(WarData& war, const Country& target) {
    // Ask this before anybody joins or leaves, since it only holds while the war is one against
    // one. The front entry of the side without the target is then its only opponent.
    if (!war.is1v1()) return nullptr;
    const auto lone =
        Leader().FindNpcCountry(war.GetAllianceWithoutCountry(target).countryUnitsAliveDict.front().first);
    return lone && lone->IsAdversary() ? lone : nullptr;
}

// For somebody at peace, about a war of others.
std::string JoiningQuestion(const NpcCountry& target) {
    WarData& war = WarOf(target);
    const WarAlliance &enemies = war.GetAllianceWithCountry(target), &others = war.Other(enemies);
    const auto turncoat = FindTurncoat(war, target);
    // A turncoat leaves the player alone and strengthens the enemy. It is counted with its
    // militaryUnits and not with those alive in the war, because leaving a side makes the whole
    // army available again before it joins the other.
    const double allied = turncoat ? 0 : others.GetCurrUnits();
    const double theirs = enemies.GetCurrUnits() + (turncoat ? turncoat->militaryUnits : 0);
    return fmt::format("There is an ongoing war of {0} against {1}. Declaring war now on {2} will {3}.\n\n{4}",
                       NamesOf(enemies), NamesOf(others), target.GetDispName(),
                       turncoat ? fmt::format("make {} join the enemy, as they dislike you", NamesOf(others))
                                : fmt::format("ally {} with {}", NationName(), NamesOf(others)),
                       UnitsAndPrice(Nation().availableUnits, allied, theirs));
}

// There are three cases: the player is at war and the target joins the enemy, the target is at war
// and the player joins its opponents, or both are at peace and a new war begins.
std::string WarQuestion(const NpcCountry& target) {
    const PlayerCountry& nation = Nation();
    if (nation.IsAtWar()) {
        WarData& war = WarOf(nation);
        const WarAlliance &ours = war.GetAllianceWithCountry(nation), &theirs = war.Other(ours);
        // Only the units already sent count as the player's own here; those at home don't take
        // part by themselves.
        const double own = ours.countryUnitsAliveDict.at(nation.id);
        return fmt::format(
            "{} is already at war with {}! Declaring war on {} will result in them joining the enemy alliance.\n\n{}\n"
            "<i>Your units at home only join as reinforcements.</i>",
            NationName(), NamesOf(theirs), target.GetDispName(),
            UnitsAndPrice(own, ours.GetCurrUnits() - own, theirs.GetCurrUnits() + target.militaryUnits));
    }
    if (target.IsAtWar()) return JoiningQuestion(target);
    return fmt::format(
        "Are you sure you want to declare war on {}? This will significantly drop your relations with the "
        "nation.\n\n{}",
        target.GetDispName(), UnitsAndPrice(nation.availableUnits, 0, target.availableUnits));
}

// Gives the news of it.
std::string JoinOngoingWar(Country& attacker, Country& attacked, bool playerDeclared) {
    // Exactly one of the two must be at war. The newcomer joins whoever fights that member,
    // whichever of them attacked: if A fights B, then C attacking A joins B, and D attacked by A
    // joins B too.
    Country &member = attacker.IsAtWar() ? attacker : attacked, &newcomer = attacker.IsAtWar() ? attacked : attacker;
    WarData& war = WarOf(member);
    WarAlliance& side = war.GetAllianceWithoutCountry(member);
    // Taken before the newcomer joins, or the news would name it among those whom it joins.
    const std::string names = NamesOf(side), units = BoldText(NumbersWithCommas(newcomer.militaryUnits));
    // Only the player, declaring war from peace, can drive a nation to the other side. It has to
    // be found while the war still has one nation on each side.
    const auto turncoat = playerDeclared && &newcomer == &attacker ? FindTurncoat(war, member) : nullptr;

    // The turncoat leaves first. That empties the side, so JoinWar names it after the newcomer and
    // starts its totalUnits from zero, and it frees the turncoat's units to be sent again below.
    if (turncoat) side.LeaveAlliance(*turncoat);
    side.JoinWar(war.warID, newcomer, ALL_UNITS);
    if (turncoat) {
        war.Other(side).JoinWar(war.warID, *turncoat, ALL_UNITS);
        return fmt::format(
            "{0} declared war on {1}!\n\nHowever, due to its {2} with {3}, they have joined the enemy forces against "
            "{0}!",
            attacker.GetDispName(), attacked.GetDispName(), StringRed("relations"), turncoat->GetDispName());
    }
    if (&newcomer == &attacked)
        return fmt::format(
            "{} has declared war on {}, resulting in them joining {} in the ongoing war, bringing {} "
            "military units!",
            attacker.GetDispName(), attacked.GetDispName(), names, units);
    return fmt::format("{} has declared war on {}, joining {} in the ongoing war with {} military units!",
                       attacker.GetDispName(), attacked.GetDispName(), names, units);
}

// The id is set before anybody joins, as JoinWar copies it into each nation. The attacker is
// alliance1, which also wins a tie in units.
void BeginWar(Country& attacker, Country& attacked) {
    const auto war = std::make_shared<WarData>();
    war->warID = Guid::NewGuid();
    war->alliance1.JoinWar(war->warID, attacker, ALL_UNITS);
    war->alliance2.JoinWar(war->warID, attacked, ALL_UNITS);
    Leader().warHistory[war->warID] = war;
}

void RollAttackOnPlayer() {
    const auto attacker = GetRandomNpcCountry();
    // Hostile nations already in a war are left out. The player may be at war, and then the
    // attacker joins the enemy.
    const bool mayAttack = !Nation().HasEffect(MiscCountryEffectID::CANNOT_BE_ATTACKED) &&
                           attacker->relations <= HOSTILE_RELATIONS && !attacker->IsAtWar();
    if (LeaderManager::instance->alwaysWar || (mayAttack && HandleWholeRoll(npcWarPlayerRate)))
        EnterWar(*attacker, Nation(), false);
}

void RollWarOfOthers() {
    auto attacker = GetRandomNpcCountry(), attacked = GetRandomNpcCountry();
    // Without the switch, one nation of size MEGA among the two is enough to prevent the war.
    const bool breaksOut =
        LeaderManager::instance->alwaysNpcWar ||
        (HandleWholeRoll(npcWarNpcRate) && std::max(attacker->size, attacked->size) < CountrySize::MEGA);
    // Both draws are independent and may give the same nation.
    if (!breaksOut || attacker == attacked) return;
    // The one with more available units attacks: with 300 against 500 drawn, the two change
    // places.
    if (attacker->availableUnits <= attacked->availableUnits) std::swap(attacker, attacked);
    EnterWar(*attacker, *attacked, false);
}

}  // namespace

// Asks the player first and acts on a yes. The target is passed by id, so that it can be looked up
// again after the wait.
Task<> DeclareWar(Guid targetID) {
    const auto target = Leader().FindNpcCountry(targetID);
    if (!target || RefuseWar(*target)) co_return;
    const Guid nationID = Nation().id;
    const auto question =
        Modals().CreateGenericYesNoModal({.title = Nation().IsAtWar() || target->IsAtWar() ? "At War" : "War",
                                          .description = WarQuestion(*target),
                                          .imagePath = "missile",
                                          .yesText = "Declare War",
                                          .noText = "Never Mind",
                                          .isDangerous = true});
    // The world may change while the question is open: the nation may no longer be led, the target
    // may be gone, or either may have entered a war. Hence all conditions are tested again.
    if (!co_await question || !Leads(nationID) || !Leader().FindNpcCountry(targetID) || RefuseWar(*target)) co_return;

    // Twice the maximum takes even the best relations from MAX_RELATIONS down to its negative.
    target->RelationsChange(-2 * NpcCountry::MAX_RELATIONS);
    EnterWar(Nation(), *target, true);
    // Comes after EnterWar, because the buffs depend on the player being at war.
    HandleWarBuffs();
    FinishAction();
}

// Does nothing when both are at war. The player is recognised by address, so pass Nation() itself
// and not a copy.
void EnterWar(Country& attacker, Country& attacked, bool playerDeclared) {
    if (attacker.IsAtWar() && attacked.IsAtWar()) return;
    const bool hasPlayer = &attacker == &Nation() || &attacked == &Nation();
    // Has to be read before the joining below, after which the player is at war in either case.
    const bool playerEnters = hasPlayer && !Nation().IsAtWar();
    if (attacker.IsAtWar() || attacked.IsAtWar()) {
        const std::string news = JoinOngoingWar(attacker, attacked, playerDeclared);
        Log(news);
        TellOfAttack(attacker, attacked, "A New Challenger", news, "war_ally");
    } else {
        BeginWar(attacker, attacked);
        Log(fmt::format("{} attacked {}! War has been declared!", attacker.GetDispName(), attacked.GetDispName()));
        TellOfAttack(attacker, attacked, "War",
                     fmt::format("{}\n\n{} has declared war on {}!", ReplaceStrings("%war_start_sauce%"),
                                 attacker.GetDispName(), attacked.GetDispName()),
                     "missile");
    }
    // Both nations share one war by now, so the attacker's leads to it even if only the other was
    // fighting before.
    CheckWorldWar(WarOf(attacker));
    // Counts only the step from peace to war; an NPC nation drawn into the player's war adds
    // nothing.
    if (playerEnters) {
        Leader().warCount++;
        AudioManager::instance->SelectBGM();
    }
    if (hasPlayer) ShowWarStatusModal(attacker.warID);
}

void CheckWorldWar(WarData& war) {
    LeaderData& leader = Leader();
    // A war gets its number once, however many join later. The first is number 1, as the counter
    // rises before it is read.
    if (!war.isWorldWar() && war.CountNations() >= WORLD_WAR_NATIONS) {
        war.worldWarNumber = ++leader.worldWarCount;
        const std::string news = fmt::format(
            "The war has escalated into a <b>world war</b> between <b>{}</b> and "
            "<b>{}</b>!\n\nThis is officially the beginning of <b>World War {}!</b>",
            war.alliance1.allianceName, war.alliance2.allianceName, war.worldWarNumber);
        Log(news);
        Tell("World War", news, "world_war", Colors().militaryColor);
    }
    // What follows are the player's own records. They stand outside the block above because the
    // player may join a war that is a world war already.
    if (!war.Has(leader.country)) return;
    leader.nationsInvolvedLargestWar = std::max(leader.nationsInvolvedLargestWar, war.CountNations());
    // The exchange sets the flag and gives its old value, so each such war is counted once.
    if (war.isWorldWar() && !std::exchange(war.isPlayerWorldWar, true)) leader.playerWorldWarCount++;
}

void RollNpcWar() {
    RollAttackOnPlayer();
    RollWarOfOthers();
}

}  // namespace Wars
