namespace Fairground.Runtime;

/// <summary>Names one picture of a family: an atlas is a resource folder whose pictures belong together. No game uses it yet.</summary>
[Shared]
public sealed class SpriteFromAtlas(string atlasPath = "", string spriteId = "")
{
    public string AtlasPath { get; set; } = atlasPath;

    public string SpriteId { get; set; } = spriteId;

    public bool IsComplete => AtlasPath.Length > 0 && SpriteId.Length > 0;

    public Picture? Sprite => GetSprite();

    /// <summary>The picture itself, or a variant of it.</summary>
    public Picture? GetSprite(params string[] parts) =>
        BehaviourBase.ResourcesLoader?.Load<Picture>($"{AtlasPath}/{string.Join('_', [SpriteId, .. parts])}");
}
