namespace Fairground.Runtime;

// Signing in, and the name that others see.
public sealed partial class BackendAPI
{
    string backendPlayerId = "";
    string displayName = "";
    DataString? dataLogin;

    /// <summary>Once in a run: the profile tells more than once that it is there.</summary>
    void Login()
    {
        if (logined)
            return;
        logined = true;
        if (KindOfLogin is { } kind)
            BackendSdk.Login(kind, Platform.DeviceId, OnLoginSuccess, OnLoginFailure);
    }

    // A browser has no identity of its own.
    static LoginKind? KindOfLogin => Platform.Kind switch
    {
        PlatformKind.Android => LoginKind.Android,
        PlatformKind.IOS => LoginKind.IOS,
        PlatformKind.Web => null,
        _ => LoginKind.Custom,
    };

    void OnLoginSuccess(LoginAnswer answer)
    {
        Log.Info($"OnLoginSuccess! {answer.PlayerId}");
        backendPlayerId = answer.PlayerId;
        ReferenceType.Strings.GetData<DataString>(CommonRecords.PlayerId)?.Set(answer.PlayerId);
        if (answer.IsNew)
            Analytics?.SendEvent("profile_creation", new() { ["success"] = true });
        Analytics?.SendEvent("login", new() { ["success"] = true });
        GetTops();
        BackendSdk.GetDisplayName(OnGetAccountInfoSuccess, Tell);
        ReadUserData(OnGetUserDataSuccess);
    }

    static void OnLoginFailure(string error)
    {
        Log.Warning("Something went wrong with your first API call.  :(");
        Tell(error);
        Analytics?.SendEvent("login", new() { ["success"] = false });
    }

    void OnGetAccountInfoSuccess(string name)
    {
        Log.Info($"OnGetAccountInfoSuccess! {name}");
        displayName = name;
        dataLogin = ReferenceType.Strings.GetData<DataString>(CommonRecords.Login);
        if (dataLogin is null)
            return;
        Listen(dataLogin.OnChangedItem, OnLoginChanged);
        // He may have chosen it while there was no connection, or on another machine.
        if (!IsUnnamed)
            OnLoginChanged();
    }

    void OnLoginChanged()
    {
        if (dataLogin is not { Value: { Length: > 0 } name } || name == displayName)
            return;
        displayName = name;
        Log.Told($"Try set name: {name}");
        BackendSdk.SetDisplayName(name, known => displayName = known, Tell);
    }
}
