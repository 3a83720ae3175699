using System.Numerics;

namespace Fairground.Fusemark;

/// <summary>A ship on its lane, which flies to and fro and is paid at each end.</summary>
public sealed class ItemUnitSpawnFusemark : UIBase, IUIItem, IPointerEnter, IPointerExit
{
    Waypoint? currentWaypoint;
    bool isPointedAt;
    DataSlot dataSlot = null!;
    Way way = null!;
    PanelTrack panel = null!;

    public Image? Icon { get; set; }

    /// <summary>What it brings from the moon.</summary>
    public SceneObject? Cargo { get; set; }

    public Particles? GetEarningParticles { get; set; }

    /// <summary>Calls it home. It is there for whoever points at the ship.</summary>
    public Button? ReturnButton { get; set; }

    /// <summary>In canvas units a second, for each point of the ship's own speed.</summary>
    public float Speed { get; set; } = 100;

    /// <summary>Seconds that it needs to get going.</summary>
    public float DelayMovement { get; set; } = 0.15f;

    public DataSlot DataSlot => dataSlot;

    public UIItemType ItemType => UIItemType.ItemUnitSpawn;

    float Reach => Icon!.Rect.Width / 2;

    /// <summary>Takes the slot's record, its way, whether it flew before the game was opened, and the track.</summary>
    public void Initialize(params object?[] parameters)
    {
        dataSlot = parameters.Get<DataSlot>()!;
        way = parameters.Get<Way>()!;
        panel = parameters.Get<PanelTrack>()!;
        var ship = dataSlot.DataUnit!.Reference!;
        Object.Name = $"ItemUnitFusemark [{ship.Id}_{dataSlot.Id}]";
        Icon.Show(ship.GetSprite("track"));
        Transform.LocalPosition = way.Waypoints[0].Transform.LocalPosition + new Vector3(Reach, 0, 0);
        HeadFor(way.Waypoints[1]);
        if (!parameters.Get<bool>())
            Effects?.Play(FieldEffects.Launch, Transform, false);
    }

    public void DestroySelf() => Object.Destroy();

    /// <summary>As if the player had touched its shadow in the harbour.</summary>
    public void OnReturnClick() => Scenes.First<PanelSlots>()?.Find(dataSlot)?.Unit?.OnReturnClick();

    protected override void OnDestroy() => Transform.StopAllTweens();

    public void OnPointerEnter(PointerEvent pointer) => isPointedAt = true;

    public void OnPointerExit(PointerEvent pointer) => isPointedAt = false;

    protected override void OnStart() => ReturnButton?.Clicked.Add(OnReturnClick);

    protected override void OnUpdate()
    {
        // Who makes all of them hurry taps fast, and wants none of them back.
        ReturnButton?.Object.Active = isPointedAt && panel.K <= 1;
        if (DelayMovement > 0)
        {
            DelayMovement -= Time.Delta;
            return;
        }
        if (currentWaypoint is null || dataSlot.DataUnit is not { } ship)
            return;
        var (place, target) = (Transform.LocalPosition, currentWaypoint.Transform.LocalPosition);
        var distance = Vector3.Distance(place, target);
        // The fastest ones would fly past the end for ever.
        var step = Math.Min(ship.CurrentSpeed * Time.Delta * Speed * panel.K, distance);
        if (distance > 0)
            Transform.LocalPosition = place + (target - place) / distance * step;
        if (distance - step < Reach)
            Arrive(currentWaypoint);
    }

    void Arrive(Waypoint waypoint)
    {
        if (waypoint.Type is WaypointType.Finish or WaypointType.Start)
            GetEarning();
        HeadFor(way.Waypoints[(waypoint.Index + 1) % way.Waypoints.Count]);
    }

    void GetEarning()
    {
        var amount = dataSlot.Earning(panel.K);
        Sounds?.Play(SoundId.Coin);
        GetEarningParticles?.Play();
        panel.ShowEarning(amount, currentWaypoint!.Type);
        StaticType.UI.Reaction(Message.Earnings);
    }

    void HeadFor(Waypoint next)
    {
        currentWaypoint = next;
        var toRight = next.Transform.LocalPosition.X >= Transform.LocalPosition.X;
        Icon?.Transform.LocalScale = new Vector3(toRight ? -1 : 1, 1, 1);
        Cargo?.Active = toRight;
    }
}
