namespace Fairground.Quiblo;

/// <summary>All skins. The player may choose any of them: what they cost in coins, no window asks of him yet.</summary>
static class SkinTable
{
    public static ReferenceUnitsQuiblo Skins
    {
        get
        {
            var skins = new ReferenceUnitsQuiblo();
            skins.Add("units.ball", new() { IsDefault = true, Price = Coins(0) });
            skins.Add("units.duck", new() { Price = Coins(500) });
            skins.Add("units.ladybird", new() { Price = Coins(800) });
            skins.Add("units.whale", new() { Price = Coins(1200) });
            skins.Add("units.cat", new() { Price = Coins(1600) });
            skins.Add("units.planet", new() { Price = Coins(2500) });
            return skins;
        }
    }

    static ReferencePriceResource Coins(double amount) => new(ReferenceType.Resources, CommonRecords.Money, amount);
}
