using System.Numerics;

namespace Fairground.Runtime;

/// <summary>What plays in one place of the game, as a designed sound.</summary>
public class MusicSettingNode
{
    public string Placement { get; set; } = "";

    public SoundGetter Sound { get; set; } = new();

    /// <summary>A designed sound comes in as its nodes say: the time is for kinds that fade by themselves.</summary>
    public virtual SoundGetter Play(float time, Transform transform, Vector3 position)
    {
        Sound.Play(transform, position);
        return Sound;
    }

    public void Stop(float time) => Sound.Stop();

    public void UpdateParameter(string id, float value) => Sound.UpdateParameter(id, value);
}

/// <summary>Music made of designed sounds, which numbers of the game can steer.</summary>
public class MusicControllerNodes : StaticBehaviour, IMusic
{
    const float FadeIn = 0.5f;

    public List<MusicSettingNode> Settings { get; } = [];

    /// <summary>What plays.</summary>
    [NotAuthored]
    public MusicSettingNode? CurrentMusic { get; protected set; }

    public override StaticType StaticType => StaticType.Music;

    /// <summary>What plays already goes on as it is.</summary>
    public virtual void Play(string placement)
    {
        if (Settings.FindLast(setting => setting.Placement == placement) is not { } next)
        {
            Log.Error($"placement '{placement}' was not found", this);
            return;
        }
        if (next == CurrentMusic)
            return;
        CurrentMusic?.Stop(0);
        CurrentMusic = next;
        next.Play(FadeIn, Transform, Transform.Position);
    }

    protected override void OnStart() => this.Hear(StaticType.UI);
}

/// <summary>Chooses the music by the page.</summary>
public class MusicControllerNodeSetPage : MusicControllerNodes
{
    public List<PageMusicSettings> SettingsPages { get; } = [];

    /// <summary>The last page that has music.</summary>
    [NotAuthored]
    public Page CurrentPage { get; private set; }

    public override void Reaction(Message message, params object?[] parameters)
    {
        if (message != Message.SetPage || SettingsPages.MusicOf(parameters.Get<Page>()) is not { } music)
            return;
        CurrentPage = parameters.Get<Page>();
        Play(music);
    }
}
