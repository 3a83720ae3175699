/*
 * Checks sounds at once, but only collects pictures, which DrawPictures then draws together; it
 * has to run after everything has been opened.
 */
using Fairground.Engine;

namespace Fairground.Harness;

// Pictures and sounds. Drawing takes long: each picture is drawn once, all of them side by side.
public sealed partial class Content
{
    const int PictureWidth = 64;

    readonly Dictionary<Picture, string> pictures = [];

    void Open(string where, Picture? picture)
    {
        // A picture used in several places is reported only for the first.
        if (picture is not null)
            pictures.TryAdd(picture, where);
    }

    void Open(string where, SoundClip sound)
    {
        if (sound.Compose().Count == 0)
            Report(where, $"the sound '{sound}' has no tones");
    }

    void DrawPictures()
    {
        // Drawing runs in parallel, while Report adds to a plain list and so waits for ToList to
        // finish. AsOrdered keeps the faults in a steady order.
        var unreadable = pictures.AsParallel().AsOrdered().Select(entry =>
        {
            PictureDrawing.Draw(new PictureCopy(entry.Key, PictureWidth), out var fault);
            return (Where: entry.Value, Picture: entry.Key, Fault: fault);
        });
        foreach (var (where, picture, fault) in unreadable.Where(drawn => drawn.Fault is not null).ToList())
            Report(where, $"the picture '{picture}' can't be read: {fault}");
    }
}
