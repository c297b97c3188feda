// Which database the helper asks, and when it is opened.
#include "engine/Loop.h"
#include "staticdata/DataService.h"
#include "staticdata/DatabaseHelper.h"

DatabaseHelper::DatabaseHelper() : DatabaseHelper(DataService::Shared()) {}

DatabaseHelper::DatabaseHelper(DataService& ds) : ds(ds) {}

Task<> DatabaseHelper::Open() {
    return engine::OnWorker([&service = ds] { service.Open(); }, engine::Lane::DISK);
}
