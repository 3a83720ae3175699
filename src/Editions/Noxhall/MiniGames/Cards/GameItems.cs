/*
 * Builds the pieces that the windows of the small games are filled with. Each method returns a
 * tree in which an item component sits beside a view, whose sets of animations show its states.
 * Cage, Numbers and Direction take their view from GameLooks.Item, while Line and OneOfTwo bring
 * sets of their own. Where a set names a part, that is the name of a child object, so the two have
 * to be renamed together.
 */
using static Fairground.Runtime.UIAnimationEvent;

namespace Fairground.Noxhall;

/// <summary>Keys, bolts and signs of the small games.</summary>
static class GameItems
{
    /// <summary>
    /// Bolt and Fuse are also the cell sizes of the grids in GameCards, which is why Cage and
    /// Numbers set no size of their own. Sign and Lock are set right here.
    /// </summary>
    public const float Bolt = 128, Fuse = 168, Sign = 132, Lock = 92;

    [Template("UI/Items/ItemType/ItemMiniGameCage")]
    static SceneObject Cage()
    {
        var item = new ItemMiniGameCage { Button = new Button(), Icon = new Image { Picture = Glow, KeepsShape = true } };
        var view = GameLooks.Item();
        view.Sets.Add(new QeltAnimation(Deselect).Fade(0, 0.1f, part: "Light"));
        // GameLooks.Item already brings a set for Actuate that knows nothing of the light. It has
        // to go before the new one is added, or the event would have two. The view is made anew on
        // each call, so other items keep theirs.
        view.Sets.RemoveAll(static set => set.Event == Actuate);
        view.Sets.Add(new QeltAnimation(Actuate).Fade(1, 0.01f).Scale(1, 0.01f).Fade(1, 0.01f, part: "Light"));
        return new()
        {
            item, item.Button, view, new CanvasGroup(),
            new Box { Look = GameLooks.Key(GameLooks.Blue) },
            new SceneObject("Light") { item.Icon, new CanvasGroup { LetsPointerThrough = true } }.Put(0, 4, 84, 84),
        };
    }

    [Template("UI/Items/ItemType/ItemMiniGameNumbers")]
    static SceneObject Numbers()
    {
        // Raised by 14 to leave room for the time bar, which lies 52 below the middle.
        var text = Caption("", 76).As(out Label label).Put(0, 14, Fuse, 90);
        var item = new ItemMiniGameNumbers
        {
            Button = new Button(),
            Text = label,
            Icon = new BarGauge { Track = new(GameLooks.Deep) { Radius = 9 }, Fill = new(Theme.Amber) { Radius = 7 }, Glides = false },
        };
        return new()
        {
            item, item.Button, GameLooks.Item(), new CanvasGroup(),
            new Box { Look = GameLooks.Key(GameLooks.Blue) },
            text,
            new SceneObject("Time") { item.Icon }.Put(0, -52, Fuse - 44, 20),
        };
    }

    [Template("UI/Items/ItemType/ItemMiniGameCageDamage")]
    static SceneObject Direction()
    {
        var item = new ItemMiniGameCageDamage { Button = new Button() };
        var arrow = new SceneObject("Arrow") { new Image { Picture = Icons.Arrow, KeepsShape = true } }.Put(0, 0, 76, 76);
        item.Arrow = arrow.Rect!;
        return new SceneObject { item, item.Button, GameLooks.Item(), new CanvasGroup(), new Box { Look = GameLooks.Disc }, arrow }
            .Put(0, 0, Sign, Sign);
    }

    /// <summary>One of fifty lines of the gauge.</summary>
    [Template("UI/Items/ItemType/ItemMiniGameBoat")]
    static SceneObject Line()
    {
        // Deselect ends at 0.16, the same alpha that the CanvasGroup starts with, so a fresh line
        // looks like an unlit one. Change both together.
        var view = new QeltView
        {
            Superposition = Superposition.Break,
            Sets = { new QeltAnimation(Select).Fade(1, 0.15f), new QeltAnimation(Deselect).Fade(0.16f, 0.15f) },
        };
        return new SceneObject
        {
            new ItemMiniGameBoat(), view, new CanvasGroup { Alpha = 0.16f, LetsPointerThrough = true },
            new Box { Look = new(Color.Hex(0x8FE0FF), Color.Hex(0x3AA0E8)) { Radius = 5 }, IsSolid = false },
        }.Size(13, 84);
    }

    /// <summary>Amber bolts are for the right hand, blue ones for the left.</summary>
    [Template("UI/Items/ItemType/ItemMiniGameCageUpgrade")]
    static SceneObject OneOfTwo()
    {
        SceneObject left = Side("Left", Color.Hex(0x5AA0F0), 180), right = Side("Right", Theme.Amber, 0);
        // Both sides lie in the same place and only their alpha tells which is seen. Custom1 swaps
        // right for left; the other two sets name no part and act on the whole lock, whichever
        // side it shows.
        var view = new QeltView
        {
            Superposition = Superposition.Merge,
            Sets =
            {
                new QeltAnimation(Custom1).Fade(1, 0.01f, part: "Left").Fade(0, 0.01f, part: "Right"),
                new QeltAnimation(Custom2).Scale(1.2f, 0.12f, ease: Ease.OutBack),
                new QeltAnimation(Click).Scale(0.8f, 0.12f).Fade(0.35f, 0.12f),
            },
        };
        // Until Custom1 is played the lock is a right one.
        left.Get<CanvasGroup>()!.Alpha = 0;
        return new SceneObject { new ItemMiniGameCageUpgrade(), view, new CanvasGroup(), right, left }.Put(0, 0, Lock, Lock);

        static SceneObject Side(string name, Color color, float turn)
        {
            // One picture serves both sides: the left one is turned by 180 degrees.
            var arrow = new SceneObject("Arrow") { new Image { Picture = Icons.Arrow, KeepsShape = true } }.Put(0, 4, 56, 56);
            arrow.Transform.LocalEulerAngles = new(0, 0, turn);
            return new SceneObject(name) { new Box { Look = GameLooks.Key(color), IsSolid = false }, new CanvasGroup(), arrow }
                .Put(0, 0, Lock, Lock);
        }
    }

    static Picture Glow { get; } = new Sketch()
        .Flat(Sketch.Circle(50, 50, 46), 0xFFC766, 0.4f)
        .Solid(Sketch.Circle(50, 50, 32), 0xFFC766)
        .Light("M38 44Q42 34 52 34")
        .ToPicture("glow");
}
