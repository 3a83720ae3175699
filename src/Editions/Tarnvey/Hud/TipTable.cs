/*
 * Builds tips on demand by name. The table gives each tip its type and, by its position, its ID,
 * and the same table supplies the names for the resource attribute.
 */
namespace Fairground.Tarnvey;

/// <summary>What one reads while the curtain hangs.</summary>
static class TipTable
{
    /// <summary>
    /// Position is the ID: kneel is 0, drover 10. Inserting or moving an entry renumbers others.
    /// </summary>
    static readonly (string Name, TipType Type)[] all =
    [
        ("kneel", TipType.Ability),
        ("breath", TipType.Weapon),
        ("head", TipType.Weapon),
        ("flash", TipType.Ability),
        ("move", TipType.Map),
        ("tower", TipType.Map),
        ("barrels", TipType.Map),
        ("hat", TipType.Map),
        ("wait", TipType.Weapon),
        ("rifles", TipType.Shop),
        ("drover", TipType.Weapon),
    ];

    static IEnumerable<string> Names => all.Select(tip => tip.Name);

    /// <summary>
    /// An unknown name gives index -1, fails the pattern and yields null.
    /// </summary>
    [Resource("Entities/Tips/*", Names = nameof(Names))]
    static TipEntity? Make(string name) => Array.FindIndex(all, tip => tip.Name == name) is >= 0 and var number
        ? new TipEntity(name) { ID = number, Title = $"tip_{name}", Type = all[number].Type }
        : null;
}
