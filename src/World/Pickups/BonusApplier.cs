namespace Fairground.World;

/// <summary>The timed bonuses of one actor: one of each name, which begins anew when it is started again.</summary>
public sealed class BonusApplier
{
    /// <summary>Those that change a table of numbers.</summary>
    static readonly HashSet<string> settings =
    [
        "adrenaline", "concentration", "fear", "frighten", "healing", "hunting", "lastManStanding", "lastManStandingPenalty",
        "miniGameAlert", "miniGameAlertMan", "miniGameCage", "miniGameCageDamage", "miniGameInspiration", "miniGamePursuit", "picklock",
        "rage", "respawn", "sprint",
    ];

    readonly OrderedDictionary<string, TimeBonusLogic> bonuses = [];

    public IBonusActor? BonusActor { get; set; }

    /// <summary>At least one of them runs.</summary>
    public bool IsActive
    {
        get
        {
            foreach (var bonus in bonuses.Values)
            {
                if (bonus.Active)
                    return true;
            }
            return false;
        }
    }

    /// <summary>Null for a name that nobody knows.</summary>
    public TimeBonusLogic? StartBonus(string name, params object?[] parameters)
    {
        if (!bonuses.TryGetValue(name, out var bonus))
        {
            if (Make(name) is not { } made)
            {
                Log.Error($"There is no timed bonus '{name}'.");
                return null;
            }
            (bonus = made).Sprite = parameters.Get<Picture>();
            bonuses.Add(name, bonus);
        }
        bonus.Stop(BonusActor);
        bonus.Start(BonusActor, parameters);
        return bonus;
    }

    public TimeBonusLogic? GetBonus(string name) => bonuses.GetValueOrDefault(name);

    public void TryStopBonus(string name, IBonusActor? actor) => GetBonus(name)?.Stop(actor);

    public void Stop()
    {
        // The end of one can be the beginning of another.
        for (var i = 0; i < bonuses.Count; i++)
            bonuses.GetAt(i).Value.Stop(BonusActor);
    }

    static TimeBonusLogic? Make(string name) => name switch
    {
        "magnet" => new TimeBonusMagnet(),
        "radius" => new TimeBonusRadius(),
        "speed" => new TimeBonusSpeed(),
        "x2" => new TimeBonusX2(),
        "shield" => new TimeBonusShield(),
        _ => name.StartsWith("settings.", StringComparison.Ordinal) && settings.Contains(name["settings.".Length..])
            ? new TimeBonusSettings()
            : null,
    };
}
