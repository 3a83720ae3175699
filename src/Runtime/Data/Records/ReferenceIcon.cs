namespace Fairground.Runtime;

/// <summary>A design record with a picture.</summary>
public abstract class ReferenceIcon : ReferenceBase
{
    /// <summary>The resource path of the picture.</summary>
    public virtual string Icon { get; set; } = "";

    /// <summary>Used in place of <see cref="Icon"/> where it is complete.</summary>
    public SpriteFromAtlas? SpriteFromAtlas { get; set; }

    /// <summary>Null when there is none.</summary>
    public virtual Picture? GetSprite(params string[] additional) => SpriteFromAtlas is { IsComplete: true } atlas
        ? atlas.GetSprite(additional)
        : BehaviourBase.ResourcesLoader?.Load<Picture>(GetIcon(additional));

    /// <summary>The path of a variant, such as "icons/gold_slot".</summary>
    public virtual string GetIcon(params string[] additional) => string.Join('_', [Icon, .. additional]);

    public override Dictionary<string, object?> Serialize() => base.Serialize().With("icon", Icon);

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        if (data is not null)
            Icon = data.Extract<string>("icon") ?? "";
    }
}
