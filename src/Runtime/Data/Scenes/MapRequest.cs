namespace Fairground.Runtime;

/// <summary>
/// What map a scene manager was asked for, and what has come of it. There is one at a time: while it is on its way,
/// other wishes are not heard. From the loading page the hub or the game leads on, as soon as it hears of the loaded level.
/// </summary>
sealed class MapRequest
{
    /// <summary>The loading page has come by then.</summary>
    const float SecondsBeforeLoading = 0.1f;

    IMapEntity? map;
    SceneLoad? load;

    public bool IsOpen => map is not null;

    /// <summary>Covers the way with the loading page. Without such a scene the player is back where he was.</summary>
    public IEnumerator<Wait> Load(IMapEntity wanted, Func<SceneLoad?> open)
    {
        map = wanted;
        var page = PresentPage;
        StaticType.UI.Reaction(Message.RequestPage, Page.Loading, wanted);
        // Of real time: many a battle is left from a menu that pauses it.
        yield return Wait.RealSeconds(SecondsBeforeLoading);
        var opened = load = open();
        while (opened is { IsDone: false })
            yield return Wait.Frame;
        if (opened?.Scene is not null)
            yield break;
        map = null;
        LeadBack(page);
    }

    /// <summary>Ends with the scene that it was about, and answers its map. Null for any other scene.</summary>
    public IMapEntity? Finish(Scene scene)
    {
        if (load?.Scene != scene)
            return null;
        var found = map;
        (map, load) = (null, null);
        return found;
    }

    /// <summary>There is no such map.</summary>
    public static void Refuse() => LeadBack(PresentPage);

    // No player wants to be back on a loading page.
    static Page PresentPage =>
        BehaviourBase.UI?.CurrentPage is { } page and not (Page.None or Page.Loading or Page.LoadingScreen) ? page : Page.Base;

    // The page comes anew, so that its buttons can be pressed again.
    static void LeadBack(Page page)
    {
        StaticType.UI.Reaction(Message.RequestPage, page);
        StaticType.UI.Reaction(Message.ShowWarning, "map_missing");
    }
}
