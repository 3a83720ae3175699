using System.Numerics;

namespace Fairground.Rookmere;

// How the city looks on each page.
public sealed partial class TopDownCamera
{
    /// <summary>Seconds from one view of the menu to the next.</summary>
    const float FlightTime = 1;

    const float WinnerPitch = 12, TownPitch = 38, TownDistance = -100;

    /// <summary>So many of the list of a match are seen at once.</summary>
    const int RowsInSight = 8;

    /// <summary>The leader of the menu's group looks into its camera.</summary>
    const float LeaderYaw = 180;

    static readonly float[] winnerSides = [0, 30, -30, 60, -60, 90, -90, 135, -135, 180];

    readonly List<string> flight = [];
    bool isInShop, isTurning, isWide;

    /// <summary>Shown on the pages of the menu, in place of the one above the battle.</summary>
    public Camera? MenuCamera { get; set; }

    /// <summary>Where that one stands, and where it looks, before the player's group, the table of towns and his car.</summary>
    public (Vector3 Position, Vector3 Rotation) MenuPose { get; set; }

    /// <inheritdoc cref="MenuPose"/>
    public (Vector3 Position, Vector3 Rotation) UprightMenuPose { get; set; }

    /// <inheritdoc cref="MenuPose"/>
    public (Vector3 Position, Vector3 Rotation) MapPose { get; set; }

    /// <inheritdoc cref="MenuPose"/>
    public (Vector3 Position, Vector3 Rotation) GaragePose { get; set; }

    /// <summary>
    /// Beside the goods of a shop is the leader, who wears them: left of them in a wide window, above them in an upright one.
    /// </summary>
    public (Vector3 Position, Vector3 Rotation) ShopPose { get; set; }

    /// <inheritdoc cref="ShopPose"/>
    public (Vector3 Position, Vector3 Rotation) UprightShopPose { get; set; }

    /// <inheritdoc cref="MenuPose"/>
    public (Vector3 Position, Vector3 Rotation) UprightGaragePose { get; set; }

    /// <summary>How near it is where one looks at what one could buy, as a part of its usual zoom.</summary>
    public float ShopZoom { get; set; } = -0.34f;

    /// <summary>How fast a finger turns the leader there: in degrees a second for each pixel of a step.</summary>
    public float RotationSpeed { get; set; } = 50;

    public float ShopYOrtographic { get; set; } = -1.3f;

    public float ShopYPerspective { get; set; } = -2;

    void Pose(Page newPage)
    {
        // Who was only asked whether he leaves goes on with the view that he had: he may be driving. So does who has opened a chest.
        var isBack = (page, newPage) is (Page.ExitMenu, Page.Battle) or (Page.ChestOpen, Page.Result);
        page = newPage;
        if (isInShop && target.IsAlive())
            target.EulerAngles = new(0, LeaderYaw, 0);
        isInShop = page is Page.Equipment or Page.CloakRoom or Page.Inventory or Page.Shop;
        Camera.Layers = isInShop ? ShopCullingMask : MainCullingMask;
        if (page is Page.Base or Page.Main)
            ShowMenu(true);
        else if (page == Page.Battle && !isBack)
            LookAtBattle();
        else if (page == Page.Result && !isBack)
            LookAtResult();
        else if (isInShop)
            LookAtLeader();
        else if (page == Page.Respawn)
            zoom?.Stop();
    }

    void LookAtBattle()
    {
        ShowMenu(false);
        Camera.Transform.LocalPosition = Camera.IsParallel ? Vector3.Zero : new(0, 0, ZoomConstraints.Min);
        SetZoom(0);
        Look(pitch: Camera.IsParallel ? 45 : XAngle, yaw: RandomY.RandomElement());
    }

    /// <summary>The list of the match is beside what one sees, or below.</summary>
    void LookAtResult()
    {
        if (!target.IsAlive())
            return;
        zoom?.Stop();
        if (GameComponent.CurrentUnit is { Lives: > 0 })
            LookAtWinner();
        else
            LookAtTown();
    }

    /// <summary>From low down, on whichever side nothing is in the way. A short list leaves him more room.</summary>
    void LookAtWinner()
    {
        var rows = MathF.Min((GameManager as GameManagerPellix)?.GetPlayers().Count ?? 0, RowsInSight);
        Vector3 place = Engine.Canvas.IsWide ? new(3, 1.9f, -10) : new(0, -0.2f - 0.25f * rows, -20);
        Look(WinnerPitch, winnerSides.MaxBy(yaw => RoomOn(yaw, place)));
        Camera.Transform.LocalPosition = place;
    }

    /// <summary>Rises high above it: whoever fell with the last of his rivals has left an empty street.</summary>
    void LookAtTown()
    {
        Look(TownPitch, eulerAngles.Y);
        Camera.Transform.LocalPosition = default;
        zoom = Run(ZoomTo(new(ZoomConstraints.Min, ZoomConstraints.Min, TownDistance), 1));
    }

    /// <summary>
    /// Which part of the way from him to a camera on that side is free: 1 for all of it. A probe passes by what it begins inside
    /// of, so it begins where he stands, and not in the bus beside him.
    /// </summary>
    float RoomOn(float yaw, Vector3 place)
    {
        var chest = target!.Position + 2 * Vector3.UnitY;
        var camera = target.Position + Vector3.Transform(place, Angles.FromEuler(WinnerPitch, yaw, 0));
        // Around the town stand trees that nobody can bump into.
        if (WalkableGround.Current is { Area: var town } && !IsWithin(town, camera))
            return 0;
        var distance = Vector3.Distance(chest, camera);
        var isBlocked = Physics.Sweep(
            Probe.Sphere(0.5f), chest, (camera - chest) / distance, out var hit, distance, Layers.Ground | Layers.Vehicle);
        return isBlocked ? hit.Distance / distance : 1;
    }

    static bool IsWithin(Bounds town, Vector3 place) =>
        place.X > town.Min.X && place.X < town.Max.X && place.Z > town.Min.Z && place.Z < town.Max.Z;

    void LookAtLeader()
    {
        Camera.Transform.LocalPosition = new(0, Camera.IsParallel ? ShopYOrtographic : ShopYPerspective, Camera.Transform.LocalPosition.Z);
        Look(pitch: Camera.IsParallel ? 25 : 50, yaw: LeaderYaw);
        SetZoom(ShopZoom);
    }

    void Look(float pitch, float yaw)
    {
        Pivot.LocalEulerAngles = new(pitch, 0, 0);
        eulerAngles = new(0, yaw, 0);
        Rig!.EulerAngles = eulerAngles;
    }

    void ShowMenu(bool isShown)
    {
        if (MenuCamera is not { } menu)
            return;
        menu.Object.Active = isShown;
        Camera.Object.Active = !isShown;
    }

    void MoveMenuCamera(Message message, Page asked)
    {
        if (message == Message.RequestPage)
            Fly(PoseOf(asked));
        else if (message is Message.ToGlobalMap or Message.ToTownMap)
            Fly(MapPose);
        else if (message == Message.ToGarage)
            Fly(PoseOf(Page.Garage));
    }

    // An upright window sees the menu from another place than a wide one.
    void TurnWithWindow()
    {
        if (isWide == Engine.Canvas.IsWide)
            return;
        isWide = !isWide;
        Fly(PoseOf(page));
    }

    (Vector3 Position, Vector3 Rotation) PoseOf(Page asked) => asked switch
    {
        Page.GlobalMap or Page.TownMap or Page.NewIsland => MapPose,
        Page.Garage => Engine.Canvas.IsWide ? GaragePose : UprightGaragePose,
        Page.Equipment or Page.CloakRoom => Engine.Canvas.IsWide ? ShopPose : UprightShopPose,
        _ => Engine.Canvas.IsWide ? MenuPose : UprightMenuPose,
    };

    void Fly((Vector3 Position, Vector3 Rotation) pose)
    {
        if (MenuCamera is not { } menu || TweenEngine is not { } tweens)
            return;
        flight.ForEach(tweens.Kill);
        flight.Clear();
        flight.Add(tweens.LocalMove(menu.Transform, pose.Position, FlightTime));
        flight.Add(tweens.LocalRotate(menu.Transform, pose.Rotation, FlightTime));
    }

    // Wherever there are no goods. How long the frame was doesn't matter to a hand.
    void TurnByFinger(Transform leader)
    {
        if (Input.Touches is not [var finger, ..])
            return;
        if (finger.Phase == TouchPhase.Began)
            isTurning = Engine.Canvas.ElementAt(finger.Start) is null;
        if (!isTurning)
            return;
        eulerAngles.Y -= finger.Movement.X * Time.Step * RotationSpeed;
        leader.EulerAngles = eulerAngles;
    }
}
