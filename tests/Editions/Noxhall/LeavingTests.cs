/*
 * Hands a Leaver three steps, one that prepares, one that earns something and one that reads the
 * stored amounts, to check that gains are kept when the player leaves.
 */
namespace Fairground.Noxhall.Tests;

public sealed class LeavingTests
{
    [Fact]
    public void What_a_rank_brings_is_kept_whenever_one_leaves()
    {
        using var game = new TestGame(1280, 720);
        // Adds as much experience as the whole current rank asks for.
        new Leaver(game, static () => new Noxhall()).Check(
            static () => { },
            static () => CommonRecords.Experience.Data!.Increment(BehaviourBase.RankSystem!.Current!.Expa!.Max),
            static () => (CommonRecords.SoftCurrency.Data!.Value, CommonRecords.Experience.Data!.Value));
    }

    [Fact]
    public void So_is_what_a_night_has_brought()
    {
        using var game = new TestGame(1280, 720);
        new Leaver(game, static () => new Noxhall()).Check(
            () =>
            {
                StaticType.UI.Reaction(Message.ToBattle);
                // The pattern also fails while there is no manager or one of another type, so this
                // waits through loading as well.
                while (BehaviourBase.GameManager is not GameManagerNoxhall { Phase: GamePhase.Game })
                    game.Frames(1);
            },
            static () => StaticType.UI.Reaction(Message.EndGame, [null]),
            static () => (CommonRecords.SoftCurrency.Data!.Value, Records.Battles.Data!.Value));
    }
}
