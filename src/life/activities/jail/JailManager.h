// An arrest, and the years behind bars that may follow it. Each topic has a source file in JailManager/.
#pragma once
#include "util/BnSingletonManager.h"
#include "util/Task.h"

#include <string>

class LifeToken;
struct ModalAnswer;

class JailManager : public BnSingletonManager<JailManager> {
public:
    // Ids of the table jail_type that rules name. Stories name the others.
    static constexpr int ASSAULT = 0, ORGANIZED_CRIME = 4;
    // In one year.
    static constexpr int maxRiots = 3, maxHangout = 3, maxEscapes = 3;

    // The arrest

    // It ends in freedom or in jail, and saves only then. Nobody is arrested who is dead, held already or under 18.
    Task<> StartJailFlow(int jailType);
    // "1 to 3 years and your job. Can cost 20 happiness": what going in peace may come to after that arrest, whatever
    // the charge is called. `health` is what the deed can cost besides.
    static std::string DescribeSentence(int jailType, int health = 0);
    // `desc` says how it came to this, and `yearsForLastTime` how much of the sentence repeats the last one. Jail
    // begins when the dialog is answered.
    Task<> GiveSentence(int jailType, std::string jailCrime, int sentence, std::string desc, int yearsForLastTime = 0);
    // Takes away the job, the studies and all that is paid by the year. The dialogs that wait for a decision are
    // dropped.
    void EnterJail();
    // Whether that is why a question has no answer. What it had to tell all the same is told then.
    static bool HasOvertaken(const ModalAnswer& answer, const LifeToken& life);

    // Inside

    void Advance() override;
    void StartRiot();
    void HangOut();
    Task<> AttemptEscape();
    void LeaveJail(bool wasEscape);

    void UpdateTab() override;
    static std::string GetNotorietyTitle(int jailNotoriety);

private:
    // The tabs and the music follow the gate.
    static void SetJailed(bool isJailed);

    bool isUnderArrest = false;
};
