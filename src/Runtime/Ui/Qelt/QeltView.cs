using System.Diagnostics.CodeAnalysis;
using System.Numerics;

namespace Fairground.Runtime;

/// <summary>
/// Gives a piece of an interface named parts and animations, and plays one when it is told what happens. It never
/// plays anything by itself.
/// <code>
/// new QeltView
/// {
///     Sets =
///     {
///         new QeltAnimation(UIAnimationEvent.Open).Fade(1, 0.1f, from: 0).Scale(1, 0.3f, from: 0.8f, ease: Ease.OutBack),
///         new QeltAnimation(UIAnimationEvent.Click).Turn(15, 0.2f, part: "Bell", loops: 2),
///     },
/// }
/// </code>
/// </summary>
public sealed class QeltView : BehaviourBase, IQeltView, IPointerDown, IPointerUp, IClick
{
    static readonly PerRun<long> intID = new(() => 0);

    string id = "";

    readonly List<UIAnimationEvent> animationsQueue = [];

    /// <summary>Its place in a row of views: they can begin one after the other.</summary>
    public int Index { get; set; }

    public Superposition Superposition { get; set; }

    /// <summary>An event may wait twice.</summary>
    public bool AnimDoubling { get; set; }

    /// <summary>The first one for an event counts.</summary>
    public List<QeltAnimation> Sets { get; } = [];

    public QeltView? Parent { get; set; }

    public List<QeltView> Children { get; } = [];

    /// <summary>Null until it wakes.</summary>
    [NotAuthored]
    public QeltViewState? State { get; private set; }

    /// <summary>A set has ended, or there was none for the event.</summary>
    public Signal<QeltView, UIAnimationEvent> OnAnimationCompleted { get; } = new();

    /// <summary>Hears of presses, releases and clicks.</summary>
    public Action<QeltView, ViewEvent>? OnViewEvent { get; set; }

    public SceneEvent<QeltView> OnPointerDownHandler { get; } = new();

    /// <summary>For whoever drives it: a view tells nothing here by itself.</summary>
    public Signal<ViewEventArgs> OnState { get; } = new();

    /// <summary>As log lines name it. Views are numbered in the order in which they wake.</summary>
    public string ID => id.Length > 0 ? id : id = $"(V-{intID.Value++}: {Name})";

    [NotAuthored]
    public new string Name { get => base.Name; set => Object.Name = value; }

    /// <summary>With the names of the views that it belongs to, unless it was given another one.</summary>
    [NotAuthored]
    public string FullName
    {
        get => field ?? (Parent is null ? Name : $"{Parent.FullName}/{Name}");
        set => field = $"(V-{intID.Value}: {value})";
    }

    bool IPointerHandler.IsListening => OnViewEvent is not null || !OnPointerDownHandler.IsEmpty;

    protected override bool NeedsRect => true;

    protected override void OnWake()
    {
        FindWidgets();
        State = new QeltViewState(ID, opened: false, enabled: true, selected: false);
    }

    protected override void OnDestroy()
    {
        Retire();
        foreach (var set in Sets)
            set.Clear();
    }

    /// <summary>Nothing moves any more, also not on its children. It stays where it is, and so does its object.</summary>
    public void Destroy()
    {
        QeltDebug.Log(DebugType.ViewState, this, "Destroy(); children: {0} ", Children.Count);
        Retire();
        DestroyAnimations();
    }

    void Retire()
    {
        State?.Dying = true;
        Parent?.UnregisterChild(this);
    }

    public bool IsPerformed(ViewEvent e) => State?.Has(e) ?? false;

    /// <summary>Takes in a view that code has made, and hangs it below a rectangle or below this view.</summary>
    public QeltView AddChild(QeltView child, RectTransform? parent = null)
    {
        QeltDebug.Log(DebugType.Registration, this, "child №{0} registered: {1}", Children.Count, child.ID);
        Children.Add(child);
        child.Parent = this;
        child.Object.SetParent((parent ?? Rect).Object, keepWorldPlace: false);
        return child;
    }

    public void SetParent(QeltView? parent) => Parent = parent;

    public void UnregisterChild(QeltView child) => Children.Remove(child);

    void IPointerDown.OnPointerDown(PointerEvent pointer)
    {
        OnViewEvent?.Invoke(this, ViewEvent.MouseDown);
        OnPointerDownHandler.Raise(this, this);
    }

    void IPointerUp.OnPointerUp(PointerEvent pointer) => OnViewEvent?.Invoke(this, ViewEvent.MouseUp);

    void IClick.OnClick(PointerEvent pointer) => OnViewEvent?.Invoke(this, ViewEvent.Click);

    // Requested events wait in a queue, also those without a set: each is reported in its turn.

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
        AddAnimationToQueue(e);
        if (Superposition != Superposition.Stack || !IsAnimating)
            LaunchAnimationFromQueue();
    }

    /// <summary>For later: nothing begins now.</summary>
    public void AddAnimationToQueue(UIAnimationEvent e)
    {
        if (AnimDoubling || !animationsQueue.Contains(e))
            animationsQueue.Add(e);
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

    /// <summary>Begins what has waited longest.</summary>
    public void LaunchAnimationFromQueue()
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

    // The elements below a view, by the names of their objects.

    Dictionary<string, QeltWidget>? widgetsDict;

    /// <summary>Unless they are authored, all that belong to no other view: they are found when the view wakes.</summary>
    public List<QeltWidget>? Widgets { get; set; }

    /// <summary>By their names. Of several with one name the last one counts.</summary>
    public IReadOnlyDictionary<string, QeltWidget> WidgetsDict
    {
        get
        {
            if (widgetsDict is null)
                FillWidgetsDict();
            return widgetsDict!;
        }
    }

    public QeltWidget? GetWidget(string name) => TryGetWidget(name, out var widget) ? widget : null;

    public bool TryGetWidget(string name, [NotNullWhen(true)] out QeltWidget? widget)
    {
        if (WidgetsDict.TryGetValue(name, out widget))
            return true;
        QeltDebug.Warning(DebugType.Widget, this, "Can't find widget with name {0}", name);
        return false;
    }

    /// <summary>To be called when widgets have got other names.</summary>
    public void FillWidgetsDict()
    {
        widgetsDict = [];
        foreach (var widget in FindWidgets())
            widgetsDict[widget.Name] = widget;
    }

    public void SetWidget(string name, string text) => GetWidget(name)?.SetText(text);

    public void SetWidget(string name, Color color, bool withAlpha = false) => GetWidget(name)?.SetColor(color, withAlpha);

    public void SetWidget(string name, Picture? sprite, bool setNativeSize = false) =>
        GetWidget(name)?.SetImage(sprite, setNativeSize);

    public void SetWidget(string name, Texture texture, bool setNativeSize = false) =>
        GetWidget(name)?.SetImage(texture, setNativeSize);

    public void SetWidget(string name, byte[] image, bool setNativeSize = false) => GetWidget(name)?.SetImage(image, setNativeSize);

    /// <summary>Shows the small picture of that name.</summary>
    public void SetImage(string name, string spriteName, bool setNativeSize = false) =>
        GetWidget(name)?.SetImage(spriteName, setNativeSize);

    public void SetWidget(string name, Vector2 size) => GetWidget(name)?.SetSize(size);

    /// <summary>Fills a picture; a text shows the number.</summary>
    public void SetWidget(string name, float fill)
    {
        if (GetWidget(name) is not { } widget)
            return;
        if (widget.IsText)
            widget.SetText($"{fill}");
        else
            widget.Fill = fill;
    }

    public void SetWidget(string name, WidgetAnimation anim, float time, int speed)
    {
        if (GetWidget(name) is { } widget)
            (widget.Anim, widget.Time, widget.Speed) = (anim, time, speed);
    }

    /// <summary>Shows or hides a widget with all that hangs on it; without a name, the first one.</summary>
    public void EnableWidget(string name, bool enable) =>
        FindWidgets().Find(widget => name.Length == 0 || widget.Name == name)?.Widget.Object.Active = enable;

    List<QeltWidget> FindWidgets() => Widgets ??= QeltToolBox.GetFreeWidgets(Transform, []);

    internal QeltTweenable? TargetOf(QeltAnimation.Item item) => item.Target == QeltToolBox.WholeViewAnimationTarget
        ? new QeltTweenable(Rect)
        : GetWidget(item.Target) is { } widget ? new QeltTweenable(widget.Rect, widget.Widget) : null;
}

/// <summary>No game uses it yet.</summary>
public sealed record ViewEventArgs(float Time);
