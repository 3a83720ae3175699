namespace Fairground.Valdren.Tests;

/// <summary>
/// Plays as people do: it sees what a tap would do, aims for the middle of the good moments, and its finger is late or
/// early by some hundredths of a second.
/// </summary>
sealed class Bot(int seed)
{
    /// <summary>How far it looks ahead, how soon it can act, and by how much its finger misses the moment. All in seconds.</summary>
    const float Sight = 1.1f, Reaction = 0.09f, Hand = 0.05f;

    /// <summary>Moments that it compares, and the time between them. A second tap comes soon after the first.</summary>
    const int Moments = 15;
    const float Between = 0.07f, Second = 0.17f;

    /// <summary>Anything below is as good as dead.</summary>
    const float Lost = -3;

    readonly Random random = new(seed);
    readonly Queue<float> taps = new();
    float thinkAt;

    /// <summary>Whether to tap before this step.</summary>
    public bool Taps(Battle battle)
    {
        if (taps.Count == 0 && battle.Time >= thinkAt && battle.Hero.State != HeroState.Thrown)
            Think(battle);
        if (taps.Count == 0 || taps.Peek() > battle.Time)
            return false;
        taps.Dequeue();
        thinkAt = battle.Time + 0.12f;
        return true;
    }

    /// <summary>Whether a tap, or two, at some moment from now on still saves him.</summary>
    public static bool HasWayOut(Battle battle, float notice)
    {
        if (Value(battle, []) > Lost)
            return true;
        for (var wait = 0.24f; wait < notice; wait += 0.04f)
        {
            if (Value(battle, [wait]) > Lost || Value(battle, [wait, wait + Second]) > Lost)
                return true;
        }
        return false;
    }

    void Think(Battle battle)
    {
        thinkAt = battle.Time + 0.08f;
        Span<float> one = stackalloc float[Moments], two = stackalloc float[Moments];
        for (var i = 0; i < Moments; i++)
        {
            var wait = Reaction + i * Between;
            one[i] = Value(battle, [wait]);
            two[i] = Value(battle, [wait, wait + Second]) - 0.3f;
        }
        var (oneValue, oneAt) = Middle(one);
        var (twoValue, twoAt) = Middle(two);
        if (Math.Max(oneValue, twoValue) <= Value(battle, []) + 0.1f)
            return;
        var at = battle.Time + Reaction + (twoValue > oneValue ? twoAt : oneAt) * Between + Slip();
        taps.Enqueue(at);
        if (twoValue > oneValue)
            taps.Enqueue(at + Second + Slip() / 2);
    }

    float Slip() => Hand * 2 * (random.NextSingle() + random.NextSingle() + random.NextSingle() - 1.5f);

    // The middle of the first stretch of moments that are all about as good as the best one; sooner is better.
    static (float Value, int At) Middle(Span<float> values)
    {
        var best = float.MinValue;
        for (var i = 0; i < values.Length; i++)
            best = Math.Max(best, values[i] -= i * 0.03f);
        var first = 0;
        while (values[first] < best - 0.12f)
            first++;
        var last = first;
        while (last + 1 < values.Length && last - first < 5 && values[last + 1] >= values[first] - 0.2f)
            last++;
        return (best, (first + last) / 2);
    }

    /// <summary>What comes of taps after so many seconds.</summary>
    static float Value(Battle battle, ReadOnlySpan<float> waits)
    {
        var trial = battle.Copy();
        var end = battle.Time + Sight + (waits.Length > 0 ? waits[0] : 0);
        var next = 0;
        while (trial.Time < end && !trial.IsOver)
        {
            if (next < waits.Length && trial.Time >= battle.Time + waits[next])
            {
                trial.Tap();
                next++;
            }
            trial.Advance();
        }
        var (hero, before) = (trial.Hero, battle.Hero);
        if (hero.State == HeroState.Dead || hero.HasShield != before.HasShield)
            return -5;
        if (trial.IsWon)
            return 9;
        var isFalling = hero.Y < trial.Course.TopNear(hero.Last) - 2;
        return hero.Best - before.Best + 0.3f * (hero.Last - before.Last) + 1.2f * (Health(battle) - Health(trial))
            + 0.3f * (trial.CoinsTaken - battle.CoinsTaken) + 2.5f * (ChestsLeft(battle) - ChestsLeft(trial)) - (isFalling ? 4 : 0);
    }

    static int ChestsLeft(Battle battle)
    {
        var count = 0;
        foreach (ref readonly var foe in battle.Foes.AsSpan())
            count += foe.Kind.IsChest && foe.State != FoeState.Dead ? 1 : 0;
        return count;
    }

    static int Health(Battle battle)
    {
        var sum = 0;
        foreach (ref readonly var foe in battle.Foes.AsSpan())
            sum += foe.State == FoeState.Dead || foe.Kind.IsChest ? 0 : foe.Health;
        return sum;
    }
}
