/*
 * Lists the buttons that offer a film, each with the step that brings it up, a value to read and
 * what that value must be afterwards, and leaves playing them to Films. Upgrade sets level 3, for
 * example, so its film must lead to 4.
 */
namespace Fairground.Noxhall.Tests;

public sealed class FilmTests : IDisposable
{
    readonly TestGame game = new(1280, 720);
    /// <summary>
    /// Set by OpenTasks before the page opens. The skip has worked when the first task's id no
    /// longer equals it.
    /// </summary>
    string? first;

    public void Dispose() => game.Dispose();

    [Fact]
    public void Each_film_brings_what_its_button_promises() => new Films(game, static () => new Noxhall())
    {
        { "Box/Film", OpenBox, static () => Box.IsTimeOut, static _ => true },
        { "Upgrading/Film", Upgrade, static () => Wren.Level, static level => level + 1 },
        { "ItemQuest/Skip", OpenTasks, () => Task == first, static _ => false, "Tasks/Skip" },
        "TaskDone/Skip",
    }.Check();

    static DataUnitNoxhall Wren => Records.Units.Data!.GetItem<DataUnitNoxhall>(Roster.Wren)!;

    static string Task => Records.Tasks.Data!.Quests[0].ReferenceId;

    static DataLootBoxUniversal Box => Records.Boxes.Data!.GetItem<DataLootBoxUniversal>(BoxTable.Wooden)!;

    static void OpenBox()
    {
        // The box has to be paid out first, because Box looks it up in the records.
        new ReferenceRewardUniversal(ReferenceType.LootBoxes, BoxTable.Wooden, 1).Pay(BehaviourBase.Payer!);
        Box.TryStartAction(BehaviourBase.Payer!);
        StaticType.UI.Reaction(Message.RequestPage, Page.LootBoxInfo, Box);
    }

    static void Upgrade()
    {
        CommonRecords.SoftCurrency.Data!.Set(5000);
        Wren.Level = 3;
        Wren.LevelUp(BehaviourBase.Payer!);
        StaticType.UI.Reaction(Message.RequestPage, Page.UnitUpgrade, Page.UnitInfo, Wren);
    }

    void OpenTasks()
    {
        first = Task;
        StaticType.UI.Reaction(Message.RequestPage, Page.Quests);
    }
}
