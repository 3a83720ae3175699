namespace Fairground.Noxhall;

// What he is good at: the numbers of his grade, his abilities, and what works on him for a while.
public sealed partial class UnitAnimatorController
{
    const string Stunned = "stun";

    /// <summary>Everybody can play these small games from the beginning, so no character has them in his list.</summary>
    static readonly string[] common = [AbilityTable.Ring, AbilityTable.Numbers, AbilityTable.Cage, AbilityTable.CageDamage];

    readonly Paces paces = new();
    DataUnitNoxhall? unit;

    public override Data? Data => unit;

    /// <summary>Who he is.</summary>
    public ReferenceUnitNoxhall? Design => unit?.Reference;

    /// <summary>Counted from 0. Bots are as good as the player, whoever they are.</summary>
    [NotAuthored]
    public long Level { get; set; }

    /// <summary>Those of his level.</summary>
    public Settings? Gifts => unit?.GetGrade(Level)?.Settings;

    public override float GetSettingValue(SettingName name) => Gifts?.ValueOf(name) ?? 0;

    public override ReferenceAbility? GetUnlockedAbility(string id)
    {
        if (unit?.GetAbilityBinding(id) is { } binding)
            return binding.GetAvailable(Level) ? binding.Ability : null;
        return common.Contains(id) && id.StartsWith(Team == 0 ? AbilityTable.Survivor : AbilityTable.Maniac, StringComparison.Ordinal)
            ? ReferenceType.Abilities.GetRef<ReferenceAbility>(id)
            : null;
    }

    public override bool AbilityIsAvailable(string id, out ReferenceAbility? ability) => (ability = GetUnlockedAbility(id)) is not null;

    /// <summary>What he can't use now must not be spent either.</summary>
    void TellAbilities()
    {
        foreach (var binding in unit?.Abilities.Items.OfType<DataAbilityBindingBase>() ?? [])
        {
            if (binding.Ability is { } ability && binding.GetAvailable(Level))
                OnAbilityAvailabilityChanged.Raise(ability.Id, CanAct);
        }
    }

    /// <summary>The coefficient among its numbers is that of his speed.</summary>
    public override void SetAbilityEffect(string id, Settings settings)
    {
        if (settings.Contains(SettingName.Coefficient))
            SetPace(id, settings.ValueOf(SettingName.Coefficient));
    }

    public override void RemoveAbilityEffect(string id) => paces.Remove(id);

    public override void Stun(float time) => SetPace(Stunned, 0, time);

    /// <summary>He goes that many times as fast, for some seconds or until the effect of that name is removed.</summary>
    public void SetPace(string reason, float factor, float seconds = float.PositiveInfinity) => paces.Set(reason, factor, seconds);
}
