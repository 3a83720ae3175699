namespace Fairground.Runtime;

/// <summary>The music as a template. Each game has one of the same path, made by <see cref="With"/>; this one is silent.</summary>
public static class MusicLibrary
{
    [Template("SystemInstantiator/Music")]
    public static SceneObject Common() => With();

    /// <summary>Each placement with its tunes and the pages that ask for it.</summary>
    public static SceneObject With(params (string Placement, int[] Tunes, Page[] Pages)[] placements)
    {
        var music = new MusicControllerSetPage();
        var tree = new SceneObject { music };
        foreach (var (placement, tunes, pages) in placements)
        {
            var source = new SoundSource { Loops = true, Group = Resources.Load<SoundMixer>("Sounds/Mixer")?.Group("Music") };
            tree.Add(new SceneObject(placement) { source });
            music.Settings.Add(new MusicSetting { Placement = placement, Sounds = [.. tunes], Source = source });
            music.SettingsPages.AddRange(pages.Select(page => new PageMusicSettings(page, placement)));
        }
        return tree;
    }
}
