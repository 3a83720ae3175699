using System.Numerics;
using static Fairground.Runtime.UIAnimationEvent;

namespace Fairground.Grovil;

/// <summary>Short notes of what has happened, up to three beside each other, and the banner of a new level.</summary>
public sealed class WindowPopups : WindowGrovil
{
    /// <summary>Where a note comes from, in three columns.</summary>
    static readonly Vector2[] positions = [new(-350, 100), new(-1020, 100), new(-1690, 100)];

    /// <summary>The height to which it glides, and how much lower it goes.</summary>
    const float Shown = -120, Farewell = -220;

    /// <summary>In upright windows there is no room beside the counters, which count what it tells of, and below them are hints.</summary>
    const float BelowHints = -890;

    readonly List<(UIBase Item, QeltView View)> items = [];
    int popupsHelper;

    public QeltView ViewLevelUp { get; set; } = null!;

    public Label TextLevelUp { get; set; } = null!;

    public Label ValueLevelUp { get; set; } = null!;

    /// <summary>Notes hang here.</summary>
    public SceneObject Notes { get; set; } = null!;

    /// <summary>In the shop, to which whoever buys returns, they hang below the shelves: above them is what he pays with.</summary>
    public SceneObject ShopNotes { get; set; } = null!;

    public int SoundPopup { get; set; } = -1;

    public int SoundLevelUp { get; set; } = -1;

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        if (message == Message.NewPopup)
            NewPopup(parameters);
        else if (message == Message.RankUp)
            ShowLevelUp();
    }

    protected override void Init()
    {
        base.Init();
        this.Hear(StaticType.RankSystem);
        foreach (var bed in Grovil.Slots.Beds)
        {
            Listen(bed.OnLocalIntervalModChanged, () => NewPopup(PopupType.Interval, bed));
            Listen(bed.OnLocalProfitsModChanged, () => NewPopup(PopupType.Profits, bed));
        }
    }

    void NewPopup(params object?[] parameters)
    {
        var isInShop = UI?.CurrentPage is Page.Shop or Page.PurchaseConfirm;
        var notes = isInShop ? ShopNotes : Notes;
        if (UIItemType.ItemPopup.Create<UIBase>(notes, parameters) is not { } item || item.Get<QeltView>() is not { } view)
            return;
        var place = positions[popupsHelper % positions.Length];
        item.Rect.AnchoredPosition = place;
        // Whoever stands in the same column gives way.
        foreach (var (other, its) in items)
        {
            if (other.Rect.AnchoredPosition.X == place.X)
                its.PlayAnimation(UIAnimationEvent.Close);
        }
        var height = Canvas.IsWide || isInShop ? Shown : BelowHints;
        view.GetSet(Custom1)?.SetValueForFirst(QeltAnimation.Type.Move, new Vector4(place.X, height, 0, 0));
        view.GetSet(UIAnimationEvent.Close)?.SetValueForFirst(QeltAnimation.Type.Move, new Vector4(place.X, height + Farewell, 0, 0));
        view.OnAnimationCompleted.Add(OnAnimationCompleted);
        view.PlayAnimation(Custom1);
        popupsHelper++;
        items.Add((item, view));
        Sounds?.Play(SoundPopup);
    }

    void OnAnimationCompleted(QeltView view, UIAnimationEvent completed)
    {
        if (completed is not (Custom1 or UIAnimationEvent.Close) || items.RemoveAll(item => item.View == view) == 0)
            return;
        view.Object.Destroy();
        if (items.Count == 0)
            popupsHelper = 0;
    }

    void ShowLevelUp()
    {
        if (RankSystem?.Current is not { } rank)
            return;
        TextLevelUp.Text = StaticType.Localization.Instance<ILocalization>()?.TryLocalize($"level_{rank.Level}", out var title) == true
            ? title
            : string.Format("stuff_level".Translate(), rank.Level);
        ValueLevelUp.Text = $"+{rank.Rewards.FirstOrDefault()?.GetAmount(Payer!)}";
        Sounds?.Play(SoundLevelUp);
        ViewLevelUp.PlayAnimation(Open);
        foreach (var gift in rank.Rewards)
            TellOfPlant(gift.ResourceId);
    }

    // It opens in the book, where nobody looks. One that was open has gone on to its next level.
    void TellOfPlant(string id)
    {
        if (Grovil.Plants.GetItem<DataPlant>(id) is { Level: 0, Reference: { } plant })
            NewPopup(PopupType.Plants, plant.Icon);
    }
}
