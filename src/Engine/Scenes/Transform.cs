using System.Numerics;

namespace Fairground.Engine;

/// <summary>Where an object is. Left-handed, y up, forward is +z; positive yaw turns right, positive pitch looks down.</summary>
public partial class Transform : Component
{
    Vector3 localPosition;
    Quaternion localRotation = Quaternion.Identity;
    Vector3 localScale = Vector3.One;

    public Vector3 LocalPosition
    {
        get => ReadLocalPosition();
        set
        {
            // What is told to stay where it is has not moved, and nothing is drawn or placed anew for it.
            if (ReadLocalPosition() == value)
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
            if (localRotation == value)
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
            if (localScale == value)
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
    public void Turn(Vector3 degrees) => LocalRotation = localRotation * Angles.FromEuler(degrees);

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

    static Vector3 Divide(Vector3 a, Vector3 b) =>
        new(b.X == 0 ? 0 : a.X / b.X, b.Y == 0 ? 0 : a.Y / b.Y, b.Z == 0 ? 0 : a.Z / b.Z);
}
