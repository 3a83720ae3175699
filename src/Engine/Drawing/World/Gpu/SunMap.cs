using System.Numerics;
using Raylib_cs;

namespace Fairground.Engine;

/// <summary>
/// How far the sun sees, as a picture of depths. Only where something has moved it is drawn anew. On the low quality
/// level it looks straight down and coarsely: that makes soft spots under things.
/// </summary>
sealed class SunMap
{
    public const int Size = 2048;

    /// <summary>The size of its pixels in the world. Shadows are blurred over three of them, spots over one.</summary>
    const float ShadowGrain = 0.055f, SpotGrain = 0.25f;

    readonly uint frame = Rlgl.LoadFramebuffer();
    readonly Patches patches = new();
    Quality quality;

    public SunMap()
    {
        Texture = Rlgl.LoadTextureDepth(Size, Size, false);
        Rlgl.FramebufferAttach(frame, Texture, FramebufferAttachType.Depth, FramebufferAttachTextureType.Texture2D, 0);
        Rlgl.DisableFramebuffer();
    }

    public uint Texture { get; }

    public SunView View { get; private set; }

    /// <summary>Sees to it that everything in a picture has its shadow.</summary>
    public void Follow(Daylight light, Bounds shown, Changes changes)
    {
        patches.Begin(new Vector2(View.Pixels));
        if (shown.IsEmpty)
            return;
        var isFine = Display.Quality == Quality.High;
        var direction = isFine ? light.Direction : -Vector3.UnitY;
        if (quality != Display.Quality || !View.Suits(direction, shown))
        {
            View = new SunView(direction, shown, isFine ? ShadowGrain : SpotGrain);
            patches.Begin(new Vector2(View.Pixels));
            patches.AddWhole();
        }
        quality = Display.Quality;
        foreach (ref readonly var change in changes.All)
        {
            if (change.HasShadow)
                patches.Add(Sighting.Of(change.Place, View.ToClip), 1);
        }
    }

    public void Draw(Stage stage, List<Drawer> all)
    {
        if (patches.All.IsEmpty)
            return;
        Rlgl.EnableFramebuffer(frame);
        Rlgl.Viewport(0, 0, View.Pixels, View.Pixels);
        foreach (var patch in patches.All)
        {
            Stage.BeginPatch(patch);
            Rlgl.ClearScreenBuffers();
            var frustum = Sighting.Within(patch, new Vector2(View.Pixels), View.ToClip);
            foreach (var drawer in all)
            {
                if (drawer.HasShadow && frustum.Sees(drawer.Bounds) && !drawer.Transform.IsOnCanvas)
                    drawer.Show(stage);
            }
            stage.Draw();
        }
        Rlgl.DisableFramebuffer();
    }
}
