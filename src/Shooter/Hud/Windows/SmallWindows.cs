namespace Fairground.Shooter;

/// <summary>Names what one sees. It comes and goes as it is told.</summary>
public sealed class WindowCamera : Window
{
    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        if (message == Message.ShowWindowRequest)
            Show(parameters.Get<bool>());
    }
}

/// <summary>The rules of the game. Its further pages don't open it.</summary>
public sealed class WindowGameRules : Window
{
    protected override void ProcessOpen(object?[] parameters)
    {
        if (parameters.Get<Page>() == Pages[0])
            base.ProcessOpen(parameters);
        else
            Show(false);
    }
}
