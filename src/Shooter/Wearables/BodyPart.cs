namespace Fairground.Shooter;

/// <summary>What a bone looks like.</summary>
[Shared]
public sealed record BonePiece(string Bone, Mesh Mesh);

/// <summary>
/// A choice for a part of a body. Bodies are made of stiff pieces, one for each bone: those that it names look like this from the
/// moment in which it is chosen.
/// </summary>
public sealed class BodyPart : Component
{
    public List<BonePiece> Pieces { get; } = [];

    protected override void OnEnable()
    {
        foreach (var piece in Pieces)
            Object.Parent?.Descendant(piece.Bone)?.Get<MeshDrawer>()?.Mesh = piece.Mesh;
    }
}
