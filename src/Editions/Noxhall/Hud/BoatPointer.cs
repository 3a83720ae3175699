using System.Numerics;

namespace Fairground.Noxhall;

/// <summary>Shows everybody where the boat lies, from when it has its propeller until it has left.</summary>
public sealed class BoatPointer : PointerBase
{
    /// <summary>So far from the middle of the screen it shows the way, and so high above what is nearer it stands.</summary>
    const float Ring = 400, Above = 90;

    /// <summary>Holds the arrow, and above it its sign.</summary>
    public RectTransform Arm { get; set; } = null!;

    /// <summary>Stays upright.</summary>
    public RectTransform Sign { get; set; } = null!;

    protected override float SeenFrom => 2.2f;

    protected override void OnLateUpdate()
    {
        base.OnLateUpdate();
        if (Goal is not { } boat)
            return;
        var place = boat.Position.ToUIOnScreen(Rect, Above) - Rect.Size / 2;
        var isInSight = place.Length() < Ring;
        Arm.AnchoredPosition = isInSight ? place : new(0, -Ring);
        if (isInSight)
            Rotator.LocalEulerAngles = default;
        Sign.Rotation = Quaternion.Identity;
    }

    protected override Transform? Choose(IUnitController unit, IQuestDispatcher quests) =>
        quests.GetByTeam(Survivors, onlyActive: true)
            .Find(static thing => thing is { Available: true, QuestID: QuestTable.Pump or QuestTable.Boat })?.Transform;
}
