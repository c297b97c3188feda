// The key of every achievement. Accounts are saved with them, so they stay as they are spelled.
// What each one asks for stands in AchievementTable/.
#pragma once

namespace AchievementUtils {

// Everyday life
inline constexpr char HEIRLOOMS[] = "HEIRLOOMS";
// The quoted text is the real identity: it finds the goal in the table and in the account, and it
// is what the list of claimed life points records. Renaming a constant touches only code. Changing
// the text leaves saved progress behind under the old key and lets a goal that was already paid be
// claimed again once it is finished anew.
inline constexpr char JOBS[] = "JOBS";
inline constexpr char PROMOTION[] = "PROMOTION";
inline constexpr char FIRED[] = "FIRED";
// Reported as the present balance, not as gains, so progress falls when money is spent. Completed
// tiers stay completed, and after the last one the goal takes no more reports.
inline constexpr char MONEY[] = "MONEY";
// Both karma goals receive the same stat at each stat check. Which way each of them counts depends
// on the sign of its threshold in the table.
inline constexpr char KARMA_GOOD[] = "GOOD KARMA";
inline constexpr char KARMA_BAD[] = "BAD KARMA";
// This and the next three are set to the present stat of the life. When the life does not hold
// that stat, nothing is reported and the old progress remains.
inline constexpr char APPEARANCE[] = "APPEARANCE";
inline constexpr char CHARISMA[] = "CHARISMA";
inline constexpr char HEALTH[] = "HEALTH";
inline constexpr char INTELLIGENCE[] = "INTELLIGENCE";
// A running count: three persistent reports of 1 make 3. The same 1 reported as not persistent
// would overwrite the count and bring it back to 1.
inline constexpr char CARS[] = "CARS";
inline constexpr char BOATS[] = "BOATS";
inline constexpr char AIRCRAFT[] = "AIRCRAFT";
inline constexpr char ANTIQUE[] = "ANTIQUE";
inline constexpr char GIFT_COUNT[] = "GIFT COUNT";
// The text says AMOUNT where the constant says VALUE, so search for the text when reading a saved
// account.
inline constexpr char PARTNER_GIFT_VALUE[] = "PARTNER GIFT AMOUNT";
inline constexpr char DRIVE[] = "DRIVE";
inline constexpr char HOUSES[] = "HOUSES";
inline constexpr char PARTY[] = "PARTY";
// Some texts are written with underscores and others with spaces. The lookup is exact, so the same
// words with a space would be another key.
inline constexpr char HAUNTED_HOUSE[] = "HAUNTED_HOUSE";
inline constexpr char GHOST_DESTROY[] = "GHOST_DESTROY";
inline constexpr char GHOST_CATCH[] = "GHOST_CATCH";
inline constexpr char GHOST_CATCH_ALL[] = "GHOST_CATCH_ALL";
inline constexpr char TRAVEL[] = "TRAVEL";
inline constexpr char BREAKUP[] = "BREAKUP";
inline constexpr char HOOKUP[] = "HOOKUP";
inline constexpr char PROTECTION[] = "PROTECTION";
inline constexpr char WEDDING[] = "WEDDING";
inline constexpr char CHILDREN[] = "CHILDREN";
inline constexpr char CHILD_CLOSE_MAX[] = "CHILD CLOSENESS MAX";
inline constexpr char CHILD_CLOSE_MIN[] = "CHILD CLOSENESS MIN";
inline constexpr char ADOPTION[] = "ADOPTION";
inline constexpr char PET_ADOPT[] = "PET ADOPTION";
inline constexpr char DRUGS[] = "DRUGS";
inline constexpr char GENERATIONS[] = "GENERATIONS";
// A goal apart from GENERATIONS. Reporting one does not move the other, however close the names
// are.
inline constexpr char GENERATION_NUM[] = "GENERATION_NUM";
inline constexpr char CLUBBING[] = "CLUBBING";
inline constexpr char CHARITY[] = "CHARITY";
// That this key begins with the text of CHARITY links nothing: a donation meant for both the count
// and the sum takes two reports with different values.
inline constexpr char CHARITY_AMOUNT[] = "CHARITY AMOUNT";
inline constexpr char JAIL[] = "JAIL";
inline constexpr char JAIL_RIOT[] = "JAIL_RIOT";
// Mixed case, unlike its neighbours. Keys are compared with their case, so writing it in capitals
// would lose the match with saved accounts.
inline constexpr char JAIL_COMPLETE[] = "Jail Complete";
inline constexpr char JAIL_ESCAPE[] = "JAIL_ESCAPE";
inline constexpr char JAIL_SENTENCE[] = "JAIL_SENTENCE";
inline constexpr char ARREST_BRIBE[] = "ARREST_BRIBE";
inline constexpr char ARREST_RUN[] = "ARREST_RUN";

// Chief executive
inline constexpr char PRODUCTS[] = "PRODUCTS";
inline constexpr char FOUNDER[] = "FOUDNER";
inline constexpr char FORBIS_RANKING[] = "FORBIS RANKING";
inline constexpr char COMPANY_POPULARITY[] = "COMPANY POPULARITY";
inline constexpr char PRODUCT_HYPE[] = "PRODUCT HYPE";
inline constexpr char BANKRUPT_COMPANY[] = "BANKRUPT COMPANY";
inline constexpr char SELL_HYPED[] = "SELL HYPED";
inline constexpr char EMPLOYEES[] = "EMPLOYEES";

// Super hero
inline constexpr char HERO_RANKING[] = "HERO RANKING";
inline constexpr char POWER_LEVEL[] = "POWER LEVEL";
inline constexpr char SIDEKICKS[] = "SIDEKICKS";
inline constexpr char VILLAINS_DEFEATED[] = "VILLAINS DEFEATED";
inline constexpr char PEOPLE_SAVED[] = "PEOPLE SAVED";
// The text is the bare word RUN, without the constant's prefix. No other goal can take that word,
// and ARREST_RUN and RUN_TIMES have longer texts of their own.
inline constexpr char VILLAIN_RUN[] = "RUN";

// Crime boss
inline constexpr char CRIM_MISSION_SUCC[] = "CRIM_MISSION_SUCC";
inline constexpr char CRIM_POLICE_BATTLE_SUCC[] = "CRIM_POLICE_BATTLE_SUCC";
inline constexpr char CRIM_POLICE_BRIBE[] = "CRIM_POLICE_BRIBE";
// The three proficiencies are three goals, each with its own progress and its own life point to
// claim, not tiers of one chain.
inline constexpr char CRIM_PROFICIENCY_GUN[] = "CRIM_PROFICIENCY_GUN";
inline constexpr char CRIM_PROFICIENCY_EXTORTION[] = "CRIM_PROFICIENCY_EXTORTION";
inline constexpr char CRIM_PROFICIENCY_DRUG[] = "CRIM_PROFICIENCY_DRUG";
inline constexpr char CRIM_GOONS[] = "CRIM_GOONS";

// Video creator
inline constexpr char TUBER_SUBS[] = "TUBER SUBS";
inline constexpr char TUBER_VIEWS[] = "TUBER VIEWS";
inline constexpr char TUBER_BAD_VID_QUALITY[] = "BAD TUBER VID QUALITY";
inline constexpr char TUBER_VID_QUALITY[] = "TUBER VID QUALITY";
inline constexpr char TUBER_VIDEOS[] = "TUBER VIDEOS";
inline constexpr char TUBER_COLLAB[] = "TUBER COLLAB";
// Nothing passes a report on from here to TUBER_COLLAB. A collaboration that should count for both
// has to be reported under both keys, for which UpdateMultipleAchievements takes a list.
inline constexpr char TUBER_POPULAR_COLLAB[] = "TUBER POPULAR COLLAB";
inline constexpr char TUBER_SPONSORS[] = "TUBER SPONSORS";
inline constexpr char TUBER_TOP_SPONSORS[] = "TUBER TOP SPONSORS";
inline constexpr char TUBER_VIRAL[] = "TUBER VIRAL";
inline constexpr char TUBER_TRENDING[] = "TUBER TRENDING";
inline constexpr char TUBER_RANKING[] = "TUBER RANKING";

// Degrees
inline constexpr char GRAD_ENG[] = "ENGINEERING GRAD";
inline constexpr char GRAD_SCI[] = "SCIENCE GRAD";
inline constexpr char GRAD_BSNS[] = "BUSINESS GRAD";
inline constexpr char GRAD_ART[] = "ART GRAD";

// Leader
inline constexpr char WARS_WON[] = "wars_won";
inline constexpr char GOODS_SOLD[] = "goods_sold";
inline constexpr char NATION_RANK[] = "nation_rank";
inline constexpr char MILLITARY_POWER[] = "millitary_power";
// From here to the end of this group the texts have spaces, while those above have underscores.
// Both forms are in use as keys, so neither can be adapted to the other without moving saved
// progress.
inline constexpr char WONDERS_BUILD[] = "wonders built";
inline constexpr char LAND_SIZE[] = "land size";
inline constexpr char TREASURY_AMOUNT[] = "treasury amount";
inline constexpr char WORLD_DOMINATION[] = "world domination";
inline constexpr char COUNTRY_ALLIANCES[] = "country alliances";
inline constexpr char COUNTRY_NUCLEAR[] = "country nukes";
inline constexpr char COUNTRY_NUKE_ALLY[] = "country nuke ally";

// Fame
inline constexpr char SOCIAL_MEDIA_LIKES[] = "social media likes";
inline constexpr char SOCIAL_MEDIA_FOLLOWERS[] = "social media followers";
// Posts that trend and posts that do not have separate keys. A report under one never lowers the
// other.
inline constexpr char NOT_TRENDING_POSTS[] = "not trending posts";
inline constexpr char TRENDING_POSTS[] = "trending posts";
inline constexpr char HIGH_FAME_LEVEL[] = "high fame level";

// Music
inline constexpr char CONSECUTIVE_TOP_SONGS[] = "consecutive top songs˚";
inline constexpr char TOTAL_ANNUAL_TOP_SONGS[] = "annual top songs";
inline constexpr char MUSICIAN_CLIMB[] = "musician climb";
inline constexpr char SONG_ALL_TIME[] = "musician all time song";
inline constexpr char MUSICIAN_VENUE_LEVELS[] = "musician venue levels";
// This text and the next are in capitals among lower-case neighbours, and they are goals of their
// own beside the venue levels above.
inline constexpr char MUSICIAN_VENUE_MID[] = "MUSICIAN_VENUE_MID";
inline constexpr char MUSICIAN_VENUE_HIGH[] = "MUSICIAN_VENUE_HIGH";
inline constexpr char SOLD_OUT_PERFORMANCE[] = "sold out performance";
inline constexpr char MUSICIAN_LABEL_LEVEL[] = "musician label level";
inline constexpr char MUSICIAN_SKILL_MASTERY[] = "musician skill mastery";
// Adding ignores values of 0 and below, so a streak that can break has to be reported as a level.
// Only then can its progress go back, for example from 4 to 0.
inline constexpr char CONSECUTIVE_GIGS[] = "consecutive gigs";
inline constexpr char DIFF_GENRE_GIGS[] = "different genre gigs";
inline constexpr char SONG_QUALITY[] = "musician song quality";
inline constexpr char SONG_POPULARITY[] = "musician song popularity";
inline constexpr char ALBUM_POPULARITY[] = "ALBUM_POPULARITY";
inline constexpr char PERFORMANCE_CROWD_INTERACTIONS[] = "musician performance interactions";
inline constexpr char AWARD_BEST_SONG_OF_YEAR[] = "AWARD_BEST_SONG_OF_YEAR";
inline constexpr char AWARD_BEST_ALBUM_OF_YEAR[] = "AWARD_BEST_ALBUM_OF_YEAR";

// Hobbies and traits
inline constexpr char DARTS_TIMES[] = "dart times";
inline constexpr char VIDEO_GAME_TIMES[] = "video game times";
inline constexpr char RUN_TIMES[] = "run times";
inline constexpr char MEAL_TIMES[] = "meal times";
inline constexpr char TRAIT_LEVELS[] = "trait levels";

namespace MusicAchievement {
// The namespace exists only in code and leaves no trace in the text. All keys meet in one table,
// so no goal outside music may use the plain word DISCOVERED either.
inline constexpr char DISCOVERED[] = "DISCOVERED";
inline constexpr char PERFECT_TOUR[] = "PERFECT_TOUR";
inline constexpr char OWN_GROUP_RISE[] = "OWN_GROUP_RISE";
inline constexpr char FAMOUS_PEOPLE_IN_GROUP[] = "FAMOUS_PEOPLE_IN_GROUP";
inline constexpr char JOIN_FAMOUS_GROUP[] = "JOIN_FAMOUS_GROUP";
inline constexpr char CERTIFIED_SONG[] = "CERTIFIED_SONG";
inline constexpr char CERTIFIED_ALBUM[] = "CERTIFIED_ALBUM";
inline constexpr char DIAMOND_CERT[] = "DIAMOND_CERT";
}  // namespace MusicAchievement

namespace SportAchievement::Amateur::Soccer {
// The sport is part of the text because basketball has constants of the same names. STEALS is
// "soccer steals" here and "basketball steals" there, which keeps two counts apart in one table.
inline constexpr char GOALS[] = "soccer goals";
inline constexpr char STEALS[] = "soccer steals";
inline constexpr char PASS[] = "soccer pass";
inline constexpr char WINS[] = "soccer wins";
inline constexpr char CAPTAIN[] = "soccer captain";
inline constexpr char STARTER[] = "soccer starter";
inline constexpr char HATTRICK[] = "soccer hattrick";
inline constexpr char SKILLS[] = "soccer skills";
}  // namespace SportAchievement::Amateur::Soccer

namespace SportAchievement::Amateur::Basketball {
// Importing this namespace together with the soccer one makes STEALS, PASS, WINS, CAPTAIN, STARTER
// and SKILLS ambiguous, so name the sport where they are used.
inline constexpr char POINTS[] = "basketball points";
inline constexpr char STEALS[] = "basketball steals";
inline constexpr char PASS[] = "basketball pass";
inline constexpr char WINS[] = "basketball wins";
inline constexpr char CAPTAIN[] = "basketball captain";
inline constexpr char STARTER[] = "basketball starter";
inline constexpr char DOUBLEDIGITS[] = "basketball double digits";
inline constexpr char SKILLS[] = "basketball skills";
}  // namespace SportAchievement::Amateur::Basketball

namespace SportAchievement::Pro {
// Not tied to one sport: code inside Pro::Soccer and Pro::Basketball finds this name without
// qualification, and reports from either reach the same goal.
inline constexpr char PRO_TEAM_CONTRACT_SUCC[] = "pro teamcontract succ";
inline constexpr char PRO_TEAM_CONTRACT_FAIL[] = "pro teamcontract fail";
}  // namespace SportAchievement::Pro

namespace SportAchievement::Pro::Soccer {
// The text does not name its sport, unlike most in this group, so the whole phrase has to stay
// unique among the keys of every sport.
inline constexpr char WORLD_CUP_WINS[] = "world cup wins";
inline constexpr char CHAMPIONS_LEAGUE_WINNER[] = "champions league winner";
inline constexpr char EUROPE_LEAGUE_WINNER[] = "soccer europe league winner";
inline constexpr char PRO_HATTRICK[] = "Pro hatrick";
inline constexpr char PRO_STARTER[] = "soccerpro starter";
inline constexpr char PRO_CAPTAIN[] = "soccer pro captain";
// Basketball has a FOUL_PLAY as well, with the text "basketball pro fouls". The two share a name
// in code but no progress.
inline constexpr char FOUL_PLAY[] = "foul play soccer";
// The text does not mention the Champions League, so the constant cannot be guessed from what an
// account holds.
inline constexpr char CHAMPIONS_LEAGUE_TIEBREAK[] = "soccer pro league bigmatch tiebreaker";
inline constexpr char PRO_WINS[] = "soccer pro wins";
}  // namespace SportAchievement::Pro::Soccer

namespace SportAchievement::Pro::Basketball {
inline constexpr char OLYMPIC_GOLDS[] = "olympic basketball golds";
inline constexpr char NBA_LEAGUE_WINNER[] = "basketball nba league winner";
inline constexpr char EURO_LEAGUE_WINNER[] = "basketball euro league winner";
// The text names the NBA finals, which the constant leaves out. The amateur DOUBLEDIGITS is a
// separate goal.
inline constexpr char PRO_DOUBLE_DOUBLE[] = "basketball nba finals double double";
inline constexpr char PRO_TRIPLE_DOUBLE[] = "basketball nba finals triple double";
inline constexpr char PRO_STARTER[] = "basketball pro starter";
inline constexpr char PRO_CAPTAIN[] = "basketball pro captain";
inline constexpr char FOUL_PLAY[] = "basketball pro fouls";
inline constexpr char TIEBREAK_NBA_PLAYOFFS[] = "basketball tiebreak nba playoffs";
inline constexpr char PRO_WINS[] = "basketball pro wins";
}  // namespace SportAchievement::Pro::Basketball

namespace SportAchievement::Coach {
inline constexpr char LIL_LEAGUE[] = "lil leagues coach";
inline constexpr char BIG_LEAGUE[] = "big league coach";
// This and the next three have counterparts further down: EURO_CUP, MBA_PLAYOFFS,
// PREMIER_TITLE_MATCH and LIGA_CUP. They are separate goals with similar names, so check which one
// is meant before reporting.
inline constexpr char EURO_WINNER[] = "euro winner coach";
inline constexpr char PLAYOFF_WINNER[] = "playoff winner coach";
inline constexpr char PREMIER_TITLE_MATCH_WINNER[] = "title match winner coach";
inline constexpr char LIGA_FINALS_WINNER[] = "liga finals winner coach";
inline constexpr char PLAYER_DEVLOPER[] = "player developer coach";
inline constexpr char TEAM_TRANSFER[] = "team trader coach";
// The space at the end belongs to the key. Trimming it gives a different key, so pass the constant
// and not a retyped text.
inline constexpr char BUDGET_EFFICIENCY[] = "BUDGET EFFICIENCY ";
inline constexpr char BUDGET_BOOSTER[] = "budget booster coach";
inline constexpr char SPONSOR_NEGOTIATOR[] = "sponsor negotiator coach";
inline constexpr char COACH_DEALMAKING[] = "coach dealmaking";
inline constexpr char MBA_PLAYOFFS[] = "mba playoffs coach";
inline constexpr char EURO_CUP[] = "euro cup coach";
inline constexpr char PREMIER_TITLE_MATCH[] = "premier title match coach";
inline constexpr char LIGA_CUP[] = "liga cup coach";
inline constexpr char SUPERSTAR_SQUAD[] = "coach superstar squad";
inline constexpr char DREAMTEAM[] = "coach dream team";
// The threshold comes from the table, whatever the name says, and can change there without a new
// key. Progress saved earlier was cut off at the old threshold, though, and does not regain what
// lay above it.
inline constexpr char TEAM_BUDGET_BILLION[] = "coach team budget billion";
}  // namespace SportAchievement::Coach

namespace HousingAchievement {
inline constexpr char DIVERSE_DWELLINGS[] = "diverse dwellings";
// Text and constant share only one word here, and none in RENTAL_REDUCTION below, so a search for
// one will not find the other.
inline constexpr char STREET_LIFE[] = "street nomad";
inline constexpr char RENTAL_REDUCTION[] = "tennent tenet";
// A goal apart from HAUNTED_HOUSE, whose text is in capitals.
inline constexpr char HAUNTED_HOUSEMATE[] = "haunted_housemate";
inline constexpr char TROPHY_PROPERTY[] = "trophy property";
inline constexpr char EARLY_INDEPENDENCE[] = "early independance";
}  // namespace HousingAchievement

}  // namespace AchievementUtils
