using System.Numerics;

namespace Fairground.Engine;

/// <summary>
/// Many small things that fly about: all at once, or in a stream. Under a canvas they are flat and count in its units.
/// </summary>
public sealed class Particles : Drawer, ICanvasGuest
{
    /// <summary>Nobody can tell more of them apart, whatever the rate was divided by.</summary>
    const int Most = 20_000;

    bool wasPainted;

    Particle[] particles = [];
    float elapsed;
    float due;
    bool isBurstDue;
    Bounds flown;

    // Their own dice: what only looks different may not change what happens in the game.
    uint dice = 1;

    /// <summary>What each of them looks like: white ones take any colour.</summary>
    public Picture Picture { get; set; } = ParticlePictures.Disc;

    /// <summary>Solid things in place of pictures. Only for the world.</summary>
    public Mesh? Mesh { get; set; }

    /// <summary>How many start together.</summary>
    public int Burst { get; set; }

    /// <summary>How many start in a second, for as long as it plays.</summary>
    public float Rate { get; set; }

    /// <summary>For how many seconds it plays before it ends, or before the next burst.</summary>
    public float Duration { get; set; } = 1;

    public bool Loops { get; set; }

    /// <summary>Begins without being told.</summary>
    public bool PlaysAtOnce { get; set; } = true;

    /// <summary>How long each of them lives, in seconds.</summary>
    public Between Life { get; set; } = 1;

    public Between Size { get; set; } = 0.2f;

    /// <summary>In units a second, along its own up.</summary>
    public Between Speed { get; set; } = 2;

    /// <summary>How far from that way they may fly, in degrees; 180 is every way.</summary>
    public float Spread { get; set; } = 180;

    /// <summary>The box in which they start, around its place.</summary>
    public Vector3 Area { get; set; }

    /// <summary>In degrees a second.</summary>
    public Between Spin { get; set; }

    /// <summary>How much faster they fall each second.</summary>
    public float Gravity { get; set; }

    /// <summary>How much of their speed the air takes in a second, about.</summary>
    public float Drag { get; set; }

    /// <summary>Each takes one of these.</summary>
    public Color[] Colors { get; set; } = [Color.White];

    /// <summary>Multiplied with its colour from birth to end, at even distances.</summary>
    public Color[] ColorsOverLife { get; set; } = [Color.White, Color.White, Color.White.WithAlpha(0)];

    /// <summary>Multiplied with its size from birth to end, at even distances.</summary>
    public float[] SizesOverLife { get; set; } = [1];

    /// <summary>Those on their way stay where they are when its object moves.</summary>
    public bool StaysInWorld { get; set; } = true;

    /// <summary>New ones still start.</summary>
    public bool IsPlaying { get; private set; }

    /// <summary>How many are on their way.</summary>
    public int Count { get; private set; }

    /// <summary>Starts from the beginning, with all particles below it. Those on their way go on.</summary>
    public void Play()
    {
        foreach (var part in Object.GetAllBelow<Particles>())
            part.Begin();
    }

    /// <summary>No new ones start; those on their way fly to their end.</summary>
    public void Stop()
    {
        foreach (var part in Object.GetAllBelow<Particles>())
            part.IsPlaying = false;
    }

    /// <summary>Starts some right away, playing or not.</summary>
    public void Emit(int count)
    {
        for (var i = 0; i < count && Count < Most; i++)
            Start();
    }

    /// <summary>All of them are gone at once.</summary>
    public void Clear() => Count = 0;

    // How they are shown, in the world and on a canvas.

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
            var place = Matrix4x4.CreateScale(size) * Matrix4x4.CreateFromQuaternion(Mesh is null ? stage.View.Rotation * turn : turn);
            place.Translation = StaysInWorld ? particle.Position : Transform.ToWorld(particle.Position);
            stage.Add(Mesh ?? SpriteDrawer.Sheet, Mesh is null ? SpriteDrawer.MaterialOf(Picture) : Material, place, ColorOf(particle));
        }
    }

    void ICanvasGuest.Paint(Painting painting, in Matrix3x2 place, float alpha)
    {
        wasPainted = Count > 0;
        var toCanvas = place;
        if (StaysInWorld && Matrix4x4.Invert(Transform.Matrix, out var toLocal))
            toCanvas = new Matrix3x2(toLocal.M11, toLocal.M12, toLocal.M21, toLocal.M22, toLocal.M41, toLocal.M42) * place;
        foreach (ref readonly var particle in particles.AsSpan(0, Count))
        {
            var size = new Vector2(particle.Size * OverLife.At(SizesOverLife, particle.Age));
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

    // How they start, fly and end.

    internal void Advance(float seconds)
    {
        if (!IsPlaying && Count == 0)
            return;
        if (IsPlaying)
            Emit(seconds);
        Fly(seconds);
        Reshape(Count);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        ParticleSystems.Join(this);
        dice = ParticleSystems.NextDice();
        if (PlaysAtOnce)
            Begin();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        ParticleSystems.Leave(this);
        IsPlaying = false;
        Count = 0;
    }

    void Begin()
    {
        if (!IsRunning)
            return;
        // They start with this frame's animations: by then their object is where it should be.
        (IsPlaying, isBurstDue) = (true, true);
        (elapsed, due) = (0, 0);
    }

    void Emit(float seconds)
    {
        if (isBurstDue)
            Emit(Burst);
        isBurstDue = false;
        elapsed += seconds;
        due += Rate * seconds;
        Emit((int)due);
        due -= (int)due;
        if (elapsed < Duration)
            return;
        if (Loops)
            Begin();
        else
            IsPlaying = false;
    }

    void Start()
    {
        if (Count == particles.Length)
            Array.Resize(ref particles, Math.Max(16, 2 * Count));
        var place = Area * new Vector3(Dice() - 0.5f, Dice() - 0.5f, Transform.IsOnCanvas ? 0 : Dice() - 0.5f);
        var way = Way() * Speed.At(Dice());
        particles[Count++] = new Particle
        {
            Position = StaysInWorld ? Transform.ToWorld(place) : place,
            Velocity = StaysInWorld ? Vector3.Transform(way, Transform.Rotation) : way,
            Axis = Vector3.Normalize(new Vector3(Dice() - 0.5f, Dice() - 0.5f, Dice() - 0.51f)),
            Turn = Spin == default ? 0 : Dice() * MathF.Tau,
            Spin = float.DegreesToRadians(Spin.At(Dice())),
            Size = Size.At(Dice()),
            Color = Colors.Length == 0 ? Color.White : Colors[(int)(Dice() * Colors.Length)],
            Aging = 1 / MathF.Max(Life.At(Dice()), 0.001f),
        };
    }

    void Fly(float seconds)
    {
        var kept = 0;
        var slowed = MathF.Exp(-Drag * seconds);
        var bounds = Bounds.Empty;
        for (var i = 0; i < Count; i++)
        {
            var particle = particles[i];
            particle.Age += particle.Aging * seconds;
            if (particle.Age >= 1)
                continue;
            particle.Velocity = particle.Velocity * slowed - new Vector3(0, Gravity * seconds, 0);
            particle.Position += particle.Velocity * seconds;
            particle.Turn += particle.Spin * seconds;
            particles[kept++] = particle;
            bounds = bounds.Include(particle.Position);
        }
        Count = kept;
        flown = bounds.Grow(MathF.Max(Size.From, Size.To));
    }

    // Evenly over the part of a sphere, or of a circle, that the spread leaves open.
    Vector3 Way()
    {
        var open = float.DegreesToRadians(Math.Clamp(Spread, 0, 180));
        if (Transform.IsOnCanvas)
        {
            var (sideways, upwards) = MathF.SinCos(open * (2 * Dice() - 1));
            return new Vector3(sideways, upwards, 0);
        }
        var up = float.Lerp(1, MathF.Cos(open), Dice());
        var aside = MathF.Sqrt(MathF.Max(0, 1 - up * up));
        var (sin, cos) = MathF.SinCos(Dice() * MathF.Tau);
        return new Vector3(cos * aside, up, sin * aside);
    }

    float Dice()
    {
        dice ^= dice << 13;
        dice ^= dice >> 17;
        dice ^= dice << 5;
        return (dice >> 8) / (float)(1 << 24);
    }
}
