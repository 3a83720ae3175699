using System.Numerics;

namespace Fairground.World;

/// <summary>
/// Knows who takes part in the match, and whom of them the player is. What else there is to a match is up to the game: it
/// derives its own.
/// </summary>
public class GameManager : StaticBehaviour, IGameManager
{
    /// <summary>One aims at nobody who is farther away.</summary>
    const float Reach = 60;

    readonly List<IUnitController> units = [];

    /// <summary>Several machines play together.</summary>
    public bool Multiplayer { get; set; }

    public IReadOnlyList<IUnitController> Units => Living;

    [NotAuthored]
    public IUnitController? Current { get => field.Alive(); set; }

    public override StaticType StaticType => StaticType.GameManager;

    public Transform? CurrentTransform => Current?.Transform;

    public virtual float SessionLength => 0;

    public virtual IPlayer? Me => null;

    public virtual int GetPosition(IPlayer player) => -1;

    public virtual SceneObject? GetNearBonus(Vector3 position) => null;

    public virtual int GetEffect(int team) => -1;

    public virtual void AddPlayer(SceneObject player) { }

    public virtual Color GetColor(int team) => Color.White;

    public virtual void RemoveBonus(SceneObject bonus) { }

    public virtual void RotateCamera(float degree, float deltaTime, bool force) { }

    public virtual void RemovePlayer(SceneObject player) { }

    public virtual Material? GetMaterial(int team) => null;

    public virtual IUnitController? PrepareToBattle(SceneObject unit, string dataUnitId, bool isMe, int team) => null;

    public virtual void SetActionSphere(SceneObject unit, string dataUnitId, int team, float radius) { }

    public virtual void AddController(IUnitController unit) => units.Add(unit);

    public virtual int GetCount() => Living.Count;

    public virtual void End(bool win) { }

    public void RemoveController(IUnitController unit) => units.Remove(unit);

    public IReadOnlyList<IUnitController> GetByTeam(long team) => Living.FindAll(unit => unit.Team == team);

    /// <summary>The player's unit is this one from now on.</summary>
    public void SetCurrent(IUnitController controller)
    {
        Current = controller;
        Log.Told($"Set current: [{controller.Name}]", controller.Transform);
        Event(Message.Choose, controller, controller.Transform);
    }

    /// <inheritdoc cref="SetCurrent(IUnitController)"/>
    public void SetCurrent(Transform transform)
    {
        if (transform.Object.Get<IUnitController>() is { } controller)
            SetCurrent(controller);
    }

    /// <summary>The other unit that lies most nearly straight ahead.</summary>
    public IUnitController? GetAngleTech(IUnitController unit)
    {
        var (from, forward) = (unit.Transform.Position, unit.Transform.Forward);
        IUnitController? best = null;
        var bestAngle = 360f;
        foreach (var other in Living)
        {
            if (other == unit || Vector3.Distance(other.Transform.Position, from) > Reach)
                continue;
            var angle = Angle(other.Transform.Position - from, forward);
            if (angle < bestAngle)
                (best, bestAngle) = (other, angle);
        }
        return best;
    }

    /// <summary>The nearest other unit, however far it is.</summary>
    public IUnitController? GetNearTech(IUnitController unit)
    {
        IUnitController? nearest = null;
        foreach (var other in Living)
        {
            if (other != unit && (nearest is null || DistanceTo(other) < DistanceTo(nearest)))
                nearest = other;
        }
        return nearest;

        float DistanceTo(IUnitController other) => Vector3.DistanceSquared(other.Transform.Position, unit.Transform.Position);
    }

    List<IUnitController> Living
    {
        get
        {
            units.RemoveAll(static unit => !unit.IsAlive());
            return units;
        }
    }

    // Who stands in the very same place is straight ahead.
    static float Angle(Vector3 way, Vector3 forward) =>
        way == Vector3.Zero ? 0 : float.RadiansToDegrees(MathF.Acos(Math.Clamp(Vector3.Dot(Vector3.Normalize(way), forward), -1, 1)));

    [MustCallBase]
    protected override void OnStart() => this.Hear(StaticType.UI);
}
