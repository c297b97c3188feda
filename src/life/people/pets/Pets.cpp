// Getting a pet, looking after it, and parting with it.
#include "core/actions/MoneyChange.h"
#include "core/texts/DistinctDraws.h"
#include "core/texts/Figures.h"
#include "life/fame/socialmedia/Posts.h"
#include "life/people/SocialManager/Telling.h"
#include "life/people/pets/Pet.h"
#include "life/people/pets/PetRows.h"
#include "progression/achievements/AchievementManager.h"
#include "staticdata/DatabaseHelper.h"
#include "ui/Palette.h"
#include "ui/modal/DropdownModal.h"
#include "ui/modal/ListModalData.h"

using namespace Telling;
using namespace ZtUtils;

namespace {

using PetPtr = std::shared_ptr<Pet>;

constexpr char SHELTER[] = "Second Chance Shelter";
// The shelter's animals have lived up to this share of their years.
constexpr double SHELTER_AGE_SHARE = 0.1, PRICE_SPREAD_PCT = 20;
// Where the kind's name says it. All others are either.
const std::map<std::string, std::string> GENDERS_OF_KINDS = {
    {"Rooster", "male"}, {"Peacock", "male"}, {"Ram", "male"}, {"Cow", "female"}};
constexpr IntRange ADOPTION_JOY = {1, 9}, GHOST_AGE = {100, 999};
constexpr int FEEDS_A_YEAR = 2, PLAYS_A_YEAR = 2;
// A meal costs this share of a child's year on that diet. Each step away from healthy food fills a little more.
constexpr double MEAL_PRICE_SHARE = 0.1;
constexpr IntRange MEAL_FULLNESS = {0, 39};
constexpr int FULLNESS_PER_STEP = 2;
constexpr IntRange PLAY_HAPPINESS = {3, 10}, PLAY_AFFECTION = {10, 19}, PARTING_KARMA = {-10, -6};

// Tells the player when there is no such pet.
PetPtr FindPet(Guid id) {
    for (const PetPtr& pet : Life().pets)
        if (pet->id == id) return pet;
    Modals().CreateGenericRedModal("Error",
                                   "Something has gone wrong while feeding your pet. Try again with a different pet");
    return nullptr;
}

// Takes the money, or tells the player that it isn't there.
bool Pay(double price, const std::string& purpose) {
    if (!MoneyChange::HasEnoughMoney(price)) {
        Modals().CreateGenericRedModal(
            "Broke :(", fmt::format("You do not have {} to {}.", MoneyDisplayNoSign(-price), purpose), "broke");
        return false;
    }
    MoneyChange::ChangeMoney(-price);
    return true;
}

double MealPrice(const Diet& diet) { return diet.cost * MEAL_PRICE_SHARE; }

void Adopt(const PetPtr& pet) {
    if (!Pay(pet->cost, "adopt " + Bold(pet->name))) return;
    ChangeHappiness(ADOPTION_JOY);
    StatChange::ChangeStat(Stat::karma, RandomRangeInclusive(ADOPTION_JOY));

    const std::string kind = ToLower(pet->type), price = MoneyChangeFormat(-pet->cost);
    const std::string inPost = fmt::format("I adopted <b>{}</b> the {} from the {}!", pet->name, kind, SHELTER);
    SocialMediaUtils::CreatePostableResultModal(fmt::format("<b>{}</b> the {} has been adopted from the {}!\n{}\n{}",
                                                            pet->name, kind, SHELTER, price, StatLine()),
                                                pet->avatarPath,
                                                {SocialMediaTopic::CELEBRATION, "My Pet", inPost, pet->avatarPath});
    Conclude(inPost + "\n" + price);
    Life().pets.push_back(pet);
    AchievementManager::UpdateAchievement(AchievementUtils::PET_ADOPT, 1, true);
    ShowAndSave();
}

// `choice` is a place in the list of diets. Pets love what is bad for them.
void Feed(Pet& pet, int choice) {
    const Diet& diet = SocialUtils::dietList.at(choice);
    if (!Pay(MealPrice(diet), "feed " + Bold(diet.name))) return;
    const int gain =
        std::min(RandomRangeInclusive(MEAL_FULLNESS) + FULLNESS_PER_STEP * choice, Pet::MAX_FULLNESS - pet.fullness);
    pet.FullnessChange(gain);
    pet.AffectionChange(choice);
    pet.feedCount++;
    Modals().CreateBasicModal(
        "Fed",
        fmt::format("<b>{}</b> has been fed with {} diet.\n{}\n{}", pet.name, PrependAOrAn(diet.name, true),
                    ChangeLine("Fullness", gain), MoneyChangeFormat(-MealPrice(diet))),
        pet.avatarPath, {{OKAY}});
    EventsManager::AddEvent(fmt::format("I fed <b>{}</b> {} meal.\n{}", pet.name, PrependAOrAn(ToLower(diet.name)),
                                        MoneyChangeFormat(-MealPrice(diet))));
    ShowAndSave();
}

void PartWith(const PetPtr& pet) {
    const std::string text =
        Bold(pet->name) + (pet->isDead ? " was buried at the nearby park..." : " was abandoned in a nearby alley...");
    Modals().CreateBasicModal("Farewell", text, pet->avatarPath, {{OKAY}});
    StatChange::ChangeStat(Stat::karma, RandomRangeInclusive(PARTING_KARMA));
    Conclude(text);
    std::erase(Life().pets, pet);
    ShowAndSave();
}

}  // namespace

bool SocialManager::OldEnoughForPet() { return !Life().IsMinor(); }

void SocialManager::AdoptPet() {
    if (!OldEnoughForPet()) return;
    Modals().CreateNewListModal({.titleText = std::string("The ") + SHELTER,
                                 .emptyText = "No Pets Available",
                                 .extraInfoText = "Everybody here is waiting for a home.",
                                 .dataList = ListOf<AdoptPetListObj>(GeneratePetAdoptionList()),
                                 .OnBaseListDataSelected = OnPick<Pet>(Adopt),
                                 .bkgColor = PALETTE.social});
}

std::vector<PetPtr> SocialManager::GeneratePetAdoptionList() {
    DatabaseHelper& database = *DatabaseHelper::instance;
    std::vector<PetPtr> pets;
    DistinctDraws names, types, jokes;
    while (std::ssize(pets) < SocialUtils::MAX_ADOPTION_PET_GEN) {
        const PetPtr pet = Pet::Create();
        pet->name = names.Next([&] { return database.GetPetName(); });
        pet->type = types.Next([&] {
            pet->petType = std::make_shared<PetType>(database.GetPetType());
            return pet->petType->name;
        });
        pet->maxAge = pet->petType->max_age;
        pet->age = RoundToInt(RandomRange(1.0, pet->maxAge * SHELTER_AGE_SHARE));
        pet->cost = RandomPercentSymmetricalRounded(pet->petType->cost, PRICE_SPREAD_PCT);
        pet->avatarPath = "Social/Pets/" + ToLower(pet->type);
        pet->gender = GetRandomFromList({"female", "male"});
        if (const auto known = GENDERS_OF_KINDS.find(pet->type); known != GENDERS_OF_KINDS.end())
            pet->gender = known->second;
        pet->desc = jokes.Next([&] { return database.GetPetDesc(); });
        pets.push_back(pet);
    }
    return pets;
}

void SocialManager::AdoptGhostPet(const Ghost& ghost) {
    const PetPtr pet = Pet::Create(ghost);
    pet->name = DatabaseHelper::instance->GetPetName();
    pet->age = RandomRangeInclusive(GHOST_AGE);
    pet->maxAge = std::numeric_limits<int>::max();
    pet->avatarPath = ghost.iconPath;
    pet->desc = DatabaseHelper::instance->GetPetDesc();
    Life().pets.push_back(pet);
    Modals().CreateGenericConfirmModal("New Pet", Bold(ghost.name) + " was caught and added to your pet collection!",
                                       ghost.iconPath);
    const auto isOwned = [](const Ghost& kind) {
        return std::ranges::any_of(Life().pets, [&](const auto& owned) { return owned->type == kind.name; });
    };
    AchievementManager::UpdateAchievement(AchievementUtils::GHOST_CATCH_ALL,
                                          double(std::ranges::count_if(SocialUtils::staticGhostList, isOwned)), false);
    UpdateTab();
}

void SocialManager::FeedPet(Guid petId) {
    const PetPtr pet = FindPet(petId);
    if (!pet || pet->isDead) return;
    if (pet->fullness >= Pet::MAX_FULLNESS)
        return void(Modals().CreateGenericConfirmModal(
            "Full", Bold(pet->name) + " is full and does not feel like eating right now...", "diet"));
    if (pet->feedCount >= FEEDS_A_YEAR)
        return void(Modals().CreateGenericConfirmModal(
            "Fed", Bold(pet->name) + " has eaten twice this year, and won't be talked into a third meal.", "diet"));
    std::vector<ui::Option> meals;
    for (const Diet& diet : SocialUtils::dietList)
        meals.push_back({fmt::format("{} ({})", diet.name, MoneyFormat(MealPrice(diet)))});
    const auto modal = Modals().CreateDropDownModal(
        "Feed",
        fmt::format("What type of food would you like to feed your {}, <b>{}</b>?", ToLower(pet->type), pet->name),
        "diet", "Feed", "Never Mind", [pet](int choice) { Feed(*pet, choice); }, {}, meals);
    modal->dropdown = int(meals.size()) - 1;  // The cheapest, and the one that they love.
}

void SocialManager::PlayPet(Guid petId) {
    const PetPtr pet = FindPet(petId);
    if (!pet || pet->isDead) return;
    if (pet->playCount >= PLAYS_A_YEAR && pet->affection < Pet::MAX_AFFECTION) {
        Modals().CreateGenericConfirmModal("Ignored", Bold(pet->name) + " does not feel like playing right now...",
                                           pet->avatarPath);
        return;
    }
    ChangeHappiness(PLAY_HAPPINESS);
    const int gain = std::min(RandomRangeInclusive(PLAY_AFFECTION), Pet::MAX_AFFECTION - pet->affection);
    pet->AffectionChange(gain);
    pet->playCount++;

    const PetPlay play = DatabaseHelper::instance->GetPetPlay();
    const auto named = [&](const std::string& text) { return ReplaceAll(text, "^petName^", Bold(pet->name)); };
    const std::string affection = ChangeLine("Affection", gain);
    Modals().CreateBasicModal("Pet Playtime", named(play.present) + "\n\n" + affection + "\n" + StatLine(),
                              pet->avatarPath, {{OKAY}});
    Conclude(named(play.past) + "\n" + affection);
    ShowAndSave();
}

void SocialManager::RenamePet(Guid petId) {
    const PetPtr pet = FindPet(petId);
    if (!pet) return;
    const auto rename = [pet](const std::string& name) {
        pet->name = name;
        ShowAndSave();
    };
    Modals().CreateSingleInputModal({.title = "Rename Pet",
                                     .fieldLabel = "Pet Name",
                                     .placeHolder = "Name",
                                     .iconPath = "rename",
                                     .confirmBtnText = "Rename",
                                     .onConfirm = rename});
}

void SocialManager::AbandonPet(Guid petId) {
    const PetPtr pet = FindPet(petId);
    if (!pet) return;
    const std::string word = pet->isDead ? "Bury" : "Abandon";
    Modals().CreateBasicModal(word,
                              fmt::format("Are you sure you want to <b>{}</b> your {}{} <b>{}</b>?\n\n<i>{}</i>",
                                          ToLower(word), pet->isDead ? "deceased " : "", ToLower(pet->type), pet->name,
                                          pet->isDead ? "They may be gone, but they will live on in your memories..."
                                          : pet->isUndead ? "They have been alone for centuries, and hated it..."
                                                          : "They might not survive on their own..."),
                              pet->isDead ? "bury" : "no_love",
                              {{.text = word,
                                .action = [pet] { PartWith(pet); },
                                .buttonThemeType = pet->isDead ? ButtonThemeType::NONE : ButtonThemeType::RED_BUTTON,
                                .extraText = UpTo(PARTING_KARMA.min, "karma")},
                               {"Never Mind"}},
                              {.showClose = true});
}
