/*
 * Carries what windows with a strip share: the cards by key, the picked index, the arrows and a
 * width that follows the screen. An arrow goes through Scroll, which moves the strip and then has
 * the derived class select the card through SelectAt.
 */
namespace Fairground.Valdren;

/// <summary>A strip of cards, the picked one closer below.</summary>
public abstract class StripWindow<TCard> : Window where TCard : class, IUIItem
{
    /// <summary>So much of the screen's width.</summary>
    const float PartOfWidth = 0.9f;

    float seenWidth;

    private protected readonly Dictionary<string, TCard> cards = [];

    private protected int currentItem;

    public DragSnapper? Dragger { get; set; }

    /// <summary>Takes the cards.</summary>
    public RectTransform? Placer { get; set; }

    /// <summary>Takes the picked one.</summary>
    public RectTransform? InformerPlacer { get; set; }

    public ToggleGroup? ToggleGroup { get; set; }

    public LayoutElement? PlaceLayoutElement { get; set; }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        Fit();
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (seenWidth != Rect.Width)
            Fit();
    }

    /// <summary>
    /// Takes nine tenths of the width but at most 1200: a width of 1000 gives 900, one of 1600
    /// gives 1200 instead of 1440.
    /// </summary>
    void Fit()
    {
        seenWidth = Rect.Width;
        PlaceLayoutElement?.Preferred = PlaceLayoutElement.Preferred with { X = MathF.Min(PartOfWidth * seenWidth, 1200) };
    }

    /// <summary>
    /// At the first card it stays there and selects it once more.
    /// </summary>
    public void OnScrollLeft() => Scroll(Math.Max(0, currentItem - 1));

    public void OnScrollRight() => Scroll(Math.Min(cards.Count - 1, currentItem + 1));

    private protected void Scroll(int item)
    {
        currentItem = item;
        Dragger?.SetItem(item);
        SelectAt(item);
    }

    private protected abstract void SelectAt(int item);
}
