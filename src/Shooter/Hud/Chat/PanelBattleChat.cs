namespace Fairground.Shooter;

/// <summary>Who has hit whom, who comes and who goes: the latest news of a match, each for some seconds.</summary>
public sealed class PanelBattleChat : UIBase, ISubscriber
{
    // The newest first.
    readonly List<(IUIItem Item, double Until)> items = [];

    public int MaxItems { get; set; } = 4;

    /// <summary>Seconds that each stays.</summary>
    public float LifeTime { get; set; } = 6;

    /// <summary>Where the rows go, if not into the panel itself.</summary>
    public SceneObject? Root { get; set; }

    [NotAuthored]
    public string Description { get => $"[CapturingPanel] {Name}"; set => Object.Name = value; }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message != Message.BattleMessageRequest)
            return;
        var texts = parameters.OfType<string>().Concat(["", "", "", ""]).Take(4).ToArray();
        AddNewItem(texts[0], texts[1], texts[2], parameters.Int(), parameters.Get<bool>(), texts[3]);
    }

    /// <param name="sprite">The path of the weapon's picture.</param>
    public void AddNewItem(string performer, string victim, string action, int team, bool headshot, string sprite)
    {
        var weapon = ResourcesLoader?.Load<Picture>(sprite);
        if (UIItemType.ItemBattleChat.Create(Root ?? Object, performer, victim, action, team, weapon, headshot) is { } item)
            AddNewItem(item);
    }

    public void AddNewItem(IUIItem item)
    {
        Log.Told($"{Name} AddNewItem! ", this);
        items.Insert(0, (item, Time.Now + LifeTime));
        if (items.Count > MaxItems)
            RemoveOldest();
    }

    protected override void OnStart() => this.Hear(StaticType.UI);

    /// <summary>News also grows old while another page hides it.</summary>
    protected override void OnUpdate()
    {
        while (items.Count > 0 && items[^1].Until <= Time.Now)
            RemoveOldest();
    }

    void RemoveOldest()
    {
        items[^1].Item.DestroySelf();
        items.RemoveAt(items.Count - 1);
    }
}
