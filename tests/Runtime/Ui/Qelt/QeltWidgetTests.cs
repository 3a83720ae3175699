/*
 * Checks how a view finds its parts by name and sets their text, colour, size and fill, and how
 * clicks and pointer state reach it. The tests work on the panel of QeltTest, where Title is a
 * label, Bar an image and Badge a view of its own. Most changes are read back without a frame in
 * between.
 */
using System.Numerics;

namespace Fairground.Runtime.Tests;

public sealed class QeltWidgetTests : QeltTest
{
    [Fact]
    public void A_view_knows_its_parts_by_name_but_not_those_of_other_views()
    {
        // Badge and the Number below it are missing, because Badge is a view itself.
        Assert.Equal(["Title", "Bar"], View.Widgets!.Select(widget => widget.Name));
        View.SetWidget("Title", "Sale");
        // The alpha of 0.2 is not taken over; the expected colour below names just red, green and
        // blue.
        View.SetWidget("Title", new Color(1, 0, 0, 0.2f));
        View.SetWidget("Title", new Vector2(5, 6));
        View.SetWidget("Bar", 0.25f);
        View.EnableWidget("Bar", false);
        var title = Title.Get<Label>()!;
        Assert.Equal(("Sale", new Color(1, 0, 0), new Vector2(5, 6)), (title.Text, title.Tint, Title.SizeDelta));
        var bar = Panel.Child("Bar")!;
        Assert.Equal((0.25f, false), (bar.Get<Image>()!.FillAmount, bar.Active));
        // The same call that fills an image writes the number as text on a label.
        View.SetWidget("Title", 0.5f);
        Assert.Equal("0.5", title.Text);
    }

    [Fact]
    public void What_does_not_fit_is_logged_and_changes_nothing()
    {
        Game.ForgetLines();
        // Four calls that cannot work, one log line for each: a text for an image, a null picture
        // and a fill for a label, and a part that belongs to another view.
        View.SetWidget("Bar", "text");
        View.SetWidget("Title", null as Picture);
        View.GetWidget("Title")!.Fill = 1;
        View.SetWidget("Number", "7");
        Assert.Equal("Shop", Title.Get<Label>()!.Text);
        Assert.Equal(4, Game.Lines.Count);
    }

    [Fact]
    public void Sizes_and_scales_never_turn_negative()
    {
        var title = View.GetWidget("Title")!;
        title.Size = new(10, 10);
        // 10 - 20 would be -10 and stops at 0, while the height grows to 10 + 50 = 60.
        title.SetSize(new(-20, 50), relative: true);
        title.SetScale(new(2, 3));
        title.SetPos(new(1, 2));
        title.SetXPos(4, relative: true);
        title.ValueIncrement = 7;
        Assert.Equal((new Vector2(0, 60), new Vector3(2, 3, 1), new Vector2(5, 2)), (title.Size, Title.LocalScale, title.Position));
        Assert.Equal("7", Title.Get<Label>()!.Text);
    }

    [Fact]
    public void A_badge_leaves_the_click_to_its_button_unless_somebody_listens_to_it()
    {
        var clicks = "";
        Panel.Add(new Button());
        Panel.Get<Button>()!.Clicked.Add(() => clicks += "button ");
        // Nobody listens to the badge yet, so this click goes through to the panel's button. The
        // second click stays with the badge and adds no further "button".
        Game.Click("Panel/Badge");
        var badge = Panel.Child("Badge")!.Get<QeltView>()!;
        badge.OnPointerDownHandler.Add(view => clicks += $"{view.Name} ");
        badge.OnViewEvent = (_, e) => clicks += $"{e} ";
        Game.Click("Panel/Badge");
        Assert.Equal("button MouseDown Badge MouseUp Click ", clicks);
    }

    [Fact]
    public void A_view_that_opens_under_the_pointer_greets_it()
    {
        var state = View.State!;
        Assert.True(View.IsPerformed(ViewEvent.Close) && View.IsPerformed(ViewEvent.Enable) && !View.IsPerformed(ViewEvent.Hold));
        // Sets the state by hand. As the view counts as hovered, Open is followed by MouseIn, and
        // neither has a set that would take time.
        state.Opened = state.Hovered = true;
        Assert.True(View.IsPerformed(ViewEvent.Open) && !View.IsPerformed(ViewEvent.Close));
        Play(UIAnimationEvent.Open);
        Assert.Equal("Open, MouseIn", Ended);
    }
}
