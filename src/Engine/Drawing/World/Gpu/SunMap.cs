using System.Numerics;
using Raylib_cs;

namespace Fairground.Engine;

/// <summary>
/// How far the sun sees, as a picture of depths. What stands still is in a map of its own: where something moves, that
/// one is copied and the movers are drawn into it. On the low quality level the sun looks straight down and coarsely,
/// which makes soft spots under things.
/// </summary>
sealed class SunMap
{
    public const int Size = 2048;

    /// <summary>The size of its pixels in the world. Shadows are blurred over three of them, spots over one.</summary>
    public const float ShadowGrain = 0.055f, SpotGrain = 0.25f;

    /// <summary>To copy a part costs next to nothing, to draw one as much as all that is in it.</summary>
    const int MostCopied = 64, MostDrawn = 8;

    readonly DepthMap all = new(Size), still = new(Size);
    readonly Patches patches = new(MostCopied), stillPatches = new(MostDrawn);
    Quality quality;

    public uint Texture => all.Texture;

    public SunView View { get; private set; }

    /// <summary>Sees to it that everything in a picture has its shadow.</summary>
    public void Follow(Daylight light, Bounds shown, Changes changes)
    {
        Begin();
        if (shown.IsEmpty)
            return;
        var isFine = Display.Quality == Quality.High;
        var direction = isFine ? light.Direction : -Vector3.UnitY;
        if (quality != Display.Quality || !View.Suits(direction, shown))
        {
            View = new SunView(direction, shown, isFine ? ShadowGrain : SpotGrain);
            Begin();
            stillPatches.AddWhole();
        }
        quality = Display.Quality;
        foreach (var place in changes.Settled)
            stillPatches.Add(Sighting.Of(place, View.ToClip), 1);
        if (stillPatches.IsWhole || changes.AreTooMany)
            patches.AddWhole();
        foreach (var place in changes.Settled)
            patches.Add(Sighting.Of(place, View.ToClip), 1);
        foreach (ref readonly var change in changes.All)
        {
            if (change.Shadow != ShadowChange.Nowhere)
                patches.Add(Sighting.Of(change.Place, View.ToClip), 1);
        }
    }

    /// <summary>Begins anew when it is next followed.</summary>
    public void Forget() => View = default;

    public void Draw(Stage stage, List<Drawer> drawers)
    {
        if (patches.All.IsEmpty)
            return;
        Rlgl.ColorMask(false, false, false, false);
        try
        {
            DrawDepths(stage, drawers);
        }
        finally
        {
            // What fails here must not hide what lies over the world.
            Rlgl.ColorMask(true, true, true, true);
            GpuFrame.Switch(0);
        }
    }

    void DrawDepths(Stage stage, List<Drawer> drawers)
    {
        still.Begin(View.Pixels);
        foreach (var patch in stillPatches.All)
        {
            Stage.BeginPatch(patch);
            Rlgl.ClearScreenBuffers();
            Draw(stage, drawers, patch, isMoving: false);
        }
        all.Copy(still, patches.All);
        all.Begin(View.Pixels);
        var whole = new Rect(0, 0, View.Pixels, View.Pixels);
        Stage.BeginPatch(whole);
        // Those that were there already are drawn over themselves.
        Draw(stage, drawers, whole, isMoving: true);
    }

    void Begin()
    {
        patches.Begin(new Vector2(View.Pixels));
        stillPatches.Begin(new Vector2(View.Pixels));
    }

    void Draw(Stage stage, List<Drawer> drawers, Rect part, bool isMoving)
    {
        var frustum = Sighting.Within(part, new Vector2(View.Pixels), View.ToClip);
        foreach (var drawer in drawers)
        {
            if (drawer.IsMoving == isMoving && drawer.HasShadow && frustum.Sees(drawer.Bounds) && !drawer.Transform.IsOnCanvas)
                drawer.Show(stage);
        }
        stage.Draw();
    }
}
