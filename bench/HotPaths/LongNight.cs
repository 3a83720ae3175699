using Fairground.Valdren;

namespace Fairground.Bench;

/// <summary>The fullest stage of the tower game, with everybody awake: a whole game without drawing.</summary>
static class LongNight
{
    const int Stage = 11;

    static int frame, nextTap;
    static PlayerValdren player = null!;

    public static double Measure(int rounds)
    {
        Open();
        return WholeGame.Time(rounds / 5, PlayFrame);
    }

    /// <summary>Of a frame in which nothing is hit, picked up or written.</summary>
    public static double MeasureMemory(int rounds)
    {
        Open();
        return WholeGame.Memory(rounds, PlayFrame);
    }

    static void Open()
    {
        Game.Reset();
        WholeGame.Open(new Valdren.Valdren(), frames: 120);
        ReferenceType.Stages.GetDatas<DataStagesValdren>()!.CurrentStage = Stage;
        StaticType.UI.Reaction(Message.ToBattle);
        (frame, nextTap) = (0, 0);
        player = Scenes.First<PlayerValdren>()!;
        for (var i = 0; i < 600; i++)
            PlayFrame();
        if (player.Transform.Position.X < 10)
            throw new InvalidOperationException("The hero has stayed at home: this measures an empty way.");
    }

    // He goes on and on, now sooner and now later. Blows break on him; where he falls he gets up again.
    static void PlayFrame()
    {
        if (++frame >= nextTap)
        {
            player.ApplyBonus(WeaponValdrenType.Shield, fromStart: true);
            player.PerformMovement();
            nextTap = frame + 15 + frame * 31 % 47;
        }
        if (player.IsDead)
            StaticType.UI.Reaction(Message.RespawnRequest);
        WholeGame.PlayFrame();
    }
}
