using System.Numerics;

namespace Fairground.Engine;

/// <summary>A painting's quads on the graphics card, and when they must be made anew.</summary>
sealed class PaintingOnGpu
{
    static readonly VertexPart four = new(4);

    readonly List<PaintBatch> batches = [];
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

    public void Draw(Painting painting, in Matrix4x4 toScreen, float newPixelsPerUnit)
    {
        var now = FlatGpu.Current;
        now.Begin();
        if (gpu != now)
            Open(now);
        if (!IsCurrent || newPixelsPerUnit != pixelsPerUnit || now.Pictures.Era != pictureEra
            || (isWaiting && now.Pictures.Version != pictureVersion))
        {
            pixelsPerUnit = newPixelsPerUnit;
            Send(painting, now);
        }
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
        (IsCurrent, isWaiting) = (true, geometry.IsWaiting);
        (pictureVersion, pictureEra) = (now.Pictures.Version, now.Pictures.Era);
    }
}
