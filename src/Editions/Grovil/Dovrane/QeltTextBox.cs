using System.Numerics;

namespace Fairground.Dovrane;

/// <summary>A picture in a text: its name, and its upper left corner, counted from that of the text.</summary>
public readonly record struct QeltTextBoxImage(string Tag, Vector2 Position);

/// <summary>A link in a text: its page, its upper left corner, counted from that of the text, and its size.</summary>
public readonly record struct QeltTextBoxLink(string Tag, Vector2 Position, Vector2 Size);

/// <summary>
/// A book of which one page is seen: a title, and a text with pictures, lines and links to other pages. How pages are written:
/// <see cref="TextBoxMarkup"/>.
/// </summary>
public partial class QeltTextBox : ItemDovrane
{
    /// <summary>Keeps its place in a line, and never begins a new one in its middle.</summary>
    const char FirmSpace = '\u00A0';

    const float ImageShare = 1.2f;

    readonly Dictionary<string, QeltTextBoxPage> pages = [];
    readonly Stack<string> stack = [];
    readonly TextLayout layout = new() { Wraps = true, VerticalAlign = VerticalAlign.Top };
    QeltTextBoxPage? currentPage;
    List<QeltTextBoxCommand> commands = [];
    float width;

    public Label? TitleLabel { get; set; }

    public Label? TextLabel { get; set; }

    /// <summary>Over the text: what isn't letters.</summary>
    public SceneObject? Marks { get; set; }

    public TextBoxStyle Style { get; set; } = new();

    public float DelayBeforeChangingTitle { get; set; }

    public float DelayBeforeChangingText { get; set; }

    public override UIItemType ItemType => UIItemType.ItemTextBox;

    /// <summary>Of the page that is seen; empty while there is none.</summary>
    public string PageID => currentPage?.ID ?? "";

    /// <summary>The side of a picture in a line.</summary>
    float ImageSize => TextLabel!.FontSize - 4;

    readonly List<QeltTextBoxImage> images = [];
    readonly List<QeltTextBoxLink> links = [];

    /// <summary>Of the page that is seen.</summary>
    public IReadOnlyList<QeltTextBoxImage> Images => images;

    /// <inheritdoc cref="Images"/>
    public IReadOnlyList<QeltTextBoxLink> Links => links;

    // Pages.

    /// <summary>Begins a new history with that page, if anybody knows it.</summary>
    public void SetPage(string pageID)
    {
        stack.Clear();
        Open(pageID);
    }

    public void NewPage(QeltTextBoxPage page)
    {
        pages[page.ID] = page;
        stack.Push(page.ID);
        Show(page);
    }

    /// <param name="addToStack">Otherwise one only looks at it, and never comes back to it.</param>
    public void SetPage(QeltTextBoxPage page, bool addToStack)
    {
        if (addToStack)
            NewPage(page);
        else
            Show(page);
    }

    /// <summary>To the page before this one, where there is one.</summary>
    public void Back()
    {
        if (stack.Count < 2)
            return;
        stack.Pop();
        Show(pages[stack.Peek()]);
    }

    public void Clear()
    {
        pages.Clear();
        stack.Clear();
        currentPage = null;
        commands = [];
        (TitleLabel!.Text, TextLabel!.Text) = ("", "");
        TitleImage?.Object.Active = false;
        ClearContent();
    }

    /// <summary>Before anything of it is seen.</summary>
    protected virtual void OnPageChanged(string pageID) { }

    protected virtual void OnTitleChanged() { }

    /// <param name="textHeight">Of the whole text.</param>
    protected virtual void OnTextChanged(float textHeight) { }

    /// <summary>All of it is there, pictures and links too.</summary>
    protected virtual void AfterPageChanged(string pageID, float textHeight) { }

    void Open(string pageID)
    {
        if (pages.GetValueOrDefault(pageID) is { } known)
            NewPage(known);
        else if (StaticType.Pedia.Instance<IPedia>() is { } pedia && pedia.GetPediaItem(pageID, out var found))
            NewPage(found);
    }

    void Show(QeltTextBoxPage page)
    {
        OnPageChanged(page.ID);
        currentPage = page;
        TitleImage?.Picture = (page as PicturePage)?.TitleImage;
        TitleImage?.Object.Active = hasImage && TitleImage.Picture is not null;
        After(DelayBeforeChangingTitle, () =>
        {
            TitleLabel?.Text = page.Title;
            OnTitleChanged();
        });
        After(DelayBeforeChangingText, Write);
    }

    // A page that has come meanwhile has its own turn.
    void After(float delay, Action change)
    {
        var page = currentPage;
        if (delay > 0)
            DelayedAction(delay, () => { if (currentPage == page) change(); });
        else
            change();
    }

    void Write()
    {
        (TextLabel!.Text, commands) = TextBoxMarkup.Read(currentPage!.Text.Translate(), Style, Spacer());
        PlaceMarks();
        var height = TextLabel.TextSize.Y;
        OnTextChanged(height);
        Fit(height);
        AfterPageChanged(currentPage.ID, height);
    }

    // What stands in the text. Its places are known once the lines are, and change with their length.

    protected override void OnUpdate()
    {
        if (currentPage is null || TextLabel!.Rect.Width == width)
            return;
        PlaceMarks();
        Fit(TextLabel.TextSize.Y);
    }

    string Spacer()
    {
        layout.Size = TextLabel!.FontSize;
        layout.Text = $"{FirmSpace}";
        return new(FirmSpace, (int)MathF.Ceiling(ImageSize * ImageShare / layout.Measure().X));
    }

    void PlaceMarks()
    {
        ClearContent();
        width = TextLabel!.Rect.Width;
        (layout.Text, layout.Size, layout.Area) = (TextLabel.Text, TextLabel.FontSize, TextLabel.Rect.Size);
        foreach (var command in commands)
        {
            var line = layout.CaretAt(command.Start);
            var image = command.HasImage ? QeltToolBox.LoadSprite(command.Image) : null;
            if (command.IsSeparator)
                Put("Separator",
                    new(0, line.Y + line.Height / 2 - 2, width, 4),
                    new Box { Look = new(TextLabel.Tint.WithAlpha(0.3f)), IsSolid = false });
            if (image is not null)
            {
                var area = new Rect(line.X, line.Y + (line.Height - ImageSize) / 2, ImageSize, ImageSize);
                images.Add(new(command.Image, FromTop(area)));
                Put("Image", area, Draw(image));
            }
            if (command.HasLink)
                PlaceLink(command);
        }
    }

    Vector2 FromTop(Rect area) => new(area.X, TextLabel!.Rect.Height - area.Y - area.Height);

    /// <summary>Signs are written in the colour of the letters around them.</summary>
    Image Draw(Picture image)
    {
        var own = image.IsSign ? TextLabel!.Tint : Color.White;
        return new() { Picture = image, KeepsShape = true, Tint = Style.ImagesColor ?? own };
    }

    /// <summary>A link that goes on in the next line has a part in each.</summary>
    void PlaceLink(QeltTextBoxCommand command)
    {
        var part = layout.CaretAt(command.Start);
        for (var i = command.Start + 1; i <= command.End; i++)
        {
            var next = layout.CaretAt(i);
            if (next.Y != part.Y)
            {
                PutLink(part, command.Link);
                part = next;
            }
            part = part with { Width = next.X - part.X };
        }
        PutLink(part, command.Link);
    }

    void PutLink(Rect area, string page)
    {
        if (area.Width <= 0)
            return;
        area = area with { Y = area.Y - Style.LinkOversize / 2f, Height = area.Height + Style.LinkOversize };
        if (UIItemType.ItemLink.Create<ItemLink>(Marks, Marks!.ChildCount, area.Size) is not { } link)
            return;
        link.Button.Clicked.Add(() => Follow(page));
        link.Object.Name = "Link";
        links.Add(new(page, FromTop(area), area.Size));
        Stand(link.Rect, area);
    }

    void Follow(string page)
    {
        StaticType.UI.Reaction(Message.TextBoxLink, QeltParams.New(page));
        Open(page);
    }

    void Put(string name, Rect area, params Component[] components)
    {
        var mark = new SceneObject(name);
        foreach (var component in components)
            mark.Add(component);
        Stand(mark.GetOrAdd<LayoutElement>().Rect, area);
        Marks!.Add(mark);
    }

    static void Stand(RectTransform rect, Rect area)
    {
        (rect.AnchorMin, rect.AnchorMax, rect.Pivot) = (Vector2.Zero, Vector2.Zero, Vector2.Zero);
        (rect.AnchoredPosition, rect.SizeDelta) = (area.Position, area.Size);
    }

    void ClearContent()
    {
        images.Clear();
        links.Clear();
        foreach (var mark in Marks!.Children.ToArray())
            mark.Destroy();
    }
}
