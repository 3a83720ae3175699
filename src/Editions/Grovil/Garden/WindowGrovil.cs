namespace Fairground.Grovil;

/// <summary>The base of the garden's windows.</summary>
public abstract class WindowGrovil : Window
{
    DataGrovil? grovil;

    /// <summary>Stays as it is, whatever the page.</summary>
    public bool Permanent { get; set; }

    protected DataGrovil Grovil => grovil ??= Records.Grovil;

    public override void Reaction(Message message, params object?[] parameters)
    {
        if (!Permanent)
            base.Reaction(message, parameters);
    }
}
