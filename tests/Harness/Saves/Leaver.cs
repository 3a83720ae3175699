using Fairground.Engine;
using Fairground.Runtime;

namespace Fairground.Harness;

/// <summary>
/// Somebody who has earned something, and leaves before he has seen all of it. Whoever closes the game or looks at another window
/// has it all the same. A game that is killed may have forgotten the last seconds, but never one half of an exchange.
/// </summary>
/// <param name="make">Makes the game anew for each start.</param>
public sealed class Leaver(TestGame game, Func<Edition> make)
{
    /// <summary>In seconds, after which no kill can cost anybody what he has earned: the game saves that often by itself.</summary>
    const double Safe = 10.1;

    /// <summary>Between earning and the last that is shown of it; after the longest nothing is under way any more.</summary>
    static readonly double[] moments = [20, Safe, 0, 0.2, 0.5, 1, 2, 4, 8];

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
            var killed = Files;
            game.Pause(true);
            var killedAtRest = Files;
            game.Resize((int)Display.Size.Y, (int)Display.Size.X);
            Game.Rest(elapsedSeconds: 0.05);
            var killedAfterTurn = Files;
            game.Restart();
            var closed = FoundIn(PlayerFiles.Folder.Store);
            all ??= closed;
            if (Equals(all, before))
                throw new InvalidOperationException($"Nothing is earned: {all}");
            Compare("Closed", closed);
            Compare("Killed while it rested", FoundIn(killedAtRest));
            Compare("Killed while it rested in a window of a new shape", FoundIn(killedAfterTurn));
            var found = FoundIn(killed);
            if (moment >= Safe || !(isBefore?.Invoke(found) ?? Equals(found, before)))
                Compare("Killed", found);

            void Compare(string way, T has)
            {
                if (!Equals(has, all))
                    throw new InvalidOperationException($"{way} after {moment} seconds he has {has}, of {all}. Before he had {before}.");
            }
        }

        T FoundIn(IFileStore files)
        {
            Start(files);
            return own();
        }
    }

    static FilesInMemory Files
    {
        get
        {
            PlayerFiles.Folder.Finish();
            return ((FilesInMemory)PlayerFiles.Folder.Store).Copy();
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
