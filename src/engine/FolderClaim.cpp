#include "engine/FolderClaim.h"

#include "engine/Files.h"

#include <fcntl.h>
#include <sys/file.h>
#include <unistd.h>

namespace engine {

static bool wasRefused = false;

// Where the system knows no locks, the game is played without one.
FolderClaim::FolderClaim() : handle(open(PrivateFolder().c_str(), O_RDONLY | O_DIRECTORY | O_CLOEXEC)) {
    wasRefused = handle >= 0 && flock(handle, LOCK_EX | LOCK_NB) != 0 && errno == EWOULDBLOCK;
}

FolderClaim::~FolderClaim() {
    if (handle >= 0) close(handle);
    wasRefused = false;
}

bool FolderClaim::WasRefused() { return wasRefused; }

}  // namespace engine
