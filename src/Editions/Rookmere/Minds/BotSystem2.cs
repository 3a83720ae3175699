namespace Fairground.Rookmere;

/// <summary>Only gives everybody a character, for scenes in which something else leads them. No game uses it yet.</summary>
public sealed class BotSystem2 : SceneSystem
{
    bool isTutorialComplete;

    protected override void Join() => Hear(GameComponent.OnGameStart, () => isTutorialComplete = TutorialSystem.IsComplete());

    protected override void OnUpdate()
    {
        foreach (var unit in UnitComponent.Items)
        {
            if (unit.Ai is not { BotType: BotType.None } brain)
                continue;
            brain.BotType = !isTutorialComplete ? BotType.TotalPassive
                : unit.IsCop ? BotType.AggressiveWalker
                : unit.Gang is not null ? BotType.PassiveWatching
                : BotSystem.DrawType();
        }
    }
}
