// Words as they are heard: without markup and signs, and nothing twice.
#pragma once
#include <QString>

namespace engine::reading {

QString Plain(QString styled);
bool Mentions(const QString& said, const QString& words);
// Whether a meter's own words hold those of a text: its label, or "23/26".
bool IsSaidBy(const QString& meter, const QString& text);
// A team's name beside its crest, a label before its meter, and "3/5" beside one that says "3 of 5".
void LeaveOutRepeats(QStringList& words);
QString Joined(const QStringList& pieces, const char* pause = ", ");

}  // namespace engine::reading
