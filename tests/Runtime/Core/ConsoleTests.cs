namespace Fairground.Runtime.Tests;

public sealed class ConsoleTests : IDisposable
{
    sealed class Cheats(List<string> heard) : ISubscriber
    {
        public string Description { get; set; } = "";

        public void Reaction(Message message, params object?[] parameters) => heard.Add(string.Join("|", parameters));
    }

    readonly TestGame game = new();
    readonly RealtimeConsole console = new() { TakesCheats = true, Hints = { "SetMap 1", "SetMap 2" } };
    readonly List<string> heard = [];

    public ConsoleTests()
    {
        game.Add(new SceneObject("console") { console });
        StaticType.Console.AddSubscriber(new Cheats(heard));
    }

    public void Dispose() => game.Dispose();

    void Type(string text)
    {
        console.Edit(text);
        console.Run();
    }

    [Fact]
    public void Commands_are_told_with_their_argument()
    {
        foreach (var line in (string[])["credits 500", "SETMAP 3 more", "setmap desert", "none", "2", "fly", "debug"])
            Type(line);
        Assert.Equal(["Credits|500|", "SetMap|3|", "SetMap|0|desert", "Debug|0|"], heard);
        Assert.False(console.DebugOn);
        Assert.Equal(3, console.History.Count(entry => entry.HistoryString.Contains("not found!")));

        console.TakesCheats = false;
        Type("credits 500");
        Assert.Equal(4, heard.Count);
    }

    [Fact]
    public void Tab_completes_and_arrows_bring_commands_back()
    {
        console.Edit("se");
        string[] completed = [Next(), Next(), Next(), Next()];
        Assert.Equal(["setmap", "setmap 1", "setmap 2", "setmap"], completed);
        foreach (var line in (string[])["a", "b", "c"])
            Type(line);
        Assert.Equal(["c", "b", "c", "a"], [Back(-1), Back(-1), Back(1), Back(1)]);

        string Next()
        {
            console.Complete();
            return console.CurrentCheat;
        }

        string Back(int step)
        {
            console.Recall(step);
            return console.CurrentCheat;
        }
    }

    [Fact]
    public void It_opens_with_its_key_and_keeps_the_last_lines_of_the_log()
    {
        game.Frames(1);
        game.Press(Key.BackQuote);
        Assert.True(console.IsOpen);
        for (var i = 0; i < 1500; i++)
            Log.Warning($"line {i}", this);
        Assert.Equal(1000, console.History.Count);
        Assert.Contains("line 1499", console.History.Last().HistoryString);
        Assert.Equal(1500, game.Lines.Count(line => line.Text.StartsWith("line")));
    }
}
