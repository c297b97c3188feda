// What a professional looks at between matches.
#include "player/Sightseer.h"

namespace {

const Sight OF_AN_ATHLETE[] = {
    {"Career", "Career", {"View Team", "tabButtons=Members", "memberList.*.modifiersBtn"}},
    {"Career", "Career", {"skillsBtn", "modifiersBtn"}},
    {"Career", "Career", {"statsBtn"}},
    {"Career", "Career", {"skillsBtn", "positionInfoBtn"}},
    {"Career", "Career", {"awardsIconBtn"}},
};

const Sight OF_A_COACH[] = {
    {"Career", "Manage", {"trainingSlider.infoBtn"}},
    {"Career", "Career", {"awardsIconBtn"}},
    {"Career", "Manage", {"membersBtn", "memberList.*.modifiersBtn"}},
};

const Enlist<Habit> HABITS = {{{"athlete"}, "looks at its team and its awards", MakeSightseer<OF_AN_ATHLETE>},
                              {{"coach"}, "looks at its budget and its players", MakeSightseer<OF_A_COACH>}};

}  // namespace
