/*
 * Keeps what is made once on the graphics card and shared: three shader programs, the sheet of
 * letters, the pictures and one list of triangles. Painting runs between Begin and End, with Use
 * choosing program and texture for each kind of thing. Buffers that paintings no longer need go
 * through Discard and wait for the next Begin to free them.
 */
using System.Collections.Concurrent;
using System.Numerics;
using Raylib_cs;

namespace Fairground.Engine;

/// <summary>All that paintings share on the graphics card, for as long as the window is open.</summary>
sealed unsafe class FlatGpu
{
    /// <summary>Two bytes can name the corners of that many.</summary>
    public const int MostQuads = 65536 / 4;

    [KeptBetweenRuns("The window stays open.")]
    static FlatGpu? current;

    readonly FlatProgram boxes = new("boxes", FlatShaders.BoxVertex, FlatShaders.Box);
    readonly FlatProgram texts = new("texts", FlatShaders.FlatVertex, FlatShaders.Text);
    readonly FlatProgram pictures = new("pictures", FlatShaders.FlatVertex, FlatShaders.Picture);
    readonly GpuTexture letters;
    /// <summary>
    /// Finalizers of GpuQuads fill this from their own thread, which must not call the graphics
    /// library; Begin empties it.
    /// </summary>
    readonly ConcurrentQueue<(uint Array, uint Buffer)> discarded = [];

    FlatGpu()
    {
        Triangles = MakeTriangles();
        letters = new GpuTexture(FontMaker.SheetWidth, FontSheet.Shared.Height, PixelFormat.UncompressedGrayscale);
        letters.Update(0, 0, FontMaker.SheetWidth, FontSheet.Shared.Height, FontSheet.Take().Span);
    }

    public static FlatGpu Current => current ??= new FlatGpu();

    /// <summary>The corners of all quads, two triangles each.</summary>
    public uint Triangles { get; }

    public PictureStore Pictures { get; } = new();

    public WindowPicture Picture { get; } = new();

    /// <summary>Made here, and used again by the next painting that changes.</summary>
    public PaintGeometry Geometry { get; } = new();

    /// <summary>To be called before the window closes, which takes all this along.</summary>
    public static void Close() => current = null;

    /// <summary>Callable from any thread.</summary>
    public void Discard(uint array, uint buffer)
    {
        if (array != 0)
            discarded.Enqueue((array, buffer));
    }

    public void Begin()
    {
        while (discarded.TryDequeue(out var old))
        {
            Rlgl.UnloadVertexArray(old.Array);
            Rlgl.UnloadVertexBuffer(old.Buffer);
        }
        // Raylib's batched drawing has to go out before the blending and culling beneath it
        // change.
        Rlgl.DrawRenderBatchActive();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        Rlgl.DisableBackfaceCulling();
        Rlgl.ActiveTextureSlot(0);
    }

    public void Use(int kind, in Matrix4x4 toScreen)
    {
        // Shapes use the picture program too: the default texture is one white pixel, so only
        // their tint remains.
        var program = kind switch { PaintKinds.Box => boxes, PaintKinds.Text => texts, _ => pictures };
        program.Use(toScreen);
        // Kinds from Picture upward carry a picture's number: Picture + 2 asks for the texture of
        // number 2.
        Rlgl.EnableTexture(kind switch
        {
            PaintKinds.Box or PaintKinds.Shape => Rlgl.GetTextureIdDefault(),
            PaintKinds.Text => letters.Id,
            _ => Pictures.TextureOf(kind - PaintKinds.Picture),
        });
    }

    public void End()
    {
        Rlgl.DisableVertexArray();
        Rlgl.DisableTexture();
        Rlgl.DisableShader();
        Rlgl.EnableBackfaceCulling();
        Rlgl.SetBlendMode(BlendMode.Alpha);
    }

    static uint MakeTriangles()
    {
        var corners = new ushort[MostQuads * 6];
        for (var i = 0; i < corners.Length; i += 6)
        {
            // Quad 1 starts at corner 4 and gives 4, 5, 6 and 4, 6, 7. The last quad starts at
            // 65532, so its corner 65535 just fits a ushort.
            var first = i / 6 * 4;
            (corners[i], corners[i + 1], corners[i + 2]) = ((ushort)first, (ushort)(first + 1), (ushort)(first + 2));
            (corners[i + 3], corners[i + 4], corners[i + 5]) = ((ushort)first, (ushort)(first + 2), (ushort)(first + 3));
        }
        // A bound vertex array would take the new list as its own, so none may be bound here.
        Rlgl.DisableVertexArray();
        fixed (ushort* start = corners)
            return Rlgl.LoadVertexBufferElement(start, corners.Length * sizeof(ushort), false);
    }
}
