namespace Fairground.Quiblo;

/// <summary>All skins. The ball wears the usual one: the prices of the others wait for a window that sells them.</summary>
static class SkinTable
{
    public static ReferenceUnitsQuiblo Skins
    {
        get
        {
            var skins = new ReferenceUnitsQuiblo();
            skins.Add("units.ball", new() { IsDefault = true, Price = new(CommonRecords.Money, 0) });
            skins.Add("units.duck", new() { Price = new(CommonRecords.Money, 500) });
            skins.Add("units.ladybird", new() { Price = new(CommonRecords.Money, 800) });
            skins.Add("units.whale", new() { Price = new(CommonRecords.Money, 1200) });
            skins.Add("units.cat", new() { Price = new(CommonRecords.Money, 1600) });
            skins.Add("units.planet", new() { Price = new(CommonRecords.Money, 2500) });
            return skins;
        }
    }
}
