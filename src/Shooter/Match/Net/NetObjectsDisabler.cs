namespace Fairground.Shooter;

/// <summary>Shows of a unit what its player sees of himself, or what the others see of him.</summary>
public sealed class NetObjectsDisabler : Component
{
    /// <summary>Only on the player's own unit.</summary>
    public List<SceneObject> MineObjects { get; } = [];

    /// <summary>Only on all other units.</summary>
    public List<SceneObject> OtherObjects { get; } = [];

    /// <summary>Once it is known who steers the unit.</summary>
    public void Init()
    {
        if (Get<IUnitController>() is not { } unit)
            return;
        var brain = (unit as UnitControllerBase)?.AI;
        var isMine = unit.IsMine && brain is null;
        MineObjects.ForEach(thing => thing.Active = isMine);
        OtherObjects.ForEach(thing => thing.Active = !isMine);
        Object.SetLayer(isMine ? UnitLayers.LocalPlayer : UnitLayers.RemotePlayer);
        Object.Name += isMine ? "[MINE]" : brain is { Main: true } ? "[AI]" : "[REMOTE]";
    }
}
