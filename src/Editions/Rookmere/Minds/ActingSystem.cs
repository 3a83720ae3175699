/*
 * Plays the acts of the actors in a scene by the clock. Join waits for the game's start, GameStart
 * notes the time and puts camera and interface away, and from then on OnStep hands the acts that
 * have come due to Play.
 */
namespace Fairground.Rookmere;

/// <summary>Plays a scripted scene: each actor does at its time what stands in his part. No game uses it yet.</summary>
public sealed class ActingSystem : SceneSystem
{
    static readonly Clamper run = new(10, 10, 30), walk = new(10, 4, 30);

    double startTime;
    float played;

    /// <summary>The player's, which doesn't film this.</summary>
    public TopDownCamera? Camera { get; set; }

    public Transform? Ui { get; set; }

    protected override void Join() => Hear(GameComponent.OnGameStart, GameStart);

    protected override void OnStep()
    {
        // Zero means that the game hasn't started.
        if (startTime == 0)
            return;
        var now = (float)(Time.Now - startTime);
        foreach (var actor in ActorComponent.Items)
        {
            foreach (var act in actor.Acts)
            {
                // Due are the acts after the last step and up to now, so none plays twice: with
                // played at 1.9 and now at 2.1, an act at 2 plays in this step only.
                if (act.Time > played && act.Time <= now && actor.Unit is { } unit)
                    Play(unit, act);
            }
        }
        // Moved on only after the last actor, so that all are measured against the same stretch of
        // time.
        played = now;
    }

    void GameStart()
    {
        (startTime, played) = (Time.Now, 0);
        Camera?.Object.Active = false;
        Ui?.Object.Active = false;
    }

    static void Play(UnitComponent unit, Act act)
    {
        switch (act.Type)
        {
            case ActType.Move or ActType.Walk when act.Point is { } place && unit.Ai is { } brain:
                (brain.BotTarget, brain.TargetTransform, unit.DoFollow) = (BotTarget.Run, place, true);
                unit.Get<SettingsContainer>()?.SetSetting(SettingName.Speed, act.Type == ActType.Walk ? walk : run);
                break;
            case ActType.Aim when act.Point is { } goal:
                // Taken from where he stands at this moment; the aim isn't corrected later if he
                // moves.
                var way = goal.Position - unit.Transform.Position;
                unit.PController?.SetAim(way.X, way.Z);
                break;
            case ActType.Shoot:
                UnitComponent.OnShotTry.Raise(unit);
                break;
            // EnterCar serves for both getting in and getting out, so these conditions keep an act
            // from doing the opposite when he is already where it wants him.
            case ActType.EnterCar when !unit.IsInCar:
            case ActType.LeaveCar when unit.IsInCar:
                unit.PController?.EnterCar();
                break;
            case ActType.SpinHead:
                unit.PController?.AnimatorSystem.SpinHead();
                break;
        }
    }
}
