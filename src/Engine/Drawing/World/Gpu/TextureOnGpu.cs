using Raylib_cs;

namespace Fairground.Engine;

/// <summary>A texture's copy on the graphics card. Vector pictures are drawn on another thread.</summary>
sealed unsafe class TextureOnGpu
{
    /// <summary>So small a texture holds single colours. To look at several pixels of it at once is dear, and shows nothing more.</summary>
    const int HeightOfStrips = 8;

    readonly WorldGpu gpu;
    readonly Texture texture;
    readonly Task<ReadOnlyMemory<byte>>? drawing;
    readonly uint id;
    int version = -1;

    TextureOnGpu(WorldGpu gpu, Texture texture)
    {
        (this.gpu, this.texture) = (gpu, texture);
        id = Rlgl.LoadTexture(null, texture.Width, texture.Height, PixelFormat.UncompressedR8G8B8A8, 1);
        if (texture.Picture is { } picture)
            drawing = Task.Run(() => Draw(picture, texture.Width));
    }

    ~TextureOnGpu() => gpu.Discard(0, 0, id);

    /// <summary>Its number; null while it is still being drawn.</summary>
    public static uint? Find(Texture texture, WorldGpu gpu)
    {
        if (texture.OnGpu is not { } copy || copy.gpu != gpu)
            texture.OnGpu = copy = new TextureOnGpu(gpu, texture);
        return copy.Refresh() ? copy.id : null;
    }

    bool Refresh()
    {
        if (version == texture.Version)
            return true;
        if (drawing is { IsCompleted: false })
            return false;
        version = texture.Version;
        fixed (byte* pixels = drawing is null ? texture.Pixels : drawing.Result.Span)
            Rlgl.UpdateTexture(id, 0, 0, texture.Width, texture.Height, PixelFormat.UncompressedR8G8B8A8, pixels);
        var isStrip = Math.Min(texture.Width, texture.Height) <= HeightOfStrips;
        var levels = 0;
        if (!isStrip)
            Rlgl.GenTextureMipmaps(id, texture.Width, texture.Height, PixelFormat.UncompressedR8G8B8A8, &levels);
        Rlgl.TextureParameters(id, Rlgl.TEXTURE_MIN_FILTER, isStrip ? Rlgl.TEXTURE_FILTER_NEAREST : Rlgl.TEXTURE_FILTER_MIP_LINEAR);
        Rlgl.TextureParameters(id, Rlgl.TEXTURE_MAG_FILTER, isStrip ? Rlgl.TEXTURE_FILTER_NEAREST : Rlgl.TEXTURE_FILTER_LINEAR);
        if (texture.Picture is not null)
        {
            // Or a small picture shows a line of its lower edge above its upper one.
            Rlgl.TextureParameters(id, Rlgl.TEXTURE_WRAP_S, Rlgl.TEXTURE_WRAP_CLAMP);
            Rlgl.TextureParameters(id, Rlgl.TEXTURE_WRAP_T, Rlgl.TEXTURE_WRAP_CLAMP);
        }
        return true;
    }

    static ReadOnlyMemory<byte> Draw(Picture picture, int width)
    {
        var pixels = PictureDrawing.Draw(new PictureCopy(picture, width), out var fault);
        if (fault is not null)
            Log.Error($"The picture '{picture}' can't be read: {fault}");
        return pixels;
    }
}
