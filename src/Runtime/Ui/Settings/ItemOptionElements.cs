/*
 * Fits the Dropdown, Slider or Toggle on the same object, or a Label below it, to the contract of
 * ItemOptionElement. Initialize hands Init the array made by ItemOption.Describe, from which
 * values are picked by type and by their place among those of that type. Init and Show run while
 * the base class keeps OnValueChange silent, so only other changes are told.
 */
namespace Fairground.Runtime;

/// <summary>For one of several choices; its value is the number of the choice.</summary>
public sealed class ItemOptionDropdown : ItemOptionElement
{
    Dropdown? dropdown;

    public override float GetValue() => dropdown?.Value ?? Missing("Dropdown");

    protected override void Init(object?[] parameters)
    {
        dropdown = Get<Dropdown>();
        // The choices must be in before Show, which refuses a number beyond the end of the list.
        dropdown?.Options.AddRange(parameters.Get<List<object?>>()?.Select(choice => $"{choice}") ?? []);
        Show(parameters.Get<int>());
    }

    protected override void Show(float value)
    {
        // With three choices, -1 and 3 leave the selection as it was; 2.7 is cut to 2.
        if (dropdown is null || value < 0 || value >= dropdown.Options.Count)
            return;
        dropdown.Value = (int)value;
        dropdown.Refresh();
    }
}

/// <summary>For a number, which stands beside it.</summary>
public sealed class ItemOptionSlider : ItemOptionElement
{
    Slider? slider;

    public override float GetValue() => slider?.Value ?? Missing("Slider");

    protected override void Init(object?[] parameters)
    {
        slider = Get<Slider>();
        // The floats come as least, greatest and present value, so 0, 1 and 2 are their places.
        slider?.Min = parameters.Get<float>();
        slider?.Max = parameters.Get<float>(1);
        slider?.Changed.Add(_ => Write());
        Show(parameters.Get<float>(2));
    }

    protected override void Show(float value)
    {
        slider?.Value = value;
        Write();
    }

    /// <summary>
    /// Cuts the fraction off: 7.9 is written as 7.
    /// </summary>
    void Write() => GetBelow<Label>(alsoInactive: true)?.Text = $"{(int)(slider?.Value ?? 0)}";
}

/// <summary>For yes or no: everything but 0 is a yes.</summary>
public sealed class ItemOptionToggle : ItemOptionElement
{
    Toggle? toggle;

    public override float GetValue() => toggle is null ? Missing("Toggle") : toggle.IsOn ? 1 : 0;

    protected override void Init(object?[] parameters)
    {
        toggle = Get<Toggle>();
        // The one bool in the array is already "value is not 0", so 0.5 switches it on.
        toggle?.IsOn = parameters.Get<bool>();
    }

    protected override void Show(float value) => toggle?.IsOn = value != 0;
}

/// <summary>For a text that is only to be read.</summary>
public sealed class ItemOptionTextbox : ItemOptionElement
{
    public override float GetValue() => 0;

    /// <summary>
    /// The only string in the array is the first choice, and that is the text shown.
    /// </summary>
    protected override void Init(object?[] parameters) =>
        GetBelow<Label>(alsoInactive: true)?.ShowKey(parameters.Str());

    protected override void Show(float value) { }
}
