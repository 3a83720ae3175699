namespace Fairground.Engine;

/// <summary>One act of copying a tree: knows which copy stands for which original. Generated code talks to it.</summary>
public sealed partial class Copier
{
    readonly List<SceneThing> things = [];
    readonly Dictionary<object, object> objects = new(ReferenceEqualityComparer.Instance);
    string template = "";

    /// <summary>The copy's own part where the original referred to a part of its tree, else the same thing.</summary>
    public T? Reference<T>(T? original) where T : class => original is SceneThing { Twin: T twin } ? twin : original;

    /// <summary>For what can be anything: found out by looking at it.</summary>
    public T? Any<T>(T? original) where T : class => original switch
    {
        null or string => original,
        SceneThing => Reference(original),
        Delegate call => (T)(object)Delegate(call)!,
        _ => (T)(objects.TryGetValue(original, out var copy) ? copy : CopyObject(original)),
    };

    /// <summary>For an object that the copy has made itself.</summary>
    public void TakeOver(object? original, object? copy)
    {
        if (original is null || copy is null || !objects.TryAdd(original, copy))
            return;
        if (copy is ITakesOver own)
            own.TakeOver(original, this);
        else
            TypeCopier.For(original.GetType())?.TakeOver(original, copy, this);
    }

    object CopyObject(object original)
    {
        if (TypeCopier.For(original.GetType())?.Create() is not { } copy)
            return CopyItems(original);
        TakeOver(original, copy);
        return copy;
    }
}
