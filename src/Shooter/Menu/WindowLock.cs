namespace Fairground.Shooter;

/// <summary>Something that is unlocked with points. No game uses it yet.</summary>
public interface IResearchEntity : IEntity
{
    ItemShopState State { get; }

    Cost Cost { get; }
}

/// <summary>Says what it takes to unlock something. No game uses it yet.</summary>
public sealed class WindowLock : Window
{
    public Label? Label { get; set; }

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        if (message != Message.EntityUpdated || parameters.Get<IResearchEntity>() is not { State: ItemShopState.Locked } research)
            return;
        Show(true);
        Label?.Text = string.Format("iUnlock".Translate(), $"i{ValutaName.Point}".Translate(), research.Cost.GetCost(ValutaName.Point));
    }
}
