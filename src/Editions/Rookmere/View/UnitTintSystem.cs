/*
 * Colours people by swapping the material on their mesh parts when damage and death signals
 * arrive. Flash notes each part it changes in a list, with its usual material and an end time, and
 * OnUpdate puts that material back when the time is up. Bleach notes nothing, so grey stays.
 */
namespace Fairground.Rookmere;

/// <summary>Who is hit flashes and staggers, and who is dead turns grey at once: nobody has to look twice whom to fear.</summary>
public sealed class UnitTintSystem : SceneSystem
{
    const float FlashTime = 0.13f;

    static readonly Material flash = new() { Look = new("flash", "color.rgb = mix(color.rgb, vec3(1), 0.75); glow = 0.6;") };

    static readonly Material grey = new()
    {
        Look = new("grey", "color.rgb = mix(color.rgb, vec3(0.62, 0.6, 0.72) * (0.35 + dot(color.rgb, vec3(0.3, 0.6, 0.1))), 0.85);"),
    };

    readonly List<(MeshDrawer Part, Material Usual, double Until)> flashing = [];

    protected override void Join()
    {
        Hear(UnitComponent.OnDamage, OnDamage);
        Hear(UnitComponent.OnDeath, (unit, killer, kind) => Bleach(unit.PController));
        Hear(NPCComponent.OnDamage, (person, by, amount) => Flash(person.PController));
        Hear(NPCComponent.OnDeath, (person, by) => Bleach(person.PController));
    }

    // The closing ring hurts in every frame.
    void OnDamage(UnitComponent unit, UnitComponent? by, float amount, DamageConfig? kind)
    {
        if (unit.Lives > 0 && kind?.DamageType != DamageType.BattleRoyale)
            Flash(unit.PController);
    }

    void Flash(TopDownPController? unit)
    {
        unit?.AnimatorSystem.Hit();
        foreach (var part in PartsOf(unit))
        {
            // A part that already flashes is left out, or the flash would be noted as its usual
            // material and stay on. A second hit 0.05 s after the first therefore doesn't lengthen
            // the flash: it still ends 0.13 s after the first.
            if (part.Material == flash || part.Material == grey)
                continue;
            flashing.Add((part, part.Material, Time.Now + FlashTime));
            part.Material = flash;
        }
    }

    static void Bleach(TopDownPController? unit)
    {
        foreach (var part in PartsOf(unit))
            part.Material = grey;
    }

    static List<MeshDrawer> PartsOf(TopDownPController? unit) => unit?.Model.GetAllBelow<MeshDrawer>(alsoInactive: true) ?? [];

    protected override void OnUpdate()
    {
        // Runs backwards because RemoveAt shifts the later entries down.
        for (var i = flashing.Count - 1; i >= 0; i--)
        {
            var (part, usual, until) = flashing[i];
            if (Time.Now < until)
                continue;
            flashing.RemoveAt(i);
            // Whoever died during the flash is grey by now and must stay so; the entry is dropped
            // all the same.
            if (part.IsAlive() && part.Material == flash)
                part.Material = usual;
        }
    }
}
