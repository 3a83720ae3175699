/*
 * Shows the current and the greatest amount of one Setting, as text and as a gauge, under the name
 * of a weapon. ParameterChanged brings new numbers and is ignored for other settings. The name
 * changes apart from them: on ToBattle to the primary weapon, and on WeaponUsed only where the
 * Setting is Cage.
 */
namespace Fairground.Shooter;

/// <summary>How much the player has left of something, such as the shots in his magazine.</summary>
public sealed class PlayerParameter : UIBase, ISubscriber
{
    public SettingName Setting { get; set; }

    /// <summary>Names the weapon that it is about.</summary>
    public Label? Key { get; set; }

    public Label? ValueCurrent { get; set; }

    public Label? ValueMax { get; set; }

    public Gauge? Filler { get; set; }

    [NotAuthored]
    public string Description { get => Name; set => Object.Name = value; }

    public void Reaction(Message message, params object?[] parameters)
    {
        // Both are rounded down, but only the current amount is held at 0 or above: 7.9 shows as
        // 7, and -0.5 as 0.
        if (message == Message.ParameterChanged && parameters.Get<SettingName>() == Setting)
            Show(MathF.Max(0, MathF.Floor(parameters.Get<float>())), MathF.Floor(parameters.Get<float>(1)));
        else if (message == Message.WeaponUsed && Setting == SettingName.Cage)
            SetWeaponNames(parameters.Get<WeaponSlot>());
        else if (message == Message.ToBattle)
            SetWeaponNames(WeaponSlot.Primary);
    }

    public void SetWeaponNames(WeaponSlot slot)
    {
        // Each slot other than Primary is looked up as a secondary weapon.
        var type = slot == WeaponSlot.Primary ? ItemShopType.ItemPrimary : ItemShopType.ItemSecondary;
        Key?.ShowKey(EntitiesContainer.Present?.GetSelectedWeapon(type)?.Title ?? "Weapon");
    }

    protected override void OnStart() => this.Hear(StaticType.UI);

    // Of nothing there is all or none.
    void Show(float current, float max)
    {
        ValueCurrent?.Text = $"{current}{Setting.Suffix()}";
        ValueMax?.Text = $"{max}";
        // 15 of 30 fills half. The test of max avoids a division by zero.
        Filler?.Value = max > 0 ? current / max : current > 0 ? 1 : 0;
    }
}
