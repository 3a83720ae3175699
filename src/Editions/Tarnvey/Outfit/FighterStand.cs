/*
 * Swaps the unit on the stand when the UI sends FighterChase with an index, then fits the skins to
 * the new person.
 */
namespace Fairground.Tarnvey;

/// <summary>Lets whomever the player has chosen step onto the stand.</summary>
public sealed class FighterStand : BehaviourBase, ISubscriber
{
    [NotAuthored]
    public string Description { get => $"[FighterStand] {Name}"; set => Object.Name = value; }

    public void Reaction(Message message, params object?[] parameters)
    {
        // Without a UI the page is null, which also differs from Battle, so the call goes through.
        if (message == Message.FighterChase && parameters.Get<object>() is int index && UI?.CurrentPage != Page.Battle)
            Call(index);
    }

    protected override void OnStart() => this.Hear(StaticType.UI);

    static void Call(int index)
    {
        // Nothing happens before a first unit stands there, or when he is chosen again.
        if (StaticType.UnitsLoader.Instance<UnitsLoader>() is not { CurrentUnit: not null } loader || loader.CurrentIndex == index)
            return;
        loader.PrepareUnitModelToBase(index, loader.InstantiateUnit(index, loader.UnitPointBase, isMine: true));
        Skins.Fit(index);
    }
}
