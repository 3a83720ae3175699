namespace Fairground.Rookmere.Tests;

public sealed class ContentTests
{
    [Fact]
    public void Nothing_is_missing() => Assert.Empty(Content.FaultsOf(new Rookmere()));

    /// <summary>Two things under one name would overwrite each other, and a new name loses what players have under the old one.</summary>
    [Fact]
    public void What_no_table_holds_is_kept_under_names_of_its_own()
    {
        using var game = new TestGame();
        string[] names = [.. Kept.Numbers.Select(static number => number.Key), Kept.Bag.Key];
        Assert.Equal(names.Distinct(), names);
        Assert.Superset(
            new HashSet<string>(["Exp", "TutorialStep", "CurrentTown", "CurrentCarSkin", "CarSkinroyal", "TownTaskProgress2.4", "slots"]),
            names.ToHashSet());
    }
}
