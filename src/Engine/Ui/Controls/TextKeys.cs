using System.Text;

namespace Fairground.Engine;

/// <summary>What the keys of this frame do to a line of text, one after the other: a slow frame has several.</summary>
static class TextKeys
{
    public static void Read(TextEdit edit, bool keepsSecret)
    {
        var isCommand = IsCommand;
        if (isCommand)
            Command(edit, keepsSecret);
        var selects = Input.IsDown(Key.LeftShift) || Input.IsDown(Key.RightShift);
        foreach (var (key, sign) in Input.Typed)
        {
            if (Input.Types(key))
                Press(edit, key, selects, isCommand);
            else if (key == Key.None && !isCommand)
                Insert(edit, sign.ToString());
        }
    }

    // On some keyboards the key for third signs, such as @, reports itself as control and alt.
    static bool IsCommand => !Input.IsDown(Key.RightAlt) && (Input.IsDown(Key.LeftControl) || Input.IsDown(Key.RightControl)
        || Input.IsDown(Key.LeftSuper) || Input.IsDown(Key.RightSuper));

    static void Press(TextEdit edit, Key key, bool selects, bool byWord)
    {
        switch (key)
        {
            case Key.Left:
                edit.Move(selects || edit.Start == edit.End ? edit.Next(-1, byWord) : edit.Start, selects);
                break;
            case Key.Right:
                edit.Move(selects || edit.Start == edit.End ? edit.Next(1, byWord) : edit.End, selects);
                break;
            case Key.Home or Key.Up:
                edit.Move(0, selects);
                break;
            case Key.End or Key.Down:
                edit.Move(edit.Text.Length, selects);
                break;
            case Key.Backspace or Key.Delete:
                edit.Erase(key == Key.Delete ? 1 : -1, byWord);
                break;
        }
    }

    static void Command(TextEdit edit, bool keepsSecret)
    {
        if (Input.WentDown(Input.KeyWith('A')))
            edit.SelectAll();
        if (Input.Types(Input.KeyWith('V')))
            Insert(edit, Input.Clipboard);
        var cuts = Input.WentDown(Input.KeyWith('X'));
        if ((!cuts && !Input.WentDown(Input.KeyWith('C'))) || keepsSecret || edit.Start == edit.End)
            return;
        Input.Clipboard = edit.Selected;
        if (cuts)
            edit.Insert("");
    }

    // A field has one line: what came from several is joined, and signs that can't be seen are left out.
    static void Insert(TextEdit edit, ReadOnlySpan<char> text)
    {
        var clean = new StringBuilder(text.Length);
        foreach (var letter in text)
        {
            if (letter is '\n' or '\t')
                clean.Append(' ');
            else if (!char.IsControl(letter) && !(edit.IsNumber && char.IsLetter(letter)))
                clean.Append(letter);
        }
        if (clean.Length > 0)
            edit.Insert(clean.ToString());
    }
}
