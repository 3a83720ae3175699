using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>How the player's hands take a weapon up and load it. They move the parts of his rig that bear these names.</summary>
static class HandMoves
{
    public const string Free = "LeftFree", Tilt = "Tilt", Bolt = "Bolt";

    /// <summary>Below the picture, where new magazines come from.</summary>
    static readonly Vector3 belt = new(-0.2f, -0.55f, 0);

    /// <summary>With the left hand on it, or without.</summary>
    public static AnimatorStates Plain(Vector3? left) => [Take(left ?? belt), Dip(left ?? belt), Strike];

    /// <summary>The left hand fetches a new magazine; the right one works the bolt. For that one looks up from the glass.</summary>
    public static AnimatorStates Of(Rifle rifle)
    {
        var all = rifle.ReloadSeconds - 0.1f;
        var magazine = RifleModels.CagePlace - new Vector3(0, 0.05f, 0);
        return
        [
            Take(RifleModels.Forend),
            new AnimatorState(nameof(HandsAnimationType.Reload))
                .Calls(_ => StaticType.UI.Reaction(Message.Zoom, false), at: 0)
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

    // It comes up from below, whatever the hands were at.
    static AnimatorState Take(Vector3 left) => new AnimatorState(nameof(HandsAnimationType.Take))
        .Turn(default, 0.32f, from: new(42, -14, 10), part: Tilt, ease: Ease.OutBack)
        .Move(default, 0.28f, from: new(0.04f, -0.3f, -0.05f), part: Tilt)
        .Move(left, 0.1f, part: Free);

    /// <summary>For what cuts; what fires kicks anyway.</summary>
    static AnimatorState Strike => new AnimatorState(nameof(HandsAnimationType.Fire))
        .Turn(new(-24, 46, 34), 0.09f, part: Tilt, ease: Ease.OutQuad)
        .Turn(new(26, -58, -30), 0.14f, part: Tilt, delay: 0.09f, ease: Ease.InQuad)
        .Turn(default, 0.3f, part: Tilt, delay: 0.3f, ease: Ease.InOutSine);

    static AnimatorState Dip(Vector3 left) => new AnimatorState(nameof(HandsAnimationType.Reload))
        .Turn(new(-14, 8, -18), 0.3f, part: Tilt, ease: Ease.InOutSine)
        .Move(belt, 0.25f, part: Free)
        .Move(left, 0.25f, part: Free, delay: 0.5f)
        .Turn(default, 0.3f, part: Tilt, delay: 0.6f, ease: Ease.InOutSine);
}
