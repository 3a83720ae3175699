namespace Fairground.Runtime;

/// <summary>
/// The profile of the older shooter: a few values that are kept one by one. What the player has in all games is in the tables of
/// a <see cref="ProfileBase"/>, and that is what <see cref="BehaviourBase.Profile"/> answers.
/// </summary>
public sealed class Profile : StaticBehaviour, IProfile
{
    const int StartCapital = 1_000_000;
    const int MostSlots = 100;

    /// <summary>The keys of <see cref="Saves"/> begin so; other games keep theirs beside them.</summary>
    const string OwnKeys = "_";

    int? unitId;
    int? slots;

    /// <summary>Whether a match begins with the first weapon of the stack in the first slot.</summary>
    public bool Stack { get; set; } = true;

    /// <summary>
    /// Of all that is kept: with another one it begins anew. Without one that happens with each new version of the program.
    /// </summary>
    public string DataVersion { get; set; } = "";

    /// <summary>Logs each weapon that is put into a slot.</summary>
    public bool Debug { get; set; }

    public override StaticType StaticType => StaticType.Profile;

    // A file may say anything.

    public int Credits
    {
        get => Math.Max(0, Saves.Get(SaveKey.Credits, StartCapital));
        set => Saves.Set(SaveKey.Credits, Math.Max(0, value));
    }

    public int Expa
    {
        get => Math.Max(0, Saves.Get(SaveKey.Experience, StartCapital));
        set => Saves.Set(SaveKey.Experience, Math.Max(0, value));
    }

    /// <summary>Whom the player has chosen. There may be fewer by now.</summary>
    public static int SavedUnit => Math.Max(0, Saves.Get(SaveKey.Unit, 0));

    public string Login { get => Saves.Get(SaveKey.Login, "Player"); set => Saves.Set(SaveKey.Login, value); }

    /// <summary>A change lasts for this run.</summary>
    [NotAuthored]
    public int UnitID { get => unitId ??= SavedUnit; set => unitId = value; }

    /// <summary>A change lasts for this run.</summary>
    [NotAuthored]
    public int Slots { get => slots ??= Math.Clamp(Saves.Get(SaveKey.Slots, 1), 1, MostSlots); set => slots = value; }

    public void AddExpa(int delta) => Expa += delta;

    public override void Reaction(Message message, params object?[] parameters)
    {
        switch (message)
        {
            case Message.Cheat: Obey(parameters.Get<Cheat>(), (int)parameters.Get<float>()); break;
            case Message.FighterChase: UnitID = parameters.Int(); break;
            // A weapon that is merely taken into the hands comes without a slot.
            case Message.WeaponChase when parameters.Get<WeaponSlot?>() is { } slot: SetWeaponToSlot(slot, parameters.Int()); break;
            case Message.SignIn: SignIn(); break;
            case Message.ToBattle when Stack: SetWeaponToSlot(WeaponSlot.Primary, FirstOfStack); break;
            case Message.StackWeaponTaken: TakeWeapon(message, parameters); break;
        }
    }

    protected override void OnWake()
    {
        base.OnWake();
        Object.SurviveSceneChanges();
    }

    protected override void OnStart()
    {
        this.Hear(StaticType.Console);
        this.Hear(StaticType.UI);
        AddSubscriber(UI as ISubscriber);
        ForgetOlderVersion();
    }

    // What an older build has kept may mean something else today.
    void ForgetOlderVersion()
    {
        var kept = Saves.Get(SaveKey.Version, "");
        var version = DataVersion.Length > 0 ? DataVersion : DevelopmentInfo?.Version;
        if (version is null || kept == version)
            return;
        Preferences.DeleteAll(OwnKeys);
        Log.Told($"New version '{version}' is not equal old '{kept}'!");
        Saves.Set(SaveKey.Version, version);
    }

    void Obey(Cheat cheat, int value)
    {
        if (cheat == Cheat.Expa)
            Expa = value;
        else if (cheat == Cheat.Credits)
            Credits = value;
        else
            return;
        Event(Message.UpdateProfileInfo);
    }

    void SignIn()
    {
        UnitID = SavedUnit;
        Event(Message.FighterChase, UnitID);
    }

    // What the unit carries, slot by slot.

    static readonly WeaponSlot[] dressed =
    [
        WeaponSlot.Secondary, WeaponSlot.Turret, WeaponSlot.Grenade, WeaponSlot.Bags, WeaponSlot.Boots, WeaponSlot.Glasses,
        WeaponSlot.Gloves, WeaponSlot.Helmet, WeaponSlot.Jacket, WeaponSlot.Neck, WeaponSlot.Pants, WeaponSlot.Vest,
    ];

    /// <summary>What each slot looks like in the log.</summary>
    static readonly Color[] colors =
    [
        new(0.5f, 0.5f, 0.5f), new(1, 1, 1), new(0.5f, 0.75f, 0.5f), new(0, 0, 1), new(0, 1, 0), new(1, 0.92f, 0.016f),
        new(1, 0, 1), new(0.5f, 0.5f, 0), new(0, 0.5f, 0.5f), new(0.5f, 0, 0.5f), new(0.5f, 0.5f, 0.5f), new(0.15f, 0.15f, 0.5f),
        new(0.15f, 0.15f, 0.25f), new(0.75f, 0.15f, 0.25f), new(0.75f, 0.15f, 0.75f), new(0.75f, 0.75f, 0.25f),
    ];

    readonly Dictionary<WeaponSlot, int> weapons = [];

    /// <summary>The first weapon that the player takes into a match; -1 is none.</summary>
    static int FirstOfStack =>
        StaticType.StackController.Instance<IStackController>()?.StackBase is [var first, ..] ? first.WeaponId : -1;

    public bool ItemUsed(int itemId) => weapons.ContainsValue(itemId);

    public int GetItemIdInSlot(CustomizeType type) => GetWeaponIdInSlot(type.ToSlot());

    public void SetItemIdToSlot(CustomizeType type, int id) => SetWeaponToSlot(type.ToSlot(), id);

    public int GetWeaponIdInSlot(WeaponSlot slot)
    {
        if (weapons.TryGetValue(slot, out var known))
            return known;
        var usual = StaticType.Entities.Instance<IEntitiesContainer>()?.GetDefaultWeaponInSlot(slot) ?? 0;
        var id = (int)Parameter(slot, usual).Load();
        if (id != -1 && StaticType.Entities.Instance<IEntitiesContainer>()?.HasWeapon(id) == false)
            id = usual;
        SetWeaponToSlot(slot, id);
        return id;
    }

    public void SetWeaponToSlot(WeaponSlot slot, int id)
    {
        weapons[slot] = id;
        Parameter(slot, id).Save();
        if (Debug)
            Log.Told($"SetWeaponToSlot {$"'{slot}'".Color(colors[(int)slot])} as {id}", this);
    }

    /// <summary>Tells everybody what the unit carries, once those who came with this frame listen.</summary>
    public IEnumerator<Wait> SendAllSlots()
    {
        yield return Wait.Frame;
        SendSlot(WeaponSlot.Primary, FirstOfStack);
        foreach (var slot in dressed)
            SendSlot(slot, -1);
    }

    /// <summary>-1 stands for what is in the slot.</summary>
    public void SendSlot(WeaponSlot slot, int id) => Event(Message.WeaponChase, slot, id == -1 ? GetWeaponIdInSlot(slot) : id);

    static SaveParameter Parameter(WeaponSlot slot, int id) =>
        new SaveInt(SaveKey.Weapon, (int)slot).SetDepth(new SaveInt(SaveKey.Weapon, id));

    void TakeWeapon(Message message, object?[] parameters)
    {
        Log.Info($"{Name}: reaction on {message}; parameters: {parameters.ToStringDebug()}", this);
        var (slot, id) = (parameters.Get<WeaponSlot>(), parameters.Int());
        SetWeaponToSlot(slot, id);
        Event(Message.ProfileWeaponChase, slot, id);
    }
}
