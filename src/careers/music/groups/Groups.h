// The player's group: getting into one, who else is in it, and getting out.
#pragma once
#include "util/Guid.h"
#include "util/Task.h"

#include <memory>
#include <string>

struct ActionButtonWithDescData;
struct MusicGroup;
struct Person;

namespace MusicianUtils {

// Membership.cpp

// The player's group, or the ways into one.
void ShowGroups();
// In percent. A famous group's is drawn anew every time.
double CalcPlayerGroupJoinSuccessRate(const MusicGroup& group);
// Asks first.
Task<> LeaveGroup();
// What going solo costs: the record deal, and what the player knows only together with the others. For a question.
std::string GetGroupLossString();
// What a show that is booked loses without that member, or without them all: "Fame on stage: 20 → 3".
std::string GetLostFameString(Guid lostMember = {});
// The player goes solo, and keeps what the group has recorded. Tells nothing.
void HandleGroupLeave();

// Recruiting.cpp

inline constexpr int MAX_GROUP_SIZE = 10;
// A way to play with strangers, locked before 18: until then one plays alone, or with friends and family.
ActionButtonWithDescData WithStrangers(ActionButtonWithDescData way);
// One invitation, also into a group that is still being formed.
Task<> RecruitGroup(std::shared_ptr<MusicGroup> group);
// A friend's or relative's, in percent. It is drawn anew every time.
double CalcPersonRecruitSuccessRate(const Person& person);
void HandleGroupRecruitResult(MusicGroup& group, const std::shared_ptr<Person>& person, double successRate);

// Members.cpp. All of them do nothing for somebody who isn't in the player's group.

// Their sheet, with a way to kick them out.
void ShowGroupMember(const std::shared_ptr<Person>& person);
// The year's step: those who are nothing else to the player grow older here, and may die.
void GroupMembersAdvance();
// They have left the player's life, and so leave the group.
void HandleGroupMemberCutTies(const Person& person);
void HandleGroupMemberBecamePartner(Guid personId);
// What a question adds before somebody is parted from.
std::string GetLostMemberString(const Person& person);
// The dead stay members.
void UpdateGroupMemberDeathState(const Person& person);
// Whoever is under 18 has their family along on tour, and at a show: " with my mother and Ama's family", or nothing.
std::string WithGrownUps(const std::string& my);

}  // namespace MusicianUtils
