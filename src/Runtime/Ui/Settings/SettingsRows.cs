using static Fairground.Engine.Widgets;

namespace Fairground.Runtime;

/// <summary>
/// What the settings of a game are made of: rows as wide as their card, with the same words in all games, which do by themselves what
/// they say.
/// </summary>
public static class SettingsRows
{
    internal const float Width = 704, Height = 104;

    const float IconSize = 60, FontSize = 40, NameWidth = 220, Inset = 28;

    public static SceneObject SoundSwitch() => Flag(SettingSwitch("settings_sound", Icons.SoundOn), CommonRecords.Sounds);

    public static SceneObject MusicSwitch()
    {
        var row = SettingSwitch("settings_music", Icons.MusicOn).As(out Toggle toggle);
        return row.With(new VolumeSwitch { Toggle = toggle, Volume = CommonRecords.MusicVolume });
    }

    /// <param name="isOn">The flag that the game keeps it in.</param>
    public static SceneObject VibrationSwitch(Record<DataBool> isOn) =>
        Flag(SettingSwitch("settings_vibration", SettingsPictures.Vibration), isOn);

    /// <summary>Names the present one, for those who can't read the rest.</summary>
    public static SceneObject LanguageButton()
    {
        var spoken = Caption("settings_spoken", 36);
        return SettingButton("settings_language", Icons.Globe).Ending(spoken).Leading(Page.Language);
    }

    public static SceneObject NoAdsButton() => SettingButton("settings_no_ads", Icons.Film, Page.NoAds);

    public static SceneObject RateButton() => SettingButton("settings_rate", Icons.Star, Page.RateUs);

    public static SceneObject RestoreButton() => SettingButton("settings_restore", Icons.Cart).Tells(Message.RestoreTransactions);

    /// <summary>What is done with the player's data. No game uses it yet.</summary>
    public static SceneObject TermsButton() => SettingButton("settings_terms", SettingsPictures.Terms).With(new UIButtonURL());

    public static SceneObject LeaveButton() => SettingButton("settings_leave", BattleCards.Door, Page.ExitMenu);

    /// <summary>Small, for those who report a fault.</summary>
    public static SceneObject VersionLine() => Text("", 30).Named("Version");

    // For what only one game lets the player set.

    public static SceneObject SettingSwitch(string key, Picture icon) => Framed(Begun(Toggle(""), key, icon));

    /// <summary>All sliders are equally long.</summary>
    public static SceneObject SettingSlider(string key, Picture icon)
    {
        var row = Begun(Row(Slider("").Size(240, -1)), key, icon);
        row.Child(key)!.Size(NameWidth, -1).Grows(0, 0);
        return Framed(row);
    }

    public static SceneObject SettingChoice(string key, Picture icon)
    {
        var row = Dropdown().Named(key).As(out Label chosen);
        chosen.Align = TextAlign.Right;
        Begun(row.ChildAt(0), key, icon);
        return Framed(row);
    }

    public static SceneObject SettingButton(string key, Picture icon)
    {
        var button = Button(key, icon).Size(-1, Height).AtMost(-1, -1).As(out Label name);
        name.Object.Left();
        name.FontSize = FontSize;
        button.Descendant("Picture")!.Size(IconSize, IconSize).AtLeast(IconSize, IconSize);
        return button;
    }

    /// <summary>It opens that page, from which one comes back.</summary>
    public static SceneObject SettingButton(string key, Picture icon, Page page) => SettingButton(key, icon).Leading(page);

    static SceneObject Leading(this SceneObject button, Page page) => button.Ending(Picture(Icons.Arrow, 44)).Opens(page);

    static SceneObject Ending(this SceneObject button, SceneObject part)
    {
        var surface = UiLook.Current.Button;
        part.Get<Element>()!.Tint = surface.Text.WithAlpha(0.65f);
        part.Get<Label>()?.Look = surface.Lettering;
        button.Child("Face")!.Add(part);
        return button;
    }

    static SceneObject Flag(SceneObject row, string flag) =>
        row.As(out Toggle toggle).With(new UIToggle { Toggle = toggle, DataBoolId = flag });

    // The picture and the name stand right above those of the buttons.
    static SceneObject Begun(SceneObject row, string key, Picture icon)
    {
        foreach (var part in (SceneObject[])[Caption(key, FontSize).Left(), Picture(icon, IconSize)])
        {
            row.Add(part);
            part.MoveToBack();
        }
        return row.Named(key).Padded(new(Inset, 0)).OnPanel();
    }

    static SceneObject Framed(SceneObject row)
    {
        row.GetOrAdd<Box>().Look = UiLook.Current.Slot.Box!;
        return row.Size(-1, Height).AtLeast(-1, Height).Grows(1, 0);
    }
}
