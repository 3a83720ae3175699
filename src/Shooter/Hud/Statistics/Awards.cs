/*
 * Turns the statistics of a finished match into experience and credits. It hears Statistics, whose
 * Result message carries the list of items; if that message asks for calculation,
 * CalculateResultParams pays the profile and appends both sums to the list. Reaction then sends
 * Result on with the items, from which WindowResult fills its rows.
 */
namespace Fairground.Shooter;

/// <summary>What one unit of a statistic pays.</summary>
[Shared]
public sealed record AwardParameter(StatisticParameter ParameterType, int Experience, int Credits);

/// <summary>Pays for what the player has done in a match, and says how much.</summary>
public sealed class Awards : StaticBehaviour
{
    /// <summary>One for each statistic that pays.</summary>
    public List<AwardParameter> Parameters { get; } = [];

    public override StaticType StaticType => StaticType.Awards;

    [NotAuthored]
    public override string Description { get => $"[Awards] {Name}"; set => Object.Name = value; }

    public override void Reaction(Message message, params object?[] parameters)
    {
        if (message != Message.Result || parameters.Get<List<StatisticItem>>() is not { } items)
            return;
        var calculate = parameters.Get<bool>();
        if (calculate)
            CalculateResultParams(items);
        // It goes out without calculation too, and must come after it, or the list would lack both
        // sums.
        Event(Message.Result, calculate, parameters.Get<BattleResult>(), items, parameters.Get<ResultContext>());
    }

    protected override void OnStart() => this.Hear(StaticType.Statistics);

    void CalculateResultParams(List<StatisticItem> items)
    {
        var (experience, credits) = (0, 0);
        foreach (var item in items)
        {
            if (Parameters.Find(award => award.ParameterType == item.Parameter) is not { } award)
                continue;
            // The cast drops the fraction before multiplying: 12.7 metres at 2 apiece pay 24.
            experience += award.Experience * (int)item.Value;
            credits += award.Credits * (int)item.Value;
        }
        if (StaticType.Profile.Instance<IProfile>() is { } profile)
        {
            profile.AddExpa(experience);
            profile.Credits += credits;
        }
        // The sums join the list only after the loop, since adding to it inside would make the
        // foreach throw.
        items.Add(new(StatisticParameter.Experience, experience));
        items.Add(new(StatisticParameter.Credits, credits));
    }
}
