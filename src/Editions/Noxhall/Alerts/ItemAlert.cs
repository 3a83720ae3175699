using System.Numerics;

namespace Fairground.Noxhall;

/// <summary>
/// The mark of a place from which something can be heard. It lights up when there is something, in the middle of the screen, and
/// points there; to press it is to go after it.
/// </summary>
public sealed class ItemAlert : UIBase, IUIItem
{
    const float InformerTime = 2.5f;

    /// <summary>The hunter hears so many metres for each point of his perception.</summary>
    const float RangeByPerception = 2;

    IAlertPoint? alert;
    Routine? showPlay;
    float alertTime = 3;

    /// <summary>Who is so near to the edge of the screen, in its units, counts as beside it.</summary>
    public Vector2 OffsetDown { get; set; } = new(128);

    public Image DirectionalArrow { get; set; } = null!;

    public Image AlertIcon { get; set; } = null!;

    /// <summary>Turned to where it was.</summary>
    public RectTransform Rotator { get; set; } = null!;

    public CanvasGroup Alpha { get; set; } = null!;

    public Button Button { get; set; } = null!;

    public int ID { get; set; }

    public UIItemType ItemType => UIItemType.ItemAlert;

    public void Initialize(object?[] parameters)
    {
        Release();
        Show(false);
        alert = parameters.Get<IAlertPoint>();
        if (alert is null)
            return;
        alertTime = alert.Time;
        AlertIcon.Show(alert.Icon);
        (alert as IAlert)?.OnAlert += OnAlert;
        (alert as IDestroyObject)?.OnDestroyObject += DestroySelf;
    }

    public void OnClickAlert()
    {
        Show(false);
        if (alert.Alive() is { } point)
            point.OnInteract?.Invoke(point.UIPoint);
    }

    public void OnAlert()
    {
        showPlay?.Stop();
        // What was lit for the last one must not stay lit for good.
        Show(false);
        if (Object.IsActive && alert is not null)
            showPlay = Run(ShowAlert(alert, alertTime));
    }

    public void DestroySelf() => Object.Destroy();

    protected override void OnStart() => Listen(Button.Clicked, OnClickAlert);

    protected override void OnLateUpdate()
    {
        if (Alpha.Alpha == 0 || alert.Alive() is not { } point || MainCamera is not { } view || Object.Parent?.Rect is not { } area)
            return;
        var place = point.UIPoint.Position.From3DToUI(view) * area.Size;
        var inside = Vector2.Clamp(place, OffsetDown, area.Size - OffsetDown);
        var way = place - area.Size / 2;
        var angle = place == inside ? 0 : float.RadiansToDegrees(MathF.Atan2(-way.X, way.Y));
        Rotator.LocalEulerAngles = new(0, 0, angle);
        // The picture stays upright.
        AlertIcon.Transform.LocalEulerAngles = new(0, 0, -angle);
    }

    protected override void OnDestroy() => Release();

    void Release()
    {
        if (alert is null)
            return;
        (alert as IAlert)?.OnAlert -= OnAlert;
        (alert as IDestroyObject)?.OnDestroyObject -= DestroySelf;
        alert = null;
    }

    void Show(bool isShown)
    {
        Alpha.Alpha = isShown ? 1 : 0;
        Alpha.LetsPointerThrough = !isShown;
    }

    IEnumerator<Wait> ShowAlert(IAlertPoint point, float time)
    {
        if (GameManager?.Current is not { } unit || !Hears(unit, point))
            yield break;
        var isHunter = unit.Team != 0;
        var hasAbility = unit.AbilityIsAvailable(isHunter ? AbilityTable.AlertMan : AbilityTable.Alert, out var ability) && ability is not null;
        var life = ability?.Settings.ValueOf(SettingName.LifeTime) ?? 0;
        StaticType.UI.Reaction(Message.InformerShow, point.Text, "", hasAbility ? life : InformerTime, UI?.ColorScheme?.Neutral ?? Color.White);
        DirectionalArrow.Tint = ColorOf(isHunter ? "Maniak" : "Survivor");
        AlertIcon.Tint = hasAbility ? ColorOf(isHunter ? "Negative" : "Positive") : Color.White;
        Show(true);
        yield return Wait.Seconds(hasAbility ? life : time);
        Show(false);
    }

    static bool Hears(IUnitController unit, IAlertPoint point) => unit.Team == 0
        || Vector3.Distance(point.UIPoint.Position, unit.Transform.Position) <= RangeByPerception * unit.GetSettingValue(SettingName.Perception);

    static Color ColorOf(string id) => UI?.GetSchemeColor(id, Color.White) ?? Color.White;
}
