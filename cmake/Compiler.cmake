# How everything is compiled.
if(NOT CMAKE_CXX_COMPILER_ID MATCHES Clang OR CMAKE_CXX_COMPILER_VERSION VERSION_LESS 16)
    message(FATAL_ERROR "Brindle Life needs Clang 16 or newer: other compilers turn some awaited calls into crashes. "
        "Run ./play, or pass -DCMAKE_CXX_COMPILER=$(tools/setup).")
endif()

set(CMAKE_CXX_STANDARD 20)
set(CMAKE_CXX_STANDARD_REQUIRED ON)
set(CMAKE_POSITION_INDEPENDENT_CODE OFF)
set(CMAKE_EXPORT_COMPILE_COMMANDS ON)
add_compile_options(-Wall -Wextra -Werror -Wno-missing-field-initializers -fPIC)
# Newer ones find fault with the standard library of Debian 12.
if(CMAKE_CXX_COMPILER_VERSION VERSION_GREATER_EQUAL 17)
    add_compile_options(-Wno-deprecated-declarations)
endif()
# A Clang that is newer than all that were tried may warn of more, which must keep nobody from playing.
if(CMAKE_CXX_COMPILER_VERSION VERSION_GREATER_EQUAL 23)
    add_compile_options(-Wno-error)
endif()

# A program keeps only the functions that it can reach, and loads only the libraries that they call.
add_compile_options(-ffunction-sections -fdata-sections)
add_link_options(-Wl,--gc-sections -Wl,--as-needed)

# The three kinds of build, each in its own folder of build/.
set(CMAKE_CXX_FLAGS_QUICK "-O0 -gline-tables-only -D_GLIBCXX_ASSERTIONS")
set(CMAKE_CXX_FLAGS_CHECKED "${CMAKE_CXX_FLAGS_QUICK} -fsanitize=address,undefined -fno-sanitize-recover=all")
set(CMAKE_CXX_FLAGS_FAST "-O2 -DNDEBUG")

find_program(CCACHE ccache)
if(CCACHE)
    set(CMAKE_CXX_COMPILER_LAUNCHER env CCACHE_BASEDIR=${CMAKE_SOURCE_DIR} CCACHE_NOHASHDIR=1 CCACHE_PCH_EXTSUM=1 CCACHE_SLOPPINESS=pch_defines,time_macros,include_file_mtime,include_file_ctime ${CMAKE_SOURCE_DIR}/tools/cached)
    add_compile_options("SHELL:-Xclang -fno-pch-timestamp" -fdebug-compilation-dir=.)
endif()
find_program(MOLD mold)
if(MOLD)
    add_link_options(-fuse-ld=mold)
endif()

# Precompiled: headers from outside, and those of ours that nearly every file reads, which halves the time of each.
# A change to one of these builds everything again.
set(COMMON_HEADERS <algorithm> <array> <chrono> <cmath> <coroutine> <filesystem> <functional> <map> <memory> <mutex>
    <numeric> <optional> <ranges> <set> <span> <stdexcept> <string> <unordered_map> <variant> <vector> <fmt/format.h>
    <core/actions/Telling.h> <ui/Theme.h> <ui/modal/ListModalData.h>)
