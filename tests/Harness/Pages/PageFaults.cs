using System.Numerics;
using System.Text.RegularExpressions;
using Fairground.Engine;

namespace Fairground.Harness;

/// <summary>Says what a player would frown at on the page that is open: found by where things are, not by pixels.</summary>
static partial class PageFaults
{
    /// <summary>Less than this, in canvas units, nobody notices.</summary>
    const float Tolerance = 3;

    const float SmallestLetters = 22;

    const float SmallestControl = 60;

    public static List<string> Find()
    {
        var shown = new List<PagePart>();
        var spoilt = new List<(PagePart Text, PagePart Ground)>();
        var parts = PageParts.Find();
        var faults = FindUnseenButtons(parts).ToList();
        foreach (var part in parts)
        {
            if (IsGround(part))
                Cover(part, shown, spoilt);
            if (IsNothing(part))
                faults.Add($"{part} is empty");
            else if (part.What is Label or Image or Control && !IsSurround(part))
                shown.Add(part);
        }
        if (shown.Count == 0)
            faults.Add("there is nothing on the page");
        // What a card has covered as a whole since then is no matter.
        foreach (var (text, ground) in spoilt.Where(pair => shown.Contains(pair.Text)))
            faults.Add($"{text} is partly covered by {ground}");
        foreach (var part in shown)
            Check(part, faults);
        FindOverlaps(shown, faults);
        return faults;
    }

    /// <summary>Faded out altogether, and yet the pointer finds them.</summary>
    public static IEnumerable<string> FindUnseenButtons(List<PagePart> seen) =>
        from button in Scenes.All<Clickable>().Except(seen.Select(static part => part.What).OfType<Clickable>())
        where button is { IsRunning: true, Interactable: true }
            && Canvas.ElementAt(Canvas.ToWindow(button.Rect, button.Rect.Local.Center))?.IsWithin(button.Object) == true
        select $"{PagePart.NameOf(button)} takes a press where nobody sees it";

    static bool IsGround(PagePart part) => part.What is Box or Plain { Top.A: > 0.5f };

    static bool IsNothing(PagePart part) =>
        part.What is Image { Picture: null, OverridePicture: null } or Label { Key.Length: > 0, Text.Length: 0 };

    // A click beside a window closes it: the window lies over that button.
    static bool IsSurround(PagePart part) => part.What is Control && part.What.Get<Plain>() is not null;

    // What lies wholly under something else isn't there for the player; a text that lies half under it is spoilt.
    static void Cover(PagePart ground, List<PagePart> shown, List<(PagePart, PagePart)> spoilt)
    {
        shown.RemoveAll(part => !ground.Hangs(part) && ground.Area.Grow(Tolerance).Holds(part.Seen));
        foreach (var part in shown)
        {
            if (part.What is Label { Text.Length: > 0 } && !ground.Hangs(part) && Meet(part, ground))
                spoilt.Add((part, ground));
        }
    }

    static void Check(PagePart part, List<string> faults)
    {
        if (part.What is Label { Text: "" })
            return;
        var lost = LostOf(part);
        if (MathF.Max(lost.X, lost.Y) > Tolerance)
            faults.Add($"{part} is cut off by {lost.X:0} x {lost.Y:0}");
        if (part.What is Label label)
            CheckText(part, label, faults);
        if (part.What is Clickable { Interactable: true } && MathF.Min(part.Area.Width, part.Area.Height) < SmallestControl)
            faults.Add($"{part} is hard to hit: {part.Area.Width:0} x {part.Area.Height:0}");
    }

    static void CheckText(PagePart part, Label label, List<string> faults)
    {
        var (written, size) = label.Written;
        var over = written.Size - label.Rect.Size;
        if (MathF.Max(over.X, over.Y) > Tolerance)
            faults.Add($"{part} is too long for its place by {MathF.Max(0, over.X):0} x {MathF.Max(0, over.Y):0}: \"{label.Text}\"");
        if (UnfinishedText().IsMatch(label.Text))
            faults.Add($"{part} shows what no player should read: \"{label.Text}\"");
        if (size * part.Scale < SmallestLetters)
            faults.Add($"{part} is too small to read: {size * part.Scale:0}");
    }

    /// <summary>The key of a text, or the place of a number that nobody has put in.</summary>
    [GeneratedRegex(@"\{\w*\}|\b[a-z][A-Za-z]*\d*([._][a-z][A-Za-z]*\d*)+\b")]
    private static partial Regex UnfinishedText();

    // A list may go on where its rows can be brought into view.
    static Vector2 LostOf(PagePart part)
    {
        var lost = part.Area.Size - part.Seen.Size;
        return part.What.Object.Parent?.GetAbove<ScrollView>() is { } view
            ? new Vector2(view.Horizontal ? 0 : lost.X, view.Vertical ? 0 : lost.Y)
            : lost;
    }

    static void FindOverlaps(List<PagePart> shown, List<string> faults)
    {
        for (var i = 0; i < shown.Count; i++)
        {
            for (var j = i + 1; j < shown.Count; j++)
            {
                var (lower, upper) = (shown[i], shown[j]);
                if (MustNotMeet(lower, upper) && Meet(lower, upper) && !upper.Hangs(lower) && !lower.Hangs(upper))
                    faults.Add($"{upper} lies over {lower}");
            }
        }
    }

    static bool MustNotMeet(PagePart a, PagePart b) => (a.What, b.What) switch
    {
        (Control, Control) => true,
        (Label { Text.Length: > 0 }, Label { Text.Length: > 0 }) => true,
        (Label { Text.Length: > 0 }, Control) or (Control, Label { Text.Length: > 0 }) => true,
        _ => false,
    };

    static bool Meet(PagePart a, PagePart b)
    {
        var common = a.Seen.Cut(b.Seen);
        return common.Width > Tolerance && common.Height > Tolerance;
    }
}
