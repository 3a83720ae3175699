namespace Fairground.Valdren;

/// <summary>What analysts hear of the end of an attempt.</summary>
static class LevelFinish
{
    public static void Send(string result, object progress, bool x4) => BehaviourBase.Analytics?.SendEvent("level_finish", new()
    {
        ["level"] = Records.Stages.Data?.CurrentStage + 1,
        ["result"] = result,
        ["time"] = BehaviourBase.GameController?.BattleTime,
        ["skin_name"] = Records.Heroes.Data?.Current?.ReferenceId,
        ["progress"] = progress,
        ["x4"] = x4,
    });

    public static void SendLoss() => Send("lose", (BehaviourBase.GameController?.StageProgress ?? 0) * 100, x4: false);
}
