namespace Fairground.Runtime;

/// <summary>The base of rows whose parts are animated by a view on the same object.</summary>
public abstract class ItemNoxhall : UIBase, IUIItemView
{
    /// <summary>Found on the same object if it isn't named.</summary>
    public virtual QeltView? View { get; set; }

    public virtual UIItemType ItemType => throw new NotImplementedException($"{GetType().Name} has no type of row.");

    public virtual void Initialize(params object?[] parameters) { }

    public virtual void DestroySelf() { }

    protected override void Init()
    {
        base.Init();
        View ??= Get<QeltView>();
        if (View is null)
            Log.Error("ItemNoxhall doesn't have QeltView component attached to it", this);
    }
}
