namespace Fairground.Runtime;

/// <summary>The control of an option.</summary>
public interface IItemOptionElement
{
    float GetValue();

    void SetValue(float value);

    /// <summary>The control has another value.</summary>
    void OnValueChange();

    OptionType Type { get; set; }
}

/// <summary>Tells what the player does with the control on its object, and nothing of what others do with it.</summary>
public abstract class ItemOptionElement : Component, IItemOptionElement, IUIItem, ISender
{
    bool isShowing;

    public OptionType Type { get; set; } = OptionType.None;

    public int ID { get; set; } = -1;

    public Subscribers Subscribers { get; } = new();

    [NotAuthored]
    public string Description { get => $"[{GetType().Name}] {Object.Name}"; set => Object.Name = value; }

    public UIItemType ItemType => UIItemType.ItemOptionElement;

    public void Initialize(object?[] parameters)
    {
        Type = parameters.Get<OptionType>();
        Quietly(() => Init(parameters));
        if (StaticType.UI.Instance() is ISubscriber hub)
            Subscribers.Add(hub, this);
        else
            Log.Error("[ItemOptionElement] subscribers is null in addSubscriber!!!", this);
    }

    public abstract float GetValue();

    public void SetValue(float value) => Quietly(() => Show(value));

    public void OnValueChange()
    {
        if (!isShowing)
            Subscribers.Tell(Message.OptionChanged, [GetValue(), Type]);
    }

    public void DestroySelf() => Object.Destroy();

    /// <summary>Takes what it needs of the option: its choices, its limits, its value.</summary>
    protected abstract void Init(object?[] parameters);

    protected abstract void Show(float value);

    /// <summary>What is read of a control that isn't there.</summary>
    protected float Missing(string control)
    {
        Log.Error($"[{GetType().Name}] Error of {control} get value! {control} is null", this);
        return 0;
    }

    void Quietly(Action change)
    {
        isShowing = true;
        change();
        isShowing = false;
    }
}
