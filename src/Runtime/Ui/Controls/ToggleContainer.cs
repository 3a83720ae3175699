namespace Fairground.Runtime;

/// <summary>One choice of several, which lasts from run to run.</summary>
public class ToggleContainer : UIBase, ISender, ISubscriber
{
    /// <summary>When there are none, all toggles below this object.</summary>
    public List<Toggle> Toggles { get; } = [];

    /// <summary>Tells the number of the choice.</summary>
    public Message Message { get; set; } = Message.None;

    public SaveKey SaveKey { get; set; }

    /// <summary>The number of the choice.</summary>
    public int Current { get; private set; }

    /// <summary>Where the choice is kept: below <see cref="SaveKey"/>, unless there are several, each with a key of its own.</summary>
    protected SaveParameter? Parameter { get; set; }

    public virtual Subscribers Subscribers { get; } = new();

    [NotAuthored]
    public virtual string Description
    {
        get => $"[ToggleContainer] {Name}";
        set => Object.Name = value;
    }

    public virtual void AddSubscriber(ISubscriber? subscriber) => Subscribers.Add(subscriber, this);

    public virtual void RemoveSubscriber(ISubscriber? subscriber) => Subscribers.Remove(subscriber);

    public virtual void Event(Message message, params object?[] parameters) => Subscribers.Tell(message, parameters);

    public virtual void Reaction(Message message, params object?[] parameters) { }

    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        if (StaticType.UI.Instance() is ISubscriber hub)
            AddSubscriber(hub);
        ReInit();
    }

    public void ReInit()
    {
        if (Toggles.Count == 0)
            Toggles.AddRange(Object.GetAllBelow<Toggle>(alsoInactive: true));
        var group = Object.GetOrAdd<ToggleGroup>();
        foreach (var (index, toggle) in Toggles.Index())
        {
            toggle.Group = group;
            var reactor = toggle.Object.GetOrAdd<ToggleReactor>();
            (reactor.Container, reactor.Index) = (this, index);
        }
        Load();
    }

    /// <summary>Takes up the choice of the last run.</summary>
    public virtual void Load()
    {
        if (Toggles.Count == 0)
            return;
        Parameter ??= new SaveInt(SaveKey);
        Current = Math.Clamp((int)Parameter.Load(), 0, Toggles.Count - 1);
        if (Toggles[Current].IsOn)
            Select(Current);
        else
            Toggles[Current].IsOn = true;
    }

    public void Select(int index)
    {
        if (Toggles.Count == 0)
        {
            ColoredDebug.Log($"{Name} [set toggles to array]", this, ["red"]);
            return;
        }
        index = Math.Min(index, Toggles.Count - 1);
        if (Toggles[index].IsOn)
            Current = index;
        Save();
        SelectToggle(Current);
    }

    public virtual void Save()
    {
        Parameter ??= new SaveInt(SaveKey);
        Parameter.Value = Current;
        Parameter.Save();
    }

    public virtual void SelectToggle(int index) => Event(Message, index);
}

/// <summary>Tells its container when its toggle has been chosen.</summary>
public sealed class ToggleReactor : UIBase
{
    Toggle? toggle;

    public int Index { get; set; }

    public ToggleContainer? Container { get; set; }

    protected override void Init()
    {
        base.Init();
        toggle = Get<Toggle>();
        toggle?.Changed.Add(_ => Select());
    }

    public void Select()
    {
        if (toggle is { IsOn: true })
            Container?.Select(Index);
    }
}
