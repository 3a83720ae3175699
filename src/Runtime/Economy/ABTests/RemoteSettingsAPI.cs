/*
 * Once the profile is loaded, hears the remote settings and asks them for an update. Each update
 * then runs through OnUpdated, which writes the counters first and the tests after them, passing
 * over ids that have no data.
 */
namespace Fairground.Runtime;

/// <summary>Lets the server set counters and choose the values of tests. No game uses it yet.</summary>
public sealed class RemoteSettingsAPI : StaticBehaviour
{
    /// <summary>The ids of the counters.</summary>
    public List<string> LongKeys { get; } = [];

    /// <summary>The ids of the tests.</summary>
    public List<string> TestsKeys { get; } = [];

    /// <summary>Logs what is set.</summary>
    public bool Debug { get; set; }

    public override StaticType StaticType => StaticType.RemoteSettings;

    public override void Reaction(Message message, params object?[] parameters)
    {
        if (message != Message.ProfileLoaded)
            return;
        // Taken off before it is added, so that a second ProfileLoaded doesn't leave OnUpdated
        // subscribed twice.
        RemoteSettingsSdk.Updated.Remove(OnUpdated);
        Listen(RemoteSettingsSdk.Updated, OnUpdated);
        RemoteSettingsSdk.ForceUpdate();
    }

    protected override void OnStart() => this.Hear(StaticType.ProfileCommon);

    void OnUpdated()
    {
        foreach (var key in LongKeys)
        {
            if (ReferenceType.Longs.GetData<DataLong>(key) is not { } counter)
                continue;
            // The fallback is the counter's authored default, or 0 without a reference, and not
            // its present value.
            counter.Set(RemoteSettingsSdk.GetInt(key, (int)(counter.Reference?.DefaultValue ?? 0)));
            Tell(key, counter.Value);
        }
        foreach (var key in TestsKeys)
        {
            if (ReferenceType.Tests.GetData<DataABTest>(key) is not { } test)
                continue;
            // No list has a place -1, so with it DataABTest.Set chooses nothing and only sends.
            var place = RemoteSettingsSdk.GetInt(key, -1);
            test.Set([place]);
            Tell(key, place);
        }
    }

    void Tell(string key, long value)
    {
        if (Debug)
            Log.Info($"Set long '{key}' from remote as '{value}'");
    }
}
