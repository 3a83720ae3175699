namespace Fairground.Rookmere;

/// <summary>Days on which the rules are others.</summary>
static class EventTable
{
    const int Hour = 3600;


    public static ReferenceGameEvents Table => new()
    {
        Delay = 18 * Hour,
        [Records.DayOfForce] = new()
        {
            Name = "events.dayOfForce.name",
            DescriptionKey = "events.dayOfForce.description",
            Icon = "UI/Icons/City/force",
            Settings = new() { [SettingName.Duration] = new(6 * Hour), [SettingName.Count] = new(1) },
        },
        [Records.DayOfSpeed] = new()
        {
            Name = "events.dayOfSpeed.name",
            DescriptionKey = "events.dayOfSpeed.description",
            Icon = "UI/Icons/City/shoe",
            Settings = new() { [SettingName.Duration] = new(6 * Hour), [SettingName.Count] = new(1.25f) },
        },
    };

    [Template("SystemInstantiator/GameEvents")]
    static SceneObject Service() => [new GameEventsSystem()];
}

/// <summary>
/// Begins the next event when its time has come and the player is at home, and opens what only those see who know the game.
/// </summary>
public sealed class GameEventsSystem : BehaviourBase, ISubscriber
{
    /// <summary>Rounds with lower numbers are weeks, from before the leaderboard of the event went by days.</summary>
    const long FirstDay = 300;

    readonly GameEventManager manager = new();

    string ISubscriber.Description { get => Name; set => Object.Name = value; }

    protected override void OnStart() => this.Hear(StaticType.UI);

    void ISubscriber.Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.ProfileLoaded)
        {
            Records.Gifts.Data?.Subscribe();
            Records.Social.Data?.Subscribe();
            // Today's matches count on, in today's round.
            if (Records.Tops.Data?.GetItem<DataTop>(TopTable.Event) is { RewardedVersion: < FirstDay } top)
                top.RewardedVersion = -1;
        }
        if (message == Message.ProfileLoaded
            || message == Message.RequestPage && parameters.Get<Page>() == Page.Base && Profile is { IsLoaded: true })
            manager.Init();
    }
}
