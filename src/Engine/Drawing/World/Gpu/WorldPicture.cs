using System.Numerics;

namespace Fairground.Engine;

/// <summary>
/// What all cameras show together. It stays from one frame to the next, and only the parts in which something has
/// changed are drawn anew: most games look at a world that mostly stands still.
/// </summary>
sealed class WorldPicture
{
    /// <summary>In so many frames a picture that was drawn in haste is drawn again with all its pixels.</summary>
    const int FramesToSharpen = 8;

    /// <summary>A picture that changes as a whole only once, as when a scene opens, has all its pixels at once.</summary>
    const int FramesToHurry = 3;

    /// <summary>So large a part of the picture takes about as long as all of it.</summary>
    const float Most = 0.5f;

    readonly WorldGpu gpu;
    readonly Stage stage;
    readonly List<CameraPicture> parts = [];
    readonly WorldSheets sheets = new();
    readonly Patches patches = new();
    readonly Haste haste = new();
    readonly Smoothing smoothing;
    GpuFrame? rough;
    GpuFrame? smooth;
    Quality quality;
    Vector2 drawnPart;
    bool isKept, isCalm, isHasty;
    int cameraCount;
    int framesToSharpen;
    int framesInMotion;
    float sharpness = 1;
    int drawnIn;
    double drawnAt;

    public WorldPicture(WorldGpu gpu)
    {
        this.gpu = gpu;
        stage = new Stage(gpu);
        smoothing = new Smoothing(stage);
    }

    /// <summary>Something in it is still missing.</summary>
    public bool IsWaiting { get; set; }

    /// <summary>Finds out what has to be drawn anew. False when that is nothing.</summary>
    public bool Compare(List<Camera> cameras, Changes changes)
    {
        // Who doesn't look misses what changes meanwhile.
        for (var i = cameras.Count; i < parts.Count; i++)
            parts[i].Forget();
        if (cameras.Count == 0)
            return IsOther(0);
        sheets.Tell(changes);
        FindPatches(cameras, changes);
        Hurry(patches.Part);
        return !patches.All.IsEmpty;
    }

    /// <summary>Stays as it is for a frame. False when a camera moves.</summary>
    public bool Waits()
    {
        if (isCalm)
            patches.Begin(Display.Size);
        return isCalm;
    }

    public void Draw(List<Drawer> drawers)
    {
        gpu.CleanUp();
        GpuState.Begin();
        if (patches.IsWhole)
        {
            var size = new Vector2(MathF.Ceiling(Display.Size.X * sharpness), MathF.Ceiling(Display.Size.Y * sharpness));
            var all = Rect.Between(Vector2.Zero, size);
            framesToSharpen = isHasty ? FramesToSharpen : 0;
            DrawThings(drawers, size, [all]);
            drawnPart = size / Display.Size;
            if (IsSmall)
            {
                smooth!.Begin(size);
                smoothing.Smooth(rough!, [all]);
            }
            // The next one will be another again: there is no need to keep it.
            GpuFrame.BeginWindow();
            if (IsSmall)
                smoothing.Spread(smooth!, drawnPart);
            else
                smoothing.Smooth(rough!, [all]);
            isKept = false;
        }
        else
        {
            Keep();
            DrawThings(drawers, Display.Size, patches.All);
            smooth!.Begin(smooth.Size);
            smoothing.Smooth(rough!, patches.All);
        }
        GpuState.End();
    }

    /// <summary>The picture as it is kept; null when it was drawn on the window at once, for the next will be another.</summary>
    public GpuFrame? Kept => isKept ? smooth : null;

    /// <summary>Where it has changed, in pixels.</summary>
    public ReadOnlySpan<Rect> Changed => patches.All;

    /// <summary>The last one that was drawn as a whole has fewer pixels than the window.</summary>
    bool IsSmall => drawnPart != Vector2.One;

    void DrawThings(List<Drawer> drawers, Vector2 size, ReadOnlySpan<Rect> places)
    {
        if (places.IsEmpty)
            return;
        for (var i = 0; i < cameraCount; i++)
            parts[i].DrawShadows(drawers);
        rough!.Begin(size);
        foreach (var place in places)
        {
            Stage.BeginPatch(place);
            for (var i = 0; i < cameraCount; i++)
                parts[i].Draw(place, size, sheets, isFirst: i == 0, alsoSoftly: isCalm || !isHasty);
        }
    }

    // The picture comes to rest, or only a part of it will change: from now on the window is filled from a copy.
    void Keep()
    {
        if (isKept)
            return;
        var all = Rect.Between(Vector2.Zero, Display.Size);
        if (IsSmall)
        {
            // It is smooth already, and has to grow where it lies.
            rough!.Begin(rough.Size);
            smoothing.Spread(smooth!, drawnPart);
            rough.Copy(smooth!, all);
        }
        else
        {
            smooth!.Begin(smooth.Size);
            smoothing.Smooth(rough!, [all]);
        }
        isKept = true;
    }

    // Finds out how many pixels there is time for. Fewer can only be drawn of the picture as a whole: where but a part of
    // it moves, that has to be worth it.
    void Hurry(float part)
    {
        // It may have waited for a frame.
        var seconds = Time.Frame == drawnIn + 2 ? (float)(Time.UnscaledNow - drawnAt) / 2 : Time.UnscaledDelta;
        (drawnIn, drawnAt) = (Time.Frame, Time.UnscaledNow);
        framesInMotion = part > Most ? framesInMotion + 1 : 0;
        (isHasty, sharpness) = (false, 1);
        if (framesInMotion < FramesToHurry || Display.IsUnhurried)
            return;
        haste.Go(seconds);
        if (haste.IsOver || haste.Sharpness * haste.Sharpness > part)
            return;
        (isHasty, sharpness) = (true, haste.Sharpness);
        patches.AddWhole();
    }

    void FindPatches(List<Camera> cameras, Changes changes)
    {
        patches.Begin(Display.Size);
        if (IsOther(cameras.Count) | changes.AreTooMany | IsWaiting)
            patches.AddWhole();
        IsWaiting = false;
        for (var i = 0; i < cameras.Count; i++)
        {
            if (i == parts.Count)
                parts.Add(new CameraPicture(stage));
            if (parts[i].Follow(cameras[i], changes))
                patches.AddWhole();
        }
        // However much moves before them, the cameras rest.
        isCalm = !patches.IsWhole;
        for (var i = 0; i < cameras.Count; i++)
            parts[i].AddPatches(patches, changes);
        if (framesToSharpen > 0 && !patches.IsWhole)
            patches.Add(new Rect(0, (float)--framesToSharpen / FramesToSharpen, 1, 1f / FramesToSharpen), 1);
    }

    bool IsOther(int newCameraCount)
    {
        if (rough?.Size == Display.Size && quality == Display.Quality && cameraCount == newCameraCount)
            return false;
        (quality, cameraCount) = (Display.Quality, newCameraCount);
        if (rough?.Size == Display.Size)
            return true;
        rough?.Dispose();
        smooth?.Dispose();
        rough = new GpuFrame(Display.Size, hasDepth: true);
        smooth = new GpuFrame(Display.Size, hasDepth: false);
        return true;
    }
}
