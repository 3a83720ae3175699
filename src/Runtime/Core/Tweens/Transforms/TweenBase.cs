using System.Numerics;

namespace Fairground.Runtime;

/// <summary>An authored movement: see <see cref="TweenBehaviour"/>.</summary>
public abstract class TweenBase
{
    public bool Use { get; set; }

    public float Time { get; set; } = 0.05f;

    public float Delay { get; set; } = -1;

    /// <summary>Below zero it goes on until it is stopped.</summary>
    public int Cycles { get; set; } = 1;

    public TweenMode Mode { get; set; }

    public Transform? Transform { get; set; }

    /// <summary>At the end of each cycle.</summary>
    public event Action? OnEndTween;

    /// <summary>False when it can't, or shouldn't.</summary>
    public abstract bool Start();

    public virtual void Stop() => Transform?.StopAllTweens();

    protected void OnEndTweenMethod() => OnEndTween?.Invoke();

    protected bool Start(TweenParameter parameter, Vector3 from, Vector3 to)
    {
        if (!Use || Transform is null)
            return false;
        TweenExtensions.Tween(Transform, OnEndTweenMethod, parameter, from, to, Time, Delay, Mode, Cycles, false);
        return true;
    }
}

public sealed class TweenScale : TweenBase
{
    public Vector3 StartValue { get; set; } = Vector3.One;

    public Vector3 TargetValue { get; set; } = new(1.1f);

    /// <summary>Takes the start value before the delay, not after it.</summary>
    public bool SetOnStart { get; set; }

    public override bool Start()
    {
        if (Use && SetOnStart && Transform is not null)
            Transform.LocalScale = StartValue;
        return Start(TweenParameter.Scale, StartValue, TargetValue);
    }
}

public sealed class TweenPosition : TweenBase
{
    public Vector3 StartValue { get; set; } = Vector3.One;

    public Vector3 TargetValue { get; set; } = new(1.1f);

    public override bool Start() => Start(TweenParameter.Position, StartValue, TargetValue);
}

/// <summary>Leads a picture from one colour to the other. It stands still while the game is paused.</summary>
public sealed class TweenColor : TweenBase
{
    string? sequence;

    public Color StartValue { get; set; } = Color.White;

    public Color EndValue { get; set; } = Color.White;

    public Image? Image { get; set; }

    public override bool Start()
    {
        if (!Use || Image is null || BehaviourBase.TweenEngine is not { } engine)
            return false;
        Stop();
        List<string> ways = [Way(0, 1)];
        engine.SetDelay(ways[0], Delay);
        if (Mode == TweenMode.PingPong)
            ways.Add(Way(1, 0));
        engine.OnComplete(ways[^1], OnEndTweenMethod);
        sequence = engine.CreateSequence(ways, Cycles == 0 ? 1 : Cycles);
        engine.SetTarget(sequence, Image);
        return true;

        string Way(float from, float to) =>
            engine.To(() => from, part => Image.Tint = Color.Lerp(StartValue, EndValue, part), to, Time);
    }

    public override void Stop() => BehaviourBase.TweenEngine?.Kill(sequence);
}
