// What must always be true of a musician's shows, tours and group.
#include "careers/music/MusicianData.h"
#include "careers/music/charts/CoverSong.h"
#include "careers/music/groups/MusicGroup.h"
#include "careers/music/tours/MusicTour.h"
#include "core/GameData.h"
#include "life/people/Person.h"
#include "player/LifeWatcher.h"

namespace {

constexpr int ADULT_AGE = 18;

class StageWatch : public Watch {
public:
    using Watch::Watch;

    void BeforeYear() override {
        ages.clear();
        if (MusicianUtils::IsMusician(Life()) && Life().musicianData->group)
            for (const auto& member : Life().musicianData->group->GetMembersDataList(true))
                ages[member->id] = member->age;
    }

    void AfterYear() override {
        if (!MusicianUtils::IsMusician(Life())) return;
        const MusicianData& musician = *Life().musicianData;
        for (const auto& [id, show] : musician.performances) CheckShow(*show);
        for (const auto& tour : musician.tours)
            Expect(!tour->isComplete && musician.FindAlbum(tour->album->id) == tour->album,
                   "a planned tour is over, or promotes a copy of its album");
        for (const auto& tour : musician.performedTours) CheckPastTour(*tour);
        if (musician.group) CheckGroup(*musician.group);

        report.figures["concerts played"] = double(musician.GetPastPerformances().size());
        report.figures["tours played"] = double(musician.performedTours.size());
    }

private:
    static bool AreAllAdults() {
        const auto& group = Life().musicianData->group;
        return Life().age >= ADULT_AGE &&
               (!group || std::ranges::none_of(group->GetMembersDataList(true),
                                               [](const auto& member) { return member->age < ADULT_AGE; }));
    }

    void CheckShow(const MusicPerformance& show) {
        const MusicianData& musician = *Life().musicianData;
        Expect(show.attendees >= 0 && show.attendees <= show.venue->capacity, "more came than fit", show.name);
        Expect(!show.performedThisYear || show.venue->icon != "musician_bar" || AreAllAdults(),
               "somebody under 18 played in a bar", show.name);
        Expect(!show.performedThisYear || show.guestList.empty() || Life().age >= ADULT_AGE,
               "somebody under 18 had a star as guest", show.name);
        Expect(show.earnings == show.attendees * show.ticketPrice, "a show's tickets and takings disagree", show.name);
        if (show.isPast) return;
        for (const auto& song : show.setList)
            Expect(song == musician.FindReleasedSong(song->id) || song == musician.FindCoverSong(song->id),
                   "a set list holds a copy of a song", song->name);
    }

    void CheckPastTour(const MusicTour& tour) {
        double earnings = 0;
        for (const auto& show : tour.performedPerformances) earnings += show->earnings;
        Expect(tour.isComplete && tour.upcomingPerformances.empty() && earnings == tour.totalEarnings,
               "a past tour doesn't add up", tour.album->name);
    }

    void CheckGroup(const MusicGroup& group) {
        Expect(group.isPlayerGroup && group.GetMemberCount() <= 10 && !Life().famousMusicGroups.contains(group.id),
               "the player's group is too large, or not theirs alone");
        for (const auto& [id, member] : group.membersMap) {
            const auto person = MusicGroup::GetMemberEntity(member);
            Expect(Life().age >= ADULT_AGE || !person || person->GetRelationship() != Relationship::NONE,
                   "plays with a child, and is neither friend nor family", member.name);
            Expect(person && person->isDead == member.isDead, "a bandmate is missing, or died unnoticed", member.name);
            if (person && !person->isDead && !Life().isDead && ages.contains(id))
                Expect(person->age == ages.at(id) + 1, "a bandmate didn't grow one year older", member.name);
        }
    }

    OrderedMap<Guid, int> ages;
};

const Enlist<WatchMaker> WATCHES = {MakeWatch<StageWatch>};

}  // namespace
