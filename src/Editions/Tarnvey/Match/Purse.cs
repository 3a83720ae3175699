namespace Fairground.Tarnvey;

/// <summary>
/// Awards and the shop count in the older purse, ranks and the account in the newer one. What the older says is true, and this
/// one copies it over.
/// </summary>
public sealed class Purse : BehaviourBase, ISubscriber
{
    [NotAuthored]
    public string Description { get => $"[Purse] {Name}"; set => Object.Name = value; }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.ProfileLoaded)
            Restore();
        if (message is Message.ProfileLoaded or Message.Result or Message.RefreshShopItemStats or Message.UpdateProfileInfo)
            Copy();
    }

    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        this.Hear(StaticType.Awards);
    }

    // The two lie in different files, and one of them can be damaged.
    static void Restore()
    {
        if (StaticType.Profile.Instance<IProfile>() is not { } purse)
            return;
        if (!Saves.Has(SaveKey.Credits) && Records.Credits.Data is { } credits)
            purse.Credits = (int)credits.Value;
        if (!Saves.Has(SaveKey.Experience) && CommonRecords.Experience.Data is { } experience)
            purse.Expa = (int)experience.Value;
    }

    static void Copy()
    {
        if (StaticType.Profile.Instance<IProfile>() is not { } purse)
            return;
        Put(Records.Credits, purse.Credits);
        Put(CommonRecords.Experience, purse.Expa);
    }

    static void Put(Record<DataResource> record, int value)
    {
        if (record.Data is { } resource && resource.Value != value)
            resource.Set(value);
    }
}
