using System.Text.Json;

namespace Fairground.Runtime;

/// <summary>
/// Ties the player to an account, so that his progress outlives his device. At each start the server's copy and the
/// device's meet once; from then on <see cref="ReferenceSender"/> keeps the server's up to date.
/// </summary>
public sealed partial class BackendAPI : StaticBehaviour
{
    Dictionary<string, object?> profile = [];
    bool logined;
    bool isAnnounced;
    bool isAttached;

    /// <summary>One for each table that the server gets.</summary>
    public List<ReferenceSender> Senders { get; } = [];

    /// <summary>Says whose judgement counts when the two copies differ.</summary>
    public ProjectName Game { get; set; }

    /// <summary>For testers: whatever the server has, the device's copy stays.</summary>
    public bool ResetDataInBuild { get; set; }

    public override StaticType StaticType => StaticType.Server;

    public override void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.ProfileLoaded)
            OnProfileLoaded();
        else if (message == Message.ServerClick)
            GetServer();
        else if (message == Message.LocalClick)
            UpdateFull();
    }

    /// <summary>Sends all tables now.</summary>
    public void SaveToServer()
    {
        if (!logined)
            return;
        foreach (var sender in Senders)
            sender.Send();
    }

    /// <summary>Replaces the server's copy by the device's.</summary>
    public void UpdateFull()
    {
        IsAsking = false;
        if (Profile is not { } local)
            return;
        var whole = local.GetJSONValues();
        // Also what is kept from it otherwise: of another game nothing may stay there.
        foreach (var sender in Senders)
        {
            if (sender.Copy is { } copy)
                whole[sender.Id] = copy;
        }
        // Also after a crash the device must know as much, and have nothing left of another game.
        local.SaveImmediate();
        BackendSdk.UpdateUserData(whole, Attach, error =>
        {
            Tell(error);
            Attach();
        });
    }

    /// <inheritdoc cref="UpdateFull"/>
    public void GetLocal() => UpdateFull();

    /// <summary>Replaces the device's copy by the server's, as that is by now.</summary>
    public void GetServer()
    {
        StaticType.UI.Reaction(Message.RequestPage, Page.LoadingScreen);
        ReadUserData(TakeOver, TakeOver);
    }

    internal static void Tell(string error) => Log.Error($"Here's some debug information:\n{error}");

    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        // By then all that the player was owed is paid.
        Listen(Engine.Game.Rested, SaveToServer);
        Listen(Engine.Game.PauseChanged, isPaused =>
        {
            if (!isPaused)
                SaveToServer();
        });
    }

    /// <summary>Without a connection there is still what was read before.</summary>
    void ReadUserData(Action onSuccess, Action? onFailure = null) => BackendSdk.GetUserData(
        [.. Senders.Select(sender => sender.Id)],
        data =>
        {
            profile = data.Select(entry => (entry.Key, Table: Understand(entry.Key, entry.Value)))
                .Where(entry => entry.Table is not null).ToDictionary(entry => entry.Key, object? (entry) => entry.Table);
            onSuccess();
        },
        error =>
        {
            Tell(error);
            onFailure?.Invoke();
        });

    void OnGetUserDataSuccess()
    {
        Log.Info("OnGetUserDataSuccess!");
        if (profile.Count == 0)
            UpdateFull();
        else
            AskOrAttach(isOvertaken: IsAsking);
    }

    // The device may have what never reached the server: all of it is sent once more.
    void Attach()
    {
        isAttached = true;
        foreach (var sender in Senders)
        {
            sender.Attach();
            sender.SetChanged();
        }
    }

    /// <summary>
    /// The player has gone on with another device while this one rested or had no connection. Each sender says so.
    /// </summary>
    internal void OnOvertaken()
    {
        if (!isAttached)
            return;
        isAttached = false;
        Senders.ForEach(sender => sender.Detach());
        ReadUserData(() => AskOrAttach(isOvertaken: true), Attach);
    }

    void OnProfileLoaded()
    {
        isAnnounced = true;
        Login();
    }

    // The loading screen is there before the tables change under the windows. It waits for the profile, which games
    // announce themselves. Who shows what counts in the present rounds hears of it once more, right after.
    void TakeOver()
    {
        EventsQueue?.Clear();
        isAnnounced = false;
        Profile?.Deserealize(profile);
        if (!profile.ContainsKey(TopsKey))
            CountFromHere();
        if (!isAnnounced)
            StaticType.ProfileCommon.Event(Message.ProfileLoaded);
        // It may be from an earlier round, and what it has earned there counts for nothing in the present one.
        GetTops();
        // It goes on here: a device that is still open elsewhere hears of it.
        UpdateFull();
    }

    static Dictionary<string, object?>? Understand(string key, string text)
    {
        try
        {
            return JsonHelper.FromJSON(text);
        }
        catch (JsonException e)
        {
            Tell($"The server's copy of '{key}' makes no sense and is left out. {e.Message}");
            return null;
        }
    }
}
