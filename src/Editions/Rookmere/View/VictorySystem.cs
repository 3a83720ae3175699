using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>
/// Whoever has won turns to the camera and jumps for joy, and what he has for that flies about him for as long as one looks at
/// the result. The town is glad with him, from a little further off.
/// </summary>
public sealed class VictorySystem : SceneSystem
{
    const float Pause = 1.5f;

    /// <summary>Nobody stands this near to him, or to the camera before him.</summary>
    const float Room = 13;

    Routine? cheer;

    protected override void Join()
    {
        Hear(GameComponent.OnGameWin, Begin);
        Hear(GameComponent.OnGameMenu, End);
    }

    protected override void OnUpdate()
    {
        if (cheer is { IsRunning: true } && GameComponent.CurrentUnit?.PController is { } winner && MainCamera is { } view)
            winner.AnimatorSystem.Aim(view.Camera.Transform.Position with { Y = winner.Transform.Position.Y });
    }

    void Begin()
    {
        if (GameComponent.CurrentUnit is not { Lives: > 0, PController: { } winner })
            return;
        winner.Stun(float.MaxValue);
        winner.AnimatorSystem.Animator?.Set(Gait.Cheer, true);
        foreach (var walker in NPCComponent.Items)
        {
            MakeRoom(walker.PController);
            walker.PController?.AnimatorSystem.Animator?.Set(Gait.Cheer, true);
        }
        foreach (var other in UnitComponent.Items)
        {
            if (other.PController == winner)
                continue;
            MakeRoom(other.PController);
            // Guards, gangs and the police would go on shooting at him.
            other.PController?.Stun(float.MaxValue);
        }
        cheer = Run(Cheer(winner));
    }

    static void MakeRoom(TopDownPController? somebody)
    {
        if (somebody is not null && Vector3.Distance(somebody.Transform.Position, GameComponent.MyPosition) < Room)
            somebody.Model.Active = false;
    }

    void End() => cheer?.Stop();

    static IEnumerator<Wait> Cheer(TopDownPController winner)
    {
        while (winner.IsAlive() && Records.Effects.Data?.GetCurrent(ObjectGroup.Victory)?.Reference is { EffectId: var effect })
        {
            Effects?.Play(effect, winner.Transform.Position, Quaternion.Identity);
            yield return Wait.Seconds(Pause);
        }
    }
}
