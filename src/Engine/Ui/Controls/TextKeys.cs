using System.Text;

namespace Fairground.Engine;

/// <summary>What the keys of this frame do to a line of text.</summary>
static class TextKeys
{
    public static void Read(TextEdit edit, bool keepsSecret)
    {
        var isCommand = IsCommand;
        if (isCommand)
            Command(edit, keepsSecret);
        else
            Type(edit);
        var selects = Input.IsDown(Key.LeftShift) || Input.IsDown(Key.RightShift);
        Walk(edit, selects, isCommand);
        if (Input.Types(Key.Backspace))
            edit.Erase(-1, isCommand);
        if (Input.Types(Key.Delete))
            edit.Erase(1, isCommand);
    }

    // On some keyboards the key for third signs, such as @, reports itself as control and alt.
    static bool IsCommand => !Input.IsDown(Key.RightAlt) && (Input.IsDown(Key.LeftControl) || Input.IsDown(Key.RightControl)
        || Input.IsDown(Key.LeftSuper) || Input.IsDown(Key.RightSuper));

    static void Type(TextEdit edit)
    {
        if (Input.Typed.Length > 0)
            Insert(edit, Input.Typed);
    }

    static void Walk(TextEdit edit, bool selects, bool byWord)
    {
        if (Input.Types(Key.Left))
            edit.Move(selects || edit.Start == edit.End ? edit.Next(-1, byWord) : edit.Start, selects);
        if (Input.Types(Key.Right))
            edit.Move(selects || edit.Start == edit.End ? edit.Next(1, byWord) : edit.End, selects);
        if (Input.Types(Key.Home) || Input.Types(Key.Up))
            edit.Move(0, selects);
        if (Input.Types(Key.End) || Input.Types(Key.Down))
            edit.Move(edit.Text.Length, selects);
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
        edit.Insert(clean.ToString());
    }
}
