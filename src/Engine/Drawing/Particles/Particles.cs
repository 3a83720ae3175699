using System.Numerics;

namespace Fairground.Engine;

/// <summary>
/// Many small things that fly about: all at once, or in a stream. Under a canvas they are flat and count in its units.
/// </summary>
public sealed partial class Particles : Drawer, ICanvasGuest
{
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
        for (var i = 0; i < count; i++)
            Start();
    }

    /// <summary>All of them are gone at once.</summary>
    public void Clear() => Count = 0;
}
