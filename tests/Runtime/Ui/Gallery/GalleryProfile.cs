using Fairground.Runtime;

namespace Fairground.Gallery;

/// <summary>Keeps what some of the windows show.</summary>
public sealed class GalleryProfile : ProfileBase
{
    public GalleryProfile() => Own("tops", new DataTops());
}
