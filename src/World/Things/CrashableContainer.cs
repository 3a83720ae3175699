/*
 * Breaking a numbered thing takes two steps here. DestroyRequest only raises an event with the id;
 * the thing breaks when DestroyObjectReceive comes back through Reaction and DestroyReceive calls
 * its Death. Both look the id up in one dictionary, so a thing must be added before either can
 * reach it.
 */
namespace Fairground.World;

/// <summary>
/// Knows the things that break, by number. Where several players share a match, whoever is its host decides about them.
/// </summary>
public class CrashableContainer : StaticBehaviour, ICrashableContainer
{
    readonly Dictionary<int, ICrashable> objects = [];

    public sealed override StaticType StaticType => StaticType.CrashableContainer;

    public void AddCrashableObject(ICrashable thing)
    {
        // CrashableObject has -1 until it is given a number, so such things would all fall on one
        // key.
        if (thing.Id == -1)
            Log.Error($"Crashable object '{thing.Name}' has '-1' id!!! Recalculate id!", this);
        else
            objects[thing.Id] = thing;
    }

    public void RemoveCrashableObject(ICrashable thing)
    {
        // With two things of id 7 the later replaces the earlier, whose removal must then leave
        // the later one in.
        if (objects.GetValueOrDefault(thing.Id) == thing)
            objects.Remove(thing.Id);
    }

    public virtual bool DestroyRequest(int id)
    {
        if (!objects.ContainsKey(id))
        {
            Warn(id);
            return false;
        }
        Log.Told($"Crashable Container contains crashable object id '{id}'", this);
        // True means only that the request went out; the thing is still whole.
        Event(Message.DestroyObjectRequest, id);
        return true;
    }

    public void DestroyReceive(int id)
    {
        if (objects.TryGetValue(id, out var thing))
            thing.Death();
        else
            Warn(id);
    }

    public override void Reaction(Message message, params object?[] parameters)
    {
        switch (message)
        {
            case Message.DestroyObjectReceive:
                DestroyReceive(parameters.Get<int>());
                break;
            case Message.ToHangar:
                // Broken things stay listed until they are destroyed, so they can be restored
                // here.
                foreach (var thing in objects.Values)
                    thing.Alive()?.Restore();
                break;
            case Message.LevelLoaded when parameters.Get<IMapEntity>()?.MapType == MapType.Hangar:
                objects.Clear();
                break;
        }
    }

    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        this.TalkTo(StaticType.NetEventsDispatcher);
    }

    void Warn(int id) => Log.Warning($"Crashable Container does not contain crashable object id '{id}'", this);
}

/// <summary>For a match of one player: nobody needs to be asked.</summary>
public sealed class CrashableContainerSingle : CrashableContainer
{
    public override bool DestroyRequest(int id) => false;
}
