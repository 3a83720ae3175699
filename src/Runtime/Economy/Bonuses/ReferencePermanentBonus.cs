/*
 * Holds the grades of an upgrade and hands its id down to them, for the text keys of those that
 * have none.
 */
namespace Fairground.Runtime;

/// <summary>An upgrade that the player buys grade by grade and keeps.</summary>
public class ReferencePermanentBonus : ReferenceBonus
{
    string id = "";

    public override string Id
    {
        get => id;
        set
        {
            id = value;
            NameGrades();
        }
    }

    [Saved("place")]
    public BonusPlace Place { get; set; } = BonusPlace.Shop;

    [Saved("grades")]
    public ReferenceBonusGrades Grades { get; } = [];

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        if (data is not null)
            NameGrades();
    }

    /// <summary>
    /// Runs after the id is set and after loading, since either can come last. TakeTexts leaves
    /// existing texts alone.
    /// </summary>
    void NameGrades()
    {
        foreach (var grade in Grades.Records)
            grade.TakeTexts(id);
    }
}

public class ReferencePermanentBonuses() : ReferenceTable<ReferencePermanentBonus>(ReferenceType.PermatentBonuses);
