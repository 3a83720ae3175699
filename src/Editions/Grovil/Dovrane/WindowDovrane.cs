namespace Fairground.Dovrane;

public abstract class WindowDovrane : Window
{
    /// <summary>Stays as it is, whatever the page.</summary>
    public bool Permanent { get; set; }

    public override void Reaction(Message message, params object?[] parameters)
    {
        if (!Permanent)
            base.Reaction(message, parameters);
    }
}
