using System.Numerics;

namespace Fairground.Fusemark;

/// <summary>The helicopter that brings a gift. It lands in a slot, and leaves it when the gift is taken or refused.</summary>
public sealed class ItemRandomBonus : ItemUnitFusemark
{
    const float FlyHeight = 2400;
    const float FlySeconds = 3;
    const float FlyDelay = 0.5f;

    readonly List<DataRandomBonus> watched = [];
    bool hasArrived;
    bool hasLanded;
    bool isDestroying;

    /// <summary>It leaves because the player has taken the gift.</summary>
    bool bought = true;

    public ItemUnitHelicopter? Helic { get; set; }

    public override UIItemType ItemType => UIItemType.ItemRandomBonus;

    static DataRandomBonuses Bonuses => Records.RandomBonuses.Data!;

    public override void Initialize(params object?[] parameters)
    {
        DataSlot = parameters.Get<DataSlot>()!;
        Object.Name = "ItemRandomBonus";
        UpdateInfo();
        string[] ids = [Bonuses.CurrentBonusID, Records.GoldBoxesForAd];
        foreach (var bonus in ids.Select(static id => Bonuses.GetItem<DataRandomBonus>(id)).OfType<DataRandomBonus>())
        {
            watched.Add(bonus);
            Listen(bonus.OnChangedItem, DestroySelf);
        }
        Repeat(Update1S, 1, 1);
    }

    /// <summary>The first time it arrives. Whatever happens to its slot after that, it leaves.</summary>
    public override void UpdateInfo()
    {
        UnitId = DataSlot.UnitId;
        if (hasArrived)
        {
            DestroySelf();
            return;
        }
        hasArrived = true;
        Arrive();
    }

    /// <summary>It flies away, also when its slot is taken from it: else no other would ever come.</summary>
    public override void DestroySelf()
    {
        if (isDestroying)
            return;
        isDestroying = true;
        Helic?.Transform.StopAllTweens();
        StaticType.UI.Reaction(bought ? Message.RandomBonusBought : Message.RandomBonusRelocate, Helic?.Transform, Helic);
        if (DataSlot.UnitId == UnitId)
            DataSlot.SetUnit("", UnitAction.Removed);
        base.DestroySelf();
    }

    public override void OnClick(PointerEvent pointer)
    {
        if (!hasLanded || DataSlot.IsFree || IsLearningToDelete)
            return;
        Sounds?.Play(SoundId.Click);
        StaticType.UI.Reaction(Message.RequestPage, Page.RandomBonus, watched.FirstOrDefault());
    }

    void Arrive()
    {
        if (Helic is not { Rect: var place })
            return;
        Helic.SetState(HeliState.NoMove);
        Sounds?.Play(Tones.Helicopter);
        place.TweenPosition(Land, new Vector3(0, FlyHeight, 0), new Vector3(0, 10, 0), FlySeconds, TweenMode.OneWay, 1, FlyDelay);
        place.LocalPosition = new Vector3(0, FlyHeight, 0);
    }

    void Land()
    {
        hasLanded = true;
        Sounds?.Play(SoundId.Land);
        Helic?.SetState(HeliState.OnLand);
        StaticType.UI.Reaction(Message.RandomBonusSpawn);
    }

    void Update1S()
    {
        if (Bonuses is not { IsActive: true, IsExpiring: true })
            return;
        bought = false;
        DestroySelf();
    }
}
