namespace Fairground.Runtime;

/// <summary>Whether the player has chosen the thing.</summary>
public abstract class DataSelectableObject : Data
{
    public bool IsCurrent { get; private set; }

    public override ReferenceSelectableObject? Reference => base.Reference as ReferenceSelectableObject;

    /// <summary>Its table sees to it that one alone is current: choose there.</summary>
    public void SetCurrent(bool value)
    {
        if (IsCurrent == value)
            return;
        IsCurrent = value;
        Send();
    }

    public override Dictionary<string, object?> Serialize() => base.Serialize().With("value", IsCurrent);

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        IsCurrent = data.Extract<bool>("value");
    }

    protected override void SetDefaults() => IsCurrent = Reference?.IsDefault ?? false;
}
