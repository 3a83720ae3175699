/*
 * Marks one place for a short time and wins if its button is pressed before the countdown ends.
 * Begin takes the place from the given transform and starts the clock; the button and the clock
 * both end in Finish, with true and false.
 */
using System.Numerics;

namespace Fairground.Noxhall;

/// <summary>The hunter has heard something: whoever is quick enough to look there runs faster.</summary>
public sealed class WindowMiniGamePursuit : WindowMiniGame
{
    Vector3 lastPos;
    Transform? target;

    public Button Button { get; set; } = null!;

    protected override Message ResultMessage => Message.MiniGamePursuit;

    protected override object?[] Report => [target];

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        if (message == Message.EndGame)
            Cancel(UIAnimationEvent.Close);
    }

    protected override void OnStart()
    {
        base.OnStart();
        Button.Clicked.Add(() => Finish(true));
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        // The place is the one noted in Begin, so the mark stays there when the target moves on or
        // is gone.
        Panel.Follow(lastPos, Rect, below: 0);
    }

    protected override void Begin(object?[] parameters)
    {
        target = parameters.Get<Transform>();
        // Without a transform in the parameters the mark goes to the world's origin and Report
        // carries null.
        lastPos = target?.Position ?? Vector3.Zero;
        Button.Interactable = true;
        StartClock(Countdown(SecondsOf(SettingName.Duration)));
    }

    protected override void Leave(bool success)
    {
        Button.Interactable = false;
        base.Leave(success);
    }

    IEnumerator<Wait> Countdown(float time)
    {
        for (; time > 0; time -= Time.Delta)
            yield return Wait.Frame;
        Finish(false);
    }
}
