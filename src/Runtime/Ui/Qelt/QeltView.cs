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
public sealed partial class QeltView : BehaviourBase, IQeltView, IPointerDown, IPointerUp, IClick
{
    static readonly PerRun<long> intID = new(() => 0);

    string id = "";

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

    /// <summary>As log lines name it. Views are numbered in the order in which they wake.</summary>
    public string ID => id.Length > 0 ? id : id = $"(V-{intID.Value++}: {Name})";

    /// <summary>With the names of the views that it belongs to.</summary>
    public string FullName => Parent is null ? Name : $"{Parent.FullName}/{Name}";

    bool IPointerHandler.IsListening => OnViewEvent is not null || !OnPointerDownHandler.IsEmpty;

    protected override bool NeedsRect => true;

    protected override void OnWake()
    {
        FindWidgets();
        State = new QeltViewState(ID, opened: false, enabled: true, selected: false);
    }

    /// <summary>Its object stays, if it isn't destroyed itself.</summary>
    protected override void OnDestroy()
    {
        State?.Dying = true;
        Parent?.UnregisterChild(this);
        DestroyAnimations();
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

    public void UnregisterChild(QeltView child) => Children.Remove(child);

    void IPointerDown.OnPointerDown(PointerEvent pointer)
    {
        OnViewEvent?.Invoke(this, ViewEvent.MouseDown);
        OnPointerDownHandler.Raise(this, this);
    }

    void IPointerUp.OnPointerUp(PointerEvent pointer) => OnViewEvent?.Invoke(this, ViewEvent.MouseUp);

    void IClick.OnClick(PointerEvent pointer) => OnViewEvent?.Invoke(this, ViewEvent.Click);
}
