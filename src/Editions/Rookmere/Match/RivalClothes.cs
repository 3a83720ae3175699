namespace Fairground.Rookmere;

/// <summary>Half of the rivals dress like everybody, in the colour of their team.</summary>
static class RivalClothes
{
    const string Folder = "Units/Rivals/";

    static IEnumerable<string> Names => Enumerable.Range(1, TeamColors.All.Length - 1).Select(team => $"{team}");

    public static string PathOf(int team) => $"{Folder}{Math.Clamp(team, 1, TeamColors.All.Length - 1)}";

    [Template(Folder + "*", Names = nameof(Names))]
    static SceneObject? Model(string name) =>
        int.TryParse(name, out var team) && team > 0 && team < TeamColors.All.Length
            ? (Costumes.ForSale.First(costume => costume.Name == "Townie") with { Shirt = TeamColors.All[team].ToHex() }).Model()
            : null;
}
