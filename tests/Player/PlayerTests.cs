/*
 * Runs the player as a process of its own and judges it by its exit code, the lines it writes and
 * the files it leaves. Start redirects both outputs and keeps the player's data in a temporary
 * folder unless a test names a home. Tests that act on a running game first call WaitForWindow,
 * which reads the output up to the line about the screen, so later reads see only what follows.
 * Where a test lacks the screen or system it needs, it returns early and counts as passed.
 */
using System.Diagnostics;

namespace Fairground.Player.Tests;

/// <summary>Starts the program as players do.</summary>
public sealed class PlayerTests : IDisposable
{
    /// <summary>
    /// WaitForExit gives false when this is over, so a player that hangs fails the assertion
    /// instead of holding up the tests.
    /// </summary>
    static readonly TimeSpan patience = TimeSpan.FromSeconds(60);

    /// <summary>
    /// The test framework makes a new instance for each case, so no two cases share this folder.
    /// </summary>
    readonly string folder = Directory.CreateTempSubdirectory().FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Theory]
    [InlineData("quiblo", "There is no screen to open a window on")]
    [InlineData("nonsense", "There is no game 'nonsense'. There are: Quiblo")]
    public void Says_in_one_line_why_it_cannot_play(string game, string reason)
    {
        // Windows and Macs always have one.
        if (reason.Contains("no screen") && !OperatingSystem.IsLinux())
            return;
        using var player = Start(game, display: "");
        Assert.True(player.WaitForExit(patience));
        // Without TrimEnd the last line break would give an empty second line, and Single would
        // fail.
        var lines = player.StandardError.ReadToEnd().TrimEnd().Split('\n');
        Assert.StartsWith(reason, Assert.Single(lines));
        Assert.Equal(1, player.ExitCode);
    }

    /// <param name="signals">A session that ends and a terminal that closes send two at once.</param>
    [Theory, InlineData("TERM"), InlineData("HUP"), InlineData("TERM", "HUP")]
    [Trait("needs", "screen")]
    public void Has_nothing_to_complain_of_and_says_goodbye_when_the_system_ends_it(params string[] signals)
    {
        // Unset and empty are both taken as no screen.
        if (Environment.GetEnvironmentVariable("DISPLAY") is not { Length: > 0 } display)
            return;
        // Tests that were started with nohup have told every program to overlook a terminal that closes.
        if (signals is ["HUP"] && OverlooksTerminals)
            return;
        using var player = Start("quiblo", display);
        WaitForWindow(player);
        // One shell sends all signals, as in "kill -TERM 12;kill -HUP 12", so the second follows
        // at once. This waits for the shell only; the player's end is awaited next.
        Process.Start("sh", ["-c", string.Join(';', signals.Select(signal => $"kill -{signal} {player.Id}"))]).WaitForExit();
        Assert.True(player.WaitForExit(patience));
        // A process that a signal ends shows 128 plus its number, 143 for TERM. Zero means that it
        // closed in good order.
        Assert.Equal(0, player.ExitCode);
        // Not every machine can play sounds.
        var complaints = player.StandardError.ReadToEnd().Split('\n', StringSplitOptions.RemoveEmptyEntries);
        // All is content with an empty list, so silence passes too.
        Assert.All(complaints, line => Assert.Contains("No sound device", line));
    }

    [Fact]
    [Trait("needs", "screen")]
    public void Keeps_progress_at_home_also_where_no_program_has_kept_anything_yet()
    {
        if (Environment.GetEnvironmentVariable("DISPLAY") is not { Length: > 0 } display || !OperatingSystem.IsLinux())
            return;
        // Both folders start empty: .local/share does not exist yet and has to be made by the
        // player. He stands in the other one, where anything written to a relative path would turn
        // up.
        var (home, elsewhere) = (Path.Combine(folder, "home"), Path.Combine(folder, "elsewhere"));
        Array.ForEach([home, elsewhere], static place => Directory.CreateDirectory(place));
        using var player = Start("quiblo", display, home, elsewhere);
        WaitForWindow(player);
        Process.Start("sh", ["-c", $"kill -TERM {player.Id}"]).WaitForExit();
        Assert.True(player.WaitForExit(patience));
        Assert.True(Directory.Exists(Path.Combine(home, ".local", "share", "Fairground", "quiblo")));
        Assert.Empty(Directory.GetFileSystemEntries(elsewhere));
    }

    [Fact]
    public void Hears_that_the_screen_goes_away()
    {
        const string server = "/usr/bin/Xvfb";
        if (!File.Exists(server))
            return;
        // With -displayfd 1 the server chooses a free display and writes its number to its output
        // once it is ready. Reading that line gives the name, such as \":7\", and also waits for
        // the server.
        using var screen = Process.Start(new ProcessStartInfo(server, "-displayfd 1 -nolisten tcp") { RedirectStandardOutput = true })!;
        using var player = Start("quiblo", $":{screen.StandardOutput.ReadLine()}");
        WaitForWindow(player);
        screen.Kill();
        // ReadToEnd returns only when the output closes, so this waits for the player's end as
        // well.
        Assert.Contains("the game ends", player.StandardOutput.ReadToEnd());
    }

    [Fact]
    [Trait("needs", "screen")]
    public void Leaves_the_files_to_whoever_plays_already()
    {
        if (Environment.GetEnvironmentVariable("DISPLAY") is not { Length: > 0 } display)
            return;
        Directory.CreateDirectory(Path.Combine(folder, "quiblo"));
        // FileShare.None keeps others from opening the file as long as this stream lives, which
        // makes the folder look taken. It must be open before the player starts.
        using var held = new FileStream(Path.Combine(folder, "quiblo", "in use"), FileMode.Create, FileAccess.Write, FileShare.None);
        using var player = Start("quiblo", display);
        Assert.Equal("Error: quiblo is being played already: go on in its window, or close it first.", player.StandardError.ReadLine());
        WaitForWindow(player);
        player.Kill(entireProcessTree: false);
        // The one file is the test's own: the player has left none, although he went on after the
        // warning.
        Assert.Single(Directory.GetFiles(folder, "*", SearchOption.AllDirectories));
    }

    /// <summary>The system lists what a process ignores as bits, that signal as the last of them.</summary>
    static bool OverlooksTerminals => OperatingSystem.IsLinux()
        && File.ReadLines("/proc/self/status").First(static line => line.StartsWith("SigIgn:", StringComparison.Ordinal)) is { } ignored
        && Convert.ToInt32(ignored[^1..], 16) % 2 == 1;

    /// <summary>
    /// Stops too when the output ends, so a player that dies early does not hold the test here; the
    /// assertions after it must tell. The lines read are gone for the caller.
    /// </summary>
    static void WaitForWindow(Process player)
    {
        while (player.StandardOutput.ReadLine() is { } line && !line.Contains("was on screen"))
        {
        }
    }

    /// <param name="home">The player's, who says nothing of where his files shall be. Else they are in the test's folder.</param>
    /// <param name="at">The folder that he stands in.</param>
    Process Start(string game, string display, string? home = null, string? at = null)
    {
        // A variable set to null is not handed on to the process. With a home given, neither
        // FAIRGROUND_DATA nor XDG_DATA_HOME reaches the player, even if the tests themselves run
        // with them, and HOME alone is left to decide.
        var start = new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, "Fairground.Player.dll"), game])
        {
            WorkingDirectory = at ?? AppContext.BaseDirectory,
            RedirectStandardOutput = true,
            RedirectStandardError = true,
            Environment = { ["DISPLAY"] = display, ["FAIRGROUND_DATA"] = home is null ? folder : null },
        };
        if (home is not null)
            (start.Environment["HOME"], start.Environment["XDG_DATA_HOME"]) = (home, null);
        return Process.Start(start)!;
    }
}
