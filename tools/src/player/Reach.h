// How much of the game a series of lives has met, to show what no style plays.
#pragma once
#include <set>
#include <string>

class Reach {
public:
    // After each life, with the screens that it showed.
    void Note(const std::set<std::string_view>& screens);
    std::string ListWhatWasMissed() const;

private:
    std::set<std::string, std::less<>> opened, moved;
};
