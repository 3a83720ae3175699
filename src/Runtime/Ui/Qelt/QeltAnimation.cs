using System.Numerics;
using System.Runtime.CompilerServices;

namespace Fairground.Runtime;

/// <summary>
/// What a view does on one event. Items of one kind on one target follow each other; everything else happens at the
/// same time. Only a <see cref="QeltView"/> plays it; everything else has an <see cref="Animator"/>.
/// <code>
/// new QeltAnimation(UIAnimationEvent.Open).Fade(1, 0.1f, from: 0).Scale(1, 0.3f, from: 0.8f, ease: Ease.OutBack)
/// </code>
/// </summary>
public sealed partial class QeltAnimation
{
    public QeltAnimation(UIAnimationEvent @event) => Event = @event;

    // For copies.
    internal QeltAnimation() { }

    public UIAnimationEvent Event { get; set; }

    /// <summary>A view that is asked for a set that is off has nothing to play, and says so.</summary>
    public bool Enabled { get; set; } = true;

    /// <summary>Begins again whenever it ends, until the view is told to stop.</summary>
    public bool Cyclic { get; set; }

    /// <summary>Others play it.</summary>
    public bool Puppet { get; set; }

    /// <summary>Seconds before anything moves.</summary>
    public float Delay { get; set; }

    public List<Item> Items { get; } = [];

    public int Count => Items.Count;

    // Else the compiler would call it Item.
    [IndexerName("AnimationItem")]
    public Item this[int index] { get => Items[index]; set => Items[index] = value; }

    /// <summary>
    /// Seconds of the longest row of items, without what repeats, is drawn or depends on the view's index.
    /// </summary>
    public float TotalTime => Items.GroupBy(item => (item.Type, item.Target))
        .Select(row => row.Sum(item => MathF.Abs(item.Delay) + MathF.Abs(item.Time))).DefaultIfEmpty().Max();

    /// <summary>Answers what is left.</summary>
    public List<Item> Remove(Item anim)
    {
        Items.Remove(anim);
        return Items;
    }

    /// <summary>Does what another one does, on whatever event it is for.</summary>
    public void Set(QeltAnimation fromSet)
    {
        (Cyclic, Enabled, Delay, view) = (fromSet.Cyclic, fromSet.Enabled, fromSet.Delay, fromSet.view);
        Item[] items = [.. fromSet.Items];
        Items.Clear();
        Items.AddRange(items);
    }

    /// <summary>Stops it and leaves nothing to play.</summary>
    public void Clear()
    {
        ClearSequences();
        Items.Clear();
        Enabled = true;
    }

    /// <summary>Leads the first item of that kind to another value from the next time on.</summary>
    public void SetValueForFirst(Type type, Vector4 val)
    {
        var index = Items.FindIndex(item => item.Type == type);
        if (index >= 0)
            SetValueForItem(index, val);
    }

    /// <inheritdoc cref="SetValueForFirst"/>
    public void SetValueForItem(int itemN, Vector4 val) => Items[itemN] = Items[itemN] with { NewValue = val };

    public QeltAnimation SetTime(float time) => ChangeAll(item => item with { Time = time });

    public QeltAnimation SetDelay(float delay) => ChangeAll(item => item with { Delay = delay });

    /// <summary>Before anything of it moves.</summary>
    public QeltAnimation SetGlobalDelay(float delay)
    {
        Delay = delay;
        return this;
    }

    /// <summary>Views in a row begin one after the other, each that much later.</summary>
    public QeltAnimation SetIBDDelay(float delay) => ChangeAll(item => item with { IndexBasedDelay = delay });

    public QeltAnimation SetEase(Ease ease) => ChangeAll(item => item with { Ease = ease });

    public QeltAnimation SetLoops(int loops) => ChangeAll(item => item with { Loops = loops });

    /// <summary>The same for another view. What that one has no part for, it does as a whole.</summary>
    /// <param name="oldSet">The one whose place it takes says when it begins, and whether again and again.</param>
    public QeltAnimation Clone(QeltView targetView, QeltAnimation? oldSet = null)
    {
        var (cyclic, delay) = oldSet is null ? (Cyclic, Delay) : (oldSet.Cyclic, oldSet.Delay);
        var clone = new QeltAnimation(Event) { Cyclic = cyclic, Delay = delay };
        foreach (var item in Items)
            clone.Add(targetView.Object.Descendant(item.Target) is null ? item with { Target = Whole } : item);
        return clone;
    }

    QeltAnimation ChangeAll(Converter<Item, Item> change)
    {
        for (var i = 0; i < Items.Count; i++)
            Items[i] = change(Items[i]);
        return this;
    }
}
