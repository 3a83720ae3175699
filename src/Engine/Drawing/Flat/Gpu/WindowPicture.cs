using Raylib_cs;

namespace Fairground.Engine;

/// <summary>
/// What the window shows: all canvases that lie over it, and the world behind them while that mostly stands still. It stays
/// from one frame to the next, and only the parts in which something looks different are painted anew.
/// </summary>
sealed class WindowPicture
{
    /// <summary>In canvas units a second. What moves faster is looked at.</summary>
    const float Slow = 250;

    readonly Patches patches = new();
    GpuFrame? kept;
    bool isCurrent, hadWorld;
    double drawnAt;

    /// <summary>Things only sway and fade: nobody sees whether that happens in each frame.</summary>
    public bool IsCalm { get; private set; }

    /// <summary>Something else was drawn on the window meanwhile.</summary>
    public void Forget() => isCurrent = IsCalm = false;

    /// <param name="isRearranged">Some have come, gone or changed places.</param>
    /// <param name="world">What lies behind them; null when that is nothing.</param>
    public void Draw(List<Canvas> sheets, bool isRearranged, WorldPicture? world)
    {
        FindPatches(sheets, isRearranged, world);
        IsCalm = !patches.IsWhole && patches.Motion <= Slow * (Time.UnscaledNow - drawnAt);
        drawnAt = Time.UnscaledNow;
        Rlgl.EnableScissorTest();
        foreach (var patch in patches.All)
        {
            Stage.BeginPatch(patch);
            world?.Kept!.Copy(kept!, patch);
            kept!.Begin(kept.Size);
            if (world is null)
                Rlgl.ClearScreenBuffers();
            foreach (var sheet in sheets)
                sheet.Draw();
        }
        Rlgl.DisableScissorTest();
        kept!.Show();
    }

    void FindPatches(List<Canvas> sheets, bool isRearranged, WorldPicture? world)
    {
        patches.Begin(Display.Size);
        if (kept?.Size != Display.Size)
        {
            kept?.Dispose();
            (kept, isCurrent) = (new GpuFrame(Display.Size, hasDepth: false), false);
        }
        if (!isCurrent || isRearranged || hadWorld != world is not null)
            patches.AddWhole();
        (isCurrent, hadWorld) = (true, world is not null);
        foreach (var sheet in sheets)
            sheet.Painting.Prepare(sheet.K, patches);
        if (world is null)
            return;
        foreach (var changed in world.Changed)
            patches.Add(Rect.Between(changed.Position / Display.Size, (changed.Position + changed.Size) / Display.Size), margin: 0);
    }
}
