using System.Numerics;

namespace Fairground.Runtime;

/// <summary>A mouse button as log lines show it. No game uses it yet.</summary>
public readonly record struct QeltMouseInput(int Button, Vector3 Start, Vector3 Current)
{
    public override string ToString() => $"{{Mouse: {Button} {Current} {Start}";
}
