namespace Fairground.Runtime;

/// <summary>The base of everything that is seen of an interface.</summary>
public abstract partial class UIBase : BehaviourBase
{
    DataTutorial? dataTutorial;

    /// <summary>The tutorial that has to be done before the player is free to use it.</summary>
    public string DataTutorialId { get; set; } = "tutorials.main";

    public DataTutorial? DataTutorial => dataTutorial ??= ReferenceType.Tutorials.GetData<DataTutorial>(DataTutorialId);

    public float Width => Rect.SizeDelta.X;

    public float Height => Rect.SizeDelta.Y;

    protected override bool NeedsRect => true;

    protected override void OnWake() => Init();

    /// <summary>Once, when it wakes: to find its parts.</summary>
    protected virtual void Init() { }

    public static T? GetRef<T>(ReferenceType type, string id) where T : class => type.GetRef<T>(id);

    public static T? GetRefs<T>(ReferenceType type) where T : class => type.GetRefs<T>();

    public static T? GetData<T>(ReferenceType type, string id) where T : class => type.GetData<T>(id);

    public static T? GetDatas<T>(ReferenceType type) where T : class => type.GetDatas<T>();

    /// <summary>Runs an action later, also when this element is hidden by then.</summary>
    public static void DelayedAction(float delay, Action action)
    {
        if (TweenEngine is not { } engine)
            return;
        var sequence = engine.CreateSequence(null, -1);
        engine.AppendInterval(sequence, delay);
        engine.OnComplete(sequence, action);
    }
}
