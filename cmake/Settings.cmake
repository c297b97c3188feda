# What a release may set differently, with -DNAME=value. The code reads them from "BuildSettings.h".
set(settings "// Written by cmake/Settings.cmake.\n#pragma once\n\nnamespace BuildSettings {\n")
macro(setting name default meaning)
    set(${name} "${default}" CACHE STRING "${meaning}")
    string(APPEND settings "inline constexpr char ${name}[] = R\"setting(${${name}})setting\";\n")
endmacro()

setting(APP_VERSION "${PROJECT_VERSION}" "The version that players see")

file(CONFIGURE OUTPUT generated/BuildSettings.h CONTENT "${settings}}\n" @ONLY)
