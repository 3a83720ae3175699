namespace Fairground.World;

/// <summary>Wears another material while it stands in the camera's way. No game uses it yet.</summary>
public sealed class TransparenterObjectMR : BehaviourBase, ITransparenterObject
{
    public Material? InvisibleMaterial { get; set; }

    /// <summary>Null for the one that it has when it is first hidden.</summary>
    public Material? NormalMaterial { get; set; }

    Drawer? Renderer => field ??= GetBelow<Drawer>(alsoInactive: true);

    public bool Visible
    {
        get;
        set
        {
            NormalMaterial ??= Renderer?.Material;
            if (field == value)
                return;
            field = value;
            if ((value ? NormalMaterial : InvisibleMaterial) is { } material)
                Renderer?.Material = material;
        }
    } = true;
}
