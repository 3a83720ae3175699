/*
 * Shapes a striped cloth anew frame by frame until it rests, following the height of its own
 * object, which other code lowers. OnWake makes the triangle list once; Hang then fills the
 * places, derives normals and colours, and hands the corners to the mesh. At height 0 the cloth
 * hangs, and below -Height all of it is on the ground. OnLateUpdate compares the height with that
 * of the last frame to choose the sounds, the dust and the moment to stop.
 */
using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>
/// The cloth of the curtain: it hangs in folds and moves in the wind. Whoever lowers its object lets it fall, and then it lies
/// across the town as a heap.
/// </summary>
public sealed class CurtainCloth : BehaviourBase
{
    /// <summary>
    /// Neighbouring stripes use the same column of places, hence PerStripe - 1: 34 * 4 + 1 = 137
    /// columns. Each stripe has corners of its own, so the colour changes sharply at the seam.
    /// </summary>
    const int Stripes = 34, PerStripe = 5, Rows = 10, Columns = Stripes * (PerStripe - 1) + 1;

    const float Lying = 0.05f;

    readonly Vector3[] places = new Vector3[Columns * Rows];
    /// <summary>
    /// Front and back together: 2 * 34 * 5 * 10 = 3400, which must stay within the range of the
    /// ushort indices.
    /// </summary>
    readonly MeshVertex[] corners = new MeshVertex[2 * Stripes * PerStripe * Rows];
    readonly Mesh mesh = new();

    ushort[] indices = [];
    float lastHeight;
    bool isDown;

    public float Width { get; set; } = 51;

    public float Height { get; set; } = 10;

    protected override void OnWake()
    {
        indices = [.. Connect()];
        Object.Add(mesh);
        Hang();
    }

    protected override void OnLateUpdate()
    {
        var height = Transform.Position.Y;
        // Heard at the start of a fall from 0: after the first step down, say to -0.3, lastHeight
        // is negative.
        if (height < lastHeight && lastHeight >= 0)
            Say(Tones.Rope, Tones.Flapping);
        var wasDown = isDown;
        // The height must be the same as in the last frame. Hang still runs in the first such
        // frame and stops from the second; a change of height starts it again.
        isDown = height < -Height && height == lastHeight;
        if (height < -Height && lastHeight >= -Height)
            Land();
        lastHeight = height;
        // In a heap it no longer moves.
        if (!isDown || !wasDown)
            Hang();
    }

    void Land()
    {
        // With a width of 51 the puffs stand at -23, -18 and so on up to 22, ten in all.
        const float between = 5;
        Say(Tones.Thump);
        for (var along = (between - Width) / 2; along < Width / 2; along += between)
            Effects?.Play(TownEffects.Puff, new Vector3(0, 0.2f, along), Quaternion.Identity);
    }

    void Say(params ReadOnlySpan<int> sounds)
    {
        foreach (var sound in sounds)
            Sounds?.Play(sound);
    }

    void Hang()
    {
        var now = (float)Time.Now;
        for (var i = 0; i < places.Length; i++)
            places[i] = PlaceOf(Width * (i % Columns / (Columns - 1f) - 0.5f), (float)(i / Columns) / (Rows - 1), now);
        // The places must be complete by now, because NormalAt reads the neighbours. Corners run
        // by stripe, then row, then column: 263 is stripe 5, row 2 and column 5 * 4 + 3 = 23.
        for (var i = 0; i < corners.Length / 2; i++)
        {
            var (stripe, row) = (i / (PerStripe * Rows), i / PerStripe % Rows);
            var column = stripe * (PerStripe - 1) + i % PerStripe;
            var (place, normal) = (places[row * Columns + column], NormalAt(column, row));
            var color = ColorOf(stripe, row).ToBytes();
            corners[i] = new(place + 0.02f * normal, normal, default, color);
            corners[corners.Length / 2 + i] = new(place - 0.02f * normal, -normal, default, color);
        }
        mesh.Change(corners, indices);
    }

    /// <param name="up">From its foot, 0, to the rope, 1.</param>
    Vector3 PlaceOf(float along, float up, float now)
    {
        var free = 1 - up;
        var x = 0.2f * MathF.Sin(along * 4.19f) + free * 0.28f * MathF.Sin(along * 0.45f + now * 1.3f + up * 2)
            + free * 0.1f * MathF.Sin(along * 1.3f - now * 2.1f);
        // Measured from the ground, not from the object, for the test that follows; the return
        // takes the object's height off again.
        var y = up * Height + Transform.Position.Y;
        // What has reached the ground folds up there.
        if (Lying - y is > 0 and var below)
        {
            // With the object at -4 the foot is 4.05 too low and lies fully in the heap, between
            // 0.05 and 0.23 high. Over the first unit the two shapes are blended, so that nothing
            // jumps.
            x = float.Lerp(x, 0.75f * MathF.Sin(below * 1.7f + along * 0.6f), MathF.Min(below, 1));
            y = Lying + 0.09f * MathF.Min(below, 1) * (1 + MathF.Sin(below * 3.1f + along * 1.7f));
        }
        return new(x, y - Transform.Position.Y, along);
    }

    Vector3 NormalAt(int column, int row)
    {
        var along = places[row * Columns + Math.Min(column + 1, Columns - 1)] - places[row * Columns + Math.Max(column - 1, 0)];
        var up = places[Math.Min(row + 1, Rows - 1) * Columns + column] - places[Math.Max(row - 1, 0) * Columns + column];
        var normal = Vector3.Cross(up, along);
        // Where the cloth folds onto itself the product can be almost zero, and normalizing that
        // gives no usable direction.
        return normal.LengthSquared() > 1e-6f ? Vector3.Normalize(normal) : Vector3.UnitX;
    }

    // Little light reaches its foot.
    static Color ColorOf(int stripe, int row) =>
        (stripe % 2 == 0 ? TownColors.Flag(0) : TownColors.Cloth).Lighter(-0.22f * MathF.Max(0, 1 - row / 4f));

    static IEnumerable<ushort> Connect()
    {
        const int side = Stripes * PerStripe * Rows;
        for (var stripe = 0; stripe < Stripes; stripe++)
        {
            for (var row = 0; row < Rows - 1; row++)
            {
                for (var column = 0; column < PerStripe - 1; column++)
                {
                    var here = (stripe * Rows + row) * PerStripe + column;
                    int[] corners = [here, here + PerStripe, here + PerStripe + 1, here, here + PerStripe + 1, here + 1];
                    foreach (var corner in corners)
                        yield return (ushort)corner;
                    // The back uses the second half of the corners, in reverse order so that its
                    // triangles face the other way.
                    foreach (var corner in corners.Reverse())
                        yield return (ushort)(side + corner);
                }
            }
        }
    }
}
