/*
 * Hears the connector from its start on, and answers CreateRoom by having it spawn MaxBotsCount
 * bots with a team, one after another.
 */
namespace Fairground.Tarnvey;

/// <summary>Fills a new room with bots. Each draws his weapon by lot.</summary>
public sealed class AIDispatcherTarnvey : AIDispatcherBase
{
    public int MaxBotsCount { get; set; } = 5;

    static DataWeapons? Weapons => Records.Weapons.Data;

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        if (message == Message.CreateRoom)
            Fill();
    }

    protected override void OnStart() => this.Hear(StaticType.Connector);

    void Fill()
    {
        for (var i = 0; i < MaxBotsCount; i++)
        {
            // The weapon is asked for anew on each pass; without weapon data the id is empty.
            var bot = StaticType.Connector.Instance<IConnector>()?.SpawnWithTeam(ai: true, Weapons?.Random?.Id ?? "");
            bot?.GetOrAdd<ColliderInfo>().Init();
        }
    }
}
