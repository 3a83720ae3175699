namespace Fairground.Noxhall;

/// <summary>What one hears of the night itself: wind and crickets, an owl that counts, and who cries out somewhere.</summary>
public sealed class NightSounds : BehaviourBase, ISubscriber
{
    const int Hoots = 3;

    /// <summary>Seconds from one heartbeat to the next: the heart may be faster, but nobody could stand to hear it for minutes.</summary>
    const double Breather = 0.5;

    /// <summary>Of the heart while the hunter is only just near enough.</summary>
    const float Faintest = 0.3f;

    SoundSource? night;
    double beatsAgainAt;

    [NotAuthored]
    public string Description { get => Name; set => Object.Name = value; }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.GamePhase && parameters.Get<GamePhase>() == GamePhase.WaitingForStart)
            Run(Count());
        else if (message == Message.AlertCreatedForBot
            && parameters.Get<SimpleAlert>() is { Source: AlertSource.Fear or AlertSource.Pain } alert)
            alert.OnAlert += () => Cry(alert);
        else if (message == Message.AlertCreated && parameters.Get<AlertHeart>() is { } heart)
            heart.OnAlert += () => Beat(heart);
    }

    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        night = Sounds?.Play(Tones.Night, Transform.Position);
        night?.Loops = true;
    }

    protected override void OnDestroy() => night.Alive()?.Stop();

    // Both strokes are in one sound: the second one is never heard by itself.
    void Beat(AlertHeart heart)
    {
        if (Time.Now < beatsAgainAt)
            return;
        beatsAgainAt = Time.Now + Breather;
        Sounds?.Play(Tones.Heart)?.Volume = float.Lerp(1, Faintest, heart.Distance.Percent);
    }

    static IEnumerator<Wait> Count()
    {
        for (var i = 0; i < Hoots; i++)
        {
            Sounds?.Play(Tones.Owl);
            yield return Wait.Seconds(1);
        }
    }

    static void Cry(SimpleAlert alert)
    {
        if (alert.GetAbove<UnitAnimatorController>()?.GetBelow<FigureVoice>() is { } voice)
            Sounds?.Play(alert.Source == AlertSource.Fear ? voice.Fear : voice.Pain, voice.Transform.Position);
    }
}
