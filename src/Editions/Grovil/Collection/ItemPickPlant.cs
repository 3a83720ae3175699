using System.Numerics;

namespace Fairground.Grovil;

/// <summary>
/// A plant of the collection. An open one stands before the pieces of its next level, a closed one lies under four lids,
/// of which each piece takes one away.
/// </summary>
public sealed class ItemPickPlant : UIBase, IUIItem
{
    const float Gap = 2;

    readonly List<Box> parts = [];
    DataPlant? dataPlant;
    DataSlotGrovil? dataSlot;
    Page page;

    public UIItemType ItemType { get; set; } = UIItemType.ItemPickPlant;

    public Button? Button { get; set; }

    /// <summary>The ground and the rim, in the colours of the level.</summary>
    public Box? Border { get; set; }

    public Image? Icon { get; set; }

    /// <summary>The place of a plant that doesn't exist yet.</summary>
    public SceneObject? FullLock { get; set; }

    /// <summary>The lids, by the piece that takes them away.</summary>
    public List<SceneObject> Locks { get; } = [];

    /// <summary>Lies under the lids until the first of them goes.</summary>
    public SceneObject? AllLocksBgr { get; set; }

    public RectTransform? BgrPartsParent { get; set; }

    public Box? ProfitBonus { get; set; }

    public Label? ProfitBonusText { get; set; }

    /// <summary>The ground below the number of pieces.</summary>
    public Box? Count { get; set; }

    public Label? CountText { get; set; }

    /// <summary>The piece that comes out of a box.</summary>
    public Image? DuplicateNotifier { get; set; }

    static ReferencePlants Design => Records.Grovil.Plants.Design;

    /// <summary>
    /// Takes a plant, or none, and its page; to choose it also the bed and the size of the card; and what a box had for it.
    /// </summary>
    public void Initialize(params object?[] parameters)
    {
        (page, dataPlant, dataSlot) = (parameters.Get<Page>(), parameters.Get<DataPlant>(), parameters.Get<DataSlotGrovil>());
        if (page == Page.PickPlant)
            Rect.SizeDelta = parameters.Get<Vector2>();
        if (dataPlant is null)
            return;
        if (dataPlant.Unlocked)
            Button?.OnPress(OnClick);
        if (parameters.Get<FoundPart>() is { } found)
        {
            Show(found.FormerLevel, found.FormerParts);
            Run(FindPart(found));
            return;
        }
        UpdateUI();
        if (page != Page.Crops)
            return;
        Listen(dataPlant.OnPartUnlocked, UpdateUI);
        Listen(dataPlant.OnLevelUp, UpdateUI);
    }

    public void UpdateUI() => Show(dataPlant!.Level, dataPlant.UnlockState);

    public void DestroySelf() => Object.Destroy();

    void OnClick()
    {
        if (page != Page.PickPlant || dataSlot is null)
            return;
        StaticType.UI.Reaction(Message.RequestPage, Page.Base);
        dataSlot.SetPlant(dataPlant!.ReferenceId, Payer!);
    }

    void Show(int level, long found)
    {
        var isOpen = level >= 0;
        var (count, have) = (DataPlant.PartsCountAt(level), BitOperations.PopCount((ulong)found));
        Icon.Show(PlantPictures.PathOf(dataPlant!.Reference!.Icon, level));
        Border?.Look = LookOf(Math.Max(0, level));
        FullLock?.Active = false;
        AllLocksBgr?.Active = !isOpen && found == 0;
        foreach (var (part, lid) in Locks.Index())
            lid.Active = !isOpen && !IsFound(part);
        CountText?.Text = have > 0 ? $"{have}/{count}" : "";
        Count?.Object.Active = have > 0;
        ProfitBonus?.Object.Active = level > 0;
        foreach (var badge in (Box?[])[Count, ProfitBonus])
            badge?.Look = new(Border!.Look.BorderColor) { Radius = float.MaxValue, Border = 3, BorderColor = Color.White };
        ProfitBonusText?.Text = level > 0
            ? $"+{(Design.PlantLevelsProfitBonuses[level] * 100.0).ToFormatNumberGrovil(3)}%"
            : "";
        // A plant that has just risen has all of its card for itself.
        BgrPartsParent?.Object.Active = isOpen && have > 0;
        MakeParts(isOpen ? count : 0);
        foreach (var (part, box) in parts.Index())
            box.Tint = IsFound(part) ? Design.PlantLevelsColors[level + 1] : Color.White.WithAlpha(0.35f);

        bool IsFound(int part) => (found >> part & 1) != 0;
    }

    /// <summary>The pieces lie in a square behind the plant.</summary>
    void MakeParts(int count)
    {
        if (parts.Count == count || BgrPartsParent is null)
            return;
        foreach (var part in parts)
            part.Object.Destroy();
        parts.Clear();
        var side = (int)MathF.Sqrt(count);
        var size = (BgrPartsParent.Width - Gap * (side + 1)) / Math.Max(1, side);
        for (var i = 0; i < count; i++)
        {
            var box = new Box { Look = new(Color.White) { Radius = 8 }, IsSolid = false };
            var part = new SceneObject($"Bgr_{i}") { box };
            BgrPartsParent.Object.Add(part);
            part.Rect!.SizeDelta = new(size);
            part.Rect.AnchoredPosition = new(
                ExtensionMethods.GetCenteredItemPos(side, i % side, size, Gap),
                ExtensionMethods.GetCenteredItemPos(side, i / side, size, Gap));
            parts.Add(box);
        }
    }

    static BoxLook LookOf(int level)
    {
        var (fill, rim) = (Design.PlantLevelsColors[level], Design.PlantLevelsColorsBorder[level]);
        return new(fill.Lighter(0.35f), fill)
        {
            Radius = 34,
            Border = 6,
            BorderColor = rim,
            Lip = 9,
            LipColor = rim.Lighter(-0.2f),
            Shadow = 10,
        };
    }

    // What was in a box. The player has it already: here he only sees it.

    IEnumerator<Wait> FindPart(FoundPart found)
    {
        var piece = DuplicateNotifier!.Transform;
        var isLid = found.FormerLevel < 0;
        var target = isLid ? Locks[found.Part].Transform : parts.ElementAtOrDefault(found.Part)?.Transform;
        piece.Object.Active = true;
        piece.Glide(new(0, Rect.Height / 2, 0), 0.3f, Ease.OutCubic);
        piece.Spin(0.6f, Ease.OutCubic);
        yield return Wait.Seconds(0.3f);
        piece.GlideTo(target ?? Transform, 0.3f, Ease.InCubic);
        yield return Wait.Seconds(0.3f);
        piece.Object.Active = false;
        if (isLid && !found.IsDuplicate)
        {
            target!.Object.MoveToFront();
            target.Glide(target.LocalPosition + Motions.Aside(100, 300), 0.2f, Ease.OutSine);
            target.Spin(0.2f, Ease.Linear);
            yield return Wait.Seconds(0.25f);
        }
        UpdateUI();
        StaticType.UI.Reaction(Message.PartFound, found.Plant, found.IsDuplicate);
    }
}
