using System.Numerics;

namespace Fairground.Engine;

// What follows from the parents. It is worked out when it is read, and kept until one of them moves.
public partial class Transform
{
    Quaternion rotation;
    Matrix4x4 matrix;
    bool isOnCanvas;
    bool isStale = true;

    /// <summary>From this object's space to the world's.</summary>
    public ref readonly Matrix4x4 Matrix
    {
        get
        {
            if (isStale)
                Refresh();
            return ref matrix;
        }
    }

    /// <summary>Counts up with every move of anything: while it stays the same, nobody has to look at all.</summary>
    [KeptBetweenRuns("It is only compared.")]
    internal static int Moves { get; private set; }

    /// <summary>Counts up with each move that somebody has seen: compare it to know whether to look again.</summary>
    public int Version { get; private set; }

    /// <summary>Part of an interface, or hung into one: no camera looks for it in the world.</summary>
    internal bool IsOnCanvas
    {
        get
        {
            if (isStale)
                Refresh();
            return isOnCanvas;
        }
    }

    private protected Transform? Above => Object?.Parent?.Transform;

    // A stale object has only stale ones below it, so that marking stops at the first.
    internal void TellMoved()
    {
        if (isStale)
            return;
        isStale = true;
        Moves++;
        Physics.MarkChanged(Object);
        foreach (var child in Object.Children)
            child.Transform.TellMoved();
    }

    void Refresh()
    {
        var local = Matrix4x4.CreateFromQuaternion(localRotation);
        local = Scaled(local, localScale);
        local.Translation = ReadLocalPosition();
        if (Above is { } above)
        {
            matrix = local * above.Matrix;
            rotation = above.Rotation * localRotation;
            isOnCanvas = above.IsOnCanvas || this is RectTransform;
        }
        else
        {
            matrix = local;
            rotation = localRotation;
            isOnCanvas = this is RectTransform;
        }
        isStale = false;
        Version++;
    }

    static Matrix4x4 Scaled(Matrix4x4 turned, Vector3 scale)
    {
        turned.X *= scale.X;
        turned.Y *= scale.Y;
        turned.Z *= scale.Z;
        return turned;
    }
}
