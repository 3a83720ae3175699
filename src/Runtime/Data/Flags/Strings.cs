namespace Fairground.Runtime;

/// <summary>A text that is kept, such as the player's name.</summary>
public sealed class ReferenceString : ReferenceBase
{
    [Saved("defaultValue")]
    public string DefaultValue { get; set; } = "";
}

public sealed class ReferenceStrings() : ReferenceTable<ReferenceString>(ReferenceType.Strings);

/// <inheritdoc cref="ReferenceString"/>
public sealed class DataString : Data
{
    /// <summary>A default that gets a number, so that new players can be told apart.</summary>
    const string Anybody = "Player";

    [Saved("value")]
    public string Value { get; private set; } = "";

    public override string AmountString => Value;

    public override ReferenceString? Reference => base.Reference as ReferenceString;

    public void Set(string value)
    {
        Value = value;
        Send();
    }

    protected override void SetDefaults()
    {
        Value = Reference?.DefaultValue ?? "";
        if (Value == Anybody)
            Value += $"_{(long)ExtensionsBase.CurrentTime}";
    }
}

public sealed class DataStrings() : DataTable<DataString>(ReferenceType.Strings);
