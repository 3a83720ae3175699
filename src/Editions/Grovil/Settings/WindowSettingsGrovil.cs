namespace Fairground.Grovil;

public sealed class WindowSettingsGrovil : Window
{
    public SceneObject? BtnRate { get; set; }

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        if (message == Message.Rate)
            BtnRate?.Active = false;
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        BtnRate?.Active = CommonRecords.Rated.Data?.Value != true;
    }
}
