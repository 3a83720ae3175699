/*
 * Shows one player's name, rank, lives, armour and car. Initialize binds the label to a player and
 * his unit and shows the first state; after OnStart, signals refresh the part they concern if they
 * are about this unit or car. Follow places the label and has to be called again as things move,
 * with the labels to be avoided.
 */
using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>Floats over somebody: who he is, and how he is doing.</summary>
public sealed class ItemContextPlayer : UIBase, IUIItem
{
    /// <summary>Over the point above his head.</summary>
    const float Lift = 40, LiftOfCar = 60;

    /// <summary>Between two labels of which one had to move up.</summary>
    const float Gap = 4;

    PlayerPellix? player;
    UnitComponent? unit;
    CarComponent? car;
    string shownNick = "";

    public Label Nick { get; set; } = null!;

    public Label Count { get; set; } = null!;

    public BarGauge HealthBar { get; set; } = null!;

    public BarGauge ArmorBar { get; set; } = null!;

    public BarGauge CarHealthBar { get; set; } = null!;

    public Image? RankIcon { get; set; }

    public UIItemType ItemType => UIItemType.ItemContextPlayer;

    /// <summary>
    /// Scaled, because the player's own label is enlarged: a width of 134 counts as 167.5 at 1.25.
    /// </summary>
    Vector2 Size => Rect.Size * Transform.LocalScale.X;

    bool IsVan => unit is { IsInCar: true, CitWay: not null };

    public void Initialize(object?[] parameters)
    {
        if (parameters.Get<PlayerPellix>() is not { } group)
            return;
        (player, unit) = (group, group.Get<UnitComponent>());
        Object.Name = group.Object.Name;
        Nick.Tint = Color.Lerp(group.Color, Color.White, 0.35f);
        if (RankIcon is not null)
            RankIcon.Object.Active = (RankIcon.Picture = BadgeOf(group)) is not null;
        if (group.IsMine)
            Transform.LocalScale = new Vector3(1.25f);
        UpdateCount();
        // He may be sitting in a car already, and then no OnEnter comes for it.
        ShowCar(unit is { IsInCar: true } ? group.Get<TopDownPController>()?.Car : null);
        Follow([]);
    }

    static Picture? BadgeOf(PlayerPellix group) =>
        group.Rank is { Icon.Length: > 0 } rank ? ResourcesLoader?.Load<Picture>(rank.Icon) : null;

    public void DestroySelf() => Object.Destroy();

    protected override void OnStart()
    {
        Listen(UnitComponent.OnLivesChange, changed => { if (changed == unit) UpdateCount(); });
        Listen(CarComponent.OnEnter, (entered, driver) => { if (driver == unit) ShowCar(entered); });
        Listen(CarComponent.OnLeave, (_, driver) => { if (driver == unit) ShowCar(null); });
        Listen(CarComponent.OnDamage, (hit, _, _) => { if (hit == car) ShowCarLives(); });
    }

    /// <summary>Floats over him, and above those of these labels that it would meet.</summary>
    public void Follow(List<ItemContextPlayer> others)
    {
        if (player.Alive()?.Root is not { } root || MainCamera is not { } view)
            return;
        var nick = IsVan ? Nicknames.Van : player!.Nick;
        if (shownNick != nick)
            Nick.Text = shownNick = nick;
        // OutPos replaces the root's position unless it is zero, which is read as none.
        var point = unit is { OutPos: var thrown } && thrown != Vector3.Zero ? thrown : root.Position;
        var area = Object.Parent?.Rect?.Size ?? Vector2.Zero;
        var place = point.From3DToUI(view) * area + new Vector2(0, Lift + (car is not null && !IsVan ? LiftOfCar : 0));
        for (var i = 0; i < others.Count; i++)
        {
            if (!others[i].Meets(place, Size))
                continue;
            // Starts again from the first label, since the new place may meet one already passed.
            // It ends because the place only rises: over a label at 200 that is 90 high it becomes
            // 294.
            place.Y = others[i].Rect.AnchoredPosition.Y + others[i].Size.Y + Gap;
            i = -1;
        }
        if (Vector2.DistanceSquared(Rect.AnchoredPosition, place) > 0.01f)
            Rect.AnchoredPosition = place;
    }

    /// <summary>
    /// Places are bottom middles, so widths count by half and heights in full.
    /// </summary>
    bool Meets(Vector2 place, Vector2 size)
    {
        var apart = place - Rect.AnchoredPosition;
        return Object.IsActive && MathF.Abs(apart.X) < (size.X + Size.X) / 2 && apart.Y < Size.Y && apart.Y > -size.Y;
    }

    void UpdateCount()
    {
        if (unit is not { MaxLives: > 0 } fighter)
            return;
        // Returns before a zero is written. Meets passes over inactive labels, so others don't
        // make room for this one.
        if (fighter.Lives <= 0)
        {
            Object.Active = false;
            return;
        }
        // Rounded up, so that 0.3 lives read as 1.
        Count.Text = $"{MathF.Ceiling(fighter.Lives)} / {MathF.Ceiling(fighter.MaxLives)}";
        Fill(HealthBar, fighter.Lives / fighter.MaxLives, GradientSystem.Health);
        ArmorBar.Object.Active = fighter.Armor > 0;
        // Armour is measured against the most lives: 50 with 200 fills a quarter.
        Fill(ArmorBar, fighter.Armor / fighter.MaxLives, GradientSystem.Armor);
    }

    void ShowCar(CarComponent? entered)
    {
        // Set first, because ShowCarLives reads it.
        car = entered;
        CarHealthBar.Object.Active = car is not null;
        HealthBar.Object.Active = !IsVan;
        RankIcon?.Object.Active = !IsVan && RankIcon.Picture is not null;
        ShowCarLives();
    }

    void ShowCarLives()
    {
        if (car is { MaxLives: > 0 } driven)
            Fill(CarHealthBar, driven.Lives / driven.MaxLives, GradientSystem.CarHealth);
    }

    static void Fill(BarGauge bar, float part, Func<float, Color> colors)
    {
        bar.Value = part;
        bar.Fill = BattleLooks.Fill(colors(part));
    }
}
