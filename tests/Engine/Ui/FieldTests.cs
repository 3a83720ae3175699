/*
 * Sends clicks and keys through a TestGame to text fields and dropdowns and checks what they hold
 * and what they report. Each test hangs its control on the canvas from the constructor, lets
 * Changed, Submitted or a Player component write to the Diary, and compares the entries, which
 * Read joins with spaces and clears. Tests that need a modifier key held, or another keyboard, set
 * Input.Devices directly before they press keys through the game.
 */
using System.Numerics;
using Fairground.Harness;
using static Fairground.Engine.Widgets;

namespace Fairground.Engine.Tests;

/// <summary>Controls in which the player writes or chooses.</summary>
public sealed class FieldTests : IDisposable
{
    readonly TestGame game = new();
    readonly SceneObject canvas;

    public FieldTests() => canvas = game.Add(new SceneObject("canvas") { new Canvas() });

    public void Dispose() => game.Dispose();

    /// <summary>
    /// A click gives the field the keys; Enter, Escape or a click elsewhere takes them away again,
    /// and what is typed outside that time leaves no trace.
    /// </summary>
    [Fact]
    public void A_text_field_hears_the_keys_from_a_click_on_it_to_a_click_elsewhere()
    {
        canvas.Add(Field("name", limit: 8).As(out TextField field).At(Spot.Middle));
        field.Changed.Add(text => Diary.Write(text));
        field.Submitted.Add(text => Diary.Write($"({text})"));
        game.Type("lost");
        game.Click("name");
        // The tab arrives as a space, and the five signs typed at once make one report, "Ada 1".
        // Backspace makes the second, "Ada ", whose last space ends the expected string.
        game.Type("Ada\t1");
        game.Press(Key.Backspace);
        Assert.Equal("Ada 1 Ada ", Diary.Read());
        game.Press(Key.Enter);
        game.Type("lost");
        Assert.Equal("(Ada )", Diary.Read());

        game.Click("name");
        // The click has selected the old text, so typing replaces it, and the limit of 8 cuts it
        // to "Grace Ho". Escape puts "Ada " back, which counts as a change but not as a
        // submission.
        game.Type("Grace Hopper");
        game.Press(Key.Escape);
        Assert.Equal(("Ada ", "Grace Ho Ada "), (field.Text, Diary.Read()));

        game.Click("name");
        game.Click(Vector2.One);
        Assert.False(field.IsFocused);
        // Setting the text it already has reports nothing; only "Lin" does.
        field.Text = "Ada ";
        field.Text = "Lin";
        Assert.Equal("Lin", Diary.Read());
    }

    /// <summary>
    /// Text set by code may hold letters, here the m of "1.2m". A refused x must not even delete
    /// the selected text; the first sign that is accepted replaces it, and of "1x 5ю00" the digits
    /// and the space remain.
    /// </summary>
    [Fact]
    public void Nobody_writes_letters_where_a_number_is_wanted()
    {
        canvas.Add(Field("amount").As(out TextField field).At(Spot.Middle));
        (field.IsNumber, field.Text) = (true, "1.2m");
        game.Click("amount");
        game.Type("x");
        Assert.Equal("1.2m", field.Text);
        game.Type("1x 5ю00");
        Assert.Equal("1 500", field.Text);
    }

    [Fact]
    public void A_centred_text_may_be_longer_than_its_field()
    {
        canvas.Add(Field("name", limit: 200).As(out TextField field).At(Spot.Middle));
        field.Label!.Align = TextAlign.Center;
        game.Click("name");
        game.Type(new string('w', 100));
        // Home brings the caret to the start of a line that is wider than its field, where
        // centring would put it outside. Besides the lost focus, the test needs these steps to run
        // without an exception.
        game.Press(Key.Home);
        game.Click(Vector2.One);
        Assert.False(field.IsFocused);
    }

    internal sealed class Player : Component
    {
        static readonly Key[] keys = [Key.W, Key.Left, Key.Enter, Key.Escape, Key.F9];

        protected internal override void OnUpdate()
        {
            foreach (var key in keys)
            {
                // Asks for both the moment of pressing and the state of being held, so that
                // neither way gets past a field that has the keys.
                if (Input.WentDown(key) || Input.IsDown(key))
                    Diary.Write($"{key}");
            }
        }
    }

    [Fact]
    public void Who_writes_plays_no_game_meanwhile()
    {
        canvas.Add(Field("name").At(Spot.Middle));
        game.Add(new SceneObject("player") { new Player() });
        game.Click("name");
        game.Hold(Key.W);
        game.Frames(3);
        game.Release(Key.W);
        // The first Left belongs to the field and F9 passes through it. Enter ends the writing
        // without being heard itself, so the second Left reaches the player. Escape and W below
        // repeat this, which gives "F9 Left W".
        foreach (var key in (Key[])[Key.Left, Key.F9, Key.Enter, Key.Left])
            game.Press(key);
        game.Click("name");
        game.Press(Key.Escape);
        game.Press(Key.W);
        Assert.Equal("F9 Left W", Diary.Read());
    }

    [Theory]
    [InlineData(false, "secret", "secretsecret")]
    [InlineData(true, "before", "before")]
    public void A_selection_goes_by_way_of_the_clipboard_but_no_password_does(bool isPassword, string kept, string pasted)
    {
        canvas.Add(Field("word").As(out TextField field).At(Spot.Middle));
        (field.Text, field.IsPassword, Input.Clipboard) = ("secret", isPassword, "before");
        game.Click("word");
        // Control stays down for the rest of the test, so C copies and V pastes. The click has
        // selected the whole word.
        Input.Devices.Press(Key.LeftControl);
        game.Press(Key.C);
        Assert.Equal(kept, Input.Clipboard);
        game.Press(Key.V);
        // The first paste replaces the selected "secret" by itself and the second appends to it,
        // hence "secretsecret". The password case pastes once: "before" takes the place of the
        // secret, and its six letters show as six dots.
        if (!isPassword)
            game.Press(Key.V);
        Assert.Equal(pasted, field.Text);
        Assert.Equal(isPassword ? "••••••" : pasted, field.Label!.Text);
    }

    /// <summary>What stands where an American keyboard has A to Z and the full stop, and there the places of A, X, C and V.</summary>
    [Theory]
    [InlineData("French", "qbcdefghijkl,noparstuvzxyw;", "QXCV")]
    [InlineData("Dvorak", "axje.uidchtnmbrl'poygk,qf;v", "ABI.")]
    [InlineData("Russian", "фисвуапршолдьтщзйкыегмцчняю", "AXCV")]
    public void Commands_go_by_the_letter_on_the_key(string keyboard, string signs, string places)
    {
        const string all = "ABCDEFGHIJKLMNOPQRSTUVWXYZ.";
        // Finds the key's place in the row of American keys and returns the sign at the same place
        // of the other keyboard, or '\0' for a key outside the row. On the French one Q is at 16,
        // where signs has 'a', so Q selects all. The Russian signs are no Latin letters, so there
        // the key itself decides.
        Input.Devices.SignOn = key => all.IndexOf((char)key) is >= 0 and var place ? signs[place] : '\0';
        canvas.Add(Field("name", limit: 20).As(out TextField field).At(Spot.Middle));
        game.Click("name");
        game.Type("Ada");
        Input.Devices.Press(Key.LeftControl);
        foreach (var place in places)
            game.Press((Key)place);
        // After select all, cut and copy, the loop ended with one paste; this second one makes
        // "AdaAda". The copy came when nothing was selected and must not empty the clipboard.
        game.Press((Key)places[^1]);
        Assert.Equal((keyboard, "AdaAda"), (keyboard, field.Text));
    }

    /// <summary>
    /// A letter on the key gives the name in upper case. Where the sign is Cyrillic or missing, the
    /// key's own name stands, and so it does for digits and the space bar, whatever the sign.
    /// </summary>
    [Theory]
    [InlineData(Key.Q, 'a', "A")]
    [InlineData(Key.Semicolon, 'ö', "Ö")]
    [InlineData(Key.E, 'у', "E")]
    [InlineData(Key.E, '\0', "E")]
    [InlineData(Key.Digit2, 'é', "2")]
    [InlineData(Key.Space, ' ', "Space")]
    public void A_key_is_called_by_what_the_player_reads_on_it(Key key, char sign, string name)
    {
        Input.Devices.SignOn = _ => sign;
        Assert.Equal(name, Input.NameOf(key));
    }

    [Fact]
    public void A_dropdown_reports_a_choice_when_it_is_another_one()
    {
        canvas.Add(Dropdown("red", "green", "blue").As(out Dropdown colors).At(Spot.Middle));
        colors.Changed.Add(value => Diary.Write($"{value}"));
        game.Frames(1);
        Choose(2);
        // Choosing the same option again closes the list without a report, so the Diary holds a
        // single "2".
        Choose(2);
        Assert.Equal(("2", "blue"), (Diary.Read(), colors.Caption!.Text));

        game.Click("Dropdown");
        game.Click(Vector2.One);
        Assert.Equal((false, ""), (colors.IsOpen, Diary.Read()));

        // Takes away the option that is chosen. Two are left, so 1 is the last index, and 7 ends
        // up there too: "green" is shown and "1" is reported once over all these steps.
        colors.Options.Remove("blue");
        colors.Refresh();
        colors.Value = 1;
        colors.Value = 7;
        Assert.Equal(("1", "green"), (Diary.Read(), colors.Caption.Text));

        void Choose(int option)
        {
            game.Click("Dropdown");
            var rows = colors.List!.GetAllBelow<Button>();
            // Checks the rows' order first, because the click below picks its row by index. The
            // list must be open here, or there are no rows to find.
            Assert.Equal(["red", "green", "blue"], rows.Select(row => row.GetBelow<Label>()!.Text));
            game.Click(Canvas.ToWindow(rows[option].Rect, Vector2.Zero));
        }
    }

    [Fact]
    public void All_choices_can_be_pressed_also_at_the_edge_of_a_scrolled_list()
    {
        canvas.Add(List(Dropdown("red", "green", "blue").As(out Dropdown colors)).Size(600, 200).At(Spot.Middle));
        game.Frames(2);
        for (var option = 2; option >= 0; option--)
        {
            game.Click("Dropdown");
            game.Frames(1);
            game.Click(Canvas.ToWindow(colors.List!.GetAllBelow<Button>()[option].Rect, Vector2.Zero));
            // Each pass asks for another option than the one before, so a click that missed its
            // row would leave the old value and fail.
            Assert.Equal(option, colors.Value);
        }
    }
}
