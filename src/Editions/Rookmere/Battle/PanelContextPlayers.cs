/*
 * Creates the labels for players who are there at the start and for those who connect later, and
 * removes a label when its player disconnects. `items` remembers who has been dealt with,
 * whichever way he came.
 */
namespace Fairground.Rookmere;

/// <summary>Gives everybody who takes part a label over his head, and an arrow while he is out of sight.</summary>
public sealed class PanelContextPlayers : BattlePanelBase
{
    readonly Dictionary<PlayerPellix, IUIItem?> items = [];

    protected override string Title => $"[PanelContextPlayers] {Name}";

    protected override void OnStart()
    {
        base.OnStart();
        // Walks over a copy, so the loop holds even if the list of units changes meanwhile.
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
        else if (message == Message.Disconnected && parameters.Get<PlayerPellix>() is { } gone && items.Remove(gone, out var label))
            label?.DestroySelf();
    }

    void CreateContext(PlayerPellix player)
    {
        // Police and gang get no label. A player may be met both at the start and by message, and
        // adding him twice would throw.
        if (player.Team is TeamColors.Police or TeamColors.Gang || items.ContainsKey(player))
            return;
        // The player is entered even when no label could be made, so it is not tried again.
        items.Add(player, UIItemType.ItemContextPlayer.Create(Object, player));
        if (!player.IsMine)
            UIItemType.ItemContextPlayerArrow.Create(Object, player);
    }
}
