/*
 * Builds the first-person model of a rifle from its name: hand targets, bolt and magazine on
 * places of their own, the weapon component that refers to them, and an animator. The names
 * offered to the template come from the same list in which Make looks the rifle up. The animator's
 * one state, from WorkBolt, moves the right hand only, with GetBolt and SetBolt called between its
 * moves.
 */
using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>A rifle as one sees it in one's own hands: its bolt and its magazine move, and both hands know their places.</summary>
static class RifleInHands
{
    const string Bolt = HandMoves.Bolt, Cage = "Cage", RightHand = "RightHand";

    static IEnumerable<string> Names => Rifles.All.Select(rifle => rifle.Name);

    [Template("Models/Weapons/Primary/*", Names = nameof(Names))]
    static SceneObject? Make(string name)
    {
        // A name that no rifle bears gives null, before any object is made.
        if (Rifles.Find(name) is not { } rifle)
            return null;
        var (left, right) = (new SceneObject("LeftHand", RifleModels.Forend), new SceneObject(RightHand, RifleModels.Grip));
        var (bolt, cage) = (new SceneObject(Bolt) { RifleModels.BoltOf(rifle) }, new SceneObject(Cage) { RifleModels.CageOf(rifle) });
        // Bolt and magazine hang below their places, and the modules further down point at the
        // transforms of these same objects. So the instances named there must be the ones added to
        // the tree.
        var boltPlace = new SceneObject("BoltPlace", RifleModels.BoltPlace) { bolt };
        var cagePlace = new SceneObject("CagePlace", RifleModels.CagePlace) { cage };
        return new(name)
        {
            new ModelWeapon
            {
                WeaponClass = WeaponClass.SniperRifle,
                Controller = HandMoves.Of(rifle),
                ParentPosition = default,
                IKElements =
                {
                    new IKElement { Goal = IKGoal.LeftHand, TargetPosition = left.Transform, Type = IKType.FirstPerson },
                    new IKElement { Goal = IKGoal.RightHand, TargetPosition = right.Transform, Type = IKType.FirstPerson },
                },
                ModulesController = new()
                {
                    Modules =
                    {
                        new() { Slot = ModuleSlot.Bolt, Point = boltPlace.Transform, CurrentTransform = bolt.Transform },
                        new() { Slot = ModuleSlot.Cage, Point = cagePlace.Transform, CurrentTransform = cage.Transform },
                    },
                },
            },
            new Animator { States = { WorkBolt() } },
            RifleModels.BodyOf(rifle),
            new SceneObject("Muzzle", RifleModels.MuzzleOf(rifle)),
            boltPlace,
            cagePlace,
            left,
            right,
        };
    }

    /// <summary>The right hand takes the bolt, pulls it back and pushes it home, and is at the grip again.</summary>
    static AnimatorState WorkBolt()
    {
        // Both points are reckoned from BoltPlace, so the hand follows if the bolt is placed
        // elsewhere. The pull goes 0.1 back along Z and 0.02 up.
        var knob = RifleModels.BoltPlace + new Vector3(0.035f, -0.03f, -0.02f);
        var back = knob + new Vector3(0, 0.02f, -0.1f);
        // Each call waits for the hand: it reaches the knob at 0.14 + 0.1 = 0.24, when GetBolt
        // runs, and is back there at 0.38 + 0.1 = 0.48, just before SetBolt at 0.49. Whoever
        // changes a delay or a length must shift the later times too.
        return new AnimatorState(Bolt)
            .Move(knob, 0.1f, part: RightHand, delay: 0.14f)
            .Runs<HandsAnimator>(hands => hands.GetBolt(), at: 0.24f)
            .Move(back, 0.1f, part: RightHand, delay: 0.26f)
            .Move(knob, 0.1f, part: RightHand, delay: 0.38f)
            .Runs<HandsAnimator>(hands => hands.SetBolt(), at: 0.49f)
            .Move(RifleModels.Grip, 0.12f, part: RightHand, delay: 0.5f);
    }
}
