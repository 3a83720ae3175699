using System.Numerics;

namespace Fairground.Runtime.Tests;

public sealed class EffectsTests : IDisposable
{
    static readonly Surface stone = new(), wood = new();

    readonly TestGame game = new();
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
        game.Seconds(2);
        Assert.False(first!.Object.IsActive);
        Assert.Same(first, effects.Play(0, Vector3.UnitY, Quaternion.Identity));
        Assert.True(first.Object.IsActive);
        Assert.Equal(Vector3.UnitY, first.Position);
        Assert.Null(effects.Play(-1, Vector3.Zero, Quaternion.Identity));
        Assert.Null(effects.Play(2, Vector3.Zero, Quaternion.Identity));
    }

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
        if (effect == "Dust")
            Assert.Equal(90, shown!.Transform.EulerAngles.Y, 0.01f);
    }
}
