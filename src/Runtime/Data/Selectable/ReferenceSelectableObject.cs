namespace Fairground.Runtime;

/// <summary>A thing of which the player uses one at a time: a skin, a weapon, a colour.</summary>
public abstract class ReferenceSelectableObject : Reference
{
    /// <summary>What new players begin with.</summary>
    public bool IsDefault { get; set; }

    public override Dictionary<string, object?> Serialize() => base.Serialize().With("isDefault", IsDefault);

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        if (data is not null)
            IsDefault = data.Extract<bool>("isDefault");
    }
}
