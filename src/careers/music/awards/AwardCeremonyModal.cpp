/*
 * Presents awards whose winners are already settled, two presses to each: ShowCategory announces,
 * Reveal names the winner. Next chooses between them by isWaving, which is on while a category
 * waits for its winner, and currAwardIndex, which moves on at the reveal. UpdateModal has to
 * supply the awards before the first press.
 */
#include "careers/music/awards/AwardCeremonyModal.h"

#include "careers/music/awards/Awards.h"
#include "core/GameData.h"
#include "ui/AudioManager.h"
#include "ui/images/MusicianImgHelper.h"

using enum SFXType;

namespace {

AudioManager& Audio() { return *AudioManager::instance; }
std::string Trophy() { return MusicianImgHelper::GetPath(MusicianIcon::MUSICAL_AWARD); }

}  // namespace

AwardCeremonyModal::AwardCeremonyModal() {
    icon = Trophy();
    categoryText = "Good evening!";
    winnerTitleText = "Take your seats";
    winnerDescText = "The show is about to begin";
    closeBtn.SetActive(false);
    AnswerWith(skipBtn, ModalAnswer::CLOSED);
    nextBtn.onClick = [this] { Next(); };
}

void AwardCeremonyModal::UpdateModal(std::vector<std::shared_ptr<MusicAward>> allAwards) {
    awards = std::move(allAwards);
    // The first award's number stands for the whole night. An empty list makes at() throw.
    titleText = MusicianUtils::GetAwardCeremonyName(awards.at(0)->ceremonyNum, true);
}

void AwardCeremonyModal::OnShow() {
    hasSilencedMusic = true;
    Audio().StopBgm();
    Audio().LoadSFXByType(musician_applause_mid);
}

void AwardCeremonyModal::OnHide() {
    // Does nothing unless OnShow stopped the music. The instance is checked because Audio()
    // dereferences it.
    if (!hasSilencedMusic || !AudioManager::instance) return;
    Audio().StopSfx();
    if (HasLife() && !Life().isDead) Audio().SelectBGM();
}

void AwardCeremonyModal::Next() {
    // With two awards, presses 1 to 4 announce and reveal each in turn, and the fifth finds the
    // index at 2 and closes the show.
    if (currAwardIndex >= awards.size()) Answer(0);
    else if (isWaving.Get()) Reveal(*awards[currAwardIndex++]);
    else ShowCategory(*awards[currAwardIndex]);
}

void AwardCeremonyModal::ShowCategory(const MusicAward& award) {
    icon = Trophy();
    categoryText = MusicianUtils::GetAwardName(award.awardCategory);
    winnerTitleText = "And the winner is...";
    winnerDescText = "The envelope, please";
    isWaving = true;
    celebration.SetActive(false);
    nextBtn = "Reveal";
    Audio().LoadSFXByType(currAwardIndex == 0 ? musician_applause_large : musician_applause_small);
    Audio().LoadSFXByType(musician_drum_roll, true);
}

void AwardCeremonyModal::Reveal(const MusicAward& award) {
    icon = award.winnerIcon;
    winnerTitleText = award.winnerName;
    winnerDescText = "by " + award.winnerDesc;
    isWaving = false;
    celebration.SetActive(!award.winnerId.IsEmpty());
    // Next has already moved the index on, so after the second of two awards it is 2 and the
    // button reads "Finish".
    nextBtn = currAwardIndex < awards.size() ? "Next" : "Finish";
    // Ends the drum roll. It has to come before the new sounds, or it would stop them as well.
    Audio().StopSfx();
    for (const SFXType sound : {musician_drum_hit, musician_award_presentation, musician_applause_mid,
                                musician_applause_large, musician_applause_small})
        Audio().LoadSFXByType(sound);
}
