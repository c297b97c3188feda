# What a release may set differently, with -DNAME=value. The code reads them from "BuildSettings.h".
set(settings "// Written by cmake/Settings.cmake.\n#pragma once\n\nnamespace BuildSettings {\n")
macro(setting name default meaning)
    if(NOT DEFINED ${name})
        set(${name} "${default}")
    endif()
    string(APPEND settings "inline constexpr char ${name}[] = R\"setting(${${name}})setting\";\n")
endmacro()

setting(APP_VERSION "${PROJECT_VERSION}" "The version that players see")
setting(BETA_BUILD "" "The label of a beta build; empty for a release")
setting(SUPPORT_MAIL "support@brindle-life.example" "Where players' feedback goes")
setting(STORE_PAGE "https://brindle-life.example" "The game's page in the store, except on Android")
setting(PACKAGE_ID "example.brindlelife" "The name of the Android package")
setting(ANDROID_STORE_PAGE "" "The game's page in the Android store, for sharing; without it, STORE_PAGE is shared")
# The community's pages. One without an address has no button.
setting(TWITTER_PAGE "" "The game's profile on Twitter")
setting(DISCORD_PAGE "" "An invitation to its Discord community")
setting(INSTAGRAM_PAGE "" "Its profile on Instagram")
setting(REDDIT_PAGE "" "Its community on Reddit")
setting(SAVE_PASSWORD "vexoRmaKe1tpOlgrIn5Q&zud" "Encrypts save files. With another one, no earlier save can be read")
setting(LEGACY_SAVE_KEY "129" "Unscrambles the save files of the first versions")
# HTTPS addresses without a slash at the end. The game does without a service that has none.
setting(BACKEND_URL "" "The backend, which keeps saves in the cloud and tells life events")
setting(DEV_BACKEND_URL "" "The backend of debug and beta builds")
setting(CONFIG_URL "" "The JSON file of remote switches")
setting(DEV_CONFIG_URL "" "That of debug and beta builds")
setting(REPORTS_URL "" "Where error reports go")
# Each build folder makes up its own, so that none is ever in the repository.
string(RANDOM LENGTH 23 ALPHABET abcdefghijklmnopqrstuvwxyz madeUpPassphrase)
set(DATABASE_PASSPHRASE "${madeUpPassphrase}" CACHE STRING "")
setting(DATABASE_PASSPHRASE "" "What the game database is encrypted with")

file(CONFIGURE OUTPUT generated/BuildSettings.h CONTENT "@settings@}\n" @ONLY)
