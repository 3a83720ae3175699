namespace Fairground.Noxhall;

/// <summary>One level of a character: his numbers, and what it takes to get there.</summary>
public sealed class ReferenceUnitGradeNoxhall : ReferenceGrade
{
    /// <summary>The first step already asks for some.</summary>
    const long FirstCards = 2;

    /// <summary>So many of his cards the player must have. They stay his.</summary>
    public ReferencePriceCard PriceCards { get; } = new() { ResourceType = ReferenceType.Resources };

    public override Dictionary<string, object?> Serialize() => base.Serialize().With("cards", PriceCards.Amount);

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        if (data is null)
            return;
        var cards = data.Extract<double>("cards");
        PriceCards.Amount = cards > 0 ? cards : Level + FirstCards;
    }
}

public sealed class ReferenceUnitGradesNoxhall() : ReferenceList<ReferenceUnitGradeNoxhall>(ReferenceType.BonusGrades);
