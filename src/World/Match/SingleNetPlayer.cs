namespace Fairground.World;

/// <summary>Takes part in a match on this machine alone.</summary>
public sealed class SingleNetPlayer : NetPlayer
{
    string nickName = "";

    public override bool IsMine => TeamID == 0;

    public override int PlayerID { get; set; }

    public override int TeamID { get; set; }

    /// <summary>By the team that he had when he came.</summary>
    public override string NickName => nickName;

    protected override void OnStart() => nickName = $"Player {TeamID}";
}
