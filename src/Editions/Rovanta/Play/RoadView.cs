using System.Numerics;

namespace Fairground.Rovanta;

/// <summary>
/// Hangs on the rig of the camera: looks into the bends, sees more when the vehicle is fast, and farther to both sides
/// when it waits at a street.
/// </summary>
public sealed class RoadView : BehaviourBase, ISubscriber
{
    /// <summary>Where the camera stands behind what it aims at, in metres, and how it looks from there, in degrees.</summary>
    /// <param name="Angle">How much it sees from top to bottom.</param>
    readonly record struct View(float Up, float Back, float Down, float Angle, float Aside = 0, float Yaw = 0);

    // Upright windows are narrow: one has to stand farther away to see who comes.
    static readonly View wide = new(7.2f, 11.4f, 19.5f, 46);
    static readonly View upright = new(13.5f, 18, 25, 62);

    // In the garage one walks around the vehicle's nose, and leaves room for the cells: on the right, or below.
    static readonly View wideGarage = new(1, 1, 14, 34, Aside: 3.7f, Yaw: 146);
    static readonly View uprightGarage = new(0.3f, 4.2f, 14, 52, Aside: 0.9f, Yaw: 146);

    /// <summary>In upright windows the vehicle's name hangs above it: of a taller one is seen more, in degrees a metre.</summary>
    const float GarageHeight = 2.9f;
    const float AnglePerMetre = 13;

    const float GarageSwing = 16;
    const float GarageHaste = 0.4f;

    /// <summary>In a window of this shape there is room for the vehicle between the paints and the cells.</summary>
    const float GarageShape = 16 / 9f;

    /// <summary>How much higher and farther away one stands at a street.</summary>
    static readonly Vector2 wideWaiting = new(2.4f, 6);
    static readonly Vector2 uprightWaiting = new(4, 10);

    /// <summary>How much more one sees at full speed, in degrees.</summary>
    const float FastAngle = 9;
    const float TopSpeed = 30;
    const float LookAhead = 16;
    const float StopLength = 3;

    /// <summary>A vehicle that is so far from where it just was has begun another road: that is a cut, and no flight.</summary>
    const float Cut = 40;

    CameraSystemRovanta rig = null!;
    VehicleRovanta? vehicle;
    SceneObject? measured;
    float tooTall;
    Page page;
    View view;
    float yaw, haste, waiting;
    float resting = 1;
    Vector3 lastSeen;
    bool isPlaced;

    /// <summary>Between the rig and the camera.</summary>
    public Transform Arm { get; set; } = null!;

    public Daylight? Daylight { get; set; }

    /// <summary>What the land fades into.</summary>
    [NotAuthored]
    public Color Haze { get; set; } = Countries.All[0].Haze;

    public string Description { get; set; } = "";

    protected override void OnWake() => rig = Get<CameraSystemRovanta>()!;

    protected override void OnStart() => this.Hear(StaticType.UI);

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.SetPage)
            page = parameters.Get<Page>();
    }

    protected override void OnLateUpdate()
    {
        if (rig.Target.IsAlive() && vehicle?.Transform != rig.Target)
            vehicle = rig.Target.Get<VehicleRovanta>();
        Follow();
        var isWide = Canvas.IsWide;
        var wanted = page == Page.Shop ? Swinging(isWide ? BetweenParts(wideGarage) : BelowName(uprightGarage)) : OnTheRoad(isWide);
        var step = waiting * (isWide ? wideWaiting : uprightWaiting);
        view = isPlaced ? Glide(view, wanted) : wanted;
        isPlaced = true;
        Transform.LocalRotation = Angles.FromEuler(0, yaw + view.Yaw, 0);
        Arm.LocalPosition = new(view.Aside, view.Up - 0.9f * haste + step.X, -view.Back + 0.9f * haste - step.Y);
        Arm.LocalRotation = Angles.FromEuler(view.Down - 1.2f * haste, 0, 0);
        // The rig's zoom is for the run: it may have ended anywhere, and begins again with the next passenger.
        Arm.LocalPosition += Vector3.Transform(Vector3.UnitZ, Arm.LocalRotation) * resting
            * (rig.ZoomZ - rig.Camera.Transform.LocalPosition.Z);
        rig.Camera.Angle = view.Angle + FastAngle * haste;
        rig.Camera.Background = SkyAbove(view.Down);
        Daylight?.HasSoftShadows = haste < 0.1f;
    }

    void Follow()
    {
        if (vehicle is null)
            return;
        isPlaced &= Vector3.Distance(vehicle.Transform.Position, lastSeen) < Cut;
        lastSeen = vehicle.Transform.Position;
        var isDriving = vehicle is { InputOn: true, CanMove: true };
        var speed = isDriving ? vehicle.GetSpeed() : 0;
        var ahead = vehicle.PointAhead(LookAhead)?.Transform.EulerAngles.Y ?? yaw;
        yaw = isPlaced ? yaw + MathF.IEEERemainder(ahead - yaw, 360) * (1 - MathF.Exp(-2.6f * Time.Delta)) : ahead;
        haste = Ease(haste, speed / TopSpeed, 3);
        // Whoever only rolls sees all of his own vehicle, from the stop on.
        var isAtStreet = isDriving
            ? (1 - MathF.Min(1, speed / 18)) * Math.Clamp((vehicle.CurrentDistance - StopLength) / StopLength, 0, 1) : 0;
        waiting = Ease(waiting, isAtStreet, 2.5f);
        var isAtStop = page is not (Page.GameMode or Page.Result or Page.Fail)
            || page == Page.GameMode && vehicle.CurrentDistance < StopLength;
        resting = Ease(resting, isAtStop ? 1 : 0, 2);

        float Ease(float from, float to, float speed) => isPlaced ? Easing.Towards(from, to, speed) : to;
    }

    // It steps back to show a whole wreck, and aside to make room for a window.
    View OnTheRoad(bool isWide)
    {
        var view = isWide ? wide : upright;
        if (page == Page.Fail || vehicle is { IsLosing: true })
            view = view with { Up = view.Up + 1, Back = view.Back + 5.5f, Down = view.Down + 2.5f };
        return isWide && page is (Page.Result or Page.Fail) ? view with { Aside = 3.4f } : view;
    }

    // They take more of a window that is less wide: it shows more around the vehicle.
    static View BetweenParts(View view) =>
        view with { Angle = Camera.Widen(view.Angle, MathF.Max(1, GarageShape * Display.Height / Display.Width)) };

    View BelowName(View view)
    {
        if (vehicle?.Model is { } model && model != measured)
        {
            measured = model;
            tooTall = MathF.Max(0, model.GetAllBelow<Drawer>().Max(static part => part.Bounds.Max.Y) - GarageHeight);
        }
        return view with { Angle = view.Angle + AnglePerMetre * tooTall };
    }

    static View Swinging(View view) => view with { Yaw = view.Yaw + GarageSwing * MathF.Sin((float)Time.UnscaledNow * GarageHaste) };

    static View Glide(View from, View to)
    {
        const float speed = 3;
        return new(
            Easing.Towards(from.Up, to.Up, speed),
            Easing.Towards(from.Back, to.Back, speed),
            Easing.Towards(from.Down, to.Down, speed),
            Easing.Towards(from.Angle, to.Angle, speed),
            Easing.Towards(from.Aside, to.Aside, speed),
            Easing.Towards(from.Yaw, to.Yaw, speed));
    }

    // The background runs evenly from the bottom of the window to its top, but the sky begins at the horizon: its lower
    // end lies as far beyond the haze as it takes to meet the haze there.
    Background SkyAbove(float down)
    {
        var half = float.DegreesToRadians(rig.Camera.Angle) / 2;
        var horizon = Math.Clamp(0.5f + MathF.Tan(float.DegreesToRadians(down)) / (2 * MathF.Tan(half)), 0.6f, 0.97f);
        var haze = Haze.ToVector();
        var top = Vector4.Lerp(haze, Countries.Sky.ToVector(), Math.Clamp((1 - horizon) / 0.3f, 0.35f, 1));
        return new(Color.FromVector(top), Color.FromVector(haze - (top - haze) * horizon / (1 - horizon)));
    }
}
