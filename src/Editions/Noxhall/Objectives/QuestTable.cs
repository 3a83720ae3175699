/*
 * Describes the objectives of a match as data, linked by NextIDs. One chain goes from FixMain
 * through OpenGate to Leave, the other from FindPropeller through Pump to Boat; PlayerDeath and
 * Hunt stand alone. The first objective of each chain and both single ones have AutoLaunch, while
 * the later steps are only named by the one before them. Where a chain or a single objective
 * stops, IsLast is set.
 */
namespace Fairground.Noxhall;

/// <summary>
/// What has to be done in a night. Survivors get out through the gate, or one of them by boat; the hunter wins when nobody is
/// left. No id is a part of another one, and none has a "_".
/// </summary>
static class QuestTable
{
    /// <summary>
    /// These ids are also the links of the chains, so a NextIDs entry has to be the ID of a quest
    /// in All.
    /// </summary>
    public const string FixMain = "quests.fixMain", OpenGate = "quests.openGate", Leave = "quests.leave";

    public const string FindPropeller = "quests.findPropeller", Pump = "quests.pump", Boat = "quests.boat";

    public const string PlayerDeath = "quests.playerDeath", Hunt = "quests.hunt";

    /// <summary>
    /// Survivors is the AmountToComplete of Hunt, and GeneratorsNeeded that of FixMain.
    /// </summary>
    const int Survivors = 3, GeneratorsNeeded = 4;

    /// <summary>
    /// Each read builds a new list with new quests, so a change to a quest from one read doesn't
    /// show in the next.
    /// </summary>
    public static List<Quest> All =>
    [
        new()
        {
            ID = FixMain,
            Name = "Generators",
            Icon = "UI/Icons/Tasks/repairGeneratorsSession",
            AutoLaunch = true,
            ShowInUI = true,
            ShowObjectCompletionInfo = true,
            AmountToComplete = GeneratorsNeeded,
            NextIDs = [OpenGate],
        },
        new()
        {
            ID = OpenGate,
            Name = "Main switch",
            Icon = ActionSigns.IconOf("switch"),
            ShowInUI = true,
            ShowObjectCompletionInfo = true,
            NextIDs = [Leave],
        },
        new()
        {
            ID = Leave,
            Name = "Gate",
            Icon = ActionSigns.IconOf("leave"),
            ShowInUI = true,
            ShowObjectCompletionInfo = true,
            IsLast = true,
            PlayerEndsGame = true,
        },

        new() { ID = FindPropeller, Name = "Propeller", AutoLaunch = true, ShowObjectCompletionInfo = true, NextIDs = [Pump] },
        new() { ID = Pump, Name = "Pump", ManagedActionType = ActionType.Pump, NextIDs = [Boat] },
        new()
        {
            ID = Boat, Name = "Boat", ManagedActionType = ActionType.EscapeBoat, ShowObjectCompletionInfo = true, IsLast = true,
            PlayerEndsGame = true,
        },

        new()
        {
            ID = PlayerDeath, Name = "Own death", AutoLaunch = true, IsLast = true, OnlyForPlayer = true, PlayerEndsGame = true,
            IsVictory = false,
        },
        new()
        {
            ID = Hunt, Name = "Hunt", Icon = "UI/Icons/Tasks/killSession", Team = 1, AutoLaunch = true, ShowInUI = true, IsLast = true,
            AmountToComplete = Survivors, TriggerOnlyForOtherTeam = true,
        },
    ];
}
