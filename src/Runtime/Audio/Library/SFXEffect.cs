namespace Fairground.Runtime;

/// <summary>A sound of the library: its number, what is heard, and whose settings it plays with.</summary>
public sealed class SFXEffect(int id, SoundClip? clip, string mixer = SFXEffect.Usual) : Resource(id, clip?.Name ?? "")
{
    /// <summary>The settings for sounds that name none, or one that isn't there.</summary>
    public const string Usual = "none";

    public SoundClip? Clip { get; set; } = clip;

    public string Mixer { get; set; } = mixer;
}
