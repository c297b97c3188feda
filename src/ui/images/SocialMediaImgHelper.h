// The pictures of profiles and posts.
#pragma once

namespace ImgHelpers::SocialMediaImgHelper {

// By the id of the avatar, which saves keep: add to the end.
inline constexpr const char* pfpIcons[] = {"c15",
                                           "c3",
                                           "c5",
                                           "c28",
                                           "c27",
                                           "c19",
                                           "c17",
                                           "male2",
                                           "male7",
                                           "male5",
                                           "male_business",
                                           "male_farmer",
                                           "male_flyer",
                                           "male_harry",
                                           "male_king",
                                           "male_photography",
                                           "male_school_director",
                                           "female5",
                                           "female6",
                                           "female_fancy",
                                           "female_hula",
                                           "female_ahri",
                                           "asian_hat",
                                           "corgi",
                                           "maneki",
                                           "dove",
                                           "yooda"};

// The position picks the key: 0 gives "lulz" and 3 gives "random_speech_bubble". No enumeration
// guards this array as in the other helpers, and indexing it checks nothing, so an index must lie
// from 0 to 3. The length comes from the list itself: code that takes it with std::size gets 4
// now, and 5 after one more key, without a change of its own. The keys are string literals, which
// live as long as the program, so a pointer to one may be kept.
inline constexpr const char* randomPostIcons[] = {"lulz", "wow", "thonk", "random_speech_bubble"};

}  // namespace ImgHelpers::SocialMediaImgHelper
