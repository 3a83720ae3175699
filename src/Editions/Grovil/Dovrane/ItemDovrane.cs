using System.Numerics;

namespace Fairground.Dovrane;

/// <summary>A thing on the board. It arrives once, and can do something again and again.</summary>
public abstract class ItemDovrane : UIBase, IUIItem
{
    bool first = true;

    public abstract UIItemType ItemType { get; }

    /// <summary>Takes its place among its neighbours, and its size.</summary>
    public virtual void Initialize(params object?[] parameters)
    {
        var view = Get<QeltView>();
        view?.Index = parameters.Get<int>();
        Rect.SizeDelta = parameters.Get<Vector2>();
        if (first)
            view?.PlayAnimation(UIAnimationEvent.Open);
        first = false;
    }

    public void DestroySelf() => Object.Destroy();

    /// <summary>All steps of a row are done.</summary>
    protected virtual void OnRepeatedActionComplete() { }

    /// <summary>Calls a step so many times, with its number: the first at once, each next one some seconds or a frame later.</summary>
    protected void RepeatAction(Action<int> step, int count, float interval) => Run(RepeatActionRoutine(step, count, interval));

    IEnumerator<Wait> RepeatActionRoutine(Action<int> step, int count, float interval)
    {
        for (var counter = 0; counter < count; counter++)
        {
            step(counter);
            yield return interval > 0 ? Wait.Seconds(interval) : Wait.FrameEnd;
        }
        OnRepeatedActionComplete();
    }
}
