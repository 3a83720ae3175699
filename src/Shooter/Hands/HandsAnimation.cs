namespace Fairground.Shooter;

/// <summary>The clips for one thing that hands do. One of them is played, by chance.</summary>
public sealed class AnimationClips
{
    public string Name { get; set; } = "";

    /// <summary>Clips of other layers go on meanwhile.</summary>
    public int Layer { get; set; }

    public HandsAnimationType Type { get; set; } = HandsAnimationType.None;

    public string[] Clips { get; set; } = [];
}

/// <summary>Plays whole clips on the hands that belong to a weapon.</summary>
public sealed class HandsAnimation : Component, IAnimatorSubscriber
{
    const float SecondsToBegin = 0.25f;

    Dictionary<HandsAnimationType, AnimationClips>? clipsDictionary;

    /// <summary>Of several for one type the last counts.</summary>
    public List<AnimationClips> Clips { get; } = [];

    /// <summary>Has the clips, each as a state.</summary>
    public Animator? Animation { get; set; }

    public Dictionary<HandsAnimationType, AnimationClips> ClipsDictionary
    {
        get
        {
            if (clipsDictionary is not null)
                return clipsDictionary;
            clipsDictionary = [];
            foreach (var entry in Clips)
                clipsDictionary[entry.Type] = entry;
            return clipsDictionary;
        }
    }

    [NotAuthored]
    public string Description { get => Name; set => Object.Name = value; }

    public void Init() => Animation = Get<Animator>();

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.AnimationRequest && IsRunning)
            Run(PlayLater(parameters.Get<HandsAnimationType>()));
    }

    public void TryPlayAnimation(HandsAnimationType type)
    {
        if (ClipsDictionary.GetValueOrDefault(type)?.Clips.RandomElement() is { } clip)
            Animation?.Play(clip);
    }

    protected override void OnStart()
    {
        if (Animation is { } hands && Clips.Exists(static entry => entry.Layer > 0))
            hands.States = [.. hands.States.Select(state => state.InLayer(LayerOf(state.Name)))];
        TryPlayAnimation(HandsAnimationType.Idle);
    }

    int LayerOf(string clip) => Clips.FindLast(entry => entry.Clips.Contains(clip))?.Layer ?? 0;

    IEnumerator<Wait> PlayLater(HandsAnimationType type)
    {
        yield return Wait.Seconds(SecondsToBegin);
        TryPlayAnimation(type);
    }
}
