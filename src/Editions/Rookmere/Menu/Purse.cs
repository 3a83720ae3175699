namespace Fairground.Rookmere;

/// <summary>The player's money, wherever he can use it.</summary>
public sealed class Purse : UIBase
{
    public static SceneObject Counter() => Row().Named("Purse").With(new Purse());

    protected override void OnStart() => UIItemType.ItemResource.Create(Object, CommonRecords.Money.Data);
}
