using System.Numerics;

namespace Fairground.Noxhall;

/// <summary>
/// Lets one hear somebody: his steps on grass, corn and boards, his tool, and how he cries. When he is caught, crows come for him.
/// </summary>
public sealed class FigureVoice : BehaviourBase
{
    /// <summary>Nobody hears steps from farther away, in metres.</summary>
    const float Hearing = 22;

    FarmGait gait = null!;
    IPlayer? player;
    PlayerState before;
    Vector3 lastPlace;
    int steps;
    bool swings, hasLight;

    public int Pain { get; set; }

    public int Fear { get; set; }

    protected override void OnWake() => gait = Get<FarmGait>()!;

    protected override void OnUpdate()
    {
        if (player is null && GetAbove<UnitAnimatorController>()?.Player is { } his)
        {
            player = his;
            his.OnUpdateState += Tell;
        }
        if (steps != gait.Steps && IsNear)
            Say(Ground);
        steps = gait.Steps;
        if (gait.IsStriking && !swings)
            Say(Tones.Whoosh);
        swings = gait.IsStriking;
        if (gait.HasLight != hasLight)
            Say(Tones.Torch);
        hasLight = gait.HasLight;
        lastPlace = Transform.Position;
    }

    protected override void OnDestroy() => player?.OnUpdateState -= Tell;

    bool IsNear => MainCamera is not { } camera || (camera.Transform.Position - Transform.Position).LengthSquared() < Hearing * Hearing;

    int Ground => FarmPlan.At(Transform.Position) switch
    {
        FarmPlan.Corn => Tones.Leaves,
        FarmPlan.Floor or FarmPlan.Door or FarmPlan.Jetty => Tones.Boards,
        _ => Tones.Grass,
    };

    void Tell(PlayerState state)
    {
        // Who gets up, or is freed, is still hurt, but nobody has struck him.
        var stood = before is PlayerState.Normal or PlayerState.Injured;
        before = state;
        switch (state)
        {
            case PlayerState.Injured or PlayerState.Knocked when stood:
                Say(Tones.Blow);
                Say(Pain);
                break;
            case PlayerState.Imprisoned:
                Say(Tones.Sack);
                Say(Tones.Crows);
                CrowFlight.Carry(Object, lastPlace, Transform.Position);
                break;
            case PlayerState.Dead:
                Say(Tones.Bell);
                break;
            case PlayerState.Escaped:
                Say(Tones.Dawn);
                break;
        }
    }

    void Say(int sound) => Sounds?.Play(sound, Transform.Position);
}
