namespace Fairground.Runtime;

// When the player's tables are written. Each remembers itself whether it has changed.
public partial class ProfileBase
{
    bool isUrgent;

    /// <summary>
    /// Writes all changes with this frame, allowed or not. Not inside the call: it often comes from the midst of a
    /// purchase, and half a purchase must never reach a file.
    /// </summary>
    public virtual void SaveImmediate() => isUrgent = true;

    public virtual Dictionary<string, object?> Serialize()
    {
        var whole = new Dictionary<string, object?>();
        foreach (var (key, table) in tables)
        {
            // Without its design table a table looks empty, and a server would take that for the truth.
            if (table.Reference is not null)
                whole[key] = table.Serialize();
        }
        return whole;
    }

    public virtual string GetJSON() => JsonHelper.ToJSON(Serialize());

    public virtual Dictionary<string, string> GetJSONValues() => Serialize()
        .Where(entry => !IgnoreKeys.Contains(entry.Key) && entry.Value is Dictionary<string, object?>)
        .ToDictionary(entry => entry.Key, entry => JsonHelper.ToJSON((Dictionary<string, object?>)entry.Value!));

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        // The last moment in which something can be written.
        if (message == Message.DestroyStatic && parameters.Get<StaticType>() == StaticType.Files)
            SaveChanges();
    }

    protected override void OnLateUpdate()
    {
        if (isUrgent)
            SaveChanges();
    }

    protected override void OnDestroy()
    {
        SaveChanges();
        base.OnDestroy();
    }

    void BeginSaving()
    {
        Listen(GetDatas<DataCollection>(ReferenceType.Purchases)!.OnChangedCollection, SaveImmediate);
        Listen(Game.FocusChanged, isFocused => SaveChanges());
        Listen(Game.PauseChanged, isPaused => SaveChanges());
        Run(AutoSave());
    }

    IEnumerator<Wait> AutoSave()
    {
        while (true)
        {
            // Of real time: a game that is slowed down or paused is no less worth keeping.
            yield return Wait.RealSeconds(AutoSaveInterval);
            SaveChanges();
        }
    }

    // Before the tables are loaded they know less than their files.
    void SaveChanges()
    {
        if (!isLoaded || !(AllowSave || isUrgent))
            return;
        isUrgent = false;
        foreach (var table in Collections)
            Write(table);
    }

    // One table that fails costs no other its file, and is tried again the next time.
    void Write(DataCollection table)
    {
        try
        {
            table.Save();
        }
        catch (Exception e)
        {
            Log.Exception(e, this);
        }
    }
}
