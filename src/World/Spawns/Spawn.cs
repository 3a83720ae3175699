using System.Numerics;

namespace Fairground.World;

/// <summary>A place where units of a team come into the match. It can be chosen while it is enabled.</summary>
public class Spawn : BehaviourBase, ISpawn
{
    public int Team { get; set; } = -1;

    /// <summary>Another place that has to stay empty when this one is used.</summary>
    public Transform? BanPoint { get; set; }

    [NotAuthored]
    public Vector3 Position { get; private set; }

    [NotAuthored]
    public int SpawmCount { get; set; }

    [MustCallBase]
    protected override void OnWake() => Position = Transform.Position;

    [MustCallBase]
    protected override void OnEnable() => RespawnController?.Register(this);

    [MustCallBase]
    protected override void OnDisable() => RespawnController?.UnRegister(this);
}
