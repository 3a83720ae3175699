/*
 * Makes eight options, with ids 1 to 8 in the order of their resource names. Volume builds the
 * sound ones and Picture the video ones, so the options of a group differ only in id, type, title
 * and, for video, starting value. About is built by itself and gets no default here.
 */
using System.Numerics;

namespace Fairground.Runtime;

/// <summary>What games with the <see cref="Options"/> service let the player set. Their own join these.</summary>
static class StandardOptions
{
    [Resource("Entities/Options/1 All")]
    static OptionEntity All() => Volume(1, OptionType.CommonSound, "option_all");

    [Resource("Entities/Options/2 Music")]
    static OptionEntity Music() => Volume(2, OptionType.MusicSound, "option_music");

    [Resource("Entities/Options/3 Effects")]
    static OptionEntity Effects() => Volume(3, OptionType.BattleSound, "option_effects");

    [Resource("Entities/Options/4 Buttons")]
    static OptionEntity Buttons() => Volume(4, OptionType.InterfaceSound, "option_buttons");

    [Resource("Entities/Options/5 Size")]
    static OptionEntity Size() => Picture(5, OptionType.Resolution, "option_size", NearestSize);

    [Resource("Entities/Options/6 Quality")]
    static OptionEntity Look() => Picture(6, OptionType.Quality, "option_quality", (int)Quality.High);

    [Resource("Entities/Options/7 Full screen")]
    static OptionEntity FullScreen() => Picture(7, OptionType.FullScreen, "option_full_screen", 0);

    [Resource("Entities/Options/8 About")]
    static OptionEntity About() =>
        new() { ID = 8, Type = OptionType.About, GroupType = OptionsGroupType.About, Title = "option_about" };

    /// <summary>
    /// Position in Display.Sizes of the entry at the shortest distance from Display.Size; on a tie
    /// the earlier one wins. For a display of 1900x1000, 1280x720 is about 680 away and 1920x1080
    /// about 82, so the latter is taken. An empty list makes MinBy throw.
    /// </summary>
    static int NearestSize =>
        Display.Sizes.Index().MinBy(static size => Vector2.Distance(size.Item, Display.Size)).Index;

    static OptionEntity Volume(int id, OptionType type, string title) => new()
    {
        ID = id,
        Type = type,
        GroupType = OptionsGroupType.Sound,
        Title = title,
        DefaultValue = new(0, 100, 100),
    };

    static OptionEntity Picture(int id, OptionType type, string title, float value) =>
        new() { ID = id, Type = type, GroupType = OptionsGroupType.Video, Title = title, DefaultValue = new(value, 1) };
}
