using System.Numerics;

namespace Fairground.Runtime;

/// <summary>
/// A place that earns gold in intervals, the more the more things the player puts into it: a bed of a garden. What it is
/// called after in other tables follows from its number.
/// </summary>
public sealed class ReferenceSlotGrovil : Reference
{
    string id = "";

    public override string Id
    {
        get => id;
        set
        {
            id = value;
            Complete();
        }
    }

    /// <summary>Where it stands on the screen.</summary>
    public Vector2 Position { get; set; }

    /// <summary>Its number.</summary>
    public int Group { get; set; }

    /// <summary>The permanent bonus that collects by itself.</summary>
    public string AutomationBonusID { get; set; } = "";

    /// <summary>The one that makes it earn more.</summary>
    public string ProfitsBonusID { get; set; } = "";

    /// <summary>A second one of the same kind. Not every place has it.</summary>
    public string ProfitsSeedsBonusID { get; set; } = "";

    /// <summary>The one that makes its things cheaper.</summary>
    public string Prices20BonusID { get; set; } = "";

    /// <summary>Seconds, while nothing makes it faster.</summary>
    public double IncomeInterval { get; set; }

    /// <summary>Gold that one thing earns in one interval, while nothing makes it more.</summary>
    public double IncomeValue { get; set; }

    /// <summary>Of the first thing.</summary>
    public ReferencePriceResource StartPrice { get; set; } = new();

    /// <summary>Of each further one.</summary>
    [Saved("price")]
    public ReferencePriceGeometryProgression Price { get; set; } = new();

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        Complete();
    }

    void Complete()
    {
        AutomationBonusID = $"pBonus.automation.{Group}";
        Price.Id = $"{id}.price";
        Price.DependenceReferenceType = ReferenceType.Slots;
        Price.DependenceReferenceId = id;
        foreach (var price in (ReferencePriceResource[])[StartPrice, Price])
        {
            price.Category = "buy_plants";
            price.ResourceId = CommonRecords.Gold;
        }
    }
}
