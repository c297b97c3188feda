// The one place that knows every record of a life and of the account. Only the code that saves includes it.
//
// A new record that GameData only declares: include its header below.
// A new record that is held by a pointer to its base: also name it in SavedKinds.
#pragma once
#include "core/GameData.h"
#include "core/SecureGameData.h"
#include "core/WorldData.h"
#include "life/character/OtherSkills.h"
#include "life/character/avatar/AvatarData.h"
#include "life/character/body/BodyData.h"
#include "life/people/PersonStatus.h"
#include "life/people/children/Child.h"
#include "life/people/family/Parent.h"
#include "life/people/family/Sibling.h"
#include "life/people/friends/Friend.h"
#include "life/people/love/Partner.h"
#include "life/people/pets/Pet.h"
#include "save/json/Shapes.h"
#include "staticdata/EduLevel.h"
#include "staticdata/EverydayRows.h"
#include "staticdata/NameRows.h"

// School and work
#include "life/activities/work/Job.h"

// Free time
#include "life/activities/hobbies/PlayerGymData.h"

// Contracts
#include "life/assets/contracts/Contract.h"

// Homes
#include "life/assets/houses/House.h"
#include "life/assets/renting/PropertyRentalContract.h"
#include "life/assets/residence/ResidenceData.h"
#include "life/assets/residence/ResidenceHistoryData.h"

// Vehicles
#include "life/assets/vehicles/Vehicle.h"

// Fame
#include "life/fame/FamousPerson.h"
#include "life/fame/socialmedia/SocialMediaData.h"
#include "life/fame/sponsors/SponsorContracts.h"

// Achievements, life points and the tutorial
#include "meta/lifepoints/LPItemType.h"
#include "meta/tutorial/FTUEScreenType.h"
#include "progression/achievements/Achievement.h"

// Chief executive
#include "careers/ceo/CEO.h"
#include "careers/ceo/Company.h"

// Video creator
#include "careers/creator/TuberData.h"

// Crime boss
#include "careers/criminal/CriminalData.h"

// Super hero
#include "careers/hero/HeroData.h"

// Leader
#include "careers/leader/LeaderData.h"

// Music
#include "careers/music/MusicianData.h"
#include "careers/music/awards/MusicAward.h"
#include "careers/music/charts/CoverSong.h"
#include "careers/music/gigs/Gig.h"
#include "careers/music/groups/MusicGroup.h"
#include "careers/music/labels/RecordLabel.h"
#include "careers/music/tours/MusicTour.h"

// Sports
#include "careers/sports/SavedSports.h"

// Files name them as they are named here, so renaming one makes old saves unreadable.
// clang-format off
using SavedKinds = json::Kinds<
    // People
    Person, Parent, Sibling, Friend, Partner, Child, OtherSkills, PlayerOtherSkills,
    // Contracts
    Contract, PerpetualContract, OneTimeContract,
    // Homes
    PropertyRentalContract,
    // Vehicles
    Boat, Aircraft,
    // Fame
    FamousPerson, SponsorSlotContract, SponsorReq, SponsorStatReq, SponsorT2Req, SponsorFameReq,
    // Chief executive
    CEO,
    // Video creator
    TuberData,
    // Crime boss
    CriminalData,
    // Super hero
    HeroData, Sidekick,
    // Leader
    LeaderData, NpcCountry,
    // Music
    MusicianData, Song, CoverSong, MusicPerformance, Gig,
    // Sports
    PlayerSportsData, BasketballTeam, SoccerTeam, Athlete, FamousAthlete, SportCoach, BigMatchData,
    LeagueBigMatchQualificationTracker, NationalBigMatchQualificationTracker,
    ProSportTeamContract, ProTeamCoachContract, SportTeamSponsorOffer, AthleteTradeContract,
    NeutralModifier, ArbitrarySportModifier, PlaystyleModifier, SportSkillModifier,
    PassingFocusMod, OffensiveMod, DefensiveMod, SynergisticMod, UnderDogsMod, OverdogsMod, HighStakesRisersMod,
    HealthcareConnectsMod, UnderpaidMod,
    // The diary
    HeaderEventLogData, TextEventLogData, FooterEventLogData>;
// clang-format on
