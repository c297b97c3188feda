// What a worker may be given, and what it may not take.
#include "save/Clone.h"

#include "engine/Loop.h"
#include "save/DataSaver.h"
#include "support/LifeTest.h"

using Clones = LifeTest;

TEST_F(Clones, AreTheSameLifeAndShareNothingWithIt) {
    Life().children.push_back(Child::Create(Gender::male, Life().parent1, true, 0));
    // Two pointers to one person. The clone must keep that link, but to its own parent and not to
    // the original's.
    Life().children[0]->realParent = Life().parent1;
    const std::string before = DataSaver::TakeSnapshot(Life()).ToDocument();

    GameData clone = Clone(Life());
    EXPECT_EQ(DataSaver::TakeSnapshot(clone).ToDocument(), before);
    EXPECT_EQ(clone.children[0]->realParent, clone.parent1);

    // Each of these is reached through a pointer, so a shallow copy would change the original life
    // and its snapshot too.
    clone.parent1->age++;
    clone.children[0]->age++;
    clone.bodyData->weight++;
    dynamic_cast<TextEventLogData&>(*clone.newEventLog[0].eventLogDataList.at(1)).descText = "Rewritten";
    EXPECT_EQ(DataSaver::TakeSnapshot(Life()).ToDocument(), before);
}

TEST_F(Clones, AreNeededSinceAWorkerGetsNeitherTheLifeNorTheAccount) {
    // The exception is thrown on the worker and surfaces only when Result is asked for, after
    // Settle has let the work finish.
    const auto age = engine::OnWorker([] { return Life().age; });
    const auto points = engine::OnWorker([] { return Account().lifePoints; });
    engine::Settle();
    EXPECT_THROW(age.Result(), std::logic_error);
    EXPECT_THROW(points.Result(), std::logic_error);
}
