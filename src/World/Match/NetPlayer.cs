/*
 * Answers neutrally what the kinds of participants need not decide: weapon 0, a look point at the
 * origin, no sync, and stats and messages that are dropped. Derived classes must say who the
 * player is and whose, and may override IsLocal and Sync.
 */
using System.Numerics;

namespace Fairground.World;

/// <summary>What both kinds of participants have in common.</summary>
public abstract class NetPlayer : Component, INetPlayer
{
    public Subscribers Subscribers { get; } = new();

    /// <summary>What moves the unit.</summary>
    public IUnitController? Controller => field ??= Get<IUnitController>();

    public abstract bool IsMine { get; }

    public virtual bool IsLocal => true;

    public abstract int PlayerID { get; set; }

    public abstract int TeamID { get; set; }

    public int WeaponId => 0;

    public abstract string NickName { get; }

    public Vector3 LookPoint => Vector3.Zero;

    public virtual ISync? Sync => null;

    /// <summary>
    /// A name assigned through the interface is dropped, so the object keeps its own.
    /// </summary>
    string ISender.Description { get => description; set { } }

    string ISubscriber.Description { get => description; set { } }

    const string description = "[StaticPattern] ";

    public void SetStats(StatisticParameter parameter, float delta) { }

    public void Reaction(Message message, params object?[] parameters) { }
}
