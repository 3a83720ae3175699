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
        if (cheer is not { IsRunning: true } || GameComponent.CurrentUnit?.PController is not { } winner || MainCamera is not { } view)
            return;
        winner.AnimatorSystem.Aim(view.Camera.Transform.Position with { Y = winner.Transform.Position.Y });
        // A money van that still burns may call one more guard.
        HoldBack(winner);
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
        HoldBack(winner);
        cheer = Run(Cheer(winner));
    }

    /// <summary>Guards, gangs and the police would go on shooting at him.</summary>
    static void HoldBack(TopDownPController winner)
    {
        var units = UnitComponent.Items;
        for (var i = 0; i < units.Count; i++)
        {
            if (units[i].PController == winner)
                continue;
            MakeRoom(units[i].PController);
            units[i].PController?.Stun(float.MaxValue);
        }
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
