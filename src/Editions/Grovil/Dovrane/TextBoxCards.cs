/*
 * Builds the text box as a panel with a title row above a text row, and gives its parts to a
 * QeltTextBox, which fills and restyles them later.
 */
namespace Fairground.Dovrane;

static class TextBoxCards
{
    [Template("UI/Items/ItemType/ItemTextBox")]
    public static SceneObject Box()
    {
        var text = Text("", 38).Left().As(out Label label);
        // The box measures its marks with a layout aligned to the top; another alignment here
        // would part them from their words.
        label.VerticalAlign = VerticalAlign.Top;
        label.SmallestSize = 0;
        var marks = new SceneObject("Marks").Filling();
        text.Add(marks);
        // Picture and title share this row, so a box set up with NoTitle hides both.
        var head = Row(Picture(null, 72).As(out Image picture), Title("").As(out Label title));
        var body = Row(text.Grows()).Grows();
        var page = Panel(head, body).Filling();
        return new()
        {
            page,
            new QeltView(),
            new QeltTextBox
            {
                TitleLabel = title,
                TitleImage = picture,
                Background = page.Get<Box>(),
                Main = page.Get<LineLayout>(),
                TextLabel = label,
                Body = body.Get<LineLayout>(),
                Marks = marks,
                Style = new()
                {
                    LinksColor = Color.Hex(0x1C6FA8),
                    NumbersColor = Color.Hex(0xB4541A),
                    QuotesColor = Color.Hex(0x3C7A2C),
                    UseSeparators = true,
                },
            },
        };
    }
}
