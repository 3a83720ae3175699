namespace Fairground.Rookmere;

/// <summary>The table of towns in the menu: lets one be chosen, and leads from the menu's messages to their pages.</summary>
public sealed class MenuSystem : SceneSystem, ISubscriber
{
    [NotAuthored]
    public string Description { get => $"[MenuSystem] {Name}"; set => Object.Name = value; }

    public GameConfig GameConfig { get; set; } = Numbers.Game;

    public static float GetTownProgress(int town) => Preferences.Get($"TownProgress{town}", 0f);

    public static void SetTownProgress(int town, float progress) => Preferences.Set($"TownProgress{town}", progress);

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

    protected override void Join() { }

    protected override void OnStart() => this.Hear(StaticType.UI);
}
