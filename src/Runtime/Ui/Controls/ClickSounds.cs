using System.Numerics;

namespace Fairground.Runtime;

/// <summary>Gives a button of any kind a sound. No game uses it yet.</summary>
public sealed class UIButtonClickSound : BehaviourBase
{
    /// <summary>A number of the sound library; below 0 the designed sound is played.</summary>
    public int SoundOnButtonClick { get; set; } = -1;

    public SoundGetter SoundEvent { get; set; } = new();

    protected override void OnStart()
    {
        if (Get<Button>() is { } button)
            Listen(button.Clicked, Play);
    }

    void Play()
    {
        if (SoundOnButtonClick < 0)
            SoundEvent.Play(null, Vector3.Zero);
        else
            Sounds?.Play(SoundOnButtonClick, Vector3.Zero);
    }
}

/// <summary>Heard when its toggle is switched on, and only then. No game uses it yet.</summary>
public sealed class UIToggleClickSound : BehaviourBase
{
    bool on;

    public int SoundOnButtonClick { get; set; } = SoundId.Click;

    protected override void OnStart()
    {
        if (Get<Toggle>() is { } toggle)
            Listen(toggle.Changed, Play);
    }

    void Play(bool isOn)
    {
        if (isOn && !on && SoundOnButtonClick >= 0)
            Sounds?.Play(SoundOnButtonClick, Vector3.Zero);
        on = isOn;
    }
}
