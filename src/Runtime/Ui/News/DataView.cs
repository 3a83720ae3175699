namespace Fairground.Runtime;

/// <summary>Some values, one label for each, with a button. Belongs to a component that shows several of them.</summary>
public sealed class DataView
{
    bool hasComplained;

    public Action? OnClick { get; set; }

    public List<Label> DataTexts { get; } = [];

    public Button? Button { get; set; }

    /// <summary>Marks the better one of several.</summary>
    public SceneObject? Mark { get; set; }

    public void Attach() => Button?.OnPress(() => OnClick?.Invoke());

    /// <summary>Shows the values in their order; the keys only name them.</summary>
    public void Set(IReadOnlyDictionary<string, object?> values)
    {
        if (values.Count > DataTexts.Count && !hasComplained)
            Log.Error($"There are {values.Count} values for {DataTexts.Count} labels: the last ones aren't shown.", Button);
        hasComplained |= values.Count > DataTexts.Count;
        foreach (var (label, value) in DataTexts.Zip(values.Values))
            label.Text = value is double amount ? amount.ToFormatNumber() : value?.ToString() ?? "";
    }
}
