// Wars: how they begin (Entering.cpp), are fought and end (Fighting.cpp), and what the player can do in one
// (CountryWarStatusModal.cpp).
#pragma once
#include "util/Guid.h"
#include "util/Task.h"

#include <memory>
#include <string>

struct Country;
struct LeaderData;
struct WarData;

namespace Wars {

Task<> DeclareWar(Guid targetID);
// Begins a war, or draws the one at peace into the other's. Nothing happens when both are at war.
void EnterWar(Country& attacker, Country& attacked, bool playerDeclared);
// After a nation has joined: a fifth makes it a world war.
void CheckWorldWar(WarData& war);
void RollNpcWar();

void HandleWarAdvance();
// Pays the spoils, sends the armies home and forgets the war, all at once. Then it tells of it.
void HandleWarEnd(std::shared_ptr<WarData> war, bool isSurrender);
// "Victory would cost about 260 of your units. Defeat could cost your whole army, 60% of land, people and goods, and
// 30% of the treasury." No figure may be taken for the odds. Where it forecasts a defeat, it speaks of no victory. The
// arguments are the units of the player's nation, its allies and the enemy.
std::string PriceOfWar(double own, double allied, double theirs);
// The most that it can take from the player's nation, a line each.
std::string PriceOfSurrender(WarData& war);
// Asks whether the beaten nation is conquered or spared, when that is still open.
Task<> OfferConquest();
void HandleConquest(Guid beatenID);
std::string GetWarResultFlavorText(double power1, double power2);
// What each year of the player's war does to the citizens' happiness.
int CalcYearlyMood();
// War wears the citizens down.
void HandleWarBuffs();
// Makes nations and wars agree on who fights where. A war that has lost a whole side is over.
void FixWars(LeaderData& world);

// Does nothing for a war that is over.
void ShowWarStatusModal(Guid warID);

}  // namespace Wars
