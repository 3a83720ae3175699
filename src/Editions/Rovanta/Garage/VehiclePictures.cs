namespace Fairground.Rovanta;

/// <summary>
/// The vehicles as the garage's cells show them, in each of their paints. Those that the player hasn't are there too, in the
/// dark.
/// </summary>
static class VehiclePictures
{
    const string Locked = "lock";

    static readonly Color dusk = Color.Hex(0x8A8FA6);

    static IEnumerable<string> Names =>
        GarageTable.Table.Records.SelectMany(vehicle => vehicle.Colors.Records.Skip(1).Select(paint => vehicle.GetIcon($"{paint.Order}"))
            .Append(vehicle.Icon)
            .Append(vehicle.GetIcon(Locked))
            .Select(path => path["units.".Length..]));

    [Resource("units.*", Names = nameof(Names))]
    static Picture? Icon(string name)
    {
        var (icon, variant) = $"units.{name}".Split('_') is [var first, var second] ? (first, second) : ($"units.{name}", "0");
        if (GarageTable.Table.Records.FirstOrDefault(vehicle => vehicle.Icon == icon) is not { } vehicle)
            return null;
        // Pictures are drawn on many threads at once, but only one may copy a template.
        var model = Model(vehicle, variant);
        return new Picture(name, () => model);
    }

    static SceneObject Model(ReferenceUnitRovanta vehicle, string variant)
    {
        var isLocked = variant == Locked;
        var model = Resources.Load<SceneObject>(vehicle.TemplatePath)!.CopyLoose();
        var drawers = model.GetAllBelow<MeshDrawer>().ToList();
        var paint = vehicle.Colors.Records[isLocked ? 0 : int.Parse(variant)].Color;
        drawers[0].Material = Paints.Material(isLocked ? Color.Lerp(paint, dusk, 0.7f) : paint);
        if (isLocked)
            drawers.ForEach(drawer => drawer.Tint = dusk);
        return model;
    }
}
