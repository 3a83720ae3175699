namespace Fairground.Tarnvey;

/// <summary>
/// Awards and the shop count in the older purse; gifts, ranks and the account in the newer one. What is gained or spent in either
/// is carried over to the other.
/// </summary>
public sealed class TwoPurses : BehaviourBase, ISubscriber
{
    /// <summary>What both said when they last agreed.</summary>
    int credits, experience;

    [NotAuthored]
    public string Description { get => $"[TwoPurses] {Name}"; set => Object.Name = value; }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.ProfileLoaded)
            Open();
        else if (message is Message.Result or Message.RefreshShopItemStats or Message.UpdateProfileInfo)
            Agree();
    }

    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        this.Hear(StaticType.Awards);
    }

    // The two lie in different files. Where they differ, the older one is right; if it is damaged, the newer one.
    void Open()
    {
        if (StaticType.Profile.Instance<IProfile>() is not { } older)
            return;
        (credits, experience) = (Follow(Records.Credits), Follow(CommonRecords.Experience));
        if (!Saves.Has(SaveKey.Credits))
            older.Credits = credits;
        if (!Saves.Has(SaveKey.Experience))
            older.Expa = experience;
        Agree();
    }

    int Follow(Record<DataResource> record)
    {
        if (record.Data is not { } newer)
            return 0;
        newer.OnChangedItem.Remove(Agree);
        Listen(newer.OnChangedItem, Agree);
        return (int)newer.Value;
    }

    void Agree()
    {
        if (StaticType.Profile.Instance<IProfile>() is not { } older)
            return;
        Agree(Records.Credits, ref credits, older.Credits, sum => older.Credits = sum);
        Agree(CommonRecords.Experience, ref experience, older.Expa, sum => older.Expa = sum);
    }

    // The newer one tells of its change at once, and leads here again: by then all others must say the same.
    static void Agree(Record<DataResource> record, ref int last, int older, Action<int> setOlder)
    {
        if (record.Data is not { } newer)
            return;
        last = (int)Math.Max(0, older + newer.Value - last);
        if (older != last)
            setOlder(last);
        if (newer.Value != last)
            newer.Set(last);
    }
}
