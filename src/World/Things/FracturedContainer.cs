/*
 * Keeps breakable things in a table by id and passes their explosions between local callers and
 * the network events service. ExplosionRequest only sends FracturedRequest to the subscribers; the
 * thing breaks when FracturedReceive arrives in Reaction, which hands it to ExplosionReceive. Both
 * look the id up in the same table, so a thing has to be added first.
 */
using System.Numerics;

namespace Fairground.World;

/// <summary>Knows the things that break into pieces, by number, and hands on where it bangs, also to other machines.</summary>
public sealed class FracturedContainer : StaticBehaviour
{
    readonly Dictionary<int, IFractured> objects = [];

    public override StaticType StaticType => StaticType.FracturedContainer;

    public void AddFracturedObject(IFractured thing)
    {
        // A refused thing is only logged, so no explosion finds it here. Of two things with one
        // id, the later replaces the earlier.
        if (thing.Id == -1)
            Log.Error($"Fractured object '{thing.Name}' has '-1' id!!! Recalculate id!", this);
        else
            objects[thing.Id] = thing;
    }

    public void RemoveFracturedObject(IFractured thing)
    {
        // If A and then B came with id 7, removing A leaves B in place.
        if (objects.GetValueOrDefault(thing.Id) == thing)
            objects.Remove(thing.Id);
    }

    /// <summary>Asks whoever decides for all players. False when the thing isn't known.</summary>
    public bool ExplosionRequest(int id, Vector3 point, float force, float radius)
    {
        if (Find(id) is null)
            return false;
        Log.Told($"Fractured Container contains Fractured object id '{id}'", this);
        Event(Message.FracturedRequest, id, point, force, radius);
        return true;
    }

    /// <summary>It was decided.</summary>
    public void ExplosionReceive(int id, Vector3 point, float force, float radius) =>
        Find(id)?.Explode(point, force, radius, sound: false, explosionTemplates: true, alsoFree: false, checkStructure: true);

    public override void Reaction(Message message, params object?[] parameters)
    {
        // Force and radius are both floats, so only their order in the message tells them apart.
        if (message == Message.FracturedReceive)
            ExplosionReceive(parameters.Get<int>(), parameters.Get<Vector3>(), parameters.Get<float>(), parameters.Get<float>(1));
        else if (message == Message.LevelLoaded && parameters.Get<IMapEntity>()?.MapType == MapType.Hangar)
            objects.Clear();
    }

    protected override void OnWake()
    {
        Object.SurviveSceneChanges();
        base.OnWake();
    }

    protected override void OnStart() => this.TalkTo(StaticType.NetEventsDispatcher);

    IFractured? Find(int id)
    {
        // An entry that fails Alive counts as missing, but stays in the table.
        if (objects.GetValueOrDefault(id).Alive() is { } thing)
            return thing;
        Log.Warning($"Fractured Container does not contain Fractured object id '{id}'", this);
        return null;
    }
}
