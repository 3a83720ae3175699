using System.Numerics;

namespace Fairground.Runtime;

/// <summary>
/// Lets a number steer the sources along a curve while they play: the speed of a car, the distance of a hunter. The
/// number named "time" is how much of the sound has been played, from 0 to 1.
/// </summary>
public abstract class SoundNodeCurveParameter : SoundNodeSimple
{
    const string PlayedPart = "time";

    Routine? routine;
    float parameter;

    /// <summary>The name of the number.</summary>
    public string Id { get; set; } = PlayedPart;

    public Curve Curve { get; set; } = [];

    /// <summary>How fast a greater number is followed, in parts of the way a second.</summary>
    public float LerpUp { get; set; } = 10000;

    /// <summary>The same for a smaller one.</summary>
    public float LerpDown { get; set; } = 5;

    /// <summary>Added to the curve.</summary>
    public float Additional { get; set; }

    /// <summary>Where the number is at each beginning.</summary>
    public float DefaultParameter { get; set; }

    public override List<SoundSource>? Play(Vector3 position)
    {
        parameter = DefaultParameter;
        Sources = Output?.Play(position);
        routine?.Stop();
        if (Sources is null)
            return null;
        foreach (var source in Sources)
            ApplyParameter(source, Curve.At(0) + Additional);
        routine = Run(Follow(Sources));
        return Sources;
    }

    public override void UpdateParameter(string id, float value)
    {
        base.UpdateParameter(id, value);
        if (id != Id)
            return;
        var haste = parameter < value ? LerpUp : LerpDown;
        parameter = float.Lerp(parameter, value, Math.Clamp(Time.UnscaledDelta * haste, 0, 1));
    }

    public override void Stop(params object?[] parameters)
    {
        base.Stop(parameters);
        routine?.Stop();
    }

    protected abstract void ApplyParameter(SoundSource source, float value);

    IEnumerator<Wait> Follow(List<SoundSource> sources)
    {
        for (var timer = 0f; ; timer += Time.UnscaledDelta)
        {
            for (var i = 0; i < sources.Count; i++)
            {
                var source = sources[i];
                if (!source.IsAlive())
                    continue;
                if (Id == PlayedPart)
                    parameter = source.Clip is { Length: > 0 } clip ? Math.Clamp(timer / clip.Length, 0, 1) : 1;
                ApplyParameter(source, Curve.At(parameter) + Additional);
            }
            yield return Wait.Frame;
        }
    }
}

public sealed class SoundNodePitchParameter : SoundNodeCurveParameter
{
    protected override void ApplyParameter(SoundSource source, float value) => source.Pitch = value;
}

public sealed class SoundNodeVolumeParameter : SoundNodeCurveParameter
{
    protected override void ApplyParameter(SoundSource source, float value) => source.Volume = value;
}
