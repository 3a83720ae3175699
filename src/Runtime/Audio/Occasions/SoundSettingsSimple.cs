/*
 * Answers a SoundRequest message or a direct call by starting the rows of Selectors that have the
 * wanted target. Every request ends in PlayAll, which plays a row at once or leaves it to
 * PlayLater. The Player handed along decides whether the row's own pause and chance count.
 */
using System.Numerics;

namespace Fairground.Runtime;

/// <summary>The sounds of a thing: its shots, steps and hits. Whoever has it among its subscribers can ask for them.</summary>
public sealed class SoundSettingsSimple : BehaviourBase, ISoundSettings
{
    delegate void Player(SoundPositioner positioner, ISounds sounds, Vector3 position);

    Dictionary<EffectTarget, List<SoundPositioner>>? positioners;

    public List<SoundPositioner> Selectors { get; } = [];

    [NotAuthored]
    public string Description { get => $"[SoundSettingsSimple] {Name}"; set => Object.Name = value; }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.SoundRequest)
            Play(parameters.Get<EffectTarget>());
    }

    public void Play(EffectTarget target) => Play(target, Transform.Position);

    public void Play(EffectTarget target, Vector3 position) =>
        PlayAll(target, position, static (positioner, sounds, place) => positioner.Play(sounds, place));

    /// <summary>Each time and whatever the chance, heard as if it were everywhere.</summary>
    public void PlayGlobal(EffectTarget target) =>
        PlayAll(target, Vector3.Zero, static (positioner, sounds, place) => positioner.PlayAlways(sounds, place));

    void PlayAll(EffectTarget target, Vector3 position, Player play)
    {
        // Grouped once, at the first request: later changes to Selectors or to a row's target have
        // no effect here.
        positioners ??= Selectors.GroupBy(selector => selector.Target).ToDictionary(same => same.Key, same => same.ToList());
        if (Sounds is not { } sounds || !positioners.TryGetValue(target, out var rows))
            return;
        foreach (var positioner in rows)
        {
            // Pause and chance are judged after the delay. With Delay 0.5 and Offset 0.25, Play
            // requests at 0 and 0.1 come due at 0.5 and 0.6, so the second is dropped.
            if (positioner.Delay == 0)
                play(positioner, sounds, position);
            else
                Run(PlayLater(positioner, position, play));
        }
    }

    static IEnumerator<Wait> PlayLater(SoundPositioner positioner, Vector3 position, Player play)
    {
        yield return Wait.Seconds(positioner.Delay);
        // Read anew, as the service may have gone during the wait.
        if (Sounds is { } sounds)
            play(positioner, sounds, position);
    }
}
