namespace Fairground.World;

/// <summary>Gets out of the camera's way. No game uses it yet.</summary>
public interface ITransparenterObject
{
    bool Visible { get; set; }
}
