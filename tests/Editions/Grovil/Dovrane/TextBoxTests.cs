/*
 * Checks the text box on its own: its stack of pages, the markup in its texts, links that wrap,
 * and its layout from a bag of named values. The constructor starts a game first, because the box
 * needs a canvas to stand on, and lets two frames pass before a test uses it. xUnit makes a new
 * instance for each test, so no pages carry over.
 */
using System.Numerics;
using Fairground.Dovrane;

namespace Fairground.Grovil.Tests;

public sealed class TextBoxTests : IDisposable
{
    readonly TestGame game = new(1080, 1920);
    readonly QeltTextBox box;

    public TextBoxTests()
    {
        game.Play(new Dovrane.Dovrane());
        game.Seconds(1);
        box = UIItemType.ItemTextBox.Create<QeltTextBox>(BehaviourBase.UI!.Canvas!.Object, 0, new Vector2(800, 900))!;
        game.Frames(2);
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_link_leads_to_its_page_and_back()
    {
        // NewPage both shows a page and makes it known by its ID, which is how the link on the
        // next page finds it.
        box.NewPage(new() { ID = "towers", Title = "Towers", Text = "Every tower has walls." });
        box.NewPage(new() { ID = "start", Title = "Welcome", Text = "Look at the {,tall towers,towers} first." });
        game.Frames(2);
        game.Click("ItemTextBox/Link");
        game.Frames(2);
        Assert.Equal("Towers", box.TitleLabel!.Text);
        // The stack holds towers, start and towers again. This page is shown without joining it,
        // so Back drops the upper towers and lands on Welcome.
        box.SetPage(new() { ID = "aside", Title = "By the way" }, addToStack: false);
        Assert.Equal("By the way", box.TitleLabel.Text);
        box.Back();
        game.Frames(2);
        Assert.Equal("Welcome", box.TitleLabel.Text);
        box.Back();
        // Only the first page is left by now, and a further Back stays on it.
        box.Back();
        Assert.Equal("Towers", box.TitleLabel.Text);
        // An unknown ID leaves the shown page as it is.
        box.SetPage("nobody knows it");
        Assert.Equal("Towers", box.TitleLabel.Text);
    }

    [Theory]
    [InlineData("a {coin} b", "a __ b", "coin 2-4")]
    [InlineData("{coin,Gold,page}!", "__Gold!", "coin 0-6 page")]
    [InlineData("{,Gold}", "Gold", " 0-4")]
    [InlineData("one\\n\\ntwo", "one\n\ntwo", "- 4-4")]
    [InlineData("a | b { c", "a | b { c", "")]
    [InlineData("} {{coin}", "} {__", "coin 3-5")]
    public void Braces_hold_what_is_no_letter(string text, string written, string marks)
    {
        // The parts in braces are image, text and link, and the image is written as the given
        // filler. In "{coin,Gold,page}!" the mark covers "__Gold", from 0 up to but not including
        // 6. An empty line becomes a separator of no length, and braces without a partner remain
        // text.
        var (read, commands) = TextBoxMarkup.Read(text, new() { UseSeparators = true }, "__");
        Assert.Equal(written, read);
        Assert.Equal(marks, string.Join(
            "; ",
            commands.Select(static mark => $"{(mark.IsSeparator ? "-" : mark.Image)} {mark.Start}-{mark.End} {mark.Link}".TrimEnd())));
    }

    [Fact]
    public void Links_go_on_in_the_next_line()
    {
        box.NewPage(new() { ID = "long", Title = "Long", Text = $"{{,{string.Join(' ', Enumerable.Repeat("towers", 12))},towers}}" });
        game.Frames(2);
        // The twelve words do not fit into one line, and each line the link runs through gets a
        // mark of its own.
        Assert.InRange(box.Marks!.ChildCount, 2, 5);
        // A box without any size must still get through its frames without throwing.
        box.Rect.SizeDelta = Vector2.Zero;
        game.Frames(3);
    }

    [Fact]
    public void A_bag_of_names_says_where_it_stands_and_how_it_looks()
    {
        // The box is stretched across its parent, so the offsets are margins: it starts at 40, and
        // its width is the parent's less 40 + 60, hence -100. The height of 900 gives way to
        // AutoSize.
        var look = QeltTextBox.GetParams(
            pivot: new(0, 1), anchorX: new(0, 1), anchorY: new(1, 1), offsetX: new(40, 60), offsetY: new(-100, 900));
        box.Setup(look
            .AddByID("TextSize", 30).AddByID("ColorTitle", Color.Black).AddByID("AutoSize", true)
            .Add(new PicturePage
            {
                ID = "coin",
                Title = "Coins",
                Text = $"Ten {{coin}} make a tower, {string.Join(' ', Enumerable.Repeat("and another one", 8))}.",
                TitleImage = Icons.Coin,
            }));
        game.Frames(3);
        Assert.Equal((new Vector2(40, -100), new Vector2(-100, box.Rect.SizeDelta.Y)), (box.Rect.AnchoredPosition, box.Rect.SizeDelta));
        // As high as its lines need it, and they are as long as the box is wide.
        Assert.InRange(box.Rect.SizeDelta.Y, 240, 330);
        Assert.Equal((30, Color.Black, true), (box.TextLabel!.FontSize, box.TitleLabel!.Tint, box.TitleImage!.Object.IsActive));
        box.NewPage(new() { ID = "plain", Title = "Plain", Text = "Nothing to see." });
        // A page without a picture hides the one from the page before.
        Assert.False(box.TitleImage.Object.IsActive);
    }
}
