namespace Fairground.Valdren;

/// <summary>Cheaper than a hero of one's choice, but chance decides who comes.</summary>
static class WheelTable
{
    public const int Sectors = 8;

    const int Price = 200;

    public static ReferenceLootBoxes Table
    {
        get
        {
            var wheel = new ReferenceLootBox { Price = new(CommonRecords.Gold, Price) { Id = "prices.roulette", Category = "roulette" } };
            // Each opening puts in heroes that the player hasn't got.
            for (var sector = 0; sector < Sectors; sector++)
                wheel.Rewards.Add(
                    new() { ResourceType = ReferenceType.Units, ResourceId = $"units.{HeroTable.Looks[sector + 1].Name}", Amount = 1 });
            return new() { [Records.Roulette] = wheel };
        }
    }
}
