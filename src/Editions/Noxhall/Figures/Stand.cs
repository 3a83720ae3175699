/*
 * Gives each unit of the roster an empty scene object and a plain drawn head and shoulders, under
 * the last part of its id.
 */
namespace Fairground.Noxhall;

/// <summary>A face for everybody until he is drawn.</summary>
static class Stand
{
    /// <summary>
    /// An id without a dot is taken whole.
    /// </summary>
    static IEnumerable<string> Names => Roster.Table.Records.Select(unit => unit.Id.Split('.')[^1]);

    [Template("Figures/*", Names = nameof(Names))]
    static SceneObject Figure(string name) => new(name);

    [Resource("UI/Icons/Units/*", Names = nameof(Names))]
    static Picture Face(string name) => new Sketch().Solid("M14 92Q14 56 50 56Q86 56 86 92Z", 0xE8A33C).Solid(Sketch.Circle(50, 34, 24), 0xF0C09A).ToPicture(name);
}
