namespace Fairground.Engine;

/// <summary>A switch, or one choice of a group.</summary>
public sealed class Toggle : Clickable
{
    bool isOn;
    ToggleGroup? group;

    public SceneEvent<bool> Changed { get; } = new();

    /// <summary>Of the toggles of a group one is on. It goes off when another one comes on, not by itself.</summary>
    public ToggleGroup? Group
    {
        get => group;
        set
        {
            group?.Leave(this);
            group = value;
            group?.Join(this);
            if (isOn)
                group?.TurnOthersOff(this);
        }
    }

    public bool IsOn
    {
        get => isOn;
        set
        {
            if (isOn == value || (!value && group?.IsHeldBy(this) == true))
                return;
            isOn = value;
            if (isOn)
                group?.TurnOthersOff(this);
            if (IsReporting)
                Changed.Raise(this, value);
        }
    }

    protected override void OnDestroy() => group?.Leave(this);

    private protected override void Respond() => IsOn = !isOn;
}
