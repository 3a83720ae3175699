namespace Fairground.World;

/// <summary>Is whoever the unit's view of another machine says; without one he plays here, under the unit's name.</summary>
public sealed class SimpleNetPlayer : NetPlayer
{
    int team;

    public override bool IsMine => Controller?.IsMine == true;

    public override bool IsLocal => Sync?.IsLocal ?? true;

    [NotAuthored]
    public override int PlayerID { get => Sync?.ViewID ?? 0; set { } }

    public override int TeamID { get => Sync?.Team ?? team; set => team = value; }

    public override string NickName => Sync?.NickName ?? Name;

    public override ISync? Sync => field ??= Get<ISync>();
}
