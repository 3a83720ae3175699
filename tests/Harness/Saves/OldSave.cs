using Fairground.Engine;
using Fairground.Runtime;

namespace Fairground.Harness;

/// <summary>
/// What players have from former versions. Each folder tests/Saves/(game)/(name) is a player's own, as his game has written
/// it, and whatever was changed since, it opens with all that was in it. One more only has to be put there.
/// </summary>
public sealed class OldSave : IDisposable
{
    /// <summary>Of what the game counts while somebody plays, and even while he doesn't, there may be more than before.</summary>
    static readonly string[] growing =
    [
        // Ships and beds earn, and know until when they have.
        "/resources.gold ", "/offlineEarned", "/lastEarnedTS", "/nonIdleTimeStamp",
        // Seconds of play.
        "/resources.time ",
        // After an update nobody is sent back to the tutorial.
        "/tutorials.main 0/step",
        // The event of the day had rounds of a week.
        "/tops.event 2/rewardedVersion",
    ];

    /// <summary>These follow from the clock, the version and what the store says, and nobody misses what they were.</summary>
    static readonly string[] passing = ["/left", "/tutorialV", "/currentTutorialID", "/fullPrice"];

    /// <summary>What was given up for good reasons. It stays in the files, as all that a version doesn't know.</summary>
    static readonly string[] givenUp =
    [
        // Most games have a switch for sounds, and nobody could ever set this beside it.
        "/resources.settings.sounds.volume ",
        // Gifts go by the day of the calendar, and nobody waits for them by the hour.
        "/resources.timeDaily ", "/resources.timer.calendar ",
    ];

    readonly PlayedFolder folder;
    readonly Dictionary<string, string> files;

    /// <summary>The player comes back after a minute, and is in the menu.</summary>
    /// <param name="make">Makes the game anew for each start.</param>
    public OldSave(Func<Edition> make, string name)
    {
        folder = new PlayedFolder(make, name);
        files = folder.Files;
        folder.Open();
    }

    public TestGame Game => folder.Game;

    /// <summary>Opens all that there are of a game, and fails when a player has lost something.</summary>
    public static void Check(Func<Edition> make)
    {
        var known = NamesKnownTo(make);
        var losses = new List<string>();
        foreach (var name in PlayedFolder.NamesOf(make))
        {
            using var save = new OldSave(make, name);
            losses.AddRange(save.FindLosses(known).Select(loss => $"{name}: {loss}"));
        }
        if (losses.Count > 0)
            throw new LossesException(losses);
    }

    public void Dispose() => folder.Dispose();

    /// <summary>
    /// All names that this version writes itself. What it doesn't know it carries along for others: that is in the files as
    /// before, and yet the player has lost it.
    /// </summary>
    static HashSet<string> NamesKnownTo(Func<Edition> make)
    {
        using var game = new TestGame();
        // Some things are there from the second start on.
        for (var start = 0; start < 2; start++)
        {
            PlayedFolder.Start(game, make());
            game.Restart();
        }
        return [.. SavedValue.In(new SavedFiles(PlayerFiles.Folder.Store).Read().Files).Select(static value => value.Name)];
    }

    List<string> FindLosses(HashSet<string> known)
    {
        var losses = new List<string>();
        if (!folder.IsPlayed)
            losses.Add("the game doesn't get into its menu");
        Game.Restart();
        losses.AddRange(Game.TakeFaults());
        losses.AddRange(FindLosses(files, folder.Files));
        losses.AddRange(SavedValue.In(files).Where(value => !value.IsAmong(known) && !givenUp.Any(value.Place.Contains))
            .Select(static value => $"{value.Place} is {value.Text}, but nobody reads it any more"));
        return losses;
    }

    /// <summary>What of the first files isn't in the second ones as well.</summary>
    /// <param name="canGrow">Whether chance may have brought more of anything.</param>
    internal static IEnumerable<string> FindLosses(
        Dictionary<string, string> before, Dictionary<string, string> after, bool canGrow = false)
    {
        var now = SavedValue.In(after.Where(file => before.ContainsKey(file.Key)).ToDictionary())
            .ToDictionary(static value => value.Place, static value => value.Text);
        foreach (var value in SavedValue.In(before))
        {
            if (!now.TryGetValue(value.Place, out var text))
                yield return $"{value.Place} was {value.Text} and is gone";
            else if (!IsKept(value, text) && !(canGrow && (value.Text == "\"\"" || SavedValue.IsMore(text, value.Text))))
                yield return $"{value.Place} was {value.Text} and is {text}";
        }
    }

    static bool IsKept(SavedValue before, string now) => before.Text == now
        || passing.Any(before.Place.EndsWith)
        || (growing.Any(before.Place.Contains) && SavedValue.IsMore(now, before.Text));
}

public sealed class LossesException(IReadOnlyCollection<string> losses)
    : Exception($"{losses.Count} losses:\n{string.Join("\n", losses.Take(MostLines))}")
{
    const int MostLines = 40;
}
