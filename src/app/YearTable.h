// A year of life, step by step. An area takes part in it by a row in YearTable.cpp.
#pragma once

class EventsManager;

void SetUpYear(EventsManager& events);
