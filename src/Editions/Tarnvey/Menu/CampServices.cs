namespace Fairground.Tarnvey;

/// <summary>What knows everything that the player can be, carry and wear, and sells it to him.</summary>
static class CampServices
{
    public static SceneObject Make()
    {
        var catalogue = new EntitiesContainer();
        catalogue.Units.AddRange(Fighters.All);
        return new("Camp")
        {
            new Options(),
            catalogue,
            new StackController { StartItems = { Wares.Nothing } },
            new ItemShopController(), new SetsContainer(), new FighterStand(), new WeaponStorage(), Arms.Shells,
        };
    }
}
