using System.Numerics;

namespace Fairground.Runtime;

/// <summary>The camera of a tower game.</summary>
public interface ICameraController
{
    Camera Camera { get; }

    /// <summary>How hastily it follows across the screen.</summary>
    float CameraSpeed { get; set; }

    /// <summary>Half the height in sight, where the player is.</summary>
    float CalculatedOrtographicSize { get; }

    /// <summary>How hastily it follows upwards.</summary>
    float VerticalSpeed { get; set; }

    Transform TransformCamera { get; }

    /// <summary>It shows something else than the player, who waits meanwhile.</summary>
    bool ShowingContent { get; set; }

    /// <summary>Glides to a new part of the stage and back.</summary>
    void ShowNewPattern(Vector3 newPatternSpawnPosition, SceneObject pattern, bool isPattern);

    void Shake(bool isDeath);

    void OnPlayerDeath();

    /// <summary>Steps back so far that so many floors are in sight.</summary>
    void IncreazeCameraSizeOnTowerBuilding(float level);

    Routine CameraMove(Vector3 position, float duration, float size, bool offset);
}
