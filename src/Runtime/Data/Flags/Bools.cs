namespace Fairground.Runtime;

/// <summary>A flag: something that is so or not, such as whether the player has agreed to the terms.</summary>
public sealed class ReferenceBool : ReferenceBase
{
    public bool DefaultValue { get; set; }

    public override Dictionary<string, object?> Serialize() => base.Serialize().With("defaultValue", DefaultValue);

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        if (data is not null)
            DefaultValue = data.Extract<bool>("defaultValue");
    }
}

public sealed class ReferenceBools() : ReferenceTable<ReferenceBool>(ReferenceType.Bools);

/// <inheritdoc cref="ReferenceBool"/>
public sealed class DataBool : Data
{
    public bool Value { get; private set; }

    public override ReferenceBool? Reference => base.Reference as ReferenceBool;

    public void Set(bool value)
    {
        Value = value;
        Send();
    }

    public override Dictionary<string, object?> Serialize() => base.Serialize().With("value", Value);

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        Value = data.Extract<bool>("value");
    }

    protected override void SetDefaults() => Value = Reference?.DefaultValue ?? false;
}

public sealed class DataBools() : DataTable<DataBool>(ReferenceType.Bools);
