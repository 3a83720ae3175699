namespace Fairground.World;

/// <summary>Moves a unit that walks: the player's own or a bot's.</summary>
public class PController : BehaviourBase, IUnitController
{
    /// <summary>The bot's; the player has his own.</summary>
    public AI? AI { get; set; }

    public int Team { get; set; }
}
