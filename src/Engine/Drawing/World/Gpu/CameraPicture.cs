using System.Numerics;
using Raylib_cs;

namespace Fairground.Engine;

/// <summary>What one camera adds to the picture.</summary>
sealed class CameraPicture(Stage stage)
{
    static readonly Mesh screen = MeshShapes.Upright(2, 2);
    static readonly Material plain = new();

    /// <summary>So many pixels around a thing may have a bit of its colour.</summary>
    const float Margin = 3;

    readonly SunMap map = new();
    readonly DrawingOrder solid = new(), transparent = new();
    readonly WorldProgram shadow = new("shadow", PictureShaders.ShadowVertex, PictureShaders.ShadowFragment);
    readonly WorldProgram background = new("background", PictureShaders.BackgroundVertex, PictureShaders.BackgroundFragment);
    Camera camera = null!;
    View view;
    Sight sight;
    LayerMask layers;
    bool hasSoftShadows;

    /// <summary>Takes a look. True when all of the picture is another one now.</summary>
    public bool Follow(Camera newCamera, Changes changes)
    {
        var newView = newCamera.View;
        var light = Daylight.Current;
        map.Follow(light, PlaceOfShadows(newCamera, newView, light.ShadowReach), changes);
        var numbers = new SceneNumbers(newView, light, newCamera.HasShadows ? light.ShadowStrength : 0, map.View, newCamera.Background);
        var newSight = new Sight(newView.ToClip, map.View.ToMap, numbers, LampNumbers.For(newView));
        var isOther = newCamera != camera || newCamera.Layers != layers || !sight.Equals(newSight)
            || light.HasSoftShadows != hasSoftShadows;
        (camera, view, sight, layers, hasSoftShadows) = (newCamera, newView, newSight, newCamera.Layers, light.HasSoftShadows);
        return isOther;
    }

    public void Forget() => map.Forget();

    public void AddPatches(Patches patches, Changes changes)
    {
        foreach (ref readonly var change in changes.All)
        {
            var way = change.Shadow == ShadowChange.Everywhere ? map.View.WayToBelow(change.Place) : default;
            patches.Add(Sighting.Of(change.Place, view.ToClip, way), Margin);
        }
    }

    public void DrawShadows(List<Drawer> all)
    {
        if (!camera.HasShadows)
            return;
        stage.Begin(view, new Sight(map.View.ToClip, default, default), Display.Size);
        stage.OnlyProgram = shadow;
        map.Draw(stage, all);
        stage.OnlyProgram = null;
    }

    /// <param name="alsoSoftly">There is time for soft edges of shadows, where the light has them.</param>
    public void Draw(Rect patch, Vector2 size, WorldSheets sheets, bool isFirst, bool alsoSoftly)
    {
        Rlgl.ActiveTextureSlot(1);
        Rlgl.EnableTexture(map.Texture);
        Rlgl.ActiveTextureSlot(0);
        stage.Begin(view, sight, size);
        stage.ShadowGrain = hasSoftShadows && alsoSoftly && camera.HasShadows ? map.View.Grain : 0;
        GpuState.DrawSolidThings();
        GpuState.Clear(alsoColors: isFirst && camera.Background is null);
        var frustum = Sighting.Within(patch, size, view.ToClip);
        Sort(frustum);
        foreach (var drawer in solid.Sort())
            drawer.Show(stage);
        stage.Draw();
        if (camera.Background is not null)
            DrawBackground();
        DrawTransparent();
        sheets.Show(stage, camera.Layers);
    }

    // What lies behind something solid costs next to nothing if it comes later. What is wide, as the ground, lies behind
    // most others: so it is its far end that counts. What one can see through has to be drawn over what lies behind it.
    void Sort(in Frustum frustum)
    {
        solid.Clear();
        transparent.Clear();
        foreach (var drawer in camera.Seen)
        {
            var place = drawer.Bounds;
            if (!frustum.Sees(place))
                continue;
            var depth = view.DepthOf(place.Center);
            if (drawer.IsTransparent)
                transparent.Add(drawer, drawer.Order, -depth);
            else
                solid.Add(drawer, 0, depth + place.Size.Length() / 2);
        }
    }

    // Around all that is near enough to have some.
    static Bounds PlaceOfShadows(Camera camera, in View view, float reach)
    {
        if (!camera.HasShadows)
            return Bounds.Around(view.Eye, Vector3.One);
        var shown = Bounds.Empty;
        foreach (var drawer in camera.Seen)
            shown = shown.Include(drawer.Bounds);
        var middle = view.ToWorld(new Vector3(0.5f, 0.5f, reach / 2));
        return shown.Cut(Bounds.Around(middle, new Vector3(reach)));
    }

    // After the solid things, so that it costs nothing where they stand.
    void DrawBackground()
    {
        stage.OnlyProgram = background;
        stage.Add(screen, plain, Matrix4x4.Identity, Color.White);
        stage.Draw();
        stage.OnlyProgram = null;
    }

    void DrawTransparent()
    {
        GpuState.BlendThings();
        stage.KeepsOrder = true;
        foreach (var drawer in transparent.Sort())
            drawer.Show(stage);
        stage.Draw();
        stage.KeepsOrder = false;
    }
}
