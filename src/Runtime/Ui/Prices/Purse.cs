using static Fairground.Engine.Widgets;

namespace Fairground.Runtime;

/// <summary>How much the player has of something, wherever he can use it: <c>Purse.Of(CommonRecords.Money)</c>.</summary>
public sealed class Purse : UIBase
{
    public ReferenceGetter? Resource { get; set; }

    /// <summary>Above so many it tells thousands; 0 for as many as usual.</summary>
    public int Digits { get; set; }

    public static SceneObject Of(Record<DataResource> resource, int digits = 0) =>
        Row().Named("Purse").With(new Purse { Resource = resource, Digits = digits });

    protected override void OnStart() => UIItemType.ItemResource.Create(Object, Resource?.Data, 0, Digits);
}
