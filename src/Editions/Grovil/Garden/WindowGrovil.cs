namespace Fairground.Grovil;

/// <summary>The base of the garden's windows.</summary>
public abstract class WindowGrovil : Window
{
    DataGrovil? grovil;

    /// <summary>Stays as it is, whatever the page.</summary>
    public bool Permanent { get; set; }

    protected DataGrovil Grovil => grovil ??= Records.Grovil;

    /// <summary>
    /// From the first plant for the cart to the last seed from it: no other page opens, as one would come back from it to a
    /// garden that doesn't grow yet.
    /// </summary>
    protected bool IsAtMarket => UI?.CurrentPage is Page.Harvest or Page.NextSeason or Page.NextSeasonBonus;

    public override void Reaction(Message message, params object?[] parameters)
    {
        if (!Permanent)
            base.Reaction(message, parameters);
    }

    /// <summary>Lets a button come or go. Whoever changes his mind at once turns it round on its way.</summary>
    protected static void Slide(QeltView button, bool isIn)
    {
        button.GetSet(isIn ? UIAnimationEvent.Disable : UIAnimationEvent.Enable)!.ClearSequences();
        button.PlayAnimation(isIn ? UIAnimationEvent.Enable : UIAnimationEvent.Disable);
    }
}
