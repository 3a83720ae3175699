namespace Fairground.Runtime;

/// <summary>Tells the player for as long as nothing can be saved: he may want to make room on his disk before he plays on.</summary>
public sealed class SavingNotice : Component
{
    bool isShown;

    /// <summary>Comes and goes with the states "Open" and "Close" of its animator.</summary>
    public RectTransform? Line { get; set; }

    protected override void OnWake() => Line?.Object.Active = false;

    protected override void OnUpdate()
    {
        if (isShown == PlayerFiles.Trouble is not null || Line?.Object.Get<Animator>() is not { } animator)
            return;
        isShown = !isShown;
        if (isShown)
        {
            Line.Object.Active = true;
            animator.Play("Open");
        }
        else
        {
            animator.Fire("Close");
        }
    }
}
