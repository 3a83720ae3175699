/*
 * Shows the heroes group by group as cells and sells a random one of those still missing in the
 * present group. Initialize and each turn of the group go through UpdateData, which makes missing
 * cells, shows those of the group and works out what can be bought. GetRandomSkin lets a light run
 * over that choice and hands Take to the draw, and Take pays through Buy. The list of what can be
 * bought has to be refreshed before the button, which goes by its count.
 */
namespace Fairground.Valdren;

/// <summary>A group of heroes and the key of its name.</summary>
public sealed record EnamNames(SkinGroupValdren Group, string Name = "");

/// <summary>All heroes, one group at a time. Chance sells one of those that the player hasn't got.</summary>
public sealed class ItemUnitListInfo : UIBase, IUIItem
{
    /// <summary>
    /// By ReferenceId. Show adds the cells and nothing takes them out again: a turn to another
    /// group only switches them on and off.
    /// </summary>
    readonly Dictionary<string, ItemLevelSkin> skins = [];
    readonly List<DataUnitValdren> availableToBuy = [];
    /// <summary>
    /// It is -1 until the first UpdateData. Group is null so long, and a change in the collection
    /// then leaves availableToBuy alone.
    /// </summary>
    int currentGroup = -1;
    /// <summary>
    /// Not null doesn't yet mean that a draw runs: GetRandomSkin may stop one and return without
    /// clearing this, so UpdateUnlockButton asks for IsRunning as well.
    /// </summary>
    Routine? draw;

    public List<EnamNames> AvailableGroups { get; init; } = [];

    /// <summary>After the last group comes the first.</summary>
    public bool LoopGroupSwitcher { get; set; } = true;

    public Label? SkinGroupName { get; set; }

    public Button? PreGroupButton { get; set; }

    public Button? NextGroupButton { get; set; }

    public RectTransform? SkinsPlacer { get; set; }

    public Button? GetRandomSkinButton { get; set; }

    public Label? RandomSkinCostAmount { get; set; }

    public ReferenceGetter GetFreeCoinAction { get; init; } = Records.FreeGold;

    public Label? FreeGoldAmountText { get; set; }

    public ReferenceGetter GoldCoinsResource { get; init; } = CommonRecords.Gold;

    /// <summary>They go with the last hero.</summary>
    public List<Button> ForWhoeverIsLeft { get; init; } = [];

    /// <summary>They rest while a hero is drawn.</summary>
    public List<Button> LockButtons { get; init; } = [];

    public UIItemType ItemType => UIItemType.ItemUnitListInfo;

    static DataUnitsValdren? Units => Records.Heroes.Data;

    SkinGroupValdren? Group => AvailableGroups.ElementAtOrDefault(currentGroup)?.Group;

    protected override void Init()
    {
        base.Init();
        PreGroupButton?.OnPress(OnPreGroup);
        NextGroupButton?.OnPress(OnNextGroup);
        GetRandomSkinButton?.OnPress(GetRandomSkin);
        if (Units is { } units)
            Listen(units.OnChangedCollection, UpdateAvailability);
        // Gold changes only what he can afford, so availableToBuy needn't be filled again.
        if (GoldCoinsResource.Data is { } gold)
            Listen(gold.OnChangedItem, UpdateUnlockButton);
    }

    // Whoever leaves in the middle of a draw has paid nothing yet.
    protected override void OnDisable()
    {
        draw?.Stop();
        draw = null;
        // A stopped draw doesn't get as far as Take, so the locks have to come off here.
        LockElements(false);
        UpdateUnlockButton();
    }

    // Not while he looks: what he has just bought would jump away from under his finger.
    protected override void OnEnable()
    {
        base.OnEnable();
        UpdateItemsOrders();
    }

    public void Initialize(params object?[] parameters)
    {
        UpdateData();
        UpdateItemsOrders();
    }

    /// <summary>Those that he has come first.</summary>
    public void UpdateItemsOrders()
    {
        if (Units is not { } units)
            return;
        // The sort is stable, so ItemsSorted decides among equals: of A, B and C, with only B and
        // C bought, B gets 0, C gets 1 and A gets 2. Heroes of hidden groups are counted too, and
        // those without a cell are passed over.
        foreach (var (place, unit) in units.ItemsSorted.OfType<DataUnitValdren>().OrderByDescending(static unit => unit.Bought).Index())
            skins.GetValueOrDefault(unit.ReferenceId)?.Object.SiblingIndex = place;
    }

    public void DestroySelf() => Object.Destroy();

    public void UpdateData()
    {
        currentGroup = Math.Max(0, currentGroup);
        UpdateAvailability();
        if (GetFreeCoinAction.GetRef<ReferenceActionADS>() is { } offer && Payer is { } payer)
            FreeGoldAmountText?.Text = offer.Reward.GetAmountString(payer);
        if (AvailableGroups.ElementAtOrDefault(currentGroup) is { } group)
            SkinGroupName?.ShowKey(group.Name);
        foreach (var unit in Units?.Items.OfType<DataUnitValdren>() ?? [])
            Show(unit);
    }

    void UpdateAvailability()
    {
        UpdateAvailableToBuy();
        UpdateUnlockButton();
    }

    void Show(DataUnitValdren unit)
    {
        if (!skins.TryGetValue(unit.ReferenceId, out var cell))
        {
            // Without a cell the hero is left out for now; the next UpdateData tries again.
            if (UIItemType.ItemLevelSkin.Create<ItemLevelSkin>(SkinsPlacer?.Object, unit) is not { } made)
                return;
            skins[unit.ReferenceId] = cell = made;
        }
        cell.Object.Active = Group is null || unit.Reference?.Group == Group;
        if (unit.Current)
            cell.Select();
    }

    void UpdateAvailableToBuy()
    {
        if (Group is not { } group)
            return;
        availableToBuy.Clear();
        availableToBuy.AddRange(Units?.Items.OfType<DataUnitValdren>().Where(unit => !unit.Bought && unit.Reference?.Group == group) ?? []);
    }

    void UpdateUnlockButton()
    {
        // Without a price or a payer the buttons and the text stay as they were.
        if (Units?.Reference?.Price is not { } price || Payer is not { } payer)
            return;
        // Gone when nobody in this group is left to buy; merely switched off, further down, while
        // a draw runs or the price can't be paid.
        GetRandomSkinButton?.Object.Active = availableToBuy.Count > 0;
        // Whoever has all heroes needs neither luck nor gold.
        var isAnybodyLeft = Units.Items.OfType<DataUnitValdren>().Any(static unit => !unit.Bought);
        foreach (var button in ForWhoeverIsLeft)
            button.Object.Active = isAnybodyLeft;
        GetRandomSkinButton?.Interactable = availableToBuy.Count > 0 && draw is not { IsRunning: true } && price.Check(payer);
        RandomSkinCostAmount?.Text = price.GetAmountString(payer);
    }

    void OnNextGroup() => Turn(1);

    void OnPreGroup() => Turn(-1);

    void Turn(int step)
    {
        // With three groups, a step on from 2 gives 3, and (3 + 3) % 3 is 0; a step back from 0
        // gives -1, and (-1 + 3) % 3 is 2. The count is added first because % keeps the minus
        // sign. Without LoopGroupSwitcher the group stays where it is at either end.
        var next = currentGroup + step;
        if (next >= 0 && next < AvailableGroups.Count)
            currentGroup = next;
        else if (LoopGroupSwitcher && AvailableGroups.Count > 0)
            currentGroup = (next + AvailableGroups.Count) % AvailableGroups.Count;
        UpdateData();
    }

    void GetRandomSkin()
    {
        // Whoever has left before the button has sprung back buys nothing.
        if (!Object.IsActive || DoubleClick.IsSecond())
            return;
        // Nothing is left to chance with a single hero: he is bought at once, without locks or
        // light.
        if (availableToBuy.Count == 1)
        {
            Buy(availableToBuy[0]);
            return;
        }
        draw?.Stop();
        if (availableToBuy.Count == 0)
            return;
        LockElements(true);
        // A copy: what is bought leaves the list.
        draw = Run(RandomDraw.Run<DataUnitValdren>([.. availableToBuy], Light, Tick, Take));
        // Only after draw is set, because that is what switches the button off.
        UpdateUnlockButton();
    }

    void Light(DataUnitValdren unit, bool isLit) => skins.GetValueOrDefault(unit.ReferenceId)?.SetSpinImage(isLit);

    static void Tick() => Sounds?.Play(SoundId.SliderTick, default);

    void Take(DataUnitValdren unit)
    {
        // Cleared before Buy, whose UpdateData works out the button again and must not find this
        // draw there.
        draw = null;
        LockElements(false);
        Buy(unit);
    }

    /// <summary>
    /// Pay comes last in the condition, so it isn't asked for a hero who is already bought. Without
    /// Units its result is null, which counts as a refusal like false.
    /// </summary>
    void Buy(DataUnitValdren unit)
    {
        // The store may have sold him while the light still ran.
        if (unit.Bought || Payer is not { } payer || Units?.Pay(payer, unit) != true)
            return;
        Log.Told($"Buy Complete {unit.ReferenceId}", this);
        UpdateData();
        Sounds?.Play(SoundId.Reward, default);
        Analytics?.SendEvent("buy_randomSkin", new()
        {
            ["id"] = unit.ReferenceId,
            ["price"] = Units.Reference?.Price.GetAmount(payer),
        });
    }

    /// <summary>
    /// Switches the buttons on whatever other rules they have, so UpdateUnlockButton has to come
    /// later, in case the buying button is among them.
    /// </summary>
    void LockElements(bool isLocked) => LockButtons.ForEach(button => button.Interactable = !isLocked);
}
