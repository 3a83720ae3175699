namespace Fairground.World;

/// <summary>One line about what goes on in the battle; without words it is empty.</summary>
public sealed class WindowBattleInformation : Window
{
    public Label? Label { get; set; }

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        if (message != Message.BattleInformation)
            return;
        var text = parameters.Str();
        Label?.Object.Active = text is not null;
        Label?.Text = text ?? "";
    }
}
