namespace Fairground.Shooter;

/// <summary>Toggles that choose a weapon for one slot. Each fighter has a choice of his own. No game uses it yet.</summary>
public sealed class WeaponToggleContainer : ToggleContainer
{
    public WeaponSlot Slot { get; set; }

    public override void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.FighterChase && Message == Message.WeaponChase)
            Run(ChangeFighter(parameters.Int()));
    }

    public override void SelectToggle(int index) => Event(Message, index, Slot);

    // Once all have heard who it is.
    IEnumerator<Wait> ChangeFighter(int fighter)
    {
        yield return Wait.FrameEnd;
        Parameter = new SaveInt(SaveKey.Unit, fighter).SetDepth(new SaveInt(SaveKey, (int)Slot)).SetDepth(new SaveInt(SaveKey, Current));
        Load();
    }
}
