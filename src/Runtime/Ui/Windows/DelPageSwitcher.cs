using System.Diagnostics.CodeAnalysis;

namespace Fairground.Runtime;

/// <summary>
/// Comes with the base page and stays until the player goes into battle or chooses a mode of the game.
/// No game uses it yet.
/// </summary>
public sealed class DelPageSwitcher : Window
{
    [NotAuthored]
    public override string Description
    {
        get => $"[DelPageSwitcher] {Name}";
        set => base.Description = value;
    }

    [SuppressMessage("Bases", "FAIR007", Justification = "It belongs to no page.")]
    public override void Reaction(Message message, params object?[] parameters)
    {
        if (message is Message.SignIn or Message.SetPage && parameters.Get<Page>() == Page.Base)
            Show(true);
        else if (message is Message.ToBattle or Message.ToGameMode)
            Show(false);
    }

    protected override void OnStart()
    {
        base.OnStart();
        this.Hear(StaticType.UI);
    }
}
