namespace Fairground.Runtime;

/// <summary>Something that a unit can do. Which code runs it is said by a word.</summary>
public sealed class ReferenceAbility : ReferenceIcon
{
    [Saved("settings")]
    public Settings Settings { get; set; } = new();

    public string Logic { get; set; } = "speed";

    /// <summary>Works by itself.</summary>
    public bool IsPassive { get; set; }

    /// <summary>A weakness, which nobody chooses.</summary>
    public bool IsDefect { get; set; }

    public bool IsMiniGame { get; set; }

    /// <summary>Its uses are counted.</summary>
    public bool HasCounter { get; set; }

    /// <summary>Only those that succeed are.</summary>
    public bool SuccessCounter { get; set; }

    /// <summary>The number of what is shown with it; -1 for nothing.</summary>
    public int EffectId { get; set; } = -1;

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        if (Icon.Length == 0)
            Icon = $"UI/Icons/Abilities/{Id}.icon";
    }
}

public sealed class ReferenceAbilities() : ReferenceTable<ReferenceAbility>(ReferenceType.Abilities);

/// <summary>From which level on a unit has an ability.</summary>
public sealed class ReferenceAbilityBinding : ReferenceBase
{
    public ReferenceGetter Ability { get; set; } = new(ReferenceType.Abilities, "");

    /// <summary>Counted from 0.</summary>
    public long Level { get; set; }
}

public sealed class ReferenceAbilitiesBindings() : ReferenceTable<ReferenceAbilityBinding>(ReferenceType.AbilitiesBindings);
