/*
 * Turns nested dictionaries, lists and plain values into JSON text. Write chooses the form by the
 * value's runtime type, and WriteObject and WriteArray call it again for their contents, passing
 * on the depth that AddLine gets.
 */
using System.Collections;
using System.Text.Json;

namespace Fairground.Runtime;

public static partial class JsonHelper
{
    static string Write(Dictionary<string, object?> dictionary, JsonText text)
    {
        Write(text, dictionary, depth: 0);
        return text.ToString();
    }

    static void Write(JsonText text, object? value, int depth)
    {
        switch (value)
        {
            // Strings and dictionaries are enumerable too, so their cases must stand above
            // IEnumerable, or they would be taken for arrays.
            case null: text.Add("null"); break;
            case string words: text.AddQuoted(words); break;
            case double real: text.AddReal(real); break;
            case long whole: text.Add(whole); break;
            case bool flag: text.Add(flag ? "true" : "false"); break;
            case float real: text.AddReal(real); break;
            // An enum is written as its number, so it is read back as a long and not as a name.
            case int or short or byte or Enum: text.Add(Convert.ToInt64(value)); break;
            case Dictionary<string, object?> members: WriteObject(text, members, depth + 1); break;
            case IEnumerable items: WriteArray(text, items, depth + 1); break;
            default: throw new JsonException($"A {value.GetType().Name} has no place in JSON.");
        }
    }

    static void WriteObject(JsonText text, Dictionary<string, object?> members, int depth)
    {
        text.Add("{");
        var isFirst = true;
        foreach (var (name, value) in members)
        {
            if (!isFirst)
                text.Add(",");
            isFirst = false;
            text.AddLine(depth);
            text.AddName(name);
            Write(text, value, depth);
        }
        // An empty object stays {} without a break. Otherwise the closing brace stands one level
        // above the members: those of the outermost object have depth 1, its brace 0.
        if (!isFirst)
            text.AddLine(depth - 1);
        text.Add("}");
    }

    static void WriteArray(JsonText text, IEnumerable items, int depth)
    {
        text.Add("[");
        var isFirst = true;
        foreach (var item in items)
        {
            if (!isFirst)
                text.Add(",");
            isFirst = false;
            text.AddLine(depth);
            Write(text, item, depth);
        }
        if (!isFirst)
            text.AddLine(depth - 1);
        text.Add("]");
    }
}
