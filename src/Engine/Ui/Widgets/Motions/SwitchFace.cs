/*
 * Paints a switch from one number, which OnUpdate eases towards 0 or 1 as the toggle changes and
 * Paint uses for both the knob's place and the track's colour. A Toggle must be found by GetAbove
 * before the first update.
 */
using System.Numerics;

namespace Fairground.Engine;

/// <summary>Shows whether the toggle above it is on: a knob that glides from side to side.</summary>
public sealed class SwitchFace : Element
{
    const float Haste = 22;
    const float Inset = 6;

    Toggle toggle = null!;
    float shown;

    public BoxLook? Track { get; set; }

    public BoxLook? OnTrack { get; set; }

    public BoxLook? Knob { get; set; }

    protected override void OnStart()
    {
        toggle = GetAbove<Toggle>()!;
        // Starts at the toggle's present state, so a switch that is already on doesn't glide
        // there.
        Set(ref shown, toggle.IsOn ? 1 : 0);
    }

    protected internal override void OnUpdate()
    {
        var wanted = toggle.IsOn ? 1f : 0;
        if (shown != wanted)
            Set(ref shown, Easing.Towards(shown, wanted, Haste, near: 0.01f));
    }

    protected internal override void Paint(Painting painting, in Matrix3x2 place, Vector2 size, Color color)
    {
        if (Track is null || OnTrack is null || Knob is null)
            return;
        if (shown < 1)
            painting.Box(place, size, Track, color);
        if (shown > 0)
            painting.Box(place, size, OnTrack, color.WithAlpha(color.A * shown));
        var knob = size.Y - 2 * Inset;
        // At a size of 100 by 40 the knob is 28 wide and its left side goes from 6 to 66, which
        // leaves 6 free at either end.
        var left = Matrix3x2.CreateTranslation(Inset + (size.X - size.Y) * shown, Inset);
        painting.Box(left * place, new Vector2(knob), Knob, color);
    }
}
