namespace Fairground.World;

/// <summary>Stands between who steers a unit and who shows it.</summary>
public interface IAnimatorHandler : ISender, ISubscriber
{
    void SetSender(ISender? sender);
}
