/*
 * Drives the console by typed text and keys, and checks what its subscribers hear, what its
 * history keeps and which keys still reach the game. The constructor adds a copy of the console's
 * template, lets it take cheats, subscribes a recorder and presses BackQuote, so the tests start
 * with the console open. Another press of that key closes it.
 */
namespace Fairground.Runtime.Tests;

public sealed class ConsoleTests : IDisposable
{
    sealed class Cheats(List<string> heard) : ISubscriber
    {
        public string Description { get; set; } = "";

        /// <summary>
        /// Leaves out the message and joins the values, so "Credits|500|" is a name, a number and
        /// an empty text.
        /// </summary>
        public void Reaction(Message message, params object?[] parameters) => heard.Add(string.Join("|", parameters));
    }

    readonly TestGame game = new();
    readonly RealtimeConsole console;
    readonly List<string> heard = [];

    public ConsoleTests()
    {
        console = game.Add(Resources.Load<SceneObject>("SystemInstantiator/Console")!.Copy()).Get<RealtimeConsole>()!;
        console.TakesCheats = true;
        console.Hints.AddRange(["SetMap 1", "SetMap 2"]);
        StaticType.Console.AddSubscriber(new Cheats(heard));
        game.Frames(1);
        game.Press(Key.BackQuote);
        game.Frames(1);
    }

    public void Dispose() => game.Dispose();

    void Enter(string text)
    {
        game.Type(text);
        game.Press(Key.Enter);
    }

    /// <summary>
    /// Gives the text of the command field after the key, so a list of such calls, evaluated from
    /// left to right, records a walk through it.
    /// </summary>
    string After(Key key)
    {
        game.Press(key);
        return game.Find("command").Get<TextField>()!.Text;
    }

    [Fact]
    public void Commands_are_told_with_their_argument()
    {
        // Four of the seven are told: names match in any case, "more" after the number is dropped,
        // and "desert" is no number, so it goes along as text with 0. "none", "2" and "fly" make
        // the three lines with "not found!".
        foreach (var line in (string[])["credits 500", "SETMAP 3 more", "setmap desert", "none", "2", "fly", "debug"])
            Enter(line);
        Assert.Equal(["Credits|500|", "SetMap|3|", "SetMap|0|desert", "Debug|0|"], heard);
        Assert.False(console.DebugOn);
        Assert.Equal(3, console.History.Count(entry => entry.HistoryString.Contains("not found!")));

        console.TakesCheats = false;
        Enter("credits 500");
        Assert.Equal(4, heard.Count);
    }

    internal sealed class Ball : Component
    {
        public int Moves { get; private set; }

        protected override void OnUpdate()
        {
            // Counts one for each of these keys in each frame that sees it, so a single stroke
            // that gets through changes the sum.
            foreach (var key in (Key[])[Key.Right, Key.Up, Key.Enter, Key.Escape, Key.D, Key.Tab])
                Moves += Input.WentDown(key) || Input.IsDown(key) ? 1 : 0;
        }
    }

    [Fact]
    public void No_key_that_it_hears_moves_the_game_behind_it()
    {
        var ball = game.Add(new SceneObject("ball") { new Ball() }).Get<Ball>()!;
        game.Press(Key.BackQuote);
        game.Press(Key.Right);
        Assert.Equal(1, ball.Moves);
        // Opens the console and keeps its key down: the strokes must be withheld both while it is
        // held and after its release.
        game.Hold(Key.BackQuote);
        foreach (var key in (Key[])[Key.D, Key.Right, Key.Up, Key.Tab, Key.Escape, Key.Enter])
            game.Press(key);
        game.Release(Key.BackQuote);
        foreach (var key in (Key[])[Key.D, Key.Right, Key.Up, Key.Tab, Key.Escape, Key.Enter])
            game.Press(key);
        Assert.Equal(1, ball.Moves);
    }

    [Fact]
    public void Tab_completes_and_arrows_bring_commands_back()
    {
        game.Type("se");
        // "se" is completed to the command, then come the two hints in small letters, and the
        // fourth Tab starts again.
        Assert.Equal(["setmap", "setmap 1", "setmap 2", "setmap"], [After(Key.Tab), After(Key.Tab), After(Key.Tab), After(Key.Tab)]);
        game.Click("Send");
        Enter("fly");
        Enter("debug");
        // The history is setmap, fly, debug. Up walks back from the newest, and Down after the
        // newest goes round to the oldest.
        Assert.Equal(["debug", "fly", "debug", "setmap"], [After(Key.Up), After(Key.Up), After(Key.Down), After(Key.Down)]);
    }

    [Fact]
    public void It_opens_and_closes_with_its_key_and_shows_the_last_lines_of_the_log()
    {
        for (var i = 0; i < 1500; i++)
            Log.Warning($"line {i}", this);
        game.Frames(1);
        // The history stops at 1000 entries, while the game's own list has all 1500 lines.
        Assert.Equal(1000, console.History.Count);
        Assert.Contains("line 1499", game.Find("lines").Get<Label>()!.Text);
        Assert.Equal(1500, game.Lines.Count(line => line.Text.StartsWith("line")));

        game.Type("credits");
        game.Press(Key.BackQuote);
        Assert.False(console.Panel!.IsActive);
        game.Hold(Key.BackQuote);
        // The character of the opening key arrives while the key is held and must not land in the
        // field; "credits" from before must be gone too. F1 serves only to read the text.
        game.Type("`");
        game.Release(Key.BackQuote);
        Assert.Equal("", After(Key.F1));
        game.Click("Close");
        Assert.False(console.IsOpen);
    }
}
