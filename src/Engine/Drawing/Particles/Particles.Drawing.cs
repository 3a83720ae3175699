/*
 * Shows the living particles, which are the first Count entries of the array, as meshes or
 * camera-facing sprites in the world, or as flat pictures on a canvas. Either way size and colour
 * are the particle's own, multiplied with the over-life lists at its age. Positions are stored in
 * world space or in the object's, depending on StaysInWorld, and are converted here to what the
 * target needs.
 */
using System.Numerics;

namespace Fairground.Engine;

// How they are shown, in the world and on a canvas.
public sealed partial class Particles
{
    /// <summary>
    /// Set by each Paint, so that one more painting follows after Count falls to 0 and the last
    /// particles disappear.
    /// </summary>
    bool wasPainted;

    /// <summary>They move, or the last ones have just gone.</summary>
    bool ICanvasGuest.IsChanged => Count > 0 || wasPainted;

    internal override bool IsTransparent => Mesh is null || base.IsTransparent || FadesAway();

    internal override void Show(Stage stage)
    {
        foreach (ref readonly var particle in particles.AsSpan(0, Count))
        {
            var size = particle.Size * OverLife.At(SizesOverLife, particle.Age);
            var turn = Mesh is null
                ? Quaternion.CreateFromAxisAngle(Vector3.UnitZ, particle.Turn)
                : Quaternion.CreateFromAxisAngle(particle.Axis, particle.Turn);
            // The right-hand rotation applies first: a sprite spins about its own z axis, then
            // turns with the view.
            var place = Matrix4x4.CreateScale(size) * Matrix4x4.CreateFromQuaternion(Mesh is null ? stage.View.Rotation * turn : turn);
            place.Translation = StaysInWorld ? particle.Position : Transform.ToWorld(particle.Position);
            stage.Add(Mesh ?? SpriteDrawer.Sheet, Mesh is null ? SpriteDrawer.MaterialOf(Picture) : Material, place, ColorOf(particle));
        }
    }

    void ICanvasGuest.Paint(Painting painting, in Matrix3x2 place, float alpha)
    {
        wasPainted = Count > 0;
        var toCanvas = place;
        // World positions go back through the object's inverse before place applies; without an
        // inverse, place is used alone.
        if (StaysInWorld && Matrix4x4.Invert(Transform.Matrix, out var toLocal))
            toCanvas = new Matrix3x2(toLocal.M11, toLocal.M12, toLocal.M21, toLocal.M22, toLocal.M41, toLocal.M42) * place;
        foreach (ref readonly var particle in particles.AsSpan(0, Count))
        {
            var size = new Vector2(particle.Size * OverLife.At(SizesOverLife, particle.Age));
            // Moves the middle to the origin first, so that the picture turns about its centre;
            // the position is added after the rotation and isn't turned.
            var spot = Matrix3x2.CreateTranslation(-size / 2) * Matrix3x2.CreateRotation(particle.Turn);
            spot.Translation += new Vector2(particle.Position.X, particle.Position.Y);
            var color = ColorOf(particle);
            painting.Picture(spot * toCanvas, size, Picture, color.WithAlpha(color.A * alpha));
        }
    }

    private protected override Bounds Measure(in Matrix4x4 place) => StaysInWorld ? flown : flown.Transform(place);

    bool FadesAway()
    {
        foreach (var color in ColorsOverLife)
        {
            if (color.A < 1)
                return true;
        }
        return false;
    }

    Color ColorOf(in Particle particle) => particle.Color * OverLife.At(ColorsOverLife, particle.Age) * Tint;
}
