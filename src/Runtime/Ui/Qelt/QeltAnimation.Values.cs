using System.Numerics;

namespace Fairground.Runtime;

public sealed partial class QeltAnimation
{
    // Items have one kind of value for all properties. What a property has no use for stays 0.
    public sealed partial record Item
    {
        public static Vector4 ParseV4(float value) => new(value, 0, 0, 0);

        public static Vector4 ParseV4(Vector3 value) => new(value, 0);

        public static Vector4 ParseV4(Color value) => value.ToVector();

        public static Vector3 ParseVector(Vector4 value) => value.AsVector3();

        public static Vector3 ParseSpin(Vector4 value) => value.AsVector3();

        public static Vector3 ParseScale(Vector4 value) => new(value.X, value.Y, 1);

        public static Vector2 ParseSize(Vector4 value) => value.AsVector2();

        public static Color ParseColor(Vector4 value) => Color.FromVector(value);
    }
}
