/*
 * Takes name and password, and asks the UI for the base page when the player signs in. OnStart
 * finds the login record and wires the fields to the setters; each setter stores its value and
 * lets Refresh decide whether the button can be pressed. AfterShow calls Load, which fills the
 * fields and signs in by itself if the login differs from the record's default.
 */
namespace Fairground.Shooter;

/// <summary>Where a player says what he is called. It checks nothing: who has been here before is let in at once.</summary>
public sealed class WindowLogin : Window
{
    /// <summary>Shorter ones are no names.</summary>
    const int Shortest = 3;

    DataString? dataString;
    string password = "";

    public TextField? LoginInputField { get; set; }

    /// <summary>Where there is none, a name is enough.</summary>
    public TextField? PasswordInputField { get; set; }

    public Toggle? RememberPassword { get; set; }

    public Button? ToBattleButton { get; set; }

    public string DataLoginId { get; set; } = CommonRecords.Login;

    [NotAuthored]
    public string Login
    {
        get => dataString?.Value ?? "";
        set
        {
            dataString?.Set(value);
            Refresh();
        }
    }

    [NotAuthored]
    public string Password
    {
        get => password;
        set
        {
            password = value;
            if (RememberPassword is { IsOn: true })
                Secrets.Keep(SaveKey.Password, value);
            Refresh();
        }
    }

    public void SetLogin(string value) => Login = value;

    public void SetPassword(string value) => Password = value;

    public void SetRemember()
    {
        // Switching it off also drops the password kept for this run, so Load finds none the next
        // time.
        var remembers = RememberPassword is { IsOn: true };
        SaveKey.RememberPassword.SetSaved(remembers ? 1 : 0);
        if (!remembers)
            Secrets.Forget(SaveKey.Password);
    }

    public void SignIn()
    {
        // Nobody wants to be asked twice.
        Profile?.SaveImmediate();
        StaticType.UI.Reaction(Message.RequestPage, Page.Base);
    }

    protected override void OnStart()
    {
        // Comes before the wiring, because Login reads and writes through this record: while it is
        // null, the name is empty and a new one is lost.
        dataString = ReferenceType.Strings.GetData<DataString>(DataLoginId);
        LoginInputField?.Changed.Add(SetLogin);
        LoginInputField?.Submitted.Add(_ => Submit());
        PasswordInputField?.Changed.Add(SetPassword);
        RememberPassword?.Changed.Add(_ => SetRemember());
        ToBattleButton?.OnPress(SignIn);
        base.OnStart();
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        Load();
    }

    void Load()
    {
        var login = Login;
        // Must come before Secrets.Find below, or a password still among the saved values would
        // not be found in this showing.
        MoveOldPassword();
        RememberPassword?.IsOn = SaveKey.RememberPassword.GetSaved(1) == 1;
        LoginInputField?.Text = login;
        LoginInputField?.Focus();
        if (RememberPassword is { IsOn: true })
        {
            Password = Secrets.Find(SaveKey.Password);
            PasswordInputField?.Text = Password;
        }
        // Needed where nothing is remembered: the Password setter, which refreshes too, is then
        // not used.
        Refresh();
        if (dataString?.Reference is { } design && login != design.DefaultValue)
            Run(SingInRoutine());
    }

    // Earlier versions had it among the other values, for everybody to read.
    static void MoveOldPassword()
    {
        if (SaveKey.Password.GetSaved("") is not { Length: > 0 } old)
            return;
        Secrets.Keep(SaveKey.Password, old);
        SaveKey.Password.SetSaved("");
        Preferences.Delete(new SaveString(SaveKey.Password).KeyString);
    }

    // Whoever is too quick with Enter writes on.
    void Submit()
    {
        if (ToBattleButton is { Interactable: false })
            LoginInputField?.Focus();
        else
            ToBattleButton?.Click();
    }

    /// <summary>
    /// The name is counted without the spaces around it, the password with them: " ab " has two
    /// letters and is too short as a name, but is long enough as a password.
    /// </summary>
    void Refresh() => ToBattleButton?.Interactable =
        Login.Trim().Length >= Shortest && (PasswordInputField is null || password.Length >= Shortest);

    IEnumerator<Wait> SingInRoutine()
    {
        yield return Wait.Frame;
        SignIn();
    }
}
