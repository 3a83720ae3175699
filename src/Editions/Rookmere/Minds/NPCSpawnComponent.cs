namespace Fairground.Rookmere;

/// <summary>One of the townspeople begins here. Gangs take their members' looks from one too.</summary>
public sealed class NPCSpawnComponent : MultipleComponentBase<NPCSpawnComponent>
{
    /// <summary>The place of the outfit in the table of units.</summary>
    public int Skin { get; set; }
}
