namespace Fairground.Rookmere;

/// <summary>Gives everybody who takes part a label over his head, and an arrow while he is out of sight.</summary>
public sealed class PanelContextPlayers : BattlePanelBase
{
    readonly Dictionary<PlayerPellix, ItemContextPlayer?> items = [];
    readonly List<ItemContextPlayer> labels = [], placed = [];

    protected override string Title => $"[PanelContextPlayers] {Name}";

    protected override void OnStart()
    {
        base.OnStart();
        foreach (var unit in UnitComponent.Items.ToArray())
        {
            if (unit.Get<PlayerPellix>() is { Inited: true } player)
                CreateContext(player);
        }
    }

    public override void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.Connected && parameters.Get<PlayerPellix>() is { } newcomer)
            CreateContext(newcomer);
        else if (message == Message.Disconnected && parameters.Get<PlayerPellix>() is { } gone && items.Remove(gone, out var label)
            && label is not null)
        {
            labels.Remove(label);
            label.DestroySelf();
        }
    }

    protected override void OnLateUpdate()
    {
        placed.Clear();
        foreach (var label in labels)
        {
            label.Follow(placed);
            placed.Add(label);
        }
    }

    void CreateContext(PlayerPellix player)
    {
        if (player.Team is TeamColors.Police or TeamColors.Gang || items.ContainsKey(player))
            return;
        var label = UIItemType.ItemContextPlayer.Create(Object, player) as ItemContextPlayer;
        items.Add(player, label);
        // The own one stays where it is, and others give way to it.
        if (label is not null)
            labels.Insert(player.IsMine ? 0 : labels.Count, label);
        if (!player.IsMine)
            UIItemType.ItemContextPlayerArrow.Create(Object, player);
    }
}
