/*
 * Checks the rows of the settings screens in isolation, each built by hand instead of by the
 * window that holds it. The first test pairs a control with its option element and tells a value
 * set by code, which stays silent, from a change by the player, which is announced. The second
 * checks where a row places itself from its index and size.
 */
using System.Numerics;

namespace Fairground.Runtime.Tests;

public sealed class OptionRowTests : HubTest
{
    /// <summary>
    /// Columns are control, element, value set and value read back. 0.4 counts as on, a dropdown
    /// drops the fraction of 2.7, and 3, past the last of the three entries, reads back as the 1
    /// given to Initialize.
    /// </summary>
    public static TheoryData<Control, ItemOptionElement, float, float> Values => new()
    {
        { new Toggle(), new ItemOptionToggle(), 0.4f, 1 },
        { new Toggle { IsOn = true }, new ItemOptionToggle(), 0, 0 },
        { new Slider(), new ItemOptionSlider(), 30, 30 },
        { new Dropdown(), new ItemOptionDropdown(), 2.7f, 2 },
        { new Dropdown(), new ItemOptionDropdown(), 3, 1 },
    };

    [Theory]
    [MemberData(nameof(Values))]
    public void A_control_takes_what_suits_it_and_tells_only_what_the_player_does(
        Control control, ItemOptionElement element, float set, float value)
    {
        Show(element, new SceneObject());
        element.Object.Add(control);
        element.Initialize([OptionType.Gamma, new List<object?> { "a", "b", "c" }, 1, 0f, 100f, 50f, false, "text"]);
        // Reading Heard empties it, so the next check sees only what SetValue causes.
        _ = Heard;
        element.SetValue(set);
        Assert.Equal((value, ""), (element.GetValue(), Heard));
        element.OnValueChange();
        Assert.Equal($"OptionChanged {value} Gamma", Heard);
    }

    [Fact]
    public void Rows_stand_beside_or_below_each_other()
    {
        var option = Show(new ItemOption());
        option.Rect.SizeDelta = new Vector2(100, 40);
        option.Move(2);
        // Two steps of 112, the width of 100 and a gap of 12, make 224.
        Assert.Equal(new Vector2(224, 0), option.Rect.AnchoredPosition);
        var setting = Show(new ItemSetting { Key = new Label(), Value = new Label() });
        setting.Rect.SizeDelta = new Vector2(100, 40);
        setting.Initialize([3, SettingName.Damage, new Clamper(10, 10, 20)]);
        // The third row lies 3 * 40 = 120 down, without a gap.
        Assert.Equal((new Vector2(0, -120), "iDamage", "10 - 20"), (setting.Rect.AnchoredPosition, setting.Key!.Text, setting.Value!.Text));
        setting.Initialize([0, "speed", "fast"]);
        Assert.Equal(("speed", "fast"), (setting.Key.Text, setting.Value.Text));
    }
}
