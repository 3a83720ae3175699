/*
 * Makes a coin and lets it seem to spin by narrowing and widening its flat picture each frame.
 */
using System.Numerics;

namespace Fairground.Valdren;

public interface ICoinValdren;

/// <summary>Hangs over the way until the hero passes.</summary>
public sealed class CoinValdren : Component, ICoinValdren
{
    const float Size = 0.78f, TurnsPerSecond = 0.4f;

    internal static SceneObject Make(Vector2 at) => new("Coin", new(at, 0))
    {
        new CoinValdren(), new SpriteDrawer { Picture = Icons.Coin, Height = Size, Order = 1 },
    };

    protected override void OnLateUpdate()
    {
        // The cosine takes 2.5 seconds, its absolute value half of that. X shifts the phase, so
        // neighbours don't turn in step.
        var turn = MathF.Abs(MathF.Cos((float)Time.Now * TurnsPerSecond * MathF.Tau + Transform.LocalPosition.X * 0.3f));
        Transform.LocalScale = new(MathF.Max(0.15f, turn), 1, 1);
    }
}
