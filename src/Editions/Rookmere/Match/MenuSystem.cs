namespace Fairground.Rookmere;

/// <summary>The table of towns in the menu: lets one be chosen, and leads from the menu's messages to their pages.</summary>
public sealed class MenuSystem : SceneSystem, ISubscriber
{
    [NotAuthored]
    public string Description { get => $"[MenuSystem] {Name}"; set => Object.Name = value; }

    public GameConfig GameConfig { get; set; } = Numbers.Game;

    public void Reaction(Message message, params object?[] parameters)
    {
        Page? page = message switch
        {
            Message.ToGlobalMap => Page.GlobalMap,
            Message.ToGarage => Page.Garage,
            Message.ToTownMap => Page.TownMap,
            Message.BackToMainMenu => Page.Base,
            _ => null,
        };
        if (page is { } next)
            StaticType.UI.Reaction(Message.RequestPage, next);
    }

    /// <summary>Kept for a town as a whole. No game uses it yet: its tasks tell how far one is.</summary>
    public static float GetTownProgress(int town) => Preferences.Get($"TownProgress{town}", 0f);

    /// <inheritdoc cref="GetTownProgress"/>
    public static void SetTownProgress(int town, float progress) => Preferences.Set($"TownProgress{town}", progress);

    protected override void Join()
    {
        TownComponent.OnAddEvent += AddTown;
        Hear(TownComponent.OnChoseTown, ChoseTown);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        TownComponent.OnAddEvent -= AddTown;
    }

    // What one can't play in yet is grey.
    void AddTown(TownComponent marker)
    {
        if (GameConfig.TownAt(marker.Number) is not { } town)
            return;
        marker.Shade(town.IsOpen ? Color.White : new Color(0.5f, 0.5f, 0.5f));
        if (marker.Number == GameConfig.CurrentTown)
            marker.Throb();
    }

    void ChoseTown(int number)
    {
        if (number == GameConfig.CurrentTown)
            return;
        foreach (var marker in TownComponent.Items)
        {
            marker.Rest();
            if (marker.Number == number)
                marker.Throb();
        }
        GameConfig.CurrentTown = number;
    }

    protected override void OnStart() => this.Hear(StaticType.UI);
}
