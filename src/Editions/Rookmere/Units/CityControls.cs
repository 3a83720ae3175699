using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>
/// What the keys and the mouse do in the city: the mouse aims as a stick on the screen would, from the player's unit to
/// whom or where it points.
/// </summary>
public sealed class CityControls : BehaviourBase
{
    /// <summary>Bullets fly this high: one aims at a body, and not at its feet.</summary>
    const float Chest = 1.5f;

    /// <summary>In seconds: more than he needs to turn round.</summary>
    const float TurnTime = 0.3f;

    readonly Pointed pointed = new();

    /// <summary>
    /// A click is over before he has turned there: until then it counts, unless he has pulled the trigger. It doesn't wait for a menu.
    /// </summary>
    double clickedUntil;

    /// <summary>The press began on a button of the screen, and is none of the gun's business.</summary>
    bool isOnScreen;

    /// <summary>Who presses a button doesn't shoot through it.</summary>
    public bool SparesScreen { get; set; } = true;

    protected override void OnWake()
    {
        var (buttons, axes) = (Input.KeyMap.Buttons, Input.KeyMap.Axes);
        buttons["Space"] = [Key.E, Key.Space, Key.GamePadWest];
        axes["HorizontalAim"] = new([], [], GamePadAxis.RightX, () => Aim().X);
        axes["VerticalAim"] = new([], [], GamePadAxis.RightY, () => Aim().Y);
        Listen(UnitComponent.OnShotTry, OnShotTry);
    }

    void OnShotTry(UnitComponent unit)
    {
        if (unit == GameComponent.CurrentUnit)
            clickedUntil = 0;
    }

    protected override void OnUpdate()
    {
        if (this.Hears(Key.Q))
            SwitchWeapon(1);
        else if (Input.Wheel.Y != 0 && this.IsInReach())
            SwitchWeapon(Input.Wheel.Y < 0 ? 1 : -1);
    }

    static void SwitchWeapon(int step) => StaticType.Input.Event(Message.SwitchWeapon, step);

    /// <summary>To the side and ahead, as the player sees it; zero while he holds no button.</summary>
    Vector2 Aim()
    {
        var stick = new Vector2(Input.Axis(GamePadAxis.RightX), Input.Axis(GamePadAxis.RightY));
        if (stick.LengthSquared() > 0.1f)
            return stick;
        if (Input.WentDown(Key.MouseLeft))
        {
            isOnScreen = SparesScreen && Input.Touches is [var finger, ..] && Canvas.ElementAt(finger.Start) is not null;
            clickedUntil = Time.UnscaledNow + TurnTime;
            pointed.Forget();
        }
        if (isOnScreen || !(Input.IsDown(Key.MouseLeft) || Time.UnscaledNow < clickedUntil) || MainCamera is not { } view
            || GameManager?.CurrentTransform.Alive() is not { } unit)
            return Vector2.Zero;
        var ray = view.Camera.RayThrough(Input.MousePosition);
        if (ray.Direction.Y >= 0)
            return Vector2.Zero;
        var goal = pointed.At(Input.MousePosition, ray)?.Position
            ?? ray.Origin + ray.Direction * ((unit.Position.Y + Chest - ray.Origin.Y) / ray.Direction.Y);
        var way = goal - unit.Position;
        way = Vector3.Transform(way, Quaternion.CreateFromAxisAngle(Vector3.UnitY, -float.DegreesToRadians(view.Transform.EulerAngles.Y)));
        var aim = new Vector2(way.X, way.Z);
        return aim.LengthSquared() > 0.01f ? Vector2.Normalize(aim) : Vector2.Zero;
    }
}
