namespace Fairground.Rookmere;

/// <summary>Whom one meets in a match.</summary>
static class Nicknames
{
    public static readonly string[] All =
    [
        "Bramble", "Pip", "Duke", "Moxie", "Rufus", "Tansy", "Gizmo", "Otto", "Juno", "Basil", "Zuzu", "Mack", "Olive", "Fitz", "Wren",
        "Boris", "Lulu", "Hank", "Kiki", "Dex", "Nell", "Bosco", "Tilda", "Rocco", "Pepper", "Ziggy", "Mabel", "Gus", "Roxy", "Archie",
        "Fern", "Milo",
    ];

    // Whoever belongs to no player is called what he is.

    public static string Cop => "nick_cop".Translate();

    public static string Gangster => "nick_gangster".Translate();

    public static string Guard => "nick_guard".Translate();

    /// <summary>Over the driver of a money van.</summary>
    public static string Van => "nick_van".Translate();
}
