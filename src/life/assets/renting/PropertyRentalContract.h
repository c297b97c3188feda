// The lease of a home.
#pragma once
#include "life/assets/contracts/Contract.h"
#include "life/assets/houses/House.h"

struct PropertyRentalContract : PerpetualContract {
    static constexpr int RENTA_NEGOTIATIONS = 3;
    static constexpr double DIFFICULTY_ADJUSTMENT_PCT = 50;

    PropertyRentalContract() = default;
    // The rent becomes the base contract's amount, which GetAnnualRent reads back. The negotiation
    // fields belong to the base and so can't stand in this initializer list; the body sets them
    // once the base has been built.
    PropertyRentalContract(double annualRent, int age, HousePtr rented)
        : PerpetualContract(annualRent, age), house(std::move(rented)) {
        negotiationsLeft = RENTA_NEGOTIATIONS;
        negotiationDifficultyAdjustmentPCT = DIFFICULTY_ADJUSTMENT_PCT;
    }

    double GetAnnualRent() const { return GetContractSalary(); }
    std::string GetAmountLabel() const override { return "Annual Rent"; }
    std::string GetIcon() const override { return house->GetHouseIconPath(); }

    // A default-constructed lease gets a house too, so GetIcon has something to dereference.
    HousePtr house = std::make_shared<House>();
    DERIVED_FIELDS(PerpetualContract, house)
};

using LeasePtr = std::shared_ptr<PropertyRentalContract>;
