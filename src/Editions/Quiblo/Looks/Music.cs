namespace Fairground.Quiblo;

static class Music
{
    /// <summary>The menu's tune goes on over all its windows.</summary>
    [Template("SystemInstantiator/Music")]
    static SceneObject Tunes() => MusicLibrary.With(
        ("menu", [SoundId.TitleTune], [Page.Base]),
        ("play", [SoundId.PlayTune], [Page.GameMode]));
}
