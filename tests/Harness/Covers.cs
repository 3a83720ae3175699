using System.Numerics;
using Fairground.Engine;
using Fairground.Runtime;

namespace Fairground.Harness;

/// <summary>
/// Plays a game twice, wildly and in the same way. Every now and then a card covers all of it: then one player waits, and the other presses
/// any key and any place. The game must not know the two apart.
/// </summary>
public static class Covers
{
    const int Count = 24;

    const int PressesEach = 24;

    static readonly Key[] keys =
    [
        Key.Escape, Key.Enter, Key.Space, Key.Tab, Key.Left, Key.Right, Key.Up, Key.Down, Key.LeftShift, Key.LeftControl, Key.MouseRight,
        .. Enumerable.Repeat(Key.MouseLeft, 12), .. Range(Key.A, Key.Z), .. Range(Key.Digit0, Key.Digit9),
    ];

    /// <summary>Fails with the first thing that the one game did and the other didn't.</summary>
    /// <param name="begin">Starts the game and leads to where there is much to press.</param>
    public static void Check(Action<TestGame> begin)
    {
        var (calm, pressed) = (Play(begin, presses: false), Play(begin, presses: true));
        var same = calm.Zip(pressed).TakeWhile(static pair => pair.First == pair.Second).Count();
        if (same < Math.Max(calm.Count, pressed.Count))
            throw new CoverFaultException(calm.Take(same).TakeLast(8), calm.ElementAtOrDefault(same), pressed.ElementAtOrDefault(same));
    }

    static List<string> Play(Action<TestGame> begin, bool presses)
    {
        using var game = new TestGame(1280, 720);
        begin(game);
        var (random, diary) = (new Random(1), new Diary());
        var player = new WildPlayer(game, static () => throw new InvalidOperationException("It isn't begun anew."));
        for (var i = 0; i < Count; i++)
        {
            // From a match nobody finds back to the menus so soon.
            if (i % 4 == 3)
                StaticType.UI.Reaction(Message.RequestPage, Page.Base);
            for (var deeds = random.Next(10); deeds >= 0; deeds--)
            {
                player.PressAnything(random.Next(5, 400));
                game.Frames(random.Next(4) == 0 ? 40 : 1);
            }
            diary.Join();
            Cover(game, random, presses);
            diary.Lines.Add($"cover {i} on page {BehaviourBase.UI?.CurrentPage}: {World}");
        }
        return diary.Lines;
    }

    static void Cover(TestGame game, Random random, bool presses)
    {
        var cover = game.Add(new("Cover") { new Canvas { Order = CanvasOrder.Measures }, Widgets.Card(760, 700, Widgets.Title("")) });
        // The game may be on its way to another place.
        cover.SurviveSceneChanges();
        game.Frames(1);
        for (var i = 0; i < PressesEach; i++)
        {
            var (key, place) = (keys[random.Next(keys.Length)], new Vector2(random.NextSingle(), random.NextSingle()) * Display.Size);
            if (presses)
            {
                game.Point(place);
                game.Press(key);
            }
            else
            {
                game.Frames(3);
            }
        }
        game.Point(Display.Size / 2);
        game.Frames(2);
        cover.Destroy();
    }

    /// <summary>Whatever moves in it changes this.</summary>
    static Vector3 World => Scenes.All<Transform>()
        .Where(static thing => thing is not RectTransform)
        .Aggregate(Vector3.Zero, static (sum, thing) => sum + thing.Position);

    static IEnumerable<Key> Range(Key first, Key last) => Enumerable.Range((int)first, last - first + 1).Select(static key => (Key)key);

    /// <summary>Hears all that the game says, and which keys its own steering passes on.</summary>
    sealed class Diary : ISubscriber
    {
        public List<string> Lines { get; } = [];

        public string Description { get; set; } = "Diary";

        public void Join()
        {
            (StaticType.UI.Instance() as ISender)?.AddSubscriber(this);
            (StaticType.Input.Instance() as ISender)?.AddSubscriber(this);
        }

        public void Reaction(Message message, params object?[] parameters)
        {
            var plain = parameters.Where(static value => value is Enum or string or bool or int or float);
            Lines.Add(string.Join(' ', plain.Prepend(message)));
        }
    }
}

public sealed class CoverFaultException(IEnumerable<string> before, string? calm, string? pressed) : Exception(
    $"A press went through a cover. Both games: {string.Join("; ", before)}. Then the one where nobody pressed: {calm}. "
    + $"The other one: {pressed}");
