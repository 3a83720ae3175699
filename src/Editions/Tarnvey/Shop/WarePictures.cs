using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>All that can be carried or worn, as lists show it.</summary>
static class WarePictures
{
    static readonly Vector2 size = new(150, 100);

    static readonly Picture nothing = new Sketch(150, 100).Stroke("M55 30L95 70M95 30L55 70", 0xC9A877, 9).ToPicture("nothing");

    static IEnumerable<string> Names => Wares.All.Select(static ware => ware.Name);

    static IEnumerable<string> RifleNames => Rifles.All.Select(static rifle => rifle.Name);

    [Resource("Textures/ShopItems/*", Names = nameof(Names))]
    static Picture? Ware(string name) => name switch
    {
        "Nothing" => nothing,
        _ => ArmModels.Of(name) is { } mesh ? Arm(name, () => new() { mesh }, size) : Clothes.PictureOf(name),
    };

    [Resource("UI/Icons/Rifles/*", Names = nameof(RifleNames))]
    static Picture? Rifle(string name) =>
        Rifles.Find(name) is { } rifle ? Arm(name, () => new() { RifleModels.Of(rifle) }, new(250, 96)) : null;

    /// <summary>Beside the notice that the player's rank has opened something.</summary>
    [Resource("Congratulates")]
    static Picture News() => Icons.Cart;

    // From the side, with the muzzle to the right and a little down.
    static Picture Arm(string name, Func<SceneObject> make, Vector2 size) => new($"{name} from the side", () =>
    {
        var arm = make();
        arm.Transform.LocalEulerAngles = new(0, 90, 0);
        return new SceneObject { new SceneObject("Turned") { arm }.Turned(-8) };
    }, size, new(6, 0, 0));

    static SceneObject Turned(this SceneObject thing, float degrees)
    {
        thing.Transform.LocalEulerAngles = new(0, 0, degrees);
        return thing;
    }
}
