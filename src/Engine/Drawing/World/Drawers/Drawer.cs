using System.Numerics;

namespace Fairground.Engine;

/// <summary>Something that cameras can see.</summary>
public abstract class Drawer : Component
{
    Material? material;
    Bounds bounds;
    int boundsVersion = -1;
    int boundsContent;
    int changes;
    int order;
    Shown shown = new() { Bounds = Bounds.Empty };

    /// <summary>Shared with all others that have it: a change shows on each of them.</summary>
    public Material Material { get => material ??= new Material(); set => material = value; }

    /// <summary>Its own material: a copy of the shared one from the first call on.</summary>
    [NotAuthored]
    public Material OwnMaterial => material = Material.For(this);

    /// <summary>Multiplied with the material's colour, for this one alone.</summary>
    public Color Tint { get; set; } = Color.White;

    /// <summary>Of what one can see through, higher ones are drawn over lower ones, however far away they are.</summary>
    public int Order { get => order; set => Reshape(order = value); }

    /// <summary>No camera sees it, but its shadow is there: for a body through whose eyes one looks.</summary>
    public bool IsOnlyShadow { get; set => Reshape(field = value); }

    /// <summary>Whether a camera had it in sight in the last frame.</summary>
    public bool WasSeen => SeenFrame >= Time.Frame - 1;

    /// <summary>The box around it in the world.</summary>
    public Bounds Bounds
    {
        get
        {
            ref readonly var matrix = ref Transform.Matrix;
            if (boundsVersion != Transform.Version || boundsContent != ContentVersion)
            {
                bounds = Measure(matrix);
                (boundsVersion, boundsContent) = (Transform.Version, ContentVersion);
            }
            return bounds;
        }
    }

    [NotAuthored]
    internal int SeenFrame { get; set; } = int.MinValue / 2;

    /// <summary>Its place in the list of all.</summary>
    [NotAuthored]
    internal int Place { get; set; }

    /// <summary>Another one whenever it has changed in more than its place and its material.</summary>
    internal int Shape => changes * 65537 + ContentVersion;

    /// <summary>What lies behind it shows through: it is drawn after all that is solid, the nearest last.</summary>
    internal virtual bool IsTransparent => Material.IsTransparent || Tint.A < 1;

    internal virtual bool HasShadow => false;

    internal abstract void Show(Stage stage);

    /// <summary>Tells where it was and where it is, if it looks different than in the last picture.</summary>
    internal void Tell(Changes changes)
    {
        var isOther = shown.Take(this);
        if (IsMoving && !isOther && Time.Frame >= restsAt)
            Settle(changes, isMoving: false);
        if (!isOther && !Material.Look.IsMoving)
            return;
        var (place, hasShadow) = (Transform.IsOnCanvas ? Bounds.Empty : Bounds, HasShadow);
        if (shown.HasMoved || shown.HadShadow != hasShadow)
            Stir(changes);
        var shadow = ChangeOfShadow(place, hasShadow);
        changes.Add(shown.Bounds, shadow);
        (shown.Bounds, shown.HadShadow) = (place, hasShadow);
        changes.Add(place, shadow);
    }

    internal void TellGone(Changes changes)
    {
        changes.Add(shown.Bounds, shown.HadShadow ? ShadowChange.Everywhere : ShadowChange.Nowhere);
        if (!IsMoving)
            Settle(changes, isMoving: true);
        shown = new Shown { Bounds = Bounds.Empty };
    }

    // What moves is told apart from what stands still: for its shadow, nothing else has to be drawn again.

    const int FramesToRest = 60;

    /// <summary>Edges of shadows are much wider than that: who only breathes doesn't move them.</summary>
    const float Breath = SunMap.ShadowGrain / 3;

    int restsAt, arrivesAt;
    Bounds left = Bounds.Empty;

    /// <summary>It has just come, or has moved in the last second.</summary>
    [NotAuthored]
    internal bool IsMoving { get; private set; }

    void Stir(Changes changes)
    {
        // Who has only just come may be here to stay.
        restsAt = Time.Frame + (shown.Bounds.IsEmpty ? 2 : FramesToRest);
        if (!IsMoving)
            Settle(changes, isMoving: true);
    }

    ShadowChange ChangeOfShadow(Bounds place, bool hasShadow)
    {
        var isOther = shown.HadShadow != hasShadow;
        if (!isOther && !(hasShadow && shown.HasMoved))
            return ShadowChange.Nowhere;
        var (low, high) = (Vector3.Abs(place.Min - left.Min), Vector3.Abs(place.Max - left.Max));
        if (Vector3.Max(low, high) is not { X: < Breath, Y: < Breath, Z: < Breath })
            (left, arrivesAt) = (place, Time.Frame + FramesToRest);
        return isOther || Time.Frame < arrivesAt ? ShadowChange.Everywhere : ShadowChange.OnItself;
    }

    void Settle(Changes changes, bool isMoving)
    {
        IsMoving = isMoving;
        if (shown.HadShadow)
            changes.AddSettled(shown.Bounds);
    }

    /// <param name="place">From its space to the world.</param>
    private protected abstract Bounds Measure(in Matrix4x4 place);

    /// <summary>Counts the changes of what it shows, by whoever made them.</summary>
    private protected virtual int ContentVersion => 0;

    /// <summary>Its shape is another one now. Takes the value that was just set, so that setters stay one line.</summary>
    private protected void Reshape<T>(T _)
    {
        boundsVersion = -1;
        changes++;
    }

    protected override void OnEnable() => Cameras.Join(this);

    protected override void OnDisable() => Cameras.Leave(this);
}
