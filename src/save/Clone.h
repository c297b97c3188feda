// A copy of a record that shares nothing with it: for a worker, or to try something out. A plain copy would share all
// that stands behind a shared_ptr. This header knows every saved record, so include it in source files only.
#pragma once
#include "save/SavedRecords.h"
#include "save/json/Cloning.h"

// Of a record, a pointer to one, or a list or map of those. Ids stay the same. What the original reaches twice, the
// clone reaches twice. Like a save, it keeps what FIELDS names. A person is cloned by the pointer.
template <class T> T Clone(T original) {
    json::Cloner<SavedKinds>().Detach(original);
    return original;
}
