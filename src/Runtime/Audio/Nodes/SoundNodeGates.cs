using System.Numerics;

namespace Fairground.Runtime;

/// <summary>Plays its output only when something is so.</summary>
public abstract class SoundNodeGate : SoundNodeSimple
{
    public override List<SoundSource>? Play(Vector3 position)
    {
        if (Output is null)
        {
            Log.Error($"{Name} sound event is null!", this);
            return null;
        }
        return Sources = IsOpen(position) ? Output.Play(position) : null;
    }

    protected abstract bool IsOpen(Vector3 position);
}

/// <summary>Is heard only now and then. No game uses it yet.</summary>
public sealed class SoundNodeProbability : SoundNodeGate
{
    /// <summary>From 0 to 1.</summary>
    public float Probability { get; set; } = 1;

    protected override bool IsOpen(Vector3 position) => Chance.Range(0f, 1f) <= Probability;
}

/// <summary>What is too far away to be heard isn't even begun. No game uses it yet.</summary>
public sealed class SoundNodeListenerDistance : SoundNodeGate
{
    public float Distance { get; set; } = 50;

    /// <summary>Looked for when it isn't set.</summary>
    public SoundListener? Listener { get; set; }

    protected override bool IsOpen(Vector3 position)
    {
        Listener = Listener.Alive() ?? Scenes.First<SoundListener>();
        if (Listener is not null)
            return Vector3.DistanceSquared(position, Listener.Transform.Position) <= Distance * Distance;
        Log.Error($"{Name} listener is null!", this);
        return false;
    }
}

/// <summary>For what happens in heaps: one sound stands for all that would begin at nearly the same time.</summary>
public sealed class SoundNodeTimeAccess : SoundNodeGate
{
    double lastTime;

    /// <summary>The least seconds between two plays.</summary>
    public float TimeAccess { get; set; } = 0.125f;

    protected override bool IsOpen(Vector3 position)
    {
        var now = ExtensionsBase.CurrentTime;
        // A clock that was set back keeps nothing silent.
        if (Math.Abs(now - lastTime) < TimeAccess)
            return false;
        lastTime = now;
        return true;
    }
}
