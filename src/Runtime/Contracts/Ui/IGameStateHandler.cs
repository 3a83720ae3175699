namespace Fairground.Runtime;

/// <summary>Remembers where the player is and was.</summary>
public interface IGameStateHandler
{
    bool IsLogin { get; set; }

    Page CurrentPage { get; set; }

    /// <summary>The page before the current one.</summary>
    Page LastPage { get; set; }
}
