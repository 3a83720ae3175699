namespace Fairground.Rookmere;

/// <summary>An outfit or an effect can be had from now on.</summary>
public sealed class WindowSkinUnlocked : Window
{
    public Label TitleText { get; set; } = null!;

    public Image SkinIcon { get; set; } = null!;

    public Label SkinName { get; set; } = null!;

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        if (parameters.Get<DataObjectPellix>() is not { Reference: { } design })
            return;
        TitleText.ShowKey($"{design.Type}_{design.ObjectGroup}_unlocked".ToLowerInvariant());
        SkinIcon.Show(design.GetSprite());
        SkinName.ShowKey(design.Name);
    }
}
