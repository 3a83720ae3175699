/*
 * Fills the row with the abilities of the current unit, and does so anew when GameManager.Current
 * becomes another one.
 */
namespace Fairground.Noxhall;

/// <summary>The lower right corner of a match: what the player's unit can do.</summary>
public sealed class AbilityRows : UIBase
{
    readonly Rows<IUIItem> rows = new();
    IUnitController? unit;

    protected override void OnUpdate()
    {
        if (GameManager?.Current == unit)
            return;
        unit = GameManager?.Current;
        rows.Clear();
        if (unit?.Data is not DataUnitNoxhall data)
            return;
        foreach (var binding in data.Abilities.Items.OfType<DataAbilityBindingBase>())
        {
            // Leaves out bindings without an ability, small games, and what the unit has not
            // unlocked.
            if (binding.Ability is not { IsMiniGame: false } ability || unit.GetUnlockedAbility(ability.Id) is null)
                continue;
            // The count before adding is the item's index, from which active ones take their digit
            // key; true means a match.
            rows.Add(ability.IsPassive ? UIItemType.ItemAbilityPassive : UIItemType.ItemAbility, Object, rows.Count, true, binding, data);
        }
    }
}
