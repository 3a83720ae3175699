namespace Fairground.Runtime;

/// <summary>A design record with a picture.</summary>
public abstract class ReferenceIcon : ReferenceBase
{
    /// <summary>The resource path of the picture.</summary>
    [Saved("icon")]
    public virtual string Icon { get; set; } = "";

    /// <summary>Used in place of <see cref="Icon"/> where it is complete.</summary>
    public SpriteFromAtlas? SpriteFromAtlas { get; set; }

    /// <summary>Null when there is none.</summary>
    public virtual Picture? GetSprite(params string[] additional) => SpriteFromAtlas is { IsComplete: true } atlas
        ? atlas.GetSprite(additional)
        : BehaviourBase.ResourcesLoader?.Load<Picture>(GetIcon(additional));

    /// <summary>The path of a variant, such as "icons/gold_slot".</summary>
    public virtual string GetIcon(params string[] additional) => string.Join('_', [Icon, .. additional]);
}
