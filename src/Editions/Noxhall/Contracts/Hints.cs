namespace Fairground.Noxhall;

/// <summary>Whoever is shown hints when he comes near something.</summary>
public interface IHintActor
{
    IPlayer? ActorPlayer { get; set; }

    void Disable();

    void DestroySelf();
}

/// <summary>What has something to say to whoever comes near.</summary>
public interface IHintProcessor
{
    IPlayer? ProcessorPlayer { get; set; }

    void OnEnter(IPlayer player);

    void OnExit();
}
