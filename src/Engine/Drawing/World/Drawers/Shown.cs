using System.Numerics;

namespace Fairground.Engine;

/// <summary>How something looked in the last picture, to know whether it has to be drawn again.</summary>
struct Shown
{
    Matrix4x4 place;
    Material? material;
    long surface;
    int shape;
    int layer;
    Color tint;
    int transformVersion;

    /// <summary>Where it was.</summary>
    public Bounds Bounds { get; set; }

    public bool HadShadow { get; set; }

    /// <summary>It had another place or another shape before the last <see cref="Take"/>, not only another colour.</summary>
    public bool HasMoved { get; private set; }

    /// <summary>Remembers how the drawer looks now. False when that is nothing new.</summary>
    public bool Take(Drawer drawer)
    {
        var now = drawer.Material;
        HasMoved = shape != drawer.Shape;
        var isNew = HasMoved || material != now || surface != now.Stamp || tint != drawer.Tint || layer != drawer.Object.Layer;
        if (isNew)
            (material, surface, shape, tint, layer) = (now, now.Stamp, drawer.Shape, drawer.Tint, drawer.Object.Layer);
        // Whoever moves may have come to the same place again.
        var transform = drawer.Transform;
        if (transformVersion == transform.Version)
            return isNew;
        transformVersion = transform.Version;
        HasMoved |= place != transform.Matrix;
        place = transform.Matrix;
        return isNew || HasMoved;
    }
}
