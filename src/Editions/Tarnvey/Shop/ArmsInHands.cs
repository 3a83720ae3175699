/*
 * Builds the first-person models of the arms that aren't rifles. Make finds the Grip for a name,
 * sets the mesh and the goals for both hands by it, and picks the animation for use: Strike for
 * what one hand holds, Kick for the rest. Reload is made from the same Grip and tells the hands
 * when loading is over.
 */
using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>All that isn't a rifle, as one sees it in one's own hands.</summary>
static class ArmsInHands
{
    /// <summary>
    /// Thing is both the name of the object in Make and the part that Strike and Kick move, so the
    /// two must agree.
    /// </summary>
    const string Thing = "Thing", Tilt = "Tilt";

    /// <summary>Where a hand is that has nothing to do.</summary>
    static readonly Vector3 belt = new(-0.3f, -0.6f, -0.1f);

    /// <summary>
    /// The keys are the names under which Make is asked for a model. A Grip without a left hand is
    /// swung, not fired.
    /// </summary>
    static readonly Dictionary<string, Grip> all = new()
    {
        ["Pepper"] = new(Pepper.Shape, new(0.02f, 0.01f, 0.12f), default, new(0.005f, -0.06f, -0.02f), new(-0.035f, -0.075f, 0)),
        [Arms.KeyOf("Thorn")] = new(ArmModels.Thorn, new(0.03f, -0.07f, 0), new(-52, -14, 0), new(0, -0.02f, -0.02f), null),
        [Arms.KeyOf("Lobber")] = new(ArmModels.Lobber, default, default, new(0.012f, -0.1f, -0.07f), new(-0.012f, -0.045f, 0.2f)),
        [Arms.KeyOf("Whistler")] = new(ArmModels.Whistler, new(0.1f, -0.07f, 0.3f), default, new(0.012f, -0.07f, 0.01f), new(-0.012f, -0.06f, 0.24f)) { SecondsToLoad = 4 },
        [Arms.KeyOf("Scarecrow")] = new(ArmModels.Scarecrow, new(-0.05f, -0.08f, 0.2f), new(-10, -66, 0), new(0, -0.09f, -0.16f), new(0, -0.09f, 0.14f)) { SecondsToLoad = 40, Lowered = 0.9f },
    };

    static IEnumerable<string> Names => all.Keys;

    [Template("Models/Weapons/Primary/*", Names = nameof(Names))]
    static SceneObject? Make(string name)
    {
        if (!all.TryGetValue(name, out var grip))
            return null;
        // The right hand hangs on the thing and follows its every move. The left does so too if it
        // has a hold; otherwise it hangs on the model at the belt, and a strike doesn't drag it
        // along.
        SceneObject right = new("RightHand", grip.Right), left = new("LeftHand", grip.Left ?? belt), thing = new(Thing, grip.At) { grip.Shape, right };
        // Strike begins and ends with this same turn, as its turns replace the present one and
        // don't add to it.
        thing.Transform.LocalEulerAngles = grip.Turn;
        var model = new SceneObject
        {
            new ModelWeapon
            {
                ParentPosition = default,
                Controller = [RifleInHands.Take(), Reload(grip)],
                IKElements =
                {
                    new IKElement { Goal = IKGoal.LeftHand, TargetPosition = left.Transform, Type = IKType.FirstPerson },
                    new IKElement { Goal = IKGoal.RightHand, TargetPosition = right.Transform, Type = IKType.FirstPerson },
                },
            },
            new Animator { States = { grip.Left is null ? Strike(grip.Turn) : Kick(grip.At) } },
            thing,
        };
        (grip.Left is null ? model : thing).Add(left);
        return model;
    }

    /// <summary>Down to the pack and up again.</summary>
    static AnimatorState Reload(Grip grip)
    {
        // With 2.4 seconds to load this is 2.3: down by 0.3, up again from 2.0 to 2.3, then
        // EndReload. Below 0.7 seconds to load, the way up would begin before the way down is
        // over.
        var seconds = grip.SecondsToLoad - 0.1f;
        return new AnimatorState(nameof(HandsAnimationType.Reload))
            .Turn(new(-10, 8, -18), 0.3f, part: Tilt, ease: Ease.InOutSine)
            .Move(new(0, -grip.Lowered, -0.06f), 0.3f, part: Tilt, ease: Ease.InOutSine)
            .Turn(default, 0.3f, part: Tilt, delay: seconds - 0.3f, ease: Ease.InOutSine)
            .Move(default, 0.3f, part: Tilt, delay: seconds - 0.3f, ease: Ease.InOutSine)
            .Runs<HandsAnimatorEvents>(static hands => hands.EndReload(), at: seconds);
    }

    /// <summary>
    /// Bears the same name as the state from Kick, and a model gets just one of them, so whoever
    /// plays "Bolt" needn't know which. It draws back until 0.08, strikes until 0.2, rests until
    /// 0.26 and is back at 0.61 seconds.
    /// </summary>
    static AnimatorState Strike(Vector3 rest) => new AnimatorState("Bolt")
        .Turn(rest + new Vector3(-30, 40, 0), 0.08f, part: Thing)
        .Turn(rest + new Vector3(70, -50, 0), 0.12f, part: Thing, delay: 0.08f, ease: Ease.InQuad)
        .Turn(rest, 0.35f, part: Thing, delay: 0.26f, ease: Ease.InOutSine);

    /// <summary>
    /// Jumps back by 0.09 and up by 0.02 within 0.05 seconds, then eases home until 0.45.
    /// </summary>
    static AnimatorState Kick(Vector3 rest) => new AnimatorState("Bolt")
        .Move(rest + new Vector3(0, 0.02f, -0.09f), 0.05f, part: Thing)
        .Move(rest, 0.4f, part: Thing, delay: 0.05f, ease: Ease.OutQuad);

    /// <param name="At">Where it is when nothing moves it.</param>
    /// <param name="Right">Where the right hand has it.</param>
    /// <param name="Left">None for what one hand can hold.</param>
    sealed record Grip(Mesh Shape, Vector3 At, Vector3 Turn, Vector3 Right, Vector3? Left)
    {
        public float SecondsToLoad { get; init; } = 2.4f;

        /// <summary>How far it is out of sight meanwhile.</summary>
        public float Lowered { get; init; } = 0.14f;
    }
}
