/*
 * Plays pooled particle effects by index, on a parent or in answer to a hit, and checks which
 * objects are reused and when. The constructor puts the loader, the coroutines and the effects
 * into one scene object and lets two seconds pass before a test plays anything. An index refers to
 * a place in List, whose names match the templates below, and a binder's ID is such an index too.
 * Tests compare object identity, since a pooled effect that has ended should be the same object
 * when it is played again.
 */
using System.Numerics;

namespace Fairground.Runtime.Tests;

public sealed class EffectsTests : IDisposable
{
    static readonly Surface stone = new(), wood = new();

    readonly TestGame game = new();
    /// <summary>
    /// Stone has two binders for bullets, and the hit test expects the second, ID 0, to win.
    /// "Missing" has no template below.
    /// </summary>
    readonly Effects effects = new()
    {
        List = { new(0, "Dust"), new(1, "Flash") { Rotate = false }, new(2, "Missing") },
        MaterialBinders =
        {
            new() { Material = stone, Hit = HitType.Bullet, ID = 1 },
            new() { Material = stone, Hit = HitType.Bullet, ID = 0 },
            new() { Material = wood, Hit = HitType.Melee, ID = 1 },
        },
        DefaultMaterial = wood,
    };

    public EffectsTests()
    {
        // The message has to be expected before the effects enter the scene and can report it.
        game.Expect("'FX/Missing'");
        game.Add(new SceneObject("services") { new ResourcesLoader(), new Coroutines(), effects });
        game.Seconds(2);
    }

    public void Dispose() => game.Dispose();

    [Template("FX/Dust")]
    internal static SceneObject Dust() => new() { new Particles() };

    [Template("FX/Flash")]
    internal static SceneObject Flash() => new() { new Particles() };

    [Fact]
    public void What_has_ended_is_played_again()
    {
        var first = effects.Play(0, Vector3.UnitX, Quaternion.Identity);
        Assert.NotSame(first, effects.Play(0, Vector3.Zero, Quaternion.Identity));
        // Two seconds outlast both effects. The one played first is then handed out first, at its
        // new position.
        game.Seconds(2);
        Assert.False(first!.Object.IsActive);
        Assert.Same(first, effects.Play(0, Vector3.UnitY, Quaternion.Identity));
        Assert.True(first.Object.IsActive);
        Assert.Equal(Vector3.UnitY, first.Position);
        // An index outside the list and an entry without a template both give null instead of
        // throwing.
        Assert.Null(effects.Play(-1, Vector3.Zero, Quaternion.Identity));
        Assert.Null(effects.Play(2, Vector3.Zero, Quaternion.Identity));
    }

    [Fact]
    public void What_is_played_on_a_thing_goes_with_it_and_comes_back()
    {
        var (ship, wreck) = (new SceneObject("ship"), new SceneObject("wreck"));
        game.Add(ship);
        game.Add(wreck);
        ship.Transform.Position = wreck.Transform.Position = Vector3.One;
        effects.Play(0, ship.Transform, setParent: true);
        effects.Play(0, wreck.Transform, setParent: true);
        var flame = ship.GetBelow<Particles>()!;
        Assert.Equal(Vector3.One, flame.Transform.Position);
        // The wreck takes its flame with it, while the ship's flame ends by itself, leaves its
        // parent and can be played again.
        wreck.Destroy();
        game.Seconds(2);
        Assert.Equal(0, ship.ChildCount);
        Assert.Same(flame.Transform, effects.Play(0, Vector3.Zero, Quaternion.Identity));
        // The pool must skip the flame that was destroyed with the wreck, which IsLeaving would
        // give away.
        Assert.False(effects.Play(0, Vector3.Zero, Quaternion.Identity)!.IsLeaving);
    }

    [Fact]
    public void What_somebody_keeps_is_his_until_he_gives_it_back()
    {
        var kept = effects.Play(0, Vector3.Zero, Quaternion.Identity)!;
        // With its timer off the effect doesn't return by itself, though three seconds are longer
        // than it would otherwise last.
        kept.Get<PutIntoPullByTimer>()!.Enabled = false;
        game.Seconds(3);
        Assert.True(kept.Object.IsActive);
        effects.PutIntoPool(0, kept.Get<Particles>());
        // Giving it back twice must not store it twice, or the two calls of Play below would
        // return the same object.
        effects.PutIntoPool(0, kept.Get<Particles>());
        Assert.Same(kept, effects.Play(0, Vector3.Zero, Quaternion.Identity));
        Assert.NotSame(kept, effects.Play(0, Vector3.Zero, Quaternion.Identity));
        // The timer works again after the reuse and counts from the new start: still active after
        // one second, gone after two.
        game.Seconds(1);
        Assert.True(kept.Object.IsActive);
        game.Seconds(1);
        Assert.False(kept.Object.IsActive);
    }

    /// <summary>
    /// Stone has no binder for Melee, so nothing is shown. An unknown surface falls back to
    /// DefaultMaterial, wood, whose Melee binder leads to Flash.
    /// </summary>
    [Theory]
    [InlineData("stone", HitType.Bullet, "Dust")]
    [InlineData("stone", HitType.Melee, null)]
    [InlineData("glass", HitType.Melee, "Flash")]
    [InlineData("stone", HitType.None, null)]
    public void A_hit_looks_as_its_surface_wants(string surface, HitType hit, string? effect)
    {
        effects.Reaction(Message.Hit, hit, surface == "stone" ? stone : new Surface(), Vector3.One, Vector3.UnitX);
        var shown = effects.GetBelow<Particles>();
        Assert.Equal(effect, shown?.Name);
        // The hit points along X, a quarter turn about Y, and Dust turns with it. Flash has Rotate
        // off, so its angle isn't checked.
        if (effect == "Dust")
            Assert.Equal(90, shown!.Transform.EulerAngles.Y, 0.01f);
    }
}
