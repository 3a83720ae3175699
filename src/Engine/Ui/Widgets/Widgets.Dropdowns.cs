/*
 * Builds a dropdown from a face with caption and arrow, and an inactive list on a canvas of its
 * own; the Dropdown component is given both, along with a row and the options.
 */
namespace Fairground.Engine;

partial class Widgets
{
    /// <summary>One of several choices. The list of all of them opens over everything else.</summary>
    public static SceneObject Dropdown(params string[] options)
    {
        // The panel holds just this one inactive row, however many options there are; those are
        // handed over as strings.
        var choice = Button("").Named("Choice").Size(420, 104);
        choice.Active = false;
        var all = Panel(choice).Spaced(12);
        var canvas = new Canvas { Order = CanvasOrder.Lists, LiesOverMasks = true };
        var list = new SceneObject("List") { canvas, new StaysInside(), all }.At(Spot.Middle);
        list.Active = false;
        // Filling also turns off the fitter that Row adds, which would size the face by its parts.
        var face = Row(Caption("", 40).Left().As(out Label caption), Picture(Icons.Arrow, 44).Turned(-90)).Filling().Padded(new(28, 8));
        var dropdown = new Dropdown { Caption = caption, List = list, Row = choice };
        dropdown.Options.AddRange(options);
        var box = new Box { Look = Look.Slot.Box! };
        var sound = new ClickSound { Sound = Look.Press };
        return On(Look.Slot, new SceneObject("Dropdown") { dropdown, box, sound, face, list })
            .Size(420, Touchable).AtLeast(240, Touchable).Grows(2, 0);
    }

    static SceneObject Turned(this SceneObject widget, float degrees)
    {
        widget.Transform.LocalEulerAngles = new(0, 0, degrees);
        return widget;
    }
}
