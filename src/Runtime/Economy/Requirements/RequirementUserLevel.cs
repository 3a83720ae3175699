/*
 * Compares the level of the player's present rank, taken from RankSystem, with the one asked for.
 */
namespace Fairground.Runtime;

/// <summary>The player must have reached a rank.</summary>
public sealed class RequirementUserLevel : Requirement
{
    [Saved("level")]
    public long Level { get; set; } = 1;

    public override string RequirementType => "requirement.userLevel";

    /// <summary>
    /// Without a present rank, null &gt;= Level is false: not met.
    /// </summary>
    public override bool Check(IPayer payer) => BehaviourBase.RankSystem?.Current?.Level >= Level;

    public override string Text(IPayer payer) => string.Format("label_require".Translate(), Level);
}
