namespace Fairground.Runtime;

/// <summary>How one network serves one kind of advertisement. This one has none. No game uses it yet.</summary>
public class AdsLogicBase
{
    public virtual bool Ready => false;

    public virtual void Show() { }

    public virtual void Stop() { }

    public virtual void Load() { }
}

/// <summary>
/// Knows whom to answer. Networks tell everybody about every advertisement, so it answers only while its own was
/// asked for, and once. No game uses it yet.
/// </summary>
public abstract class AdsLogicId(string placementId, string platformId, Action<bool> callback) : AdsLogicBase
{
    bool isAsked;

    public string PlacementId => placementId;

    /// <summary>The network's name for it.</summary>
    public string PlatformId => platformId;

    public sealed override void Show()
    {
        isAsked = true;
        Begin();
    }

    protected abstract void Begin();

    protected void Answer(bool result)
    {
        if (!isAsked)
            return;
        isAsked = false;
        callback(result);
    }
}
