using System.Numerics;

namespace Fairground.Runtime;

/// <summary>The match. What a game's match has nothing to say about, it leaves as it stands here.</summary>
public interface IGameManager
{
    IPlayer? Me => null;

    /// <summary>The unit of the player at this machine; null outside a match.</summary>
    IUnitController? Current { get; }

    IColorScheme? ColorScheme => null;

    /// <summary>Where that unit is; null while there is none.</summary>
    Transform? CurrentTransform => null;

    bool EndCoroutineStarted => false;

    /// <summary>Seconds since the match began.</summary>
    float SessionLength { get; }

    void RotateCamera(float degree, float deltaTime, bool force) { }

    /// <summary>Among all players, the first being 0; -1 for one who takes no part.</summary>
    int GetPosition(IPlayer player) => -1;

    /// <summary>The number of a team's effect, or -1.</summary>
    int GetEffect(int team) => -1;

    Material? GetMaterial(int team) => null;

    Color GetColor(int team) => Color.White;

    /// <summary>Makes a unit of a thing that was just made, and answers what moves it.</summary>
    IUnitController? PrepareToBattle(SceneObject unit, string dataUnitId, bool isMe, int team) => null;

    /// <summary>Of the other units the one that lies most nearly straight ahead.</summary>
    IUnitController? GetAngleTech(IUnitController unit) => null;

    IReadOnlyList<IUnitController> GetByTeam(long team) => [];

    void SetCurrent(IUnitController controller) { }

    void SetCurrent(Transform transform) { }

    void AddController(IUnitController unit) { }

    void RemoveController(IUnitController unit) { }

    void AddPlayer(SceneObject player) { }

    void RemovePlayer(SceneObject player) { }

    void SetActionSphere(SceneObject unit, string dataUnitId, int team, float radius) { }

    void RemoveBonus(SceneObject bonus) { }

    void End(bool win) { }

    SceneObject? GetNearBonus(Vector3 position) => null;

    int GetCount() => 0;
}
