/*
 * Answers from a JSON object in memory, which the first question reads from the file. A change
 * alters that object at once and sends the whole of it, as text, to the disk lane. That lane works
 * in order, so the newest state is written last.
 */
#include "engine/Preferences.h"

#include "engine/Files.h"
#include "engine/FolderClaim.h"
#include "engine/Loop.h"
#include "util/Errors.h"

#include <QJsonDocument>
#include <QJsonObject>

namespace engine::Preferences {
namespace {

std::optional<QJsonObject> loaded;
bool isUnreadable = false;  // The file may be sound, so it is not replaced.

Path File() { return PrivateFolder() / "preferences.json"; }

QJsonObject& Values() {
    if (loaded) return *loaded;
    // Set before reading, so that after a failure an empty object stays and the file is not tried
    // again until Reload.
    loaded.emplace();
    isUnreadable = false;
    try {
        const auto document = QJsonDocument::fromJson(QByteArray::fromStdString(ReadFile(File()).value_or("{}")));
        if (!document.isObject()) throw std::runtime_error("The preferences are damaged");
        loaded = document.object();
    } catch (const std::exception& error) {
        // A file that could not be read is left alone, while one with damaged content is replaced
        // at the next change.
        isUnreadable = dynamic_cast<const std::system_error*>(&error) != nullptr;
        Errors::Report(std::string(error.what()) + ". Their defaults hold.");
    }
    return *loaded;
}

// An undefined value takes the key out.
void Set(const std::string& key, const QJsonValue& value) {
    // Setting what is already there, or deleting a missing key, writes nothing.
    if (Values().value(QString::fromStdString(key)) == value) return;
    Values().insert(QString::fromStdString(key), value);
    if (isUnreadable || FolderClaim::WasRefused()) return;
    // The text is made here, so the worker never touches the object.
    const auto write = [file = File(), bytes = QJsonDocument(Values()).toJson().toStdString()] {
        ReplaceFile(file, bytes);
    };
    StartJob(Lane::DISK, write, [](std::exception_ptr error) {
        if (error) Errors::Report(Errors::Describe(error));
    });
}

QJsonValue Get(const std::string& key, QJsonValue::Type type) {
    const QJsonValue value = Values().value(QString::fromStdString(key));
    if (value.isUndefined() || value.type() == type) return value;
    Errors::Report("The preference \"" + key + "\" is damaged. Its default holds.");
    // With the key gone, the damage is reported once and not at each question.
    DeleteKey(key);
    return {};
}

}  // namespace

// A number with a fraction, such as 2.5, also gives the fallback.
int GetInt(const std::string& key, int fallback) { return Get(key, QJsonValue::Double).toInt(fallback); }

void SetInt(const std::string& key, int value) { Set(key, value); }

std::string GetString(const std::string& key, const std::string& fallback) {
    return Get(key, QJsonValue::String).toString(QString::fromStdString(fallback)).toStdString();
}

void SetString(const std::string& key, const std::string& value) { Set(key, QString::fromStdString(value)); }

bool HasKey(const std::string& key) { return Values().contains(QString::fromStdString(key)); }

void DeleteKey(const std::string& key) { Set(key, QJsonValue::Undefined); }

void Reload() {
    // Writes still queued must reach the file first, or the next question would read an older
    // state.
    WaitFor(Lane::DISK);
    loaded.reset();
}

}  // namespace engine::Preferences
