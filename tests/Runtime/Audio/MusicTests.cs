/*
 * Plays tunes through the music controllers and reads volume, position and state of their sound
 * sources. The constructor designs the data, starts the game, copies a library of two tunes and a
 * controller with three placements, and reports the profile as loaded one frame later. Tests then
 * send page requests, turn switches or call Play, and let game time pass before they look. Two
 * tests design other data, and must restart, copy the library and report the profile again.
 */
namespace Fairground.Runtime.Tests;

public sealed class MusicTests : IDisposable
{
    /// <summary>
    /// Numbers under which the library holds the tunes and the placements ask for them. The
    /// placement \"broken\" asks for 99, which the library lacks.
    /// </summary>
    const int Slow = 100, Fast = 101;

    readonly SavedGame game = new() { MakeProfile = () => new ShopProfile() };
    readonly MusicController music;

    public MusicTests()
    {
        game.Design(
            new ReferenceBools { ["bools.settings.music"] = new() { DefaultValue = true } },
            new ReferenceResources
            {
                ["resources.gold"] = new(),
                ["resources.gems"] = new(),
                ["resources.settings.music.volume"] = new() { DefaultValue = 0.5 },
            });
        game.Start();
        game.Test.Add(new SceneObject { new Coroutines(), new ResourcesLoader(), new ItemsFactory() });
        Library().Copy();
        // Each entry is a name, its sounds and the pages that call for it. \"broken\" has no
        // pages, so only a direct Play reaches it.
        music = MusicLibrary.With(
            ("menu", [Slow], [Page.Base, Page.Shop]),
            ("fast", [Fast], [Page.Battle]),
            ("broken", [99], [])).Copy().Get<MusicController>()!;
        game.Test.Frames(1);
        StaticType.UI.Event(Message.ProfileLoaded);
    }

    public void Dispose() => game.Dispose();

    static SceneObject Library() => SoundLibrary.With(Tune(Slow, beatsPerMinute: 80), Tune(Fast, beatsPerMinute: 160));

    static SFXEffect Tune(int number, float beatsPerMinute) =>
        new(number, new Tune($"{number}", beatsPerMinute) { { new Tone(), ".*300 A4" } }, "Music");

    /// <summary>
    /// Goes through the controller's settings each time; an unknown placement throws here.
    /// </summary>
    SoundSource Source(string placement) => music.Settings.Find(setting => setting.Placement == placement)!.Source!;

    [Fact]
    public void Pages_change_the_music_and_the_tunes_fade_into_each_other()
    {
        StaticType.UI.Reaction(Message.RequestPage, Page.Base);
        game.Test.Seconds(0.6);
        Assert.Equal(1, Source("menu").Volume);
        var played = Source("menu").TimePosition;
        StaticType.UI.Reaction(Message.RequestPage, Page.Shop);
        StaticType.UI.Reaction(Message.RequestPage, Page.Settings);
        game.Test.Frames(1);
        // Shop belongs to the same placement and Settings to none, so neither may start the tune
        // again: its position can only have grown.
        Assert.True(Source("menu").TimePosition > played);

        StaticType.UI.Reaction(Message.RequestPage, Page.Battle);
        game.Test.Seconds(0.6);
        Assert.Equal(1, Source("fast").Volume);
        // The new tune is at full volume after 0.6 seconds while the old one is still between 0.5
        // and 0.8: rising is quicker than fading. After 2.1 seconds in all, the old one has
        // stopped.
        Assert.InRange(Source("menu").Volume, 0.5, 0.8);
        game.Test.Seconds(1.5);
        Assert.False(Source("menu").IsPlaying);
        Assert.True(Source("fast").IsPlaying);

        // The stopped source keeps its position. A second after the return it stands one second
        // further, so the tune goes on and does not begin anew.
        var left = Source("menu").TimePosition;
        StaticType.UI.Reaction(Message.RequestPage, Page.Base);
        game.Test.Seconds(1);
        Assert.Equal(left + 1, Source("menu").TimePosition, 1);
        Assert.Equal(1, Source("menu").Volume);
    }

    [Fact]
    public void The_players_switch_silences_it_and_brings_back_what_belongs_here()
    {
        var isOn = ReferenceType.Bools.GetData<DataBool>("bools.settings.music")!;
        music.Play("menu");
        isOn.Set(false);
        Assert.False(Source("menu").IsPlaying);
        // Asked for while the music is off, this must be remembered: the switch brings back the
        // latest placement, not the one that it silenced, and at full volume with no time for a
        // fade.
        music.Play("fast");
        game.Test.Seconds(3);
        isOn.Set(true);
        Assert.True(Source("fast").IsPlaying);
        Assert.Equal((1, 0), (Source("fast").Volume, Source("menu").Volume));
    }

    [Fact]
    public void Volumes_follow_the_profile_and_the_options()
    {
        var mixer = Resources.Load<SoundMixer>("Sounds/Mixer")!;
        // The values fit 20 * ln(volume): 0.5 gives -13.86. Zero has no logarithm, and -184.21 is
        // what 0.0001 would give; 7 counts as 1 and gives 0.
        Assert.Equal(-13.86f, mixer.Get("MusicVolume")!.Value, 2);
        var volume = ReferenceType.Resources.GetData<DataResource>("resources.settings.music.volume")!;
        volume.Set(0);
        Assert.Equal(-184.21f, mixer.Get("MusicVolume")!.Value, 2);
        volume.Set(7);
        Assert.Equal(0, mixer.Get("MusicVolume")!.Value, 2);
        Assert.Equal(0, mixer.Get("SoundVolume"));

        // Options come in percent and fit 10 * ln(share): 50 gives 10 * ln(0.5) = -6.93. Zero ends
        // at a floor of -40.
        StaticType.UI.Reaction(Message.OptionChanged, 50f, OptionType.InterfaceSound);
        Assert.Equal(-6.93f, mixer.Get("InterfaceSound")!.Value, 2);
        StaticType.UI.Reaction(Message.OptionChanged, 0f, OptionType.InterfaceSound);
        Assert.Equal(-40, mixer.Get("InterfaceSound"));
    }

    [Fact]
    public void Without_volumes_a_switch_turns_all_sounds_off()
    {
        // Neither switch has a default here, and both begin turned off, as the first value below
        // shows.
        game.Design(new ReferenceBools { ["bools.settings.sound"] = new(), ["bools.settings.music"] = new() });
        game.Restart();
        Library().Copy();
        game.Test.Frames(1);
        StaticType.UI.Event(Message.ProfileLoaded);
        var mixer = Resources.Load<SoundMixer>("Sounds/Mixer")!;
        Assert.Equal(-184.21f, mixer.Get("UI Volume")!.Value, 2);
        ReferenceType.Bools.GetData<DataBool>("bools.settings.sound")!.Set(true);
        Assert.Equal((0, 0), (mixer.Get("UI Volume"), mixer.Get("SFX Volume")));
    }

    [Fact]
    public void Music_is_fast_while_a_bonus_lasts()
    {
        game.Design(new ReferenceTimeBonuses
        {
            ["timeBonuses.speedboost"] = new() { Settings = new() { [SettingName.Duration] = new(10, 30) } },
        });
        // Made by the test itself, so that it can watch them without asking the controller.
        var (slow, fast) = (new SoundSource(), new SoundSource());
        game.Restart();
        var bonus = ReferenceType.TimeBonuses.GetData<DataTimeBonus>("timeBonuses.speedboost")!;
        Library().Copy();
        game.Test.Add(new SceneObject
        {
            new Coroutines(),
            new MusicControllerBase
            {
                Settings =
                {
                    new() { Placement = "slow", Sounds = [Slow], Source = slow },
                    new() { Placement = "fast", Sounds = [Fast], Source = fast },
                },
            },
            new SceneObject { slow },
            new SceneObject { fast },
        });
        game.Test.Frames(1);
        StaticType.UI.Event(Message.ProfileLoaded);
        Assert.True(slow.IsPlaying);
        bonus.Activate();
        game.Test.Seconds(5);
        // A second bonus adds its time to the first: 10 + 10 ends at 20 seconds. At 19 the fast
        // tune still plays, at 23 the slow one is back. Had the bonus only begun anew, it would
        // have ended at 15.
        bonus.Activate();
        game.Test.Seconds(14);
        Assert.Equal((false, true), (slow.IsPlaying, fast.IsPlaying));
        game.Test.Seconds(4);
        Assert.Equal((true, false), (slow.IsPlaying, fast.IsPlaying));
    }

    [Fact]
    public void What_is_missing_is_logged()
    {
        // Each message must be expected before the call that logs it.
        game.Test.Expect("placement 'nowhere' was not found");
        music.Play("nowhere");
        game.Test.Expect("clip '99' was not found!");
        music.Play("broken");
    }
}
