namespace Fairground.Noxhall;

/// <summary>What has a word for the player while he stands by: one right beside it, and one for the panel.</summary>
public abstract class HintSystemBase : BehaviourBase, IHintProcessor
{
    /// <summary>Whoever it belongs to; null for a thing.</summary>
    [NotAuthored]
    public IPlayer? ProcessorPlayer { get; set; }

    /// <summary>The player is near.</summary>
    protected bool Activated { get; set; }

    public abstract void OnEnter(IPlayer player);

    public void OnExit()
    {
        Activated = false;
        Hide();
    }

    /// <summary>The beginning of its texts' keys; empty when there is nothing to say.</summary>
    protected abstract string ChooseKey();

    protected void Show()
    {
        var key = ChooseKey();
        if (key.Length == 0)
        {
            Hide();
            return;
        }
        StaticType.UI.Reaction(Message.HintContextBegin, Transform, $"{key}.context");
        StaticType.UI.Reaction(Message.HintBegin, $"{key}.panel");
    }

    protected void Refresh()
    {
        if (Activated)
            Show();
    }

    protected override void OnDisable() => Hide();

    protected void Hide() => StaticType.UI.Reaction(Message.HintContextEnd, Transform);
}
