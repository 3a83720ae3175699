/*
 * Counts merges for a quest. Init hooks CountMerge to the merge event of Records.Units; each merge
 * then renews the quest, adds one to its amount and runs Check.
 */
namespace Fairground.Fusemark;

/// <summary>Merge so many ships. Only what is merged from now on counts.</summary>
public sealed class ReferenceQuestMerge : ReferenceQuest
{
    public const string Kind = "quest.merge";

    public override string QuestType => Kind;

    public override bool Counts => true;

    protected override object?[] NameValues => [CurrentGrade?.Amount];

    public override void Init(IPayer payer)
    {
        if (Records.Units.Data is { } units)
        {
            // Removing the handler first means that a repeated Init doesn't make one merge count
            // twice.
            units.OnMerge.Remove(CountMerge);
            units.OnMerge.Add(CountMerge);
        }
        base.Init(payer);
        Check();
    }

    void CountMerge()
    {
        Renew();
        Data?.IncrementAmount(1);
        Check();
    }
}
