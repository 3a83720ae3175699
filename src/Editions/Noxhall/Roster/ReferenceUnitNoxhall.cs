namespace Fairground.Noxhall;

/// <summary>Somebody who can be played, as the designers have him.</summary>
public sealed class ReferenceUnitNoxhall : ReferenceSelectableObject
{
    /// <summary>Whoever has no ability of his own learns to heal, and later once more.</summary>
    const string FirstAbility = "ability.survivor.healing";

    static readonly long[] firstLevels = [4, 9];

    long maxLevel = -1;

    /// <summary>0 for survivors, 1 for hunters.</summary>
    [Saved("team")]
    public long Team { get; set; }

    /// <summary>The place of each in the list is its level.</summary>
    [Saved("grades")]
    public ReferenceUnitGradesNoxhall Grades { get; } = [];

    /// <summary>The rank that brings him.</summary>
    public RequirementUserLevel Requirement { get; set; } = new();

    public ReferenceAbilitiesBindings Abilities { get; } = new();

    /// <summary>The highest that any grade names; -1 without grades.</summary>
    public long MaxLevel => maxLevel >= 0 ? maxLevel : maxLevel = Grades.Records.Select(grade => grade.Level).DefaultIfEmpty(-1).Max();

    /// <summary>Past the end it is the last one again.</summary>
    public ReferenceUnitGradeNoxhall? GetGrade(long index) =>
        Grades.Records is { Count: > 0 and var count } grades ? grades[(int)Math.Clamp(index, 0, count - 1)] : null;

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        if (data is null)
            return;
        maxLevel = -1;
        foreach (var grade in Grades)
            grade.PriceCards.ResourceId = CardsOf(Id);
        if (Abilities.Records.Count > 0)
            return;
        foreach (var (number, level) in firstLevels.Index())
            Abilities[$"{Id}.ability.{number}"] = new() { Ability = new(ReferenceType.Abilities, FirstAbility), Level = level };
    }

    /// <summary>The resource that holds a character's cards.</summary>
    public static string CardsOf(string id) => $"resources.cards.{id.Split('.')[^1]}";

    /// <summary>Whose cards that resource counts, if it counts any.</summary>
    public static ReferenceUnitNoxhall? OfCards(string resource) => All.FirstOrDefault(unit => CardsOf(unit.Id) == resource);

    public static IEnumerable<ReferenceUnitNoxhall> All =>
        Records.Units.Data?.Items.Select(static unit => unit.Reference).OfType<ReferenceUnitNoxhall>() ?? [];
}

/// <summary>All who can be played.</summary>
public sealed class ReferenceUnitsNoxhall() : ReferenceList<ReferenceUnitNoxhall>(ReferenceType.Units);
