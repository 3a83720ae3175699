/*
 * Builds the objects from which pickups are spawned. PathOf turns a BonusType into a path, and the
 * template method Of turns the name in it back into the type. Of takes the model from PickupModels
 * and the effect from BonusOf, and Lying joins the two with a trigger. The names of the enum
 * members are therefore part of the paths.
 */
namespace Fairground.Rookmere;

/// <summary>All that can lie in the street.</summary>
static class PickupTemplates
{
    const string Folder = "Pickups/";

    public const string Shoes = Folder + "Shoes";

    /// <summary>Shows how soon there is something new.</summary>
    public static readonly SceneObject Timer = new("Timer", new(0, 0.1f, 0))
    {
        new MeshDrawer
        {
            Mesh = new MeshBuilder().Cylinder(Color.White, 1.05f, 0.06f, default).Build(),
            Material = new() { Glow = 0.4f }, Tint = Color.Hex(0xFFF0C8), CastsShadow = false,
        },
    };

    /// <summary>
    /// A new member of BonusType is listed here by itself, but building it throws until BonusOf or
    /// WeaponKind knows what is in it.
    /// </summary>
    static IEnumerable<string> Names => Enum.GetNames<BonusType>();

    /// <summary>
    /// BonusType.AK gives "Pickups/AK".
    /// </summary>
    public static string PathOf(BonusType type) => Folder + type;

    [Template(Folder + "*", Names = nameof(Names))]
    static SceneObject? Of(string name)
    {
        // A name that doesn't parse gives null, while a known type without contents throws in
        // BonusOf.
        if (!Enum.TryParse(name, out BonusType type))
            return null;
        var pickup = Lying(PickupModels.Of(type), BonusOf(type));
        pickup.Add(new BonusComponent { Type = type });
        // Switches the child and not the whole pickup, so the model has to be named "Model" or
        // there is nothing to switch.
        if (type == BonusType.CopStar)
            pickup.Add(new ForTheWanted { Model = pickup.Child("Model")! });
        return pickup;
    }

    /// <summary>They are for the player: bots would not know what to do with them.</summary>
    [Template(Shoes)]
    static SceneObject ShoesOnTheGround() =>
        Lying(PickupModels.Shoes(), new BonusSpeed { Value = 16, Sprite = Signs.Shoe, GetSound = Tones.Shoes });

    static SceneObject Lying(SceneObject model, BonusPellix bonus)
    {
        bonus.Root = model.Transform;
        // The trigger's centre is 1 up with a radius of 1.3, so it reaches from 0.3 below the
        // ground point to 2.3 above it.
        SceneObject pickup = new() { bonus, new SphereCollider { IsTrigger = true, Radius = 1.3f, Center = new(0, 1, 0) }, model };
        pickup.Layer = Layers.Pickup;
        return pickup;
    }

    // A gun comes with one magazine more.
    static BonusPellix BonusOf(BonusType type) => type switch
    {
        BonusType.Heal => new BonusHeal(),
        BonusType.Armor => new BonusHeal { IsArmor = true },
        BonusType.CopStar => new BonusHeal { CopStar = true },
        BonusType.Money or BonusType.MoneyPile => new BonusMoney(),
        _ => WeaponKind.In(type)?.Numbers switch
        {
            GrenadeConfig thing => new BonusGrenade { GrenadeConfig = thing, Ammo = thing.Ammo },
            WeaponConfig gun => new BonusWeapon { WeaponConfig = gun, Ammo = gun.Ammo },
            _ => throw new ArgumentException($"Nothing is in {type}: say here what, or name it in {nameof(WeaponKind)}."),
        },
    };
}
