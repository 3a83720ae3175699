namespace Fairground.Quiblo;

/// <summary>What the player has of a skin.</summary>
public sealed class DataUnitQuiblo : Data
{
    [Saved("isCurrent")]
    public bool IsCurrent { get; set; }

    [Saved("isOwn")]
    public bool IsOwn { get; set; }

    public override ReferenceUnitQuiblo? Reference => base.Reference as ReferenceUnitQuiblo;

    protected override void SetDefaults() => IsCurrent = IsOwn = Reference?.IsDefault ?? false;
}

public sealed class DataUnitsQuiblo() : DataTable<DataUnitQuiblo>(ReferenceType.Units)
{
    /// <summary>What the ball wears.</summary>
    public DataUnitQuiblo? Current
    {
        get => Items.OfType<DataUnitQuiblo>().FirstOrDefault(unit => unit.IsCurrent);
        set
        {
            foreach (var unit in Items.OfType<DataUnitQuiblo>())
                unit.IsCurrent = unit == value;
            Send();
        }
    }

    /// <summary>Without a skin nobody would see the ball, and no window gives it another one.</summary>
    public override void Load(Dictionary<string, object?>? data)
    {
        base.Load(data);
        Current ??= Items.OfType<DataUnitQuiblo>().FirstOrDefault(static unit => unit.Reference is { IsDefault: true });
    }
}
