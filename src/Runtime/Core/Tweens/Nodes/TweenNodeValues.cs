using System.Numerics;

namespace Fairground.Runtime;

/// <summary>
/// Hands out a value each frame, the first inside the call that plays it. One node plays once at a time.
/// No game uses it yet.
/// </summary>
public abstract class TweenNodeValue : TweenNodeSimple
{
    public float Time { get; set; } = 1;

    public sealed override List<TweenNodeBase> Play(params object?[] parameters)
    {
        var started = base.Play(parameters);
        Coroutines?.StartStaticCoroutine(this, Steps());
        return started;
    }

    private protected abstract void HandOut(float progress);

    IEnumerator<Wait> Steps()
    {
        for (var current = 0f; current < Time; current += Engine.Time.Delta)
        {
            HandOut(current / Time);
            yield return Wait.Frame;
        }
        HandOut(1);
        End();
    }
}

/// <summary>No game uses it yet.</summary>
public sealed class TweenNodeFloat : TweenNodeValue
{
    public SceneEvent<float> FloatEvent { get; } = new();

    /// <summary>What the value is after each part of the time.</summary>
    public Func<float, float> Curve { get; set; } = static progress => progress;

    private protected override void HandOut(float progress) => FloatEvent.Raise(this, Curve(progress));
}

/// <summary>No game uses it yet.</summary>
public sealed class TweenNodeVector3 : TweenNodeValue
{
    public SceneEvent<Vector3> Vector3Event { get; } = new();

    public Vector3 From { get; set; }

    public Vector3 To { get; set; }

    private protected override void HandOut(float progress) => Vector3Event.Raise(this, Vector3.Lerp(From, To, progress));
}
