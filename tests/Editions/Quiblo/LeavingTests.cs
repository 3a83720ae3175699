/*
 * Checks with a Leaver that a level counts as done from the moment its last cell is painted,
 * however the player leaves. The first step starts the level and slides right, the second waits
 * for the paint, and the last reads the progress.
 */
namespace Fairground.Quiblo.Tests;

public sealed class LeavingTests
{
    [Fact]
    public void A_painted_level_is_done_whenever_one_leaves()
    {
        using var game = new TestGame();
        new Leaver(game, static () => new Quiblo()).Check(
            () =>
            {
                game.Click("Main/main_play");
                game.Press(Key.Right);
            },
            () =>
            {
                // Stops in the very frame in which the last cell is marked, before any result is
                // shown.
                while (Scenes.First<FieldQuiblo>()!.Cells.Any(static cell => !cell.Marked))
                    game.Frames(1);
            },
            static () => Records.Levels.Data!.Current);
    }
}
