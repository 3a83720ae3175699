namespace Fairground.Rookmere;

static class CashMachine
{
    const float HitPoints = 30;

    /// <summary>Its face looks to the south, as the camera wants it.</summary>
    public static SceneObject Make()
    {
        const float width = 3, height = 0.4f, border = 0.12f;
        // Grows from its left end.
        var left = new SceneObject("Left", new(-width / 2, 0, -0.06f))
        {
            new MeshDrawer { Mesh = new Toy().Face(0xFFFFFF, width, height, new(width / 2, 0, 0)).Build() },
        };
        var bar = new SceneObject("Health", new(0, 4.2f, 0))
        {
            new Toy().Face(Toy.Ink, width + 2 * border, height + 2 * border, default).Build(),
            left,
        };
        bar.Transform.LocalEulerAngles = new(45, 0, 0);
        bar.Active = false;
        return new("Cash machine")
        {
            StreetThings.CashMachine,
            new BoxCollider { Size = new(2.2f, 3.2f, 1.5f), Center = new(0, 1.6f, 0) },
            new CrashableObject { Settings = new() { [SettingName.HP] = new(0, HitPoints, HitPoints) } },
            new EffectSettings { Settings = { new() { Target = EffectTarget.Destroy, Id = StreetEffects.Splinters } } },
            Voices.OfBreakable(),
            new ATMComponent { HpParent = bar, HpBar = left.Get<MeshDrawer>() },
            bar,
        };
    }
}
