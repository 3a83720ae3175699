using System.Numerics;
using Raylib_cs;

namespace Fairground.Engine;

/// <summary>Where things gather that are to be drawn from one place, so that alike ones go to the card together.</summary>
sealed class Stage(WorldGpu gpu)
{
    /// <summary>In pixels of the picture, for one of the shadow map.</summary>
    const float FinestSoftness = 2;

    readonly List<WorldProgram> busy = [];
    Crowd? last;
    Sight sight;

    /// <summary>Set for a picture in which all things look the same.</summary>
    public WorldProgram? OnlyProgram { get; set; }

    /// <summary>Set for things that must cover each other in the order in which they come.</summary>
    public bool KeepsOrder { get; set; }

    public View View { get; private set; }

    /// <summary>Of the picture that it makes, in pixels.</summary>
    public Vector2 Size { get; private set; }

    public void Begin(in View view, in Sight newSight, Vector2 size) => (View, sight, Size) = (view, newSight, size);

    /// <summary>How large a pixel of the shadow map is in the world.</summary>
    public float ShadowGrain { get; set; }

    /// <summary>How large a unit is in the picture, at the near end of something.</summary>
    public float PixelsPerUnitAt(Bounds thing) =>
        Size.Y / 2 / View.ReachAt(Vector3.Distance(View.Eye, Vector3.Clamp(View.Eye, thing.Min, thing.Max)));

    /// <summary>From now on only this part of the picture changes.</summary>
    public static void BeginPatch(Rect pixels) =>
        Rlgl.Scissor((int)pixels.X, (int)pixels.Y, (int)pixels.Width, (int)pixels.Height);

    /// <param name="pixelsPerUnit">Where it is seen small, nobody can tell soft shadows from hard ones.</param>
    public void Add(Mesh mesh, Material material, in Matrix4x4 place, Color tint, float pixelsPerUnit = float.PositiveInfinity)
    {
        if (mesh.Indices.IsEmpty)
            return;
        var program = OnlyProgram ?? gpu.Programs.For(material, hasSoftShadows: pixelsPerUnit * ShadowGrain > FinestSoftness);
        var crowd = MeshBuffers.Of(mesh, gpu).CrowdFor(program, OnlyProgram is null ? material.Texture : null);
        if (KeepsOrder && crowd != last)
            Draw();
        last = crowd;
        if (crowd.IsEmpty)
        {
            if (program.Crowds.Count == 0)
                busy.Add(program);
            program.Crowds.Add(crowd);
        }
        crowd.Add(new Instance(place, material, tint));
    }

    /// <summary>Draws all that have gathered.</summary>
    public void Draw()
    {
        foreach (var program in busy)
        {
            program.Use(sight, Size.Y);
            foreach (var crowd in program.Crowds)
                crowd.Draw();
            program.Crowds.Clear();
        }
        busy.Clear();
    }

    /// <summary>From an object's space to the world's, turned towards the camera if it is to be.</summary>
    public Matrix4x4 PlaceOf(Transform thing, bool facesCamera)
    {
        if (!facesCamera)
            return thing.Matrix;
        var place = Matrix4x4.CreateScale(thing.WorldScale) * Matrix4x4.CreateFromQuaternion(View.Rotation);
        place.Translation = thing.Position;
        return place;
    }

    /// <summary>Shows something flat in the world, over all that came before it.</summary>
    public void Paint(Painting painting, in Matrix4x4 toWorld)
    {
        Draw();
        painting.Draw(toWorld * View.ToClip, View.PixelsAt(toWorld.Translation));
        GpuState.BlendThings();
    }
}
