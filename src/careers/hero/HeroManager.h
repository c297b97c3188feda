// The life of a super hero: the awakening, the name, training, the year and retirement. Patrols and battles are in
// villains/, the team in sidekicks/.
#pragma once
#include "util/BnSingletonManager.h"
#include "util/Task.h"

#include <memory>

struct CareerRow;
struct HeroData;

class HeroManager : public BnSingletonManager<HeroManager> {
public:
    static CareerRow MakeCareerRow();
    // The player's. Throws for somebody whose power hasn't awakened.
    static HeroData& Hero();

    void BecomeHero();
    void InitObjects();
    // Pays the salary.
    void YearEnd();
    void Advance() override;
    void UpdateTab() override;

    void ShowActionPanel();
    Task<> ShowHeroModal(bool isRename);
    Task<> ToggleTraining(bool flag);
    Task<> LeaveHero();

    // A villain turned up unasked at the last birthday, which is story enough for the next.
    bool villainEncountered = false;
    int displayedSidekick = 0;

private:
    // The game was closed, or the hero died, before it was given.
    void AskForMissingName();

    bool isNaming = false;
};
