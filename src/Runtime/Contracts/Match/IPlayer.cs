namespace Fairground.Runtime;

/// <summary>Somebody who takes part in a match.</summary>
public interface IPlayer
{
    int Team { get; }

    /// <summary>The player at this machine.</summary>
    bool IsMine { get; }

    PlayerState State => PlayerState.Normal;

    /// <summary>Tells how it goes with him now.</summary>
    Action<PlayerState>? OnUpdateState { get => null; set { } }

    void SetState(PlayerState state) { }
}

/// <summary>How it goes with him.</summary>
public enum PlayerState
{
    Normal = 0,
    Injured = 1,
    Knocked = 2,
    Imprisoned = 3,
    Dead = 4,
    Escaped = 5,
}
