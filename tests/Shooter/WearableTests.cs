/*
 * Checks what units wear: models that ItemModelSwitcher hangs on item points, and faces and skins
 * that CustomizationToon chooses and remembers. The Template methods supply the models under
 * worn/, by slot and name. Make builds a unit with two faces and one head, and LookOf reads back
 * the face and the skin it shows. After a restart, Yard.Begin must run before another unit is
 * made.
 */
namespace Fairground.Shooter.Tests;

public sealed class WearableTests : IDisposable
{
    readonly Yard yard = new();

    public void Dispose() => yard.Dispose();

    /// <summary>
    /// Shared so that Assert.Same can tell by reference which mesh a drawer has.
    /// </summary>
    static readonly Mesh round = MeshShapes.Sphere(1), square = MeshShapes.Box(new(1, 1, 1));

    /// <summary>
    /// The path is made of the switcher's Path, the slot and the entity's TemplateBase.
    /// </summary>
    [Template("worn/Helmet/pot")]
    static SceneObject Pot() =>
        new() { new ModelItem { CustomizeType = CustomizeType.Helmet }, new SceneObject("Head") { new MeshDrawer { Mesh = round } } };

    /// <summary>
    /// This model exists, so gloves are refused below only because the unit has no point for them.
    /// </summary>
    [Template("worn/Gloves/mittens")]
    static SceneObject Mittens() =>
        new() { new ModelItem { CustomizeType = CustomizeType.Gloves }, new SceneObject("Hand") { new MeshDrawer { Mesh = round } } };

    static WeaponEntity Thing(WeaponSlot slot, string template) => new() { Slot = slot, TemplateBase = template };

    [Fact]
    public void A_hat_sits_on_the_head_and_what_has_no_place_is_refused()
    {
        var (hat, switcher) = (new MeshDrawer { Mesh = square }, new ItemModelSwitcher { Path = "worn", Message = Message.SetWeapon });
        var unit = yard.Game.Add(new SceneObject("unit")
        {
            switcher,
            new SceneObject("Head"),
            new SceneObject("hat") { hat, new ItemPoint { Type = CustomizeType.Helmet, Skin = hat } },
        });
        yard.Game.Frames(1);
        switcher.SetModel(WeaponSlot.Helmet, Thing(WeaponSlot.Helmet, "pot"));
        // Set a second time to show that the first model is replaced: a single ModelItem remains
        // below the unit.
        Assert.NotNull(switcher.SetModel(WeaponSlot.Helmet, Thing(WeaponSlot.Helmet, "pot")));
        Assert.Same(round, hat.Mesh);
        Assert.Equal("Head", hat.Object.Parent!.Name);
        Assert.Single(unit.GetAllBelow<ModelItem>());
        // The complaint has to be announced before the call that causes it. The primary slot
        // further down is refused without one.
        yard.Game.Expect("unit ItemPoint 'Gloves' was not found!");
        Assert.Null(switcher.SetModel(WeaponSlot.Gloves, Thing(WeaponSlot.Gloves, "mittens")));
        Assert.Null(switcher.SetModel(WeaponSlot.Primary, Thing(WeaponSlot.Primary, "pot")));
    }

    [Fact]
    public void A_face_and_a_pattern_last_and_bots_have_their_own()
    {
        Texture[] skins = [new(1, 1) { Name = "plain" }, new(1, 1) { Name = "striped" }];
        var mine = Make(skins, isMine: true);
        Assert.Equal("head_round", mine.Slots[0].CurrentItem!.Name);
        // With two faces, a step back from the first comes round to the other.
        mine.Slots[0].Next(-1);
        StaticType.UI.Reaction(Message.NextSkin, -1);
        Assert.Equal(("head_square", "striped"), LookOf(mine));
        // A bot without skins is made in between, to show that it doesn't overwrite the player's
        // saved look.
        Make([], isMine: false);
        yard.Game.Restart(kill: true);
        yard.Begin();
        Assert.Equal(("head_square", "striped"), LookOf(Make(skins, isMine: true)));
    }

    static (string?, string?) LookOf(CustomizationToon unit) =>
        (unit.Slots[0].CurrentItem?.Name, unit.Object.Descendant("Head")!.Get<MeshDrawer>()!.Material.Texture?.Name);

    CustomizationToon Make(Texture[] skins, bool isMine)
    {
        var unit = new CustomizationToon();
        var other = Face("head_square", square);
        // Switched off, so the unit begins with the round face.
        other.Active = false;
        yard.Game.Add(new SceneObject("unit")
        {
            unit,
            Face("head_round", round),
            other,
            new SceneObject("Hips")
            {
                new SceneObject("Head") { new MeshDrawer { Mesh = round, Material = new() { Texture = new(1, 1) } } },
            },
        });
        // Called before the first frame, so the unit knows its skins and its owner when it starts.
        unit.SetValues(skins, isMine);
        yard.Game.Frames(1);
        return unit;
    }

    /// <summary>
    /// The piece names the object whose mesh it replaces, here the Head below Hips.
    /// </summary>
    static SceneObject Face(string name, Mesh mesh) => new(name) { new BodyPart { Pieces = { new("Head", mesh) } } };
}
