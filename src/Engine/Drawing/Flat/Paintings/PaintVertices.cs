using System.Numerics;
using System.Runtime.InteropServices;

namespace Fairground.Engine;

/// <summary>A corner of a letter, a picture or a plain shape.</summary>
[StructLayout(LayoutKind.Sequential)]
struct FlatVertex : IPaintVertex
{
    /// <summary>On the canvas, and then on the sheet that it shows.</summary>
    public Vector4 Place { get; set; }

    /// <summary>Four bytes, already multiplied with its opacity.</summary>
    public uint Color;

    /// <summary>For letters: how much fatter, and how soft their edge is, in 255ths of the distances on the sheet.</summary>
    public uint Edge;
}

/// <summary>A corner of a box. All but the place is the same for its four corners.</summary>
[StructLayout(LayoutKind.Sequential)]
struct BoxVertex : IPaintVertex
{
    /// <summary>On the canvas, and then from the middle of the box.</summary>
    public Vector4 Place { get; set; }
    public Vector2 HalfSize;
    public float Lip;
    public float Border;
    public Corners Radius;
    public float Shadow;
    public float ShadowDrop;
    public float Sheen;
    public float Alpha;
    public uint Top;
    public uint Bottom;
    public uint LipColor;
    public uint BorderColor;
    public uint ShadowColor;
}
