/*
 * Carries particles from birth to end. Enabling joins the list that ParticleSystems runs, which
 * calls Advance with the time passed: it starts new particles, moves them all, then hands the
 * count to Reshape. The living fill the front of the array; Start appends behind them and Fly
 * closes the gaps that the dead leave. Disabling leaves the list and drops them all.
 */
using System.Numerics;

namespace Fairground.Engine;

// How they start, fly and end.
public sealed partial class Particles
{
    Particle[] particles = [];
    float elapsed;
    /// <summary>
    /// The fraction of a particle still owed. At Rate 30 and steps of 0.016 s it grows 0.48, 0.96,
    /// 1.44; then one starts and 0.44 stays.
    /// </summary>
    float due;
    bool isBurstDue;
    Bounds flown;

    // Their own dice: what only looks different may not change what happens in the game.
    uint dice = 1;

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
        // Checked after emitting, so even a Duration of 0 gives the burst and one step's share of
        // Rate.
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
        // Exponential, so that the loss doesn't depend on the frame rate: Drag 1 leaves about 37%
        // after a second, in one step or in sixty.
        var slowed = MathF.Exp(-Drag * seconds);
        var bounds = Bounds.Empty;
        for (var i = 0; i < Count; i++)
        {
            // Works on a copy; kept never passes i, so writing back can't overwrite a particle not
            // yet read.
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
        // The bounds gathered centres only, so the larger starting size is added around them.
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
        // Bands of equal height on a sphere have equal area, so an even height gives even
        // directions. Spread 90 picks heights from 1 to 0, the upper half.
        var up = float.Lerp(1, MathF.Cos(open), Dice());
        var aside = MathF.Sqrt(MathF.Max(0, 1 - up * up));
        var (sin, cos) = MathF.SinCos(Dice() * MathF.Tau);
        return new Vector3(cos * aside, up, sin * aside);
    }

    /// <summary>
    /// A xorshift step, whose state must not be 0 or it would stay there; NextDice sets the lowest
    /// bit for that. The upper 24 bits give 0 up to just below 1, which keeps the index into Colors
    /// in range.
    /// </summary>
    float Dice()
    {
        dice ^= dice << 13;
        dice ^= dice >> 17;
        dice ^= dice << 5;
        return (dice >> 8) / (float)(1 << 24);
    }
}
