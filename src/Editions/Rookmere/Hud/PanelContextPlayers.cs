namespace Fairground.Rookmere;

/// <summary>Gives everybody who takes part a label over his head, and an arrow while he is out of sight.</summary>
public sealed class PanelContextPlayers : BattlePanelBase
{
    const int FullArrows = 3;

    readonly Dictionary<PlayerPellix, ItemContextPlayer?> items = [];
    readonly List<ItemContextPlayer> labels = [], placed = [];
    readonly List<ItemContextPlayerArrow> arrows = [];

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
        FollowArrows();
    }

    // Nine of them would only confuse: those who are near are full, the others small, and all of them while a lesson leads elsewhere.
    void FollowArrows()
    {
        for (var i = arrows.Count - 1; i >= 0; i--)
        {
            if (arrows[i].IsLeaving || !arrows[i].Follow())
                arrows.RemoveAt(i);
        }
        var isLed = TutorialSystem.Goal is not null;
        foreach (var arrow in arrows)
        {
            var nearer = 0;
            foreach (var other in arrows)
                nearer += other.Distance < arrow.Distance ? 1 : 0;
            arrow.Stress(isFull: nearer < FullArrows && !isLed, isPale: isLed);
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
        if (!player.IsMine && UIItemType.ItemContextPlayerArrow.Create(Object, player) is ItemContextPlayerArrow arrow)
            arrows.Add(arrow);
    }
}
