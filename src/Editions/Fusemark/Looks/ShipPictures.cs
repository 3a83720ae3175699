namespace Fairground.Fusemark;

/// <summary>The pictures of all ships: those of ship 7 are called "unit_7" and "unit_7_slot".</summary>
static class ShipPictures
{
    const string Folder = "UI/Icons/Units";

    static readonly string[] kinds = ["", "_slot", "_track", "_button", "_hidden", "_back", "_slot_hr", "_hidden_hr"];

    static IEnumerable<string> Names =>
        from level in Enumerable.Range(1, ShipTable.Ships).Append(-1)
        from kind in kinds
        select $"unit_{level}{kind}";

    [Resource($"{Folder}/*", Names = nameof(Names))]
    static Picture Ship(string name) =>
        new Sketch(96, 96).Flat(Sketch.Ellipse(48, 48, 40, 24), 0x5B6BE0).ToPicture(name);
}
