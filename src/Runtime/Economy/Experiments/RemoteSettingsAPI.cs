namespace Fairground.Runtime;

/// <summary>Lets some counters and experiments follow the <see cref="RemoteSettings"/> of the same names.</summary>
public sealed class RemoteSettingsAPI : StaticBehaviour
{
    bool isListening;

    /// <summary>Ids of counters.</summary>
    public List<string> LongKeys { get; } = [];

    /// <summary>Ids of experiments.</summary>
    public List<string> TestsKeys { get; } = [];

    public bool Debug { get; set; }

    public override StaticType StaticType => StaticType.RemoteSettings;

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        if (message != Message.ProfileLoaded)
            return;
        // A profile that was taken over from a server is told of again.
        if (!isListening)
            Listen(RemoteSettings.Updated, Apply);
        isListening = true;
        RemoteSettings.ForceUpdate();
    }

    protected override void OnStart() => StaticType.ProfileCommon.AddSubscriber(this);

    protected override void OnDestroy()
    {
        base.OnDestroy();
        StaticType.ProfileCommon.RemoveSubscriber(this);
    }

    void Apply()
    {
        foreach (var key in LongKeys)
        {
            if (ReferenceType.Longs.GetData<DataLong>(key) is { } counter)
                counter.Set(Report(key, RemoteSettings.Get(key, (int)(counter.Reference?.DefaultValue ?? 0))));
        }
        foreach (var key in TestsKeys)
            ReferenceType.Tests.GetData<DataABTest>(key)?.Set([Report(key, RemoteSettings.Get(key, -1))]);
    }

    int Report(string key, int value)
    {
        if (Debug)
            Log.Info($"Set long '{key}' from remote as '{value}'");
        return value;
    }
}
