namespace Fairground.Runtime;

/// <summary>
/// The value that this player got. It is drawn when he plays for the first time, and stays; who came before the test
/// keeps the usual value, unless another is chosen from afar.
/// </summary>
public sealed class DataABTest : Data
{
    /// <summary>The choice is final.</summary>
    public bool Applied { get; private set; }

    /// <summary>The number of the drawn value or, chosen from afar, its place.</summary>
    public long Item { get; private set; }

    public override ReferenceABTest? Reference => base.Reference as ReferenceABTest;

    /// <summary>Chooses the value at the place that the first whole number among the parameters says.</summary>
    public override void Set(params object?[] parameters)
    {
        var place = parameters.Get<int>();
        if (!Applied && Reference is { } test && place >= 0 && place < test.Items.Count)
        {
            Choose(test, test.Items[place]);
            Item = place;
            Applied = true;
        }
        Send();
    }

    public override Dictionary<string, object?> Serialize() => base.Serialize().With("applied", Applied).With("item", Item);

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        Applied = data.Extract<bool>("applied");
        Item = data.Extract<long>("item");
    }

    protected override void SetDefaults()
    {
        var registration = (ReferenceCollection as ReferenceABTests)?.RegistrationDate.Data;
        Log.Warning($"registrationDate.Data: {registration?.AmountString ?? "NULL"}");
        if (registration is { AmountValue: 0 } && Reference is { Items.Count: > 0 } test)
            Draw(test);
    }

    void Draw(ReferenceABTest test)
    {
        var drawn = Pick(test.Items, (long)Chance.Range(0f, test.Items.Sum(item => item.Weight)));
        Choose(test, drawn);
        Applied = test.Enabled;
        Item = drawn.Id;
        Log.Warning($"Set test: {ReferenceId} as {Item}!".Color("magenta"));
        BehaviourBase.Analytics?.SendEvent("ab_test", new() { ["id"] = ReferenceId, ["value"] = Item });
    }

    internal static ABTestItem Pick(List<ABTestItem> items, long drawn) =>
        items.Find(item => (drawn -= item.Weight) <= 0) ?? items[0];

    static void Choose(ReferenceABTest test, ABTestItem item) => test.DataValue.Data?.Set([item.Value]);
}

public sealed class DataABTests() : DataTable<DataABTest>(ReferenceType.Tests);
