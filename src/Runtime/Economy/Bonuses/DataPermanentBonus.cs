/*
 * Keeps the grade of an upgrade as a number and looks up its numbers and price in the reference's
 * grades. Buy and Reward raise the grade and then send the change.
 */
namespace Fairground.Runtime;

/// <inheritdoc cref="ReferencePermanentBonus"/>
public class DataPermanentBonus : Data
{
    /// <summary>The grade that the player has; new players have that of level 0, if there is one.</summary>
    [Saved("grade", Most = nameof(LastGrade))]
    public long Grade { get; protected set; }

    public virtual long LastGrade => Reference?.Grades.LastLevel ?? int.MaxValue;

    public override ReferencePermanentBonus? Reference => base.Reference as ReferencePermanentBonus;

    public ReferenceBonusGrade? CurrentGrade
    {
        get
        {
            var grade = Reference?.Grades.GetGrade(Grade);
            if (grade is null)
                Log.Error($"Try to get empty Grade with key {Grade} from ReferenceBonusGrade {ReferenceId}");
            return grade;
        }
    }

    /// <summary>Null at the last one.</summary>
    public ReferenceBonusGrade? NextGrade => Reference?.Grades.GetGrade(Grade + 1);

    /// <summary>
    /// Bypasses CurrentGrade, so a missing grade gives 0 without logging an error.
    /// </summary>
    public override float GetBonus(SettingName setting) => Reference?.Grades.GetGrade(Grade)?.Settings.ValueOf(setting) ?? 0;

    public virtual bool Buy(IPayer payer)
    {
        // At the last grade NextGrade is null, which ends here too, with nothing paid.
        if (NextGrade?.Price.Pay(payer) != true)
            return false;
        Grade++;
        Send();
        return true;
    }

    public override bool Reward(IPrice price, IPayer payer, long count)
    {
        // Stops at LastGrade: from 3 with an amount of 5 and a last grade of 6 it becomes 6. The
        // outer Max keeps a grade already beyond LastGrade from being lowered.
        Grade = Math.Max(Grade, Math.Min(Grade + (long)price.GetAmount(payer), LastGrade));
        Send();
        return true;
    }
}

public class DataPermanentBonuses() : DataTable<DataPermanentBonus>(ReferenceType.PermatentBonuses);
