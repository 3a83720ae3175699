using System.Numerics;

namespace Fairground.Engine;

/// <summary>Something that cameras can see.</summary>
public abstract class Drawer : Component
{
    Material? material;
    Bounds bounds;
    int boundsVersion = -1;

    /// <summary>Shared with all others that have it: a change shows on each of them.</summary>
    public Material Material { get => material ??= new Material(); set => material = value; }

    /// <summary>Its own material: a copy of the shared one from the first call on.</summary>
    [NotAuthored]
    public Material OwnMaterial => material = Material.For(this);

    /// <summary>Multiplied with the material's colour, for this one alone.</summary>
    public Color Tint { get; set; } = Color.White;

    /// <summary>Of what one can see through, higher ones are drawn over lower ones, however far away they are.</summary>
    public int Order { get; set; }

    /// <summary>Whether a camera had it in sight in the last frame.</summary>
    public bool WasSeen => SeenFrame >= Time.Frame - 1;

    /// <summary>The box around it in the world.</summary>
    public Bounds Bounds
    {
        get
        {
            ref readonly var matrix = ref Transform.Matrix;
            if (boundsVersion != Transform.Version)
            {
                bounds = Measure(matrix);
                boundsVersion = Transform.Version;
            }
            return bounds;
        }
    }

    [NotAuthored]
    internal int SeenFrame { get; set; } = int.MinValue / 2;

    /// <summary>Its place in the list of all.</summary>
    [NotAuthored]
    internal int Place { get; set; }

    /// <summary>What lies behind it shows through: it is drawn after all that is solid, the nearest last.</summary>
    internal virtual bool IsTransparent => Material.IsTransparent || Tint.A < 1;

    internal virtual bool ThrowsShadow => false;

    /// <param name="place">From its space to the world.</param>
    private protected abstract Bounds Measure(in Matrix4x4 place);

    internal abstract void Show(Stage stage);

    /// <summary>Its shape is another one now.</summary>
    private protected void Remeasure() => boundsVersion = -1;

    protected override void OnEnable() => Cameras.Join(this);

    protected override void OnDisable() => Cameras.Leave(this);
}
