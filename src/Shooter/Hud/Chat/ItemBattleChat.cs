namespace Fairground.Shooter;

/// <summary>One line of news: who, with what, and whom.</summary>
public sealed class ItemBattleChat : UIBase, IUIItem
{
    [NotAuthored]
    public int ID { get; set; }

    public Label? PerformerText { get; set; }

    public Label? ActionText { get; set; }

    public Label? VictimText { get; set; }

    /// <summary>Of the sides, by their numbers.</summary>
    public List<Color> Colors { get; } = [];

    public Image? HeadShotIcon { get; set; }

    public Image? WeaponIcon { get; set; }

    public UIItemType ItemType => UIItemType.ItemBattleChat;

    public void Initialize(object?[] parameters) => Init(0, parameters.Str() ?? "", parameters.Get<string>(1) ?? "",
        parameters.Get<string>(2) ?? "", parameters.Int(), parameters.Get<Picture>(), parameters.Get<bool>());

    public void Init(int index, string performer, string victim, string action, int team, Picture? weapon, bool isHeadShot)
    {
        Log.Told($"Init: {performer}; {victim}; {action}; {team}; {isHeadShot}", this);
        ID = index;
        // A hit says all with its picture. Who comes or goes does so without one.
        var isSaid = action is "label_connected" or "label_disconnected";
        WeaponIcon?.Picture = weapon;
        WeaponIcon?.Object.Active = weapon is not null && !isSaid;
        HeadShotIcon?.Object.Active = isHeadShot;
        ActionText?.Object.Active = isSaid;
        ActionText?.Text = $" {action.Translate().Color(Color.White)} ";
        PerformerText?.Text = Written(performer, team);
        VictimText?.Text = Written(victim, team == 0 ? 1 : 0);
    }

    public void DestroySelf() => Object.Destroy();

    // Players write their names themselves: what looks like a tag in them is none.
    string Written(string name, int team) =>
        name.Replace("<", "<\u200B").Color(Colors.Count > 0 ? Colors[Math.Clamp(team, 0, Colors.Count - 1)] : Color.White);
}
