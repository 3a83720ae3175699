using System.Numerics;

namespace Fairground.Dovrane;

/// <summary>A thing on the board. It arrives once, and can do something again and again.</summary>
public abstract class ItemDovrane : UIBase, IUIItem
{
    bool first = true;

    /// <summary>Rows of steps that are under way.</summary>
    int repeating;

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

    /// <summary>What the item itself does again and again.</summary>
    protected virtual void RepeatedAction(int counter, int count, float interval) { }

    /// <summary>All steps of a row are done, or the item is gone.</summary>
    protected virtual void OnRepeatedActionComplete() { }

    /// <summary>Calls <see cref="RepeatedAction"/> so many times: at once, and then each time some seconds or a frame later.</summary>
    protected void RepeatAction(int count, float interval) => RepeatCustomAction(RepeatedAction, count, interval);

    /// <summary>The same for any other step. It hears its number, the count and the interval.</summary>
    protected void RepeatCustomAction(Action<int, int, float> step, int count, float interval) =>
        Run(RepeatActionRoutine(step, count, interval));

    protected override void OnDestroy()
    {
        for (; repeating > 0; repeating--)
            OnRepeatedActionComplete();
        base.OnDestroy();
    }

    IEnumerator<Wait> RepeatActionRoutine(Action<int, int, float> step, int count, float interval)
    {
        repeating++;
        for (var counter = 0; counter < count; counter++)
        {
            step(counter, count, interval);
            yield return interval > 0 ? Wait.Seconds(interval) : Wait.FrameEnd;
        }
        repeating--;
        OnRepeatedActionComplete();
    }
}
