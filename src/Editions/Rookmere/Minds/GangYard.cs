namespace Fairground.Rookmere;

/// <summary>What makes a block a gang's.</summary>
static class GangYard
{
    const int Men = 4;

    /// <summary>Whoever is farther away than this has left.</summary>
    const float Radius = 34;

    public static SceneObject Make()
    {
        // Only lends them its number: switched on, it would bring one of the townspeople.
        var looks = new NPCSpawnComponent { Skin = Costumes.All.Index().First(static each => each.Item.Name == "Gangster").Index, Enabled = false };
        return new SceneObject("Gang")
        {
            looks,
            new GangComponent { MembersCount = Men, Weapons = { Weapons.Rifle }, SkinNPC = looks },
            new SphereCollider { Radius = Radius, IsTrigger = true },
        };
    }
}
