// The one place that knows every record of a life and of the account. Only the code that saves includes it.
//
// A new record that GameData only declares: include its header below.
// A new record that is held by a pointer to its base: also name it in SavedKinds.
#pragma once
#include "core/GameData.h"
#include "core/SecureGameData.h"
#include "core/WorldData.h"
#include "life/activities/Job.h"
#include "life/assets/ResidenceData.h"
#include "life/character/AvatarData.h"
#include "life/character/BodyData.h"
#include "life/character/OtherSkills.h"
#include "life/people/Child.h"
#include "life/people/Friend.h"
#include "life/people/Parent.h"
#include "life/people/Partner.h"
#include "life/people/PersonStatus.h"
#include "life/people/Pet.h"
#include "life/people/Sibling.h"
#include "save/json/Shapes.h"
#include "staticdata/EduLevel.h"
#include "staticdata/EverydayRows.h"
#include "staticdata/NameRows.h"

// Files name them as they are named here, so renaming one makes old saves unreadable.
using SavedKinds = json::Kinds<Person, Parent, Sibling, Friend, Partner, Child,  //
                               OtherSkills, PlayerOtherSkills,                   //
                               HeaderEventLogData, TextEventLogData, FooterEventLogData>;
