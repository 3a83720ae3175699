using System.Collections.Concurrent;
using System.Numerics;
using Raylib_cs;

namespace Fairground.Engine;

/// <summary>All that cameras share on the graphics card, for as long as the window is open.</summary>
sealed unsafe class WorldCard
{
    const int CullFront = 0, CullBack = 1;

    [KeptBetweenRuns("the window stays open")]
    static WorldCard? current;

    readonly WorldProgram lit = new("lit", WorldShaders.LitVertex, WorldShaders.LitFragment);
    readonly WorldProgram shadow = new("shadow", WorldShaders.ShadowVertex, WorldShaders.ShadowFragment);
    readonly WorldProgram background = new("background", WorldShaders.BackgroundVertex, WorldShaders.BackgroundFragment);
    readonly ShadowMap map = new();
    readonly ConcurrentQueue<(uint Array, uint Buffer)> discarded = [];
    readonly List<Crowd> crowds = [];
    readonly Mesh screen = MeshShapes.Upright(2, 2);

    public static WorldCard Current => current ??= new WorldCard();

    /// <summary>To be called before the window closes, which takes all this along.</summary>
    public static void Close() => current = null;

    /// <summary>Callable from any thread.</summary>
    public void Discard(uint array, uint buffer)
    {
        if (array != 0 || buffer != 0)
            discarded.Enqueue((array, buffer));
    }

    public void DiscardBuffer(uint buffer) => Discard(0, buffer);

    public void Draw(Camera camera, List<Drawer> all)
    {
        Begin();
        var view = camera.View;
        var light = Daylight.Current;
        var shown = Bounds.Empty;
        foreach (var drawer in camera.Seen)
            shown = shown.Include(drawer.Bounds);
        var sun = new SunView(light.Direction, shown);
        var numbers = Numbers(view, light, sun, camera.Background ?? default);
        DrawShadows(sun, numbers, all);

        Rlgl.ClearScreenBuffers();
        foreach (var drawer in camera.Seen)
            Add(drawer);
        lit.Use(view.ToCard, sun.ToMap, numbers);
        Rlgl.ActiveTextureSlot(1);
        Rlgl.EnableTexture(map.Texture);
        Rlgl.ActiveTextureSlot(0);
        DrawCrowds();
        background.Use(view.ToCard, sun.ToMap, numbers);
        Add(screen, new Instance(Matrix4x4.Identity, new Material(), Color.White));
        Rlgl.DisableBackfaceCulling();
        DrawCrowds();
        End();
    }

    void DrawShadows(in SunView sun, in SceneNumbers numbers, List<Drawer> all)
    {
        var frustum = new Frustum(sun.ToCard);
        foreach (var drawer in all)
        {
            if (drawer is MeshDrawer { CastsShadow: true } && frustum.Sees(drawer.Bounds))
                Add(drawer);
        }
        map.Begin();
        shadow.Use(sun.ToCard, sun.ToMap, numbers);
        DrawCrowds();
        ShadowMap.End();
    }

    void Add(Drawer drawer)
    {
        if (drawer is MeshDrawer { Mesh: { } mesh } shape)
            Add(mesh, new Instance(drawer.Transform.Matrix, drawer.Material, shape.Tint));
    }

    void Add(Mesh mesh, in Instance instance)
    {
        var buffers = MeshBuffers.Of(mesh, this);
        if (buffers.Crowds.Count == 0)
            buffers.Crowds.Add(new Crowd(this, buffers));
        var crowd = buffers.Crowds[0];
        if (crowd.IsEmpty)
            crowds.Add(crowd);
        crowd.Add(instance);
    }

    void DrawCrowds()
    {
        foreach (var crowd in crowds)
            crowd.Draw();
        crowds.Clear();
    }

    void Begin()
    {
        while (discarded.TryDequeue(out var old))
        {
            if (old.Array != 0)
                Rlgl.UnloadVertexArray(old.Array);
            if (old.Buffer != 0)
                Rlgl.UnloadVertexBuffer(old.Buffer);
        }
        Rlgl.DrawRenderBatchActive();
        Rlgl.EnableDepthTest();
        Rlgl.EnableDepthMask();
        Rlgl.EnableBackfaceCulling();
        Rlgl.SetCullFace(CullFront);
        Rlgl.DisableColorBlend();
    }

    static void End()
    {
        Rlgl.DisableVertexArray();
        Rlgl.DisableTexture();
        Rlgl.DisableShader();
        Rlgl.DisableDepthTest();
        Rlgl.SetCullFace(CullBack);
        Rlgl.EnableBackfaceCulling();
        Rlgl.EnableColorBlend();
    }

    static SceneNumbers Numbers(in View view, Daylight light, in SunView sun, Background back)
    {
        const float softness = 0.1f;
        var right = Vector3.Transform(Vector3.UnitX, sun.Rotation);
        var up = Vector3.Transform(Vector3.UnitY, sun.Rotation);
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
