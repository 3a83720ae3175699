using System.Numerics;
using Raylib_cs;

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
    int cameraCount;
    int framesToSharpen;
    int framesInMotion;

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
        if (cameras.Count == 0)
            return IsOther(0);
        sheets.Tell(changes);
        FindPatches(cameras, changes);
        framesInMotion = patches.IsWhole ? framesInMotion + 1 : 0;
        return !patches.All.IsEmpty;
    }

    public void Draw(List<Drawer> drawers)
    {
        gpu.CleanUp();
        if (!patches.All.IsEmpty)
        {
            GpuState.Begin();
            for (var i = 0; i < cameraCount; i++)
                parts[i].DrawShadows(drawers);
            DrawPatches();
            GpuState.End();
        }
        smooth!.Show();
    }

    void DrawPatches()
    {
        var size = patches.IsWhole ? Hurry() : Display.Size;
        ReadOnlySpan<Rect> drawn = patches.IsWhole ? [new Rect(0, 0, size.X, size.Y)] : patches.All;
        rough!.Begin(size);
        foreach (var patch in drawn)
        {
            Stage.BeginPatch(patch);
            for (var i = 0; i < cameraCount; i++)
                parts[i].Draw(patch, size, sheets, isFirst: i == 0);
        }
        smoothing.Draw(rough, smooth!, size / Display.Size, patches.All);
        Rlgl.DisableFramebuffer();
    }

    // How many pixels there is time for.
    Vector2 Hurry()
    {
        framesToSharpen = 0;
        if (framesInMotion < FramesToHurry)
            return Display.Size;
        haste.Go(Time.UnscaledDelta);
        var size = Display.Size * haste.Sharpness;
        if (haste.Sharpness < 1)
            framesToSharpen = FramesToSharpen;
        return new Vector2(MathF.Ceiling(size.X), MathF.Ceiling(size.Y));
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
