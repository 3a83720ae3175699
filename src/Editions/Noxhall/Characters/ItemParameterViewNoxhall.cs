namespace Fairground.Noxhall;

/// <summary>One of somebody's numbers: how much of it he has, and how much more he would have with the next level.</summary>
public sealed class ItemParameterViewNoxhall : ItemNoxhall
{
    /// <summary>How many letters one reads in a second.</summary>
    public const float ReadingSpeed = 18;

    string description = "";

    public BarGauge CurrentValueImg { get; set; } = null!;

    public BarGauge NextValueImg { get; set; } = null!;

    public Label TextCaption { get; set; } = null!;

    public Button Button { get; set; } = null!;

    public int ID { get; set; } = -1;

    public override UIItemType ItemType => UIItemType.ItemParameterView;

    public override void Initialize(params object?[] parameters) =>
        UpdateItem(parameters.Str() ?? "", parameters.Get<float>(), parameters.Get<float>(1), parameters.Get<int>(), parameters.Get<string>(1) ?? "");

    public void UpdateItem(string caption, float currentValue, float nextValue, int id, string text)
    {
        (TextCaption.Text, description, ID) = (caption, text, id);
        (CurrentValueImg.Value, NextValueImg.Value) = (currentValue, nextValue);
        View?.Index = id;
    }

    public void ChangeState(UIAnimationEvent state) => View?.PlayAnimation(state);

    public override void DestroySelf() => Object.Destroy();

    protected override void OnStart() => Button.Clicked.Add(() => Button.Transform.TweenScale(() =>
        StaticType.UI.Reaction(Message.ShowDescription, Rect, description, description.Length / ReadingSpeed, ItemType, TextCaption.Text)));

    /// <summary>A row for each number of the present grade, below one parent. Without a next grade nothing grows.</summary>
    public static void Fill(List<ItemParameterViewNoxhall> rows, SceneObject place, ReferenceUnitGradeNoxhall? grade, ReferenceUnitGradeNoxhall? next)
    {
        var settings = grade?.Settings.List ?? [];
        for (var i = 0; i < Math.Max(rows.Count, settings.Count); i++)
        {
            if (i == rows.Count && UIItemType.ItemParameterView.Create<ItemParameterViewNoxhall>(place) is { } added)
                rows.Add(added);
            rows[i].Object.Active = i < settings.Count;
            if (i >= settings.Count)
                continue;
            var key = $"param.{settings[i].SettingName.ToString().ToLowerInvariant()}";
            var after = next?.Settings.Contains(settings[i].SettingName) == true ? next.Settings[settings[i].SettingName].Percent : 0;
            rows[i].UpdateItem($"{key}.name".Translate(), settings[i].Value.Percent, after, i, $"{key}.description".Translate());
        }
    }
}
