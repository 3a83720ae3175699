namespace Fairground.Runtime;

// The windows come in parts, each a resource folder: one part is there at a time, and the common one beside it.
public sealed partial class UIMain
{
    Instantiator? instantiator;
    string currentPath = "";
    bool isCommonInstantiated;

    public UIInstantiateMode Mode { get; set; } = UIInstantiateMode.PageChanging;

    public string PathToLoading { get; set; } = "UI/Parts/Loading";

    public string PathToBase { get; set; } = "UI/Parts/Base";

    public string PathToBattle { get; set; } = "UI/Parts/Battle";

    /// <summary>Comes with the first visit to the base page and stays.</summary>
    public string PathToCommon { get; set; } = "UI/Parts/Common";

    /// <summary>Replaces the present part. The new windows start later in this frame or with the next.</summary>
    public void Instantiate(string path)
    {
        if (Runtime.DevelopmentInfo.IsForDevelopers)
            Log.Info($"{Name} Instantiate: {path}");
        if (path == currentPath)
            return;
        currentPath = path;
        instantiator.Alive()?.DestroyAll();
        instantiator = Instantiator.Create(Object, path);
        instantiator.Subscribers.Add(this, instantiator);
    }

    void ShowFirstPart()
    {
        if (PathToLoading.Length > 0)
            Instantiate(PathToLoading);
        else
            Instantiate(ScenesManager?.InBattle == true ? PathToBattle : PathToBase);
    }

    void ShowPartOf(Page page)
    {
        if (page == Page.Battle)
            Instantiate(PathToBattle);
        else if (page == Page.LoadingScreen)
            Instantiate(PathToLoading);
        else if (page == Page.Base)
            ShowBase();
    }

    void ShowBase()
    {
        Instantiate(PathToBase);
        if (isCommonInstantiated)
            return;
        isCommonInstantiated = true;
        Instantiator.Create(Object, PathToCommon);
    }
}
