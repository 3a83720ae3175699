/*
 * Builds what floats over the town: the hint to take something, the name of a thing, the cost of a
 * hit, names with their lives, and timers. All gathers the signs that exist once, while the
 * templates are for those made when needed. Each sign goes through Floating, which ties an
 * ItemContext to its face.
 */
using static Fairground.Tarnvey.HudParts;

namespace Fairground.Tarnvey;

/// <summary>What floats over the town: what a hit costs, who stands there, what can be taken.</summary>
static class ThingSigns
{
    public static SceneObject All() => new SceneObject("Things")
    {
        Use(),
        Pointed(),
        // How many there are left is told below the weapon in his hand.
        new InteractiveItemController(),
    }.Filling();

    static SceneObject Use() => Floating(new InteractiveButtonContext(), Strip(KeyCap(Key.E), Say("use_take", 34))).Named("Use");

    static SceneObject Pointed()
    {
        var face = Strip(Say("", 34, out var name));
        return Floating(new ThingName { Label = name }, face, height: 60).Named("Pointed");
    }

    /// <summary>
    /// The pages of the exit menu are listed too, so the numbers don't vanish when the player opens
    /// it. The window gets the empty "Numbers" object as its Root.
    /// </summary>
    [Template("UI/Parts/Battle/Indicators")]
    static SceneObject Indicators()
    {
        var numbers = new SceneObject("Numbers").Filling();
        return new SceneObject
        {
            new WindowIndicators { Pages = { Page.Battle, Page.ExitMenu, Page.ApplyExit }, Root = numbers, EnableEsc = false },
            new NewcomerNames(),
            numbers,
        }.Filling();
    }

    [Template("UI/Items/ItemType/ItemDamageContext")]
    static SceneObject Damage()
    {
        // Way looks for its part by the name "Number", so the two have to agree. The group is
        // there for Way to fade.
        var number = Say("", 72, out var label).Named("Number").With(new CanvasGroup());
        var ways = new Animator { States = Ways };
        var damage = new Damage
        {
            Label = label,
            Animator = ways,
            LocalOffset = new(0, 1.9f, 0),
            HeadColor = Theme.Gold,
            LimbColor = Color.Hex(0xD8D2C8),
        };
        return Floating(damage, new SceneObject("Face") { number.Size(300, 90).At(Spot.Middle) }.Size(300, 90)).With(ways);
    }

    /// <summary>Up to either side, so that two hits don't cover each other.</summary>
    static AnimatorStates Ways => new() { Way(1, -110, 150), Way(2, 110, 150), Way(3, -50, 200), Way(4, 50, 200) };

    /// <summary>
    /// The value of "State" picks the way. Way 1 starts at (-55, 40), half of its sideways goal,
    /// and reaches (-110, 150) after 1.1 seconds. The fade waits 0.7 and takes 0.4, so it ends
    /// together with the move, and the damage then removes itself. Change one of these times and
    /// the others have to follow, or the number vanishes too early or hangs there unseen.
    /// </summary>
    static AnimatorState Way(int number, float x, float y) => new AnimatorState($"Way {number}").When("State", number)
        .Move(new(x, y, 0), 1.1f, from: new(x / 2, 40, 0), Ease.OutQuad, part: "Number")
        .Scale(1, 0.2f, from: 1.6f, Ease.OutQuad, part: "Number")
        .Fade(0, 0.4f, from: 1, delay: 0.7f, part: "Number")
        .Runs<Damage>(static damage => damage.DestroySelf());

    [Template("UI/Items/ItemType/ItemLoginContext")]
    static SceneObject Name()
    {
        // The same bar is drawn under the name and given to HitPointsContext as its Hp. It starts
        // full and jumps to a new value, since Glides is off.
        var bar = new BarGauge
        {
            Value = 1,
            Track = Theme.Plate with { Radius = 9 },
            Fill = new(Theme.Gold) { Radius = 5 },
            Glides = false,
        };
        var face = Column(Say("", 34, out var label), new SceneObject("Lives") { bar }.Size(130, 20).AtLeast(130, 20)).Named("Face");
        face.Spaced(2);
        label.IsPlain = true;
        // From afar, it would cover the very head that it names.
        return Floating(new LoginContext { Label = label, LocalOffset = new(0, 0.6f, 0) }, face, height: 70)
            .With(new HitPointsContext { Hp = bar });
    }

    [Template("UI/Items/ItemType/InteractiveTimer")]
    static SceneObject Timer()
    {
        var face = Strip(Picture(null, 48).As(out Image what), Say("", 36, out var seconds));
        return Floating(new InteractiveTimer { TimerText = seconds, CaptionImage = what }, face);
    }

    /// <summary>Follows its target over the screen, with its face in the middle.</summary>
    /// <param name="height">So far above it.</param>
    static SceneObject Floating(ItemContext item, SceneObject face, float height = 0)
    {
        // Item and object have to share this one group, or what the item does to it would not show
        // on the face. It lets the pointer through, so a sign doesn't block what lies under it.
        item.CanvasGroup = new() { LetsPointerThrough = true };
        var place = new SceneObject { item, item.CanvasGroup, face.At(Spot.Middle, 0, height) }.Size(0, 0);
        // Both anchors lie in the same corner of the parent, so the position is counted from there
        // however large the parent is. As the place has no size, the face is centred on that very
        // point.
        place.Rect!.AnchorMin = place.Rect.AnchorMax = default;
        return place;
    }
}
