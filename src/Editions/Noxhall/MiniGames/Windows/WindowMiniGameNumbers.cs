/*
 * Draws distinct random numbers, shows them in a row and ends the round on the first wrong press,
 * on the last right one or when time runs out. Begin keeps the draw twice: numbersFull holds the
 * order on screen and turns a pressed index into its number, while numbers shrinks to what is
 * still to be pressed. Countdown and OnItemClick both end in Finish.
 */
namespace Fairground.Noxhall;

/// <summary>Fuses have numbers: they are pressed from the smallest to the largest, before the time is up.</summary>
public sealed class WindowMiniGameNumbers : WindowMiniGame
{
    const int LeastNumbers = 3, Gap = 10, Margin = 60;

    readonly List<int> numbers = [];
    readonly List<int> numbersFull = [];
    readonly Rows<IUIItemView> items = new();
    /// <summary>
    /// Made once and handed to all the items, instead of a new delegate for each.
    /// </summary>
    readonly Action<int> onItemClick;
    float time;

    public WindowMiniGameNumbers() => onItemClick = OnItemClick;

    public GridLayout ItemsRoot { get; set; } = null!;

    protected override Message ResultMessage => Message.MiniGameInspiration;

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        if (message == Message.ToBattle)
            items.Clear();
    }

    protected override void Begin(object?[] parameters)
    {
        // Set before the clock starts, since Countdown reads it when it begins to run.
        time = SecondsOf(SettingName.Duration) + SecondsOf(SettingName.DeltaTime) * Counter;
        StartClock(Countdown());
        var count = Counter / 2 + LeastNumbers;
        // Odd steps draw from 10 to 99, even ones from 0 to 9. Counter 4 and 5 both give five
        // numbers, but 5 gives them two digits.
        var pool = Counter % 2 == 1 ? Enumerable.Range(10, 90).ToList() : [.. Enumerable.Range(0, 10)];
        numbers.Clear();
        for (var i = 0; i < count; i++)
        {
            var number = pool.RandomElement();
            // Taken out of the pool so that no number comes twice and the order stays clear.
            pool.Remove(number);
            numbers.Add(number);
        }
        numbersFull.Clear();
        numbersFull.AddRange(numbers);
        Panel.SizeDelta = Panel.SizeDelta with { X = ItemsRoot.CellSize.X * count + Gap * (count - 1) + Margin };
        items.Fill(UIItemType.ItemMiniGameNumbers, ItemsRoot.Object, numbersFull, (number, index) => [index, onItemClick, number, time]);
    }

    protected override void Leave(bool success) => ViewPanel.PlayAnimation(success ? UIAnimationEvent.Close : UIAnimationEvent.Kill);

    protected override void AfterHide(object?[] parameters)
    {
        base.AfterHide(parameters);
        items.ForEach(static item => item.View?.PlayAnimation(UIAnimationEvent.Actuate));
    }

    void OnItemClick(int index)
    {
        if (IsOver || index >= numbersFull.Count)
            return;
        var number = numbersFull[index];
        // Right means that nothing smaller is left. With 2, 5 and 7, pressing 5 first loses
        // because of the 2; pressing 2 again after it was taken still counts as right and removes
        // nothing.
        var isRight = numbers.TrueForAll(other => other >= number);
        items[index].View?.PlayAnimation(isRight ? UIAnimationEvent.Select : UIAnimationEvent.Close);
        (isRight ? SoundSuccess : SoundFailure).Play(Transform, Transform.Position);
        if (isRight)
            numbers.Remove(number);
        if (!isRight || numbers.Count == 0)
            Finish(isRight);
    }

    IEnumerator<Wait> Countdown()
    {
        for (var left = time; left > 0; left -= Time.Delta)
            yield return Wait.Frame;
        Finish(false);
    }
}
