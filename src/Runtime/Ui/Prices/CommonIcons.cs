namespace Fairground.Runtime;

/// <summary>The engine's pictures for design tables, which name what they show by its path: "UI/Icons/coin".</summary>
static class CommonIcons
{
    const string Folder = "UI/Icons";

    public const string Film = $"{Folder}/film";

    static Picture[] All =>
    [
        Icons.Coin, Icons.Gem, Icons.Heart, Icons.Star, Icons.Trophy, Icons.Lock, Icons.Film, Icons.Cart, Icons.Globe, Icons.Palette,
    ];

    static IEnumerable<string> Names => All.Select(picture => $"{picture}");

    [Resource($"{Folder}/*", Names = nameof(Names))]
    static Picture? Icon(string name) => Array.Find(All, picture => $"{picture}" == name);
}
