using System.Numerics;

namespace Fairground.Runtime;

/// <summary>Gives a thing its own copy of a container, so that two cars don't share one engine.</summary>
public sealed class SoundEventsContainerBehaviour : BehaviourBase
{
    SoundNodeBase? containerPlaying;

    /// <summary>The template.</summary>
    public SoundNodeBase? ContainerTemplate { get; set; }

    public SoundNodeBase? Container => containerPlaying.IsThere()
        ? containerPlaying
        : containerPlaying = ContainerTemplate?.CopyBelow(Transform, "");

    public List<SoundSource>? Play(string id, Transform? transform, Vector3 position) =>
        Container?.Play(id, transform, position);

    /// <summary>Of several names, separated by commas, the first counts.</summary>
    public List<SoundSource>? Play(string id, Vector3 position) => Play(FirstOf(id), null, position);

    /// <inheritdoc cref="Play(string, Vector3)"/>
    public void Play(string id) => Play(FirstOf(id), Transform, Transform.Position);

    public void Stop(string id) => Container?.Stop(id);

    protected override void OnDestroy() => containerPlaying.Alive()?.Stop();

    static string FirstOf(string ids) => ids.Split(',')[0];
}
