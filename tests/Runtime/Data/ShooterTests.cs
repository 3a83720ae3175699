/*
 * Checks how the shooter's profile and its single values are stored, and how messages change them.
 * Start builds a new Profile in a new scene object, so what is read after Restart has come from
 * storage and not from the old object. Restart kills the game and sets the version before the new
 * profile is added, since the profile compares versions as it starts.
 */
namespace Fairground.Runtime.Tests;

public sealed class ShooterTests : IDisposable
{
    readonly TestGame game = new();
    Profile profile = null!;

    public ShooterTests() => Start();

    public void Dispose() => game.Dispose();

    void Start()
    {
        profile = new Profile();
        game.Add(new SceneObject("shooter") { new UIMain { PathToLoading = "" }, new DevelopmentInfo(), profile });
        game.Frames(1);
    }

    void Restart(string version = "1.0.0")
    {
        game.Restart(kill: true);
        Platform.Version = version;
        Start();
    }

    [Fact]
    public void Values_are_kept_under_the_names_of_their_chains()
    {
        // The name is built from the outer key, its value and the inner key, here _Slot_0_Weapon.
        // Loading returns the inner default of -1 and stores it as well.
        Assert.Equal(-1, new SaveInt(SaveKey.Slot).SetDepth(new SaveInt(SaveKey.Weapon, -1)).Load());
        Assert.True(Saves.Contains("_Slot_0_Weapon"));
        new SaveFloat(SaveKey.ItemOption, 4).SetDepth(new SaveFloat(SaveKey.OptionValue, 0.5f)).Save();
        Assert.Equal(0.5f, Preferences.Get("_ItemOption_4_OptionValue", 0f));
    }

    [Fact]
    public void The_first_default_of_a_key_is_everybodys()
    {
        // The first Get settles the default at 5, so the 7 of the second counts for nothing. Only
        // Set changes the value.
        Assert.Equal((5, 5), (Saves.Get(SaveKey.Unit, 5), Saves.Get(SaveKey.Unit, 7)));
        Saves.Set(SaveKey.Unit, 9);
        Assert.Equal(9, Saves.Get(SaveKey.Unit, 5));
    }

    [Fact]
    public void A_file_brings_the_values_back()
    {
        var parameter = new SaveFloat(SaveKey.OptionValue, 0.5f);
        parameter.Save();
        JSONSaves.Save();
        // The 2 is there to be overwritten: 0.5 afterwards can only come from the file, as the
        // default asked for is 1.
        Saves.Set(SaveKey.OptionValue, 2f);
        JSONSaves.Load();
        Assert.Equal(0.5f, Saves.Get(SaveKey.OptionValue, 1f));
    }

    [Fact]
    public void A_new_version_forgets_the_shooter_and_nobody_else()
    {
        // This start settles the version at 1.0.0, so that the next one, with the same version, is
        // no change.
        Restart();
        Preferences.Set("Experience", 70);
        profile.AddExpa(5);
        profile.SetItemIdToSlot(CustomizeType.Head, 12);
        Restart();
        Assert.Equal((1_000_005, 12), (profile.Expa, profile.GetWeaponIdInSlot(WeaponSlot.Helmet)));
        Assert.True(profile.ItemUsed(12));
        Restart("2.0.0");
        // A new version puts experience back to its opening 1,000,000 and empties the slot, while
        // the preference written directly keeps its 70.
        Assert.Equal((1_000_000, 0), (profile.Expa, profile.GetWeaponIdInSlot(WeaponSlot.Helmet)));
        Assert.Equal(70, Preferences.Get("Experience", 0));
    }

    [Fact]
    public void Messages_change_what_the_player_has()
    {
        // Credits are whole, so the fraction of 250.7 is cut off.
        StaticType.UI.Reaction(Message.Cheat, Cheat.Credits, 250.7f, "");
        Assert.Equal(250, profile.Credits);
        StaticType.UI.Reaction(Message.WeaponChase, WeaponSlot.Turret, 3);
        Assert.Equal(3, profile.GetWeaponIdInSlot(WeaponSlot.Turret));
        StaticType.UI.Reaction(Message.ToBattle);
        Assert.Equal(-1, profile.GetWeaponIdInSlot(WeaponSlot.Primary));
    }
}
