/*
 * Draws the world for one camera at a time with the programs, shadow map and stage that cameras
 * share. Draw keeps a fixed order: prepare the card's state, fill the shadow map from the sun's
 * side, clear, draw solid things, the background, then transparent ones, and hand the state back
 * to raylib. Drawers only put themselves on the stage and stage.Draw sends them off, so state and
 * OnlyProgram must be set before that call. Discard only queues; Begin does the releasing.
 */
using System.Collections.Concurrent;
using System.Numerics;
using Raylib_cs;

namespace Fairground.Engine;

/// <summary>All that cameras share on the graphics card, for as long as the window is open.</summary>
sealed class WorldCard
{
    const int CullFront = 0, CullBack = 1;

    [KeptBetweenRuns("the window stays open")]
    static WorldCard? current;

    /// <summary>
    /// Stands in the order of Quality's numbers, since Programs casts the quality to an index.
    /// </summary>
    readonly WorldPrograms[] programs = [new(Quality.Low), new(Quality.High)];
    readonly WorldProgram shadow = new("shadow", WorldShaders.ShadowVertex, WorldShaders.ShadowFragment);
    readonly WorldProgram background = new("background", WorldShaders.BackgroundVertex, WorldShaders.BackgroundFragment);
    readonly ShadowMap map = new();
    readonly ConcurrentQueue<(uint Array, uint Buffer, uint Texture)> discarded = [];
    readonly DepthOrder transparent = new();
    readonly Mesh screen = MeshShapes.Upright(2, 2);
    readonly Material plain = new();
    readonly Stage stage;

    WorldCard() => stage = new Stage(this);

    /// <summary>
    /// The first call compiles the shaders, so it has to come from the drawing thread while the
    /// window is open.
    /// </summary>
    public static WorldCard Current => current ??= new WorldCard();

    public WorldPrograms Programs => programs[(int)Display.Quality];

    /// <summary>To be called before the window closes, which takes all this along.</summary>
    public static void Close() => current = null;

    /// <summary>Callable from any thread.</summary>
    public void Discard(uint array, uint buffer, uint texture = 0) => discarded.Enqueue((array, buffer, texture));

    public void Draw(Camera camera, List<Drawer> all)
    {
        Begin();
        var view = camera.View;
        var light = Daylight.Current;
        // The box around what the camera sees. The sun's view is made from it, so that the shadow
        // map isn't spent on the rest of the world.
        var shown = Bounds.Empty;
        foreach (var drawer in camera.Seen)
            shown = shown.Include(drawer.Bounds);
        var sun = new SunView(light.Direction, shown);
        var sight = new Sight(view.ToCard, sun.ToMap, Numbers(view, light, sun, camera.Background ?? default));
        DrawShadows(view, sun, sight, all);
        Clear(camera.Background is not null);
        stage.Begin(view, sight);
        DrawSolid(camera);
        if (camera.Background is not null)
            DrawBackground();
        DrawTransparent(camera, view);
        End();
    }

    void DrawShadows(in View view, in SunView sun, in Sight sight, List<Drawer> all)
    {
        var frustum = new Frustum(sun.ToCard);
        stage.Begin(view, new Sight(sun.ToCard, sun.ToMap, sight.Numbers));
        stage.OnlyProgram = shadow;
        // Goes through all drawers, not just those the camera sees: one behind the eye can still
        // throw its shadow into the picture.
        foreach (var drawer in all)
        {
            if (drawer.ThrowsShadow && frustum.Sees(drawer.Bounds))
                drawer.Show(stage);
        }
        map.Begin();
        stage.Draw();
        ShadowMap.End();
        stage.OnlyProgram = null;
        // Slot 1 is where WorldProgram.Use tells shaders to look for the shadow map. Slot 0
        // becomes active again for the pictures of materials.
        Rlgl.ActiveTextureSlot(1);
        Rlgl.EnableTexture(map.Texture);
        Rlgl.ActiveTextureSlot(0);
    }

    static void Clear(bool alsoColors)
    {
        // Clearing obeys the colour mask: without a background only depth is cleared, and colours
        // drawn before stay.
        Rlgl.ColorMask(alsoColors, alsoColors, alsoColors, alsoColors);
        Rlgl.ClearScreenBuffers();
        Rlgl.ColorMask(true, true, true, true);
    }

    void DrawSolid(Camera camera)
    {
        Rlgl.DisableColorBlend();
        foreach (var drawer in camera.Seen)
        {
            if (!drawer.IsTransparent)
                drawer.Show(stage);
        }
        stage.Draw();
    }

    // After the solid things, so that it costs nothing where they stand.
    void DrawBackground()
    {
        stage.OnlyProgram = background;
        stage.Add(screen, plain, Matrix4x4.Identity, Color.White);
        stage.Draw();
        stage.OnlyProgram = null;
    }

    void DrawTransparent(Camera camera, in View view)
    {
        transparent.Clear();
        foreach (var drawer in camera.Seen)
        {
            if (drawer.IsTransparent)
                transparent.Add(drawer, view.DepthOf(drawer.Bounds.Center));
        }
        Resume();
        foreach (var drawer in transparent.FarthestFirst())
            drawer.Show(stage);
        foreach (var canvas in Canvases.Sheets)
        {
            // Shifts the bit of the canvas's layer to the lowest place: for layer 3, Layers 8
            // gives 1 and 4 gives 0. Canvases come after the transparent drawers, whatever their
            // distance.
            if (canvas.Root.Place == CanvasPlace.World && (camera.Layers >> canvas.Object.Layer & 1) != 0)
                stage.Paint(canvas.Painting, canvas.ToWorld);
        }
        stage.Draw();
    }

    /// <summary>Back to what transparent things need, after something flat was painted between them.</summary>
    public void Resume()
    {
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        Rlgl.EnableDepthTest();
        Rlgl.DisableDepthMask();
        Rlgl.EnableBackfaceCulling();
        Rlgl.SetCullFace(CullFront);
    }

    void Begin()
    {
        // OpenGL objects can only be deleted where its context is current, hence the queue. Zero
        // stands for nothing to release.
        while (discarded.TryDequeue(out var old))
        {
            if (old.Array != 0)
                Rlgl.UnloadVertexArray(old.Array);
            if (old.Buffer != 0)
                Rlgl.UnloadVertexBuffer(old.Buffer);
            if (old.Texture != 0)
                Rlgl.UnloadTexture(old.Texture);
        }
        Rlgl.DrawRenderBatchActive();
        Resume();
        // Resume has switched depth writing off; without this, neither clearing nor solid things
        // would reach the depth buffer.
        Rlgl.EnableDepthMask();
    }

    static void End()
    {
        Rlgl.DisableVertexArray();
        Rlgl.DisableTexture();
        Rlgl.DisableShader();
        Rlgl.DisableDepthTest();
        Rlgl.EnableDepthMask();
        Rlgl.SetCullFace(CullBack);
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(BlendMode.Alpha);
    }

    static SceneNumbers Numbers(in View view, Daylight light, in SunView sun, Background back)
    {
        const float softness = 0.1f;
        var right = Vector3.Transform(Vector3.UnitX, sun.Rotation);
        var up = Vector3.Transform(Vector3.UnitY, sun.Rotation);
        // Fog holds a factor instead of its end: from 20 to 100 it is 1 / 80, so at distance 60
        // the share is 40 / 80 = 0.5. Softness becomes a part of the map: Size 50 makes 0.1 / 50 =
        // 0.002.
        return new SceneNumbers
        {
            Eye = new Vector4(view.Eye, 0),
            ToSun = new Vector4(-Vector3.Normalize(light.Direction), light.ShadowStrength),
            Sun = light.Sun.ToVector(),
            Sky = light.Sky.ToVector(),
            Equator = light.Equator.ToVector(),
            Ground = light.Ground.ToVector(),
            Bottom = back.Bottom.ToVector(),
            Top = back.Top.ToVector(),
            Fog = new Vector4(light.FogStart, 1 / (light.FogEnd - light.FogStart), 1 / Display.Size.Y, (float)Time.Now),
            ShadowRight = new Vector4(right, softness / sun.Size),
            ShadowUp = new Vector4(up, softness / sun.Depth),
        };
    }
}
