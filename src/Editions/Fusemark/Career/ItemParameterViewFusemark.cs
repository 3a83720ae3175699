namespace Fairground.Fusemark;

/// <summary>One of the captain's numbers, and what his bonuses add to it.</summary>
public sealed class ItemParameterViewFusemark : ItemParameterView
{
    public Image? Icon { get; set; }

    public Label? TextValue { get; set; }

    public Label? AdditionalText { get; set; }

    /// <summary>Takes its name, its value, its picture's path, what comes on top, and what it means.</summary>
    public override void Initialize(params object?[] parameters)
    {
        TextCaption.ShowKey(parameters.Str());
        TextValue?.Text = parameters.Get<string>(1) ?? "";
        Icon.Show(parameters.Get<string>(2) ?? "");
        AdditionalText?.Text = parameters.Get<string>(3) ?? "";
        Description = parameters.Get<string>(4) ?? "";
        ID = parameters.Int();
    }
}
