namespace Fairground.Engine;

public static partial class Physics
{
    /// <summary>One step of the simulation, then triggers and contacts are told.</summary>
    internal static void Step() { }
}
