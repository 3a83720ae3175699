namespace Fairground.Noxhall.Tests;

public sealed class LeavingTests
{
    [Fact]
    public void What_a_rank_brings_is_kept_whenever_one_leaves()
    {
        using var game = new TestGame(1280, 720);
        new Leaver(game, static () => new Noxhall()).Check(
            static () => { },
            static () => CommonRecords.Experience.Data!.Increment(BehaviourBase.RankSystem!.Current!.Expa!.Max),
            static () => (CommonRecords.SoftCurrency.Data!.Value, CommonRecords.Experience.Data!.Value));
    }
}
