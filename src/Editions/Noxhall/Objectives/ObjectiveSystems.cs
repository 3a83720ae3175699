namespace Fairground.Noxhall;

/// <summary>What leads through the objectives of a match.</summary>
static class ObjectiveSystems
{
    public static SceneObject All => new("Objectives") { new DontDestroyScript(), new QuestDispatcher { Quests = QuestTable.All } };
}
