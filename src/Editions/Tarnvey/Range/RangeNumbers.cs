/*
 * Keeps the score at the range and writes it to labels, any of which may be missing. Messages from
 * the UI drive it: a hit raises the counts and shows its damage, and a change of weapon or cage
 * renews the rifle and its rounds. OnUpdate does nothing but fade the damage.
 */
namespace Fairground.Tarnvey;

/// <summary>What is loaded, whom one has hit, and how much it has hurt.</summary>
public sealed class RangeNumbers : BehaviourBase, ISubscriber
{
    const float SecondsToFade = 0.9f;

    int hits, heads;
    /// <summary>
    /// Minus infinity means no hit yet: the time since is then infinite, and the damage stays
    /// invisible.
    /// </summary>
    double hitAt = double.NegativeInfinity;

    public Label? Hits { get; set; }

    public Label? Rifle { get; set; }

    public Label? Rounds { get; set; }

    public Label? Damage { get; set; }

    [NotAuthored]
    public string Description { get => Name; set => Object.Name = value; }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.Hit)
            Count(parameters.Get<float>(), parameters.Get<ColliderType>() == ColliderType.Head);
        else if (message == Message.WeaponChase)
            Show(parameters.Get<IWeaponBehaviour>());
        else if (message == Message.ParameterChanged && parameters.Get<SettingName>() == SettingName.Cage)
            Rounds?.Text = $"{parameters.Get<float>()} / {parameters.Get<float>(1)}";
    }

    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        // The rifle already in hand is shown at once, without waiting for a change.
        Show(GameManager?.Current?.WeaponSwitcher?.CurrentWeapon);
        ShowHits();
    }

    protected override void OnUpdate()
    {
        // Falls from 1 to 0 in 0.9 seconds. Doubled and clamped, it keeps full colour for the
        // first half: after 0.675 seconds it is 0.25, and alpha is 0.5.
        var left = 1 - (float)(Time.Now - hitAt) / SecondsToFade;
        Damage?.Tint = Damage.Tint.WithAlpha(Math.Clamp(2 * left, 0, 1));
    }

    void Count(float damage, bool isHead)
    {
        (hits, heads, hitAt) = (hits + 1, heads + (isHead ? 1 : 0), Time.Now);
        Damage?.Text = $"{damage:0}";
        Damage?.Tint = isHead ? Theme.Gold : Color.White;
        ShowHits();
    }

    void ShowHits() => Hits?.Text = string.Format("range_hits".Translate(), hits, heads);

    void Show(IWeaponBehaviour? weapon)
    {
        Rifle?.Text = weapon?.WeaponData?.Name ?? "";
        if (weapon?.SettingsContainer is { } numbers)
            Rounds?.Text = $"{numbers.GetSetting(SettingName.Cage).Current} / {numbers.GetSetting(SettingName.Ammunition).Current}";
    }
}
