using Raylib_cs;

namespace Fairground.Engine;

/// <summary>
/// What all canvases on the window show together, where no camera draws behind them. It stays from one frame to the next,
/// and only the parts in which something looks different are painted anew.
/// </summary>
sealed class FlatPicture
{
    readonly Patches patches = new();
    GpuFrame? kept;

    /// <summary>Something else was drawn on the window meanwhile.</summary>
    public void Forget()
    {
        kept?.Dispose();
        kept = null;
    }

    /// <param name="isRearranged">Some have come, gone or changed places.</param>
    public void Draw(List<Canvas> sheets, bool isRearranged)
    {
        patches.Begin(Display.Size);
        if (kept?.Size != Display.Size)
            Forget();
        if (kept is null || isRearranged)
            patches.AddWhole();
        kept ??= new GpuFrame(Display.Size, hasDepth: false);
        foreach (var sheet in sheets)
            sheet.Painting.Prepare(sheet.K, patches);
        kept.Begin(kept.Size);
        Rlgl.EnableScissorTest();
        foreach (var patch in patches.All)
        {
            Stage.BeginPatch(patch);
            Rlgl.ClearScreenBuffers();
            foreach (var sheet in sheets)
                sheet.Draw();
        }
        Rlgl.DisableScissorTest();
        kept.Show();
    }
}
