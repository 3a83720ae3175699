namespace Fairground.Fusemark;

static class ServerTable
{
    /// <summary>The tables that make a player: with them he goes on from another device.</summary>
    [Template("SystemInstantiator/Server")]
    static SceneObject Service() =>
    [
        new BackendAPI
        {
            Game = ProjectName.Harbolt,
            Senders =
            {
                new("resources", ReferenceType.Resources),
                new("strings", ReferenceType.Strings),
                new("purchases", ReferenceType.Purchases),
                new("units", ReferenceType.Units),
                new("slots", ReferenceType.Slots),
                new("permanentBonuses", ReferenceType.PermatentBonuses),
                new("quests", ReferenceType.Quests),
                new("tutorials", ReferenceType.Tutorials),
            },
        },
    ];
}
