namespace Fairground.Runtime;

/// <summary>One grade of an upgrade: its price, and the numbers that it brings.</summary>
public class ReferenceGrade : ReferenceTimeComplete, IGrade
{
    string name = "";
    string description = "description";

    [Saved("grade")]
    public long Level { get; set; }

    [Saved("settings")]
    public Settings Settings { get; set; } = new();

    /// <summary>A key when it is written, the player's text with the level when it is read.</summary>
    public override string Name { get => string.Format(name.Translate(), Level); set => name = value; }

    /// <summary>A key when it is written, the player's text with the first number as a percentage when it is read.</summary>
    public virtual string Description
    {
        get => string.Format(description.Translate(), Settings.List is [var first, ..] ? first.ToPercent() : "");
        set => description = value;
    }

    public override string Icon
    {
        get => base.Icon.Length > 0 ? base.Icon : $"UI/Icons/PermanentBonuses/{Id}.icon";
        set => base.Icon = value;
    }

    public override Dictionary<string, object?> Serialize() => base.Serialize()
        .With("name", name)
        .With("description", description);

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        if (data is null)
            return;
        Description = data.Extract<string>("description") ?? "";
        Icon = "";
    }

    /// <summary>Grades without texts of their own have those of the whole upgrade.</summary>
    internal void TakeTexts(string upgradeId)
    {
        if (name.Length == 0)
            name = $"{upgradeId}.name";
        if (description is "" or "description")
            description = $"{upgradeId}.description";
    }
}

public sealed class ReferenceBonusGrade : ReferenceGrade;

public sealed class ReferenceBonusGrades() : ReferenceGradeTable<ReferenceBonusGrade>(ReferenceType.BonusGrades);
