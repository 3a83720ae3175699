namespace Fairground.Runtime;

/// <summary>
/// Plays a designed sound from its start on: a brook, an engine. When it goes, the sound fades away. No game uses it yet.
/// </summary>
public sealed class SoundEventPlayer : BehaviourBase, ISubscriber
{
    const float FadeSeconds = 0.5f;

    List<SoundSource>? sources;

    public SoundGetter SoundGetter { get; set; } = new();

    public bool PlayOnStart { get; set; } = true;

    public string Description { get; set; } = "";

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.ProfileLoaded)
            Play();
    }

    public void Play()
    {
        if (StaticType.Sounds.Exists())
            sources = SoundGetter.Play(Transform, Transform.Position);
    }

    public void Stop() => SoundGetter.Stop();

    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        if (PlayOnStart)
            Play();
    }

    // The sound's own nodes leave with this object and would cut it off: it is taken out of their hands first.
    protected override void OnDestroy()
    {
        if (sources is null || Coroutines is not { } coroutines)
            return;
        var fading = sources.ConvertAll(static source => (source, source.Volume));
        foreach (var (source, _) in fading)
            SoundGetter.Forget(source);
        coroutines.StartStaticCoroutine(this, FadeOut(fading));
    }

    static IEnumerator<Wait> FadeOut(List<(SoundSource Source, float Volume)> sources)
    {
        for (var left = FadeSeconds - Time.UnscaledDelta; left > 0; left -= Time.UnscaledDelta)
        {
            // One that ends meanwhile will soon play something else.
            sources.RemoveAll(static fading => !fading.Source.IsPlaying);
            foreach (var (source, volume) in sources)
                source.Volume = volume * left / FadeSeconds;
            yield return Wait.Frame;
        }
        foreach (var (source, _) in sources)
            source.Object.Destroy();
    }
}
