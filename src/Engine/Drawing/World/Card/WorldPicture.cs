/*
 * Keeps the finished picture of all cameras and redraws only patches of it. Draw lets FindPatches
 * gather what changed, draws the shadows, then every camera into rough within each patch, smooths
 * that into smooth, and shows smooth even when nothing was drawn. Part i follows camera i from
 * frame to frame, so the order of cameras matters.
 */
using Raylib_cs;

namespace Fairground.Engine;

/// <summary>
/// What all cameras show together. It stays from one frame to the next, and only the parts in which something has
/// changed are drawn anew: most games look at a world that mostly stands still.
/// </summary>
sealed class WorldPicture
{
    readonly WorldCard card;
    readonly Stage stage;
    readonly List<CameraPicture> parts = [];
    readonly Patches patches = new();
    readonly Smoothing smoothing;
    CardFrame? rough;
    CardFrame? smooth;
    Quality quality;
    int cameraCount;

    public WorldPicture(WorldCard card)
    {
        this.card = card;
        stage = new Stage(card);
        smoothing = new Smoothing(stage);
    }

    /// <summary>Something in it is still missing.</summary>
    public bool IsWaiting { get; set; }

    public void Draw(List<Camera> cameras, List<Drawer> drawers, Changes changes)
    {
        card.CleanUp();
        if (cameras.Count == 0)
            return;
        FindPatches(cameras, changes);
        if (!patches.All.IsEmpty)
        {
            CardState.Begin();
            for (var i = 0; i < cameras.Count; i++)
                parts[i].DrawShadows(drawers);
            rough!.Begin();
            foreach (var patch in patches.All)
            {
                Stage.BeginPatch(patch);
                for (var i = 0; i < cameras.Count; i++)
                    parts[i].Draw(patch, isFirst: i == 0);
            }
            smooth!.Begin();
            smoothing.Draw(rough, patches);
            Rlgl.DisableFramebuffer();
            CardState.End();
        }
        smooth!.Show();
    }

    void FindPatches(List<Camera> cameras, Changes changes)
    {
        patches.Begin(Display.Size);
        // IsOther has to run each time, since it also makes the frames that Draw relies on.
        // IsWaiting is read before it is cleared: whatever sets it while drawing gets a whole new
        // picture next time.
        if (IsOther(cameras.Count) | changes.AreTooMany | IsWaiting)
            patches.AddWhole();
        IsWaiting = false;
        // Parts are only added, so there may be more of them than cameras; the loops go by the
        // cameras' count.
        for (var i = 0; i < cameras.Count; i++)
        {
            if (i == parts.Count)
                parts.Add(new CameraPicture(stage));
            if (parts[i].Follow(cameras[i], changes))
                patches.AddWhole();
        }
        for (var i = 0; i < cameras.Count; i++)
            parts[i].AddPatches(patches, changes);
    }

    bool IsOther(int newCameraCount)
    {
        if (rough?.Size == Display.Size && quality == Display.Quality && cameraCount == newCameraCount)
            return false;
        (quality, cameraCount) = (Display.Quality, newCameraCount);
        // Same size means that only quality or camera count differ: the frames stay, and true has
        // the whole redrawn.
        if (rough?.Size == Display.Size)
            return true;
        rough?.Dispose();
        smooth?.Dispose();
        rough = new CardFrame(Display.Size, hasDepth: true);
        smooth = new CardFrame(Display.Size, hasDepth: false);
        return true;
    }
}
