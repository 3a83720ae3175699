/*
 * Fills one row from a task and its progress, which WindowTown.UpdateUI hands to Show each time it
 * draws a town.
 */
namespace Fairground.Rookmere;

/// <summary>A row in the list of a town's tasks.</summary>
public sealed class TaskComponent : Component
{
    public Image? Sprite { get; set; }

    public SceneObject? Check { get; set; }

    public Label? Desc { get; set; }

    public Label? Progress { get; set; }

    public void Show(TownTask task, int current)
    {
        // With a Count of 50, a current of 49 still shows the numbers, and 50 shows the check
        // instead.
        var isDone = current >= task.Count;
        Sprite?.Picture = task.Icon is { } icon ? Resources.Load<Picture>(icon) : TaskSystem.DefaultIcons.GetValueOrDefault(task.Type);
        Desc?.Key = $"town_task_{task.Type}";
        Progress?.Text = isDone ? "" : $"{current.ToFormatNumber()}/{task.Count.ToFormatNumber()}";
        Check?.Active = isDone;
    }
}
