namespace Fairground.Runtime;

/// <summary>The profile of the older shooter: a few values that are kept one by one. Other games have tables.</summary>
public sealed partial class Profile : StaticBehaviour, IProfile
{
    const int StartCapital = 1_000_000;

    /// <summary>The keys of <see cref="Saves"/> begin so; other games keep theirs beside them.</summary>
    const string OwnKeys = "_";

    int? unitId;
    int? slots;

    /// <summary>Whether a match begins with the first weapon of the stack in the first slot.</summary>
    public bool Stack { get; set; } = true;

    /// <summary>Logs each weapon that is put into a slot.</summary>
    public bool Debug { get; set; }

    public override StaticType StaticType => StaticType.Profile;

    public int Credits { get => Saves.Get(SaveKey.Credits, StartCapital); set => Saves.Set(SaveKey.Credits, value); }

    public int Expa { get => Saves.Get(SaveKey.Experience, StartCapital); set => Saves.Set(SaveKey.Experience, value); }

    public string Login { get => Saves.Get(SaveKey.Login, "Player"); set => Saves.Set(SaveKey.Login, value); }

    /// <summary>A change lasts for this run.</summary>
    [NotAuthored]
    public int UnitID { get => unitId ??= Saves.Get(SaveKey.Unit, 0); set => unitId = value; }

    /// <summary>A change lasts for this run.</summary>
    [NotAuthored]
    public int Slots { get => slots ??= Saves.Get(SaveKey.Slots, 1); set => slots = value; }

    public void AddExpa(int delta) => Expa += delta;

    public override void Reaction(Message message, params object?[] parameters)
    {
        switch (message)
        {
            case Message.Cheat: Obey(parameters.Get<Cheat>(), (int)parameters.Get<float>()); break;
            case Message.FighterChase: UnitID = parameters.Int(); break;
            case Message.WeaponChase: SetWeaponToSlot(parameters.Get<WeaponSlot>(), parameters.Int()); break;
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
        StaticType.Console.AddSubscriber(this);
        StaticType.UI.AddSubscriber(this);
        AddSubscriber(UI as ISubscriber);
        ForgetOlderVersion();
    }

    protected override void OnDestroy()
    {
        StaticType.Console.RemoveSubscriber(this);
        StaticType.StackController.RemoveSubscriber(this);
        base.OnDestroy();
    }

    // What an older build has kept may mean something else today.
    static void ForgetOlderVersion()
    {
        var kept = Saves.Get(SaveKey.Version, "");
        if (DevelopmentInfo is not { Version: var version } || kept == version)
            return;
        Preferences.DeleteAll(OwnKeys);
        Log.Error($"New version '{version}' is not equal old '{kept}'!");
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
        UnitID = Saves.Get(SaveKey.Unit, 0);
        Event(Message.FighterChase, UnitID);
    }
}
