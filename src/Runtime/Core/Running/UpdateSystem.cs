/*
 * Calls Upd on the registered objects in the order they were added, once per OnUpdate, and drops
 * those no longer alive during the same walk. Objects added meanwhile are still reached, as the
 * count is read anew.
 */
namespace Fairground.Runtime;

public sealed class UpdateSystem : StaticBehaviour, IUpdateSystem
{
    readonly List<IUpdatable> updateObjects = [];

    public override StaticType StaticType => StaticType.UpdateSystem;

    public void AddUpdatable(IUpdatable updatable) => updateObjects.Add(updatable);

    public void RemoveUpdatable(IUpdatable updatable) => updateObjects.Remove(updatable);

    protected override void OnUpdate()
    {
        for (var next = 0; next < updateObjects.Count;)
            UpdateFrom(ref next, Time.Delta);
    }

    // One guarded block for the whole walk; after a failure the next one goes on.
    void UpdateFrom(ref int next, float deltaTime)
    {
        IUpdatable? present = null;
        try
        {
            while (next < updateObjects.Count)
            {
                // Moving on before the call lets the walk resume behind an object that throws.
                // Removing entry 2 sets next back from 3 to 2, where its successor now lies.
                present = updateObjects[next++];
                if (present.IsAlive())
                    present.Upd(deltaTime);
                else
                    updateObjects.RemoveAt(--next);
            }
        }
        catch (Exception e)
        {
            Log.Exception(e, present);
        }
    }
}
