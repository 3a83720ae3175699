/*
 * Builds the templates that ItemOption.Create asks for by kind, and the one for ItemSetting. Each
 * option template ties an ItemOption, which holds title and place, to an ItemOptionElement, which
 * reads and sets the control. Where the player can change something, the control's event calls
 * OnValueChange, and that tells the new value to the element's subscribers.
 */
using static Fairground.Engine.Widgets;

namespace Fairground.Runtime;

/// <summary>A row for each kind of option. Where row and control are one object, the row comes first.</summary>
static class OptionRows
{
    const float TitleWidth = 300;

    [Template("UI/Items/ItemOption/Dropdown")]
    static SceneObject Choice()
    {
        var control = Widgets.Dropdown();
        control.As(out Dropdown dropdown);
        dropdown.Picked.Runs<ItemOptionDropdown>(static (element, _) => element.OnValueChange());
        return Line(control, new ItemOptionDropdown());
    }

    [Template("UI/Items/ItemOption/Slider")]
    static SceneObject Number()
    {
        var slider = Slider("").Sets<ItemOptionSlider>(static (element, _) => element.OnValueChange());
        var number = new Label { FontSize = 30, Weight = FontWeight.Bold, Tint = UiLook.Current.Ink };
        // The label has to stay below the slider's object, because ItemOptionSlider looks there
        // for the one it writes to. In the handle it moves along with it.
        slider.Descendant("Handle")!.Add(new SceneObject("Number") { number }.Filling());
        return Line(slider, new ItemOptionSlider());
    }

    [Template("UI/Items/ItemOption/Toggle")]
    static SceneObject YesOrNo()
    {
        var element = new ItemOptionToggle();
        var row = Toggle(" ").As(out Label label);
        row.Switches<ItemOptionToggle>(static (element, _) => element.OnValueChange());
        // The toggle brings its own label, which serves as the title, so Line isn't needed. Row
        // and element are both an IUIItem on this object, while Create expects an ItemOption back:
        // keep their order.
        return row.OnPanel().Grows(1, 0).With(new ItemOption { Title = label, UiElement = element }).With(element);
    }

    [Template("UI/Items/ItemOption/Textbox")]
    static SceneObject Words()
    {
        // No Title is set, so the option's title isn't shown; the element fills the text with the
        // first choice.
        var element = new ItemOptionTextbox();
        var row = Column(Text("").Grows(1, 0)).OnPanel().Grows(1, 0);
        return row.With(new ItemOption { UiElement = element }).With(element);
    }

    [Template("UI/Items/ItemType/ItemSetting")]
    static SceneObject Value()
    {
        var row = Row(Text("").Left().As(out Label key), Caption("").As(out Label value));
        return row.OnPanel().With(new ItemSetting { Key = key, Value = value });
    }

    static SceneObject Line(SceneObject control, ItemOptionElement element)
    {
        // A fixed width that doesn't grow lets the controls of different rows begin at the same
        // place.
        var title = Text("").Left().Size(TitleWidth, -1).Grows(0, 0).As(out Label label);
        // The element goes on the control itself, not on the row, since it gets its Dropdown or
        // Slider from its own object.
        var row = Row(title, control.With(element).Grows()).OnPanel();
        return row.With(new ItemOption { Title = label, UiElement = element });
    }
}
