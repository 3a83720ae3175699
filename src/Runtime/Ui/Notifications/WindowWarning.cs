namespace Fairground.Runtime;

/// <summary>
/// Tells the player something that he should know, over whatever page is open, and goes by itself. Only what names its
/// own page opens or closes it: other pages come and go beneath.
/// </summary>
public class WindowWarning : Window
{
    public Label? Header { get; set; }

    public Label? WarningText { get; set; }

    public Label? AceptButtonText { get; set; }

    public Button? OkButton { get; set; }

    /// <summary>All around the window.</summary>
    public Button? MissKlickButton { get; set; }

    public Image? Icon { get; set; }

    /// <summary>Said when a message brings no warning of its own.</summary>
    public WarningMsg? DefaultWarning { get; set; }

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        if (message is Message.ShowWarning or Message.Warning && (parameters.Get<WarningMsg>() ?? DefaultWarning) is { } warning)
            Warning(warning);
    }

    public void Warning(WarningMsg warning)
    {
        Header?.ShowKey(warning.Header);
        WarningText?.ShowKey(warning.Message);
        Icon.Show(warning.Icon);
        if (warning.ButtonMessage != "")
            AceptButtonText?.ShowKey(warning.ButtonMessage);
        Show(true, Pages[0]);
        Close(warning.ShowTime, Pages[0]);
    }

    public void CloseWindow() => Hide(Pages[0]);

    public void OnClickOk() => CloseWindow();

    public void OnClickCancel() => CloseWindow();

    protected override void OnStart()
    {
        base.OnStart();
        OkButton?.Clicked.Add(OnClickOk);
        MissKlickButton?.Clicked.Add(OnClickCancel);
    }

    protected override void ProcessOpen(object?[] parameters)
    {
        if (IsMeant(parameters))
            base.ProcessOpen(parameters);
    }

    protected override void ProcessClose(object?[] parameters)
    {
        if (FirstStart || IsMeant(parameters))
            base.ProcessClose(parameters);
    }

    bool IsMeant(object?[] parameters) => parameters.Get<Page>() == Pages[0];
}
