/*
 * Builds one object that holds the friends, crates and barrels as children at fixed places; the
 * cargo gets meshes only and no colliders.
 */
using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>What one sees behind the player's marksman: two friends, and what they have unloaded.</summary>
static class CampCompany
{
    static readonly (Vector3 Place, float Yaw, int Person)[] friends = [(new(-11.6f, 0, 0.35f), 205, 1), (new(-10.2f, 0, 2), 250, 2)];

    /// <summary>
    /// The second crate stands on the first: 1.4 is the height of one crate.
    /// </summary>
    static readonly (Vector3 Place, float Yaw)[] crates =
    [
        (new(-7.6f, 0, 3.6f), 12), (new(-7.5f, 1.4f, 3.5f), -9), (new(-7.4f, 0, 5.3f), 33), (new(-8.2f, 0, -2.6f), 20),
    ];

    static readonly Vector3[] barrels = [new(-10.4f, 0, -3.1f), new(-9.9f, 0, -4), new(-9.6f, 0, 4.6f), new(-9.3f, 0, 5.5f)];

    public static SceneObject Make() => new("Company")
    {
        friends.Select(friend => Friend(friend.Person)?.Put(friend.Place, friend.Yaw)).OfType<SceneObject>(),
        crates.Select(crate => new SceneObject("Crate", crate.Place, crate.Yaw) { Cargo.Crate }),
        barrels.Select(place => new SceneObject("Barrel", place) { Cargo.Barrel }),
    };

    /// <summary>
    /// Null when the template cannot be loaded. Make then drops him through OfType and still builds
    /// the rest.
    /// </summary>
    static SceneObject? Friend(int person)
    {
        var friend = Resources.Load<SceneObject>("Units/Marksman")?.CopyLoose();
        friend?.Get<Marksman>()?.Person = person;
        return friend;
    }
}
