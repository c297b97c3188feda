/*
 * A simulated or active reader counts only until reading::isTouched is set.
 */
#include "engine/Reader.h"

#include "engine/qt/Reading.h"

bool engine::reader::IsListenedTo() { return (reading::isSimulated || QAccessible::isActive()) && !reading::isTouched; }
