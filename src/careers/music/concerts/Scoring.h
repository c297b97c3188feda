// The arithmetic of a show: what it takes to play it, who comes, how it goes, and what it does for the musician.
#pragma once
#include "careers/music/concerts/MusicPerformance.h"

struct GameData;

namespace MusicianUtils {

// Focus. A song that isn't mastered takes more.

int CalculateSongPerformanceFocusCost(const Song& song);
int CalcPerformanceFocusCost(const MusicPerformance::Songs& setList);
// What next year's concerts take, and its tours, when every stop is played at its best.
int CalcTotalUpcomingPerfFocus();
// Of next year's focus, after all that is booked.
int CalcFocusLeftForShows();

// The crowd

// Whether the performers are famous enough for the venue, and for the price of a ticket: from 0 to 1.
double CalcVenueFameScore(const MusicPerformance& show);
double CalcTicketFameScore(const MusicPerformance& show);
int CalcExpectedFameLevelForTicketPrice(double ticketPrice);
// The player's, or that of the group.
int GetPerformingFameLevel();
double CalcAttendees(const MusicPerformance& show);
// Writes the attendees, and the scores that explain them, into the show.
void FillTheHouse(MusicPerformance& show);

// The music

// In percent: the song's mastery, and what the guests can add.
double GetSongPerfSuccRate(const Song& song, const MusicPerformance::Guests& guests);
double CalcSetListScore(const MusicPerformance::Songs& setList);
// Rolls for every song, and writes how each went and the musical score into the show.
void PlaySetList(MusicPerformance& show);

// What comes of it

// The followers won or lost, which the caller applies.
double HandlePerfFameChange(MusicPerformance::LevelOfSuccess level, const MusicPerformance& show, bool isTour);
double RollCancellationFameChange(const MusicVenue& venue);
// Nobody loses more than there are. Those of a tour under way come, or go, when it ends.
double CountFollowersToLose();
// The worst that each of them can draw.
double CalcWorstFailure(const MusicVenue& venue, bool isTour = false);
double CalcWorstCancellation(const MusicVenue& venue);
void HandlePerformanceMasteryGain(Song& song, bool isTour);

// From 1 to 2: how much faster a musician's following grows.
double GetMusicianFameMult(const GameData& life);

}  // namespace MusicianUtils
