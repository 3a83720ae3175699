namespace Fairground.Rovanta;

/// <summary>The vehicles as the garage's cells show them. Those that the player hasn't are there too, in the dark.</summary>
static class VehiclePictures
{
    const string Locked = "_lock";

    static readonly Color dusk = Color.Hex(0x8A8FA6);

    static IEnumerable<string> Names =>
        GarageTable.Table.Records.SelectMany(vehicle => new[] { vehicle.Icon, vehicle.Icon + Locked })
            .Select(path => path["units.".Length..]);

    [Resource("units.*", Names = nameof(Names))]
    static Picture? Icon(string name)
    {
        var isLocked = name.EndsWith(Locked, StringComparison.Ordinal);
        var icon = $"units.{(isLocked ? name[..^Locked.Length] : name)}";
        if (GarageTable.Table.Records.FirstOrDefault(vehicle => vehicle.Icon == icon) is not { } vehicle)
            return null;
        // Pictures are drawn on many threads at once, but only one may copy a template.
        var model = Model(vehicle, isLocked);
        return new Picture(name, () => model);
    }

    static SceneObject Model(ReferenceUnitRovanta vehicle, bool isLocked)
    {
        var model = Resources.Load<SceneObject>(vehicle.TemplatePath)!.CopyLoose();
        var drawers = model.GetAllBelow<MeshDrawer>().ToList();
        var paint = vehicle.Colors.Records[0].Color;
        drawers[0].Material = Paints.Material(isLocked ? Color.Lerp(paint, dusk, 0.7f) : paint);
        if (isLocked)
            drawers.ForEach(drawer => drawer.Tint = dusk);
        return model;
    }
}
