/*
 * Rolls single villains, and turns the presence that villains have in the world into a threat
 * level, a remark, a colour and a cap on their power. A villain's power type comes first, then a
 * name to fit it, and the name settles power and face. Both the threat level and the remark come
 * from one table.
 */
#include "careers/hero/villains/Villain.h"

#include "staticdata/DatabaseHelper.h"
#include "ui/Theme.h"
#include "util/ZtUtils.h"
#include "util/ZtUtils/Steady.h"

using namespace ZtUtils;

namespace {

constexpr std::array VILLAIN_AVATARS = {"villain1",   "villain2",  "villain3",  "villain4", "villain5",
                                        "villain6",   "villain7",  "villain8",  "villain9", "villain10f",
                                        "villain10m", "villain11", "villain12", "villain13"};
constexpr int LEAST_MAX_POWER = 2000, MOST_MAX_POWER = 10'000, POWER_PER_PRESENCE = 100;

// The rows must stay in rising order, since the first that fits is taken. The limits are
// inclusive: 20 is still "Safe", 21 is "Unsafe".
constexpr struct Threat {
    int upTo;
    const char *level, *remark;
} THREATS[] = {
    {20, "Safe", "The world is peaceful... for now"},
    {40, "Unsafe", "The villains have gained a presence"},
    {80, "Dangerous", "Villain groups are slowly gathering"},
    {90, "Critical", "Evil has taken over the world. The situation is grim"},
    {100, "Armageddon", "The stores have stopped selling calendars"},
};

const Threat& ThreatOf(int presence) {
    // The search ends before the last row, so a presence above 100 gets that row instead of the
    // end of the table.
    return *std::find_if(THREATS, std::end(THREATS) - 1, [&](const Threat& threat) { return presence <= threat.upTo; });
}

}  // namespace

Villain Villain::Create(int powerLevel) {
    DatabaseHelper& database = *DatabaseHelper::instance;
    Villain villain{.powerLevel = powerLevel, .powerType = RandomEnumValue<PowerType>()};
    villain.villainName = database.GetRandomVillainName(villain.powerType);
    // Who returns has the same power and face.
    villain.powerString = GetSteadyFromList(database.GetPowers(villain.powerType), villain.villainName);
    villain.avatarPath = GetSteadyFromList(VILLAIN_AVATARS, villain.villainName + "'s costume");
    villain.rank = CalculateRank(powerLevel);
    return villain;
}

void WorldStats::CalculateThreatLevel() { threatLevel = ThreatOf(villainWorldPower).level; }

int WorldStats::ChangeVillainWP(int change) {
    // Returns what really changed: at 95, a change of 10 stops at 100 and gives 5.
    const int before = std::exchange(villainWorldPower, std::clamp(villainWorldPower + change, 0, MAX_PRESENCE));
    CalculateThreatLevel();
    return villainWorldPower - before;
}

int WorldStats::GetMaxVillainPowerLevel() const {
    const int presence = std::clamp(villainWorldPower, 0, MAX_PRESENCE);
    // A presence of 37 gives 5700, which becomes 6000. From 80 on the cap stays at 10,000.
    return RoundToInt(std::min(LEAST_MAX_POWER + presence * POWER_PER_PRESENCE, MOST_MAX_POWER) / 1000.0) * 1000;
}

std::string WorldStats::GetRemark() const { return ThreatOf(villainWorldPower).remark; }

Color WorldStats::GetColor() const {
    return ColorFromGradient(Colors().badGradient, villainWorldPower / double(MAX_PRESENCE));
}
