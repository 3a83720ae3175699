using System.Numerics;

namespace Fairground.Noxhall;

/// <summary>
/// Shows where something was heard: over the place itself, or by an arrow from the middle of the screen. Who clicks on it wants to
/// go there.
/// </summary>
public sealed class ItemAlert : UIBase, IUIItem
{
    const float InformerTime = 2.5f;

    /// <summary>So far from the middle of the screen stand marks of what is out of sight.</summary>
    public const float Ring = 240;

    IAlertPoint? alert;
    Routine? showPlay;
    float alertTime = 3;

    /// <summary>What is so near to the upper and right edges of the screen is out of sight.</summary>
    public Vector2 OffsetDown { get; set; } = new(128);

    /// <summary>The same for the lower and left edges.</summary>
    public Vector2 OffsetUp { get; set; } = new(128);

    /// <summary>Lies below the middle of the rotator, and points down.</summary>
    public Image DirectionalArrow { get; set; } = null!;

    public Image? AlertIcon { get; set; }

    public RectTransform Rotator { get; set; } = null!;

    public CanvasGroup Alpha { get; set; } = null!;

    public Button Button { get; set; } = null!;

    public int ID { get; set; }

    public UIItemType ItemType => UIItemType.ItemAlert;

    public void Initialize(object?[] parameters)
    {
        Release();
        alert = parameters.Get<IAlertPoint>();
        if (alert is null)
            return;
        (alert as IAlert)?.OnAlert += OnAlert;
        (alert as IDestroyObject)?.OnDestroyObject += DestroySelf;
        alertTime = alert.Time;
        AlertIcon.Show(alert.Icon);
        Show(false);
    }

    public void DestroySelf() => Object.Destroy();

    public void OnClickAlert()
    {
        Show(false);
        if (alert.IsAlive())
            alert.OnInteract?.Invoke(alert.UIPoint);
    }

    /// <summary>What was to be seen until now is over, also when the new one is too far away.</summary>
    public void OnAlert()
    {
        showPlay?.Stop();
        Show(false);
        if (Object.IsActive)
            showPlay = Run(ShowAlert(alertTime));
    }

    protected override void OnStart() => Listen(Button.Clicked, OnClickAlert);

    protected override void OnLateUpdate()
    {
        if (Alpha.Alpha <= 0 || !alert.IsAlive() || MainCamera is not { } view || Object.Parent?.Rect is not { } area)
            return;
        var place = alert.UIPoint.Position.From3DToUI(view) * area.Size;
        var seen = Vector2.Clamp(place, OffsetUp, area.Size - OffsetDown);
        var isSeen = seen == place;
        // The mark hangs below the row: over what is in sight it must stand itself.
        Rect.AnchoredPosition = isSeen ? place + new Vector2(0, Ring) : area.Size / 2;
        DirectionalArrow.Object.Active = !isSeen;
        // From where it is back into the picture: the arrow lies on the other side.
        var way = seen - place;
        Rotator.LocalEulerAngles = new(0, 0, isSeen ? 0 : float.RadiansToDegrees(MathF.Atan2(-way.X, way.Y)));
        AlertIcon?.Transform.Rotation = Quaternion.Identity;
    }

    protected override void OnDestroy() => Release();

    IEnumerator<Wait> ShowAlert(float time)
    {
        if (GameManager?.Current is not { } unit || !alert.IsAlive())
            yield break;
        var isHunter = unit.Team != 0;
        if (isHunter
            && Vector3.Distance(alert.UIPoint.Position, unit.Transform.Position) > 2 * unit.GetSettingValue(SettingName.Perception))
            yield break;
        var life = unit.AbilityIsAvailable(isHunter ? AbilityTable.AlertMan : AbilityTable.Alert, out var ability)
            ? ability?.Settings.ValueOf(SettingName.LifeTime)
            : null;
        StaticType.UI.Reaction(Message.InformerShow, alert.Text, "", life ?? InformerTime, UI?.ColorScheme?.Neutral ?? Color.White);
        DirectionalArrow.Tint = Scheme(isHunter ? "Maniak" : "Survivor");
        AlertIcon?.Tint = life is null ? Color.White : Scheme(isHunter ? "Negative" : "Positive");
        Show(true);
        yield return Wait.Seconds(life ?? time);
        Show(false);
    }

    void Show(bool isShown) => (Alpha.Alpha, Alpha.LetsPointerThrough) = (isShown ? 1 : 0, !isShown);

    void Release()
    {
        (alert as IAlert)?.OnAlert -= OnAlert;
        (alert as IDestroyObject)?.OnDestroyObject -= DestroySelf;
    }

    static Color Scheme(string id) => UI?.GetSchemeColor(id, Color.White) ?? Color.White;
}
