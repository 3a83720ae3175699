namespace Fairground.Valdren;

/// <summary>One floor of a tower.</summary>
public sealed class ReferenceTowerGradeValdren : Reference
{
    public ReferencePriceResource Price { get; set; } = new();

    /// <summary>The weapon that is forged on it.</summary>
    public ReferenceGetter Weapon { get; init; } = new(ReferenceType.Weapons, "weapon.axe");

    public override Dictionary<string, object?> Serialize() => base.Serialize().With("price", Price.Serialize());

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        Price = new ReferencePriceResource().From(data.Extract<Dictionary<string, object?>>("price"));
    }
}

public sealed class ReferenceTowerGradesValdren() : ReferenceTable<ReferenceTowerGradeValdren>(ReferenceType.Grades);

public sealed class ReferenceTowerValdren : Reference
{
    [Saved("grades")]
    public ReferenceTowerGradesValdren Grades { get; init; } = new();
}

public sealed class ReferenceTowersValdren() : ReferenceTable<ReferenceTowerValdren>(ReferenceType.Towers);

/// <summary>How high the player has built a tower.</summary>
public sealed class DataTowerValdren : Data
{
    /// <summary>Floors that stand, and so the place of the next one in the list.</summary>
    [Saved("level", Most = nameof(Floors))]
    public long Level { get; set; }

    public override ReferenceTowerValdren? Reference => base.Reference as ReferenceTowerValdren;

    public ReferenceTowerGradeValdren? CurrentGrade => GradeAt(Level);

    public ReferenceTowerGradeValdren? NextGrade => GradeAt(Level + 1);

    public bool Max => Level >= Grades.Count;

    public int Floors => Grades.Count;

    IReadOnlyList<ReferenceTowerGradeValdren> Grades => Reference?.Grades.Records ?? [];

    /// <summary>Floors that stand and forge that weapon.</summary>
    public int FloorsFor(string weapon) => Grades.Take((int)Level).Count(grade => grade.Weapon.ReferenceId == weapon);

    public bool Unlocked(ReferenceTowerGradeValdren grade) => grade.Order <= CurrentGrade?.Order;

    public bool Upgraded(ReferenceTowerGradeValdren grade) => grade.Order < CurrentGrade?.Order;

    public bool Available(ReferenceTowerGradeValdren grade, IPayer payer) => Unlocked(grade) && grade.Price.Check(payer);

    /// <summary>Buys the next floor.</summary>
    public bool Upgrade(IPayer payer)
    {
        if (Max)
        {
            // The menu asks for one whenever stars come in, also when all of them stand.
            Log.Told($"Level > Reference.Grades.Items.Count - 1: {Level}/{Grades.Count - 1}".Color("green"));
            return false;
        }
        if (CurrentGrade?.Price.Pay(payer) != true)
            return false;
        Level++;
        Send();
        return true;
    }

    public override bool Reward(IPrice price, IPayer payer, long count)
    {
        Level += (long)price.GetAmount(payer);
        Send();
        return base.Reward(price, payer, count);
    }

    ReferenceTowerGradeValdren? GradeAt(long level) =>
        Grades.Count == 0 ? null : Grades[(int)Math.Clamp(level, 0, Grades.Count - 1)];
}

public sealed class DataTowersValdren() : DataTable<DataTowerValdren>(ReferenceType.Towers);
