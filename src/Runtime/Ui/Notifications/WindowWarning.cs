namespace Fairground.Runtime;

/// <summary>
/// Tells the player something that he should know, over whatever page is open, and goes by itself.
/// </summary>
[UpdateOrder(-1)] // The back key closes it, and not the window beneath.
public class WindowWarning : Window
{
    public WindowWarning() => OverAnyPage = true;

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
        Icon?.Object.Active = warning.Icon.Length > 0;
        Icon.Show(warning.Icon);
        if (warning.ButtonMessage != "")
            AceptButtonText?.ShowKey(warning.ButtonMessage);
        Show(true, Pages[0]);
        Close(warning.ShowTime);
    }

    public void CloseWindow() => Hide();

    public void OnClickOk() => CloseWindow();

    public void OnClickCancel() => CloseWindow();

    protected override void OnStart()
    {
        base.OnStart();
        OkButton?.Clicked.Add(OnClickOk);
        MissKlickButton?.Clicked.Add(OnClickCancel);
    }
}
