using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>A cash machine. It breaks like other things, shows how much it still bears, and pays then.</summary>
public sealed class ATMComponent : MultipleComponentBase<ATMComponent>
{
    /// <summary>Hidden while it is whole.</summary>
    public SceneObject? HpParent { get; set; }

    /// <summary>As wide as what is left.</summary>
    public MeshDrawer? HpBar { get; set; }

    public CrashableObject? Co => field ??= Get<CrashableObject>();

    /// <summary>In each frame.</summary>
    public void ShowHealth()
    {
        if (Co?.Settings[SettingName.HP] is not { } health || HpParent is null)
            return;
        var left = health.Max > 0 ? health.Current / health.Max : 0;
        HpParent.Active = left is > 0 and < 1;
        if (!HpParent.Active || HpBar is not { } bar || bar.Transform.LocalScale.X == left)
            return;
        bar.Transform.LocalScale = new Vector3(left, 1, 1);
        bar.Material = new Material { Color = GradientSystem.Health(left), Glow = 1 };
    }
}
