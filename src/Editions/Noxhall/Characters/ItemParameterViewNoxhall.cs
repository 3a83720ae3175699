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
        UpdateItem(
            parameters.Str() ?? "", parameters.Get<float>(), parameters.Get<float>(1), parameters.Get<int>(),
            parameters.Get<string>(1) ?? "");

    public void UpdateItem(string caption, float currentValue, float nextValue, int id, string text)
    {
        (TextCaption.Text, description, ID) = (caption, text, id);
        (CurrentValueImg.Value, NextValueImg.Value) = (currentValue, nextValue);
        View?.Index = id;
    }

    public void ChangeState(UIAnimationEvent state) => View?.PlayAnimation(state);

    public override void DestroySelf() => Object.Destroy();

    protected override void OnStart() => Button.OnPress(() =>
        StaticType.UI.Reaction(Message.ShowDescription, Rect, description, description.Length / ReadingSpeed, ItemType, TextCaption.Text));

    /// <summary>A row for each number of the present grade, below one parent. Without a next grade nothing grows.</summary>
    public static void Fill(
        Rows<ItemParameterViewNoxhall> rows, SceneObject place, ReferenceUnitGradeNoxhall? grade, ReferenceUnitGradeNoxhall? next) =>
        rows.Fill(UIItemType.ItemParameterView, place, grade?.Settings.List ?? [], (setting, index) =>
        {
            var key = $"param.{setting.SettingName.ToString().ToLowerInvariant()}";
            var growth = next?.Settings[setting.SettingName].Percent ?? 0;
            return [$"{key}.name".Translate(), setting.Value.Percent, growth, index, $"{key}.description".Translate()];
        });
}
