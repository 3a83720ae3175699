namespace Fairground.Shooter;

public interface ICloakSet
{
    IReadOnlyList<ShopEntity> ElementsSet { get; }

    string SetsIcon { get; }

    Color SetsColor { get; }
}

/// <summary>Things that are worn together. No game uses it yet.</summary>
[Shared]
public sealed record CloakSet(IReadOnlyList<ShopEntity> ElementsSet, string SetsIcon, Color SetsColor) : ICloakSet;

public interface ISetsContainer
{
    IReadOnlyList<ICloakSet> Sets { get; }
}

/// <summary>All sets that a cloakroom has.</summary>
public sealed class SetsContainer : StaticBehaviour, ISetsContainer
{
    public List<CloakSet> Sets { get; } = [];

    IReadOnlyList<ICloakSet> ISetsContainer.Sets => Sets;

    public override StaticType StaticType => StaticType.SetsContainer;
}
