#include "player/SavedLife.h"

#include "careers/ceo/CEO.h"
#include "core/GameData.h"
#include "core/SecureGameData.h"
#include "life/character/avatar/AvatarManager.h"
#include "life/people/love/Partner.h"
#include "life/people/playtest/Everybody.h"
#include "player/Player.h"
#include "save/DataSaver.h"

#include <fmt/format.h>

namespace {

void EndAndCompare(Player& player, void (Player::*end)()) {
    const std::string before = SavedText();
    const int lifePoints = Account().lifePoints;
    (player.*end)();
    if (Account().lifePoints != lifePoints) throw std::runtime_error("After a restart the life points are others");
    ExpectTheLifeOf(before);
    player.AnswerAll();
}

}  // namespace

std::string SavedText() {
    GameData life = Life();
    // Faces, revealed stats and a place among the rich catch up when they are shown, which may be after the save.
    for (Person* person : Everybody())
        if (person->avatarData) AvatarManager::UpdatePersonAvatar(*person);
    if (life.partner) life.partner->RevealStats();
    if (life.ceoData) life.ceoData->HandlePlayerForbisRanking(life.money);
    life.lastModified.clear();
    life.playTimeSeconds = 0;
    return DataSaver::TakeSnapshot(life).ToDocument();
}

void ExpectTheLifeOf(const std::string& before) {
    if (!HasLife()) throw std::runtime_error("After a restart the life is gone");
    const std::string after = SavedText();
    if (after == before) return;
    constexpr size_t AROUND = 80;
    const size_t at = std::ranges::mismatch(before, after).in1 - before.begin(), from = at - std::min(at, AROUND);
    throw std::runtime_error(fmt::format("The save is not the life.\n  lived:  {}\n  loaded: {}",
                                         before.substr(from, 2 * AROUND), after.substr(from, 2 * AROUND)));
}

void RestartAndCompare(Player& player) { EndAndCompare(player, &Player::Restart); }

void KillAndCompare(Player& player) { EndAndCompare(player, &Player::Kill); }
