// The one client of the game's backend. Its calls never throw, and each tells the backend afterwards how long it took.
#pragma once
#include "util/BnSingletonManager.h"
#include "util/Task.h"

#include <memory>
#include <optional>
#include <string>

struct ServerEvents;
struct ZtEvent;
namespace ui {
struct Picture;
}

class NetworkManager : public BnSingletonManager<NetworkManager> {
public:
    // Nothing when the request has failed. Empty when the backend has said that it holds no such save.
    using Payload = std::optional<std::string>;

    Task<Payload> GetSecureGameData();
    Task<Payload> GetGameData(int slotNum);
    // These three are true when the backend has said that it is done.
    Task<bool> UpdateSecureGameData(std::string data, bool shouldOverride);
    Task<bool> UpdateGameData(int slotNum, std::string gameData, bool shouldOverride);
    Task<bool> DeleteCloudData();

    Task<std::optional<ZtEvent>> GetEvent(int eventType, int age);
    // What the year needs to ask for such events.
    static std::shared_ptr<ServerEvents> MakeServerEvents();
    // Only a PNG or JPEG from the backend's own host. Otherwise the picture stays as it is.
    Task<> LoadImageFromUrl(std::string url, std::weak_ptr<ui::Picture> uiImage);
};
