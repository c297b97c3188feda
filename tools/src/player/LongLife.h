// Fills the current life as the years would, with the game's own factories, but without dialogs and without dying.
#pragma once

// A partner, children, friends and a pet, and a full page of diary for each year.
void GrowOld(int years);
// What a full world of athletes weighs.
void MeetPeople(int count);
