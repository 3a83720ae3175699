namespace Fairground.Runtime;

/// <summary>A text that is kept, such as the player's name.</summary>
public sealed class ReferenceString : ReferenceBase
{
    public string DefaultValue { get; set; } = "";

    public override Dictionary<string, object?> Serialize() => base.Serialize().With("defaultValue", DefaultValue);

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        if (data is not null)
            DefaultValue = data.Extract<string>("defaultValue") ?? "";
    }
}

public sealed class ReferenceStrings() : ReferenceTable<ReferenceString>(ReferenceType.Strings);

/// <inheritdoc cref="ReferenceString"/>
public sealed class DataString : Data
{
    /// <summary>A default that gets a number, so that new players can be told apart.</summary>
    const string Anybody = "Player";

    public string Value { get; private set; } = "";

    public override string AmountString => Value;

    public override ReferenceString? Reference => base.Reference as ReferenceString;

    public void Set(string value)
    {
        Value = value;
        Send();
    }

    public override Dictionary<string, object?> Serialize() => base.Serialize().With("value", Value);

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        Value = data.Extract<string>("value") ?? "";
    }

    protected override void SetDefaults()
    {
        Value = Reference?.DefaultValue ?? "";
        if (Value == Anybody)
            Value += $"_{(long)ExtensionsBase.CurrentTime}";
    }
}

public sealed class DataStrings() : DataTable<DataString>(ReferenceType.Strings);
