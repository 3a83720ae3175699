using System.Numerics;

namespace Fairground.Engine;

/// <summary>
/// Makes something that can be clicked feel like it: the face sinks under the finger, what is on it shrinks and springs
/// back, and what can't be clicked now is grey.
/// </summary>
public sealed class PressMotion : Component
{
    const float SinkHaste = 40;

    /// <summary>Of the spring: how hard it pulls, and how soon it comes to rest.</summary>
    const float Pull = 900, Drag = 26;

    /// <summary>Seconds. In longer steps the spring would swing further and further.</summary>
    const float LongestStep = 0.01f;

    const float PressedSize = 0.9f, HoveredSize = 1.04f;

    Clickable control = null!;
    Box? box;
    float sunk;
    float size = 1;
    float speed;
    bool isResting;

    public RectTransform? Face { get; set; }

    /// <summary>The box while the control answers to the player.</summary>
    public BoxLook? Awake { get; set; }

    /// <summary>The box while it doesn't.</summary>
    public BoxLook? Resting { get; set; }

    protected internal override bool NeedsRect => true;

    protected override void OnStart()
    {
        control = Get<Clickable>()!;
        box = Get<Box>();
    }

    protected internal override void OnUpdate()
    {
        if (isResting == control.Interactable)
            Rest(!isResting);
        var isPressed = control.IsPressed;
        Sink(isPressed ? 1 : 0);
        Spring(isPressed ? PressedSize : control is { IsHovered: true, Interactable: true } ? HoveredSize : 1);
    }

    void Rest(bool rests)
    {
        isResting = rests;
        if (box is not null && (rests ? Resting : Awake) is { } look)
            box.Look = look;
    }

    void Sink(float wanted)
    {
        if (sunk == wanted || box is null)
            return;
        sunk = Easing.Towards(sunk, wanted, SinkHaste, near: 0.02f);
        box.Pressed = sunk;
        if (Face is not null)
            Face.AnchoredPosition = new Vector2(0, -box.Look.Lip * sunk);
    }

    void Spring(float wanted)
    {
        if (Face is null || (size == wanted && speed == 0))
            return;
        for (var left = Time.UnscaledDelta; left > 0; left -= LongestStep)
        {
            var step = Math.Min(left, LongestStep);
            speed += ((wanted - size) * Pull - speed * Drag) * step;
            size += speed * step;
        }
        if (MathF.Abs(size - wanted) < 0.001f && MathF.Abs(speed) < 0.02f)
            (size, speed) = (wanted, 0);
        Face.LocalScale = new Vector3(size, size, 1);
    }
}
