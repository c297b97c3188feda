// Three ways of living somewhere: everybody rents when they must, savers buy, and a landlord tries all there is.
#include "core/GameData.h"
#include "life/assets/AssetManager.h"
#include "life/assets/AssetType.h"
#include "life/assets/HomeManager.h"
#include "life/assets/houses/Buying.h"
#include "life/assets/houses/HouseUtils.h"
#include "life/assets/renting/Renting.h"
#include "life/assets/residence/Moving.h"
#include "life/assets/residence/Residence.h"
#include "life/people/SocialUtils.h"
#include "player/PlayStyle.h"
#include "save/SaveDataManager.h"

#include <fmt/format.h>

namespace {

// The path of a row's button: Row(2) gives "listAdapter.2.selectBtn".
std::string Row(long index, const char* list = "listAdapter") { return fmt::format("{}.{}.selectBtn", list, index); }

// Room is measured against what the household needs now, so a house can stop suiting when the
// family grows.
bool Suits(const House& house) { return !house.IsHaunted() && house.MaxHouseholdCount() >= Homes::GetNeededRoom(); }

// At an income of 40,000 and savings of 20,000 the limit is 30,000 + 2,000 = 32,000. Debt counts
// as no savings rather than lowering the share of income.
bool CanPay(double rent) {
    constexpr double SHARE_OF_INCOME = 0.75, SHARE_OF_SAVINGS = 0.1;
    return rent <= SHARE_OF_INCOME * Ledger::SumOf(AssetManager::instance->ledger.income, Life()) +
                       SHARE_OF_SAVINGS * std::max(0.0, Life().money);
}

// Waiting for next year's offers would cost the children, or a child has no wage to wait for.
bool MustSignAnything() {
    return Life().IsMinor() || Life().InT2Career() || !SocialUtils::GetDependentChildren().empty();
}

// Takes the cheapest roof that fits the family and the purse, when the game asks for one or the rent is too much.
class Tenant : public PlayStyle {
public:
    using PlayStyle::PlayStyle;

    void SpendTheYear() override {
        // Comes before the look at the rent, so that money from a sale counts there. A house is
        // sold only in debt and when the property tax is beyond what CanPay allows.
        if (Life().money < 0 && !Life().ownedHouses.empty() && !CanPay(HouseUtils::CalcPropertyTax(Life())))
            SellHouse();
        const double rent = Life().residenceData->GetAnnualRent();
        // Stays put when there is no rent, when the purse covers it, or when it is a bearable
        // share of the income.
        if (rent == 0 || Life().money >= rent || CanPay(rent)) return;
        const int rental = FindRental();
        // FindRental gives an index into the list that this call returns, so both calls have to
        // yield the same offers in the same order. A move must also lower the rent.
        if (rental < 0 || Homes::GenerateRentalProperties(Life())[rental]->GetAnnualRent() >= rent) return;
        if (OpenTab("Assets", "Residence") && player.TryPress("moveBtn")) TryAction("Rent");
    }

private:
    static constexpr int HAGGLING_PERCENT = 30;

    // Returns whether it has dealt with the dialog; false leaves it to the general answers. The
    // titles and button names are those of the game's dialogs, and a change there has to be
    // followed here.
    bool AnswerOwnDialog() override {
        if (Title() == "Available Rentals") return PickRental();
        if (Title() == "Select Residence" && FindOwnHouse() < 0)
            return player.TryPress(FindRental() < 0 ? "closeBtn" : "Rent");
        // The same request comes with either of two button texts.
        const char* search = player.Look("Find Now") ? "Find Now" : "Find Housing";
        if (!Sees("BasicModal") || !player.Look(search)) return false;
        const int own = FindOwnHouse(), rental = FindRental();
        // With nowhere to go the request is put off. The dialogs word that differently, and the
        // first button that can be pressed ends the chain.
        if (own < 0 && rental < 0)
            return player.TryPress("Ignore") || player.TryPress("Carry On") || player.TryPress("Maybe Later");
        player.Press(search);
        // An owned house goes before a rental, as it asks no rent.
        if (own >= 0) return player.TryPress("Owned Property") && player.TryPress(Row(own));
        // The list of rentals that this opens is answered by PickRental on a later call, through
        // its title.
        player.TryPress("Rent");
        return true;
    }

    // An inherited mansion's tax is more than a wage.
    void SellHouse() {
        // Sells the first house in the list, at most one for each call.
        if (!OpenTab("Assets", "Houses") || !player.TryPress(Row(0, "ownedHouseListAdapter"))) return;
        if (player.TryPress("sellBtn")) player.TryPress("Sell");
        AnswerDialogs();
    }

    bool PickRental() {
        const int rental = FindRental();
        // The offers may have nothing left that suits, and the list has to be closed then.
        if (rental < 0) return player.TryPress("closeBtn");
        player.Press(Row(rental));
        Sign();
        return true;
    }

    // Their places in the two lists, or -1.
    static int FindOwnHouse() {
        // Counts only houses that the selection list shows, so the result can be used as a row
        // there. Houses abroad and the current residence are passed over without counting, while
        // an unsuitable one still takes a row: abroad, haunted, fitting gives row 1.
        int row = 0;
        for (const HousePtr& house : Life().ownedHouses) {
            if (!Homes::IsInThisCountry(*house) || HouseUtils::IsCurrentPlayerResidence(Life(), *house)) continue;
            if (Suits(*house)) return row;
            row++;
        }
        return -1;
    }
    static int FindRental() {
        const auto& offers = Homes::GenerateRentalProperties(Life());
        // Takes the first that suits, which is the cheapest as long as the offers are sorted by
        // rent.
        const auto found = std::ranges::find_if(offers, [](const LeasePtr& lease) { return Suits(*lease->house); });
        // If that one is too dear, later ones aren't tried; only somebody who has to sign anything
        // takes it all the same.
        if (found == offers.end() || !(CanPay((*found)->GetAnnualRent()) || MustSignAnything())) return -1;
        return int(found - offers.begin());
    }

    void Sign() {
        if (!Sees("ContractNegotiationModalV2")) return;
        // The slider can be locked, so it is asked before it is moved.
        if (player.Fancies(HAGGLING_PERCENT) && player.Look("slider")->IsInteractable()) {
            player.Choose("slider", std::to_string(player.Pick(30, 48)));
            if (player.TryPress("Negotiate")) player.TryPress("Okay");
        }
        // Pressed whether or not there was any haggling, so a refused offer still ends in a lease
        // on the terms then shown.
        player.TryPress("Accept");
    }
};

// Buys a home as soon as one is within reach, and another when the family has outgrown it.
class Saver : public PlayStyle {
public:
    using PlayStyle::PlayStyle;

    void SpendTheYear() override {
        const ResidenceData& home = *Life().residenceData;
        // Somebody in needsHousing means that the present home is too small, so an owner buys
        // again.
        if (home.residenceType != ResidenceType::OWNED || !home.needsHousing.empty()) Buy(Suits);
    }

protected:
    // Shared with Landlord. The wish is a plain function pointer, so a lambda passed here can't
    // capture anything.
    void Buy(bool (*isWanted)(const House&)) {
        if (Life().age < MIN_ASSETS_AGE || Life().isJailed || Life().money <= RESERVE) return;
        const auto& houses = HomeManager::instance->market.GetHouseList();
        const auto found = std::ranges::find_if(houses, [&](const HousePtr& house) {
            // The whole bill counts, not just the price, and the reserve has to remain: with
            // 250,000 in the purse it may come to 240,000.
            return isWanted(*house) && Homes::CalcHouseBill(Life(), *house).cost <= Life().money - RESERVE;
        });
        // Made before any button is pressed, so found isn't needed once the game may have changed
        // its list. If nothing was found the row is one past the end, and the next line returns
        // before it is used.
        const std::string row = Row(found - houses.begin());
        if (found == houses.end() || !OpenTab("Assets", "Houses") || !player.TryPress("buyHouseBtn")) return;
        player.Press(row);
        TryAction("Buy");
    }

    bool AnswerOwnDialog() override { return Title() == "Move In?" && player.TryPress("Yes"); }

private:
    static constexpr double RESERVE = 10'000;
};

// No wage pays for a castle, so most begin their grown-up life with a fortune.
class Landlord : public Saver {
public:
    using Saver::Saver;

    // Replaces the yearly round of Saver rather than adding to it, so a landlord buys only haunted
    // houses and those that aren't common.
    void SpendTheYear() override {
        if (Life().age == MIN_ASSETS_AGE) {
            // Put straight into the balance and saved at once, as no action of the game stands
            // behind it. The age check limits it to one year of a life.
            Life().money += FORTUNES[player.Pick(0, int(std::size(FORTUNES)) - 1)];
            SaveDataManager::instance->Save();
        }
        // Two separate rolls, so one year can bring two houses or none.
        if (player.Fancies(BUYING_PERCENT)) Buy([](const House& house) { return house.IsHaunted(); });
        if (player.Fancies(BUYING_PERCENT)) Buy([](const House& house) { return house.rarity != Rarity::Common; });
        if (OpenTab("Assets", "Houses")) SeeToOne();
        if (player.Fancies(MOVING_PERCENT) && OpenTab("Assets", "Residence"))
            TryAction(player.Fancies(50) ? "moveBtn" : "moveOutBtn");
        if (player.Fancies(GIVING_PERCENT)) GiveOneToTheFamily();
    }

private:
    static constexpr double FORTUNES[] = {3e5, 2e6, 5e7, 1e9};
    static constexpr int BUYING_PERCENT = 25, MOVING_PERCENT = 10, GIVING_PERCENT = 20;
    // The doubled entry makes a party twice as likely: two in four, against one in four for moving
    // and for selling.
    static constexpr const char* DEEDS[] = {"partyBtn", "partyBtn", "moveBtn", "sellBtn"};

    bool WantsToGoOnAsChild() override { return true; }

    void SeeToOne() {
        const int count = CountRows("ownedHouseListAdapter");
        // Without this the draw below would run from 0 to -1.
        if (count == 0) return;
        player.Press(Row(player.Pick(0, count - 1), "ownedHouseListAdapter"));
        // A ghost hunt goes first wherever its button works; the other deeds are for the remaining
        // houses.
        if (!TryAction("huntGhostBtn")) TryAction(DEEDS[player.Pick(0, int(std::size(DEEDS)) - 1)]);
        LeaveDialogs();
    }

    void GiveOneToTheFamily() {
        const bool isForPartner = player.Fancies(50);
        if (!OpenTab("Social", isForPartner ? "Partner" : "Children")) return;
        // Each press depends on the dialog opened by the one before, so the chain stops at the
        // first button that is missing, and LeaveDialogs closes what is still open.
        if (player.TryPress(isForPartner ? "partnerActionsBtn" : "Actions") && player.TryPress("Gift") &&
            player.TryPress("houseBtn"))
            player.Press(Row(player.Pick(0, CountRows("listAdapter") - 1)));
        player.TryPress("Give");
        LeaveDialogs();
    }
};

// The empty list stands for everybody. Landlords aren't named with the savers, as Landlord already
// brings the buying of Saver with it.
const Enlist<Habit> HABITS = {
    {{}, "keeps a roof", MakeHabit<Tenant>},
    {{"worker", "graduate", "love", "leader"}, "buys a home when it can", MakeHabit<Saver>},
    {{"landlord"}, "collects houses, gives them away, throws parties and hunts ghosts", MakeHabit<Landlord>},
};

}  // namespace
