namespace Fairground.Noxhall;

/// <inheritdoc cref="IManagedAction"/>
public sealed class ManagedAction : IManagedAction
{
    /// <summary>More than there is: it completes no objective.</summary>
    public const float Never = 2;

    public required ActionType Type { get; init; }

    public Page Page { get; init; }

    public string Ability { get; init; } = "";

    public float CompletionPercent { get; init; }

    public IReadOnlyList<ActionType> AffectsChance { get; init; } = [];

    [NotAuthored]
    public bool Triggered { get; set; }

    /// <summary>All of the farm. A boat that is pumped to a third can be cast off; how well it swims shows then.</summary>
    public static List<ManagedAction> All =>
    [
        new() { Type = ActionType.Pump, Page = Page.MiniGameBoat, CompletionPercent = 0.3f, AffectsChance = [ActionType.EscapeBoat] },
        new()
        {
            Type = ActionType.CageUpgrade, Page = Page.MiniGameCageUpgrade, Ability = AbilityTable.CageUpgrade, CompletionPercent = Never,
        },
        new()
        {
            Type = ActionType.MoveToCage, Page = Page.MiniGameCageDamage, Ability = AbilityTable.CageDamage, CompletionPercent = Never,
        },
    ];
}
