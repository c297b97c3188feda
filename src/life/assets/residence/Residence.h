// The one way in which the player's home changes, and the rules of who lives in it.
#pragma once
#include "life/assets/renting/PropertyRentalContract.h"
#include "life/assets/residence/ResidenceData.h"

struct Succession;

namespace Homes {

// A rental comes with its contract, the own and the parents' house with the house. The family comes along as far as
// there is room. With `showModal` it is told, shown and saved.
void SetResidence(ResidenceType type, LeasePtr lease, HousePtr house, bool showModal);
// For whatever reason: it is told, shown and saved.
inline void BecomeHomeless() { SetResidence(ResidenceType::HOMELESS, nullptr, nullptr, true); }
// The estate agent's offers stay behind, too.
void HandleEmigrateResidenceData();
void ShowHomelessModal();

// Gives a life its first home, if it has none yet.
void SetInitialResidence(GameData& life);
// An heir lives where the family lived at that time, or in a new home if that was abroad.
void SetResidenceForChildGeneration(const Succession& succession);

// The partner and the children who haven't left move in, as far as there is room.
void HouseTheFamily(GameData& life);
// The dead give up their places, and those who wait take what has become free. In the parents' house live also the
// brothers and sisters who aren't grown.
void UpdateHousehold(ResidenceData& home);
// "Home full" in red where one more child would have no bed, or nothing.
std::string FullHomeText();
// Bedrooms for the partner and the dependent children.
int GetNeededRoom();
// " with your family", " and your partner" or nothing.
std::string CompanyText(std::string_view opening);
// "Ama and Kofi live with your aunt now.": the brothers and sisters who aren't grown, when both parents are dead and
// the player has a home of their own. Or nothing.
std::string AuntText(std::string_view whose);
// The same when the family's house has become the player's. A parent who is still alive takes them along: "Your father
// and Ama live nearby now."
std::string FamilysNewHomeText(std::string_view whose);
// In the diary.
void TellOfAunt();

}  // namespace Homes
