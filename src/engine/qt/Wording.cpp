#include "engine/qt/Wording.h"

#include <QRegularExpression>
#include <QTextDocumentFragment>

namespace engine::reading {

QString Plain(QString styled) {
    constexpr QChar WORD_JOINER(0x2060), BEFORE_UNIT(0xE000);
    styled.replace("&#8239;", BEFORE_UNIT);  // That room would become a blank.
    // No mere "Coppice & Lowe", or its lines would run together.
    static const QRegularExpression MARKUP(R"(<|&#?\w+;)");
    const bool hasMarkup = styled.contains(MARKUP);
    // "$5 $4" would be two prices.
    static const QRegularExpression REPLACED(R"(</s>(?=(<[^>]*>|[\s✗−+])*\$?\d))");
    if (hasMarkup) styled.replace(REPLACED, "</s>, now");
    QString plain = hasMarkup ? QTextDocumentFragment::fromHtml(styled).toPlainText() : styled;
    // Readers take a lone "m" for meters.
    for (const auto& [unit, word] : {std::pair("k", "thousand"), {"m", "million"}, {"b", "billion"}, {"t", "trillion"}})
        plain.replace(BEFORE_UNIT + QString(unit), QChar(' ') + QString(word));
    plain.remove(WORD_JOINER).remove(BEFORE_UNIT);
    // "✗ Home: 5 hearts" is no amount.
    static const QRegularExpression UNMET(R"(✗[\s\x{202F}]*(?=\p{L}))");
    plain.replace(UNMET, "not yet: ");
    for (const auto& [sign, words] : {std::pair("✗", "more than you have: "),
                                      {"~$", "about $"},
                                      {"/yr", " a year"},
                                      {"/unit", " a unit"},
                                      {"→", "to"},
                                      {"▲ ", ""},
                                      {"▼ ", ""}})
        plain.replace(sign, words);
    // The end of a line is a pause, too.
    static const QRegularExpression UNFINISHED_LINE(R"(([^\s.,:;!?…])\s*\n\s*(?=\S))");
    if (plain.contains('\n')) plain.replace(UNFINISHED_LINE, "\\1. ");
    // Readers pass over bare question marks in silence.
    return plain.replace("????", "unknown").simplified();
}

bool Mentions(const QString& said, const QString& words) {
    const auto isInWord = [&](qsizetype at) { return at >= 0 && at < said.size() && said[at].isLetterOrNumber(); };
    for (qsizetype at = 0; (at = said.indexOf(words, at, Qt::CaseInsensitive)) >= 0; at++)
        if (!isInWord(at - 1) && !isInWord(at + words.size())) return true;
    return false;
}

bool IsSaidBy(const QString& meter, const QString& text) {
    return !text.isEmpty() && Mentions(meter, QString(text).replace("/", " of ").simplified());
}

void LeaveOutRepeats(QStringList& words) {
    static const QRegularExpression LETTER("\\p{L}"), AMOUNT(R"(^[\d,/ ]+$)"), METER(R"(\d of \d)");
    for (qsizetype i = words.size() - 1; i >= 0; i--) {
        const QString &piece = words[i], before = words.value(i - 1), after = words.value(i + 1);
        const auto isSaidBy = [&](const QString& meter) {
            return meter != piece && meter.contains(METER) && IsSaidBy(meter, piece);
        };
        if (piece.contains(AMOUNT) ? isSaidBy(before) || isSaidBy(after)
                                   : piece.contains(LETTER) && after.startsWith(piece) && Mentions(after, piece))
            words.removeAt(i);
    }
    // A bare meter draws in hundredths what stands in figures beside it: "Followers: 12/35", or "80%".
    static const QRegularExpression HUNDREDTHS(R"(^\d+ of 100$)"),
        FIGURES(R"(((^|\s)[\d.,]+%|\d( \w+)?/[\d.,]+( \w+)?)$)");
    for (qsizetype i = words.size() - 1; i >= 0; i--) {
        const bool isLabelled = words.value(i + 1).contains(LETTER);  // Those are of something else.
        if (words[i].contains(HUNDREDTHS) &&
            (words.value(i - 1).contains(FIGURES) || (!isLabelled && words.value(i + 1).contains(FIGURES))))
            words.removeAt(i);
    }
}

QString Joined(const QStringList& pieces, const char* pause) {
    QString all;
    for (const QString& piece : pieces) {
        if (!piece.isEmpty() && !all.isEmpty()) all += QStringView(u".:!?").contains(all.back()) ? " " : pause;
        all += piece;
    }
    return all;
}

}  // namespace engine::reading
