/*
 * Starts the game as separate processes, kills them at random moments and checks that no purchase
 * told to the outside is lost. Each process prints its number of things, first on starting and
 * then after each purchase. The tests read those lines, kill the process, start another on the
 * same folder and compare its first line with the last one told.
 */
using System.Diagnostics;

namespace Fairground.Runtime.Tests;

public sealed class KillTests : IDisposable
{
    const int Players = 8;

    /// <summary>In full where all tests run in full, with those that need a screen; each start takes its time.</summary>
    static readonly int killsEach = string.IsNullOrEmpty(Environment.GetEnvironmentVariable("DISPLAY")) ? 2 : 25;

    readonly string folder = Directory.CreateTempSubdirectory("fairground").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    /// <summary>
    /// The players run at the same time, each in a folder of its own, so they load the machine
    /// without sharing files.
    /// </summary>
    [Fact]
    public async Task A_killed_game_has_lost_the_gold_exactly_when_it_has_the_thing() =>
        await Task.WhenAll(Enumerable.Range(0, Players).Select(player => Task.Run(() => KillAgainAndAgain(player))));

    [Fact]
    public void A_second_game_leaves_the_folder_to_the_first()
    {
        using var first = Start(folder);
        // Waiting for the first line makes sure that the first game holds the folder before the
        // second one starts.
        var told = first.StandardOutput.ReadLine();
        Assert.Equal("0", told);
        using var second = Start(folder);
        second.WaitForExit();
        Assert.Equal(Shopper.Refused, second.ExitCode);
        first.Kill();
        first.WaitForExit();
        // On a busy machine he may not have come to a second purchase.
        var last = long.Parse(first.StandardOutput.ReadToEnd().Split('\n', StringSplitOptions.RemoveEmptyEntries).LastOrDefault(told)!);
        using var third = Start(folder);
        // The killed game may have saved one purchase that it had no time to print.
        Assert.InRange(long.Parse(third.StandardOutput.ReadLine()!), last, last + 1);
        third.Kill();
        third.WaitForExit();
    }

    void KillAgainAndAgain(int player)
    {
        // Seeded by player, so the numbers of purchases repeat from run to run, though the exact
        // moment of the kill does not.
        var random = new Random(player);
        var things = 0L;
        for (var i = 0; i < killsEach; i++)
        {
            using var shopper = Start(Path.Combine(folder, $"{player}"));
            var told = new List<string?> { shopper.StandardOutput.ReadLine() };
            for (var purchases = random.Next(4); purchases > 0; purchases--)
                told.Add(shopper.StandardOutput.ReadLine());
            // A short wait of random length lets the kill fall at different points within a
            // purchase.
            Thread.SpinWait(random.Next(100_000));
            shopper.Kill();
            shopper.WaitForExit();
            // Lines printed before the kill may still be in the pipe. Without them the last number
            // told would be too low and the next start could seem to have too many things.
            told.AddRange(shopper.StandardOutput.ReadToEnd().Split('\n', StringSplitOptions.RemoveEmptyEntries));
            Assert.True(told[0] is not null, $"Start {i} of player {player} found gold and things that don't match.");
            // One more may have become safe before he could tell it.
            Assert.InRange(long.Parse(told[0]!), things, things + 1);
            // If 3, 4 and 5 were told, the next start has to report 5 or 6.
            things = long.Parse(told[^1]!);
        }
    }

    /// <summary>
    /// Runs this test assembly itself as a program, with the folder as its only argument.
    /// </summary>
    static Process Start(string folder) => Process.Start(new ProcessStartInfo("dotnet", [typeof(KillTests).Assembly.Location, folder])
    {
        RedirectStandardInput = true,
        RedirectStandardOutput = true,
    })!;
}
