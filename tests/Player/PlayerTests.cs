using System.Diagnostics;

namespace Fairground.Player.Tests;

/// <summary>Starts the program as players do.</summary>
public sealed class PlayerTests : IDisposable
{
    static readonly TimeSpan patience = TimeSpan.FromSeconds(60);

    readonly string folder = Directory.CreateTempSubdirectory().FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Theory]
    [InlineData("quiblo", "There is no screen to open a window on")]
    [InlineData("nonsense", "There is no game 'nonsense'. There are: Quiblo")]
    public void Says_in_one_line_why_it_cannot_play(string game, string reason)
    {
        using var player = Start(game, display: "");
        Assert.True(player.WaitForExit(patience));
        var lines = player.StandardError.ReadToEnd().TrimEnd().Split('\n');
        Assert.StartsWith(reason, Assert.Single(lines));
        Assert.Equal(1, player.ExitCode);
    }

    [Theory, InlineData("TERM"), InlineData("HUP")]
    [Trait("needs", "screen")]
    public void Has_nothing_to_complain_of_and_says_goodbye_when_the_system_ends_it(string signal)
    {
        if (Environment.GetEnvironmentVariable("DISPLAY") is not { Length: > 0 } display)
            return;
        using var player = Start("quiblo", display);
        while (player.StandardOutput.ReadLine() is { } line && !line.Contains("was on screen"))
        {
        }
        Process.Start("sh", ["-c", $"kill -{signal} {player.Id}"]).WaitForExit();
        Assert.True(player.WaitForExit(patience));
        Assert.Equal(0, player.ExitCode);
        // Not every machine can play sounds.
        var complaints = player.StandardError.ReadToEnd().Split('\n', StringSplitOptions.RemoveEmptyEntries);
        Assert.All(complaints, line => Assert.Contains("No sound device", line));
    }

    [Fact]
    [Trait("needs", "screen")]
    public void Leaves_the_files_to_whoever_plays_already()
    {
        if (Environment.GetEnvironmentVariable("DISPLAY") is not { Length: > 0 } display)
            return;
        Directory.CreateDirectory(Path.Combine(folder, "quiblo"));
        using var held = new FileStream(Path.Combine(folder, "quiblo", "in use"), FileMode.Create, FileAccess.Write, FileShare.None);
        using var player = Start("quiblo", display);
        Assert.Equal("Error: quiblo is being played already: go on in its window, or close it first.", player.StandardError.ReadLine());
        while (player.StandardOutput.ReadLine() is { } line && !line.Contains("was on screen"))
        {
        }
        player.Kill(entireProcessTree: false);
        Assert.Single(Directory.GetFiles(folder, "*", SearchOption.AllDirectories));
    }

    Process Start(string game, string display) => Process.Start(new ProcessStartInfo("dotnet", ["Fairground.Player.dll", game])
    {
        WorkingDirectory = AppContext.BaseDirectory,
        RedirectStandardOutput = true,
        RedirectStandardError = true,
        Environment = { ["DISPLAY"] = display, ["FAIRGROUND_DATA"] = folder },
    })!;
}
