namespace Fairground.Rookmere;

/// <summary>
/// Whoever has won turns to the camera and jumps for joy, and what he has for that flies about him for as long as one looks at
/// the result.
/// </summary>
public sealed class VictorySystem : SceneSystem
{
    const float Pause = 1.5f;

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
        if (winner.InCar)
            winner.EnterCar();
        winner.Stun(float.MaxValue);
        winner.AnimatorSystem.Animator?.Set(Gait.Cheer, true);
        cheer = Run(Cheer(winner));
    }

    void End() => cheer?.Stop();

    static IEnumerator<Wait> Cheer(TopDownPController winner)
    {
        while (winner.IsAlive() && Records.Effects.Data?.GetCurrent(ObjectGroup.Victory)?.Reference is { EffectId: var effect })
        {
            Effects?.Play(effect, winner.Transform.Position, System.Numerics.Quaternion.Identity);
            yield return Wait.Seconds(Pause);
        }
    }
}
