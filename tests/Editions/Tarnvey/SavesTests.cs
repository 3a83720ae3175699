/*
 * Checks that the edition opens older saves, survives damaged ones and takes over whole profiles.
 * OldSave, DamagedSave and WholeCopy do the work and are handed the edition.
 */
namespace Fairground.Tarnvey.Tests;

public sealed class SavesTests
{
    [Fact]
    public void Old_saves_open_with_all_that_was_in_them() => OldSave.Check(static () => new Tarnvey());

    [Fact]
    public void Damage_costs_nothing_but_what_was_damaged() => DamagedSave.Check(static () => new Tarnvey());

    [Fact]
    public void What_was_bought_and_set_is_there_too_though_no_table_holds_it()
    {
        using var save = new OldSave(static () => new Tarnvey(), "three matches");
        var profile = StaticType.Profile.Instance<Profile>()!;
        Assert.Equal((124_860, 1_006_196), (profile.Credits, profile.Expa));
        WeaponSlot[] places = [WeaponSlot.Primary, WeaponSlot.Secondary, WeaponSlot.Helmet];
        // Read through the profile, in the order of places: rifle, pistol, hat.
        Assert.Equal([201, 102, 303], places.Select(profile.GetWeaponIdInSlot));
        Assert.Equal(135, StaticType.Options.Instance<IOptions>()!.GetValue(OptionType.MouseSensitivity), 0.1f);
    }

    /// <summary>
    /// Taking over a profile must count as one piece of news, not one per value.
    /// </summary>
    [Fact]
    public void Whoever_takes_over_a_whole_profile_neednt_tell_anybody() => Assert.Equal(1, WholeCopy.CountNewsOf(new Tarnvey()));
}
