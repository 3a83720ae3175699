namespace Fairground.Runtime;

/// <summary>Tells what a new version brings. The request names the keys of a caption and of a text.</summary>
public sealed class WindowUpdates : Window
{
    public Label? CaptionText { get; set; }

    public Label? MessageText { get; set; }

    public Button? OkButton { get; set; }

    protected override void Init()
    {
        base.Init();
        OkButton?.OnPress(() => Close(-1));
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        CaptionText?.ShowKey(parameters.Str());
        MessageText?.ShowKey(parameters.Get<string>(1));
    }
}
