namespace Fairground.Tarnvey;

/// <summary>Hides the town until the next level stands in it, says where the player is going, and lifts gently.</summary>
public sealed class LevelCover : BehaviourBase
{
    public const float ViewSize = 460;

    const float SecondsToLift = 0.35f;

    public CanvasGroup? Cloth { get; set; }

    /// <summary>What stands on it. It goes first, or one would read it together with what comes.</summary>
    public CanvasGroup? Front { get; set; }

    public Image? View { get; set; }

    public Label? Place { get; set; }

    protected override void OnLateUpdate()
    {
        if (Cloth is not { } cloth || StaticType.Connector.Instance<LocalConnector>() is not { } room)
            return;
        if (!room.IsReady && cloth.Alpha < 1)
            Show(room.Map);
        cloth.Alpha = room.IsReady ? MathF.Max(0, cloth.Alpha - Time.UnscaledDelta / SecondsToLift) : 1;
        cloth.LetsPointerThrough = room.IsReady;
        Front?.Alpha = room.IsReady ? MathF.Min(Front.Alpha, MathF.Max(0, 2 * cloth.Alpha - 1)) : 1;
        cloth.Object.Active = cloth.Alpha > 0;
    }

    /// <param name="map">Null on the way back.</param>
    void Show(IMapEntity? map)
    {
        View?.Picture = map?.IconSprite ?? Signs.Hat;
        Place?.ShowKey(map?.Name ?? "label_WaitingForExit");
    }

    [Template("UI/Parts/Common/LevelCover")]
    static SceneObject Make()
    {
        var (cloth, front) = (new CanvasGroup(), new CanvasGroup { Alpha = 0 });
        var card = Panel(Picture(Signs.Hat, ViewSize).As(out Image picture), Title("").As(out Label place));
        var going = Screen(Spacer(), card.With(new Animator { States = Breath, IsUnscaled = true }), Spacer());
        return new SceneObject
        {
            new LevelCover { Cloth = cloth, Front = front, View = picture, Place = place },
            new SceneObject("Cloth")
            {
                cloth,
                new Canvas { Order = CanvasOrder.Curtain },
                Background(),
                going.With(front),
            }.Filling(),
        }.Filling();
    }

    /// <summary>One sees that it goes on.</summary>
    static AnimatorStates Breath => new()
    {
        new AnimatorState("Wait").AtStart()
            .Scale(1.03f, 0.7f, from: 1, Ease.InOutSine)
            .Scale(1, 0.7f, ease: Ease.InOutSine, delay: 0.7f)
            .Repeats(),
    };
}
