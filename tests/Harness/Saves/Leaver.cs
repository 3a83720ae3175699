using Fairground.Engine;
using Fairground.Runtime;

namespace Fairground.Harness;

/// <summary>
/// Somebody who has earned something, and leaves before he has seen all of it. Whoever closes the game has it all the same. A game
/// that is killed may have forgotten the last seconds, but never one half of an exchange.
/// </summary>
/// <param name="make">Makes the game anew for each start.</param>
public sealed class Leaver(TestGame game, Func<Edition> make)
{
    /// <summary>Between earning and the last that is shown of it; after the longest nothing is under way any more.</summary>
    static readonly double[] moments = [20, 0, 0.2, 0.5, 1, 2, 4, 8];

    /// <param name="begin">Leads a newcomer to where he can earn something, and earns nothing yet.</param>
    /// <param name="own">What he has of it, wherever it may lie.</param>
    /// <param name="isBefore">Of what a killed game has left: whether it is all from before. Else it must be the same as then.</param>
    public void Check<T>(Action begin, Action earn, Func<T> own, Func<T, bool>? isBefore = null)
    {
        object? all = null;
        foreach (var moment in moments)
        {
            Start(new FilesInMemory());
            begin();
            var before = own();
            earn();
            game.Seconds(moment);
            PlayerFiles.Folder.Finish();
            var killed = ((FilesInMemory)PlayerFiles.Folder.Store).Copy();
            game.Restart();
            Start(PlayerFiles.Folder.Store);
            var closed = own();
            Start(killed);
            var found = own();
            all ??= closed;
            if (Equals(all, before))
                throw new InvalidOperationException($"Nothing is earned: {all}");
            if (!Equals(closed, all))
                throw new InvalidOperationException($"Closed after {moment} seconds he has {closed}, and not {all}.");
            if (!Equals(found, all) && !(isBefore?.Invoke(found) ?? Equals(found, before)))
                throw new InvalidOperationException($"Killed after {moment} seconds he has {found}, neither {before} nor {all}.");
        }
    }

    void Start(IFileStore files)
    {
        game.Restart(kill: true);
        Chance.Seed(1);
        PlayerFiles.Folder = new PlayerFolder(files, hasThread: false);
        game.Play(make());
        game.Seconds(4);
    }
}
