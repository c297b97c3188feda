// What the builder of the database and the game must agree on.
#pragma once

namespace DatabaseFormat {

inline constexpr char FILE_NAME[] = "zentaro.db";
// Goes up when a table or a column changes, so that the game refuses a file made for another version of it.
inline constexpr int SCHEMA_VERSION = 4;

}  // namespace DatabaseFormat
