namespace Fairground.Noxhall;

/// <summary>Somebody who takes part in a match. Whoever is dead stays dead, and who has got away is not caught any more.</summary>
public sealed class PlayerNoxhall(int team, bool isMine) : IPlayer
{
    public int Team => team;

    public bool IsMine => isMine;

    public PlayerState State { get; private set; }

    public Action<PlayerState>? OnUpdateState { get; set; }

    public bool IsGone => State is PlayerState.Dead or PlayerState.Escaped;

    public void SetState(PlayerState state)
    {
        if (State == state || IsGone)
            return;
        State = state;
        OnUpdateState?.Invoke(state);
    }
}
