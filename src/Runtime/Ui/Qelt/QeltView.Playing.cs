namespace Fairground.Runtime;

// Requested events wait in a queue, also those without a set: each is reported in its turn.
public sealed partial class QeltView
{
    readonly List<UIAnimationEvent> animationsQueue = [];

    public bool IsAnimating => Sets.Exists(static set => set.IsPlaying);

    public QeltAnimation? GetSet(UIAnimationEvent e)
    {
        foreach (var set in Sets)
        {
            if (set.Event == e)
                return set;
        }
        return null;
    }

    /// <summary>At once or, on a view that does one thing after the other, as soon as all others are done.</summary>
    public void PlayAnimation(UIAnimationEvent e)
    {
        if (Superposition != Superposition.Stack && GetSet(e) is not null)
            animationsQueue.Clear();
        if (Superposition == Superposition.Break && GetSet(e) is not null)
            KillAnimations();
        if (AnimDoubling || !animationsQueue.Contains(e))
            animationsQueue.Add(e);
        if (Superposition != Superposition.Stack || !IsAnimating)
            LaunchAnimationFromQueue();
    }

    /// <summary>Stops everything where it is. Nobody hears of it.</summary>
    public void KillAnimations()
    {
        StopCyclicAnimations();
        foreach (var set in Sets)
            set.ClearSequences();
    }

    /// <summary>Everything that plays is at its end at once, and reported.</summary>
    public void CompleteAnimations()
    {
        StopCyclicAnimations();
        foreach (var set in Sets.FindAll(static set => set.IsPlaying))
            set.Complete();
    }

    /// <summary>What begins again and again ends after this time.</summary>
    public void StopCyclicAnimations()
    {
        foreach (var set in Sets)
            set.IsRepeating = false;
    }

    /// <summary>Leaves it and all its children with nothing to play.</summary>
    public void DestroyAnimations()
    {
        foreach (var set in Sets)
            set.Clear();
        for (var i = Children.Count - 1; i >= 0; i--)
            Children[i].DestroyAnimations();
    }

    /// <param name="empty">There was nothing to see. What is to begin again after that would never come to an end.</param>
    internal void AnimationCallBack(UIAnimationEvent e, bool empty)
    {
        OnAnimationCompleted.Raise(this, e);
        if (!empty && GetSet(e) is { Cyclic: true, IsRepeating: true, IsPlaying: false } set)
            set.Play(this);
        if (e is UIAnimationEvent.Open or UIAnimationEvent.Enable && State is { Hovered: true })
            PlayAnimation(UIAnimationEvent.MouseIn);
        else if (!Sets.Exists(static set => set is { IsPlaying: true, IsRepeating: false }))
            LaunchAnimationFromQueue();
    }

    void LaunchAnimationFromQueue()
    {
        if (animationsQueue.Count == 0)
            return;
        var e = animationsQueue[0];
        animationsQueue.RemoveAt(0);
        if (GetSet(e) is not { } set)
        {
            AnimationCallBack(e, empty: true);
            return;
        }
        set.IsRepeating = set.Cyclic;
        set.Play(this);
    }
}
