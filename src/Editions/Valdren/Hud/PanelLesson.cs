using System.Numerics;

namespace Fairground.Valdren;

/// <summary>Says what to do now, and a glove shows how, until it is done.</summary>
public sealed class PanelLesson : UIBase
{
    /// <summary>Seconds of a tap, and from the first tap to the next first one.</summary>
    const float TapSeconds = 0.26f, RoundSeconds = 1.4f;

    const float PressedSize = 0.78f, WaveSize = 2.2f;

    int taps;
    float time;

    public SceneObject Words { get; set; } = null!;

    public Label Caption { get; set; } = null!;

    public RectTransform Glove { get; set; } = null!;

    /// <summary>Spreads from where the glove taps.</summary>
    public Image Wave { get; set; } = null!;

    internal void Show(string key, int count)
    {
        if (Words.Active && Caption.Key == key)
            return;
        (Caption.Key, taps, time) = (key, count, 0);
        Words.Active = true;
        Move();
    }

    internal void Hide() => Words.Active = false;

    protected override void OnWake()
    {
        base.OnWake();
        Hide();
    }

    protected override void OnUpdate()
    {
        if (!Words.Active)
            return;
        time = (time + Time.UnscaledDelta) % RoundSeconds;
        Move();
    }

    void Move()
    {
        var isTapping = time < taps * TapSeconds;
        var press = isTapping ? time % TapSeconds / TapSeconds : 0;
        Glove.LocalScale = new Vector3(float.Lerp(1, PressedSize, MathF.Sin(press * MathF.PI)));
        // It begins when the finger is down, and goes on while it rises.
        var spread = isTapping ? Math.Max(0, 2 * press - 1) : 0;
        Wave.Transform.LocalScale = new Vector3(float.Lerp(0.4f, WaveSize, spread));
        Wave.Tint = Color.White.WithAlpha(spread > 0 ? 1 - spread : 0);
    }
}
