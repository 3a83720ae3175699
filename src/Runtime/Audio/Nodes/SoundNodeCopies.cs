using System.Diagnostics.CodeAnalysis;
using System.Numerics;

namespace Fairground.Runtime;

static class SoundNodeCopies
{
    /// <summary>What leaves with this frame can't play any more.</summary>
    public static bool IsThere([NotNullWhen(true)] this SoundNodeBase? node) =>
        node is { IsLeaving: false };

    /// <summary>Brings a designed sound to life, where the transform is; without one, on top of the scene.</summary>
    public static T CopyBelow<T>(this T template, Transform? transform, string owner) where T : SoundNodeBase
    {
        var copy = template.Copy(transform?.Object);
        copy.Object.Name = owner + template.Name;
        copy.Transform.LocalPosition = Vector3.Zero;
        return copy;
    }
}
