namespace Fairground.Shooter;

/// <summary>How far the player has risen within the match, and what the next step takes.</summary>
public sealed class WindowBattleRankSystem : Window
{
    readonly Rows<IItemFrag> items = new();

    /// <summary>Where the marks go.</summary>
    public SceneObject? Grid { get; set; }

    public Label? Level { get; set; }

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        if (message == Message.FragUp)
            SetFrag(parameters.Int() - 1);
        // The player's account rises with the same word, and names its rank.
        else if (message == Message.RankUp && parameters.Get<int?>() is { } level)
            SetFrags(level, parameters.Get<int>(1));
        // By then the service has begun anew as well.
        else if (message == Message.LevelLoaded)
            DelayedAction(0, Begin);
    }

    protected override void Init()
    {
        base.Init();
        Begin();
    }

    void Begin()
    {
        if (this.IsAlive())
            SetFrags(0, StaticType.BattleRankSystem.Instance<IBattleRankSystem>()?.GetData() ?? 0);
    }

    void SetFrags(int level, int frags)
    {
        Level?.Says(() => $"{"iLevel".Translate()} {level}");
        items.Clear();
        items.Fill(UIItemType.ItemFrag, Grid, Enumerable.Range(0, frags));
    }

    void SetFrag(int index)
    {
        if (index >= items.Count)
            Log.Error($"{Name} to more frags! {items.Count}/{index}", this);
        else if (index >= 0)
            items[index].On(true);
    }
}
