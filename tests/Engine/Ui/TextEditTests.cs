/*
 * Runs one short editing script per case against TextEdit, with text, caret and selection packed
 * into one string. The marks are stripped and turned into two Move calls, Act performs the action,
 * and Show writes the result back in the same notation. Expected and actual can therefore be
 * compared as plain strings.
 */
namespace Fairground.Engine.Tests;

public sealed class TextEditTests
{
    /// <summary>The caret is |, the other end of a selection ^.</summary>
    [Theory]
    [InlineData("ab|cd", "type x", "abx|cd")]
    [InlineData("a^bc|d", "type x", "ax|d")]
    [InlineData("ab|cd", "back", "a|cd")]
    [InlineData("|abcd", "back", "|abcd")]
    [InlineData("a|bc^d", "back", "a|d")]
    [InlineData("ab|cd", "delete", "ab|d")]
    [InlineData("one two  |three", "back word", "one |three")]
    [InlineData("one| two three", "delete word", "one| three")]
    [InlineData("a\U0001F600|b", "back", "a|b")]
    [InlineData("a|\U0001F600b", "right", "a\U0001F600|b")]
    [InlineData("one two|", "left word", "one |two")]
    [InlineData("ab|cd", "left select", "a|b^cd")]
    [InlineData("ab|cd", "all", "^abcd|")]
    [InlineData("ab|cd", "type 1234567", "ab1234|cd")]
    [InlineData("abcde|", "type 12\U0001F600", "abcde12|")]
    public void It_edits_as_every_text_field_does(string before, string action, string after)
    {
        var edit = new TextEdit();
        edit.Set(before.Replace("|", "").Replace("^", ""));
        // Eight chars at most: abcd takes only 1234 of 1234567. After abcde12 one place is left,
        // too few for the two chars of the emoji, which stays out whole.
        edit.Limit = 8;
        var (caret, anchor) = (before.IndexOf('|'), before.IndexOf('^'));
        // Each index counts the other mark if that comes first, so the later one is lowered by
        // one: a^bc|d has marks at 1 and 4, which means anchor 1 and caret 3.
        edit.Move(anchor < 0 ? caret : anchor > caret ? anchor - 1 : anchor, selects: false);
        edit.Move(anchor >= 0 && anchor < caret ? caret - 1 : caret, selects: true);
        Act(edit, action.Split(' '));
        Assert.Equal(after, Show(edit));
    }

    static void Act(TextEdit edit, string[] action)
    {
        var byWord = action[^1] == "word";
        if (action[0] == "type")
            edit.Insert(action[1]);
        else if (action[0] == "all")
            edit.SelectAll();
        else if (action[0] is "back" or "delete")
            edit.Erase(action[0] == "back" ? -1 : 1, byWord);
        else
            edit.Move(edit.Next(action[0] == "left" ? -1 : 1, byWord), action[^1] == "select");
    }

    static string Show(TextEdit edit)
    {
        var text = edit.Text.Insert(edit.Caret, "|");
        // The | is already in the text, so an anchor behind the caret has moved by one: caret 1
        // and anchor 2 in abcd give a|b^cd.
        return edit.Anchor == edit.Caret ? text : text.Insert(edit.Anchor + (edit.Anchor > edit.Caret ? 1 : 0), "^");
    }
}
