/*
 * Turns pointer events into touches of the bed. Press, slide and hold all end in OnClick, which
 * harvests, adds plants, collects or asks for the page of plants. OnUpdate calls Repeat while
 * holdMode is set, and it shares holdModeValue, the countdown to the next repeat, with
 * ResetHoldMode.
 */
namespace Fairground.Grovil;

// The finger. One that slides over the beds touches each of them once; one that stays repeats itself.
public sealed partial class ItemSlot
{
    void IPointerEnter.OnPointerEnter(PointerEvent pointer)
    {
        // The one that lands here is told of as a press.
        if (!dataSlot.IsFilled || Input.Touches is not [var touch, ..]
            || (touch.Phase == TouchPhase.Began && pointer.Position == touch.Start))
            return;
        // Set before the click, so a finger that slides in while plants are added needn't wait for
        // the pause between clicks; a press sets it afterwards and must.
        holdMode = mode == GardenMode.AddPlants;
        OnClick();
    }

    void IPointerDown.OnPointerDown(PointerEvent pointer)
    {
        OnClick();
        holdMode = mode == GardenMode.AddPlants;
    }

    void IPointerUp.OnPointerUp(PointerEvent pointer) => ResetHoldMode();

    void IPointerExit.OnPointerExit(PointerEvent pointer) => ResetHoldMode();

    void ResetHoldMode()
    {
        holdMode = false;
        holdModeValue.Max = holdModeValue.Current = HoldModeMax;
    }

    void Repeat()
    {
        // Where a finger slid in, nobody tells that it was lifted.
        if (Input.Touches.Length == 0)
        {
            ResetHoldMode();
            return;
        }
        holdModeValue.Current = MathF.Max(0, holdModeValue.Current - Time.Delta);
        if (holdModeValue.Current > 0)
            return;
        OnClick();
        var pause = holdModeValue.Max;
        // With the default settings the pauses shrink from 0.5 to 0.26, then 0.164, towards 0.1.
        holdModeValue.Max = holdModeValue.Current = MathF.Max(HoldModeMin, pause - (pause - HoldModeMin) * HoldModeSpeed);
    }

    void OnClick()
    {
        if (!holdMode && currentIntervalBetweenClicks < IntervalBetweenClicks)
            return;
        currentIntervalBetweenClicks = 0;
        Grovil.AddSwipe();
        if (harvestMode)
        {
            Harvest();
        }
        else if (dataSlot.IsFilled)
        {
            if (mode == GardenMode.AddPlants)
                AddPlants();
            else
                Collect();
            UpdateUI();
        }
        else if (mode == GardenMode.Income && dataSlot.State == SlotState.Enabled)
        {
            StaticType.UI.Reaction(Message.RequestPage, Page.PickPlant, dataSlot);
        }
    }

    void AddPlants()
    {
        if (!dataSlot.CurrentPrice.Check(Payer!, pcmValue))
            return;
        dataSlot.AddSeeds(pcmValue, Payer!, direct: false);
        // The count has changed, and the next step with it: from 7 plants PCM_10 adds 3, then 10.
        UpdatePCMValue();
        if (!milestoneSound)
            Sounds?.Play(SoundAddPlants);
        milestoneSound = false;
    }

    void Collect()
    {
        // Null or zero gold ends it here, without sound or message.
        if (dataSlot.IncomeReady <= 0 || dataSlot.CollectReadyIncome() is not (> 0 and var gold))
            return;
        Sounds?.Play(DataPlant?.Reference?.SoundHarvest ?? -1);
        ShowHarvest(gold);
        StaticType.UI.Reaction(Message.IncomeCollected, Coin, this);
    }
}
