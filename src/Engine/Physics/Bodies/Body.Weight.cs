using System.Numerics;
using Jitter2.Dynamics;
using Jitter2.LinearMath;

namespace Fairground.Engine;

// What a body carries and weighs. The simulation wants all shapes placed around the centre of mass.
public sealed partial class Body
{
    /// <summary>What weighs nothing would fly off at the first touch.</summary>
    const float SmallestMass = 0.0001f;

    readonly List<Collider> colliders = [];
    JSymmetricMatrix inertiaOfKilogram = JSymmetricMatrix.Identity;
    Vector3 centre;
    bool isUnsettled;

    internal void Carry(Collider collider)
    {
        colliders.Add(collider);
        Unsettle();
    }

    internal void Drop(Collider collider)
    {
        colliders.Remove(collider);
        Unsettle();
    }

    /// <summary>The collider that a shape belongs to.</summary>
    internal Collider ColliderOf(ulong shape)
    {
        for (var i = colliders.Count - 1; i > 0; i--)
        {
            foreach (var part in colliders[i].Parts)
            {
                if (part.ShapeId == shape)
                    return colliders[i];
            }
        }
        return colliders[0];
    }

    /// <summary>Takes the shapes of its present colliders in place of the former ones.</summary>
    internal void Settle()
    {
        isUnsettled = false;
        if (rigid is null)
            return;
        rigid.ClearShapes(MassInertiaUpdateMode.Preserve);
        rigid.Restitution = 0;
        foreach (var collider in colliders)
        {
            Physics.Simulation.Meetings.Interrupt(collider);
            collider.MakeParts();
        }
        var middle = Weigh();
        centre = isKinematic ? Vector3.Zero : CenterOfMass ?? middle;
        foreach (var collider in colliders)
            Take(collider, rigid);
        rigid.SetMassInertia(inertiaOfKilogram * Weight, Weight);
        PutAt(rigid, actual);
    }

    float Weight => Math.Max(mass, SmallestMass);

    void Unsettle()
    {
        if (!isUnsettled && rigid is not null)
            Physics.Simulation.Unsettled.Add(this);
        isUnsettled = rigid is not null;
    }

    void Take(Collider collider, RigidBody rigid)
    {
        foreach (var shape in collider.Parts)
        {
            if (shape is Part part)
                part.Translation -= centre;
            rigid.AddShape(shape, MassInertiaUpdateMode.Preserve);
        }
        rigid.Restitution = Math.Max(rigid.Restitution, collider.Surface.Bounce);
    }

    /// <summary>Finds out how hard it is to turn, and answers the centre of mass.</summary>
    Vector3 Weigh()
    {
        var inertia = JSymmetricMatrix.Zero;
        var middle = JVector.Zero;
        var volume = 0f;
        foreach (var collider in colliders)
        {
            foreach (var part in collider.Parts)
            {
                part.CalculateMassInertia(out var partInertia, out var partMiddle, out var partVolume);
                inertia += partInertia;
                middle += partMiddle * partVolume;
                volume += partVolume;
            }
        }
        inertiaOfKilogram = JSymmetricMatrix.Identity;
        if (volume <= 0)
            return Vector3.Zero;
        middle *= 1 / volume;
        // All of it was found about the origin. About the centre of mass it is less, by the way between the two.
        var way = JSymmetricMatrix.CreateScale(new JVector(middle.LengthSquared())) - JSymmetricMatrix.Outer(middle);
        inertiaOfKilogram = inertia * (1 / volume) - way;
        return middle;
    }
}
