namespace Fairground.Valdren;

/// <summary>What analysts hear of the end of an attempt.</summary>
static class LevelFinish
{
    static void Send(long level, string result, object progress, bool x4) => BehaviourBase.Analytics?.SendEvent("level_finish", new()
    {
        ["level"] = level,
        ["result"] = result,
        ["time"] = BehaviourBase.GameController?.BattleTime,
        ["skin_name"] = Records.Heroes.Data?.Current?.ReferenceId,
        ["progress"] = progress,
        ["x4"] = x4,
    });

    public static void SendLoss() => Send(Stage + 1, "lose", (BehaviourBase.GameController?.StageProgress ?? 0) * 100, x4: false);

    /// <summary>By now the next stage is the present one.</summary>
    public static void SendWin(bool x4) => Send(Stage, "win", 100, x4);

    static long Stage => Records.Stages.Data?.CurrentStage ?? 0;
}
