using System.Numerics;
using Raylib_cs;

namespace Fairground.Engine;

/// <summary>Finds room for pictures of many sizes on one large one: in rows, each as high as its first picture.</summary>
sealed class PictureSheet(int sheetWidth, int sheetHeight)
{
    readonly List<Row> rows = [];
    int used;

    public Vector2 Size => new(sheetWidth, sheetHeight);

    public GpuTexture Texture { get; } = new(sheetWidth, sheetHeight, PixelFormat.UncompressedR8G8B8A8);

    record struct Row(int Y, int Height, int Right);

    /// <summary>Null when there is no room left.</summary>
    public (int X, int Y)? Place(int width, int height)
    {
        for (var i = 0; i < rows.Count; i++)
        {
            var row = rows[i];
            // A flat picture in a high row would waste most of it.
            if (row.Height < height || row.Height > height * 5 / 4 + 8 || row.Right + width > sheetWidth)
                continue;
            rows[i] = row with { Right = row.Right + width };
            return (row.Right, row.Y);
        }
        if (used + height > sheetHeight || width > sheetWidth)
            return null;
        rows.Add(new Row(used, height, width));
        used += height;
        return (0, used - height);
    }
}
