namespace Fairground.Runtime;

/// <summary>Music made of tunes: the old one fades away while the new one comes in.</summary>
public class MusicController : StaticBehaviour, IMusic
{
    const float FadeOut = 2;
    const float FadeIn = 0.5f;

    MusicSetting? current;
    DataBool? data;

    public List<MusicSetting> Settings { get; } = [];

    /// <summary>The player's switch for music.</summary>
    public string DataBoolId { get; set; } = CommonRecords.Music;

    public override StaticType StaticType => StaticType.Music;

    public override void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.ProfileLoaded)
            Init();
    }

    /// <summary>What plays already goes on as it is.</summary>
    public virtual void Play(string placement)
    {
        if (Settings.FindLast(setting => setting.Placement == placement) is not { } next)
        {
            Log.Error($"placement '{placement}' was not found", this);
            return;
        }
        if (next == current)
            return;
        current?.Stop(FadeOut);
        current = next;
        next.Play(FadeIn);
    }

    protected virtual void Init()
    {
        if (data is null && ReferenceType.Bools.GetData<DataBool>(DataBoolId) is { } found)
        {
            data = found;
            Listen(found.OnChangedItem, SetSounds);
        }
        SetSounds();
    }

    protected override void OnStart()
    {
        this.Hear(StaticType.ProfileCommon);
        this.Hear(StaticType.UI);
    }

    // A source begins its tune again when its object comes back.
    void SetSounds()
    {
        if (data is null)
            return;
        foreach (var setting in Settings)
        {
            if (setting.Source is not { } source)
                continue;
            source.PlaysOnEnable = true;
            source.Object.Active = data.Value;
        }
    }
}

/// <summary>Chooses the tune by the page.</summary>
public sealed class MusicControllerSetPage : MusicController
{
    public List<PageMusicSettings> SettingsPages { get; } = [];

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        if (message == Message.SetPage && SettingsPages.MusicOf(parameters.Get<Page>()) is { } music)
            Play(music);
    }
}
