/*
 * Shows the current rank as a level, a name, a bar and numbers, each only if its label or gauge
 * was set. UpdateInfo reads everything anew from the rank system and the login record; it runs at
 * the start, on a rank-up message and when the experience or login record changes. A merge message
 * changes no numbers here and only sends off a spark.
 */
using System.Numerics;

namespace Fairground.Fusemark;

/// <summary>The player's rank and his way to the next one. Every merge sends a spark there.</summary>
public sealed class ItemExperienceFusemark : UIBase, IUIItem, ISubscriber
{
    const float FlySeconds = 1;

    IRank? rank;

    public Label? UserLevelText { get; set; }

    public BarGauge? Slider { get; set; }

    public Label? UserName { get; set; }

    /// <summary>How much of the way to the next rank is done, in numbers.</summary>
    public Label? ExpText { get; set; }

    public UIItemType ItemType => UIItemType.ItemExperience;

    string ISubscriber.Description { get => "[ItemExpierence]"; set => Object.Name = value; }

    public void Initialize(params object?[] parameters) => Object.Name = parameters.Str() ?? "ItemExperience";

    public void DestroySelf() => Object.Destroy();

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.MergeUnit && Object.IsActive && parameters.Get<Transform>() is { } merged)
            PlayEffect(merged);
        else if (message == Message.RankUp)
            UpdateInfo();
    }

    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        this.Hear(StaticType.RankSystem);
        if (CommonRecords.Experience.Data is { } experience)
            Listen(experience.OnChangedItem, UpdateInfo);
        if (CommonRecords.Login.Data is { } login)
            Listen(login.OnChangedItem, UpdateInfo);
        UpdateInfo();
    }

    void UpdateInfo()
    {
        // Without a rank the level reads 1, the bar is empty and the numbers are blank.
        rank = RankSystem?.Current;
        UserLevelText?.Text = $"{rank?.Level ?? 1}";
        UserName?.Text = CommonRecords.Login.Data?.Value ?? "";
        Slider?.Value = rank?.Expa?.Percent ?? 0;
        // Counted from the start of this rank: with Min 100, Max 250 and Current 160 it reads "60
        // / 150".
        ExpText?.Text = rank?.Expa is { } way ? $"{way.Current - way.Min} / {way.Max - way.Min}" : "";
    }

    void PlayEffect(Transform merged)
    {
        if (Effects?.Play(FieldEffects.Experience, merged.Position, Quaternion.Identity) is not { } spark)
            return;
        // The target is worked out once, in the space of the spark's parent, so the spark won't
        // follow if this object moves during the flight.
        var target = spark.Object.Parent!.Transform.ToLocal(Transform.Position);
        spark.TweenPosition(null, target, FlySeconds, TweenMode.OneWay);
    }
}
