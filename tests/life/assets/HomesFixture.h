// A grown-up, and houses made to measure.
#pragma once
#include "core/GameController.h"
#include "core/SecureGameData.h"
#include "life/assets/AssetManager.h"
#include "life/assets/HomeManager.h"
#include "life/assets/haunted/Haunting.h"
#include "life/assets/homeless/Homelessness.h"
#include "life/assets/houses/Buying.h"
#include "life/assets/houses/HouseDetailsModal.h"
#include "life/assets/houses/HouseUtils.h"
#include "life/assets/houses/Owning.h"
#include "life/assets/parties/Parties.h"
#include "life/assets/renting/Renting.h"
#include "life/assets/residence/Moving.h"
#include "life/assets/residence/Residence.h"
#include "life/assets/vehicles/Vehicle.h"
#include "life/character/body/BodyData.h"
#include "life/people/FamilyTest.h"
#include "meta/lifepoints/LPItemType.h"
#include "progression/achievements/AchievementManager.h"
#include "save/SaveDataManager.h"
#include "staticdata/AssetRows.h"
#include "staticdata/DatabaseHelper.h"
#include "ui/tabs/TabManager.h"
#include "util/Rounding.h"

using namespace Homes;
using enum ResidenceType;

// Base for tests about homes, with an adult of 30 who can't die by chance and dialogs that wait
// for an answer. The helpers write straight into the life or call SetResidence, so a test can
// begin in the situation it needs.
struct HomesTest : FamilyTest {
    HomesTest() {
        SetAge(30);
        EventsManager::instance->disableRandomDeath = true;
        player.answers = Player::Answers::ASK;
    }

    static ResidenceData& Home() { return *Life().residenceData; }
    // The generated house varies, so size, price and tax are overwritten with fixed values that
    // tests can calculate with.
    static HousePtr MakeHouse(int bedrooms, bool isHaunted = false) {
        const HousePtr house = HouseUtils::GenerateHouse(HouseType::COTTAGE, {});
        house->bedroom = bedrooms;
        house->price = 200'000;
        house->tax = 1800;
        if (isHaunted) house->aspects = {HouseAspect::HAUNTED};
        return house;
    }
    // Adds the house to the property without moving in. LiveIn does the moving and doesn't add it,
    // so an owner at home needs both: LiveIn(Own(2)).
    static HousePtr Own(int bedrooms, bool isHaunted = false) {
        return Life().ownedHouses.emplace_back(MakeHouse(bedrooms, isHaunted));
    }
    static HousePtr LiveIn(HousePtr house) { return SetResidence(OWNED, nullptr, house, false), house; }
    // The default house is made anew for each call, so no two tests share one.
    static void LiveWithParents(int age, HousePtr house = MakeHouse(5)) {
        Life().age = age;
        SetResidence(PARENTS, nullptr, house, false);
    }
    static void Marry(double netWorth = 0) {
        Life().partner = Lover(30);
        // Being married is held in two fields, which have to agree.
        Life().partner->relationshipStatus = Partner::MARRIED;
        Life().partner->isMarried = true;
        Life().partner->netWorth = netWorth;
    }
    void GiveHomeTo(std::shared_ptr<Person> person) {
        // Enough energy for the gift, whatever the test did before.
        Life().currSocialEnergy = 100;
        SocialManager::instance->ShowPersonDetails(person);
        // Gives away the first house in the list, so the one meant has to stand there.
        for (const char* button : {"Gift", "houseBtn", "listAdapter.0.selectBtn", "Give"}) Answer(button);
        EXPECT_THAT(DialogTexts(), testing::Each(Not(HasSubstr("homeless"))));
    }
    static void Orphan() { Life().parent1 = Life().parent2 = nullptr; }

    std::string Reads() { return engine::Settle(), player.Reads(); }
    void Restart() {
        // Saves first, so that changes made directly in memory survive the restart.
        SaveDataManager::instance->Save();
        RestartUnsaved();
    }
    // Only what the game has saved by itself comes back.
    void RestartUnsaved() {
        player.Restart();
        // Set again after the restart, since what the constructor switched off belonged to the
        // game before it.
        EventsManager::instance->disableGeneralEvents = EventsManager::instance->disableRandomDeath = true;
        DialogTexts();
    }
    void OpenPage(const std::string& page) {
        TabManager::instance->ToggleTab(PanelType::ASSETS);
        player.Choose("tabButtons", page);
    }
};
