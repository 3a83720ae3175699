using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>A rifle as one sees it in one's own hands: its bolt and its magazine move, and both hands know their places.</summary>
static class RifleInHands
{
    const string Bolt = "Bolt", Cage = "Cage", RightHand = "RightHand", Free = "LeftFree", Tilt = "Tilt";

    static IEnumerable<string> Names => Rifles.All.Select(rifle => rifle.Name);

    [Template("Models/Weapons/Primary/*", Names = nameof(Names))]
    static SceneObject? Make(string name)
    {
        if (Rifles.Find(name) is not { } rifle)
            return null;
        var (left, right) = (new SceneObject("LeftHand", RifleModels.Forend), new SceneObject(RightHand, RifleModels.Grip));
        var (bolt, cage) = (new SceneObject(Bolt) { RifleModels.BoltOf(rifle) }, new SceneObject(Cage) { RifleModels.CageOf(rifle) });
        var (boltPlace, cagePlace) = (new SceneObject("BoltPlace", RifleModels.BoltPlace) { bolt }, new SceneObject("CagePlace", RifleModels.CagePlace) { cage });
        return new(name)
        {
            new ModelWeapon
            {
                WeaponClass = WeaponClass.SniperRifle,
                Controller = MovesOf(rifle),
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
        var knob = RifleModels.BoltPlace + new Vector3(0.035f, -0.03f, -0.02f);
        var back = knob + new Vector3(0, 0.02f, -0.1f);
        return new AnimatorState(Bolt)
            .Move(knob, 0.1f, part: RightHand, delay: 0.14f)
            .Runs<HandsAnimator>(hands => hands.GetBolt(), at: 0.24f)
            .Move(back, 0.1f, part: RightHand, delay: 0.26f)
            .Move(knob, 0.1f, part: RightHand, delay: 0.38f)
            .Runs<HandsAnimator>(hands => hands.SetBolt(), at: 0.49f)
            .Move(RifleModels.Grip, 0.12f, part: RightHand, delay: 0.5f);
    }

    /// <summary>Up from below, whatever the hands did with the one before.</summary>
    public static AnimatorState Take() => new AnimatorState(nameof(HandsAnimationType.Take))
        .Move(default, 0.3f, from: new(0, -0.3f, -0.08f), part: Tilt, ease: Ease.OutQuad)
        .Turn(default, 0.3f, from: new(14, 0, -8), part: Tilt, ease: Ease.OutQuad)
        .Move(RifleModels.Forend, 0.01f, part: Free);

    /// <summary>
    /// How the hands load it. The left one fetches a new magazine from below the picture; the right one works the bolt.
    /// </summary>
    static AnimatorStates MovesOf(Rifle rifle)
    {
        var all = rifle.ReloadSeconds - 0.1f;
        var magazine = RifleModels.CagePlace - new Vector3(0, 0.05f, 0);
        var belt = new Vector3(-0.2f, -0.55f, 0);
        return
        [
            Take(),
            new AnimatorState(nameof(HandsAnimationType.Reload))
                .Turn(new(-9, 5, -16), all * 0.16f, part: Tilt, ease: Ease.InOutSine)
                .Move(magazine, all * 0.14f, part: Free)
                .Runs<HandsAnimatorEvents>(hands => hands.GetCage(), at: all * 0.16f)
                .Move(belt, all * 0.16f, part: Free, delay: all * 0.2f, ease: Ease.InQuad)
                .Move(magazine, all * 0.2f, part: Free, delay: all * 0.42f, ease: Ease.OutQuad)
                .Runs<HandsAnimatorEvents>(hands => hands.SetCage(), at: all * 0.64f)
                .Move(RifleModels.Forend, all * 0.12f, part: Free, delay: all * 0.67f)
                .Turn(default, all * 0.14f, part: Tilt, delay: all * 0.68f, ease: Ease.InOutSine)
                .Runs<HandsAnimatorEvents>(hands => hands.PlayWeaponAnimation(Bolt), at: all - 0.66f)
                .Runs<HandsAnimatorEvents>(hands => hands.EndReload(), at: all),
        ];
    }
}
