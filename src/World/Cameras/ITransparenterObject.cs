namespace Fairground.World;

/// <summary>Gets out of the camera's way.</summary>
public interface ITransparenterObject
{
    bool Visible { get; set; }
}
