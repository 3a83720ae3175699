/*
 * Makes one model per rival team, stored under the team's number, and tells where it lies; both go
 * by the length of TeamColors.Rivals.
 */
namespace Fairground.Rookmere;

/// <summary>Half of the rivals dress like everybody, in the colour of their team.</summary>
static class RivalClothes
{
    const string Folder = "Units/Rivals/";

    static IEnumerable<string> Names => Enumerable.Range(1, TeamColors.Rivals.Count).Select(team => $"{team}");

    /// <summary>
    /// With nine rivals, team 12 gets model 9, and 0 or less gets 1.
    /// </summary>
    public static string PathOf(int team) => $"{Folder}{Math.Clamp(team, 1, TeamColors.Rivals.Count)}";

    /// <summary>
    /// Team 1 is element 0; a number outside the list finds colour 0 and yields no model.
    /// </summary>
    [Template(Folder + "*", Names = nameof(Names))]
    static SceneObject? Model(string name) =>
        int.TryParse(name, out var team) && TeamColors.Rivals.ElementAtOrDefault(team - 1) is > 0 and var color
            ? (Costumes.ForSale.First(costume => costume.Name == "Townie") with { Shirt = color }).Model()
            : null;
}
