// The rules of inheritance: what passes from a life that has ended to its child.
#pragma once
#include <string>

struct AvatarData;
struct Child;
struct Succession;

namespace GenerationsHelper {

// An heir begins as a child, however old it has become.
inline constexpr int MAX_START_AGE = 15;

bool CheckInheritanceCloseness(const Child& child);
// Vehicles and houses ask for a point less.
bool IsCloseEnoughToInherit(const Child& child);
// Whether the current special career has something for this child to take over, closeness aside, and what: "Company",
// or how much of it.
bool CheckCanInherit(const Child& child);
std::string GetT2InheritString(const Child& child);
// Debts pass whole, money by closeness.
int GetInheritancePct(const Child& child, double oldMoney);

// What the child would get if the life ended now.
std::string GetMaxInheritanceDispString(const Child& child);
// "Inherit Homes, Cars and Company", and what it is not close enough for. Nothing where there is neither.
std::string GetAssetsInheritString(const Child& child);

// Steps of a succession. Each tells in the diary what it passed on.
void InheritFortune(const Succession& succession);
void InheritMusicSkills(const Succession& succession);
void InheritTraits(const Succession& succession);

// How somebody looked at an earlier age. The same face always gives the same answer.
AvatarData AvatarAtAge(AvatarData avatar, int age);

}  // namespace GenerationsHelper
