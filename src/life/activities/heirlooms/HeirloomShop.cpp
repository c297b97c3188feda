#include "life/activities/heirlooms/HeirloomShop.h"

#include "core/actions/MoneyChange.h"
#include "core/actions/Telling.h"
#include "core/texts/Figures.h"
#include "life/activities/misc/MiscManager.h"
#include "life/fame/FameUtils.h"
#include "online/FirebaseHelper.h"
#include "progression/achievements/AchievementManager.h"
#include "ui/images/HeirloomImgHelper.h"

using namespace Telling;
using namespace ZtUtils;
using enum HeirloomItemType;

namespace {

struct Ware {
    HeirloomItemType id;
    std::string name, desc, img;
    IntRange price;
    double unit = MILLION;
    std::optional<FamePerk> perk = {};
};

// clang-format off
const Ware CATALOGUE[] = {
    {DINO,      "Dino Fossil",      "Belongs in a museum, but looks better in your house...",           "dino",       {400, 599}},
    {YACHT,     "HyperYacht",       "The biggest boat in the port",                                     "hyperyacht", {100, 899}},
    {VASE,      "Ornate Vase",      "A beautifully hand-painted vase from the days of yore",            "vase",       {50, 99}},
    {RING,      "Old King's Ring",  "Anybody else hear that whispering?",                               "ring",       {700, 899}},
    {HAIRPIN,   "Hairpin",          "Expertly carved from a single piece of jade",                      "pin",        {100, 199}},
    {PAINTING,  "Moaning Lisa",     "By Leonardo da Vinci, from the ninth hour of the sitting",         "painting",   {300, 699}},
    {STATUE,    "That Statue",      "What. A. Pose.",                                                   "statue",     {700, 899}},
    {GOBLET,    "Goblet of Flames", "May contain traces of magic",                                      "goblet",     {500, 899}},
    {AMULET,    "Amulet",           "Now... who'd wear this?",                                          "amulet",     {300, 499}},
    {TIMEPIECE, "Timepiece",        "The hands of time are unstoppable, until the battery runs out...", "timepiece",  {600, 899}},
    {ARMOR,     "Armor",            "It's empty... right?",                                             "armor",      {100, 399}},
    {SWORD,     "Mining Sword",     "Chipped from years of battle",                                     "sword",      {30, 99}},
    {GLOBE,     "Mr. Globe",        "Keep him away from the stairs. It's just how the world rolls",     "globe",      {10, 49}, BILLION},
    {DIAMOND_GLOVE,    "Diamond Studded Glove", "Said to be worn by one of the most famous people of all time",
     HeirloomImgHelper::GetPath(HeirloomImg::DIAMOND_GLOVE),    {10, 49}, BILLION, FamePerk::HEIRLOOM_1},
    {BRITANNIA_ANCHOR, "Britannia's Anchor",    "A piece of a world-renowned ship that met a tragic demise",
     HeirloomImgHelper::GetPath(HeirloomImg::FANCY_ANCHOR),     {10, 49}, BILLION, FamePerk::HEIRLOOM_2},
    {BLUE_SHOES,       "Blue Swayed Shoes",     "A pair of shoes that were notoriously stepped on",
     HeirloomImgHelper::GetPath(HeirloomImg::BLUE_SUEDE_SHOES), {10, 49}, BILLION, FamePerk::HEIRLOOM_3},
};
// clang-format on

bool IsOwned(HeirloomItemType id) { return std::ranges::count(Life().ownedHeirlooms, id, &Heirloom::id) > 0; }

void CountHeirlooms() {
    AchievementManager::UpdateAchievement(AchievementUtils::HEIRLOOMS, double(Life().ownedHeirlooms.size()), false);
}

}  // namespace

std::vector<Heirloom> HeirloomShop::GetShopItemData() {
    std::vector<Heirloom> offers;
    for (const Ware& ware : CATALOGUE)
        if (!IsOwned(ware.id) && (!ware.perk || FameUtils::IsPerkActive(*ware.perk)))
            offers.push_back({ware.id, ware.name, ware.img, ware.desc, RandomRangeInclusive(ware.price) * ware.unit});
    return offers;
}

bool HeirloomShop::KeepsSomeForTheFamous() {
    return std::ranges::any_of(CATALOGUE, [](const Ware& ware) {
        return ware.perk && !IsOwned(ware.id) && !FameUtils::IsPerkActive(*ware.perk);
    });
}

std::string HeirloomShop::GetProvenance(const Heirloom& heirloom) {
    return fmt::format("Bought {}at age {} for {}\nPassed down {}.",
                       heirloom.generationsCount > 0 ? "by your ancestor " + heirloom.buyerName + " " : "",
                       heirloom.buyerAge, MoneyFormat(heirloom.boughtPrice),
                       StringWithCount(int64_t(heirloom.generationsCount), "generation"));
}

Task<bool> HeirloomShop::BuyHeirloom(Heirloom heirloom) {
    if (IsOwned(heirloom.id)) co_return false;
    if (!MoneyChange::HasEnoughMoney(heirloom.price)) {
        Modals().ShowBrokeModal(heirloom.price, "buy " + heirloom.name);
        co_return false;
    }
    const ModalPtr question = Modals().CreatePriorityBasicModal(
        "Buy",
        fmt::format("Spend {} to buy <b>{}</b>? It stays in the family, and can't be sold.{}",
                    MoneyDisplayFormat(heirloom.price), heirloom.name, MoneyAtHand()),
        heirloom.img, {{"Ok"}, {"Cancel"}});
    if (!co_await question || IsOwned(heirloom.id) || !MoneyChange::HasEnoughMoney(heirloom.price)) co_return false;

    GameData& life = Life();
    FirebaseHelper::LogEvent("buy_heirloom");
    heirloom.buyerName = life.GetFullName();
    heirloom.buyerAge = life.age;
    heirloom.boughtPrice = heirloom.price;
    life.ownedHeirlooms.push_back(heirloom);
    MoneyChange::ChangeMoney(-heirloom.price);

    EventsManager::AddEvent(
        fmt::format("I bought an heirloom: <b>{}</b>!\n{}", heirloom.name, MoneyChangeFormat(-heirloom.price)));
    Modals().CreateGenericConfirmModal("Got 'Em",
                                       fmt::format("You bought an heirloom: <b>{}</b>!\n\n<i>{}</i>\n{}", heirloom.name,
                                                   heirloom.desc, MoneyChangeFormat(-heirloom.price)),
                                       heirloom.img);
    CountHeirlooms();
    ShowAndSave();
    co_return true;
}

void MiscManager::AdvanceHeirlooms() {
    if (Life().ownedHeirlooms.empty()) return;
    for (Heirloom& heirloom : Life().ownedHeirlooms) heirloom.yearCount++;
    CountHeirlooms();
}
