using System.Collections.Concurrent;
using System.Numerics;

namespace Fairground.Engine;

/// <summary>
/// The pictures on the graphics card, many to a sheet. What was drawn on this machine before is there at once; the
/// others are drawn on other threads and appear when they are done.
/// </summary>
sealed class PictureStore
{
    /// <summary>The sides of a sheet in pixels, and of the largest pictures.</summary>
    const int SheetSize = 2048;

    /// <summary>In pixels. Of so many, some are of pages that the player has left.</summary>
    const long Enough = 8 * SheetSize * SheetSize;

    /// <summary>An empty line beside each picture, so that its neighbours don't shine in.</summary>
    const int Gap = 1;

    /// <summary>Drawn that much larger than shown, a picture stays crisp where it stands between pixels or turns.</summary>
    const float Reserve = 1.25f;

    readonly Dictionary<Picture, List<PictureCopy>> copies = [];
    readonly ConcurrentQueue<(PictureCopy Copy, ReadOnlyMemory<byte> Pixels, string? Fault)> drawn = [];
    readonly List<PictureSheet> sheets = [];
    int underWay;
    long pixels, most = Enough;
    bool isFresh;
    int lastFrame;

    /// <summary>Changes when a picture has arrived, so that paintings that wait for one look again.</summary>
    public int Version { get; private set; }

    /// <summary>Changes when all pictures have lost their places.</summary>
    public int Era { get; private set; }

    public uint TextureOf(int sheet) => sheets[sheet].Texture.Id;

    /// <summary>
    /// The picture drawn for that width in pixels. Until it is there, another size of it, or null.
    /// </summary>
    public PictureCopy? Find(Picture picture, float pixels, ref bool isWaiting)
    {
        if (!copies.TryGetValue(picture, out var sizes))
            copies.Add(picture, sizes = []);
        var width = WidthFor(picture, pixels);
        var best = Of(sizes, width) ?? Begin(picture, width, sizes);
        if (best.IsReady)
            return best;
        isWaiting = true;
        return sizes.FindLast(copy => copy.IsReady);
    }

    /// <summary>
    /// Takes in what other threads have drawn, once in a frame: what came after a painting has told where it changes
    /// would be drawn only there.
    /// </summary>
    public void Receive()
    {
        if (lastFrame != Time.Frame)
            TakeIn();
    }

    /// <summary>Waits until nothing is under way any more, for pictures of whole screens.</summary>
    public void Finish()
    {
        SpinWait.SpinUntil(() => drawn.Count == underWay);
        TakeIn();
    }

    void TakeIn()
    {
        if (lastFrame != Time.Frame)
            CleanUp();
        lastFrame = Time.Frame;
        while (drawn.TryDequeue(out var arrived))
        {
            underWay--;
            if (arrived.Fault is not null)
                Log.Error($"The picture '{arrived.Copy.Picture}' can't be read: {arrived.Fault}");
            Put(arrived.Copy, arrived.Pixels.Span);
        }
    }

    // Asked for each picture that is painted, so without a closure.
    static PictureCopy? Of(List<PictureCopy> sizes, int width)
    {
        foreach (var copy in sizes)
        {
            if (copy.Width == width)
                return copy;
        }
        return null;
    }

    PictureCopy Begin(Picture picture, int width, List<PictureCopy> sizes)
    {
        var copy = new PictureCopy(picture, width);
        sizes.Add(copy);
        if (PictureDrawing.Find(copy) is { } kept)
        {
            Put(copy, kept.Span);
            return copy;
        }
        underWay++;
        Task.Run(() => drawn.Enqueue((copy, PictureDrawing.Draw(copy, out var fault), fault)));
        return copy;
    }

    void Put(PictureCopy copy, ReadOnlySpan<byte> content)
    {
        var (width, height) = (copy.Width + Gap, copy.Height + Gap);
        for (var i = 0; ; i++)
        {
            if (i == sheets.Count)
                AddSheet(width, height);
            if (sheets[i].Place(width, height) is not var (x, y))
                continue;
            sheets[i].Texture.Update(x, y, copy.Width, copy.Height, content);
            copy.Sheet = i;
            copy.Corner = new Vector2(x, y + copy.Height) / sheets[i].Size;
            copy.Reach = new Vector2(copy.Width, -copy.Height) / sheets[i].Size;
            copy.IsReady = true;
            Version++;
            return;
        }
    }

    // A large one would leave half of its sheet empty: it gets one that fits.
    void AddSheet(int width, int height)
    {
        var sheet = Math.Max(width, height) > SheetSize / 2
            ? new PictureSheet(width, height)
            : new PictureSheet(SheetSize, SheetSize);
        sheets.Add(sheet);
        pixels += (long)sheet.Size.X * (long)sheet.Size.Y;
    }

    // What is on the screen must be there, however much it is. All else goes once there is as much of it again.
    void CleanUp()
    {
        if (isFresh && underWay == 0)
            (isFresh, most) = (false, Math.Max(Enough, 2 * pixels));
        else if (!isFresh && pixels > most)
            Clear();
    }

    // Whatever is still to be seen comes back from the cache, with the frame that begins now.
    void Clear()
    {
        copies.Clear();
        sheets.ForEach(static sheet => sheet.Texture.Unload());
        sheets.Clear();
        (pixels, isFresh) = (0, true);
        Era++;
    }

    // In steps of at most an eighth: a window that changes its size and a button that pulses ask for few pictures.
    static int WidthFor(Picture picture, float pixels)
    {
        var largest = (SheetSize - Gap) * MathF.Min(1, picture.Size.X / picture.Size.Y);
        var width = (int)MathF.Ceiling(Math.Clamp(pixels * Reserve, 1, largest));
        var step = 1 << Math.Max(0, BitOperations.Log2((uint)width) - 3);
        return Math.Min((width + step - 1) / step * step, (int)largest);
    }
}
