namespace Fairground.Runtime;

/// <summary>What plays in one place of the game: one of several tunes, on a source of its own.</summary>
public class MusicSetting
{
    public string Placement { get; set; } = "";

    /// <summary>Numbers of the sound library.</summary>
    public List<int> Sounds { get; set; } = [];

    public SoundSource? Source { get; set; }

    /// <summary>Fades in within that many seconds.</summary>
    public virtual void Play(float time)
    {
        var id = Sounds.RandomElement();
        if (BehaviourBase.Sounds?.GetClip(id) is not { } clip)
        {
            Log.Error($"clip '{id}' was not found!", Source);
            return;
        }
        if (Source is null)
        {
            Log.Error($"The music of '{Placement}' has no source to play on.");
            return;
        }
        if (Source.Clip != clip)
            Source.Stop();
        Source.Clip = clip;
        // It goes on where it was left: whoever changes pages often would else hear its first bars only.
        if (!Source.IsPlaying)
        {
            Source.Play();
            Source.Volume = 0;
        }
        FadeOrSet(time, 1);
    }

    /// <summary>Fades out within that many seconds.</summary>
    public void Stop(float time)
    {
        if (Source is null)
            return;
        Source.Volume = 1;
        FadeOrSet(time, 0);
    }

    /// <summary>
    /// Slowly first and then faster: the old tune leaves the new one room before it goes. By the clock of sounds,
    /// so that music changes while the game is paused too.
    /// </summary>
    public IEnumerator<Wait> Fade(float time, float volume)
    {
        var source = Source!;
        var direction = volume < source.Volume ? -1 : 1;
        while (time > 0 && source.IsAlive())
        {
            yield return Wait.FrameEnd;
            source.Volume += Time.UnscaledDelta / time * direction;
            time -= Time.UnscaledDelta;
        }
        End(volume);
    }

    void FadeOrSet(float time, float volume)
    {
        if (time > 0 && BehaviourBase.Coroutines is { } coroutines)
            coroutines.StartStaticCoroutine(this, Fade(time, volume));
        else
            End(volume);
    }

    void End(float volume)
    {
        Source!.Volume = volume;
        if (volume == 0)
            Source.Pause();
    }
}
