/*
 * Checks sliders, toggles and buttons by what they report. Each test builds controls on a canvas,
 * lets their Changed or Clicked handlers write to the Diary, acts through code or a simulated
 * pointer, and compares the text. Handlers are added after the starting values are set, so the
 * text holds what the action caused.
 */
using System.Numerics;
using Fairground.Harness;

namespace Fairground.Engine.Tests;

public sealed class ControlTests : IDisposable
{
    readonly TestGame game = new();
    readonly SceneObject canvas;

    public ControlTests() => canvas = game.Add(new SceneObject("canvas") { new Canvas() });

    public void Dispose() => game.Dispose();

    /// <summary>
    /// The slider starts at 3 of 10. Reports follow the value after it was limited and rounded: 99
    /// and 98 both become 10 and give one report, and 3.4 rounds to the old 3 and gives none. A
    /// lower Max pushes the value to 2, and raising it again doesn't bring the 3 back.
    /// </summary>
    public static TheoryData<string, Action<Slider>, string> SliderSteps => new()
    {
        { "a new value", slider => slider.Value = 4, "4" },
        { "the same value", slider => slider.Value = 3, "" },
        { "twice", slider => { slider.Value = 4; slider.Value = 5; }, "4 5" },
        { "beyond the end", slider => { slider.Value = 99; slider.Value = 98; }, "10" },
        { "between whole numbers", slider => { slider.IsWhole = true; slider.Value = 3.4f; slider.Value = 3.6f; }, "4" },
        { "a limit that leaves it alone", slider => slider.Max = 5, "" },
        { "a limit that pushes it", slider => { slider.Max = 2; slider.Max = 10; }, "2" },
        { "no number", slider => slider.Value = float.NaN, "0" },
    };

    [Theory]
    [MemberData(nameof(SliderSteps))]
    public void A_slider_reports_its_value_when_it_really_changed(string name, Action<Slider> act, string reports)
    {
        // The initializer sets Value before Max, and the 3 must survive that, or setting 3 again
        // would count as a change.
        var slider = new Slider { Value = 3, Max = 10 };
        slider.Changed.Add(value => Diary.Write($"{value}"));
        canvas.Grow(name, slider);
        Assert.Equal("", Diary.Read());
        act(slider);
        game.Frames(2);
        Assert.Equal(reports, Diary.Read());
    }

    [Fact]
    public void A_slider_follows_the_pointer_within_a_list_that_stays()
    {
        var slider = new Slider { Max = 10, IsWhole = true, Handle = new RectTransform() };
        slider.Changed.Add(value => Diary.Write($"{value}"));
        canvas.Add(new SceneObject("list")
        {
            new Dragger(),
            new SceneObject("slider") { Sized(200, 50), slider, new SceneObject("handle") { slider.Handle } },
        });
        // The numbers fit a drag from the middle of the slider: that is 5 of 10, and 61 of 200
        // units add 3.05, which rounds to 8. The whole values between are reported on the way, and
        // the handle's anchor ends at 8 / 10.
        game.Drag("slider", new Vector2(61, 0));
        Assert.Equal("5 6 7 8", Diary.Read());
        Assert.Equal(0.8f, slider.Handle.AnchorMin.X, 0.001f);
    }

    /// <summary>
    /// In a group the toggle that goes off reports before the one that comes on. A click on the
    /// chosen one does nothing unless the group allows none, whereas a toggle without a group
    /// simply switches off and on.
    /// </summary>
    public static TheoryData<string, bool, Action<TestGame, Toggle, Toggle>, string> ToggleSteps => new()
    {
        { "a click on the other one", false, (game, a, b) => game.Click("b"), "a:False b:True" },
        { "a click on the one that is on", false, (game, a, b) => game.Click("a"), "" },
        { "the same where none may be on", true, (game, a, b) => game.Click("a"), "a:False" },
        { "code that changes nothing", false, (game, a, b) => { a.IsOn = true; b.IsOn = false; }, "" },
        { "code that changes the choice", false, (game, a, b) => b.IsOn = true, "a:False b:True" },
        { "a click without effect", false, (game, a, b) => { b.Interactable = false; game.Click("b"); }, "" },
        { "alone", false, (game, a, b) => { a.Group = null; game.Click("a"); game.Click("a"); }, "a:False a:True" },
    };

    [Theory]
    [MemberData(nameof(ToggleSteps))]
    public void Toggles_of_a_group_report_what_changed(string name, bool allowsNone, Action<TestGame, Toggle, Toggle> act, string reports)
    {
        var group = new ToggleGroup { AllowsNone = allowsNone };
        // The toggles start with a on and b off; b is placed 200 units away below, so that a click
        // meets the one it names.
        var (a, b) = (new Toggle { IsOn = true, Group = group }, new Toggle { Group = group });
        canvas.Add(new SceneObject(name)
        {
            group,
            new SceneObject("a") { Sized(100, 100), a },
            new SceneObject("b") { new RectTransform { AnchoredPosition = new(0, 200) }, b },
        });
        a.Changed.Add(on => Diary.Write($"a:{on}"));
        b.Changed.Add(on => Diary.Write($"b:{on}"));
        act(game, a, b);
        Assert.Equal(reports, Diary.Read());
    }

    [Theory]
    [InlineData(true, true, "click")]
    [InlineData(true, false, "")]
    [InlineData(false, true, "behind")]
    [InlineData(false, false, "behind")]
    public void Enabled_and_interactable_are_two_switches_of_a_button(bool enabled, bool interactable, string heard)
    {
        var behind = new Button();
        behind.Clicked.Add(() => Diary.Write("behind"));
        var button = new Button { Enabled = enabled, Interactable = interactable };
        button.Clicked.Add(() => Diary.Write("click"));
        // Both buttons share one place, and the later one lies on top. If it is disabled, the
        // click falls through to the one behind; if it is merely not interactable, it takes the
        // click and stays silent.
        canvas.Grow("behind", behind);
        canvas.Grow("button", button);
        game.Click("button");
        Assert.Equal(heard, Diary.Read());
    }

    [Fact]
    public void Copies_of_toggles_form_a_group_of_their_own()
    {
        var group = new ToggleGroup();
        var template = new SceneObject("choice")
        {
            group,
            new SceneObject("a") { new Toggle { IsOn = true, Group = group } },
            new SceneObject("b") { new Toggle { Group = group } },
        };
        var copy = template.Copy(canvas);
        // The copied toggles must refer to the copied group. If they still shared the template's,
        // switching on the copy's b would leave the copy's a on or switch off the template's.
        copy.Child("b")!.Get<Toggle>()!.IsOn = true;
        Assert.False(copy.Child("a")!.Get<Toggle>()!.IsOn);
        Assert.True(template.Child("a")!.Get<Toggle>()!.IsOn);
    }

    static RectTransform Sized(float width, float height) => new() { SizeDelta = new(width, height) };
}
