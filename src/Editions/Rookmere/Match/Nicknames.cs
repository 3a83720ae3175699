namespace Fairground.Rookmere;

/// <summary>Whom one meets in a match.</summary>
static class Nicknames
{
    public static readonly string[] All =
    [
        "Bramble", "Pip", "Duke", "Moxie", "Rufus", "Tansy", "Gizmo", "Otto", "Juno", "Basil", "Zuzu", "Mack", "Olive", "Fitz", "Wren", "Boris",
        "Lulu", "Hank", "Kiki", "Dex", "Nell", "Bosco", "Tilda", "Rocco", "Pepper", "Ziggy", "Mabel", "Gus", "Roxy", "Archie", "Fern", "Milo",
    ];

    public const string Cop = "COP", Gangster = "GANGSTER", Guard = "GUARD";
}
