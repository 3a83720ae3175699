using System.Numerics;

namespace Fairground.Runtime;

/// <summary>
/// Lets a number steer the sources along a curve while they play: the speed of a car, the distance of a hunter. The
/// number named "time" is how much of the sound has been played, from 0 to 1.
/// </summary>
public abstract class SoundNodeCurveParameter : SoundNodeSimple
{
    const string PlayedPart = "time";

    readonly List<Steered> plays = [];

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
        Sources = Output?.Play(position);
        if (Sources is null)
            return null;
        // Each play has a way along the curve of its own: what fades away still does when the next one begins.
        var play = new Steered([.. Sources], DefaultParameter);
        plays.Add(play);
        Coroutines?.StartStaticCoroutine(play, Steer(play));
        return Sources;
    }

    public override void UpdateParameter(string id, float value)
    {
        base.UpdateParameter(id, value);
        if (id != Id)
            return;
        foreach (var play in plays)
        {
            var haste = play.Parameter < value ? LerpUp : LerpDown;
            play.Parameter = float.Lerp(play.Parameter, value, Math.Clamp(Time.UnscaledDelta * haste, 0, 1));
        }
    }

    protected abstract void ApplyParameter(SoundSource source, float value);

    IEnumerator<Wait> Steer(Steered play)
    {
        for (var timer = 0f; play.Sources.Count > 0; timer += Time.UnscaledDelta)
        {
            foreach (var source in play.Sources)
            {
                if (Id == PlayedPart)
                    play.Parameter = source.Clip is { Length: > 0 } clip ? Math.Clamp(timer / clip.Length, 0, 1) : 1;
                ApplyParameter(source, Curve.At(play.Parameter) + Additional);
            }
            yield return Wait.Frame;
            play.Sources.RemoveAll(IsOver);
        }
        plays.Remove(play);
    }

    sealed class Steered(List<SoundSource> sources, float parameter)
    {
        public List<SoundSource> Sources => sources;

        /// <summary>Where the number is for this play.</summary>
        public float Parameter { get; set; } = parameter;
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
