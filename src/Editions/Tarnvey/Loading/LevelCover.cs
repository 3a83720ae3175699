namespace Fairground.Tarnvey;

/// <summary>Hides the town in the colour of its sand until the next level stands in it, and lifts gently.</summary>
public sealed class LevelCover : BehaviourBase
{
    const float SecondsToLift = 0.35f;

    public CanvasGroup? Cloth { get; set; }

    protected override void OnLateUpdate()
    {
        if (Cloth is not { } cloth || StaticType.Connector.Instance<LocalConnector>() is not { } room)
            return;
        cloth.Alpha = room.IsReady ? MathF.Max(0, cloth.Alpha - Time.UnscaledDelta / SecondsToLift) : 1;
        cloth.LetsPointerThrough = room.IsReady;
        cloth.Object.Active = cloth.Alpha > 0;
    }

    [Template("UI/Parts/Common/LevelCover")]
    static SceneObject Make()
    {
        var cloth = new CanvasGroup();
        return new SceneObject
        {
            new LevelCover { Cloth = cloth },
            new SceneObject("Cloth") { cloth, new Canvas { Order = CanvasOrder.Curtain }, Background() }.Filling(),
        }.Filling();
    }
}
