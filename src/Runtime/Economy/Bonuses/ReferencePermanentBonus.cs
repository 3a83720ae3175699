namespace Fairground.Runtime;

/// <summary>An upgrade that the player buys grade by grade and keeps.</summary>
public sealed class ReferencePermanentBonus : ReferenceBonus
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

    public BonusPlace Place { get; set; } = BonusPlace.Shop;

    public ReferenceBonusGrades Grades { get; } = [];

    public override Dictionary<string, object?> Serialize() => base.Serialize()
        .With("place", (long)Place)
        .With("grades", Grades.Serialize());

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        if (data is null)
            return;
        Place = data.Extract<BonusPlace>("place");
        Grades.Deserealize(data.Extract<Dictionary<string, object?>>("grades"));
        NameGrades();
    }

    void NameGrades()
    {
        foreach (var grade in Grades.Records)
            grade.TakeTexts(id);
    }
}

public sealed class ReferencePermanentBonuses() : ReferenceTable<ReferencePermanentBonus>(ReferenceType.PermatentBonuses);
