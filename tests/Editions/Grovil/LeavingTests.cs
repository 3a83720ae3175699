/*
 * Finishes the tutorial, hands a Leaver the step that fills the current rank's experience to its
 * maximum, and names gems, boxes and rank level for comparison.
 */
namespace Fairground.Grovil.Tests;

public sealed class LeavingTests : Garden
{
    [Fact]
    public void What_a_rank_brings_is_kept_whenever_one_leaves() => new Leaver(Test, static () => new Grovil()).Check(
        static () =>
        {
            while (!Root.TutorialCompleted)
                Root.Tutorial.IncrementStep();
        },
        static () => CommonRecords.Experience.Data!.Increment(BehaviourBase.RankSystem!.Current!.Expa!.Max),
        static () => (Root.Gems.Value, Root.LootBoxes.Owned, Root.RankLevel));
}
