/*
 * Offers four pictures for each costume: the head under the bare name and under "_battle", the
 * whole figure, and a white shape of it. Portrait splits the name into costume and ending and
 * gives null if either is unknown. The models come from FarmFigure.Make, without lights or voice.
 */
using System.Numerics;

namespace Fairground.Noxhall;

/// <summary>Everybody's face, whole figure and outline, drawn from what he looks like on the farm.</summary>
static class Portraits
{
    const string Full = "_full", White = "_white", Battle = "_battle";

    static readonly Vector2 upright = new(100, 150);

    static readonly Vector3 fromFront = new(6, 160, 0);

    static IEnumerable<string> Names => Costume.Names.SelectMany(name => new[] { name, name + Full, name + White, name + Battle });

    [Resource("UI/Icons/Units/*", Names = nameof(Names))]
    static Picture? Portrait(string name)
    {
        var words = name.Split('_');
        if (Costume.Of(words[0]) is not { } costume)
            return null;
        // For "butcher_full" the rest is "_full", and for "butcher" it is empty. This needs
        // costume names without an underscore, as the name is cut at the first one.
        return name[words[0].Length..] switch
        {
            Full => new(name, () => FarmFigure.Make(costume), upright, fromFront),
            White => new(name, () => Whitened(FarmFigure.Make(costume)), upright, fromFront),
            "" or Battle => new(name, () => HeadOf(costume), look: fromFront),
            _ => null,
        };
    }

    static SceneObject HeadOf(Costume costume)
    {
        // Without a parent of its own it would hang in the world.
        return new("Head") { FarmFigure.Make(costume).Descendant(Figure.Head)! };
    }

    static SceneObject Whitened(SceneObject figure)
    {
        foreach (var drawer in figure.GetAllBelow<MeshDrawer>())
        {
            drawer.Mesh = drawer.Mesh!.Paint((_, _) => new(1000, 1000, 1000));
            // A new material for each drawer, since the rims share theirs with the figures on the
            // farm, which would change too.
            drawer.Material = new() { Look = Look.Unlit };
        }
        return figure;
    }
}
