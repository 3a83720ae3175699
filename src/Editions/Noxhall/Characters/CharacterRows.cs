namespace Fairground.Noxhall;

/// <summary>Somebody's name, face and cards. Whoever shows it fills it. No game uses it yet.</summary>
public sealed class ItemCharacterViewNoxhall : UIBase, IUIItem
{
    public Label? NameText { get; set; }

    public Label? RecruitsAmountText { get; set; }

    public Image? Icon { get; set; }

    public int ID { get; set; } = -1;

    public UIItemType ItemType => UIItemType.ItemCharacterView;

    public void Initialize(params object?[] parameters) { }

    public void DestroySelf() => Object.Destroy();
}

/// <summary>What somebody carries. Whoever shows it fills it. No game uses it yet.</summary>
public sealed class ItemEquipmentNoxhall : UIBase, IUIItem
{
    public Image? Icon { get; set; }

    public Button? Button { get; set; }

    public Label? CaptionText { get; set; }

    public Label? Amount { get; set; }

    public int ID { get; set; } = -1;

    public UIItemType ItemType => UIItemType.ItemEquipmentIcon;

    public void Initialize(params object?[] parameters) { }

    public void DestroySelf() => this.Destroy();

    protected override void OnStart() => Button?.OnPress(static () => { });
}
