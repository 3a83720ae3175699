/*
 * Checks when an option that was changed by a UI message takes effect, and what is left of it at
 * the next start. Start adds the UI first, then the Volume listener and the options last, so that
 * the listener hears the values the options send out as they start. Restart kills the run and
 * calls Start again, so a value seen afterwards comes from storage or from the authored defaults
 * below.
 */
namespace Fairground.Runtime.Tests;

public sealed class OptionsTests : IDisposable
{
    /// <summary>
    /// A new player's volume reads 80, the middle one of the three numbers.
    /// </summary>
    [Resource("OptionsTests/Music")]
    static OptionEntity Music() => new()
    {
        ID = 1,
        Type = OptionType.MusicSound,
        GroupType = OptionsGroupType.Sound,
        DefaultValue = new(0, 80, 100),
    };

    [Resource("OptionsTests/Quality")]
    static OptionEntity Picture() => Video(2, OptionType.Quality, 1);

    [Resource("OptionsTests/Resolution")]
    static OptionEntity Size() => Video(3, OptionType.Resolution, 0);

    [Resource("OptionsTests/FullScreen")]
    static OptionEntity Full() => Video(4, OptionType.FullScreen, 0);

    static OptionEntity Video(int id, OptionType type, float value) =>
        new() { ID = id, Type = type, GroupType = OptionsGroupType.Video, DefaultValue = new(value, 1) };

    sealed class Volume : ISubscriber
    {
        public string Description { get; set; } = "";

        public float Value { get; private set; }

        public void Reaction(Message message, params object?[] parameters)
        {
            // Each OptionApply names its option, so those of the picture options have to be passed
            // over.
            if (message == Message.OptionApply && parameters.Get<OptionType>() == OptionType.MusicSound)
                Value = parameters.Get<float>();
        }
    }

    readonly TestGame game = new(1920, 1080);
    Volume volume = new();

    public OptionsTests() => Start();

    public void Dispose() => game.Dispose();

    static float Value(OptionType type) => StaticType.Options.Instance<IOptions>()!.GetValue(type);

    void Start()
    {
        // A new listener for each run, so that a volume heard before the restart can't pass for
        // one sent after it.
        volume = new Volume();
        game.Add(new SceneObject("hub") { new UIMain { PathToLoading = "" } });
        StaticType.UI.AddSubscriber(volume);
        game.Add(new SceneObject("options") { new Options { OptionEntitiesPath = "OptionsTests" } });
        game.Frames(1);
    }

    void Restart()
    {
        game.Restart(kill: true);
        Start();
    }

    [Fact]
    public void Until_the_player_confirms_everything_stays_as_authored()
    {
        Restart();
        Assert.Equal((80, 80), (Value(OptionType.MusicSound), volume.Value));
        // The authored resolution is choice 0, but it must not touch the window before the player
        // confirms.
        Assert.Equal((1920, 1080), (Display.Width, Display.Height));
        StaticType.UI.Reaction(Message.ToSettings);
        StaticType.UI.Reaction(Message.OptionChanged, 20f, OptionType.MusicSound);
        // A change is heard at once as a preview; cancelling sends the 80 out again.
        Assert.Equal(20, volume.Value);
        StaticType.UI.Reaction(Message.OptionCancel);
        Assert.Equal((80, 80), (Value(OptionType.MusicSound), volume.Value));
    }

    [Fact]
    public void What_is_confirmed_applies_from_the_next_start_on()
    {
        StaticType.UI.Reaction(Message.OptionChanged, 20f, OptionType.MusicSound);
        StaticType.UI.Reaction(Message.OptionChanged, 1f, OptionType.Resolution);
        StaticType.UI.Reaction(Message.OptionChanged, 0f, OptionType.Quality);
        StaticType.UI.Reaction(Message.OptionOk);
        Assert.Equal(1600, Display.Width);
        // Undoes the 1600 by hand, so that the width after the restart can only come from the
        // stored choice.
        game.Resize(1920, 1080);
        Restart();
        Assert.Equal((20, 20), (Value(OptionType.MusicSound), volume.Value));
        Assert.Equal((Quality.Low, 1600), (Display.Quality, Display.Width));
    }

    [Fact]
    public void A_window_whose_size_was_never_chosen_keeps_it_at_the_next_start()
    {
        StaticType.UI.Reaction(Message.OptionChanged, 20f, OptionType.MusicSound);
        StaticType.UI.Reaction(Message.OptionOk);
        Restart();
        Assert.Equal((20, 1920), (volume.Value, Display.Width));
        // Confirming without having touched the resolution must not apply its authored choice
        // either.
        StaticType.UI.Reaction(Message.OptionOk);
        Assert.Equal(1920, Display.Width);
    }

    [Fact]
    public void The_end_of_a_list_is_its_last_choice()
    {
        // 99 lies far beyond the list and is taken as its last entry, with no failure logged.
        StaticType.UI.Reaction(Message.OptionChanged, 99f, OptionType.Resolution);
        StaticType.UI.Reaction(Message.OptionOk);
        Assert.Equal(1920, Display.Width);
        Assert.Empty(game.TakeFailures());
    }
}
