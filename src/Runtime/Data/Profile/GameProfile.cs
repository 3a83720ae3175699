namespace Fairground.Runtime;

/// <summary>What the player has of one game. All who show something of it hear when another one has taken its place.</summary>
public abstract class GameProfile : ProfileBase
{
    public override void Deserealize(Dictionary<string, object?> data)
    {
        base.Deserealize(data);
        Loaded();
    }
}
