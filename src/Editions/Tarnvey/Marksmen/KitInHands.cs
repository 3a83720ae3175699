/*
 * Builds the scarecrow as it is held in first person, together with a left arm that throws it.
 * Make gives one Animator both to AnimatorHands and to the object above the arm, and its State
 * picks a pose from Throw. The poses find the arm by the name in Hand, so WholeArm must get that
 * same name.
 */
using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>A rolled up scarecrow. A hand comes up when somebody is about to throw it, throws, and is gone.</summary>
static class KitInHands
{
    const string State = "State", Hand = "Throwing";

    /// <summary>
    /// From below to thrown the hand rises by 0.56 and goes 0.4 forward.
    /// </summary>
    static readonly Vector3 below = new(-0.24f, -0.5f, 0.1f), ready = new(-0.16f, -0.08f, 0.12f), thrown = new(-0.04f, 0.06f, 0.5f);

    [Template("Models/Weapons/Primary/Scarecrow")]
    static SceneObject Make()
    {
        var (right, moves) = (new SceneObject("RightHand", new(0, -0.06f, -0.03f)), new Animator { States = Throw });
        return new()
        {
            new ModelWeapon
            {
                Controller = HandMoves.Plain(left: null),
                ParentPosition = new(0.04f, -0.07f, 0.2f),
                IKElements = { new IKElement { Goal = IKGoal.RightHand, TargetPosition = right.Transform, Type = IKType.FirstPerson } },
            },
            ArmModels.Scarecrow,
            right,
            new SceneObject("Thrower")
            {
                new AnimatorHands { Animator = moves, IdleDelay = 0.35f, DeactivationDelay = 0.3f },
                moves,
                OwnHands.WholeArm(Hand, below),
            },
        };
    }

    /// <summary>
    /// Prepared alone gives a starting place, so the hand comes up from below.
    /// </summary>
    static AnimatorStates Throw =>
    [
        new AnimatorState("Idle").When(State, 0).Move(below, 0.25f, part: Hand),
        new AnimatorState("Prepared").When(State, 1).Move(ready, 0.15f, from: below, part: Hand),
        new AnimatorState("Using").When(State, 2).Move(thrown, 0.14f, part: Hand, ease: Ease.OutQuad),
    ];
}
