namespace Fairground.Grovil;

/// <summary>
/// The bonuses that never end: their grades are worked out from the present one on, as many as the shop shows. All
/// factors count from 0: an earning of 2 makes three times as much.
/// </summary>
static class Grades
{
    /// <summary>Beyond it, shared bonuses can't count.</summary>
    const double MostBonus = 1e38;

    const string Category = "bonuses";

    static readonly double[] seedsFactors = [3, 12, 24, 120];
    static readonly double[] seedsTimes = [3, 4, 2, 5];

    /// <summary>All beds earn twice as much.</summary>
    public static List<ReferenceBonusGrade> Profits(long from, int more) => Row(from, from + more, k =>
        Make(CommonRecords.Gold, k == 0 ? 0 : 5e4 * Math.Pow(10, 6 * k), (SettingName.Earning, Math.Pow(2, k) - 1)));

    /// <summary>One bed earns three times as much.</summary>
    /// <param name="start">Of the first grade, in gold.</param>
    public static List<ReferenceBonusGrade> BedProfits(long from, int more, double start) => Row(from, from + more, k =>
        Make(CommonRecords.Gold, k switch { 0 => 0, 1 => start, _ => start * Math.Pow(10, 3 * k + 4) },
            (SettingName.Earning, Math.Pow(3, k) - 1), (SettingName.Count, 3)));

    /// <summary>Each seed counts for more, three times at most.</summary>
    public static List<ReferenceBonusGrade> SeedsWeight() => Row(0, 3, k =>
        Make(CommonRecords.Gold, k == 0 ? 0 : 5e13 * Math.Pow(10, 6 * k),
            (SettingName.Weight, k switch { 0 => 0, 1 => 1, 2 => 3, _ => 5 }), (SettingName.Count, Math.Min(k, 2))));

    /// <summary>The same for seeds, without an end.</summary>
    public static List<ReferenceBonusGrade> SeedsPercent(long from, int more) => Row(from, from + more, k =>
        Make(Records.Seeds, k switch { 0 => 0, 1 => 100, _ => 1000 * Math.Pow(10, 5 * k - 10) },
            (SettingName.Weight, Math.Pow(2, k)), (SettingName.Count, Math.Min(k, 2))));

    /// <summary>All beds earn more, for seeds.</summary>
    public static List<ReferenceBonusGrade> SeedsProfits(long from, int more)
    {
        var last = from;
        while (StepOf(last + 1) <= StepOf(from) + more)
            last++;
        return Row(from, last, static grade =>
        {
            var step = StepOf(grade);
            if (step <= 1)
                return Make(Records.Seeds, 10 * step, (SettingName.Earning, 2 * step), (SettingName.Count, 3 * step));
            var (round, place) = ((step - 1) / 5, (step - 1) % 5 - 1);
            return Make(Records.Seeds, Math.Pow(10, step + 2),
                (SettingName.Earning, Math.Pow(120, round) * 3 * seedsFactors[place] - 1), (SettingName.Count, seedsTimes[place]));
        });
    }

    /// <summary>All beds earn three times as much for good, and then as much more again.</summary>
    public static List<ReferenceBonusGrade> PermanentProfits(long from) => Row(from, from + 1, m =>
        Make(
            CommonRecords.Gems,
            m == 0 ? 0 : 550,
            (SettingName.Earning, Math.Max(0, 3 * m - 1)),
            (SettingName.Count, m == 0 ? 1 : 3),
            (SettingName.Mass, Math.Max(1, 3 * m - 3))));

    public static ReferenceBonusGrade Make(ReferenceGetter resource, double price, params (SettingName Name, double Value)[] settings)
    {
        var grade = new ReferenceBonusGrade { Price = new(resource, price) { Category = Category } };
        foreach (var (name, value) in settings)
        {
            var single = (float)Math.Min(value, MostBonus);
            grade.Settings[name] = new(single, single, single);
        }
        return grade;
    }

    // Every fifth step is left out. A grade always stands for the same step, whatever the player had when it was worked out.
    static long StepOf(long grade) => grade < 2 ? grade : grade + (grade - 2) / 4;

    static List<ReferenceBonusGrade> Row(long from, long to, Func<long, ReferenceBonusGrade> make)
    {
        var grades = new List<ReferenceBonusGrade>();
        for (var number = from; number <= to; number++)
        {
            var grade = make(number);
            (grade.Level, grade.Type) = (number, ReferenceType.BonusGrades);
            grades.Add(grade);
        }
        return grades;
    }
}
