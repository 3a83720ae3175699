/*
 * Defines the selectable fighters from one list of names: their units, models and portraits. A
 * name's position in that list is the person's number, which picks his head and dyes and serves as
 * his ID.
 */
using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>Who the player can be.</summary>
static class Fighters
{
    /// <summary>
    /// The order matters: Sorrel is 1 as ID, as Person and in MarksmanParts.Heads. A new name needs
    /// a head at the same position, and putting it anywhere but last renumbers those after it.
    /// </summary>
    static readonly string[] names = ["Rowan", "Sorrel", "Umber"];

    /// <summary>Their models, in the order in which they are offered.</summary>
    public static IEnumerable<string> Paths => names.Select(static name => $"Units/{name}");

    static IEnumerable<string> Names => names;

    public static IEnumerable<Unit> All => names.Select(Make);

    [Template("Units/*", Names = nameof(Names))]
    static SceneObject? Model(string name)
    {
        // IndexOf gives -1 for a stranger, which the pattern turns down.
        if (Array.IndexOf(names, name) is not (>= 0 and var number) || Resources.Load<SceneObject>("Units/Marksman") is not { } marksman)
            return null;
        var fighter = marksman.CopyLoose();
        // Set on the copy before it is handed out, so he is somebody from the start.
        fighter.Get<Marksman>()!.Person = number;
        return fighter;
    }

    [Resource("Entities/Units/*", Names = nameof(Names))]
    static Unit Make(string name) => new()
    {
        ID = Array.IndexOf(names, name),
        Name = $"fighter_{name.ToLowerInvariant()}",
        Icon = name,
        ItemType = UIItemType.ItemUnit,
        TemplateBase = name,
        TemplateBattle = name,
    };

    [Resource("Textures/Units/*", Names = nameof(Names))]
    static Picture? Portrait(string name) => Array.IndexOf(names, name) is >= 0 and var number
        ? new($"portrait of {name}", () => Head(number), new(120, 120), new Vector3(6, 160, 0))
        : null;

    static SceneObject Head(int number)
    {
        var dyes = new Material { Texture = Dyes.Of(number)[0] };
        return new()
        {
            new MeshDrawer { Mesh = MarksmanParts.Heads[number], Material = dyes },
            new SceneObject("Hat") { new MeshDrawer { Mesh = MarksmanParts.Hat, Material = dyes } },
        };
    }
}
