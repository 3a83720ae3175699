namespace Fairground.Runtime;

/// <summary>A service that is no component: whoever made it wakes and destroys it. No game uses it yet.</summary>
public class StaticPattern : IStatic, ISender, ISubscriber
{
    public Subscribers Subscribers { get; } = new();

    public virtual StaticType StaticType => StaticType.StaticPattern;

    public virtual bool IsEmpty => false;

    public virtual string Description { get => "[StaticPattern] "; set { } }

    public virtual void SaveInstance() => StaticContainer.Set(StaticType, this);

    public virtual void DeleteInstance() => StaticContainer.Remove(this);

    public virtual void Reaction(Message message, params object?[] parameters) { }

    public virtual void Wake() => SaveInstance();

    public virtual void Destroy()
    {
        DeleteInstance();
        StaticType.UI.RemoveSubscriber(this);
    }
}
