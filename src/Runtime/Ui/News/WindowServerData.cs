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
        if (StaticType.Server.Instance<BackendAPI>() is { } account)
            HardIcons.ForEach(icon => icon.Show(ReferenceType.Resources.GetRef<ReferenceIcon>(account.HardCurrency)?.GetSprite()));
        ServerView.Set(server);
        LocalView.Set(local);
        var lead = Lead(server, local);
        ServerView.Mark?.Active = lead > 0;
        LocalView.Mark?.Active = lead < 0;
    }

    /// <summary>Above 0 where the first game has come further. The first number in which they differ decides.</summary>
    static int Lead(Dictionary<string, object?> first, Dictionary<string, object?> second)
    {
        foreach (var (key, value) in first)
        {
            if (value is IComparable and not string && second.GetValueOrDefault(key) is { } other && other.GetType() == value.GetType()
                && Comparer<object>.Default.Compare(value, other) is var lead and not 0)
                return lead;
        }
        return 0;
    }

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
