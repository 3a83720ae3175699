namespace Fairground.Shooter;

/// <summary>Tells cameras and places with things to take that the player's unit is there, and opens the page of the battle.</summary>
public sealed class UnitsContainer : StaticBehaviour
{
    public override StaticType StaticType => StaticType.UnitsContainer;

    public override void Reaction(Message message, params object?[] parameters)
    {
        if (message != Message.UnitInstantiated)
            return;
        Event(Message.FighterChase, parameters.Get<Transform>());
        StaticType.UI.Reaction(Message.RequestPage, Page.Battle);
    }

    protected override void OnWake()
    {
        base.OnWake();
        Object.SurviveSceneChanges();
    }

    protected override void OnStart() => this.Hear(StaticType.UnitsLoader);
}
