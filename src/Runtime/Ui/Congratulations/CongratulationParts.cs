namespace Fairground.Runtime;

/// <summary>What a <see cref="CongratulationCards"/> shows. It is on the card itself.</summary>
public sealed class CongratulationParts : UIBase
{
    public Label? Title { get; set; }

    public Image? Picture { get; set; }

    /// <summary>Not there while it says nothing.</summary>
    public Label? Text { get; set; }

    /// <summary>Where the tiles stand.</summary>
    public SceneObject? Rewards { get; set; }

    public Button? Collect { get; set; }

    /// <summary>Texts are keys. Without a picture an open chest is shown.</summary>
    public void Show(string title, string text, Picture? picture, IEnumerable<IPrice> rewards)
    {
        Title?.ShowKey(title);
        Text?.ShowKey(text);
        Text?.Object.Active = text.Length > 0;
        Picture?.Picture = picture ?? DailyPictures.Opened;
        Show(rewards);
    }

    /// <summary>A tile for each of them, in place of those before.</summary>
    public void Show(IEnumerable<IPrice> rewards)
    {
        foreach (var tile in Rewards?.Children.ToArray() ?? [])
            tile.Destroy();
        foreach (var reward in rewards)
            UIItemType.ItemPrice.Create(Rewards, reward);
        Rewards?.Active = Rewards.ChildCount > 0;
    }
}
