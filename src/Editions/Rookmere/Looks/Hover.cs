namespace Fairground.Rookmere;

/// <summary>Rocks on the air. Weapons turn; what has a face keeps it towards the player.</summary>
sealed class Hover : Component
{
    const float Rise = 0.16f;

    public bool IsWeapon { get; set; }

    float height, phase;

    protected override void OnWake()
    {
        height = Transform.LocalPosition.Y;
        phase = Chance.Range(0f, MathF.Tau);
    }

    protected override void OnAnimate()
    {
        // Nobody misses what he cannot see.
        if (Get<MeshDrawer>() is not { WasSeen: true })
            return;
        var now = (float)Time.Now + phase;
        Transform.LocalPosition = new(0, height + Rise * MathF.Sin(now * 3), 0);
        Transform.LocalRotation = IsWeapon
            ? Angles.FromEuler(0, now * 70, 0) * Angles.FromEuler(20, 0, 90)
            : Angles.FromEuler(42, 24 * MathF.Sin(now * 2), 0);
    }
}
