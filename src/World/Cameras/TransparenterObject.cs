namespace Fairground.World;

/// <summary>Fades out of the camera's way, and back again. No game uses it yet.</summary>
public sealed class TransparenterObject : BehaviourBase, ITransparenterObject
{
    public List<TransparenterRenderer> Renderers { get; } = [];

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
        foreach (var part in Renderers)
            part.On(Visible, this);
    }
}

/// <summary>Something that fades, with what it wears before and meanwhile.</summary>
public sealed class TransparenterRenderer
{
    /// <summary>Parts of its opacity in a second.</summary>
    const float Speed = 2;

    Routine? fade;
    Material? usual;
    float alpha = 1;

    public Drawer? Renderer { get; set; }

    /// <summary>Null for the one that it has when it begins to fade.</summary>
    public Material? NormalMaterial { get; set; }

    /// <summary>Null for the same. Its look may have a number "_Cutoff", which rises as it fades.</summary>
    public Material? TransparentMaterial { get; set; }

    public void On(bool on, BehaviourBase owner)
    {
        fade?.Stop();
        if (owner.IsRunning && Renderer.Alive() is { } drawer && (!on || alpha < 1))
            fade = owner.Run(FadeTo(on ? 1 : 0, drawer));
    }

    IEnumerator<Wait> FadeTo(float goal, Drawer drawer)
    {
        if (alpha == 1)
            usual = NormalMaterial ?? drawer.Material;
        drawer.Material = TransparentMaterial ?? usual!;
        var (material, opacity) = (drawer.OwnMaterial, drawer.Material.Color.A);
        drawer.Enabled = true;
        while (alpha != goal)
        {
            alpha = goal > alpha ? MathF.Min(goal, alpha + Speed * Time.Delta) : MathF.Max(goal, alpha - Speed * Time.Delta);
            material.Color = material.Color.WithAlpha(opacity * alpha);
            material["_Cutoff"] = 1 - alpha;
            yield return Wait.Frame;
        }
        (drawer.Enabled, drawer.Material) = (goal > 0, usual!);
    }
}
