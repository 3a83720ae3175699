using System.Numerics;

namespace Fairground.Fusemark;

/// <summary>
/// Sends the helicopter with its gifts. One that the player has refused waits in the air for a while, in case he thinks
/// better of it.
/// </summary>
public sealed class PanelRandomBonus : UIBase, ISubscriber
{
    /// <summary>The steps of the tutorial that wait for the first one, and for the player to look at its gift.</summary>
    const long FirstStep = 24, GiftStep = 26;

    const float FlySeconds = 3;
    const float FlyHeight = 2400;

    /// <summary>The first one of a visit comes so many times sooner.</summary>
    const float Haste = 10;

    DataRandomBonus? randomBonus;
    ItemUnitHelicopter? heli;
    Action? taken;
    bool isLeaving;
    bool first = true;

    /// <summary>Where it waits.</summary>
    public SceneObject? Root { get; set; }

    public BarGauge? Slider { get; set; }

    public Button? HeliButton { get; set; }

    string ISubscriber.Description { get => "PanelRandomBonus"; set => Object.Name = value; }

    static DataRandomBonuses Bonuses => Records.RandomBonuses.Data!;

    static ReferenceRandomBonuses Design => (ReferenceRandomBonuses)Bonuses.Reference!;

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message is not (Message.RandomBonusRelocate or Message.RandomBonusBought))
            return;
        heli = parameters.Get<ItemUnitHelicopter>();
        isLeaving = false;
        if (message == Message.RandomBonusRelocate)
            RelocateHelicopter();
        else
            HideHelicopter(direct: true);
    }

    public void OnHeliClick()
    {
        Sounds?.Play(SoundId.Click);
        StaticType.UI.Reaction(Message.RequestPage, Page.RandomBonus, randomBonus);
    }

    protected override void OnStart()
    {
        Root?.Active = false;
        if (Records.RandomBonuses.Data is null || Records.Slots.Data is not { } slots)
            return;
        this.Hear(StaticType.UI);
        // One that counted down when the game was closed is gone; one that stood in a slot still does.
        Bonuses.SetExpiring(false);
        Bonuses.SetActive(slots.All.Any(static slot => slot.UnitId == Records.Helicopter.Id));
        randomBonus = Bonuses.GetItem<DataRandomBonus>(Bonuses.CurrentBonusID);
        Run(SendHelicopters());
        Repeat(Update1S, 1, 1);
    }

    protected override void OnDestroy() => Watch(null);

    IEnumerator<Wait> SendHelicopters()
    {
        while (true)
        {
            if (DataTutorial is not { Step: >= FirstStep and var step } || Bonuses.IsActive)
            {
                yield return Wait.Seconds(1);
                continue;
            }
            yield return Wait.Seconds(step <= GiftStep ? 1 : Design.Period.RandomValue() / (first ? Haste : 1));
            first = false;
            // A free slot may wait for the ship that an advertisement pays for.
            yield return Wait.Until(static () => !AdSdk.IsShowing);
            if (!Bonuses.IsActive && Records.Slots.Data!.GetFree() is { } slot)
                Spawn(slot);
        }
    }

    void Spawn(DataSlot slot)
    {
        Bonuses.GetBonus();
        Bonuses.SetExpiring(false);
        Bonuses.SetActive(true);
        randomBonus = Bonuses.GetItem<DataRandomBonus>(Bonuses.CurrentBonusID);
        slot.SetUnit(Records.Helicopter.Id, UnitAction.Generated);
    }

    void Update1S()
    {
        if (Bonuses is not { IsActive: true, IsExpiring: true })
            return;
        var left = Design.TimeBonus.Left;
        Slider?.Value = (float)(left / Design.TimeBonus.Seconds);
        if (left <= 0)
            HideHelicopter(direct: false);
    }

    // From its slot into the air.

    void RelocateHelicopter()
    {
        TakeOver(HeliState.Relocating);
        heli?.Transform.TweenPosition(WaitInAir, new Vector3(0, -30, 0), FlySeconds, TweenMode.OneWay);
    }

    void WaitInAir()
    {
        heli?.SetState(HeliState.WaitOnAir);
        HeliButton?.Interactable = true;
        Slider?.Object.Active = true;
        Watch(OnTaken);
    }

    void OnTaken() => HideHelicopter(direct: false);

    void HideHelicopter(bool direct)
    {
        if (isLeaving)
            return;
        isLeaving = true;
        Watch(null);
        TakeOver(HeliState.NoMove);
        Bonuses.SetActive(false);
        if (heli is not { Transform: var place })
            return;
        var target = direct
            ? place.LocalPosition + new Vector3(0, FlyHeight, 0)
            : new Vector3(Chance.Range(0, 2) == 0 ? -1400 : 1400, Chance.Range(500, 800), 0);
        place.TweenPosition(KillHelicopter, target, FlySeconds, TweenMode.OneWay);
    }

    void KillHelicopter()
    {
        heli.Alive()?.Object.Destroy();
        heli = null;
        Root?.Active = false;
    }

    void TakeOver(HeliState state)
    {
        Sounds?.Play(Tones.Helicopter);
        HeliButton?.Interactable = false;
        Slider?.Object.Active = false;
        Root?.Active = true;
        heli?.SetState(state);
        heli?.Transform.StopAllTweens();
        heli?.Object.SetParent(Root, keepWorldPlace: true);
    }

    // Taking the gift changes its record, or that of its twin for an advertisement.
    void Watch(Action? handler)
    {
        foreach (var bonus in (DataRandomBonus?[])
        [
            randomBonus,
            Records.RandomBonuses.Data?.GetItem<DataRandomBonus>(Records.GoldBoxesForAd),
        ])
        {
            if (taken is not null)
                bonus?.OnChangedItem.Remove(taken);
            if (handler is not null)
                bonus?.OnChangedItem.Add(handler);
        }
        taken = handler;
    }
}
