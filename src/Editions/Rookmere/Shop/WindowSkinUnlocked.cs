namespace Fairground.Rookmere;

/// <summary>An outfit or an effect can be had from now on.</summary>
public sealed class WindowSkinUnlocked : Window
{
    DataObjectPellix? unlocked;

    public Label TitleText { get; set; } = null!;

    public Image SkinIcon { get; set; } = null!;

    public Label SkinName { get; set; } = null!;

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        unlocked = parameters.Get<DataObjectPellix>();
        if (unlocked?.Reference is not { } design)
            return;
        TitleText.ShowKey($"{design.Type}_{design.ObjectGroup}_unlocked".ToLowerInvariant());
        SkinIcon.Show(design.GetSprite());
        SkinName.ShowKey(design.Name);
    }

    /// <summary>In its shop, where it is chosen already.</summary>
    public void OnLookClick() => StaticType.UI.Reaction(Message.RequestPage, Page.CloakRoom, unlocked);
}
