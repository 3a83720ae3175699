namespace Fairground.Rookmere;

/// <summary>Shows what works on the player for a while, each with the time that is left.</summary>
public sealed class PanelBonuses : BattlePanelBase
{
    readonly Dictionary<TimeBonusLogic, IUIItem?> items = [];
    PlayerPellix? owner;

    protected override string Title => $"[PanelBonuses] {Name}";

    public override void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.BattleInformation && parameters.Get<TimeBonusLogic>() is { } bonus)
            DrawBonus(bonus, parameters.Get<PlayerPellix>());
        else if (message == Message.Disconnected && parameters.Get<PlayerPellix>() == owner)
            Clear();
    }

    // A leader who comes back has none of them.
    void Clear()
    {
        foreach (var item in items.Values)
            item?.DestroySelf();
        items.Clear();
    }

    void DrawBonus(TimeBonusLogic bonus, PlayerPellix? player)
    {
        owner = player;
        if (items.TryGetValue(bonus, out var item))
            item?.Initialize([bonus]);
        else
            items.Add(bonus, UIItemType.ItemTimeBonus.Create(Object, bonus));
    }
}

/// <summary>One of them.</summary>
public sealed class ItemTimeBonus : UIBase, IUIItem
{
    Routine? countdown;

    public Image Icon { get; set; } = null!;

    public Label Text { get; set; } = null!;

    [NotAuthored]
    public TimeBonusLogic? TimeBonus { get; private set; }

    public UIItemType ItemType => UIItemType.ItemTimeBonus;

    public void Initialize(object?[] parameters)
    {
        if (TimeBonus is null || Icon.Picture is null)
        {
            TimeBonus = parameters.Get<TimeBonusLogic>();
            Icon.Picture = TimeBonus?.Sprite;
            Object.Name += TimeBonus?.Type;
        }
        Object.Active = Icon.Picture is not null;
        countdown?.Stop();
        // Whoever has won still picks up things behind his results, where nobody sees this.
        if (Object.IsActive)
            countdown = Run(Count(TimeBonus!));
    }

    public void DestroySelf() => Object.Destroy();

    IEnumerator<Wait> Count(TimeBonusLogic bonus)
    {
        // It is set when the bonus begins, which may be later in this frame.
        var left = MathF.Max(bonus.Timer, bonus.Duration);
        while (left > 0)
        {
            Text.Text = left.ToTime();
            yield return Wait.Seconds(1);
            left = bonus.Timer;
        }
        Object.Active = false;
    }
}
