namespace Fairground.World;

/// <summary>A side of a match, with who plays on it.</summary>
public sealed class TeamNet
{
    public int ID { get; set; }

    public List<INetPlayer> Players { get; set; } = [];

    public int Score { get; set; }
}
