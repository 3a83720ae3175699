namespace Fairground.Runtime;

/// <summary>A map that can be loaded.</summary>
public interface IMapEntity : IEntity
{
    bool IsAvailable { get; set; }

    bool IsBattle { get; }

    string Path { get; }

    /// <summary>The key of the place's name.</summary>
    string Location { get; }

    List<MapTheme> Themes { get; }

    MapType MapType { get; }

    Picture? IconSprite { get; }

    Picture? PictureSprite { get; }
}
