using static Fairground.Engine.Widgets;

namespace Fairground.Runtime;

/// <summary>How much the player has of something, wherever he can use it: <c>Purse.Of(CommonRecords.Money)</c>.</summary>
public sealed class Purse : UIBase
{
    public ReferenceGetter? Resource { get; set; }

    public static SceneObject Of(Record<DataResource> resource) => Row().Named("Purse").With(new Purse { Resource = resource });

    protected override void OnStart() => UIItemType.ItemResource.Create(Object, Resource?.Data);
}
