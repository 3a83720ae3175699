namespace Fairground.Noxhall;

/// <summary>Counts down to the beginning of a night. An owl calls each second.</summary>
public sealed class WindowStartBattleNoxhall : Window
{
    /// <summary>So many nights later everybody knows how to walk.</summary>
    const long NightsToLearn = 2;

    Routine? count;

    public Label CounterText { get; set; } = null!;

    public Label MessageText { get; set; } = null!;

    /// <summary>Which keys there are.</summary>
    public Label Keys { get; set; } = null!;

    public QeltView ViewCounter { get; set; } = null!;

    public long MaxCounterValue { get; set; } = 3;

    /// <summary>Whoever plays one of his first nights, with a keyboard.</summary>
    public static bool IsLearning => Records.Battles.Data is { Value: < NightsToLearn }
        && Platform.Kind is not (PlatformKind.Android or PlatformKind.IOS);

    public static string KeysInWords => string.Format(
        "start_keys".Translate(), Input.NamesOf(Key.W, Key.A, Key.S, Key.D), Input.NameOf(Key.E));

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        MessageText.Text = (parameters.Str() ?? "").Translate();
        Keys.Says(static () => KeysInWords);
        Keys.Object.Active = IsLearning;
        MaxCounterValue = parameters.Get<int>() is > 0 and var seconds ? seconds : 3;
        count?.Stop();
        count = Run(Count());
    }

    IEnumerator<Wait> Count()
    {
        for (var counterValue = MaxCounterValue; counterValue >= 1; counterValue--)
        {
            CounterText.Text = $"{counterValue}";
            ViewCounter.PlayAnimation(UIAnimationEvent.Open);
            yield return Wait.Seconds(1);
        }
    }
}
