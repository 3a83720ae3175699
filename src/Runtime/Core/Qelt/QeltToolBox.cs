using System.Collections;
using System.Diagnostics.CodeAnalysis;
using System.Text;

namespace Fairground.Runtime;

/// <summary>What the Qelt views, text boxes and parameter bags share.</summary>
public static partial class QeltToolBox
{
    /// <summary>The animation target that means the whole view.</summary>
    public const string WholeViewAnimationTarget = "Entire";

    const string Elements = "UI/Icons/Elements/";

    public static QeltResolutionParams? ResolutionParameters => BehaviourBase.UI?.ResolutionParameters;

    public static void MergeDict<TKey, TValue>(Dictionary<TKey, TValue> target, Dictionary<TKey, TValue>? addHash)
        where TKey : notnull
    {
        if (addHash is null || addHash == target)
            return;
        foreach (var (key, value) in addHash)
            target[key] = value;
    }

    /// <summary>So many elements from a place on; 0 is all that follow.</summary>
    public static List<T> SubList<T>(IEnumerable<T>? source, int fromIndex = 0, int count = 0) =>
        (source ?? []).Skip(fromIndex).Take(count == 0 ? int.MaxValue : count).ToList();

    /// <summary>The nearest ones below: nothing is looked for inside one that was found, unless all are wanted.</summary>
    public static void GetChildObjects<T>(Transform transform, List<T> list, bool allOfThem = false) where T : class
    {
        foreach (var child in transform.Object.Children)
        {
            var found = child.Get<T>();
            if (found is not null)
                list.Add(found);
            if (found is null || allOfThem)
                GetChildObjects(child.Transform, list, allOfThem);
        }
    }

    /// <summary>Above the object, which doesn't count itself.</summary>
    public static T? GetParentObject<T>(Transform transform) where T : class => transform.Object.Parent?.GetAbove<T>();

    /// <summary>A small picture by its name; null when there is none.</summary>
    public static Picture? LoadSprite(string name) => BehaviourBase.ResourcesLoader?.Load<Picture>(Elements + name);

    /// <summary>Holds the place of a picture that isn't there.</summary>
    public static Picture? GetEmptySprite() => LoadSprite("Stuff_Square_Empty");

    public static bool GetResourceSprite(string name, [NotNullWhen(true)] out Picture? sprite) =>
        (sprite = LoadSprite(name)) is not null;

    // Numbers, and the enumerations that stand for them.

    /// <summary>How often a number can be divided by ten and stay above ten: 0 for 10, 1 for 11 and 100, 2 for 101.</summary>
    public static int Value10Degree(float value)
    {
        var degree = 0;
        for (; value > 10; value /= 10)
            degree++;
        return degree;
    }

    /// <summary>The smallest number there is for an empty list.</summary>
    public static int GetMax(IEnumerable<int> list) => list.Append(int.MinValue).Max();

    /// <summary>Adds the members that are still missing.</summary>
    public static List<T> AddEnumValues<T>(List<T> source) where T : struct, Enum
    {
        source.AddRange(Enum.GetValues<T>().Except(source));
        return source;
    }

    /// <summary>Whether a value names a member, or is its number.</summary>
    public static bool Enamable<T>(object value) where T : struct, Enum => Enum.TryParse<T>($"{value}", out _);

    /// <summary>The members of an enumeration in a ring: one step beyond the last is the first.</summary>
    public static T EnumMath<T>(T enumValue, int shiftValue) where T : struct, Enum
    {
        var members = Enum.GetValues<T>();
        var place = Convert.ToInt32(enumValue) + shiftValue;
        return members[place < 0 ? place + members.Length : place >= members.Length ? place - members.Length : place];
    }

    // Texts. Durations and counts are worded by ExtensionMethods.

    /// <summary>1 234 567, or 1.2k and 2k when short.</summary>
    public static string CurrencyFormat(long value, bool _short = false)
    {
        if (!_short || value < 1000)
            return value.FormatNumber();
        var tenths = value / 100;
        return tenths % 10 == 0 ? $"{tenths / 10}k" : $"{tenths / 10}.{tenths % 10}k";
    }

    public static string CurrencyFormat(decimal value, bool _short = false) => CurrencyFormat(long.CreateSaturating(value), _short);

    public static string ToDottedString(int value) => ((long)value).FormatNumber().Replace(' ', '.');

    /// <summary>An opening tag.</summary>
    public static string ColorToString(Color color) => $"<color={color.ToHex().ToLowerInvariant()}>";

    /// <summary>Colours every number, with its commas and points, and leaves tags alone.</summary>
    public static string ColorText(string text, Color color)
    {
        var colored = new StringBuilder();
        var tagDepth = 0;
        var isInNumber = false;
        foreach (var letter in text)
        {
            if (char.IsAsciiDigit(letter) && tagDepth == 0 && !isInNumber)
            {
                colored.Append(ColorToString(color));
                isInNumber = true;
            }
            else if (letter is '<' or '>')
            {
                tagDepth += letter == '<' ? 1 : -1;
            }
            else if (isInNumber && tagDepth == 0 && !char.IsAsciiDigit(letter) && letter is not (',' or '.'))
            {
                colored.Append("</color>");
                isInNumber = false;
            }
            colored.Append(letter);
        }
        return colored.Append(isInNumber ? "</color>" : "").ToString();
    }

    public static string ToStringF(IList list) =>
        $"List({list.Count}): {{{string.Concat(list.Cast<object?>().Select(value => $" {value ?? "NULL"}"))}}}";
}
