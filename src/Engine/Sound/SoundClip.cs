using System.Collections;

namespace Fairground.Engine;

/// <summary>
/// A sound that can be played: a recipe, worked out on another thread when it is first heard and kept on disk
/// from then on. All sounds come out equally loud; <see cref="Loud"/> says which are meant to be softer.
/// </summary>
[Shared]
public abstract class SoundClip(string name, Loud loud, SoundSpace space) : IEnumerable
{
    volatile Samples? samples;
    Task? preparation;

    public string Name => name;

    public Loud Loud => loud;

    /// <summary>Seconds at normal pitch, the last echo included.</summary>
    public abstract float Length { get; }

    /// <summary>True when it is made to go on without a seam.</summary>
    internal abstract bool IsLoop { get; }

    internal SoundSpace Space => space;

    /// <summary>What can be heard; null until it is prepared.</summary>
    internal Samples? Samples => samples;

    /// <summary>Makes the sound ready ahead of its first use, which would otherwise begin a moment late.</summary>
    public Task Prepare() => preparation ??= Task.Run(Make);

    internal abstract List<Tone> Compose();

    internal virtual Samples Render() => Samples.Of(this);

    void Make()
    {
        try
        {
            samples = Render();
        }
        catch (Exception e)
        {
            Log.Exception(e, this);
        }
    }

    IEnumerator IEnumerable.GetEnumerator() => Compose().GetEnumerator();

    public override string ToString() => name;
}
