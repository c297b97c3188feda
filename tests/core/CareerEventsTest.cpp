// The stories of a professional athlete are for nobody else.
#include "careers/sports/playtest/Coaches.h"
#include "careers/sports/playtest/Professionals.h"
#include "core/EventsManager.h"
#include "staticdata/EventType.h"
#include "support/LifeTest.h"

using testing::AllOf;
using testing::Contains;
using testing::Not;

namespace {

using CareerEvents = LifeTest;

// The athlete's stories must replace the general ones: a choice that merely added them would pass
// the first matcher and fail the second.
TEST_F(CareerEvents, OfAProfessionalAthleteTakeThePlaceOfTheGeneralOnes) {
    SetAge(25);
    MakeProAthlete(SportLeagueType::PREMIER, 50);
    EXPECT_THAT(EventsManager::instance->PickEventTypes(),
                AllOf(Contains(EventType::ATHLETE), Not(Contains(EventType::GENERAL))));
}

TEST_F(CareerEvents, OfTheirCoachAreTheGeneralOnes) {
    SetAge(25);
    // Same league and same age as the athlete above, so only the role makes the difference.
    MakeProCoach(SportLeagueType::PREMIER);
    EXPECT_THAT(EventsManager::instance->PickEventTypes(),
                AllOf(Contains(EventType::GENERAL), Not(Contains(EventType::ATHLETE))));
}

}  // namespace
