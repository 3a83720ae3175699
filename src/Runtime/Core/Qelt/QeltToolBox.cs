using System.Collections;
using System.Diagnostics.CodeAnalysis;
using System.Reflection;
using System.Security.Cryptography;
using System.Text;

namespace Fairground.Runtime;

/// <summary>What the Qelt views, text boxes and parameter bags share.</summary>
public static partial class QeltToolBox
{
    /// <summary>The animation target that means the whole view.</summary>
    public const string WholeViewAnimationTarget = "Entire";

    const string Elements = "UI/Icons/Elements/";

    public static QeltResolutionParams? ResolutionParameters => BehaviourBase.UI?.ResolutionParameters;

    public static float ResolutionScale => 1;

    public static void MergeDict<TKey, TValue>(Dictionary<TKey, TValue> target, Dictionary<TKey, TValue>? addHash)
        where TKey : notnull
    {
        if (addHash is null || addHash == target)
            return;
        foreach (var (key, value) in addHash)
            target[key] = value;
    }

    /// <summary>The first key that has the value.</summary>
    public static TKey? GetKeyByValue<TKey, TValue>(Dictionary<TKey, TValue> dict, TValue value) where TKey : notnull =>
        dict.FirstOrDefault(entry => entry.Value is not null && entry.Value.Equals(value)).Key;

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

    /// <inheritdoc cref="ColorText"/>
    public static string Colorize(string text, Color color) => ColorText(text, color);

    /// <summary>Of the text as UTF-8, in small letters. To recognise a text, not to keep a secret.</summary>
    public static string GetMD5Hash(string input) => Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(input)));

    // For log lines.

    public static string ToStringF(IList list) =>
        $"List({list.Count}): {{{string.Concat(list.Cast<object?>().Select(value => $" {value ?? "NULL"}"))}}}";

    /// <summary>All keys, and then all values.</summary>
    public static string ToStringF(IDictionary dictionary) =>
        string.Concat(dictionary.Keys.Cast<object>().Concat(dictionary.Values.Cast<object?>()).Select(value => $"{value ?? "NULL"} "));

    /// <summary>What anybody can see of it, a line for each field that holds something.</summary>
    public static string ToStringF(object? value, bool includeProperties)
    {
        if (value is null)
            return "Object is null";
        if (value is IList list && value.GetType().IsGenericType)
            return ToStringF(list);
        var type = value.GetType();
        var fields = type.GetFields(BindingFlags.Public | BindingFlags.Instance);
        if (fields.Length == 0)
            return $"{value}";
        var text = new StringBuilder($"{type.Name}\n{{");
        foreach (var field in fields)
            Append("\n   ", field.Name, field.FieldType, field.GetValue(value));
        if (includeProperties)
        {
            foreach (var property in type.GetProperties().Where(property => property.GetIndexParameters().Length == 0))
                Append("\n    ", property.Name, property.PropertyType, property.GetValue(value));
        }
        return text.Append("\n}\n").ToString();

        void Append(string beginning, string name, Type kind, object? part)
        {
            if (part is not null)
                text.Append($"{beginning}{name}: {(kind.IsGenericType ? ToStringF(part, false) : part)}");
        }
    }
}
