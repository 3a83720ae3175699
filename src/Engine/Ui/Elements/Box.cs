using System.Numerics;

namespace Fairground.Engine;

/// <summary>A panel, a button's body or a plate: rounded, with light, lip and shadow as its look says.</summary>
public sealed class Box : Element
{
    static readonly BoxLook plain = new(Color.White);

    BoxLook look = plain;
    float pressed;

    public Box() => IsSolid = true;

    public BoxLook Look { get => look; set => Set(ref look, value); }

    /// <summary>How far it is down, from 0 to 1: its face covers the lip then.</summary>
    public float Pressed { get => pressed; set => Set(ref pressed, value); }

    protected internal override void Paint(Painting painting, in Matrix3x2 place, Vector2 size, Color color) =>
        painting.Box(place, size, look, color, pressed);
}
