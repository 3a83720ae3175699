namespace Fairground.World;

/// <summary>Fades out of the camera's way, and back again. No game uses it yet.</summary>
public sealed class TransparenterObject : BehaviourBase, ITransparenterObject
{
    /// <summary>Parts of its opacity in a second.</summary>
    const float Speed = 2;

    readonly List<(Drawer Drawer, Material Usual)> faded = [];
    Routine? fade;
    float alpha = 1;

    public List<Drawer> Renderers { get; } = [];

    public bool Visible
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            Fade();
        }
    } = true;

    // Who was switched off in the middle of it goes on.
    protected override void OnEnable() => Fade();

    void Fade()
    {
        fade?.Stop();
        if (IsRunning && (faded.Count > 0 || !Visible))
            fade = Run(FadeTo(Visible ? 1 : 0));
    }

    IEnumerator<Wait> FadeTo(float goal)
    {
        if (faded.Count == 0)
            faded.AddRange(Renderers.Select(drawer => (drawer, drawer.Material)));
        foreach (var (drawer, _) in faded)
            drawer.Enabled = true;
        while (alpha != goal)
        {
            alpha = goal > alpha ? MathF.Min(goal, alpha + Speed * Time.Delta) : MathF.Max(goal, alpha - Speed * Time.Delta);
            foreach (var (drawer, usual) in faded)
                drawer.OwnMaterial.Color = usual.Color.WithAlpha(usual.Color.A * alpha);
            yield return Wait.Frame;
        }
        foreach (var (drawer, usual) in faded)
            (drawer.Enabled, drawer.Material) = (goal > 0, usual);
        if (goal > 0)
            faded.Clear();
    }
}
