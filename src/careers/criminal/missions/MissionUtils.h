// What missions are offered to an organization, and what it takes to bring one off.
#pragma once
#include <memory>
#include <string>
#include <vector>

struct CriminalEmpire;
struct CriminalMission;

namespace MissionUtils {

// Two easy ones, two of the middle and a hard one, none of them twice. The past ones, by their titles, come last.
std::vector<std::shared_ptr<CriminalMission>> GenerateMissionList(std::vector<std::string> past = {});
void NoteAsPast(std::vector<std::string>& past, const CriminalMission& mission);
bool MeetsMissionRequirement(const CriminalEmpire& empire, const CriminalMission& mission);
int CalculateMissionNotorietyGain(int difficulty);
bool DrawsTooMuchAttention(const CriminalEmpire& empire, const CriminalMission& mission);
// Whether it would take the organization to the height of its notoriety.
bool BringsThePolice(const CriminalEmpire& empire, const CriminalMission& mission);
// In percent: a little under even for those who just qualify, and more the more strength they have to spare.
int RollSuccessRate(const CriminalEmpire& empire, const CriminalMission& mission);
// What a failure costs: happiness, and some of the goons that the mission asks for.
inline constexpr int MOST_HAPPINESS_LOST = 10;
int RollGoonsLost(const CriminalMission& mission);
int GetMostGoonsLost(const CriminalMission& mission);

}  // namespace MissionUtils
