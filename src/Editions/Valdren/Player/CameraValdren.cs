using System.Numerics;

namespace Fairground.Valdren;

/// <summary>
/// Keeps the hero in the left third, so that the next places are always in sight, and rises with the ground, not with his
/// hops. In the menu it looks at the tower, but never from so far that one wouldn't know the heroes before it.
/// </summary>
public sealed class CameraValdren : StaticBehaviour, ICameraController, IMainCamera
{
    /// <summary>A narrow sight: far islands then pass slowly of themselves.</summary>
    const float Angle = 20, Tilt = 8;

    /// <summary>Units in sight across and, near a boss, who must be seen whole while he gives ground. Never lower than that.</summary>
    const float Width = 11.8f, WidthWithBoss = 14.6f, LeastHeight = 12;

    /// <summary>Units in sight from above to below, in the menu of a wide window: a high tower leaves the picture.</summary>
    const float MostInMenu = 30;

    /// <summary>While a floor comes one sees the roof, and only then the heroes.</summary>
    const float RoofSeconds = 5, DescentSeconds = 2;

    const float BossNear = 5.5f * Course.Place, GlideSeconds = 0.8f;

    LevelValdren level = null!;
    Tower tower = null!;
    SceneObject sky = null!;
    Vector2 at;
    float ground, bossNear, nearer, shake, size, towerHeight = 14, secondsAloft;
    bool isPlaced;
    int season = -1;
    float daylight;
    (Vector2 Place, float Width)? content;

    public override StaticType StaticType => StaticType.MainCamera;

    public Camera Camera { get; private set; } = null!;

    public Transform TransformCamera => Transform;

    public float CameraSpeed { get; set; } = 7;

    public float VerticalSpeed { get; set; } = 3;

    public float CalculatedOrtographicSize => size / 2;

    [NotAuthored]
    public bool ShowingContent { get; set; }

    [NotAuthored]
    internal bool IsInMenu { get; set; }

    protected override void OnWake()
    {
        base.OnWake();
        Camera = Object.GetOrAdd<Camera>();
        (Camera.Angle, Camera.Near, Camera.Far, Camera.Background) = (Angle, 1, 600, new Background(Theme.SkyTop, Theme.SkyBottom));
    }

    protected override void OnStart()
    {
        level = Scenes.First<LevelValdren>()!;
        tower = Scenes.First<Tower>()!;
        level.Object.Add(sky = Backdrop.Heaven);
    }

    /// <summary>Is there at once, wherever it has to look next.</summary>
    internal void Cut() => isPlaced = false;

    public void Shake(bool isDeath) => shake = Math.Max(shake, isDeath ? 0.5f : 0.14f);

    public void OnPlayerDeath()
    {
        nearer = 0.1f;
        Shake(isDeath: true);
    }

    public void IncreazeCameraSizeOnTowerBuilding(float level) => towerHeight = 14 + TowerModel.FloorHeight * level;

    public void ShowNewPattern(Vector3 newPatternSpawnPosition, SceneObject pattern, bool isPattern) =>
        CameraMove(newPatternSpawnPosition, GlideSeconds, WidthWithBoss, offset: isPattern);

    /// <param name="size">Units in sight across.</param>
    /// <param name="offset">Leaves room for what lies before that place.</param>
    public Routine CameraMove(Vector3 position, float duration, float size, bool offset) =>
        Run(Glide(position.AsVector2() - (offset ? new Vector2(Course.Place, 0) : default), duration, size));

    IEnumerator<Wait> Glide(Vector2 place, float seconds, float width)
    {
        (ShowingContent, content) = (true, (place, width));
        yield return Wait.Seconds(seconds);
        (ShowingContent, content) = (false, null);
    }

    /// <summary>So much of the menu is below the home island's ground: the buttons need more of it in a wide window.</summary>
    static float BelowTower => Canvas.IsWide ? 0.29f : 0.18f;

    float WholeTower => (towerHeight + 2) / (1 - BelowTower);

    /// <summary>How far up it looks for the roof. Where all of the tower is in sight it needn't.</summary>
    float Climb(float height) => MathF.Max(0, WholeTower - height) * (1 - BelowTower)
        * Easing.At(Ease.InOutQuad, MathF.Min(1, secondsAloft / DescentSeconds));

    /// <summary>
    /// The part of the window across which one sees the end of a stage, however far the last throw went: in a wide one the
    /// result stands beside it.
    /// </summary>
    static float EndingFrom => Canvas.IsWide ? 0.02f : 0;

    /// <inheritdoc cref="EndingFrom"/>
    static float EndingTo => Canvas.IsWide ? 0.56f : 1;

    protected override void OnLateUpdate()
    {
        var battle = level.Battle;
        var aspect = Display.Size.X / Display.Size.Y;
        bossNear = Easing.Towards(bossNear, battle.IsBossWithin(BossNear) ? 1 : 0, 3);
        nearer = battle.Hero.State == HeroState.Dead ? nearer : Easing.Towards(nearer, 0, 3);
        var width = content?.Width ?? float.Lerp(Width, WidthWithBoss, bossNear);
        if (battle.IsWon)
            width = Math.Max(width, (level.Ending.To - level.Ending.From) / (EndingTo - EndingFrom));
        var inPlay = Math.Max(LeastHeight, width / aspect) * (1 - nearer);
        var inMenu = Math.Clamp(WholeTower, 19 / aspect, Canvas.IsWide ? MostInMenu : float.MaxValue);
        size = isPlaced ? Easing.Towards(size, IsInMenu ? inMenu : inPlay, 4) : IsInMenu ? inMenu : inPlay;
        Follow(battle, size, aspect);
        var distance = size / 2 / MathF.Tan(float.DegreesToRadians(Angle / 2));
        shake = Easing.Towards(shake, 0, 9);
        var tremble = new Vector2(MathF.Sin((float)Time.Now * 71), MathF.Cos((float)Time.Now * 83)) * shake;
        Transform.Rotation = Angles.FromEuler(Tilt, 0, 0);
        Transform.Position = new Vector3(at + tremble, 0) - Transform.Forward * distance;
        sky.Transform.Position = new(at.X, at.Y - 14, 170);
        // The farther the camera stands, the more sky it sees.
        sky.Transform.LocalScale = new(MathF.Max(1, size * MathF.Max(1, aspect / 2) / 40));
        if ((season, daylight) != (level.SeasonId, level.Daylight))
            Backdrop.Paint(sky, season = level.SeasonId, daylight = level.Daylight);
    }

    void Follow(Battle battle, float height, float aspect)
    {
        if (PlayerData is not { CameraCanMove: true })
            return;
        var hero = level.HeroPlace;
        var place = Course.PlaceAt(hero.X);
        var wantedGround = (battle.Course.TopNear(place) + battle.Course.TopNear(place + 2)) / 2;
        ground = isPlaced ? Easing.Towards(ground, wantedGround, VerticalSpeed) : wantedGround;
        secondsAloft = isPlaced ? MathF.Max(0, secondsAloft - Time.Delta) : tower.IsGrowing ? RoofSeconds + DescentSeconds : 0;
        var wanted = IsInMenu
            ? new Vector2(Tower.Place.X - 2.5f, height * (0.5f - BelowTower) + Climb(height))
            : new Vector2(hero.X + height * aspect * (0.24f + 0.08f * bossNear), ground + height * 0.1f);
        if (content is { Place: var shown })
            wanted = shown + new Vector2(0, height * 0.1f);
        else if (battle.IsWon && !IsInMenu)
            wanted.X = (level.Ending.From + level.Ending.To) / 2 + height * aspect * (0.5f - (EndingFrom + EndingTo) / 2);
        var haste = IsInMenu || content is not null ? 4 : CameraSpeed;
        at = isPlaced ? new(Easing.Towards(at.X, wanted.X, haste), Easing.Towards(at.Y, wanted.Y, IsInMenu ? 4 : 12)) : wanted;
        isPlaced = true;
    }
}
