namespace Fairground.Runtime;

/// <summary>Lets whoever has played on two devices choose which of the two goes on.</summary>
public sealed class WindowServerData : Window
{
    public DataView ServerView { get; set; } = new();

    public DataView LocalView { get; set; } = new();

    protected override void Init()
    {
        base.Init();
        Attach(ServerView, Message.ServerClick);
        Attach(LocalView, Message.LocalClick);
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        ServerView.Set(parameters.Get<Dictionary<string, object?>>() ?? []);
        LocalView.Set(parameters.Get<Dictionary<string, object?>>(1) ?? []);
    }

    void Attach(DataView view, Message answer)
    {
        view.Attach();
        view.OnClick = () =>
        {
            StaticType.UI.Reaction(answer);
            Close(-1);
        };
    }
}
