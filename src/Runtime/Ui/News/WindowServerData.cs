namespace Fairground.Runtime;

/// <summary>Lets whoever has played on two devices choose which of the two goes on.</summary>
public sealed class WindowServerData : Window
{
    public DataView ServerView { get; set; } = new();

    public DataView LocalView { get; set; } = new();

    /// <summary>Show what the game's summary counts besides the level.</summary>
    public List<Image> HardIcons { get; } = [];

    protected override void Init()
    {
        base.Init();
        Attach(ServerView, Message.ServerClick);
        Attach(LocalView, Message.LocalClick);
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        var (server, local) = (parameters.Get<Dictionary<string, object?>>() ?? [], parameters.Get<Dictionary<string, object?>>(1) ?? []);
        var account = StaticType.Server.Instance<BackendAPI>();
        if (account is not null)
            HardIcons.ForEach(icon => icon.Show(ReferenceType.Resources.GetRef<ReferenceIcon>(account.HardCurrency)?.GetSprite()));
        ServerView.Set(server);
        LocalView.Set(local);
        // Money says nothing: whoever has less of it may have got something for it.
        var lead = LevelOf(server).CompareTo(LevelOf(local));
        var isAhead = lead > 0 || lead == 0 && account is { IsAhead: true };
        ServerView.Mark?.Active = isAhead;
        LocalView.Mark?.Active = !isAhead;
    }

    protected override void AfterHide(object?[] parameters)
    {
        base.AfterHide(parameters);
        StaticType.Server.Instance<BackendAPI>()?.AskAgain();
    }

    static long LevelOf(Dictionary<string, object?> game) => game.GetValueOrDefault("level") as long? ?? 0;

    void Attach(DataView view, Message answer)
    {
        view.Attach();
        view.OnClick = () =>
        {
            StaticType.UI.Reaction(answer);
            // Whoever takes the server's game is on the loading screen by now, and the base page comes when all of it is there.
            if (UI?.CurrentPage == Page.ServerData)
                Close(-1);
        };
    }
}
