/*
 * Each change of HP sets the alpha of DamageImage anew and leaves its colour alone.
 */
namespace Fairground.World;

/// <summary>Reddens the edges of the screen the more, the fewer lives are left.</summary>
public sealed class PanelDamage : BattlePanelBase
{
    public Image? DamageImage { get; set; }

    public Image? DeathImage { get; set; }

    protected override string Title => $"[PanelDamage] {Name}";

    public override void Reaction(Message message, params object?[] parameters)
    {
        if (message != Message.ParameterChanged || parameters.Get<SettingName>() != SettingName.HP || DamageImage is null)
            return;
        var most = parameters.Get<float>(1);
        // With 25 of 100 left, alpha is 1 - 0.25 = 0.75. A maximum of zero gives 0, as there is
        // nothing to divide by.
        DamageImage.Tint = DamageImage.Tint.WithAlpha(most > 0 ? Math.Clamp(1 - parameters.Get<float>() / most, 0, 1) : 0);
    }
}
