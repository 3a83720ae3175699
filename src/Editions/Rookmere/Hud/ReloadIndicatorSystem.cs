namespace Fairground.Rookmere;

/// <summary>Shows how soon the player can fire again, when that takes a while.</summary>
public sealed class ReloadIndicatorSystem : Component
{
    /// <summary>Of fast guns it would only flicker.</summary>
    const float ShortestWait = 0.5f;

    public BarGauge? WeaponImage { get; set; }

    /// <summary>For the lower edge of the weapon's card.</summary>
    public static SceneObject Bar()
    {
        var gauge = new BarGauge { Track = BattleLooks.Track, Fill = BattleLooks.Fill(Color.Hex(0xFFC52E)), Glides = false };
        var bar = new SceneObject("Ready") { gauge }.Size(180, 20).At(Spot.Bottom);
        return new SceneObject { new ReloadIndicatorSystem { WeaponImage = gauge }, bar }.At(Spot.Bottom, 0, -4);
    }

    protected override void OnLateUpdate()
    {
        var ready = Ready(GameComponent.CurrentUnit?.Weapon()?.Item);
        WeaponImage?.Object.Active = ready < 1;
        WeaponImage?.Value = ready;
    }

    static float Ready(InventoryItemComponent? item) => item switch
    {
        WeaponComponent { Ammo: 0, AmmoReserve: > 0, Reloading: > 0, WeaponConfig: { } gun } empty => 1 - empty.Reloading / gun.ReloadTime,
        GrenadeComponent { Ammo: 0, AmmoReserve: > 0, Reloading: > 0, GrenadeConfig: { } thing } empty =>
            1 - empty.Reloading / thing.ReloadTime,
        { ItemConfig: { Cooldown: >= ShortestWait } design } => 1 - item.Cooldown / design.Cooldown,
        _ => 1,
    };
}
