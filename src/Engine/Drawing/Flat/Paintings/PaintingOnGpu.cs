using System.Numerics;

namespace Fairground.Engine;

/// <summary>A painting's quads on the graphics card, and when they must be made anew.</summary>
sealed class PaintingOnGpu
{
    static readonly VertexPart four = new(4);

    readonly List<PaintBatch> batches = [];
    readonly ShownQuads shown = new();
    FlatGpu? gpu;
    GpuQuads<FlatVertex> flats = null!;
    GpuQuads<BoxVertex> boxes = null!;
    float pixelsPerUnit;
    int pictureVersion;
    int pictureEra;
    bool isWaiting;

    /// <summary>Nothing was painted since it was last drawn.</summary>
    public bool IsCurrent { get; set; }

    public bool IsShown => IsCurrent && !isWaiting;

    /// <summary>No picture was still to come when it was last sent.</summary>
    public bool HasAllPictures { get; private set; }

    /// <summary>Sends what has changed to the card.</summary>
    /// <param name="patches">Learns where it looks different.</param>
    public void Prepare(Painting painting, float newPixelsPerUnit, Patches? patches = null)
    {
        var now = FlatGpu.Current;
        now.Pictures.Receive();
        if (gpu != now)
            Open(now);
        if (IsCurrent && newPixelsPerUnit == pixelsPerUnit && now.Pictures.Era == pictureEra
            && (!isWaiting || now.Pictures.Version == pictureVersion))
            return;
        // Where one picture was on its sheet may be another by now.
        if (patches is null || now.Pictures.Era != pictureEra)
            shown.Forget();
        pixelsPerUnit = newPixelsPerUnit;
        Send(painting, now);
        if (patches is not null)
            shown.Compare(now.Geometry, new Vector2(pixelsPerUnit) / Display.Size, patches);
    }

    public void Draw(Painting painting, in Matrix4x4 toScreen, float newPixelsPerUnit)
    {
        Prepare(painting, newPixelsPerUnit);
        var now = FlatGpu.Current;
        now.Begin();
        foreach (var batch in batches)
        {
            now.Use(batch.Kind, toScreen);
            if (batch.Kind == PaintKinds.Box)
                boxes.Draw(batch.First, batch.Count);
            else
                flats.Draw(batch.First, batch.Count);
        }
        now.End();
    }

    void Open(FlatGpu now)
    {
        gpu = now;
        flats = new GpuQuads<FlatVertex>(now, four, VertexPart.Bytes, VertexPart.Bytes);
        boxes = new GpuQuads<BoxVertex>(now, four, four, four, four,
            VertexPart.Bytes, VertexPart.Bytes, VertexPart.Bytes, VertexPart.Bytes, VertexPart.Bytes);
        IsCurrent = false;
    }

    void Send(Painting painting, FlatGpu now)
    {
        var geometry = now.Geometry;
        geometry.Build(painting, now.Pictures, pixelsPerUnit);
        flats.Fill(geometry.Flats.Vertices);
        boxes.Fill(geometry.Boxes.Vertices);
        batches.Clear();
        batches.AddRange(geometry.Batches);
        (IsCurrent, isWaiting, HasAllPictures) = (true, geometry.IsWaiting, !geometry.IsWaiting);
        (pictureVersion, pictureEra) = (now.Pictures.Version, now.Pictures.Era);
    }
}
