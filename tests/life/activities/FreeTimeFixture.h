// What the tests of hobbies and of the Misc tab share.
#pragma once
#include "life/LifeFixture.h"

// An adult of middling stats, with some money.
struct FreeTimeFixture : LifeFixture {
    static constexpr double MONEY = 100'000;

    FreeTimeFixture() {
        SetAge(25);
        Life().money = MONEY;
        for (const Stat stat : {Stat::happiness, Stat::health, Stat::appearance, Stat::charisma})
            Life().stats[stat] = 50;
        Life().stats[Stat::karma] = 0;
    }

    static int Happiness() { return Life().stats.at(Stat::happiness); }

    // From the diary, whatever tab was open.
    void OpenTab(const std::string& tab, const std::string& page = {}) {
        player.Press("Diary");
        player.Press(tab);
        if (!page.empty()) player.Choose("tabButtons", page);
    }

    static double PriceIn(const std::string& label) {
        std::string text = ui::PlainText(label);
        std::erase(text, ',');
        return std::stod(text.substr(text.find('$') + 1));
    }
};
