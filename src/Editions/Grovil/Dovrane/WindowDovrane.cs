namespace Fairground.Dovrane;

public abstract class WindowDovrane : Window
{
    DataDovrane? data;

    /// <summary>What moves of it. Windows that stand still have none.</summary>
    public QeltView? View { get; set; }

    /// <summary>What the player has here.</summary>
    protected DataDovrane? Data => data ??= ReferenceType.Dovrane.GetDatas<DataDovrane>();

    /// <summary>Stays as it is, whatever the page.</summary>
    public bool Permanent { get; set; }

    public override void Reaction(Message message, params object?[] parameters)
    {
        if (!Permanent)
            base.Reaction(message, parameters);
    }
}
