namespace Fairground.Rookmere;

/// <summary>What things and people let hear by themselves.</summary>
static class Voices
{
    /// <param name="itemId">That of its design.</param>
    public static SoundSettingsSimple OfWeapon(string itemId) => Make(
        (EffectTarget.Shot, WeaponKind.Of(itemId).Shot),
        (EffectTarget.Reloading, Tones.Reload),
        (EffectTarget.Dry, Tones.Dry),
        (EffectTarget.Hit, Tones.Hit));

    public static SoundSettingsSimple OfUnit() =>
        Make(
            (EffectTarget.Hit, Tones.Hit), (EffectTarget.WaterHit, Tones.Splash), (EffectTarget.FireHit, Tones.Hit),
            (EffectTarget.Step, Tones.Step));

    /// <summary>Of planters, lamps and stalls.</summary>
    public static SoundSettingsSimple OfBreakable() => Make((EffectTarget.Destroy, Tones.Smash), (EffectTarget.Hit, Tones.Hit));

    /// <summary>Of what is thrown: grenades burst, bottles break.</summary>
    public static SoundSettingsSimple OfThrown() => Make((EffectTarget.Destroy, Tones.Blast), (EffectTarget.Shot, Tones.Smash));

    /// <summary>Of the page that shows how he grows.</summary>
    public static SoundSettingsSimple OfExperience() => Make((EffectTarget.Hit, Tones.Growth));

    static SoundSettingsSimple Make(params (EffectTarget Occasion, int Sound)[] sounds)
    {
        var voice = new SoundSettingsSimple();
        voice.Selectors.AddRange(sounds.Select(sound =>
            new SoundPositioner { Target = sound.Occasion, RandomSounds = [sound.Sound], Offset = 0.03f }));
        return voice;
    }
}
