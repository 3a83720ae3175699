namespace Fairground.Runtime;

/// <summary>
/// Keeps the server's copy of one table up to date: purchases at once, everything else every few seconds. What could
/// not be sent is sent again.
/// </summary>
public sealed class ReferenceSender
{
    DataCollection? collection;
    bool changed;

    public ReferenceSender() { }

    public ReferenceSender(string id, ReferenceType type) => (Id, Type) = (id, type);

    /// <summary>The table's key in the whole profile.</summary>
    public string Id { get; set; } = "";

    public ReferenceType Type { get; set; }

    /// <summary>Seconds between two looks for changes.</summary>
    public float SaveTimer { get; set; } = 10;

    public void Attach()
    {
        if (collection is null)
        {
            collection = Type.GetDatas<DataCollection>();
            collection?.OnChangedCollection.Add(Type == ReferenceType.Purchases ? Send : SetChanged);
        }
        BehaviourBase.Coroutines?.StartStaticCoroutine(this, SendChanges());
    }

    public void SetChanged() => changed = true;

    /// <summary>Now, changed or not; nothing before it is attached.</summary>
    public void Send() => OnChangeCollection(Id, collection);

    public void OnChangeCollection(string id, DataCollection? table)
    {
        if (table is null)
            return;
        changed = false;
        BackendSdk.UpdateUserData(
            new Dictionary<string, string> { [id] = JsonHelper.ToJSON(table.Serialize()) },
            onSuccess: static () => { },
            onFailure: error =>
            {
                changed = true;
                BackendAPI.Tell(error);
            });
    }

    // Of real time: what was earned in slow motion is worth as much.
    IEnumerator<Wait> SendChanges()
    {
        while (true)
        {
            yield return Wait.RealSeconds(SaveTimer);
            if (changed)
                Send();
        }
    }
}
