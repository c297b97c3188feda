// Keeps a second game off the private folder, where each would save over the other. The claim is the system's and no
// file, so it ends with its game, however that ends.
#pragma once

namespace engine {

class FolderClaim {
public:
    FolderClaim();
    FolderClaim(const FolderClaim&) = delete;
    ~FolderClaim();

    // Another game was there first. This one must change nothing in the folder.
    static bool WasRefused();

private:
    int handle;
};

}  // namespace engine
