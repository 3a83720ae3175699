namespace Fairground.Rookmere;

/// <summary>One of those who have a say in a town.</summary>
public sealed class MenuGangsterItem : Component
{
    static readonly BoxLook mine = new(Color.Hex(0xFFD3E6), Color.Hex(0xFFB8D6)) { Radius = 28, Border = 4, BorderColor = Theme.Pink };

    BoxLook? theirs;

    public Box? Bg { get; set; }

    public Image? Face { get; set; }

    public Label? PlayerName { get; set; }

    public Label? Progress { get; set; }

    /// <param name="look">The number of his outfit.</param>
    public void Show(string name, string progress, bool isMine, int look)
    {
        Face?.Picture = Postcards.Faces.ElementAtOrDefault(look);
        PlayerName?.Text = name;
        Progress?.Text = progress;
        theirs ??= Bg?.Look;
        Bg?.Look = isMine ? mine : theirs!;
    }
}
