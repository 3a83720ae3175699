/*
 * Checks three ways to write a line: DebugTools, which filters by subject, ColoredDebug, which
 * colours parts of a text, and FileDebug, which writes to a file. The first two compare whole
 * lines, tags included, so a change in the markup shows here.
 */
namespace Fairground.Runtime.Tests;

public sealed class LogTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_line_is_written_when_its_owner_or_its_reader_wants_it()
    {
        game.Add(new SceneObject("tools")
        {
            new DebugTools
            {
                Owners =
                {
                    new DebugSubjectSettings { Enabled = false },
                    new DebugSubjectSettings { Subject = DebugSubject.SubjectC, Color = new Color(1, 0, 0), IsMine = true },
                },
            },
        });
        DebugTools.Log(DebugSubject.SubjectF, "dropped");
        // SubjectF alone is not written, as the line before shows; this one passes because it is
        // addressed to SubjectC, which is enabled by its own entry.
        DebugTools.DebugTo(null, DebugMode.Warning, DebugSubject.SubjectF, DebugSubject.SubjectC, "{0} units", 3);
        DebugTools.Log(DebugSubject.SubjectC, "own");
        Assert.Equal(
            [
                "<color=#FFFFFF><color=#FF0000>@SubjectC</color> 3 units</color>",
                "<color=#FF0000>own</color>",
            ],
            game.Lines.Select(line => line.Text));
    }

    [Fact]
    public void Parts_in_brackets_get_their_colours()
    {
        ColoredDebug.Log("Hit [head] for [25]!", null, ["red", "yellow"]);
        // One colour for two brackets does not match: the counts are logged, and the whole text
        // takes the first colour with its brackets left in.
        ColoredDebug.Log("Hit [head] for [25]!", null, ["red"]);
        Assert.Equal(
            [
                "Hit <color=red>head</color> for <color=yellow>25</color>!",
                "Parts: 3; Colors: 1",
                "<color=red>Hit [head] for [25]!</color>",
            ],
            game.Lines.Select(line => line.Text));
    }

    [Fact]
    public void A_file_gets_each_line_with_the_place_that_it_comes_from()
    {
        var path = Path.GetTempFileName();
        // The block ends before the file is read, so that the writer has let go of it.
        using (var file = new FileDebug(path))
        {
            var before = Log.Handler;
            Log.Handler += file.LogFormat;
            Log.Info("Hit!", "the wall");
            // Takes the file out of the handler again, so the next line must not reach it.
            Log.Handler = before;
            Log.Info("And so on.");
        }
        var lines = File.ReadAllLines(path);
        File.Delete(path);
        Assert.Equal("Hit! from the wall", lines[0]);
        Assert.Contains(lines, line => line.Contains(nameof(A_file_gets_each_line_with_the_place_that_it_comes_from)));
        Assert.DoesNotContain("And so on.", lines);
    }
}
