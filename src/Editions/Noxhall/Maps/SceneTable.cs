/*
 * Lists the two maps of this edition and binds the shared scene types to its own reference type.
 */
namespace Fairground.Noxhall;

/// <summary>A map: the lobby or a farm.</summary>
public sealed class ReferenceSceneNoxhall : ReferenceSceneBase;

public sealed class ReferenceScenesNoxhall() : ReferenceTable<ReferenceSceneNoxhall>(ReferenceType.Scenes);

/// <inheritdoc cref="ReferenceSceneNoxhall"/>
public sealed class DataSceneNoxhall : DataSceneBase
{
    /// <summary>
    /// Narrows the type for callers; a reference of another kind comes out as null.
    /// </summary>
    public override ReferenceSceneNoxhall? Reference => base.Reference as ReferenceSceneNoxhall;
}

public sealed class DataScenesNoxhall : DataScenesBase<DataSceneNoxhall>;

static class SceneTable
{
    /// <summary>
    /// Constants, because the Template attributes that build these scenes name them too.
    /// </summary>
    public const string Lobby = "Scenes/Lobby", Farm = "Scenes/Farm";

    public static ReferenceScenesNoxhall Table => new()
    {
        ["scenes.lobby"] = new() { Path = Lobby, MapType = MapType.Hangar, Name = "scenes.lobby.name" },
        ["scenes.farm"] = new() { Path = Farm, MapType = MapType.Battle, Name = "scenes.farm.name" },
    };
}
