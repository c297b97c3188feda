// The life of a video creator: the channel's beginning, its name, its year and its end. Uploads are in videos/,
// collaborations and sponsors in offers/.
#pragma once
#include "ui/modal/ModalData.h"
#include "util/BnSingletonManager.h"

struct CareerRow;
struct CollabTuber;
struct Sponsor;
struct TuberData;

class TuberManager : public BnSingletonManager<TuberManager> {
public:
    static CareerRow MakeCareerRow();
    // The player's. Throws for somebody without a channel.
    static TuberData& Tuber();

    // Dialogs in the career's color.
    static ModalPtr Ask(std::string title, std::string description, std::string icon, ModalButtonList buttons);
    static void Say(std::string title, std::string description, std::string icon);
    static void SayExhausted(std::string description);
    static std::string EnergyLine(int spent);

    void BecomeTuber();
    void Init();
    void Advance() override;
    void UpdateTab() override;

    void ShowActionPanel();
    Task<> NameChannel(bool isRename);
    Task<> LeaveTuber();

    // This year's offers, once they were asked for.
    std::optional<std::vector<std::shared_ptr<CollabTuber>>> collabList;
    std::optional<std::vector<std::shared_ptr<Sponsor>>> sponsorList;
    bool sponsorAlwaysAccepts = false, alwaysViral = false;

private:
    void AdvanceVideos(TuberData& tuber) const;
};
