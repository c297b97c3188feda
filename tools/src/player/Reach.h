// How much of the game a series of lives has met, to show what no style plays.
#pragma once
#include <set>
#include <string>

struct LifeReport;

class Reach {
public:
    void Note(const LifeReport& report);
    std::string ListWhatWasMissed() const;

private:
    std::set<std::string, std::less<>> opened, moved;
};
