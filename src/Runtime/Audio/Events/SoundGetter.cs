using System.Numerics;

namespace Fairground.Runtime;

/// <summary>
/// The address of a designed sound: a container in the resources and a name in it. Windows, cars and music have one
/// each for what they play.
/// </summary>
public sealed class SoundGetter
{
    SoundNodeBase? container;

    public SoundGetter() { }

    /// <summary>A sound outside of all containers.</summary>
    public SoundGetter(SoundNodeBase soundEvent) =>
        SoundEvent = soundEvent.Object is null ? SoundNodePlay.Of("sound", soundEvent) : soundEvent;

    public SoundGetter(string containerPath, string soundId) => (ContainerPath, SoundId) = (containerPath, soundId);

    public string PathToContainers { get; set; } = "Sounds/Containers/";

    public string ContainerPath { get; set; } = "sounds.containers.main";

    public string SoundId { get; set; } = "";

    /// <summary>Logs each play and stop.</summary>
    public bool Debug { get; set; }

    /// <summary>Played when no container can be loaded.</summary>
    public SoundNodeBase? SoundEvent { get; set; }

    /// <summary>A living sound that belongs to this getter alone.</summary>
    [NotAuthored]
    public SoundNodeBase? Playing { get; set; }

    public string FullPath => PathToContainers + ContainerPath;

    public bool IsEmpty => SoundEvent is null && (SoundId.Length == 0 || FullPath.Length == 0);

    public SoundNodeBase? Container => container ??= BehaviourBase.ResourcesLoader?.Load<SoundNodeBase>(FullPath);

    public List<SoundSource>? Play(Transform? transform, Vector3 position)
    {
        if (Debug)
            Log.Told($"Play sound '{SoundId}' from container '{FullPath}'");
        if (SoundEvent is not null && !Playing.IsThere() && Container is null)
            Playing = SoundEvent.CopyBelow(transform, "(SoundGetter)");
        return (Playing.Alive() ?? Container)?.Play(SoundId, transform, position);
    }

    public void Stop()
    {
        if (Debug)
            Log.Told($"Stop sound '{SoundId}' from container '{FullPath}'");
        if (Playing.Alive() is { } playing)
        {
            playing.Stop();
            playing.Object.Destroy();
            Playing = null;
        }
        else if (HasContainer)
        {
            Container!.Stop(SoundId);
        }
    }

    /// <summary>Steers the sound while it plays; see <see cref="SoundNodeCurveParameter"/>.</summary>
    public void UpdateParameter(string id, float value)
    {
        if (Playing.Alive() is { } playing)
            playing.UpdateParameter(id, value);
        else if (HasContainer)
            Container!.UpdateParameter(SoundId, id, value);
    }

    /// <summary>From now on somebody else looks after that source: a stop of the sound doesn't reach it.</summary>
    internal void Forget(SoundSource source) => (Playing.Alive() ?? Container)?.Forget(source);

    bool HasContainer
    {
        get
        {
            if (Container is null)
                Log.Error($"Container is null, {FullPath}");
            return Container is not null;
        }
    }

    public override string ToString() => $"{FullPath}=>{SoundId}";
}
