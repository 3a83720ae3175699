namespace Fairground.Noxhall;

/// <summary>One of somebody's numbers: how much of it he has, and how much more he would have with the next level.</summary>
public sealed class ItemParameterViewNoxhall : ItemParameterView
{
    public BarGauge CurrentValueImg { get; set; } = null!;

    public BarGauge NextValueImg { get; set; } = null!;

    public override void Initialize(params object?[] parameters) =>
        UpdateItem(
            parameters.Str() ?? "", parameters.Get<float>(), parameters.Get<float>(1), parameters.Get<int>(),
            parameters.Get<string>(1) ?? "");

    public void UpdateItem(string caption, float currentValue, float nextValue, int id, string text)
    {
        (TextCaption.Text, Description, ID) = (caption, text, id);
        (CurrentValueImg.Value, NextValueImg.Value) = (currentValue, nextValue);
        View?.Index = id;
    }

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
