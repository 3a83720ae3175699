namespace Fairground.Fusemark;

/// <summary>Shows a player who has done nothing for a while what he could do.</summary>
public sealed class PanelIdle : UIBase
{
    const float IdleSeconds = 14;

    /// <summary>Before, the tutorial shows what to do.</summary>
    const long FirstStep = 26;

    float idleTimer;

    public Hand? Hand { get; set; }

    /// <summary>A lesson beside the main tutorial has a hand of its own, and may refuse what this one would show.</summary>
    static bool IsBeingTaught =>
        GetDatas<DataTutorials>(ReferenceType.Tutorials)?.CurrentTutorial is { IsCompleted: false, Step: < FirstStep };

    protected override void OnUpdate()
    {
        idleTimer += Time.Delta;
        // News can open a window without a touch: the hand belongs to the harbour below it.
        if (UI is not { IsAtHome: true } || Input.Touches.Length > 0 && this.IsInReach())
        {
            idleTimer = 0;
            Hand?.Show(null);
        }
        else if (idleTimer >= IdleSeconds)
        {
            idleTimer = 0;
            if (DataTutorial is { Step: >= FirstStep } && !IsBeingTaught)
                Hand?.Show(NextMove.Merge() ?? NextMove.ToTrack() ?? NextMove.Buy() ?? NextMove.CallBackForMerge());
        }
    }
}
