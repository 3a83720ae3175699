namespace Fairground.Engine;

/// <summary>The name of an animator's parameter. Texts turn into it: keep one for what is set in every frame.</summary>
public readonly record struct AnimatorKey(int Hash)
{
    const uint Basis = 2166136261;
    const uint Prime = 16777619;

    public static implicit operator AnimatorKey(string name)
    {
        var hash = Basis;
        foreach (var sign in name)
            hash = (hash ^ sign) * Prime;
        return new AnimatorKey((int)hash);
    }
}
