/*
 * Builds a pressable row that pairs a caption with whatever shows the value, and asks for an
 * explanation when it is pressed. Row makes the caption and the button and hands them to the item,
 * on whose object it also puts the QeltView that ItemNoxhall looks for when it wakes. OnStart then
 * connects the button, so both must be set before it runs.
 */
using static Fairground.Engine.Widgets;
using static Fairground.Runtime.UIAnimationEvent;

namespace Fairground.Runtime;

/// <summary>One of somebody's numbers. Who presses it is told what it means.</summary>
public abstract class ItemParameterView : ItemNoxhall
{
    public Label TextCaption { get; set; } = null!;

    public Button Button { get; set; } = null!;

    public int ID { get; set; } = -1;

    public override UIItemType ItemType => UIItemType.ItemParameterView;

    protected string Description { get; set; } = "";

    public void ChangeState(UIAnimationEvent state) => View?.PlayAnimation(state);

    public override void DestroySelf() => Object.Destroy();

    /// <summary>The row with the number's name before whatever shows how much it is.</summary>
    public static SceneObject Row(ItemParameterView item, SceneObject value)
    {
        var name = Caption("", 36).Left().As(out Label caption).Size(220, 48).AtLeast(180, 48).Grows(0, 0);
        (item.TextCaption, item.Button) = (caption, new());
        return Widgets.Row(name, value)
            .With(item.Button)
            .With(new Box { Look = new(Color.Clear) })
            .With(new QeltView { Sets = { new QeltAnimation(Open).SetIBDDelay(0.04f).Fade(1, 0.15f, from: 0) } })
            .With(new CanvasGroup())
            .With(item)
            .Grows(1, 0).AtLeast(460, 64);
    }

    /// <summary>
    /// Description and caption are read at the press, not here, so a text set later still shows.
    /// </summary>
    protected override void OnStart() => Button.OnPress(() => DescriptionBubble.Ask(this, Description, ItemType, TextCaption.Text));
}
