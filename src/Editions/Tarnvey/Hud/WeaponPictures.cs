using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>Each weapon as it lies in the hand, seen from the side.</summary>
static class WeaponPictures
{
    static readonly Vector2 size = new(300, 100);

    static readonly Vector3 side = new(4, -90, 0);

    /// <summary>Null for what isn't a weapon of this game.</summary>
    public static Picture? Of(string? name) => BehaviourBase.ResourcesLoader?.Load<Picture>($"UI/Weapons/{name}");

    static IEnumerable<string> Names => Rifles.All.Select(rifle => rifle.Name);

    [Resource("UI/Weapons/*", Names = nameof(Names))]
    static Picture? Make(string name) =>
        Rifles.Find(name) is { } rifle ? new Picture(name, () => new SceneObject { RifleModels.Of(rifle) }, size, side) : null;
}
