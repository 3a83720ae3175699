using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>
/// Shows over the whole screen how a match has brought the player nearer to his next outfits, whenever he comes back with
/// new experience.
/// </summary>
public sealed class ExpScreen : UIBase
{
    const float Pause = 2, Filling = 0.5f, UntilClosing = 3;

    readonly List<Routine> running = [];

    /// <summary>Its records are what the levels bring.</summary>
    public ReferenceType RefType { get; set; } = ReferenceType.Units;

    /// <summary>All of it. A touch closes it.</summary>
    public Button Screen { get; set; } = null!;

    /// <summary>What the next levels bring.</summary>
    public List<Image> Rewards { get; } = [];

    /// <summary>Where each of them stands, with its label.</summary>
    public List<SceneObject> Places { get; } = [];

    public Gauge Progress { get; set; } = null!;

    public Label ProgressText { get; set; } = null!;

    public Label LevelText { get; set; } = null!;

    /// <summary>Says how to go on, as soon as one can.</summary>
    public SceneObject Hint { get; set; } = null!;

    /// <summary>On the outfit that is reached.</summary>
    public SceneObject Check { get; set; } = null!;

    /// <summary>What it says when it opens.</summary>
    public ISoundSettings? SoundSettings { get; set; }

    public bool ReadyToClose { get; private set; }

    /// <summary>With the new level the player can have it.</summary>
    DataObjectPellix? reached;

    /// <summary>He will be told of it when he closes this.</summary>
    public bool HasReachedOutfit => reached is not null;

    // Whatever else there is to tell comes afterwards: its page would hide this one.
    static EventsQueue? News => StaticType.EventsQueue.Instance<EventsQueue>();

    protected override void Init() => Screen.Clicked.Add(Close);

    protected override void OnEnable()
    {
        News?.IsHeld = ExpSystem.Capacity >= 1;
        Run(BeginLater());
    }

    protected override void OnDisable() => News?.IsHeld = false;

    protected override void OnUpdate()
    {
        if (ReadyToClose && Screen.Object.Active && (this.Hears(Key.Escape) || this.Hears(Key.Enter)))
        {
            Input.Take(Key.Escape);
            Input.Take(Key.Enter);
            Close();
        }
    }

    // A menu that is just being built hides once more before it is shown.
    IEnumerator<Wait> BeginLater()
    {
        yield return Wait.Frame;
        Begin();
    }

    public void Begin()
    {
        running.ForEach(static routine => routine.Stop());
        running.Clear();
        if (ExpSystem.Capacity < 1)
        {
            Screen.Object.Active = false;
            return;
        }
        // After the last outfit there is nothing more to look forward to.
        if (OutfitOf(ExpSystem.Level + 1) is null)
        {
            ExpSystem.AcceptExp();
            Screen.Object.Active = false;
            News?.IsHeld = false;
            return;
        }
        News?.IsHeld = true;
        SoundSettings?.Play(EffectTarget.Hit);
        Screen.Object.Active = true;
        Hint.Active = Check.Active = ReadyToClose = false;
        var (level, from) = (ExpSystem.Level, ExpSystem.Exp % ExpSystem.PerLevel);
        var to = from + ExpSystem.Capacity;
        Write(from);
        LevelText.Text = TextOf(level);
        ShowRewards(level);
        ExpSystem.AcceptExp();
        reached = to < ExpSystem.PerLevel ? null : OutfitOf(ExpSystem.Level);
        running.Add(Run(Fill(from, Math.Min(to, ExpSystem.PerLevel))));
        running.Add(Run(Finish(isRise: to >= ExpSystem.PerLevel)));
    }

    public void Close()
    {
        if (!ReadyToClose || !Screen.Object.Active)
            return;
        Screen.Object.Active = false;
        if (reached is not null && Payer is { } payer && !reached.Available(payer))
            News?.AddToQueue(StaticType.UI, Message.RequestPage, immediate: false, priority: 1, Page.SkinUnlocked, Page.Base, reached);
        reached = null;
        News?.IsHeld = false;
    }

    static string TextOf(int level) => string.Format("exp_level".Translate(), level);

    DataObjectPellix? OutfitOf(int level) =>
        RefType.GetDatas<DataObjectsPellix>()?.ItemsSorted.ElementAtOrDefault(level) is DataObjectPellix { Reference.Draw: true } outfit
            ? outfit
            : null;

    void ShowRewards(int level)
    {
        for (var i = 0; i < Rewards.Count; i++)
        {
            var number = level + 1 + i;
            var next = OutfitOf(number)?.Reference;
            var place = Places[i];
            place.Active = next is not null;
            place.Transform.LocalScale = Vector3.One;
            Rewards[i].Show(next?.GetSprite("lock"));
            place.GetBelow<Label>(alsoInactive: true)?.Text = TextOf(number);
        }
    }

    void Write(int exp)
    {
        ProgressText.Text = $"{exp} / {ExpSystem.PerLevel}";
        Progress.Value = exp / (float)ExpSystem.PerLevel;
    }

    IEnumerator<Wait> Fill(int from, int to)
    {
        yield return Wait.RealSeconds(Pause);
        for (var passed = 0f; passed < Filling; passed += Time.UnscaledDelta)
        {
            Write((int)float.Lerp(from, to, passed / Filling));
            yield return Wait.Frame;
        }
        Write(to);
    }

    IEnumerator<Wait> Finish(bool isRise)
    {
        yield return Wait.RealSeconds(UntilClosing);
        Hint.Active = ReadyToClose = true;
        if (!isRise)
            yield break;
        LevelText.Text = TextOf(ExpSystem.Level);
        running.Add(Run(Punch(LevelText.Transform, 1.8f, 1.5f)));
        if (Rewards.Count == 0 || !Rewards[0].Object.IsActive)
            yield break;
        // He is no shadow any more.
        if (reached is not null)
            Rewards[0].Show(reached.Reference?.GetSprite());
        yield return Run(Punch(Places[0].Transform, 1.3f, 1.1f, () => Check.Active = true));
    }

    static IEnumerator<Wait> Punch(Transform thing, float peak, float end, Action? atPeak = null)
    {
        const float rise = 0.1f, fall = 0.4f;
        for (var passed = 0f; passed < rise; passed += Time.UnscaledDelta)
        {
            thing.LocalScale = new Vector3(float.Lerp(1, peak, passed / rise));
            yield return Wait.Frame;
        }
        atPeak?.Invoke();
        for (var passed = 0f; passed < fall; passed += Time.UnscaledDelta)
        {
            thing.LocalScale = new Vector3(float.Lerp(peak, end, passed / fall));
            yield return Wait.Frame;
        }
        thing.LocalScale = new Vector3(end);
    }
}
