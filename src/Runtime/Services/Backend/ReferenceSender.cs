namespace Fairground.Runtime;

/// <summary>
/// Keeps the server's copy of one table up to date: purchases at once, everything else every few seconds. What could
/// not be sent is sent again.
/// </summary>
public sealed class ReferenceSender
{
    DataCollection? collection;
    bool isAttached;
    bool changed;
    string sent = "";

    public ReferenceSender() { }

    public ReferenceSender(string id, ReferenceType type) => (Id, Type) = (id, type);

    /// <summary>For what no table holds: it is sent whenever it reads differently.</summary>
    public ReferenceSender(string id, Func<Dictionary<string, object?>> read) => (Id, Read) = (id, read);

    /// <summary>The table's key in the whole profile.</summary>
    public string Id { get; set; } = "";

    public ReferenceType Type { get; set; }

    /// <summary>Answers what no table holds; null for a table.</summary>
    public Func<Dictionary<string, object?>>? Read { get; set; }

    /// <summary>Seconds between two looks for changes.</summary>
    public float SaveTimer { get; set; } = 10;

    /// <summary>What the server should have now. Null for a table that this game doesn't know.</summary>
    internal string? Copy => Read is not null ? JsonHelper.ToJSON(Read())
        : Type.GetDatas<DataCollection>() is { Reference: not null } table ? JsonHelper.ToJSON(table.Serialize())
        : null;

    public void Attach()
    {
        if (collection is null && Read is null)
        {
            collection = Type.GetDatas<DataCollection>();
            collection?.OnChangedCollection.Add(Type == ReferenceType.Purchases ? Send : SetChanged);
        }
        isAttached = true;
        BehaviourBase.Coroutines?.StartStaticCoroutine(this, SendChanges());
    }

    /// <summary>Sends nothing until it is attached again.</summary>
    internal void Detach() => isAttached = false;

    public void SetChanged() => changed = true;

    /// <summary>Now, changed or not; nothing before it is attached.</summary>
    public void Send()
    {
        if (!isAttached)
            return;
        if (Read is null)
            OnChangeCollection(Id, collection);
        else
            Send(Id, sent = JsonHelper.ToJSON(Read()));
    }

    public void OnChangeCollection(string id, DataCollection? table)
    {
        if (table is not null)
            Send(id, JsonHelper.ToJSON(table.Serialize()));
    }

    void Send(string id, string copy)
    {
        changed = false;
        // Also after a crash the device must know as much, or the player is asked which of his two games goes on.
        BehaviourBase.Profile?.SaveImmediate();
        BackendSdk.UpdateUserData(
            new Dictionary<string, string> { [id] = copy },
            onSuccess: static () => { },
            onFailure: error =>
            {
                changed = true;
                BackendAPI.Tell(error);
            },
            onOvertaken: static () => StaticType.Server.Instance<BackendAPI>()?.OnOvertaken());
    }

    // Of real time: what was earned in slow motion is worth as much. What isn't to be kept here yet isn't sent either.
    IEnumerator<Wait> SendChanges()
    {
        while (true)
        {
            yield return Wait.RealSeconds(SaveTimer);
            if (!isAttached || BehaviourBase.Profile is { AllowSave: false })
                continue;
            if (changed || Read is not null && sent != JsonHelper.ToJSON(Read()))
                Send();
        }
    }
}
