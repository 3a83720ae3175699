namespace Fairground.Rookmere;

/// <summary>Ten people are set down in a toy city with a knife each, and the last one standing has won.</summary>
public sealed class Rookmere : Edition
{
    public override string Name => "Rookmere";

    public override string FirstScene => "Scenes/Rookmere";

    public override IReadOnlyList<Type> Layers => [typeof(World.Layers)];

    public override bool IsWide => true;
}
