using System.Numerics;

namespace Fairground.Rovanta;

/// <summary>Hides what is so small that from farther away nobody could tell it: flowers are a third of all that is drawn.</summary>
public sealed class NearOnly : BehaviourBase
{
    const float Reach = 90;

    MeshDrawer drawer = null!;

    protected override void OnStart() => drawer = Get<MeshDrawer>()!;

    protected override void OnUpdate()
    {
        if (MainCamera?.Camera.Transform.Position is { } eye)
            drawer.Enabled = Vector3.Distance(eye, Vector3.Clamp(eye, drawer.Bounds.Min, drawer.Bounds.Max)) < Reach;
    }
}
