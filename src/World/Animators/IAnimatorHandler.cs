namespace Fairground.World;

/// <summary>Stands between who steers a unit and who shows it.</summary>
public interface IAnimatorHandler : ISender, ISubscriber
{
    void SetSender(ISender? sender);

    /// <summary>For a unit that is played elsewhere: it shows what its player tells.</summary>
    void SetPlayer(INetPlayer player) { }
}
