/*
 * Shows a hero's picture beside the tower and lets him idle there. Make builds the figure with its
 * animator and shadow as a template, which Template loads. Whoever places a copy sets Unit and
 * Spawn first and then calls Init, which reads both and starts SetState.
 */
using System.Numerics;

namespace Fairground.Valdren;

/// <summary>A hero who isn't worn: he lives beside the tower.</summary>
public sealed class UnitFakeValdren : BehaviourBase
{
    const string Path = "Prefabs/Units/units.fake";

    const float Height = 2.05f;

    /// <summary>
    /// Has to be the same key that the conditions in Idle ask for.
    /// </summary>
    static readonly AnimatorKey state = "State";

    public SpriteDrawer? Sprite { get; set; }

    public Animator? Animator { get; set; }

    /// <summary>How long he thinks before he does something.</summary>
    public Clamper StateTimer { get; init; } = new(0, 0.1f, 0.75f);

    /// <summary>What he can do.</summary>
    public List<int> States { get; init; } = [1, 2, 3];

    [NotAuthored]
    public DataUnitValdren? Unit { get; set; }

    /// <summary>Where he stands.</summary>
    [NotAuthored]
    public Transform? Spawn { get; set; }

    internal static SceneObject? Template => ResourcesLoader?.Load<SceneObject>(Path);

    [Template(Path)]
    static SceneObject Make()
    {
        // The same animator goes to the figure, which it moves, and to the behaviour, which sets
        // its state.
        var animator = new Animator { States = Idle };
        var figure = Theme.Standing("Figure", null, Height, 4).With(animator);
        return new()
        {
            new UnitFakeValdren { Sprite = figure.ChildAt(0).Get<SpriteDrawer>(), Animator = animator },
            figure,
            Theme.Shadow(1.5f).Put(new(0, 0.1f, 0)),
        };
    }

    /// <summary>He hops, nods, or looks around.</summary>
    static AnimatorStates Idle => new()
    {
        new AnimatorState("wait").When("State", 0),
        new AnimatorState("hop").When("State", 1).Repeats()
            .Move(new(0, 0.7f, 0), 0.25f, new(0, 0, 0), Ease.OutQuad).Move(new(0, 0, 0), 0.25f, ease: Ease.InQuad, delay: 0.25f)
            .Scale(new Vector3(1.08f, 0.9f, 1), 0.5f, delay: 0.5f).Scale(1, 0.9f, delay: 1),
        new AnimatorState("nod").When("State", 2).Repeats()
            .Turn(new(0, 0, -8), 0.5f, new(0, 0, 0), Ease.InOutSine).Turn(new(0, 0, 0), 0.9f, ease: Ease.InOutSine, delay: 0.5f),
        new AnimatorState("look").When("State", 3).Repeats()
            .Turn(new(0, 180, 0), 0.3f, new(0, 0, 0), delay: 1.4f).Turn(new(0, 360, 0), 0.3f, new(0, 180, 0), delay: 3),
    };

    /// <summary>
    /// Without a Spawn he stays where he is. The parent comes before the position, so that the
    /// change of parent can't shift him from his place.
    /// </summary>
    public void Init()
    {
        Sprite?.Picture = Unit?.Reference?.GetSprite("");
        if (Spawn is not null)
        {
            Object.SetParent(Spawn.Object.Parent);
            Transform.Position = Spawn.Position;
        }
        Run(SetState());
    }

    /// <summary>
    /// State 0 keeps him waiting for a random time, so that several heroes don't move in step. Then
    /// one of States is drawn once, and its animation repeats. Each number in States needs a state
    /// of that number in Idle.
    /// </summary>
    public IEnumerator<Wait> SetState()
    {
        Animator?.Set(state, 0);
        yield return Wait.Seconds(StateTimer.RandomValue());
        Animator?.Set(state, States.RandomElement());
    }
}
