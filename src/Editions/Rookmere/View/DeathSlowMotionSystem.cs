/*
 * Moves the camera along its local Z when the player's own unit dies, and puts it back when the
 * match ends, he is revived or the menu comes. OnUnitDeath remembers the depth and starts the dip,
 * whose completion starts the retreat. Move notes each tween, so that SetNormalTime can stop
 * whichever is running.
 */
namespace Fairground.Rookmere;

/// <summary>When the player dies, the camera dips towards him and then draws far back.</summary>
public sealed class DeathSlowMotionSystem : SceneSystem
{
    const float Near = 0.6f, Away = 1.3f, Far = 1.5f, DipTime = 0.8f, RetreatTime = 2;

    readonly List<string> tweens = [];

    /// <summary>Where the camera stood when he died; nothing is to be undone without that.</summary>
    float? defaultCameraZ;

    protected override void Join()
    {
        Hear(UnitComponent.OnDeath, OnUnitDeath);
        Hear(GameComponent.OnGameEnd, SetNormalTime);
        Hear(GameComponent.OnGameRevive, SetNormalTime);
        Hear(GameComponent.OnGameMenu, SetNormalTime);
    }

    void OnUnitDeath(UnitComponent dead, UnitComponent? killer, DamageConfig? kind)
    {
        if (dead.PController?.IsMine != true || MainCamera is not { } view)
            return;
        // Must come before the depth is read, or a second death would remember a depth from the
        // middle of a move.
        SetNormalTime();
        var depth = view.Camera.Transform.LocalPosition.Z;
        defaultCameraZ = depth;
        // From a depth of -20 it glides to -12, jumps to -26 and glides on to -30.
        Move(view.Camera.Transform, Near * depth, DipTime, () =>
        {
            Place(view.Camera.Transform, Away * depth);
            Move(view.Camera.Transform, Far * depth, RetreatTime);
        });
    }

    void SetNormalTime()
    {
        tweens.ForEach(tween => TweenEngine?.Kill(tween));
        tweens.Clear();
        if (defaultCameraZ is { } depth && MainCamera is { } view)
            Place(view.Camera.Transform, depth);
        defaultCameraZ = null;
    }

    void Move(Transform camera, float depth, float time, Action? then = null)
    {
        // Without an engine the camera stays put and the next step isn't run either.
        if (TweenEngine is not { } engine)
            return;
        var tween = engine.LocalMoveZ(camera, depth, time);
        engine.OnComplete(tween, then);
        tweens.Add(tween);
    }

    static void Place(Transform camera, float depth) => camera.LocalPosition = camera.LocalPosition with { Z = depth };
}
