namespace Fairground.Tarnvey;

/// <summary>A seat in the match, which a unit takes as it comes to life. All units of a match are played here.</summary>
public sealed class LocalSync : Component, ISync
{
    public bool IsLocal => true;

    public bool IsMine => Get<IUnitController>()?.IsMine == true;

    /// <summary>From 1 on: 0 is what a blade reports.</summary>
    [NotAuthored]
    public int ViewID { get; set; }

    [NotAuthored]
    public int Team { get; set; }

    [NotAuthored]
    public string NickName { get; set; } = "";

    protected override void OnWake() => StaticType.Connector.Instance<LocalConnector>()?.Seat(this);
}
