namespace Fairground.Runtime;

/// <summary>A flag: something that is so or not, such as whether the player has agreed to the terms.</summary>
public sealed class ReferenceBool : ReferenceBase
{
    [Saved("defaultValue")]
    public bool DefaultValue { get; set; }
}

public sealed class ReferenceBools() : ReferenceTable<ReferenceBool>(ReferenceType.Bools);

/// <inheritdoc cref="ReferenceBool"/>
public sealed class DataBool : Data
{
    [Saved("value")]
    public bool Value { get; private set; }

    public override ReferenceBool? Reference => base.Reference as ReferenceBool;

    public void Set(bool value)
    {
        Value = value;
        Send();
    }

    protected override void SetDefaults() => Value = Reference?.DefaultValue ?? false;
}

public sealed class DataBools() : DataTable<DataBool>(ReferenceType.Bools);
