using System.Numerics;

namespace Fairground.Noxhall;

/// <summary>Shows everybody where the boat lies, from when it has its propeller until it has left.</summary>
public sealed class BoatPointer : PointerBase
{
    /// <summary>Stays upright.</summary>
    public RectTransform Sign { get; set; } = null!;

    protected override void OnLateUpdate()
    {
        base.OnLateUpdate();
        Sign.Rotation = Quaternion.Identity;
    }

    protected override Transform? Choose(IUnitController unit, IQuestDispatcher quests) =>
        quests.GetByTeam(Survivors, onlyActive: true)
            .Find(static thing => thing is { Available: true, QuestID: QuestTable.Pump or QuestTable.Boat })?.Transform;
}
