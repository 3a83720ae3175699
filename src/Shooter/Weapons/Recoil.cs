namespace Fairground.Shooter;

/// <summary>How far a shot has thrown the view up: it rises at once, and sinks back slowly.</summary>
public sealed class Recoil
{
    /// <summary>It rises so many times as fast as it sinks.</summary>
    const float Weight = 3;

    Routine? routine;

    /// <summary>How far up it goes.</summary>
    public float Power { get; private set; } = 5;

    /// <summary>A second, while it rises.</summary>
    public float Speed { get; set; } = 30;

    public float Value { get; private set; }

    /// <param name="host">It lasts no longer than this.</param>
    public void Start(Component host, float power)
    {
        Power = power;
        routine?.Stop();
        routine = host.Run(Kick());
    }

    IEnumerator<Wait> Kick()
    {
        for (; Value < Power; Value += Time.Delta * Speed)
            yield return Wait.Frame;
        for (Value = Power; Value > 0; Value -= Time.Delta * Speed / Weight)
            yield return Wait.Frame;
        Value = 0;
    }
}
