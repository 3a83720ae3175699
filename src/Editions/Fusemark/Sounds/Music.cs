namespace Fairground.Fusemark;

static class Music
{
    /// <summary>One tune: nobody leaves this harbour.</summary>
    [Template("SystemInstantiator/Music")]
    static SceneObject Tunes() => MusicLibrary.With(("menu", [SoundId.TitleTune], [Page.Base, Page.Main]));
}
