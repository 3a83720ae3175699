namespace Fairground.Shooter;

/// <summary>What a match is played with.</summary>
public enum GameType
{
    Hiding = 0,
    Cards = 1,
}

public interface IGameModeParameters
{
    GameMode Mode { get; }

    int Players { get; }

    int Respawns { get; }
}

/// <summary>How many play in a mode, and how often they come back: a resource in the folder of <see cref="GameModeContainer"/>.</summary>
[Shared]
public sealed record GameModeParameters(GameMode Mode, int Players, int Respawns) : IGameModeParameters;

public interface IGameModeContainer
{
    /// <summary>These count from now on. Null for a mode that nobody has described.</summary>
    IGameModeParameters? GetGameModeParameters(GameMode mode);

    IGameModeParameters? CurrentGameParameters { get; set; }

    GameType CurrentGameType { get; set; }
}

/// <summary>Remembers in which mode the player has asked for a battle.</summary>
public sealed class GameModeContainer : StaticBehaviour, IGameModeContainer
{
    Dictionary<GameMode, IGameModeParameters>? parametersDictionary;

    public string GameModesPath { get; set; } = "Entities/Modes";

    public GameType CurrentGameType { get; set; } = GameType.Cards;

    [NotAuthored]
    public IGameModeParameters? CurrentGameParameters { get; set; }

    public override StaticType StaticType => StaticType.GameModeContainer;

    [NotAuthored]
    public override string Description { get => "[GameModeContainer]"; set { } }

    public IGameModeParameters? GetGameModeParameters(GameMode mode)
    {
        parametersDictionary ??= Load();
        CurrentGameParameters = parametersDictionary.GetValueOrDefault(mode);
        if (CurrentGameParameters is null)
            Log.Error($"{Name} not contains game mode: {mode}", this);
        return CurrentGameParameters;
    }

    public override void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.ToBattle && parameters.Get<bool>())
            GetGameModeParameters(parameters.Get<GameMode>());
    }

    protected override void OnWake()
    {
        base.OnWake();
        Object.SurviveSceneChanges();
    }

    protected override void OnStart()
    {
        AddSubscriber(UI as ISubscriber);
        this.Hear(StaticType.UI);
    }

    // Of two for the same mode the first counts.
    Dictionary<GameMode, IGameModeParameters> Load()
    {
        var found = new Dictionary<GameMode, IGameModeParameters>();
        foreach (var parameters in Resources.LoadAll<GameModeParameters>(GameModesPath))
            found.TryAdd(parameters.Mode, parameters);
        return found;
    }
}
