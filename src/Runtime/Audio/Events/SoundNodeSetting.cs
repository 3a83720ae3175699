using System.Numerics;

namespace Fairground.Runtime;

/// <summary>One designed sound of a container. All who play it there share one living copy.</summary>
public sealed class SoundNodeSetting
{
    public SoundNodeSetting() { }

    public SoundNodeSetting(string id, SoundNodeBase first) => (Id, SoundEvent) = (id, SoundNodePlay.Of(id, first));

    public string Id { get; set; } = "";

    public SoundNodePlay? SoundEvent { get; set; }

    /// <summary>
    /// The living copy, from the first play until the sound is stopped. Who needs one of his own, as a car its
    /// engine, takes it away and leaves null: the next one who plays gets another.
    /// </summary>
    [NotAuthored]
    public SoundNodePlay? Playing { get; set; }

    public List<SoundSource>? Play(Transform? transform, Vector3 position) => Begin(transform)?.Play(position);

    public List<SoundSource>? Play(string id, Transform? transform, Vector3 position) =>
        Begin(transform)?.Play(id, transform, position);

    public void Stop(params object?[] parameters)
    {
        if (Playing.Alive() is not { } playing)
            return;
        playing.Stop(parameters);
        playing.Object.Destroy();
        Playing = null;
    }

    public void UpdateParameter(string id, float value) => Playing.Alive()?.UpdateParameter(id, value);

    SoundNodePlay? Begin(Transform? transform)
    {
        if (!Playing.IsThere())
            Playing = SoundEvent?.CopyBelow(transform, "(SoundContainer)");
        return Playing;
    }
}
