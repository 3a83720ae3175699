namespace Fairground.World;

/// <summary>Hides the first thing in its line of sight that can be hidden, until something else is there. No game uses it yet.</summary>
public sealed class TransparenterDetail : Component
{
    const int StepsApart = 3;
    const float Width = 1, Back = 10, Reach = 100;

    ITransparenterObject? transparent;
    int step;

    public LayerMask Mask { get; set; }

    /// <summary>Looks as the camera does; null for this object.</summary>
    public Transform? Origin { get; set; }

    protected override void OnStep()
    {
        if (++step % StepsApart != 0)
            return;
        var (sight, found) = (Origin ?? Transform, default(ITransparenterObject));
        if (Physics.Sweep(Probe.Sphere(Width), sight.Position - Back * sight.Forward, sight.Forward, out var hit, Reach, Mask))
            found = hit.Collider.GetAbove<ITransparenterObject>();
        if (found == transparent)
            return;
        Show();
        transparent = found;
        transparent?.Visible = false;
    }

    protected override void OnDisable() => Show();

    void Show()
    {
        transparent.Alive()?.Visible = true;
        transparent = null;
    }
}
