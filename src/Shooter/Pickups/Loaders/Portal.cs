namespace Fairground.Shooter;

/// <summary>Leads to another scene, once, when the player's own unit walks into it. No game uses it yet.</summary>
public sealed class Portal : BehaviourBase, ITriggerEnter
{
    /// <summary>Without one, it is called like the portal.</summary>
    public string SceneName { get; set; } = "";

    void ITriggerEnter.OnTriggerEnter(Collider other)
    {
        if (other.GetAbove<IUnitController>() is not { } unit)
            return;
        Log.Told($"{Name}: {other.Name}", this);
        if (!unit.IsMine)
            return;
        StaticType.AssetBundlesLoader.Instance<IAssetBundlesLoader>()?.LoadScene(AssetBundleType.Scenes, SceneName);
        Object.Active = false;
    }

    protected override void OnStart()
    {
        if (SceneName.Length == 0)
            SceneName = Name;
    }
}
