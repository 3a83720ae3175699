/*
 * Redraws everything in Show, which runs at the start, when the weapon changes and when the Cage
 * setting changes. The bullets come from outside through the list, and their number decides
 * between pictures and figures.
 */
namespace Fairground.Tarnvey;

/// <summary>The weapon in the player's hands, and its magazine as one counts it: bullet by bullet.</summary>
public sealed class Magazine : BehaviourBase, ISubscriber
{
    static readonly Color spent = Theme.Dark.WithAlpha(0.5f);

    public Image? Weapon { get; set; }

    public List<Image> Bullets { get; } = [];

    /// <summary>In figures, for magazines that hold more.</summary>
    public Label? Loaded { get; set; }

    [NotAuthored]
    public string Description { get => $"[Magazine] {Name}"; set => Object.Name = value; }

    static IWeaponBehaviour? Held => GameManager?.Current?.WeaponSwitcher?.CurrentWeapon;

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.WeaponChase && parameters.Get<IWeaponBehaviour>() is { } weapon)
            Show(weapon);
        else if (message == Message.ParameterChanged && parameters.Get<SettingName>() == SettingName.Cage)
            Show(Held);
    }

    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        Weapon?.Object.Active = false;
        Show(Held);
    }

    void Show(IWeaponBehaviour? weapon)
    {
        // Without a weapon, or with one that has no Cage, the last picture stays as it was.
        if (weapon?.SettingsContainer?.GetSetting(SettingName.Cage) is not { } cage)
            return;
        Weapon?.Picture = WeaponPictures.Of(weapon);
        Weapon?.Object.Active = true;
        // With 8 pictures, a Max of 5 and a Current of 3, the first five show, three white and two
        // spent. A Max of 9 hides them all and shows the figures.
        var isCounted = cage.Max <= Bullets.Count;
        foreach (var (place, bullet) in Bullets.Index())
        {
            bullet.Object.Active = isCounted && place < cage.Max;
            bullet.Tint = place < cage.Current ? Color.White : spent;
        }
        Loaded?.Object.Active = !isCounted;
        Loaded?.Text = $"{cage.Current} /";
        var reserve = weapon.SettingsContainer.GetSetting(SettingName.Ammunition);
        // Passed on by hand, so that the reserve is also right after a change of weapon.
        Get<PlayerParameter>()?.Reaction(Message.ParameterChanged, SettingName.Cage, cage.Current, reserve.Current);
        // A blade has neither, and some things never run out.
        Get<PlayerParameter>()?.ValueMax?.Object.Active = reserve.Max >= 1;
        Loaded?.Object.Parent?.Active = cage.Max >= 1;
    }
}
