namespace Fairground.Runtime;

/// <summary>One of the values that players can get.</summary>
/// <param name="Id">The number that analysts know it by.</param>
public sealed record ABTestItem(long Id, double Value, long Weight = 100);

/// <summary>A number that differs between players, to find out which value they like best.</summary>
public sealed class ReferenceABTest : ReferenceBase
{
    /// <summary>What takes the value.</summary>
    public ReferenceGetter DataValue { get; set; } = new();

    /// <summary>Off, the player's value can still be chosen from afar, once.</summary>
    public bool Enabled { get; set; } = true;

    public List<ABTestItem> Items { get; } = [];
}

public sealed class ReferenceABTests() : ReferenceTable<ReferenceABTest>(ReferenceType.Tests)
{
    /// <summary>The resource that holds when the player came first; 0 until his profile has been loaded once.</summary>
    public ReferenceGetter RegistrationDate { get; set; } = new(ReferenceType.Resources, "resources.registrationDate");

    public override IReference CreateItem(Dictionary<string, object?>? data) => new ReferenceABTest().From(data);
}
