namespace Fairground.Rookmere;

/// <summary>What lets everybody but the player find his way and know what he wants.</summary>
static class MindSystems
{
    public static SceneObject All => new("Minds")
    {
        new NavigationSystemMesh(),
        new NavigationSystem(),
        new ParkedCarsSystem(),
        new NPCLivesSystem(),
        new BotSystem(),
        new GangsSystem { GameConfig = Numbers.Game },
    };
}
