namespace Fairground.Engine;

// The whole tree is made first, so that every reference finds its part; then members go over, and only then may
// anything wake. Things remember their twins themselves, for as long as that takes.
public sealed partial class Copier
{
    [KeptBetweenRuns("An idle copier remembers nothing.")]
    static readonly Stack<Copier> free = [];

    internal static T Copy<T>(SceneObject tree, T wanted) where T : SceneThing
    {
        var copier = free.TryPop(out var idle) ? idle : new Copier();
        try
        {
            copier.template = tree.Name;
            tree.MakeTwins(copier.things);
            copier.CopyMembers();
            return (T)wanted.Twin!;
        }
        finally
        {
            copier.Forget();
            free.Push(copier);
        }
    }

    void CopyMembers()
    {
        for (var i = 0; i < things.Count; i++)
        {
            var original = things[i];
            TypeCopier.For(original.GetType())?.TakeOver(original, original.Twin!, this);
        }
    }

    void Forget()
    {
        foreach (var thing in things)
            thing.Twin = null;
        things.Clear();
        objects.Clear();
    }
}
