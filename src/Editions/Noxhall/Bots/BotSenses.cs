using System.Numerics;

namespace Fairground.Noxhall;

/// <summary>
/// Sends the hunter's bot after whoever comes in sight, and to where something was heard, unless he is after somebody already.
/// </summary>
public sealed class BotSenses : BehaviourBase, ISubscriber
{
    /// <summary>Between two looks around.</summary>
    const float LookInterval = 1;

    /// <summary>By night he sees so many metres far for each point of his perception above the least.</summary>
    const float RangeByPoint = 1.4f, LeastPerception = 18;

    /// <summary>Seconds in which he cares about a noise.</summary>
    const float Interest = 14;

    /// <summary>He hears so many metres for each point of his perception.</summary>
    const float RangeByPerception = 2;

    [NotAuthored]
    public string Description { get => nameof(BotSenses); set { } }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.AlertCreatedForBot && parameters.Get<IAlert>() is { } alert)
            alert.OnAlertTransform += Tell;
    }

    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        Repeat(Look, LookInterval, LookInterval);
    }

    static void Look()
    {
        foreach (var (hunter, mind) in Idle())
        {
            var range = RangeByPoint * (hunter.GetSettingValue(SettingName.Perception) - LeastPerception);
            var prey = GameManager!.GetByTeam(0)
                .Where(unit => Vector3.Distance(unit.Transform.Position, hunter.Transform.Position) < range)
                .OrderBy(unit => Vector3.Distance(unit.Transform.Position, hunter.Transform.Position))
                .OfType<IInterestPointAI>().FirstOrDefault(mind.CheckInterestPoint);
            if (prey is not null)
                mind.ExecuteInterest(prey);
        }
    }

    static IEnumerable<(IUnitController Hunter, AINoxhall Mind)> Idle()
    {
        foreach (var hunter in GameManager?.GetByTeam(1) ?? [])
        {
            if (hunter.Transform.Object.Get<AINoxhall>() is { IsRunning: true, IsAfterSomebody: false } mind)
                yield return (hunter, mind);
        }
    }

    void Tell(Transform place)
    {
        // Where his prisoners are he knows.
        if (place.Object.GetAbove<IUnitController>()?.Player is { State: PlayerState.Imprisoned or PlayerState.Dead })
            return;
        foreach (var (hunter, mind) in Idle())
        {
            if (Vector3.Distance(place.Position, hunter.Transform.Position)
                <= RangeByPerception * hunter.GetSettingValue(SettingName.Perception))
                mind.ExecuteInterest(Mark(place.Position));
        }
    }

    InterestPointAI Mark(Vector3 place)
    {
        var noise = new InterestPointAI { TypePoint = PriorityTable.Noise, Team = 1 };
        var mark = new SceneObject("Noise", place) { noise };
        Scenes.Main.Add(mark);
        mark.Destroy(Interest);
        return noise;
    }
}
