namespace Fairground.Noxhall;

/// <summary>Lets be heard how it goes with the work on a thing: also in the dark one knows who mends what.</summary>
public sealed class WorkVoice : BehaviourBase
{
    SoundSource? hum;
    double next;
    bool isWorkedOn;

    /// <summary>The numbers of its sounds. This one is heard again and again while somebody works.</summary>
    public int Work { get; set; } = SoundId.None;

    public float Pause { get; set; } = 1.7f;

    public int Done { get; set; } = SoundId.None;

    public int Failed { get; set; } = SoundId.None;

    /// <summary>Goes on for good once the work is done.</summary>
    public int Hum { get; set; } = SoundId.None;

    /// <summary>The hunter has struck it.</summary>
    public void Strike()
    {
        Say(Tones.Blow);
        GetBelow<Particles>()?.Play();
    }

    protected override void OnStart()
    {
        if (GetAbove<InteractiveSimpleProcessor>() is not { } work)
            return;
        work.OnStartCallback += _ => isWorkedOn = true;
        work.OnStop += _ => isWorkedOn = false;
        work.OnComplete += _ => Finish();
        work.OnFail += _ => Say(Failed);
        work.OnMiniGameInteractCallback += (_, isHit) => Answer(isHit);
    }

    protected override void OnUpdate()
    {
        if (!isWorkedOn || Time.Now < next)
            return;
        next = Time.Now + Pause;
        Say(Work);
    }

    protected override void OnDestroy() => hum.Alive()?.Stop();

    void Answer(bool isHit)
    {
        Say(isHit ? Tones.Ping : Tones.Bang);
        if (!isHit)
            GetBelow<Particles>()?.Play();
    }

    void Finish()
    {
        isWorkedOn = false;
        Say(Done);
        if (hum is not null || Say(Hum) is not { } source)
            return;
        hum = source;
        source.Loops = true;
    }

    SoundSource? Say(int sound) => sound == SoundId.None ? null : Sounds?.Play(sound, Transform.Position);
}
