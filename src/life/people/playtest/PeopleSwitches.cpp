// What `switch` can force or forbid among people.
#include "life/people/SocialManager.h"
#include "player/Commands.h"

// The rows name the members themselves, so a flag renamed in SocialManager must be renamed here
// too. The gallery's encounter also sets alwaysEncounterFriend for a moment, but puts back what it
// found, so a choice made through this table outlasts it.
const Enlist<Switch> SWITCHES = {
    SWITCH(SocialManager, disableRelationshipDeaths),
    SWITCH(SocialManager, parentsInstaDie),
    SWITCH(SocialManager, partnerInstaDie),
    SWITCH(SocialManager, childInstaDie),
    SWITCH(SocialManager, petInstaDie),
    SWITCH(SocialManager, alwaysBaby),
    SWITCH(SocialManager, alwaysSex),
    SWITCH(SocialManager, alwaysMatch),
    SWITCH(SocialManager, alwaysSibling),
    SWITCH(SocialManager, skipSocialEnergyChecks),
    SWITCH(SocialManager, skipNPCSpendTime),
    SWITCH(SocialManager, confessAlwaysSucceeds),
    SWITCH(SocialManager, alwaysEncounterFriend),
    SWITCH(SocialManager, alwaysFriend),
    SWITCH(SocialManager, alwaysEncounterLove),
    SWITCH(SocialManager, skipWeddingCheck),
    SWITCH(SocialManager, easyMaxCloseness),
};
