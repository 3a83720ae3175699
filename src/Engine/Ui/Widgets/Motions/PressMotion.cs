using System.Numerics;

namespace Fairground.Engine;

/// <summary>
/// Makes something that can be clicked feel like it: the face sinks under the finger, what is on it shrinks and springs
/// back, and what can't be clicked now fades.
/// </summary>
public sealed class PressMotion : Component
{
    const float SinkHaste = 40;

    /// <summary>Of the spring: how hard it pulls, and how soon it comes to rest.</summary>
    const float Pull = 900, Drag = 26;

    const float PressedSize = 0.9f, HoveredSize = 1.04f, FadedAlpha = 0.45f;

    Clickable control = null!;
    Box? box;
    float sunk;
    float size = 1;
    float speed;
    bool isFaded;

    public RectTransform? Face { get; set; }

    protected internal override bool NeedsRect => true;

    protected override void OnStart()
    {
        control = Get<Clickable>()!;
        box = Get<Box>();
    }

    protected internal override void OnUpdate()
    {
        Fade(!control.Interactable);
        var isPressed = control.IsPressed;
        Sink(isPressed ? 1 : 0);
        Spring(isPressed ? PressedSize : control is { IsHovered: true, Interactable: true } ? HoveredSize : 1);
    }

    void Fade(bool wanted)
    {
        if (isFaded == wanted)
            return;
        isFaded = wanted;
        Object.GetOrAdd<CanvasGroup>().Alpha = wanted ? FadedAlpha : 1;
    }

    void Sink(float wanted)
    {
        if (sunk == wanted || box is null)
            return;
        sunk = MathF.Abs(sunk - wanted) < 0.02f ? wanted : Easing.Towards(sunk, wanted, SinkHaste);
        box.Pressed = sunk;
        if (Face is not null)
            Face.AnchoredPosition = new Vector2(0, -box.Look.Lip * sunk);
    }

    void Spring(float wanted)
    {
        if (Face is null || (size == wanted && speed == 0))
            return;
        speed += ((wanted - size) * Pull - speed * Drag) * Time.UnscaledDelta;
        size += speed * Time.UnscaledDelta;
        if (MathF.Abs(size - wanted) < 0.001f && MathF.Abs(speed) < 0.02f)
            (size, speed) = (wanted, 0);
        Face.LocalScale = new Vector3(size, size, 1);
    }
}
