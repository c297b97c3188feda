// The player's two big moves: beginning a life, and growing older.
#include "core/GameData.h"
#include "core/death/DeathModal.h"
#include "player/Player.h"
#include "save/SaveSlotUtils.h"
#include "util/ZtUtils/Platform.h"

void Player::NewLife(const std::string& firstName, const std::string& lastName, const std::string& country,
                     const std::string& gender) {
    if (gender != "male" && gender != "female") throw std::runtime_error("The gender is male or female");
    AnswerAll();
    if (Look("newGameBtn")) Press("newGameBtn");
    // After a death or outside the game scene the button leads to the form. In the midst of a life
    // a free slot is taken directly, and the game has to run on before the form can be filled in.
    if (SeesDeath() || !ZtUtils::IsGameScene()) {
        Press("newLifeBtn");
        TryPress("New Life");  // Where a family is left, it asks.
    } else {
        const int slot = SaveSlotUtils::GetAvailableSlotId();
        if (slot == SaveSlotUtils::NO_SLOT) throw std::runtime_error("Every slot holds a life");
        SaveSlotUtils::HandleNewLife(slot);
        LetRun();
    }
    Choose("genderChoice", gender == "male" ? "Male" : "Female");
    Choose("countryDropdown", country);
    Type("firstNameInput", firstName);
    Type("lastNameInput", lastName);
    Press("confirmBtn");
    AnswerAll();
}

void Player::Age(int years) {
    for (int year = 0; year < years; year++) {
        // The first year is always tried. Further ones stop at a death or at a dialog that still
        // waits for an answer.
        if (year > 0 && (Life().isDead || HasDialog())) return;
        // Kept to see whether the press has brought the birthday. While it hasn't, the loop below
        // presses on through the dialogs, until the age changes or neither button is there.
        const int age = Life().age;
        Press("advanceBtn");
        // Looking for a home would call the year off.
        while (answers != Answers::ASK && Life().age == age && (TryPress("Ignore") || TryPress("Carry On"))) {}
        AnswerAll();
    }
}

bool Player::SeesDeath() const { return dynamic_cast<DeathModal*>(&Front()) != nullptr; }
