namespace Fairground.Runtime;

/// <inheritdoc cref="ReferenceAbilityBinding"/>
public sealed class DataAbilityBindingBase : Data
{
    public override ReferenceAbilityBinding? Reference => base.Reference as ReferenceAbilityBinding;

    /// <summary>Null once the game has no such ability any more.</summary>
    public ReferenceAbility? Ability => Reference?.Ability.GetRef<ReferenceAbility>();

    public bool GetAvailable(long level) => level >= Reference?.Level;
}

/// <summary>The abilities of one unit. It saves them with itself.</summary>
public sealed class DataAbilitiesBindingsBase() : DataTable<DataAbilityBindingBase>(ReferenceType.AbilitiesBindings)
{
    public bool HasPermanent() => Items.OfType<DataAbilityBindingBase>().Any(binding => binding.Ability?.IsPassive == true);

    /// <summary>Weaknesses are dealt anew.</summary>
    public override void Load(Dictionary<string, object?>? data)
    {
        base.Load(data);
        foreach (var defect in Items.OfType<DataAbilityBindingBase>()
            .Where(binding => binding.Ability?.IsDefect == true).Reverse().ToList())
            Remove(defect);
    }
}
