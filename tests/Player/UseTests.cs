/*
 * Holds the documentation of the program's classes against what its code really uses. It loads the
 * Fairground assemblies beside the tests, follows uses from the entrances with Reach, and takes
 * from the XML files the classes that carry the sentence. The check goes both ways: what is not
 * reached must carry it or serve a class that does, and what carries it must not be made by a
 * class in use.
 */
using System.Reflection;
using System.Xml.Linq;
using Fairground.Engine;
using Fairground.Runtime;

namespace Fairground.Player.Tests;

/// <summary>Some classes belong to the system and wait for a game. Whoever reads one shall know.</summary>
public sealed class UseTests
{
    const string Sentence = "No game uses it yet.";

    /// <summary>
    /// Must stand before the two fields below, since static fields are filled in the order of the
    /// text and both read it.
    /// </summary>
    static readonly List<Assembly> program =
    [
        .. from file in Directory.GetFiles(AppContext.BaseDirectory, "Fairground.*.dll")
           where Path.GetFileNameWithoutExtension(file) is not ("Fairground.Harness" or "Fairground.Player.Tests")
           select Assembly.LoadFrom(file),
    ];

    /// <summary>
    /// Nested types are left out here, as their uses are counted for the class around them.
    /// </summary>
    static readonly List<Type> all = [.. program.SelectMany(static part => part.GetTypes()).Where(static type => type.Owner() == type)];

    /// <summary>
    /// Each assembly needs its XML file beside it, or loading throws. Only names with \"T:\" count,
    /// so the sentence on a method marks nothing; the two letters are cut off before the type is
    /// looked up.
    /// </summary>
    static readonly HashSet<Type> waiting =
    [
        .. from part in program
           from member in XDocument.Load(Path.ChangeExtension(part.Location, "xml")).Descendants("member")
           where member.Value.Contains(Sentence) && member.Attribute("name")!.Value.StartsWith("T:")
           select part.GetType(member.Attribute("name")!.Value[2..]),
    ];

    [Fact]
    public void Whatever_no_game_uses_says_so()
    {
        var used = Reach(all.Where(IsEntrance), static type => type.Uses());
        // What only helps something that waits needs no word of its own.
        var known = Reach(waiting, static type => type.Uses().Concat(type.Mentions()));
        Assert.Empty(from type in all where type.IsMadeOrCalled() && !used.Contains(type) && !known.Contains(type) select type.FullName);
        // A template alone is no use: it may belong to a page that nobody asks for.
        var made = used.Except(waiting).SelectMany(static type => type.Uses(alsoInTemplates: false)).ToHashSet();
        // A waiting class that is merely a base class, or made in a template, may keep its
        // sentence.
        Assert.Empty(from type in waiting where made.Contains(type) select type.FullName);
    }

    /// <summary>
    /// Waiting classes are no entrances even if they have templates, or they would vouch for
    /// themselves.
    /// </summary>
    static bool IsEntrance(Type type) => !waiting.Contains(type)
        && (type.Assembly == typeof(Game).Assembly || type.IsAssignableTo(typeof(Edition)) || type.Name == "Program"
            || type.HasTemplates() || type.IsGenerated());

    static HashSet<Type> Reach(IEnumerable<Type> from, Func<Type, IEnumerable<Type>> more)
    {
        var (reached, next) = (new HashSet<Type>(), new Stack<Type>(from));
        while (next.TryPop(out var type))
        {
            // Add is false for a type seen before, which ends circles. Types of other libraries
            // are kept but not followed.
            if (!reached.Add(type) || !type.Assembly.GetName().Name!.StartsWith("Fairground."))
                continue;
            foreach (var used in more(type))
                next.Push(used);
        }
        return reached;
    }
}
