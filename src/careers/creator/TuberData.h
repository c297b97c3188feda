// A video creator's career: the channel, what is in fashion, and the ten who are at the top.
#pragma once
#include "careers/creator/videos/Video.h"
#include "progression/T2Data.h"
#include "util/OrderedMap.h"

#include <memory>
#include <optional>
#include <vector>

struct Sponsor {
    std::string name;
    int tier = 0;
    double revenue = 0;  // A year.
    FIELDS(name, tier, revenue)
};

struct Channel {
    static constexpr char VARIETY[] = "Variety";

    // The type that most of its videos have.
    void CalculateChannelType();
    // 1 to 3, by its subscribers.
    int CalculateSponsorTier() const;
    // What a sponsor of that tier wants.
    static double CalcSubscribersFor(int sponsorTier);
    double CalculateTotalRevenue() const;
    // A year. There's nothing to be seen in without a video.
    double GetSponsorPay() const { return sponsor && !videos.empty() ? sponsor->revenue : 0; }
    // Null until one has been watched.
    std::shared_ptr<Video> GetTopVideo() const;
    void AddVideo(Video video, bool isPopularCollab);
    bool HasEverybody() const;
    // From the year's views. Gives the gain.
    double CalculateSubscribersGain();

    std::string name, size;
    double subscribers = 0, increasePercentage = 0;
    std::vector<std::shared_ptr<Video>> videos;  // Newest first.
    int yearsExisted = 0;
    double totalAdRevenue = 0;
    OrderedMap<int, double> subscriberHistory;
    std::vector<double> revenueHistory;
    std::string channelType = VARIETY;
    std::optional<Sponsor> sponsor;
    int sponsorTier = 0, collabCount = 0, popularCollab = 0, sponsorCount = 0, topSponsorCount = 0;
    FIELDS(name, size, subscribers, increasePercentage, videos, yearsExisted, totalAdRevenue, subscriberHistory,
           revenueHistory, channelType, sponsor, sponsorTier, collabCount, popularCollab, sponsorCount, topSponsorCount)
};

struct TopTuber {
    std::string name;
    double subscribers = 0;
    FIELDS(name, subscribers)
};

struct TuberData : T2Data {
    static constexpr int MAX_ENERGY = 100, UNRANKED = 1001;

    void EnergyChange(int change);
    // Draws a new trend when there is none, or the old one has had its four years.
    void CalculateCurrTrending();
    void GenerateTopTubers();
    void HandlePlayerTopTuberRanking();

    int energy = MAX_ENERGY;
    int playerRanking = UNRANKED;  // 0 is first.
    bool wasFirst = false;         // At the beginning of the year.
    Channel channel;
    int numYearlyVideos = 0;
    std::string currTrending;
    int yearsTrending = 0, numTrending = 0;
    bool hadViral = false;
    int viralCooldown = 0;
    std::vector<TopTuber> topTubers;
    DERIVED_FIELDS(T2Data, energy, playerRanking, wasFirst, channel, numYearlyVideos, currTrending, yearsTrending,
                   numTrending, hadViral, viralCooldown, topTubers)
};
