// Every question to the game's read-only database. Safe on any thread: it knows nothing of the life, and rolls with
// the dice of the thread that asks. What is given as a reference stays valid until the program ends.
//
// A question for one row throws std::out_of_range when there is none, unless its result is optional.
#pragma once
#include "careers/hero/PowerType.h"
#include "life/activities/work/Job.h"
#include "staticdata/EduLevel.h"
#include "staticdata/EverydayRows.h"
#include "staticdata/NameRows.h"
#include "staticdata/ZtEvent.h"
#include "util/BnSingletonManager.h"
#include "util/Task.h"

#include <optional>
#include <string>
#include <vector>

class DataService;
enum class HouseType;
// CareerRows.h
struct CriminalMission;
struct DB_FameSponsor;
struct DB_FamousAthlete;
struct DB_NETURAL_MOD_DATA;
struct DB_ProSportTeam;
struct VillainScenario;
// AssetRows.h
struct BoatType;
struct GenCarInfo;
struct GenHouseInfo;
namespace MusicianDB {
struct FamousArtist;
struct FamousGroup;
struct RecordLabel;
struct Song;
struct Venue;
}  // namespace MusicianDB

// Whom a life event must fit.
struct EventReader {
    int age = 0;
    int fameLevel = 0;  // For EventType::MUSICIAN only,
    int childAge = 0;   // for OLDER_CHILD,
    int staff = 0;      // and for CEO.
};

class DatabaseHelper : public BnSingletonManager<DatabaseHelper> {
public:
    using Texts = std::vector<std::string>;

    // The game's own database, which is opened once for the whole process.
    DatabaseHelper();
    explicit DatabaseHelper(DataService& ds);

    // Opens the file on a worker, so that no question has to wait for it. Fails with a message for the player.
    Task<> Open();

    // Names. A gender is "male" or "female", a country's name is found in any case.

    // Somebody new: a name, and a country where it is at home.
    DbPlayerData GetInitData();
    Name GetParentName(const std::string& nameSet, const std::string& lastName, const std::string& gender);
    // The surname as a man or a woman of the family bears it: Ivanov, Ivanova.
    std::string GetFamilySurname(const std::string& gender, const std::string& lastName, const std::string& country);
    // A given name from the people that the family belongs to: some countries have several.
    std::string GetFamilyGivenName(const std::string& gender, const std::string& lastName, const std::string& country);
    // These three come with some country where the name is at home, which need not be the one asked for.
    DbPlayerData GetName(const std::string& gender);
    DbPlayerData GetNameFromCountry(const std::string& gender, const std::string& country);
    DbPlayerData GetNameFromCountryID(const std::string& gender, int countryID);
    Name GetName(const std::string& gender, const std::string& country);
    // Given name and surname of whoever leads that company: it has one CEO, however often it comes up.
    std::string GetNameOfCeo(const std::string& company);

    // Countries

    // Sorted by name.
    const std::vector<RegionCountry>& GetCountries();
    std::string GetRandomCountry();
    int GetRandomCountryID();
    int GetCountryIDByCountryName(const std::string& name);
    // Null for a country that doesn't exist.
    const RegionCountry* GetRegionCountryByCountryID(int countryID);
    const RegionCountry* GetRegionCountryFromString(const std::string& countryNameString);
    const Region& GetRegion(const std::string& country);
    const Region& GetRegion(int countryID);
    // The body type of a country's people. An unknown country is reported, and gets any.
    std::string GetRaceString(const std::string& country);
    std::string GetPlayerAvatar(const std::string& gender, const std::string& country);

    // Jobs and education

    // Any job, or one that asks for a major, at the level that the history has reached in it or one above.
    Job GetJob(const WorkHistory& history);
    Job GetSpecJob(const WorkHistory& history);
    // A job that fits the education.
    Job GetJobByEdu(const EduLevel& edu);
    Job GetJob(const EduLevel& edu, int jobLevel);
    // The lowest rung of work that asks for no major, and is for that age.
    Job GetFirstJob(int age);
    int GenerateSalary(int salaryTier, int jobLevel);
    Company GenerateCompany();
    JobExpMap GetJobExpMap();
    OrderedMap<int, std::string> GetSpecializationMapping();
    // By level.
    const std::vector<EduLevel>& GetEdu();

    // Life events and phrases

    std::optional<ZtEvent> GetEvent(int eventType, const EventReader& reader);
    std::optional<ZtEvent> GetEventByRowID(int rowID);
    // Each key once, without its percent signs.
    const Texts& GetUniqueReplaceStrings();
    // What "%key%" may become. Empty for an unknown key.
    const Texts& GetPhrases(const std::string& key);

    // Everyday life

    InjuryEvent GetInjury();
    std::string GetDisease();
    QualityTime GetQualityTime(int age, bool generateCost);
    // These two are shuffled.
    std::vector<QualityTime> GetQualityTimes();
    std::vector<Gift> GetMiscGifts();
    Date GetDate(int tierID);
    LoveEvent GetLoveEvent(int age, std::optional<int> trigger = {});
    // One for that place, or for anywhere. That there is none is reported.
    std::optional<FriendEncounter> GetFriendEncounter(int age, bool isSchool, bool isJob);
    // By tier.
    const std::vector<Wedding>& GetWeddings();
    std::string GetZedevuDesc();
    std::string GetPetName();
    PetType GetPetType();
    PetPlay GetPetPlay();
    std::string GetPetDesc();
    // One of the names for that deed, each with its own sentence, or all of them.
    JailType GetJailType(int jailType);
    const std::vector<JailType>& GetJailTypes(int jailType);
    JailHangOut GetJailHangOut();
    // By tier.
    const std::vector<PlasticSurgery>& GetPlasticSurgery();
    Texts GetSocialAvatarPaths(const std::string& gender);

    // Careers, fame and sports. Where a number of rows is asked for, they are random ones and may be fewer.

    std::string GetRandomCompanyName();
    const Texts& GetProductTypeList();
    std::string GetRandomHeroName(PowerType type);
    std::string GetRandomVillainName(PowerType type);
    std::string GetRandomPower(PowerType type);
    const Texts& GetPowers(PowerType type);
    // One that isn't among the told, or else the one that was told first of them.
    VillainScenario GetVillainScenario(const std::string& rank, const std::vector<int>& told = {});
    Texts GetHeroAvatarPaths(const std::string& gender);
    std::string GetCriminalOrgName();
    CriminalMission GetCriminalMission();
    // One that isn't among the told titles, or else the one that was told first.
    CriminalMission GetCriminalMission(int difficulty, const Texts& told = {});
    Texts GetTopTuberNames();
    std::string GetRandomTuberName(bool topTuber);
    std::string GetSingleTopTuberName();
    const Texts& GetVidTypeList();
    std::string GetRandomVidType();
    std::string GetSponsor(int tier);
    std::vector<DB_FameSponsor> GetFameSponsors(int type, int numToGen);
    const DB_FameSponsor& GetFameSponsorByID(int id);
    Texts GetRandomSportTeamNames(SportType sportType, int numResults);
    std::vector<DB_ProSportTeam> GetProSportTeamNames(int leagueID, int teamCount);
    const DB_ProSportTeam& GetProSportTeamDBData(int id);
    // Shuffled.
    std::vector<DB_FamousAthlete> GetFamousAthleteData(SportType sportType);
    const std::vector<DB_NETURAL_MOD_DATA>& GetAllSportNeutralModData();
    const DB_NETURAL_MOD_DATA& GetSportNeutralModData(int id);

    // Houses and vehicles

    const std::vector<GenHouseInfo>& GetGenHouseInfo();
    int GetHouseIconID(HouseType houseType);
    std::string GetHouseIcon(int houseIconID);
    GenCarInfo GetGenCarInfo();
    std::string GetBoatName(int tier);
    std::string GetBoatBrand(int tier);
    const std::vector<BoatType>& GetAllBoatTypeData();
    const BoatType& GetBoatTypeDataByTypeID(int typeID);
    // The first kind of the tier, or null.
    const BoatType* GetBoatTypeDataByTier(int tier);
    // 0 propeller planes, 1 jets, else helicopters.
    std::string GetAircraftBrand(int type);
    std::string GetUseVehicleFlavorString(bool isAircraft, bool isPositive);

    // Music

    std::string GetBarName();
    const std::vector<MusicianDB::Venue>& GetPerformanceVenues();
    std::vector<MusicianDB::Venue> GetPerformanceVenuesByTier(int tier, int numResults);
    const std::vector<MusicianDB::FamousArtist>& GetFamousMusicians();
    const std::vector<MusicianDB::FamousArtist>& GetFamousMusiciansFromGroup(int groupId);
    const std::vector<MusicianDB::FamousArtist>& GetSoloFamousMusicians();
    const std::vector<MusicianDB::FamousGroup>& GetFamousMusicianGroups();
    const std::vector<MusicianDB::Song>& GetSongs();
    const std::vector<MusicianDB::RecordLabel>& GetRecordLabels();
    std::vector<MusicianDB::RecordLabel> GetRecordLabelsByTier(int tier, int numResults);
    const Texts& GetMusicianRandomSongs();
    const Texts& GetMusicianRandomNames();
    const Texts& GetMusicianRandomGroupNames();

private:
    DataService& ds;
};
