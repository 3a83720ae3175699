namespace Fairground.Quiblo;

static class Music
{
    /// <summary>One tune for menu and play: the next level is seconds away, and another tune would never get far.</summary>
    [Template("SystemInstantiator/Music")]
    static SceneObject Tunes() => MusicLibrary.With(("play", [SoundId.PlayTune], [Page.Base, Page.GameMode]));
}
