// What houses, cars and boats are made from.
#pragma once
#include "util/Fields.h"

#include <string>
#include <vector>

// The names in FIELDS are the ones a record is written under, so renaming a member also changes
// its key in the data. A member left out of FIELDS would be skipped without a word.
struct GenHouseInfo {
    int id = 0;
    std::string type;
    int price_min = 0, price_max = 0, sqft_min = 0, sqft_max = 0;
    int bedroom_min = 0, bedroom_max = 0, bath_min = 0, bath_max = 0;
    // A number used as a flag: only 1 counts as special, and any other value doesn't.
    int is_special = 0, spawn_rate_weight = 0;
    FIELDS(id, type, price_min, price_max, sqft_min, sqft_max, bedroom_min, bedroom_max, bath_min, bath_max, is_special,
           spawn_rate_weight)

    bool IsSpecial() const { return is_special == 1; }
};

// A car costs the multiplier of its class times the premiums of its engine and body.
struct GenCarInfo {
    struct EngineInfo {
        std::string name;
        int price_premium = 0;
        FIELDS(name, price_premium)
    };
    using BodyInfo = EngineInfo;
    struct ClassInfo {
        std::string name;
        int multiplier_min = 0, multiplier_max = 0, id = 0;
        FIELDS(name, multiplier_min, multiplier_max, id)
    };
    struct CarBrand {
        std::string name;
        int class_id = 0;
        FIELDS(name, class_id)
    };

    // GenCarInfo has no FIELDS of its own; only the rows in its lists have them. Engines and
    // bodies share one type, so the compiler won't notice if these two lists are swapped.
    std::vector<EngineInfo> engineInfoList;
    std::vector<BodyInfo> bodyInfoList;
    std::vector<ClassInfo> classInfoList;
    std::vector<CarBrand> carbrandList;
};

struct BoatType {
    int id = 0;
    std::string name;
    int tier = 0, size_ft_min = 0, size_ft_max = 0, capacity_min = 0, capacity_max = 0;
    std::string icon_name;
    FIELDS(id, name, tier, size_ft_min, size_ft_max, capacity_min, capacity_max, icon_name)
};
