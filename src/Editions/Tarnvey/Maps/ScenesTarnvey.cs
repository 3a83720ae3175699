namespace Fairground.Tarnvey;

/// <summary>
/// Names the map of a battle, and says when it is there. It opens none: maps are added to the scene that always stands, and
/// taken away again, by whoever leads the match.
/// </summary>
public sealed class ScenesTarnvey : ScenesManager
{
    /// <summary>Without any map that is switched on, one still fights in the town.</summary>
    protected override string GetRandomMap() => base.GetRandomMap() is { Length: > 0 } map ? map : SceneTable.Town;

    protected override void Open(IMapEntity map) => LoadLevel(map.Path);

    protected override SceneLoad? LoadLevelMethod(string path) => null;

    protected override bool IsLevel(Scene scene) => true;

    protected override string PathOf(Scene scene) => scene.Name.ToLowerInvariant();
}
