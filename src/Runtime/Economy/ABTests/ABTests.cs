namespace Fairground.Runtime;

/// <summary>One of the values that a test tries. No game uses it yet.</summary>
[Shared]
public sealed class ABTestItem
{
    /// <summary>What analysts know it by.</summary>
    public long Id { get; set; }

    public long Weight { get; set; } = 100;

    public double Value { get; set; } = 1;

    public bool IsDefault { get; set; } = true;
}

/// <summary>Gives one number of the game another value for different players, to see which is better.</summary>
public sealed class ReferenceABTest : ReferenceBase
{
    /// <summary>What gets the value: a counter or a resource.</summary>
    public ReferenceGetter DataValue { get; set; } = new();

    /// <summary>The first draw is final. Else the server has a say, once.</summary>
    public bool Enabled { get; set; } = true;

    public List<ABTestItem> Items { get; } = [];

    /// <summary>By weight; null for a test without values.</summary>
    internal ABTestItem? Choose()
    {
        var draw = (long)Chance.Range(0f, Items.Sum(item => item.Weight));
        foreach (var item in Items)
        {
            draw -= item.Weight;
            if (draw <= 0)
                return item;
        }
        return Items.FirstOrDefault();
    }
}

public sealed class ReferenceABTests() : ReferenceTable<ReferenceABTest>(ReferenceType.Tests)
{
    /// <summary>Holds when the player came first: only in that very run are values drawn.</summary>
    public ReferenceGetter RegistrationDate { get; set; } = CommonRecords.RegistrationDate;
}

/// <inheritdoc cref="ReferenceABTest"/>
public sealed class DataABTest : Data
{
    /// <summary>The value is final.</summary>
    [Saved("applied")]
    public bool Applied { get; private set; }

    /// <summary>The id of a value that was drawn, or the place of one that the server has chosen.</summary>
    [Saved("item")]
    public long Item { get; private set; }

    public override ReferenceABTest? Reference => base.Reference as ReferenceABTest;

    /// <summary>The server's choice: a place in the list of values.</summary>
    public override void Set(params object?[] parameters)
    {
        var place = parameters.Int();
        if (!Applied && Reference?.Items.ElementAtOrDefault(place) is { } chosen)
        {
            Item = place;
            Reference.DataValue.Data?.Set([chosen.Value]);
            Applied = true;
        }
        Send();
    }

    // The profile stamps the first start only when everything is loaded.
    protected override void SetDefaults()
    {
        var firstStart = (ReferenceCollection as ReferenceABTests)?.RegistrationDate.Data;
        Log.Told($"registrationDate.Data: {firstStart?.AmountValue.ToString() ?? "NULL"}");
        if (firstStart?.AmountValue != 0 || Reference?.Choose() is not { } drawn)
            return;
        Reference.DataValue.Data?.Set([drawn.Value]);
        Applied = Reference.Enabled;
        Item = drawn.Id;
        Log.Told($"Set test: {ReferenceId} as {Item}!".Color("magenta"));
        BehaviourBase.Analytics?.SendEvent("ab_test", new() { ["id"] = ReferenceId, ["value"] = Item });
    }
}

public sealed class DataABTests() : DataTable<DataABTest>(ReferenceType.Tests);
