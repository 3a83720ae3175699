namespace Fairground.Shooter;

/// <inheritdoc cref="IImpact"/>
/// <param name="delta">For each number a part of its maximum, drawn from this range: 0.1 to 0.1 adds a tenth.</param>
public abstract class Impact(Settings delta) : IImpact
{
    protected Settings Delta => delta;

    protected Settings Target { get; private set; } = new();

    public virtual void Begin(params object?[] parameters) => Target = parameters.Get<Settings>() ?? new();

    public virtual void Apply()
    {
        var life = Target[SettingName.HP];
        var (isDead, before) = (life.Minimum, life.Current);
        Target.AdditionByPercent(Delta);
        // Whoever has fallen gets better when he comes back, and not while he lies there.
        if (isDead)
            life.Current = before;
    }

    public virtual void End() { }
}

/// <summary>Once and for good.</summary>
public sealed class PermanentChanger(Settings delta) : Impact(delta)
{
    public override void Begin(params object?[] parameters)
    {
        base.Begin(parameters);
        Apply();
        End();
    }

    public override string ToString() => $"{{Permanent changer; delta::{Delta}}}";
}

/// <summary>Again and again.</summary>
/// <param name="timer">Seconds between two times.</param>
/// <param name="count">-1 goes on without end.</param>
public sealed class PeriodicChanger(Settings delta, float timer, int count) : Impact(delta)
{
    const int Endless = -1;

    int left = count;

    public override void Begin(params object?[] parameters)
    {
        base.Begin(parameters);
        parameters.Get<Component>()?.Run(Go());
    }

    public override string ToString() => $"{{Periodic changer; delta::{Delta}; timer::{timer}; count::{left}}}";

    IEnumerator<Wait> Go()
    {
        for (; left is > 0 or Endless; left -= left > 0 ? 1 : 0)
        {
            Apply();
            yield return Wait.Seconds(timer);
        }
        End();
    }
}

/// <summary>For some seconds. Afterwards it takes back what it has given, and nothing that happened meanwhile.</summary>
public sealed class TimerChanger(Settings delta, float timer) : Impact(delta)
{
    readonly Dictionary<SettingName, float> given = [];

    public override void Begin(params object?[] parameters)
    {
        base.Begin(parameters);
        parameters.Get<Component>()?.Run(Go());
    }

    public override void Apply()
    {
        var before = Delta.List.ToDictionary(setting => setting.SettingName, setting => Target.ValueOf(setting.SettingName));
        base.Apply();
        foreach (var (name, value) in before)
            given[name] = given.GetValueOrDefault(name) + Target.ValueOf(name) - value;
    }

    public override void End()
    {
        foreach (var (name, value) in given)
            TakeBack(name, value);
        given.Clear();
    }

    public override string ToString() => $"{{Timer changer; delta::{Delta}; timer::{timer}}}";

    void TakeBack(SettingName name, float value)
    {
        const float leastLife = 1;
        var number = Target[name];
        var wasAlive = name == SettingName.HP && !number.Minimum;
        if (name != SettingName.HP || wasAlive)
            number.Plus(-value);
        // Nobody dies of a bonus that ends.
        if (wasAlive && number.Current < number.Min + leastLife)
            number.Current = number.Min + leastLife;
    }

    // Also when its host is switched off meanwhile.
    IEnumerator<Wait> Go()
    {
        Apply();
        try
        {
            yield return Wait.Seconds(timer);
        }
        finally
        {
            End();
        }
    }
}
