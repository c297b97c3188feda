// Fame in the course of a life: how it begins, what an heir gets of it, its tab, and its sponsors.
#pragma once
#include "util/BnSingletonManager.h"
#include "util/Guid.h"
#include "util/Task.h"

#include <functional>
#include <memory>
#include <vector>

struct GameData;
struct SponsorData;
struct SponsorSlotContract;
struct Succession;
enum class SponsorType;
enum class SponsoredSlotType;

class FameManager : public BnSingletonManager<FameManager> {
public:
    void OnAwake() override;
    void UpdateTab() override;
    // The level, and the way to the next, on the tab's button.
    void UpdateFameTabButton();
    // Everything that shows the followers, after they have changed.
    void UpdateFameCard();

    static void BeginLife(GameData& life);
    // The stars of the last generation are remembered, and a share of the followers stays with the family.
    static void Inherit(const Succession& succession);

    // The world's sponsors (sponsors/Sponsors.cpp). There are none until somebody needs them and has them drawn.
    using Sponsors = std::vector<std::shared_ptr<SponsorData>>;
    // New ones replace the old, with all their contracts.
    static void GenerateAllSponsors();
    static void GenerateSponsors(SponsorType sponsorType, bool overwriteData);
    static bool IsEligibleFor(const SponsorData& sponsor);
    static Sponsors GetEligibleSponsors();
    static Sponsors GetAllSponsorsForSponsorSlotType(SponsoredSlotType slotType, bool includeJoke);
    // Null for a slot that nobody holds.
    static std::shared_ptr<SponsorSlotContract> GetSponsorSlotContract(SponsoredSlotType slotType);
    static double GetTotalSponsorRevenue();
    static void HandleSponsorRelationshipLevelUp(int prevLevel, int currLevel, Guid sponsorGuid);

    // The player's own deals (sponsors/Deals.cpp). Only the gallery begins one so far, so the year doesn't pay them.
    static void AdvanceSponsors();
    // The player asks, or the sponsor does.
    static void ShowSponsorSlotNegotiateModal(SponsorData& sponsor, SponsoredSlotType slotType);
    static void HandleSponsorOffer(SponsoredSlotType slotType, SponsorData& sponsor);
    // Takes their terms as they stand.
    static void SignWithSponsor(SponsoredSlotType slotType, SponsorData& sponsor);
    // This year's, or null.
    static std::shared_ptr<SponsorSlotContract> GetExistingSponsorSlotContractOffer(const SponsorData& sponsor,
                                                                                    SponsoredSlotType slotType);
    static Task<> HandleSponsorRenegotiate(SponsoredSlotType slotType, std::function<void()> onSucc = {});
    static Task<> HandleBreakSponsorSlotContract(SponsoredSlotType slotType, std::function<void()> onBreak = {});
    static void RemoveSponsorSlotContract(const SponsorSlotContract& contract);
    static Task<> GenerateEndorsementOffer();

    bool overrideSponsorReqCheck = false;  // For trying things out: every sponsor is content.
};
