namespace Fairground.Runtime;

/// <summary>One goal of a quest, and what the player gets for it.</summary>
public sealed class ReferenceQuestGrade : Reference, IGrade
{
    /// <summary>A colour that nobody has chosen.</summary>
    const float Invisible = 0.1f;

    [Saved("level")]
    public long Level { get; set; } = 1;

    /// <summary>What must be reached.</summary>
    [Saved("amount")]
    public double Amount { get; set; } = 1;

    [Saved("reward")]
    public ReferenceRewardUniversal Reward { get; set; } = new();

    /// <summary>Given by quests that watch a resource.</summary>
    public ReferenceRewardsUniversal Rewards { get; } = [];

    /// <summary>Shown until the grade is reached.</summary>
    public string IconUnactive { get; set; } = "";

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        if (data is null)
            return;
        Reward.Id = $"{Id}.reward";
        if (Reward.Color.A < Invisible)
            Reward.Color = Color.White;
    }
}

public sealed class ReferenceQuestGrades() : ReferenceGradeTable<ReferenceQuestGrade>(ReferenceType.QuestsGrades);
