using Raylib_cs;

namespace Fairground.Engine;

/// <summary>How far the sun sees, as a picture of depths. Only where something has moved it is drawn anew.</summary>
sealed class SunMap
{
    /// <summary>A camera on its way needs no new map for a while.</summary>
    const float Margin = 0.15f;

    public const int Size = 2048;

    readonly uint frame = Rlgl.LoadFramebuffer();
    readonly Patches patches = new();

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
        patches.Begin(new(Size, Size));
        if (!View.Suits(light.Direction, shown))
        {
            View = new SunView(light.Direction, shown, Margin);
            patches.AddWhole();
        }
        foreach (ref readonly var change in changes.All)
        {
            if (change.ThrowsShadow)
                patches.Add(Sighting.Of(change.Place, View.ToCard), 1);
        }
    }

    public void Draw(Stage stage, List<Drawer> all)
    {
        if (patches.All.IsEmpty)
            return;
        Rlgl.EnableFramebuffer(frame);
        Rlgl.Viewport(0, 0, Size, Size);
        foreach (var patch in patches.All)
        {
            Stage.BeginPatch(patch);
            Rlgl.ClearScreenBuffers();
            var frustum = Sighting.Within(patch, new(Size, Size), View.ToCard);
            foreach (var drawer in all)
            {
                if (drawer.ThrowsShadow && frustum.Sees(drawer.Bounds) && !drawer.Transform.IsOnCanvas)
                    drawer.Show(stage);
            }
            stage.Draw();
        }
        Rlgl.DisableFramebuffer();
    }
}
