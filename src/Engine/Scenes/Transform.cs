using System.Numerics;

namespace Fairground.Engine;

/// <summary>Where an object is. Left-handed, y up, forward is +z; positive yaw turns right, positive pitch looks down.</summary>
public class Transform : Component
{
    Vector3 localPosition;
    Quaternion localRotation = Quaternion.Identity;
    Vector3 localScale = Vector3.One;

    Quaternion rotation;
    Matrix4x4 matrix;
    bool isOnCanvas;
    bool isStale = true;

    public Vector3 LocalPosition
    {
        get => ReadLocalPosition();
        set
        {
            // What is told to stay where it is has not moved, and nothing is drawn or placed anew for it.
            if (ReadLocalPosition() == value || !Finite.Accepts(value, this))
                return;
            WriteLocalPosition(value);
            TellMoved();
        }
    }

    public Quaternion LocalRotation
    {
        get => localRotation;
        set
        {
            if (localRotation == value || !Finite.Accepts(value, this))
                return;
            localRotation = value;
            TellMoved();
        }
    }

    public Vector3 LocalScale
    {
        get => localScale;
        set
        {
            if (localScale == value || !Finite.Accepts(value, this))
                return;
            localScale = value;
            TellMoved();
        }
    }

    [NotAuthored]
    public Vector3 Position
    {
        get => Matrix.Translation;
        set => LocalPosition = Above is { } above ? above.ToLocal(value) : value;
    }

    [NotAuthored]
    public Quaternion Rotation
    {
        get
        {
            if (isStale)
                Refresh();
            return rotation;
        }
        set => LocalRotation = Above is { } above ? Quaternion.Inverse(above.Rotation) * value : value;
    }

    /// <summary>Pitch, yaw and roll in degrees, each from 0 to 360.</summary>
    [NotAuthored]
    public Vector3 EulerAngles
    {
        get => Rotation.ToEuler();
        set => Rotation = Angles.FromEuler(value);
    }

    /// <inheritdoc cref="EulerAngles"/>
    [NotAuthored]
    public Vector3 LocalEulerAngles
    {
        get => localRotation.ToEuler();
        set => LocalRotation = Angles.FromEuler(value);
    }

    /// <summary>The scales of all parents multiplied: exact unless a turned object has an unevenly scaled parent.</summary>
    public Vector3 WorldScale => Above is { } above ? above.WorldScale * localScale : localScale;

    public Vector3 Forward => Vector3.Transform(Vector3.UnitZ, Rotation);
    public Vector3 Up => Vector3.Transform(Vector3.UnitY, Rotation);
    public Vector3 Right => Vector3.Transform(Vector3.UnitX, Rotation);

    public Vector3 ToWorld(Vector3 local) => Vector3.Transform(local, Matrix);

    public Vector3 ToLocal(Vector3 world) =>
        Matrix4x4.Invert(Matrix, out var inverse) ? Vector3.Transform(world, inverse) : Vector3.Zero;

    public void LookAt(Vector3 target) => Rotation = Angles.Look(target - Position);

    /// <summary>Turns by pitch, yaw and roll in degrees, about the object's own axes.</summary>
    public void Turn(Vector3 degrees) => LocalRotation = Quaternion.Normalize(localRotation * Angles.FromEuler(degrees));

    internal Placement WorldPlace
    {
        get => new(Position, Rotation, WorldScale);
        set
        {
            Position = value.Position;
            Rotation = value.Rotation;
            LocalScale = Above is { } above ? Divide(value.Scale, above.WorldScale) : value.Scale;
        }
    }

    internal virtual void TakePlaceOf(Transform other)
    {
        localPosition = other.localPosition;
        localRotation = other.localRotation;
        localScale = other.localScale;
    }

    private protected virtual Vector3 ReadLocalPosition() => localPosition;

    private protected virtual void WriteLocalPosition(Vector3 value) => localPosition = value;

    // What is hung into a window that hasn't opened yet is to be seen when it has.
    static Vector3 Divide(Vector3 a, Vector3 b) =>
        new(b.X == 0 ? a.X : a.X / b.X, b.Y == 0 ? a.Y : a.Y / b.Y, b.Z == 0 ? a.Z : a.Z / b.Z);

    // What follows from the parents. It is worked out when it is read, and kept until one of them moves.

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
