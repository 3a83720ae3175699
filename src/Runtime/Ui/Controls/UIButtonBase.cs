using System.Numerics;

namespace Fairground.Runtime;

/// <summary>A button that pulses when it is clicked and then does what it is there for.</summary>
public abstract class UIButtonBase : UIBase
{
    /// <summary>Found on the same object if it isn't named.</summary>
    public Button? Button { get; set; }

    /// <summary>A number of the sound library; -1 for none.</summary>
    public int SoundOnButtonClick { get; set; } = SoundId.Click;

    /// <summary>A named input button that does the same without a touch.</summary>
    public string Key { get; set; } = "";

    public Button? ButtonObject => Button;

    /// <summary>The player has clicked.</summary>
    public virtual void OnClick() => Transform.TweenScale(OnTweenComplete);

    [MustCallBase]
    protected override void Init()
    {
        base.Init();
        Button ??= Get<Button>();
        Button?.Clicked.Add(OnClick);
        // The sound library speaks for the button.
        Get<ClickSound>()?.Sound = null;
    }

    protected override void OnUpdate()
    {
        if (Key.Length > 0 && this.Hears(Key))
            OnTweenComplete();
    }

    /// <summary>The pulse has ended: what the button does follows here, after the sound.</summary>
    protected virtual void OnTweenComplete()
    {
        if (SoundOnButtonClick >= 0)
            Sounds?.Play(SoundOnButtonClick, Vector3.Zero);
    }
}
